namespace Tobrellan.Game.ConfigureTable;

/// <summary>The n-th row is cooking level n.</summary>
public sealed class CookingLevelInfo
{
    public int ID { get; set; }
    public int textId { get; set; }
    public int rewardId { get; set; }
}
