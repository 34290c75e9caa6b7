namespace Tobrellan.Game.StockExchange;

[Pending]
public partial class StockExchangeManager : Singleton<StockExchangeManager>
{
    /// <summary>Where the chart goes on behind a point.</summary>
    public static DmSaveData.InflectionPoint GettargetPoint(DmSaveData.InflectionPoint point) =>
        new(point.x + 1, point.isUp ? point.y + 2 : Math.Max(0, point.y - 1)) { isUp = point.isUp };

    public bool IsRunning;   // only tests open it
    public int LevelsLost;

    public bool CheckActivityAct() => IsRunning;
    public bool CheckIsNeedNotice() => false;
    public bool CheckAutoOpenPanel() => false;
    public DmSaveData.InflectionPoint? GetLastPoint() => null;
    public void InGameWin() { }
    public virtual void InGameFail() => LevelsLost++;

    // What the hub asks
    public string GetEndTime() => "";
    public int GetReginId() => 0;
}
