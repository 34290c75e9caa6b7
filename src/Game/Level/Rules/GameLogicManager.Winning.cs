using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

// What a won level gives. All of it is booked and saved before any panel opens.
public partial class GameLogicManager
{
    const int tokensInRepeatLevels = 2000;
    const int stockScore = 200;
    const int stockToken = 101910;
    const int westernMap = 73;
    const int westernToken = 101903;

    static readonly EDailyTaskType[] streakTasks =
    [
        EDailyTaskType.EDTT_WinningStreak, EDailyTaskType.EDTT_WinningStreak_NotAbandon, EDailyTaskType.EDTT_WinningStreak_NotAnger,
        EDailyTaskType.EDTT_WinningStreak_NotBurn, EDailyTaskType.EDTT_WinningStreak_NotUseProp,
    ];

    /// <summary>What the win panel shows.</summary>
    sealed class WinSum
    {
        public int Golds, Tips, Diamonds, ComboGolds, Star, Key;
        public bool IsDoubleGolds, IsPriority;
        public int Difficulty;
        public int TokenId = -1, Tokens;
        public Dictionary<int, int> Props = [];

        public void Show()
        {
            if (UIManager.GetPanelByName<GameWinPanel>("GameWinPanel") is not { } panel)
                return;
            panel.FillInfo(Golds, Tips, Diamonds, ComboGolds, Star, Key, IsDoubleGolds, Difficulty, IsPriority, TokenId, Tokens);
            panel.FillPropInfo(Props);
        }
    }

    static void Report(EDailyTaskType task, int count = 1) => DailyTaskManager.Instance.CheckDailyTask(task, count);
    static void ReportPuzzle(PuzzleTaskType task, int count = 1) => PuzzleActivityManager.Instance.AddProgressByComplateType(task, count);

    public virtual void GameWinHandle()
    {
        PlayerStatus.PlayerGS = PlayerStatus.EPlayerGameStatus.EPGS_Idle;
        VoiceManager.StopAllSound();
        CheckComboFail(false);
        CDManager.ExtraHandle<ComboInfoTable>().GameIsDoneRefreshComboTime();
        UIManager.ClosePanel("PlayerInfoPanel");
        PlayerRuntimeData.DebugActivityEnable = false;
        PlayerRuntimeData.DebugActivityType = 0;

        GameWinCheckTask();
        CheckActivityScore(true);
        CheckGameWinStates(true);
        GrantByLevelType();
        if (PlayerLevelData.CurTip > 0)
            ReportPuzzle(PuzzleTaskType.EarnTips, PlayerLevelData.CurTip);
        MiniGameManager.Instance.CheckMiniGame();
        PlayerRuntimeData.IsPlayReduceEnergy = false;
        OnMissionCompletedEvent();
        GameModeBase.GameWin = true;

        PlayerRuntimeData.Save();
        Global.Instance.Live()?.TryUploadSave();
        OpneGameWinPanel();
        RemoteConfigManager.Instance.GameComplete();
        AskForRating();
    }

    void GrantByLevelType()
    {
        var events = EventStateManager.Instance;
        switch ((LevelType?)GameModeBase.LevelInfo?.levelType)
        {
            case LevelType.LT_Normal:
                events.AfterGameWinActProcess(ActivityEventType.goldenhat);
                NormaModelGameWinDone();
                break;
            case LevelType.LT_Tournament:
                events.AfterGameWinActProcess(ActivityEventType.actTotalCount);
                TopRankingGameWinDone();
                break;
            case LevelType.LT_ActivityMap:
                events.AfterGameWinActProcess(ActivityEventType.goldenhat);
                ActivityMapLevelGameWinDone();
                break;
            case LevelType.LT_Challenge:
                RestaurantChallengeActivity.Instance.SetProgress(true);
                RestaruantChallengeGameWinDone();
                break;
            case LevelType.LT_StockExchanege:
                StockExchange.StockExchangeManager.Instance.InGameWin();
                StockExchangeGameWinDone();
                break;
        }
    }

