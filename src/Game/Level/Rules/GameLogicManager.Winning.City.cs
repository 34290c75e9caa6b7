/*
 * Closes a won city level: raises its status, pays gold, keys, diamonds and tickets, tells tasks,
 * achievements and events, and shows the sum. NormaModelGameWinDone runs the steps in a fixed
 * order because they share two things. One is the stored level status, which RaiseStars moves up
 * before CountPassed and ReportToEvents read it; the other is the WinSum, which GrantRewards and
 * ReportToEvents fill before it is shown.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

// What a won level of a city gives.
public partial class GameLogicManager
{
    public void NormaModelGameWinDone()
    {
        var (city, level, info) = (PlayerRuntimeData.PlayerSelectedWorld, PlayerRuntimeData.PlayerSelectedLevel, GameModeBase.LevelInfo!);
        PlayerRuntimeData.LastPassedMaxLevel(level);
        // With no city selected only the last passed level is noted, and nothing is paid or shown.
        if (city == -1)
            return;

        RaiseStars(city, level);
        if (PlayerLevelData.CurTip > 0)
            Report(EDailyTaskType.EDTT_GetTip, PlayerLevelData.CurTip);
        CountPassed(city, level, info.region);

        var isCombo = info.Goal == GoalType.ForComboGolds;
        // A level with a combo goal pays the combo gold alone, which is why the sum then shows 0
        // for earned gold and tips.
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
        GiveHeartBack();
        ReportToEvents(city, level, sum);
        GameModeBase.SetRewards(gold, sum.Diamonds, sum.Star, sum.Key);
        CheckShowActivityPropIcon(ref sum.Props);
        sum.Show();
        CheckNoticeGiftAct();
    }

    static void RaiseStars(int city, int level)
    {
        // Each win moves the status up by one, the first from 1 to 2. From 5 on it stays, and the
        // star, level and puzzle tasks hear nothing more.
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

        // This is the status after the win: 2, 3 and 4 stand for the first, second and third win
        // and set the score to 1, 2 and 3. A status of 5 matches no case, so only the common
        // Passed(9) below runs.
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
        // Written anew on every win, so it holds only until another level is won.
        PlayerRuntimeData.sIsLondonFirstLevel = level == 1 && city == 2;
        Passed(9);
    }

    static void GrantRewards(LevelInfo info, WinSum sum)
    {
        if (info.rewards is not { } rewards)
            return;
        (sum.Key, sum.Star) = (rewards.goldCard, rewards.star);
        // -1 means that the level gives no key. A 0 is still booked, but sets off neither the task
        // nor LevelTK; tickets below follow the same rule.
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
            // The difficulty comes on top only when there is a base reward: 2 diamonds at diff 1
            // give 3, but 0 diamonds stay 0.
            sum.Diamonds = rewards.diamond + info.diff;
            PlayerRuntimeData.PlayerDiamons(sum.Diamonds, true, EExpendTargetType.Undefined, 0, 0);
        }
        if (rewards.star != -1)
        {
            if (rewards.star != 0)
            {
                Report(EDailyTaskType.EDTT_CollectTicket);
                // Comes after the keys, so 255 replaces 85 when a level gives both, and
                // SetLevelTKStatus gets just the final value.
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
        // The first win of level 1 in city 1 is left out of the score rank; RaiseStars has just
        // set its status to 2, which marks that win.
        if (!(city == 1 && level == 1 && PlayerRuntimeData.GetCityLevelStatus(level) == 2))
            PlayerRuntimeData.SActMag.IncScoreRankActivityProgress(level, GameModeBase.CurLevelTableID);
        if (UnOpenFuncManager.IsUnlock(7, city, level) == EUnOpenState.Normal)
            UnOpenFuncManager.AddFuncOpen(7);
        GetIngotTokensByGameWin();
        DataAnalysis.RecordMissionCompleted();

        sum.IsPriority = PlayerRuntimeData.sLocalActMag.CountWin();
        GetFestivalTokensByGameWin(out sum.TokenId, out sum.Tokens);
    }
}
