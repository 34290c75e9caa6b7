/*
 * Counts a machine's time in coroutines: StartMaking cooks, Complete decides what follows, and
 * StartBurning counts on until the food is burnt. Both counts share curWorkingTime and loadBar, so
 * only one may run at a time; StartWork and Burn stop the old one first. A first half ends in
 * EMS_WaitReprocess and does not burn while it waits for the turn.
 */
namespace Tobrellan.Game;

// Cooking and burning. Both stand still unless the level runs.
public partial class SimpleMachineCtr
{
    const float flameFrom = 0.4f, shakeFrom = 0.75f;   // shares of the burning time

    static bool LevelRuns => GameInstance.LevelCurrentStatus == EGameStatus.EGSRunning;

    public IEnumerator<Wait> StartMaking(bool isChangeSide)
    {
        machineState = EMachineState.EMS_Working;
        if (PropManager.IsUseCutDownCookTime)
        {
            yield return Wait.Frame;
            Flashes.Play(flashPotDbAnim);
        }
        else if (workTime == -1)
        {
            Log.Error($"[SimpleProductManager] {Name} machine worktime error");
            yield return Wait.Frame;
        }
        else
        {
            StartClock(isCooking: true);
            // The booster also cuts short a count that has begun, but only once the level runs.
            while (curWorkingTime < workTime - Clock.Tolerance && !(LevelRuns && PropManager.IsUseCutDownCookTime))
            {
                yield return Wait.Frame;
                Count(workTime);
            }
            RestCountNode(false);
        }
        // A device time of 10 with needReprocessing makes workTime 5: the first count passes false
        // and waits for the turn, the one from ChangeAllSide passes true and is done.
        Complete(isLastHalf: isChangeSide || !needReprocessing);
    }

    void Complete(bool isLastHalf)
    {
        machineState = isLastHalf ? EMachineState.EMS_Done : EMachineState.EMS_WaitReprocess;
        SetProductComplete();
        curWorkingTime = 0;
        if (!isLastHalf)
            ChangeReprocessState(true);
        else if (overTime > 0)
            Burn();
    }

    void Burn()
    {
        // May stop the very coroutine that got here through Complete, which is why Complete calls
        // Burn as its last step.
        StopAll();
        Run(StartBurning());
    }

    public IEnumerator<Wait> StartBurning()
    {
        if (PropManager.IsUseNoBurn)
            yield break;
        StartClock(isCooking: false);
        countDownObj?.SetDone();
        while (curWorkingTime < overTime - Clock.Tolerance && !PropManager.IsUseNoBurn)
        {
            yield return Wait.Frame;
            var before = curWorkingTime;
            Count(overTime);
            if (Passed(before, flameFrom))
                countDownObj?.SetBurned();
            if (Passed(before, shakeFrom))
                shakeCountNode();
        }
        RestCountNode(false);
        curWorkingTime = 0;
        // The loop may have ended through the booster instead of the time; the food then stays
        // done.
        if (PropManager.IsUseNoBurn)
            yield break;
        SetProductBurn();
        SetMachineState(EMachineState.EMS_Burned);
        Burnt?.Invoke();
    }

    /// <summary>
    /// True just in the frame that crosses the mark. With overTime 10 the flame mark is 4: a step
    /// from 3.98 to 4.01 passes it, the next one starts at 4.01 and does not.
    /// </summary>
    bool Passed(float before, float share) => before < overTime * share && curWorkingTime >= overTime * share;

    void StartClock(bool isCooking)
    {
        RestCountNode(true);
        loadBar = countDownObj?.GetCountDownStateCircleImg(isCooking);
        curWorkingTime = 0;
    }

    void Count(float whole)
    {
        // The coroutine goes on frame by frame, but adds nothing while the level stands still.
        if (!LevelRuns)
            return;
        curWorkingTime += Clock.Delta;
        loadBar?.Fill = Math.Min(1, curWorkingTime / whole);
    }

    public void RestCountNode(bool state)
    {
        if (countDownObj?.Object is not { } clock)
            return;
        // A killed shake leaves the clock between two sizes, so the scale is set anew each time.
        Tweens.Kill(clock);
        (clock.LocalScale, clock.Shown) = (new(normalScale), state);
    }

    public void shakeCountNode() => countDownObj?.Object.ScaleTo(0.9f * normalScale, 0.5).Loops(backAndForth: true);
}