    static void AskForRating()
    {
        if (Global.RateUsCheckTime != DateTime.MinValue && (Global.GetServerTimeUtc() - Global.RateUsCheckTime).TotalMinutes >= 90)
        {
            PlayerRuntimeData.SetAutoOpenRateUs(DmSaveData.RateUsType.ContinuousOnline, false);
            Global.RateUsCheckTime = DateTime.MinValue;
        }

        Global.RateUsFormGameWinCount++;
        if (Global.RateUsFormGameWinCount < 2 || !DateTime.TryParse(PlayerRuntimeData.FirstEnterDate(), out var first))
            return;
        var days = (Global.GetLocalTime() - first).Days;
        if (days is not (3 or 7) || PlayerRuntimeData.GetRateUsLastTotalDaysType() == days)
            return;
        PlayerRuntimeData.SetAutoOpenRateUs(days == 3 ? DmSaveData.RateUsType.PlayerRetention3 : DmSaveData.RateUsType.PlayerRetention7, false);
        PlayerRuntimeData.SetRateUsLastTotalDaysType(days);
    }

    public void GameWinCheckTask()
    {
        var forgiven = PropManager.IsUseAddMoreChance;
        PlayerRuntimeData.SetDailyWinningStreaking(++winningStreakNum);
        if (PlayerLevelData.CurBurnedCount < 1 || forgiven)
        {
            PlayerRuntimeData.SetDailyWinningStreaking_NotBurn(++winningStreakNum_NotBurn);
            Report(EDailyTaskType.EDTT_NotBurnAndPassedLevel);
            if (GameModeBase.ShopType == PlayerRuntimeData.PlayerMaxRegion())
                Report(EDailyTaskType.EDTT_CantBurnAndPassedLevel_NewestRest);
        }
        if (PlayerLevelData.CurAbandonCount < 1 || forgiven)
        {
            PlayerRuntimeData.SetDailyWinningStreaking_NotAbandon(++winningStreakNum_NotAbandon);
            Report(EDailyTaskType.EDTT_NotAbandonAndPassedLevel);
        }
        if (PlayerLevelData.CurLastCustomerCount < 1 || forgiven)
        {
            PlayerRuntimeData.SetDailyWinningStreaking_NotAnger(++winningStreakNum_NotAnger);
            Report(EDailyTaskType.EDTT_NotAngerAndPassedLaevel);
        }
        var usedProp = PropManager.IsUseDoubleGolds || PropManager.IsUseFreezeCombo || PropManager.IsUseNoBurn || PropManager.IsUseCutDownCookTime || PropManager.IsUseDelayCurCustomers;
        if (!usedProp || forgiven)
        {
            PlayerRuntimeData.SetDailyWinningStreaking_NotUseProp(++winningStreakNum_NotUseProp);
            Report(EDailyTaskType.EDTT_NotUsePropAndPassedLevel);
        }

        int[] streaks =
        [
            PlayerRuntimeData.GetDailyWinningStreaking(), PlayerRuntimeData.GetDailyWinningStreaking_NotAbandon(), PlayerRuntimeData.GetDailyWinningStreaking_NotAnger(),
            PlayerRuntimeData.GetDailyWinningStreaking_NotBurn(), PlayerRuntimeData.GetDailyWinningStreaking_NotUseProp(),
        ];
        for (var task = 0; task < streakTasks.Length; task++)
            Report(streakTasks[task], streaks[task]);
        ActivityTaskManager.Instance.CheckActivityTask(EActivityTaskType.WinningStreak, streaks[0]);

        Report(EDailyTaskType.EDTT_OfferDish, offerDishNum);
        ReportPuzzle(PuzzleTaskType.Serving, offerDishNum);
        ActivityTaskManager.Instance.CheckActivityTask(EActivityTaskType.OfferDish, offerDishNum);
        if (PlayerRuntimeData.PlayerSelectedLevel == 71)
            ActivityTaskManager.Instance.CheckActivityTask(EActivityTaskType.ChristamsRestOfferDish, offerDishNum);
        GuildTournamentScoreHandle();
    }

    // Levels of a city

