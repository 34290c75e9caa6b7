namespace Tobrellan.Game;

/// <summary>How a pull was paid, as analytics hear it.</summary>
public enum SlotPullCostType
{
    None = 0,
    CREDITS = 1,
    DIAMONDS = 2,
    REWARD_VIDEO = 3,
    FREE = 4,
}
