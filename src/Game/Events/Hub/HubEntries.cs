using System.Globalization;
using Tobrellan.Game.ActivityForPiggyBank;
using Tobrellan.Game.Anniversary2nd;
using Tobrellan.Game.ChristmasSign;
using Tobrellan.Game.DmJackpotLuckyWheel;
using Tobrellan.Game.ExchangeLastCityGold;
using Tobrellan.Game.GuildGift;
using Tobrellan.Game.GuildSystem;
using Tobrellan.Game.GuildTournamentSystem;
using Tobrellan.Game.StockExchange;
using Tobrellan.Game.VezGreenHouse;

namespace Tobrellan.Game;

/// <summary>A row for each button of the hub: does it run, how long still, what does a tap do. Emblem, bar and dot stand in the panel's file.</summary>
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
    static readonly (int, int) seasonIsOver = (200710, 200709);
    static readonly (int, int) eventIsOver = (206650, 206651);

    static FestivalActivityData Festival => FestivalActivityData.Instance;
    static FestivalActivityTaskData Tasks => FestivalActivityTaskData.Instance;
    static BattlePassActivity Pass => BattlePassActivity.Instance;
    static Anniversary2ndLogicManager Jubilee => Anniversary2ndLogicManager.Instance;
    static GrowthPackageDataMgr Plant => GrowthPackageDataMgr.Instance;

    public static HubEntry[] All() => [.. Events(), .. Games(), .. Offers()];

    /// <summary>Those that run and have levels of their own: there goes on who has passed all cities.</summary>
    public static List<HubEntry> WithLevels => [.. All().Where(static entry => entry.Button switch
    {
        Challenge or Stocks => entry.Runs(),
        FestivalMap => entry.Runs() && (Festival.GetRepeatLevelCount() > 0 || !Festival.CheckUnlockRestaurantIsWholePass()),
        _ => false,
    })];

    static HubEntry[] Events() =>
    [
        new(FestivalMap, () => Festival.CheckActiveIsNormalTime() && Festival.GetFestivalID() != -1 && Festival.CheckHaveOpenRestaurant(), () => Until(Festival.GetFestivalEndTime()), HubDownloads.EnterFestivalMap)
            { Icon = "Assets/Common/Prefab/Enter/FestivaMapSpa_Common.prefab" },
        new(YachtDecoShop, () => !Festival.CheckYachtDecoShopTimeOut(), () => Festival.YachtShopSecondsLeft, () => Global.JumpSceneToHome(DecorationFloor))
            { Outlasts = true },
        new(FestivalTasks, () => !Tasks.CheckIfTaskTimeOut() && !Tasks.CheckIfTaskNotYetTime() && Festival.GetFestivalID() == 0, () => Until(Tasks.GetFestivalTaskEndTime()), Panel("ChristmasTaskPanel")),
        new(BattlePass, () => Pass.CheckIfNotTimeOut(), () => Pass.GetActivityTimeSpan().TotalSeconds, OpenSeason)
            { TakeScore = TakeSeasonScore, Farewell = seasonIsOver },
        new(WinDouble, () => Pass.CheckActivityNotTimeOut(), () => Pass.GetWinDoubleLeftTime().TotalSeconds, OpenWinDouble),
        new(FruitRun, () => FruitRunActivity.Instance.CheckIfCanDisplayOnCityMapUI(), () => FruitRunActivity.Instance.CheckNeedCDTime() ? FruitRunActivity.Instance.GetRemainSecond() : 0, () => FruitRunActivity.Instance.ActivityUIIconBtnOnClick())
            { Outlasts = true, TakeScore = TakeMetres },
        new(RainbowRush, () => RainbowRushActivity.Instance.CheckIfCanDisplayOnCityMapUI(), () => RainbowRushActivity.Instance.SecondsLeft, () => RainbowRushActivity.Instance.ActivityUIIconBtnOnClick())
            { Outlasts = true, TakeScore = TakeHearts },
        new(GuildTournament, () => GuildTournamentEnter.IsDue, () => GuildTournamentEnter.SecondsLeft, () => GuildManager.Instance.MainPanelOpen(GuildPanelMark.Tournament))
            { Outlasts = true, TakeScore = GuildTournamentEnter.TakeScore, ScorePicture = GuildTournamentEnter.AimPicture },
    ];

    static HubEntry[] Games() =>
    [
        new(FlipCard, () => ActivityFlipCardDataMgr.Instance.CheckFlipCardState(), () => ActivityFlipCardDataMgr.Instance.GetLeftTime(), OpenFlipCards)
            { TakeScore = () => ActivityFlipCardDataMgr.Instance.TakeUnshownIngots() },
        new(LuckyWheel, () => !JackpotLuckyWheelManager.CheckIfTimeOut(), () => JackpotLuckyWheelManager.CurrentEndtimeTicks - NowInSeconds, Panel("LuckyWheelIntroducePanel"))
            { ComesFirst = true },
        new(Burger, () => DuvedeDevivDataMgr.Instance.CheckActiveState(), () => DuvedeDevivDataMgr.Instance.GetActiveLeftTime().TotalSeconds, OpenBurger)
            { Farewell = eventIsOver },
        new(WatchAds, () => WatchAdsGetGoldActivity.Instance.CheckActivityIsActive(), () => WatchAdsGetGoldActivity.Instance.GetLeftTime().TotalSeconds, Panel("WatchAdsGetGoldPanel")),
        new(Challenge, () => RestaurantChallengeActivity.Instance.CheckActivityIsActive(), () => RestaurantChallengeActivity.Instance.GetActivityLeftTime().TotalSeconds,
                () => HubDownloads.OpenWithKitchen(RestaurantChallengeActivity.Instance.RestaurantID, "RestaurantChallengePanel")),
        new(Anniversary, () => Jubilee.CheckActivityAct() || Jubilee.CheckCanClaim(), () => Until(Jubilee.GetActivityEndTime()), Panel("Anniversary2ndPanel"))
            { Icon = "Assets/Activity/2ndAnniversary/2ndAnniversaryEnter.prefab", Outlasts = true },
        new(GreenHouse, () => GreenHouseManager.Instance.CheckActivityAct(), () => Until(GreenHouseManager.Instance.GetActivityEndTime()), Panel("VezGreenHousePanel"))
            { Icon = "Assets/Activity/VezGreenHouse/GreenHouseEnter.prefab" },
        new(Stocks, () => StockExchangeManager.Instance.CheckActivityAct(), () => Until(StockExchangeManager.Instance.GetEndTime()),
                () => HubDownloads.OpenWithKitchen(StockExchangeManager.Instance.GetReginId(), "StockExchangePanel")),
        new(Puzzle, () => PuzzleActivityManager.Instance.CheckActivityIsActive(), () => Until(PuzzleActivityManager.Instance.GetEndTime()), Panel("PuzzleActivityPanel")),
        new(Advent, () => ChristmasSignMgr.Instance.CheckIsOpenAct(), () => Until(PlayerRuntimeData.SaveDataRef?.ChristmasSignData?.ChristmasActivityEndDate), Panel("ChristmasSignPanel"))
            { ComesFirst = true, Outlasts = true },
        new(FortuneWheel, () => FortuneWheelActivity.Instance.CheckActivityActive(), () => FortuneWheelActivity.Instance.GetActivityLeftTime().TotalSeconds, OpenFortuneWheel)
            { Farewell = eventIsOver },
        new(ExplorerChest, () => ExplorerChestDataMgr.Instance.ShouldDisplayEnterBtn(true), null, Panel("ExplorerChestPanel")),
    ];

    static HubEntry[] Offers() =>
    [
        new(Growth, () => Plant.CheckGrowthPackageState(), () => (Plant.IsPurchasedBasicReward ? Plant.GetDailyRewardLeftTime() : Plant.GetPurchaseLeftTime()).TotalSeconds, Panel("GrowthPackagePanel")),
        new(FirstCharge, () => FirstChargeGiftPackPanel.IsUnclaimed, null, Panel("FirstChargeGiftPackPanel")),
        new(DoubleDiamonds, () => DoubleDiamondDataMgr.Instance.CheckDoubleDiamondState(), () => DoubleDiamondDataMgr.Instance.GetLeftTime().TotalSeconds, Panel("DoubleDiamondPanel")),
        new(CityExchange, () => ExchangeLastCityGoldManager.Instance.ActivityCityID == PlayerRuntimeData.PlayerSelectedWorld, () => ExchangeLastCityGoldManager.ExchangeActivityTime, Panel("LastCityGoldExchangePanel"))
            { ComesFirst = true },
        new(MysteryShop, () => MysteryShopManager.Merchant is not null, () => BeCtrlMysteryShopManager.SalePackData.SecondsLeft(), MysteryShopManager.Find),
        new(RemoveAds, () => RemoveAdsPackManager.Instance.CheckActivityIsActive(), () => RemoveAdsPackManager.Instance.GetActivityLeftTime().TotalSeconds, Panel("RemoveAdsPackPanel")),
        new(MixGift, () => MixGiftPackMgr.Instance.CheckActivityIsActive(), () => Until(MixGiftPackMgr.Instance.GetEndTime()), Panel("MixGiftPackPanel")),
        new(PiggyBank, () => ActivityForPiggyBankManager.Instance.GetPiggyBankState(), () => ActivityForPiggyBankManager.Instance.SecondsLeft, () => ActivityForPiggyBankManager.Instance.OpenPanel())
            { ComesFirst = true, Outlasts = true },
        new(GuildGifts, () => GuildGiftEnter.IsDue, () => GuildGiftManager.Instance.SecondsLeft, () => GuildGiftManager.Instance.MainPanelOpen(GuildGiftMode.Purchase)),
        new(Invite, () => InviteFriendsMgr.Instance.IsActive(), null, Panel("InviteFriendsPanel")),
    ];

    /// <summary>Seconds until a moment in UTC. A date that cannot be read is over.</summary>
    public static double Until(string? date) => DateTime.TryParse(date, CultureInfo.InvariantCulture, out var end) ? Until(end) : 0;

    public static double Until(DateTime end) => (end - Global.GetServerTimeUtc()).TotalSeconds;

    static long NowInSeconds => Global.GetServerTimeUtc().Ticks / TimeSpan.TicksPerSecond;

    static Action Panel(string name) => () => UIManager.OpenPanel(name);

    static void OpenSeason()
    {
        if (Pass.isInited)
        {
            UIManager.OpenPanel(Pass.GetBattlePassDialogName());
            return;
        }
        UIManager.OpenPanel("NetOffLineDialog");
        Pass.initBattlePassInfo("");
    }

    static int TakeSeasonScore()
    {
        var score = Pass.localAddScore;
        if (score > 0)
            Pass.RestLocalAddScore();
        return score;
    }

    static int TakeMetres()
    {
        var metres = FruitRunActivity.Instance.GetAddationScoreRecord();
        if (metres != 0)
            FruitRunActivity.Instance.ClearAddationScoreRecord();
        return metres;
    }

    static int TakeHearts()
    {
        var hearts = RainbowRushActivity.Instance.EnterButtonShowLocalAddScore;
        RainbowRushActivity.Instance.EnterButtonShowLocalAddScore = 0;
        return hearts;
    }

    static void OpenWinDouble() => UIManager.OpenPanel(Pass.GetBattlePassWinDoublePanelName(), new UIParam().SetSingParam("autoOpen", false));

    static void OpenFlipCards()
    {
        if (UIManager.CheckPanelOpeningByName("LevelSelectPanel"))
            UIManager.ClosePanel("LevelSelectPanel");
        UIManager.OpenPanel("ActivityFlipCardPanel");
    }

    static void OpenBurger()
    {
        var score = DuvedeDevivDataMgr.Instance.TotalScore;
        DataAnalysis.DuvedeDeviv(PlayerRuntimeData.GetDuvedeDevivDataInfo()?.EventId ?? 0, "icoinClick", score, score, 0);
        UIManager.OpenPanel("DuvedeDevivPanel");
    }

    static void OpenFortuneWheel()
    {
        DataAnalysis.FortuneWheelPack("icoinClick", "", "");
        UIManager.OpenPanel("FortuneWheelPanel");
    }
}