    public void NormaModelGameWinDone()
    {
        var (city, level, info) = (PlayerRuntimeData.PlayerSelectedWorld, PlayerRuntimeData.PlayerSelectedLevel, GameModeBase.LevelInfo!);
        PlayerRuntimeData.LastPassedMaxLevel(level);
        if (city == -1)
            return;

        RaiseStars(city, level);
        if (PlayerLevelData.CurTip > 0)
            Report(EDailyTaskType.EDTT_GetTip, PlayerLevelData.CurTip);
        CountPassed(city, level, info.region);

        var isCombo = info.Goal == GoalType.ForComboGolds;
        var gold = isCombo ? PlayerLevelData.CurComboGolds : PlayerLevelData.GetGameSceneTotalGolds();
        PlayerRuntimeData.PlayerGolds(gold, true, 0, EExpendTargetType.Undefined, 0, 0);
        var sum = new WinSum
        {
            Golds = isCombo ? 0 : PlayerLevelData.CurEarnGolds,
            Tips = isCombo ? 0 : PlayerLevelData.CurTip,
            ComboGolds = PlayerLevelData.CurComboGolds,
            Difficulty = info.diff,
            IsDoubleGolds = PropManager.IsUseDoubleGolds,
        };
        GrantRewards(info, sum);
        ResetEffects();
        GiveHeartBack(reportTask: false);
        ReportToEvents(city, level, sum);
        GameModeBase.SetRewards(gold, sum.Diamonds, sum.Star, sum.Key);
        CheckShowActivityPropIcon(ref sum.Props);
        sum.Show();
        CheckNoticeGiftAct();
    }

    static void RaiseStars(int city, int level)
    {
        var before = PlayerRuntimeData.GetCityLevelStatus(level);
        if (before == 1 && level == CDManager.Data<LevelInfoTable>().GetMaxLevelInCity(city))
            Global.IsPassedMaxLevel = true;
        if (before > 4)
            return;
        GameModeBase.PrevLevelState = before;
        Report(EDailyTaskType.EDTT_CollectStar);
        if (before == 3)
            Report(EDailyTaskType.EDTT_Completed3StarLevel);
        Report(EDailyTaskType.EDTT_CompletedLevel);
        ReportPuzzle(PuzzleTaskType.CompleteLevel);
        PlayerRuntimeData.PlayerLevelInfo(level, before + 1, false);
    }

    static void CountPassed(int city, int level, int restaurant)
    {
        void Passed(int condition) => PlayerRuntimeData.OnEventHandler(EAchievementEventType.EAET_FinishedLevel, condition, level);

        switch (PlayerRuntimeData.GetCityLevelStatus(level))
        {
            case 2:
                Passed(11);
                PlayerRuntimeData.SetScore(1, true);
                if (city == 1 && level == 8)
                    PlayerRuntimeData.sIsFirstUnlockAchievement = true;
                break;
            case 3:
                Passed(12);
                PlayerRuntimeData.SetScore(2, true);
                break;
            case 4:
                Passed(2);
                if (PlayerRuntimeData.IsPassedAllDiffFromRestautant(restaurant))
                    CongratulatePassedLevel.Award(restaurant);
                PlayerRuntimeData.SetScore(3, true);
                break;
        }
        PlayerRuntimeData.sIsLondonFirstLevel = level == 1 && city == 2;
        Passed(9);
    }

    static void GrantRewards(LevelInfo info, WinSum sum)
    {
        if (info.rewards is not { } rewards)
            return;
        (sum.Key, sum.Star) = (rewards.goldCard, rewards.star);
        if (rewards.goldCard != -1)
        {
            if (rewards.goldCard != 0)
            {
                CityBuilding.isFristUnlock = true;
                Report(EDailyTaskType.EDTT_CollectKey);
                Global.LevelTK = 85;
            }
            PlayerRuntimeData.PlayerKeys(rewards.goldCard, true);
        }
        if (rewards.diamond > 0)
        {
            sum.Diamonds = rewards.diamond + info.diff;
            PlayerRuntimeData.PlayerDiamons(sum.Diamonds, true, EExpendTargetType.Undefined, 0, 0);
        }
        if (rewards.star != -1)
        {
            if (rewards.star != 0)
            {
                Report(EDailyTaskType.EDTT_CollectTicket);
                Global.LevelTK = 255;
            }
            PlayerRuntimeData.PlayerTickets(rewards.star, true);
        }
        Global.SetLevelTKStatus(Global.LevelTK);
    }

