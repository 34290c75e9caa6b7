/*
 * Takes a guest from the end of waiting to the pool. WaitLeave marks the guest as leaving, tells
 * the manager and starts one of three routines, by reason; each waits, asks ChangeStatus for
 * CS_Leaving and stops if that is refused. LeaveForGood ends the walk, and KillMe clears what the
 * visit left before handing the object back. The action callbacks are set and dropped here too, so
 * that a reused guest starts without old listeners.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

public partial class Customer
{
    /// <summary>Ends the visit; the customer pays or storms, then walks out.</summary>
    public void WaitLeave(ECustomerLeaveReason Reason)
    {
        // Lets a guest leave once: if the gauge runs out just after the last dish, the second call
        // ends here. CLR_MaxCombo2 may interrupt any status.
        if (Reason != ECustomerLeaveReason.CLR_MaxCombo2 && MyStatus is not (ECustomerStatus.CS_Waiting or ECustomerStatus.none))
        {
            Log.Info("A guest leaves who is leaving already");
            return;
        }
        // Set before the manager is told, so that a call coming back from there is already
        // refused.
        MyStatus = ECustomerStatus.CS_WaitLeave;
        PlayCustomerSound(Reason == ECustomerLeaveReason.CLR_SatisfactionZero ? ECustomerSoundState.AngryLeave : ECustomerSoundState.SatisfyingDishes);
        Log.Info("go away.");
        CusManager.OnCustomerLeave(this);
        // Takes back the ten orders that ShowDemandMenu added.
        ChangeOrder(-10);
        switch (Reason)
        {
            case ECustomerLeaveReason.CLR_DemandOK:
                ThankYou();
                Run(WaitLeaveDemandOK());
                break;
            case ECustomerLeaveReason.CLR_SatisfactionZero:
                Run(WaitLeaveSatisfactionZero());
                break;
            case ECustomerLeaveReason.CLR_MaxCombo2:
                // One more guest is allowed for, as this one counts neither as served nor as lost.
                GameInstance.AddExtraCustomer++;
                Run(WaitLeaveMaxCombo2());
                break;
        }
    }

    void ThankYou()
    {
        // Raised before CountDownRemaining has the bar work out its rest; the lost guests below
        // keep the same order.
        PlayerLevelData.CurServerCustomerCount++;
        IsDemandOK = true;
        BringRainbowHearts();
        CountDownRemaining();
        if (Expression.Count > 0)
            ShowFace(2);
        else
            SetCustomerAnimation(HappyAnimationClipName, true, null);
        // The slider comes first, because ESCT_Invaild takes the colour from it.
        SatisfactionSlider.Shown = Satisfaction / MaxSatisfaction;
        ReplaceSatisfactionColor(ESatisColorType.ESCT_Invaild);
        if (GameModeBase.DemandGood != 0 && Satisfaction > goodFrom * MaxSatisfaction)
            GoodImg.Object.Shown = true;
        ReportServed();
    }

    static void CountDownRemaining()
    {
        // A sum of -1 means that there is no number to count down.
        if (GameModeBase.MaxCustomerNum + GameInstance.AddExtraCustomer != -1 && TargetLodingPanel.InScene is { } bar)
            bar.CurrentRemain = bar.GetCurrentRemain();
    }

    void ReportServed()
    {
        static void Report(EDailyTaskType task) => DailyTaskManager.Instance.CheckDailyTask(task, 1);

        // Guests 64, 55 and 56 count for their special task on an event map alone, guest 49
        // anywhere. The general reports after the switch come on top, so one guest can advance
        // several tasks.
        var onEventMap = GameModeBase.LevelInfo is { levelType: (int)LevelType.LT_ActivityMap };
        switch (CustomerId)
        {
            case 49:
                Report(EDailyTaskType.EDTT_Valentine_ServeCupid);
                break;
            case 64 when onEventMap:
                Report(EDailyTaskType.EDTT_CandyLand_ServeBear);
                break;
            case 55 when onEventMap:
                Report(EDailyTaskType.EDTT_WestTown_ServeCowboy);
                break;
            case 56 when onEventMap:
                Report(EDailyTaskType.EDTT_Easter_ServeRabbit);
                break;
        }
        Report(EDailyTaskType.EDTT_ServeCustomer);
        PuzzleActivityManager.Instance.AddProgressByComplateType(PuzzleTaskType.ServingCustomers, 1);
        ActivityTaskManager.Instance.CheckActivityTask(EActivityTaskType.ServeCustomer, 1);
        if (PlayerRuntimeData.PlayerSelectedWorld == 72)
            Report(EDailyTaskType.EDTT_Valentine_ServeCustomer);
        if (PlayerRuntimeData.PlayerSelectedWorld is >= 76 and <= 87)
            Report(EDailyTaskType.EDTT_GeneralMap1_ServeCustomer);
        // The limit itself counts: with a maximum of 100, 90 is enough.
        if (Satisfaction >= 0.9f * MaxSatisfaction)
            Report(EDailyTaskType.EDTT_FullSatisfaction);
    }

    IEnumerator<Wait> WaitLeaveDemandOK()
    {
        // The pay animation is released at once, paying and its sound after a second, and the walk
        // begins after two. The bubble folds last, so the final tick stays in view.
        mToPlayPayAnima = true;
        yield return Wait.Seconds(1);
        IsCanPay = IsPlaySound = true;
        yield return Wait.Seconds(1);
        if (!ChangeStatus(ECustomerStatus.CS_Leaving, false))
            yield break;
        Log.Info("demand is ok, leave scene.2");
        ClearChildren(-1, null);
    }

    IEnumerator<Wait> WaitLeaveSatisfactionZero()
    {
        StormOnce();
        // Nothing is left to show, so the bubble folds before the wait, not after it.
        ClearChildren(-1, null);
        yield return Wait.Seconds(1);
        if (!ChangeStatus(ECustomerStatus.CS_Leaving, false))
            yield break;
        // Counted after the status change has succeeded, so a refused one adds no loss.
        DailyTaskManager.Instance.CheckDailyTask(EDailyTaskType.EDTT_LoseCustomer, 1);
        PlayerLevelData.CurLastCustomerCount++;
        CountDownRemaining();
        Log.Info("satisfaction zero, leave scene.");
        if (UIManager.GetPanelByName<GameFailReasonPanel>("GameFailReasonPanel") is { } reason)
            reason.CustomerTarget = Object;
    }

    IEnumerator<Wait> WaitLeaveMaxCombo2()
    {
        mToPlayPayAnima = true;
        yield return Wait.Seconds(1);
        if (!ChangeStatus(ECustomerStatus.CS_Leaving, false))
            yield break;
        Log.Info("demand is ok, leave scene.1");
        // Unlike a served guest, this one leaves without the release to pay.
        IsCanPay = IsPlaySound = false;
        ClearChildren(-1, null);
    }

    /// <summary>The level is over: hurry out.</summary>
    public void OnGameOver()
    {
        // A guest in CS_WaitLeave is left out, since the routine already running will send it off.
        if (MyStatus is not (ECustomerStatus.CS_Entering or ECustomerStatus.CS_Waiting or ECustomerStatus.CS_Leaving))
            return;
        Speed *= 1.5f;
        // Those already walking out just get faster.
        if (MyStatus != ECustomerStatus.CS_Leaving)
            ChangeStatus(ECustomerStatus.CS_Leaving, true);
    }

    void LeaveForGood()
    {
        ChangeStatus(ECustomerStatus.CS_WillKilled, false);
        KillMe();
        Log.Info("A guest has left");
        Log.Info("Exit Count: " + GameInstance.CustomerKilledCount);
    }

    /// <summary>Cleans up at the door and goes back to the pool.</summary>
    public void KillMe()
    {
        CancelAll();
        ReturnIcons();
        if (uiTip.Live() is { } tip)
            PoolTools.RecycleObj(tip);
        (uiTip, tipAnim) = (null, null);
        UnregisterCustomerActionCallback();
        MusicPlayerClear();
        // Covers hang below the icons and are gone with them, but the list must be emptied too:
        // SetDemandHideState loads a cover just when it is empty, and the next guest would get
        // none.
        EmptyPlateList.Clear();
        // Comes last, since the object may be used again from here on.
        CusManager.DestroyCustomer(this, CustomerTmpleteIndex);
    }

    public void RegisterCustoemrActionCallback()
    {
        UnregisterCustomerActionCallback();
        CustomerPresent = GameInstance.OnCustomerPresent;
        CustomerEntering = GameInstance.OnCustomerEntering;
        CustomerOnSeat = GameInstance.OnCustomerOnSeat;
        CustomerLeave = GameInstance.OnCustomerLeave;
        // The leaving has a second listener, the logic manager current at this moment; after a
        // change of manager the guest must be registered again to reach the new one.
        CustomerLeave += CusManager.CurLogicManager.OnCustomerLeave;
        CustomerKilled = GameInstance.OnCustomerKilled;
    }

    public void UnregisterCustomerActionCallback()
    {
        CustomerPresent = CustomerEntering = CustomerOnSeat = CustomerKilled = null;
        CustomerLeave = null;
    }
}
