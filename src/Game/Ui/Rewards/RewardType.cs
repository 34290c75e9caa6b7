namespace Tobrellan.Game;

/// <summary>A flying reward and the counter it flies to.</summary>
public enum RewardType
{
    Gold,
    Diamond,
    Ticket,
    Prop,
    Life,
    Key,
    YGold,
    Daily,
    FestivalTaskScore,
    Multifarious,
    Star,
    GrowthPackage,
    WestworldRepeatStar,
    EasterRepeatStar,
    None,
}