    void ReportToEvents(int city, int level, WinSum sum)
    {
        if (CountsFailures)
            PlayerRuntimeData.IncGameFailureToScoreRank(GameModeBase.CurLevelTableID, -1);
        if (PlayerRuntimeData.IsCanUsableMiniGameSlotMachine())
            PlayerRuntimeData.UnlockMiniGame(EMiniGameType.EMGT_SlotMachine);
        if (!(city == 1 && level == 1 && PlayerRuntimeData.GetCityLevelStatus(level) == 2))
            PlayerRuntimeData.SActMag.IncScoreRankActivityProgress(level, GameModeBase.CurLevelTableID);
        if (UnOpenFuncManager.IsUnlock(7, city, level) == EUnOpenState.Normal)
            UnOpenFuncManager.AddFuncOpen(7);
        GetIngotTokensByGameWin();
        DataAnalysis.RecordMissionCompleted();

        var activities = PlayerRuntimeData.sLocalActMag;
        for (var type = ELocalActType.ELAT_None; type <= ELocalActType.ELAT_Drink; type++)
        {
            if (!activities.IsUsableActivity(type) || activities.IsFinishedActivity(type))
                continue;
            activities.UpdateActivityProgress(activities.GetActivityIDFromType(type), 1, true);
            sum.IsPriority |= type == ELocalActType.ELAT_DayAct;
        }
        activities.RaiseStreak();
        GetFestivalTokensByGameWin(out sum.TokenId, out sum.Tokens);
    }

    void ResetEffects()
    {
        SetPropEffectStatus();
        CDManager.ExtraHandle<ComboInfoTable>().RestActivityCombo();
    }

    static void GiveHeartBack(bool reportTask)
    {
        if (!PlayerRuntimeData.IsHeartOnUse)
            return;
        PlayerRuntimeData.PlayerEnergy(1, false);
        if (reportTask)
            Report(EDailyTaskType.EDTT_ReduceHeart, -1);
        PlayerRuntimeData.IsHeartOnUse = false;
    }

    // The other kinds of level

    public void TopRankingGameWinDone()
    {
        Report(EDailyTaskType.EDTT_CompletedLevel);
        ReportPuzzle(PuzzleTaskType.CompleteLevel);
        var sum = new WinSum { Diamonds = GameModeBase.LevelInfo?.rewards?.diamond ?? 0 };
        PlayerRuntimeData.PlayerDiamons(sum.Diamonds, true, EExpendTargetType.Undefined, 0, 0);
        CheckShowActivityPropIcon(ref sum.Props);
        GetIngotTokensByGameWin();
        GetFestivalTokensByGameWin(out sum.TokenId, out sum.Tokens);
        CloseWin(sum);
    }

    void CloseWin(WinSum sum)
    {
        ResetEffects();
        GiveHeartBack(reportTask: true);
        DataAnalysis.RecordMissionCompleted();
        sum.Show();
    }

    public void RestaruantChallengeGameWinDone()
    {
        var sum = new WinSum();
        foreach (var item in RestaurantChallengeActivity.Instance.GetLevelWinRewards())
            Grant(item.itemId, item.param, sum);
        CheckShowActivityPropIcon(ref sum.Props);
        CloseWin(sum);
    }

    public void StockExchangeGameWinDone()
    {
        var sum = new WinSum { TokenId = stockToken, Tokens = stockScore };
        PropManager.AddProp(stockToken, stockScore, true);
        CheckShowActivityPropIcon(ref sum.Props);
        CloseWin(sum);
    }

    void Grant(int item, int count, WinSum sum)
    {
        if (item == (int)EProp.EP_PropDiamonds)
            sum.Diamonds += count;
        CountTokens(item, count, sum);
        if (CheckRewardIsProp(item))
            sum.Props[item] = sum.Props.GetValueOrDefault(item) + count;
        PropManager.AddProp(item, count, true);
    }

    static void CountTokens(int item, int count, WinSum sum)
    {
        if (FestivalActivityData.Instance.CheckIsActivityCurrency(item))
            (sum.TokenId, sum.Tokens) = (item, sum.Tokens + count);
    }

