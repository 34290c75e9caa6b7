/*
 * Describes a fortune wheel pack: its price in diamonds, its store id, and a separate list of
 * rewards for each wheel.
 */
namespace Tobrellan.Game.ConfigureTable;

public sealed class FortuneWheelReward
{
    public int id { get; set; }
    public int number { get; set; }
    public int Probability { get; set; }
}

/// <summary>Three wheels.</summary>
public sealed class LotteryTurntable
{
    /// <summary>
    /// These are fields, which the JSON reader fills only because TableJson sets IncludeFields.
    /// </summary>
    public List<FortuneWheelReward> Reward1 = [];
    public List<FortuneWheelReward> Reward2 = [];
    public List<FortuneWheelReward> Reward3 = [];
}

public sealed class FortuneWheelPackInfo
{
    public int Id { get; set; }
    public int Diamond { get; set; }
    public string Iap { get; set; } = "";
    public int discount { get; set; }
    public LotteryTurntable LotteryTurntable { get; set; } = new();
}
