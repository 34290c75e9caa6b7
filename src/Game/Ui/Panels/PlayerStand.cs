using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>A player who has come some way, for pictures and tests.</summary>
public static class PlayerStand
{
    public const string Map = "City1_LosAngeles";

    const int City = 1;
    const double LongestStart = 90;   // seconds, when every service is silent

    /// <summary>What else has happened to the player by the time he stands at the title.</summary>
    public static Action<Headless>? Prepare;

    /// <summary>The welcome gift, the special offer and a new city's gold exchange open by themselves, as they do in the real game.</summary>
    public static bool SeesOffers;

    // By LanguageType
    static readonly string[] languages = ["zh", "en", "de", "ru", "jp", "kr", "fr", "BIG5", "es", "pt", "it"];

    /// <summary>Starts the game as far as the title, with money in the purse. Languages as in "zh"; level 0 is a new player.</summary>
    public static void Start(Headless run, string language = "en", int reached = 0)
    {
        ReachTitle(run);
        PlayerRuntimeData.PlayerLanguage(Math.Max(0, Array.IndexOf(languages, language)));
        LanguageManager.Instance.LoadLanguageConfig();
        PlayerRuntimeData.PlayerGolds(12480, true, City, EExpendTargetType.Undefined, 0, 0);
        PlayerRuntimeData.PlayerDiamons(386, true, EExpendTargetType.Undefined, 0, 0);
        if (reached > 0)
            Reach(reached);
        HearTheNews();
        Prepare?.Invoke(run);
    }

    /// <summary>Starts the game and closes the announcements that come before the play button.</summary>
    public static void ReachTitle(Headless run)
    {
        GameStart.Run();
        run.Until(IsThere, LongestStart, "the game's start");
        if (!SeesOffers)
        {
            MultiPanelCtrl.Instance.Add2FirstAutoOpenedList(nameof(FirstChargeGiftPackPanel));
            Global.Instance.SetCanAutoShowNoticeDialog(EBoughtGiftType.EBGT_Notice);
        }

        static bool IsThere()
        {
            if (World.Find("FourceUpdatePanel")?.Get<FourceUpdatePanel>() is { IsOpened: true, IsAnimationing: false } note)
                note.OnBackKey();
            return Global.GameInitialized;
        }
    }

    /// <summary>Today's gift is taken and all achievements and avatars are announced: the map has nothing to open by itself.</summary>
    public static void HearTheNews()
    {
        PlayerRuntimeData.PlayerLastLoginReward(Global.GetLocalTime());
        PersonalInfoMgr.GiveWhatIsEarned();
        PlayerRuntimeData.NewPlayerAvatar?.Clear();
        foreach (var achievement in PlayerRuntimeData.WaitNotifications.Keys.ToArray())
            PlayerRuntimeData.RecordNoticedAchi(achievement);
    }

    /// <summary>The same, and on to the map, until it has come to rest.</summary>
    public static void EnterMap(Headless run, string language, int reached, int city = City)
    {
        Start(run, language, city == City ? reached : 0);
        if (city != City)
            Travel(city, reached);
        var map = CommonDefine.Common.GetCitySceneName(city);
        Global.JumpSceneAsync(map, false);
        run.Until(() => Scenes.Active.Name == map, 10, "the map");
        run.Seconds(1);
        run.Until(() => ShipMoveManager.Instance is { IsStart: false } && !Global.IsCityCameraMoving && UiInput.Enabled, 30, "the ship's arrival");
    }

    /// <summary>The cities before this one are passed. Level 0: the player has never been here, and the ship is still to come.</summary>
    public static void Travel(int city, int level)
    {
        var levels = CDManager.Data<LevelInfoTable>();
        for (var passed = City; passed < city; passed++)
            Reach(levels.GetMaxLevelInCity(passed), passed, isPassed: true);
        PlayerRuntimeData.EnableWorldMapCity(city);
        PlayerRuntimeData.PlayerSelectedWorld = city;
        if (level > 0)
            Reach(level, city);
        if (!SeesOffers)
            PlayerRuntimeData.SetLastCityGoldExchangeCityState(city, ExchangeLastCityGold.EActivateState.AS_Activated);
        HearTheNews();
    }

    /// <summary>All levels before this one have their stars and keys, and the kitchens the upgrades that are recommended by then.</summary>
    public static void Reach(int level, int city = City, bool isPassed = false)
    {
        var won = isPassed ? level : level - 1;
        PlayerRuntimeData.PlayerSelectedWorld = city;
        PlayerRuntimeData.MakeWorldInfoIfNull(city);
        PlayerRuntimeData.SetShowFlag(EGameNoticeType.EGNT_FirstEnterGame, 1, 0);
        PlayerRuntimeData.PlayerKeys(won, false);
        PlayerRuntimeData.PlayerTickets(won, false);
        PlayerRuntimeData.UnlockNewWatchMaxLevels(city);
        for (var passed = 1; passed <= won; passed++)
            PlayerRuntimeData.PlayerLevelInfo(passed, (int)CommonDefine.Common.ELevelStatus.LS_Passed3, IsForce: true);
        PlayerRuntimeData.PlayerSelectedLevel = level;
        PlayerRuntimeData.LastEnterMaxLevel(level, city);
        var newest = PlayerRuntimeData.GetRegionId(city, PlayerRuntimeData.PlayerSelectedLevel);
        PlayerRuntimeData.ShipShopType(newest);
        for (var shop = CDManager.Data<LevelInfoTable>().GetFirstRestaurant(city); shop <= newest; shop++)
            Upgrade(shop, level);
        if (city != City)
            OpenFirstRestaurant(city);
    }

    // A city remembers its first ribbon by the lesson that goes with it.
    static void OpenFirstRestaurant(int city)
    {
        PlayerRuntimeData.PassBeforeCityEnterTutorial(city);
        foreach (var lesson in CDManager.Data<TutorialInfoTable>().TutorialInfo.Where(row => row.trigger == (int)TriggerType.UnlockBuilding && row.triggerParameter == city * 100 + 1))
            PlayerRuntimeData.SaveOptionalBeginnerGuide(lesson.id, 1, false);
    }

    /// <summary>Gives a new kitchen the upgrades that are recommended up to that level.</summary>
    public static void Upgrade(int shop, int level)
    {
        PlayerRuntimeData.MakeShopInfoIfNull(shop);
        foreach (var machine in CDManager.Data<MachineInfoTable>().MachineInfos.Values.Where(machine => machine.region == shop))
            foreach (var _ in machine.recomLevels.Where(from => from <= level))
                PlayerRuntimeData.PlayerUpgradeDevice(shop, machine.id % MachineInfoTable.MachineSubMask);
        foreach (var food in CDManager.Data<IngredientInfoTable>().IngredientInfos.Values.Where(food => food.region == shop))
            foreach (var _ in food.recomLevels.Where(from => from <= level))
                PlayerRuntimeData.PlayerUpgradeIngredient(shop, food.num);
    }
}