    public void ActivityMapLevelGameWinDone()
    {
        var (map, level, restaurant) = (PlayerRuntimeData.PlayerSelectedWorld, PlayerRuntimeData.PlayerSelectedLevel, GameModeBase.ShopType);
        var festival = FestivalActivityData.Instance;
        festival.SetActivityLastEnteredLevel(level, restaurant);
        festival.SetActivityLastEnteredMaxLevel(level, restaurant);
        festival.SetActivityTargetLastLevel(0, restaurant);
        festival.SetActivityLastEnteredRestaurantId(restaurant);
        ReportMap(map, level);

        var sum = new WinSum();
        GrantTreasures(map, level, restaurant, sum);
        if (map != westernMap)
            CheckShowActivityPropIcon(ref sum.Props);
        else if (battlePassScore >= 1)
            (sum.TokenId, sum.Tokens) = (westernToken, battlePassScore);
        festival.UpdateActivityRestaurantPassLevel(map, level, restaurant);
        CloseWin(sum);
        CheckServerChat();
    }

    static void ReportMap(int map, int level)
    {
        EDailyTaskType? task = map switch
        {
            72 => EDailyTaskType.EDTT_Valentine_PassedLevel,
            westernMap => EDailyTaskType.EDTT_WestTown_PassedLevel,
            74 => EDailyTaskType.EDTT_Easter_PassedLevel,
            75 => EDailyTaskType.EDTT_CandyLand_PassedLevel,
            >= 76 and <= 87 => EDailyTaskType.EDTT_GeneralMap1_PassedLevel,
            _ => null,
        };
        if (task is { } passed)
            Report(passed);
        if (map == 72 && FestivalActivityData.Instance.GetActivityRestaurantIsRepeat(-1))
            Report(EDailyTaskType.EDTT_Valentine_CycleLevel);
        Report(EDailyTaskType.EDTT_CompletedLevel);
        ReportPuzzle(PuzzleTaskType.CompleteLevel);
        if (CDManager.Data<LevelInfoTable>().CheckLevelIsCheckPoint(map, level))
            ActivityTaskManager.Instance.CheckActivityTask(EActivityTaskType.ChristmasPassedCheckPoint, 1);
    }

    void GrantTreasures(int map, int level, int restaurant, WinSum sum)
    {
        var levels = CDManager.Data<LevelInfoTable>();
        var festival = FestivalActivityData.Instance;
        var isRepeat = levels.CheckIsRepeatLevel(map, level);
        var given = festival.GetRepeatLevelGetRewardCount(map, restaurant);
        foreach (var treasure in isRepeat ? RepeatTreasure(map, restaurant) : [levels.GetCheckPointReward(map, level), levels.GetGeneralReward(map, level)])
            foreach (var item in CDManager.Data<DailyBonusInfoTable>().GetBonusItemsByTreasureID(treasure) ?? [])
            {
                var count = item.param;
                if (isRepeat && festival.CheckIsActivityCurrency(item.itemId))
                {
                    count = Math.Clamp(tokensInRepeatLevels - given, 0, count);
                    given += count;
                }
                if (item.itemId == westernToken && map == westernMap)
                {
                    CountTokens(item.itemId, count, sum);   // the battle pass has them already
                    continue;
                }
                if (isRepeat && count > 0 && festival.CheckIsActivityCurrency(item.itemId))
                    festival.SetRepeatLevelGetRewardCount(map, given, restaurant);
                Grant(item.itemId, count, sum);
            }
    }

    static int[] RepeatTreasure(int map, int restaurant)
    {
        var levels = CDManager.Data<LevelInfoTable>().GetRepeatLevelList(map, restaurant);
        if (levels is not { Count: > 0 })
            return [];
        return [levels[Math.Clamp(FestivalActivityData.Instance.GetActivityRepeatStepCount(restaurant), 0, levels.Count - 1)].generalReward];
    }

    public void OpneGameWinPanel() =>
        UIManager.OpenPanel(GoldenHatActivity.Instance.LevelPlayedCount >= 1 ? "GoldenHatGetScoreAnimPanel" : "GameWinPanel", null, null, false, true);

    public void CheckGameWinStates(bool isWin) => BattlePassActivity.Instance.SetLevelWinStates(isWin);

    public bool CheckRewardIsProp(int id) => CDManager.Data<BoosterInfoTable>().GetType(id) is not (4 or 19);
}
