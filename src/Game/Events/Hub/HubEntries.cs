using System.Globalization;
using Tobrellan.Game.ActivityForPiggyBank;
using Tobrellan.Game.Anniversary2nd;
using Tobrellan.Game.ChristmasSign;
using Tobrellan.Game.DmJackpotLuckyWheel;
using Tobrellan.Game.ExchangeLastCityGold;
using Tobrellan.Game.GuildGift;
using Tobrellan.Game.GuildTournamentSystem;
using Tobrellan.Game.StockExchange;
using Tobrellan.Game.VezGreenHouse;

namespace Tobrellan.Game;

/// <summary>
/// Every event and offer, in the one order in which hub, levels and map go through them. Each has its record in its own folder. Emblem
/// and bar stand in the panel's file.
/// </summary>
public static class HubEntries
{
    // Events
    public const string FestivalMap = "FestivalMapBtn";
    public const string YachtDecoShop = "YachtDecoShop";
    public const string FestivalTasks = "ChristmasTaskBtn";
    public const string BattlePass = "BattlePassBtn";
    public const string WinDouble = "BattlePassWinDoubleBtn";
    public const string FruitRun = "ActivityForFruitRunEnter";
    public const string RainbowRush = "RainbowRushBtn";
    public const string FlipCard = "FlipCardBtn";
    public const string LuckyWheel = "luckywheelBtn";
    public const string Burger = "DuvedeDevivBtn";
    public const string WatchAds = "WatchAdsBtn";
    public const string Challenge = "RestaurantChallengeBtn";
    public const string Anniversary = "AnniversaryBtn";
    public const string GreenHouse = "GreenHouseBtn";
    public const string Stocks = "StockExchangeBtn";
    public const string Puzzle = "PuzzleActivityBtn";
    public const string GuildTournament = "GuildTournamentEnter";
    public const string GoldenHat = "GoldenHatBtn";
    public const string Tournament = "StageClearEventBtn";

    // Offers
    public const string Advent = "ChristmasSignBtn";
    public const string FortuneWheel = "FortuneWheelBtn";
    public const string ExplorerChest = "ExplorerChestBtn";
    public const string GuildGifts = "GuildGiftEnter";
    public const string Growth = "GrowthPackageBtn";
    public const string FirstCharge = "FirstChargeGiftPackBtn";
    public const string DoubleDiamonds = "DoubleDiamondBtn";
    public const string CityExchange = "LastCityExchangeBtn";
    public const string MysteryShop = "MysteryShopBtn";
    public const string RemoveAds = "RemoveAdsBtn";
    public const string MixGift = "MixGiftPackBtn";
    public const string PiggyBank = "ActivityForPiggyBankEnter";
    public const string Invite = "InviteFriendsBtn";

    /// <summary>All with a button of the hub's usual kind.</summary>
    public static readonly HubEntry[] All = [.. Events(), .. Games(), .. Offers()];

    /// <summary>Their buttons also tell the rank, and that the points are being counted.</summary>
    public static readonly HubEntry[] Ranked = [TournamentActivity.Entry, GoldenHatActivity.Entry];

    public static readonly HubEntry[] Everything = [.. All, .. Ranked];

    /// <summary>In the order in which they stand side by side.</summary>
    public static readonly EventNotice[] Notices = [.. Everything.Select(static entry => entry.Notice).OfType<EventNotice>().OrderBy(static notice => notice.Type)];

    public static readonly GiveUpReminder[] Reminders = [.. Everything.SelectMany(static entry => entry.Reminders).OrderBy(static reminder => reminder.Turn)];

    public static readonly HubEntry[] WithLesson = [.. All.Where(static entry => entry.Lesson is not null).OrderBy(static entry => entry.Lesson!.Turn)];

    static readonly Dictionary<string, HubEntry> byButton = Everything.ToDictionary(static entry => entry.Button);

    public static HubEntry Of(string button) => byButton[button];

    /// <summary>Those that run and have levels of their own: there goes on who has passed all cities.</summary>
    public static List<HubEntry> WithLevels => [.. All.Where(static entry => entry.HasLevels is { } hasLevels && entry.Runs() && hasLevels())];

    static HubEntry[] Events() =>
    [
        FestivalActivityData.Entry,
        FestivalActivityTaskData.Entry,
        GuildTournamentEnter.Entry,
        BattlePassActivity.Entry,
        BattlePassActivity.DoubleEntry,
        FruitRunActivity.Entry,
        RainbowRushActivity.Entry,
    ];

    static HubEntry[] Games() =>
    [
        ActivityFlipCardDataMgr.Entry,
        FestivalActivityData.ShopEntry,
        JackpotLuckyWheelManager.Entry,
        RestaurantChallengeActivity.Entry,
        StockExchangeManager.Entry,
        DuvedeDevivDataMgr.Entry,
        WatchAdsGetGoldActivity.Entry,
        Anniversary2ndLogicManager.Entry,
        GreenHouseManager.Entry,
        PuzzleActivityManager.Entry,
        ExplorerChestDataMgr.Entry,
    ];

    static HubEntry[] Offers() =>
    [
        GrowthPackageDataMgr.Entry,
        ChristmasSignMgr.Entry,
        FirstChargeGiftPackPanel.Entry,
        FortuneWheelActivity.Entry,
        MixGiftPackMgr.Entry,
        RemoveAdsPackManager.Entry,
        DoubleDiamondDataMgr.Entry,
        ExchangeLastCityGoldManager.Entry,
        MysteryShopManager.Entry,
        ActivityForPiggyBankManager.Entry,
        GuildGiftEnter.Entry,
        InviteFriendsMgr.Entry,
    ];

    /// <summary>The titles of those in which the player falls back by leaving the level now.</summary>
    public static List<int> AtStake => [.. Everything.Where(static entry => entry.AtStake is { } stake && entry.CountsHere() && stake.IsOn()).Select(static entry => entry.AtStake!.Value.Title())];

    /// <summary>Seconds until a moment in UTC. A date that cannot be read is over.</summary>
    public static double Until(string? date) => DateTime.TryParse(date, CultureInfo.InvariantCulture, out var end) ? Until(end) : 0;

    public static double Until(DateTime end) => (end - Global.GetServerTimeUtc()).TotalSeconds;
}
