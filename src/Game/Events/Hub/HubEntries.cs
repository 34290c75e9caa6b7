using System.Globalization;
using Tobrellan.Game.ActivityForPiggyBank;
using Tobrellan.Game.Anniversary2nd;
using Tobrellan.Game.ChristmasSign;
using Tobrellan.Game.DmJackpotLuckyWheel;
using Tobrellan.Game.ExchangeLastCityGold;
using Tobrellan.Game.GuildGift;
using Tobrellan.Game.GuildSystem;
using Tobrellan.Game.GuildTournamentSystem;
using Tobrellan.Game.RedPoint;
using Tobrellan.Game.StockExchange;
using Tobrellan.Game.VezGreenHouse;

namespace Tobrellan.Game;

/// <summary>
/// Every event and offer, in the one order in which hub, levels and map go through them. An event's record lies in its own folder; what
/// is little more than a button has its row here. Emblem and bar stand in the panel's file.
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

    const int DecorationFloor = 4;

    /// <summary>All with a button of the hub's usual kind.</summary>
    public static readonly HubEntry[] All = [.. Events(), .. Games(), .. Offers()];

    /// <summary>Their buttons also tell the rank, and that the points are being counted.</summary>
    public static readonly HubEntry[] Ranked = [TournamentActivity.Entry, GoldenHatActivity.Entry];

    public static readonly HubEntry[] Everything = [.. All, .. Ranked];

    /// <summary>In the order in which they stand side by side.</summary>
    public static readonly EventNotice[] Notices = [.. Everything.Select(static entry => entry.Notice).OfType<EventNotice>().OrderBy(static notice => notice.Type)];

    public static readonly HubEntry[] WithLesson = [.. All.Where(static entry => entry.Lesson != 0).OrderBy(static entry => entry.Lesson)];

    static FestivalActivityData Festival => FestivalActivityData.Instance;
    static FestivalActivityTaskData Tasks => FestivalActivityTaskData.Instance;
    static BattlePassActivity Pass => BattlePassActivity.Instance;
    static GrowthPackageDataMgr Plant => GrowthPackageDataMgr.Instance;

    public static HubEntry Of(string button) => Array.Find(Everything, entry => entry.Button == button)!;

    /// <summary>Those that run and have levels of their own: there goes on who has passed all cities.</summary>
    public static List<HubEntry> WithLevels => [.. All.Where(static entry => entry.HasLevels is { } hasLevels && entry.Runs() && hasLevels())];

    static HubEntry[] Events() =>
    [
        new(FestivalMap, () => Festival.CheckActiveIsNormalTime() && Festival.GetFestivalID() != -1 && Festival.CheckHaveOpenRestaurant(), () => Until(Festival.GetFestivalEndTime()), HubDownloads.EnterFestivalMap)
        {
            Icon = "Assets/Common/Prefab/Enter/FestivaMapSpa_Common.prefab",
            HasLevels = static () => Festival.GetRepeatLevelCount() > 0 || !Festival.CheckUnlockRestaurantIsWholePass(),
            Message = (RemoteConfigManager.FoodFestivalEvent, static value => Festival.MapInitialzed(value, false)),
        },
        new(YachtDecoShop, () => !Festival.CheckYachtDecoShopTimeOut(), () => Festival.YachtShopSecondsLeft, () => Global.JumpSceneToHome(DecorationFloor))
            { Outlasts = true },
        new(FestivalTasks, () => !Tasks.CheckIfTaskTimeOut() && !Tasks.CheckIfTaskNotYetTime() && Festival.GetFestivalID() == 0, () => Until(Tasks.GetFestivalTaskEndTime()), HubEntry.Opens("ChristmasTaskPanel")),
        BattlePassActivity.Entry,
        new(WinDouble, () => Pass.CheckActivityNotTimeOut(), () => Pass.GetWinDoubleLeftTime().TotalSeconds, OpenWinDouble),
        FruitRunActivity.Entry,
        RainbowRushActivity.Entry,
        new(GuildTournament, () => GuildTournamentEnter.IsDue, () => GuildTournamentEnter.SecondsLeft, () => GuildManager.Instance.MainPanelOpen(GuildPanelMark.Tournament))
            { Outlasts = true, TakeScore = GuildTournamentEnter.TakeScore, ScorePicture = GuildTournamentEnter.AimPicture, Notice = GuildTournamentEnter.Notice },
    ];

    static HubEntry[] Games() =>
    [
        new(FlipCard, () => ActivityFlipCardDataMgr.Instance.CheckFlipCardState(), () => ActivityFlipCardDataMgr.Instance.GetLeftTime(), OpenFlipCards)
            { TakeScore = () => ActivityFlipCardDataMgr.Instance.TakeUnshownIngots(), Won = ((ConfigureTable.EProp)ActivityFlipCardDataMgr.CoinId, static _ => ActivityFlipCardDataMgr.Instance.LevelIngot) },
        JackpotLuckyWheelManager.Entry,
        RestaurantChallengeActivity.Entry,
        StockExchangeManager.Entry,
        DuvedeDevivDataMgr.Entry,
        new(WatchAds, () => WatchAdsGetGoldActivity.Instance.CheckActivityIsActive(), () => WatchAdsGetGoldActivity.Instance.GetLeftTime().TotalSeconds, HubEntry.Opens("WatchAdsGetGoldPanel")),
        Anniversary2ndLogicManager.Entry,
        GreenHouseManager.Entry,
        PuzzleActivityManager.Entry,
        ChristmasSignMgr.Entry,
        new(FortuneWheel, () => FortuneWheelActivity.Instance.CheckActivityActive(), () => FortuneWheelActivity.Instance.GetActivityLeftTime().TotalSeconds, OpenFortuneWheel)
            { Farewell = HubEntry.EventIsOver, Message = (RemoteConfigManager.FortuneWheelPack, static _ => RemoteConfigManager.Instance.CheckFortuneWheel()) },
        new(ExplorerChest, () => ExplorerChestDataMgr.Instance.ShouldDisplayEnterBtn(true), null, HubEntry.Opens("ExplorerChestPanel"))
            { Dot = (ERedPointEventType.ERPET_ExplorerChestBtn, ESubjectType.ENET_ExplorerChest, static () => ExplorerChestDataMgr.Instance.CheckIsNeedNotice()), Lesson = 2860 },
    ];

    static HubEntry[] Offers() =>
    [
        new(Growth, () => Plant.CheckGrowthPackageState(), () => (Plant.IsPurchasedBasicReward ? Plant.GetDailyRewardLeftTime() : Plant.GetPurchaseLeftTime()).TotalSeconds, HubEntry.Opens("GrowthPackagePanel"))
            { Message = (RemoteConfigManager.DailyLoginSale, static value => Plant.CheckIfHasGrowthPackageMessage(value)) },
        new(FirstCharge, () => FirstChargeGiftPackPanel.IsUnclaimed, null, HubEntry.Opens("FirstChargeGiftPackPanel")),
        new(DoubleDiamonds, () => DoubleDiamondDataMgr.Instance.CheckDoubleDiamondState(), () => DoubleDiamondDataMgr.Instance.GetLeftTime().TotalSeconds, HubEntry.Opens("DoubleDiamondPanel"))
            { Reported = ("isDoubleDiamond", static () => DoubleDiamondDataMgr.Instance.IsBuyDoubleDiamond) },
        new(CityExchange, () => ExchangeLastCityGoldManager.Instance.ActivityCityID == PlayerRuntimeData.PlayerSelectedWorld, () => ExchangeLastCityGoldManager.ExchangeActivityTime, HubEntry.Opens("LastCityGoldExchangePanel"))
            { ComesFirst = true },
        new(MysteryShop, () => MysteryShopManager.Merchant is not null, () => BeCtrlMysteryShopManager.SalePackData.SecondsLeft(), MysteryShopManager.Find)
            { Message = (RemoteConfigManager.MysteryShop, static _ => RemoteConfigManager.Instance.CheckMysteryShop()) },
        new(RemoveAds, () => RemoveAdsPackManager.Instance.CheckActivityIsActive(), () => RemoveAdsPackManager.Instance.GetActivityLeftTime().TotalSeconds, HubEntry.Opens("RemoveAdsPackPanel")),
        new(MixGift, () => MixGiftPackMgr.Instance.CheckActivityIsActive(), () => Until(MixGiftPackMgr.Instance.GetEndTime()), HubEntry.Opens("MixGiftPackPanel")),
        new(PiggyBank, () => ActivityForPiggyBankManager.Instance.GetPiggyBankState(), () => ActivityForPiggyBankManager.Instance.SecondsLeft, () => ActivityForPiggyBankManager.Instance.OpenPanel())
            { ComesFirst = true, Outlasts = true, Message = (RemoteConfigManager.PiggyBankEvent, static value => ActivityForPiggyBankManager.Instance.SetPiggyBankInfo(value)) },
        new(GuildGifts, () => GuildGiftEnter.IsDue, () => GuildGiftManager.Instance.SecondsLeft, () => GuildGiftManager.Instance.MainPanelOpen(GuildGiftMode.Purchase)),
        new(Invite, () => InviteFriendsMgr.Instance.IsActive(), null, HubEntry.Opens("InviteFriendsPanel"))
            { Dot = (ERedPointEventType.ERPET_InviteFriendsBtn, ESubjectType.ENET_InviteFriends, InviteFriendsMgr.CheckRedPoint), Lesson = 4900 },
    ];

    /// <summary>Seconds until a moment in UTC. A date that cannot be read is over.</summary>
    public static double Until(string? date) => DateTime.TryParse(date, CultureInfo.InvariantCulture, out var end) ? Until(end) : 0;

    public static double Until(DateTime end) => (end - Global.GetServerTimeUtc()).TotalSeconds;

    static void OpenWinDouble() => UIManager.OpenPanel(Pass.GetBattlePassWinDoublePanelName(), new UIParam().SetSingParam("autoOpen", false));

    static void OpenFlipCards()
    {
        if (UIManager.CheckPanelOpeningByName("LevelSelectPanel"))
            UIManager.ClosePanel("LevelSelectPanel");
        UIManager.OpenPanel("ActivityFlipCardPanel");
    }

    static void OpenFortuneWheel()
    {
        DataAnalysis.FortuneWheelPack("icoinClick", "", "");
        UIManager.OpenPanel("FortuneWheelPanel");
    }
}
