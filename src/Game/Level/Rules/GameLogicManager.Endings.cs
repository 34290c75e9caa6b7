/*
 * Takes a level from its result to a booked win or loss. Settlement sorts the results: wins go to
 * GameWinHandle, after a walk-off if time ran out, and failures stop the level in
 * WillShowWaitingFinishPanel, which leads to the offer to go on. From there GameLogicRerun resumes
 * play, or ComfirmGameFinish sends the customers out and DelayShowFinishDialog books the loss.
 * GameInstance.SwitchStatus decides whether a win or a stop may happen, so a repeated result does
 * not settle the level twice. IsWalkOff, IsPaused and isWinDue carry the state between these
 * steps.
 */
using Tobrellan.Game.ConfigureTable;
using Action = System.Action;

namespace Tobrellan.Game;

// From the end of play to the result: win, continue offer, give-up.
public partial class GameLogicManager
{
    const float longestWalkOff = 3;
    const float failDelay = 1;
    const float failDelayWithCustomers = 3.3f;

    /// <summary>
    /// Set when the finish is granted and cleared by the first BookDueWin, so the win is booked
    /// once whether WaitGameWin or OnQuit gets there first.
    /// </summary>
    bool isWinDue;

    public virtual void Settlement(ECheckResult Result)
    {
        Log.Info("[GameLogicManager]         Settlement " + Result);
        Touches.Multi = false;
        // GameFailHandle and ActivityGameFailHandle report this value later, when the argument is
        // no longer at hand.
        mBakGameResult = Result;
        switch (Result)
        {
            // A time-over win that comes again during the walk-off is dropped, or a second
            // WaitGameWin would run.
            case ECheckResult.ECR_TimeOverWin when !IsWalkOff:
                IsWalkOff = true;
                AllCustomerWalkOff();
                Run(WaitGameWin());
                break;
            // The guard itself moves the status to finish. A second such result is refused there
            // and matches no case.
            case ECheckResult.ECR_CustomerOverWin when GameInstance.SwitchStatus(EGameStatus.EGSFinish):
                GameWinHandle();
                break;
            case ECheckResult.ECR_TimeOverFail or ECheckResult.ECR_CustomerOverFail or ECheckResult.ECR_Abandon or ECheckResult.ECR_Burned or ECheckResult.ECR_LastCustomer:
                WillShowWaitingFinishPanel(Result);
                break;
        }
    }

    /// <summary>Lets the last customers out of the door before the win is shown, but not for long.</summary>
    public IEnumerator<Wait> WaitGameWin()
    {
        isWinDue = GameInstance.SwitchStatus(EGameStatus.EGSFinish);
        // Starts with one frame already counted and gives up after 3 seconds, so a customer who
        // cannot get out does not hold back the win.
        for (var duration = (float)Clock.Delta; !GameInstance.IsSceneEmpty(); duration += (float)Clock.Delta)
        {
            if (duration >= longestWalkOff)
            {
                Log.Info("[Force Game Win!]");
                break;
            }
            yield return Wait.Frame;
        }
        BookDueWin();
    }

    /// <summary>Who closes the game while the last customers leave has won all the same.</summary>
    public override void OnQuit() => BookDueWin();

    void BookDueWin()
    {
        if (!isWinDue)
            return;
        isWinDue = false;
        GameWinHandle();
    }

    public virtual void AllCustomerWalkOff()
    {
        CusManager.WalkOffAllCustomer();
        TargetLodingPanel.InScene?.GameFinished();
    }

    /// <summary>Stops the level on a failing result; customers stay where they are.</summary>
    public virtual bool GameLogicWaitFinishNoClearCustomer()
    {
        // Fails unless the level is running, which keeps a second failing result from opening
        // another offer over the first.
        if (!GameInstance.SwitchStatus(EGameStatus.EGSWaitFinish))
            return false;
        IsPaused = true;
        GamePauseTicks = Clock.Now;
        GamePauseEvent.Raise();
        Log.Info("Game WaitFinish.");
        return true;
    }

