namespace Tobrellan.Game;

/// <summary>What gold or diamonds are spent on.</summary>
public enum EExpendTargetType
{
    Undefined,
    CityCoin,
    Boost,
    Upgrade,
    ReplaceDeco,
    SlotMachine,
    DollMachine,
    YachtCoin,
    Heart,
    Exchange,
    FlipCard,
    SpeedUp,
    GuildRequestHeart,
    DailyGift,
    WeeklyGift,
}
