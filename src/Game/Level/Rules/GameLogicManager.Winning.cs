/*
 * Closes a won level: GameWinHandle stops play, extends streaks, reports tasks, grants by level
 * type and saves, and only then opens the win panel. The streak counters it raises were filled by
 * ReSetWinningStreaking at level start, when the stored streaks were reset, so that call must have
 * come first. GameWinCheckTask stores each raised counter and then reads the stored values back
 * for the tasks, so a streak that was not extended is reported at its reset value. AskForRating
 * comes last and decides by time played and days since first entry.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

// What a won level gives. All of it is booked and saved before any panel opens.
public partial class GameLogicManager
{
    const int christmasMap = 71;

    /// <summary>
    /// The order matters: GameWinCheckTask pairs each entry with the one at the same index in its
    /// streaks array, so a change here needs the same change there.
    /// </summary>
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
            // Show only hands the sums on and books nothing itself, so a panel that is not found
            // is simply skipped.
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

        // Judges the win by the level's burn, abandon, lost-customer and prop marks, so it must
        // run before anything clears them.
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
        // Live() may give null; the upload is then skipped, but the Save above has already run.
        Global.Instance.Live()?.TryUploadSave();
        OpneGameWinPanel();
        RemoteConfigManager.Instance.GameComplete();
        AskForRating();
    }

    void GrantByLevelType()
    {
        var events = EventStateManager.Instance;
        // The cast to a nullable lets a missing LevelInfo pass through: null matches no case, so
        // nothing is granted. Challenge and stock exchange levels have no event step before their
        // own handler.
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
                RestaruantChallengeGameWinDone();
                break;
            case LevelType.LT_StockExchanege:
                StockExchangeGameWinDone();
                break;
        }
    }

    static void AskForRating()
    {
        // MinValue means that no wait is running. Setting it back after the 90 minutes keeps later
        // wins from repeating the request until a new time is set.
        if (Global.RateUsCheckTime != DateTime.MinValue && (Global.GetServerTimeUtc() - Global.RateUsCheckTime).TotalMinutes >= 90)
        {
            PlayerRuntimeData.SetAutoOpenRateUs(DmSaveData.RateUsType.ContinuousOnline, false);
            Global.RateUsCheckTime = DateTime.MinValue;
        }

        // Counted before the early return: from 0, the first win makes it 1 and stops here, and
        // the second goes on to the day check. A first date that can't be parsed stops here too.
        Global.RateUsFormGameWinCount++;
        if (Global.RateUsFormGameWinCount < 2 || !DateTime.TryParse(PlayerRuntimeData.FirstEnterDate(), out var first))
            return;
        // Days drops the rest of the day: 3 days and 20 hours give 3, while 4 days and 1 hour give
        // 4 and nothing happens. The day is stored below, so further wins on day 3 don't ask
        // again, but day 7 still can.
        var days = (Global.GetLocalTime() - first).Days;
        if (days is not (3 or 7) || PlayerRuntimeData.GetRateUsLastTotalDaysType() == days)
            return;
        PlayerRuntimeData.SetAutoOpenRateUs(days == 3 ? DmSaveData.RateUsType.PlayerRetention3 : DmSaveData.RateUsType.PlayerRetention7, false);
        PlayerRuntimeData.SetRateUsLastTotalDaysType(days);
    }

    public void GameWinCheckTask()
    {
        // This prop forgives every slip: the four conditional streaks below grow even after a
        // burned dish, a discarded one, a lost customer or a used prop.
        var forgiven = PropManager.IsUseAddMoreChance;
        // Raised before it is stored, so a level entered with a streak of 4 writes 5. This streak
        // has no condition besides the win.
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
        // Just these five props break the streak; others, such as auto-serve or the tip prop,
        // leave it alive.
        var usedProp = PropManager.IsUseDoubleGolds || PropManager.IsUseFreezeCombo || PropManager.IsUseNoBurn || PropManager.IsUseCutDownCookTime || PropManager.IsUseDelayCurCustomers;
        if (!usedProp || forgiven)
        {
            PlayerRuntimeData.SetDailyWinningStreaking_NotUseProp(++winningStreakNum_NotUseProp);
            Report(EDailyTaskType.EDTT_NotUsePropAndPassedLevel);
        }

        // Read from storage and not from the counters: where a condition failed, the counter still
        // holds the streak from before the level, while storage holds the reset value.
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
        if (PlayerRuntimeData.PlayerSelectedWorld == christmasMap)
            ActivityTaskManager.Instance.CheckActivityTask(EActivityTaskType.ChristamsRestOfferDish, offerDishNum);
        GuildTournamentScoreHandle();
    }

    void ResetEffects()
    {
        SetPropEffectStatus();
        CDManager.ExtraHandle<ComboInfoTable>().RestActivityCombo();
    }

    // It still counts as used: a win must not set the day's task back.
    static void GiveHeartBack()
    {
        // SpendHeart raises this flag, and it is lowered here once the heart is returned, so a
        // second call gives nothing. With the super heart prop no heart was spent, and none comes
        // back.
        if (!PlayerRuntimeData.IsHeartOnUse)
            return;
        PlayerRuntimeData.PlayerEnergy(1, false);
        PlayerRuntimeData.IsHeartOnUse = false;
    }

    public void OpneGameWinPanel() =>
        UIManager.OpenPanel(GoldenHatActivity.Instance.LevelPlayedCount >= 1 ? "GoldenHatGetScoreAnimPanel" : "GameWinPanel", null, null, false, true);

    public void CheckGameWinStates(bool isWin) => BattlePassActivity.Instance.SetLevelWinStates(isWin);

    /// <summary>
    /// False for booster types 4 and 19, true for any other type.
    /// </summary>
    public bool CheckRewardIsProp(int id) => CDManager.Data<BoosterInfoTable>().GetType(id) is not (4 or 19);
}
