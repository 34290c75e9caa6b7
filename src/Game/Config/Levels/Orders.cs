/*
 * Holds the numbers by which a level's customers arrive, wait and order. LevelTable reads the
 * waits, the interval and the corrections, and LevelInfoTable the order type, the random range and
 * the weights. The lists may be null, which those getters turn into empty ones.
 */
namespace Tobrellan.Game.ConfigureTable;

/// <summary>How customers of a level come, wait and order.</summary>
public sealed class Orders
{
    public double maxWait { get; set; }
    public double minWait { get; set; }
    public double startWait { get; set; }
    public double maxSpawn { get; set; }
    /// <summary>
    /// Doubles as the interval that GetIntervalTime reports.
    /// </summary>
    public double minSpawn { get; set; }
    public int posiCorrection { get; set; }
    public int negCorrection { get; set; }
    /// <summary>
    /// Not what the visitor questions of LevelTable read; those take Limits and Goals.
    /// </summary>
    public int numOfVistors { get; set; }
    public double minDensity { get; set; }
    public double maxDensity { get; set; }
    public double minCmplx { get; set; }
    public double maxCmplx { get; set; }
    public int minCombo { get; set; }
    public int maxCombo { get; set; }
    public double minTips { get; set; }
    public double maxTips { get; set; }
    public double minCpd { get; set; }
    public double maxCpd { get; set; }
    public double minHeartPerOrder { get; set; }
    public double maxHeartPerOrder { get; set; }
    public int refreshTime { get; set; }
    public int type { get; set; }
    public int num { get; set; }
    /// <summary>
    /// Goes out through a copy of the outer list only, so the inner lists are shared with callers.
    /// </summary>
    public List<List<int>>? fixedOrders { get; set; }
    public int randBase { get; set; }
    public int randMax { get; set; }
    public Dictionary<string, int>? dishGroupWeight { get; set; }
    public List<List<int>>? dishWeight { get; set; }
    /// <summary>
    /// Asked by level id, or by event city, level and kind of refresh.
    /// </summary>
    public List<List<int>>? backWeight { get; set; }

    /// <summary>The lists stay those of the table.</summary>
    public static Orders DeepClone(Orders orders) => new()
    {
        maxWait = orders.maxWait,
        minWait = orders.minWait,
        startWait = orders.startWait,
        maxSpawn = orders.maxSpawn,
        minSpawn = orders.minSpawn,
        minDensity = orders.minDensity,
        maxDensity = orders.maxDensity,
        minCmplx = orders.minCmplx,
        maxCmplx = orders.maxCmplx,
        minTips = orders.minTips,
        maxTips = orders.maxTips,
        minCpd = orders.minCpd,
        maxCpd = orders.maxCpd,
        type = orders.type,
        num = orders.num,
        fixedOrders = orders.fixedOrders,
        dishGroupWeight = orders.dishGroupWeight,
    };
}