    public void WillShowWaitingFinishPanel(ECheckResult result)
    {
        if (!GameLogicWaitFinishNoClearCustomer())
            return;
        // Running out of time or customers leads to the offer with isLimit false; the other
        // failing results lead to the one with isLimit true.
        Action offer = result is ECheckResult.ECR_TimeOverFail or ECheckResult.ECR_CustomerOverFail
            ? () => GameLogicWaitFinish(result)
            : () => WaitFinshByLimit(result);
        DataAnalysis.AddFailTriggerCount();
        // The reason panel gets the offer to call later. Where that panel is skipped or does not
        // open, the offer is made at once, or the level would stay stopped with nothing to choose.
        if (GameModeBase.GoalTime != 0 && result == ECheckResult.ECR_CustomerOverFail)
            offer();
        else if (UIManager.OpenPanel("GameFailReasonPanel", null, null, false, true) is GameFailReasonPanel reason)
            reason.SetCheckResult(result, offer);
        else
            offer();
    }

    public virtual void GameLogicWaitFinish(ECheckResult result)
    {
        OfferToContinue(false, result);
        OnMissionFailTriggeredEvent();
        DataAnalysis.RecordMissionFailedTrigger(result.ToString());
    }

    public void WaitFinshByLimit(ECheckResult Result)
    {
        OfferToContinue(true, Result);
        DataAnalysis.RecordMissionFailedTrigger(Result.ToString());
    }

    static void OfferToContinue(bool isLimit, ECheckResult result)
    {
        UIManager.GetPanelByName<WaitFinishPanel>("WaitFinishPanel")?.FillInfo(isLimit, result);
        UIManager.OpenPanel("WaitFinishPanel", null, null, false, true);
    }

    // Going on

    public void UsePropReturnGame()
    {
        GameLogicRerun();
        // Without this a later ECR_TimeOverWin would be ignored by Settlement.
        IsWalkOff = false;
    }

    public virtual void GameLogicRerun()
    {
        Touches.Multi = true;
        PlayerLevelData.IsUseResume = true;
        if (IsPaused)
        {
            IsPaused = false;
            // Comes before the status changes and GameRRuningEvent goes out, so listeners find the
            // deadlines already moved.
            MoveDeadlines();
            if (GameInstance.SwitchStatus(EGameStatus.EGSRunning))
            {
                GameRRuningEvent.Raise();
                GiveGrace();
                Log.Info("Game Running continue.");
            }
        }
        if (isUsedAddCustomer)
            FixedCustomerPresentTimeByProp();
    }

    /// <summary>What was about to burn or to walk off gets a little longer.</summary>
    void GiveGrace()
    {
        var places = new List<DmProductContainer>();
        World.All(places);
        foreach (var place in places)
            place.UsePropReturnGame();
        foreach (var customer in CusManager.CurOnSeatCustomer)
            customer.UsePropReturnGame();
    }

    // Giving up

    public void ComfirmGameFinish()
    {
        GameOverNotice.Raise(GameResult);
        AllCustomerWalkOff();
        GameInstance.SwitchStatus(EGameStatus.EGSFinish);
        // Checked after the walk-off has begun: guests still in the scene get 3.3 seconds to
        // leave, while an empty scene waits just 1.
        Run(DelayShowFinishDialog(GameInstance.IsSceneEmpty() ? failDelay : failDelayWithCustomers));
    }

    public IEnumerator<Wait> DelayShowFinishDialog(float sec)
    {
        yield return Wait.Seconds(sec);
        if (GameModeBase.LevelInfo is { levelType: (int)LevelType.LT_ActivityMap })
        {
            ActivityGameFailHandle();
            BackToMap();
        }
        else
        {
            GameFailHandle();
        }
    }

    static void BackToMap()
    {
        PlayerLevelData.GameWinOrFailReset();
        Global.JumpToLastSelectCity(false);
    }

    public virtual void GameFailHandle()
    {
        CloseLostLevel();
        DataAnalysis.AddOneFailTimes();
        DataAnalysis.RecordMissionFailed(mBakGameResult.ToString());
        PlayerRuntimeData.LastPassedMaxLevel(PlayerRuntimeData.PlayerSelectedLevel);
        CheckGameWinStates(false);

        var isChallenge = GameModeBase.LevelInfo is { levelType: (int)LevelType.LT_Challenge };
        if (!isChallenge)
            UIManager.OpenPanel("GameFailPanel", null, null, false, true);

        ClearProps();
        StepBackUninterrupted();
        CheckActivityScore(false);
        TakeHeart();
        Global.IsWantGetTicket = false;
        EventStateManager.Instance.RefreshActivitySeverData();
        // Leaving comes after the score, props and heart are settled, because BackToMap resets
        // level data and changes the scene. A challenge opens no fail panel, so this is its way
        // out.
        if (isChallenge)
            BackToMap();
        RemoteConfigManager.Instance.GameFail();
    }

    /// <summary>A lost level of an event map. Who calls it leads back to the map.</summary>
    public virtual void ActivityGameFailHandle()
    {
        CloseLostLevel();
        DataAnalysis.RecordMissionFailed(mBakGameResult.ToString());
        PlayerRuntimeData.LastPassedMaxLevel(PlayerRuntimeData.PlayerSelectedLevel);
        CheckGameWinStates(false);
        FestivalActivityData.Instance.ActivityMapGameFailed();
        ClearProps();
        StepBackUninterrupted();
        TakeHeart();
        RemoteConfigManager.Instance.GameFail();
    }

    void CloseLostLevel()
    {
        OnMissionFailedEvent();
        PlayerStatus.PlayerGS = PlayerStatus.EPlayerGameStatus.EPGS_Idle;
        VoiceManager.StopAllSound();
        CheckComboFail(true);
        CDManager.ExtraHandle<ComboInfoTable>().GameIsDoneRefreshComboTime();
    }

    void ClearProps()
    {
        SetPropEffectStatus();
        CDManager.ExtraHandle<ComboInfoTable>().RestActivityCombo();
        PlayerRuntimeData.DebugActivityEnable = false;
        PlayerRuntimeData.DebugActivityType = 0;
    }

    static void StepBackUninterrupted()
    {
        var activities = PlayerRuntimeData.sLocalActMag;
        const ELocalActType type = ELocalActType.ELAT_Uninterrupt;
        // A loss costs one step of progress, except while a tutorial is open or the level has an
        // activity type of its own.
        if (!BeginnerGuideManager.IsTutorialOpening && GameModeBase.CurActivityType == 0 && activities.IsUsableActivity(type))
            activities.UpdateActivityProgress(activities.GetActivityIDFromType(type), -1, true);
    }

    // At full energy the heart spent at the start has grown back: the loss costs it again.
    static void TakeHeart()
    {
        PlayerRuntimeData.IsPlayReduceEnergy = !PropManager.IsUseSuperHeart;
        // With a maximum of 5, energy 5 drops to 4, while 4 stays 4 because the heart spent at the
        // start is still missing. A super heart skips this.
        if (PlayerRuntimeData.IsPlayReduceEnergy && PlayerRuntimeData.PlayerEnergy() == CommonDefine.Common.GetPlayerMaxEnergy())
            PlayerRuntimeData.PlayerEnergy(-1, false);
        PlayerRuntimeData.IsHeartOnUse = false;
    }

    public void ActivityMapFailHandle()
    {
        // A level of another type leaves the festival's last-entered records untouched.
        if (GameModeBase.LevelInfo is not { levelType: (int)LevelType.LT_ActivityMap } level)
            return;
        var festival = FestivalActivityData.Instance;
        festival.SetActivityLastEnteredMaxLevel(PlayerRuntimeData.PlayerSelectedLevel, level.region);
        festival.SetActivityLastEnteredLevel(PlayerRuntimeData.PlayerSelectedLevel, level.region);
        festival.SetActivityLastEnteredRestaurantId(level.region);
    }
}
