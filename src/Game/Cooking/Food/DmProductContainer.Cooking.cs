/*
 * Runs the clocks of the food that lies here. AddProduct puts food on the plate and then cooks it
 * for some seconds, finishes it at once or lays it down done. OnFrame compares Clock.Now with two
 * points in time: WorkingFinishTime leads to SetProductComplete, which starts OvertimeStartTime or
 * waits for ChangeProductSide, and OvertimeStartTime leads to SetProductBurn. Because these are
 * points in time and not remaining seconds, a pause has to push them on.
 */
using Tobrellan.Game.Item;

namespace Tobrellan.Game;

// Food comes, cooks and is done.
public partial class DmProductContainer
{
    const float continueGrace = 0.14f;   // share of the burning time that a continued level gives back

    public double StartPauseTime;
    public double WorkingFinishTime;   // done then; 0: nothing cooks
    public double OvertimeStartTime;   // burnt then; 0: nothing burns
    public bool UseCutDownPropSetBurnTime;

    public bool SetIngredientGroup(IngredientGroup plate)
    {
        // A place that is taken keeps its plate and answers false; the caller still has the new
        // one on its hands.
        if (!IsEmpty())
            return false;
        IngredientGroup = plate;
        return true;
    }

    /// <summary>Puts food on the plate that lies here, and cooks it if this is where it cooks. The answer means nothing.</summary>
    public bool AddProduct(SceneObject product, int dishId, bool IsForce)
    {
        // The object must carry a DmProduct and a plate must lie here already; neither is checked.
        var food = product.Get<DmProduct>()!;
        var plate = IngredientGroup!;
        food.Init();
        if (food is { IsNeedZhi: true, Zhi: { } paper } && DeviceType == ESnackDeviceType.FriedFish_FishPan)
            plate.LayPaper(paper, "DmProductLayer");
        plate.SetProductGroupID(dishId);
        plate.AddIngredient2GroupDic(product);

        // This has to be settled before the cooking starts, because CookAtOnce reads it straight
        // away.
        food.IsCanBurn = !IsProduct && !IsTower && !food.NeverBurns && GetDeviceOvercookTime() > 0 && !PropManager.IsUseNoBurn;

        // Food that is turned over gets half the time per side: 8 seconds of work give 4 here, and
        // ChangeProductSide adds the other 4. Forced food and food without a countdown get 0. A
        // device without a level gives -1, which ends in LayDone as well.
        var seconds = food.IsCanCountDown && !IsForce ? GetDeviceWorkTime() / (food.IsNeedChangeSide ? 2f : 1) : 0;
        if (seconds <= 0)
            LayDone(food, IsForce);
        else if (CooksAtOnce)
            CookAtOnce(food);
        else
            Cook(food, seconds);
        ShowWorkSmoke(true);
        return false;
    }

    /// <summary>The cook-time booster is on, and nothing holds it up here.</summary>
    protected virtual bool CooksAtOnce => PropManager.IsUseCutDownCookTime;

    /// <summary>What the booster finishes here is seen to flash.</summary>
    public virtual bool Flashes => true;

    void Cook(DmProduct food, float seconds)
    {
        ChangeWorkingObjState(1);
        WorkingFinishTime = Clock.Now + seconds;
        food.CanCountDown = true;
        food.OnStartWork();
        PlayWorkAudio(true);
        Working = true;
        food.SetCountDown(seconds);
    }

    /// <summary>
    /// Sets neither Working nor WorkingFinishTime. With false and 0 in them, OnFrame then starts
    /// the burning time through StartBurningAfterProp.
    /// </summary>
    void CookAtOnce(DmProduct food)
    {
        ChangeWorkingObjState(1);
        food.CanCountDown = false;
        food.OnCompletion(true);
        ProductNeedChangeSide = food.CheckIfIsNeedChangeSide();
        if (ProductNeedChangeSide)
            changeSideCallBack?.Invoke();
        OnExitCooked?.Invoke();
        if (food.IsCanBurn)
        {
            food.CanCountDown = true;
            food.CheckProductAni(true);
        }
        if (showCompleteVoice)
            VoiceManager.PlayFoodComplete(true);
    }

    void LayDone(DmProduct food, bool isForced)
    {
        food.CanCountDown = false;
        food.OnCompletion(false);
        EmptyBowl?.FadeTo(0, 0.1);
        if (isForced && food.productAni is { } clip)
            clip.Shown = false;
    }

    public override void OnFrame()
    {
        if (GameInstance.LevelCurrentStatus is EGameStatus.EGSPaused or EGameStatus.EGSWaitFinish or EGameStatus.EGSFinish)
            return;
        if (workState == EProductContainerStatus.EPCS_Pause)
        {
            // The finish moves on by as much as the clock does, so food with 3 seconds left still
            // has 3 when the place works again.
            if (WorkingFinishTime > 0)
                WorkingFinishTime += Clock.Delta;
            return;
        }
        if (!ctrProduct || IsEmpty())
            return;

        // SetProductComplete sets WorkingFinishTime back to 0, so this runs once per cooking. It
        // may set OvertimeStartTime, which the next check then sees in the same frame.
        if (IsOver(WorkingFinishTime))
        {
            SetProductComplete();
            OnExitCooked?.Invoke();
        }
        if (IsOver(OvertimeStartTime))
        {
            // Cleared before the call, so that the same deadline cannot burn the food again in the
            // next frame.
            OvertimeStartTime = 0;
            SetProductBurn();
        }
        if (PropManager.IsUseCutDownCookTime && !UseCutDownPropSetBurnTime && WorkingFinishTime == 0 && !Working)
            StartBurningAfterProp();
    }

    /// <summary>
    /// 0 stands for a clock that is not running and is never over. The tolerance lets a deadline
    /// count that is missed by a hair in this frame.
    /// </summary>
    static bool IsOver(double time) => time > 0 && Clock.Now >= time - Clock.Tolerance;

    /// <summary>Food that the prop finished at once begins to burn with the next frame.</summary>
    void StartBurningAfterProp()
    {
        if (FirstProduct is not { IsCompleted: true, IsBurn: false, IsCanBurn: true } food)
            return;
        // Keeps OnFrame from setting the deadline anew with each frame, which would put the
        // burning off for good. DestroyCurrentProduct clears it for the next plate.
        UseCutDownPropSetBurnTime = true;
        // Only the rest of the burning time is given: at a rate of 0.25 and 20 seconds, the food
        // burns after 15.
        OvertimeStartTime = Clock.Now + ((1 - food.GetRateCicle()) * GetDeviceOvercookTime());
    }

    public void SetProductComplete()
    {
        Working = false;
        WorkingFinishTime = 0;
        if (IngredientGroup.Live() is not { } plate)
            return;
        var first = FirstProduct;
        foreach (var product in Products().ToArray())
        {
            // The first food is told in any case, the others only if they are not completed yet.
            if (product == first || !product.IsCompleted)
                product.OnCompletion(true);
        }
        if (showCompleteVoice)
            VoiceManager.PlayFoodComplete(true);

        // Half-done food does not start to burn; it waits to be turned, and its second half ends
        // in this method again. Otherwise one food that can burn is enough to start the clock for
        // the whole plate.
        if (first?.CheckIfIsNeedChangeSide() == true)
        {
            ProductNeedChangeSide = true;
            changeSideCallBack?.Invoke();
        }
        else if (Products().Exists(static product => product.IsCanBurn))
        {
            OvertimeStartTime = Clock.Now + GetDeviceOvercookTime();
        }
        ComplateCallBack?.Invoke();
    }

    /// <summary>Turns the food over for its second half.</summary>
    public void ChangeProductSide()
    {
        if (FirstProduct is not { } food)
            return;
        var seconds = GetDeviceWorkTime() / 2f;
        if (PropManager.IsUseCutDownCookTime)
        {
            // No seconds still means the usual way: the finish is set to now, and the next check
            // in OnFrame completes the food with all its callbacks.
            seconds = 0;
            if (food.Child("FlashPot") is { } flash)
                flash.Shown = true;
        }
        WorkingFinishTime = Clock.Now + seconds;
        food.ShowChangeSideImg(false);
        ProductNeedChangeSide = false;
        Working = true;
        PlayWorkAudio(true);
        food.OnStartWork();
        food.CanCountDown = true;
        food.SetCountDown(seconds);
    }

    // The level stops and goes on

    public void HandleContainerPause()
    {
        if (WorkingFinishTime > 0 || OvertimeStartTime > 0)
            StartPauseTime = Clock.Now;
    }

    public void HandleContainerRRuning()
    {
        if (StartPauseTime == 0)
            return;
        // Both deadlines move by the length of the stop. Paused at 100 with the finish at 103 and
        // resumed at 160, the finish becomes 163, so 3 seconds are left as before.
        var stopped = Clock.Now - StartPauseTime;
        if (WorkingFinishTime > 0)
            WorkingFinishTime += stopped;
        if (OvertimeStartTime > 0)
            OvertimeStartTime += stopped;
        // Back to 0, so that a second call without a new pause adds nothing.
        StartPauseTime = 0;
    }

    /// <summary>The lost level goes on: food about to burn gets a little more time.</summary>
    public void UsePropReturnGame()
    {
        if (FirstProduct is { } food)
            OvertimeStartTime += food.SetOvertimePercent(continueGrace);
    }

    /// <summary>
    /// Answers the cook-time prop, as OnCreate hooks it up. It only moves the finish to now and
    /// leaves the completing to OnFrame. An idle place is left alone, since any time above 0 would
    /// look like food that is done.
    /// </summary>
    public void SetWorkingFinishTime()
    {
        if (Working)
            WorkingFinishTime = Clock.Now;
    }

    /// <summary>The place's own pause: a fire that is out, a griddle that is off.</summary>
    public void ChangeWorkingState(bool isWorking)
    {
        foreach (var product in Products())
        {
            if (!product.IsCompleted)
                product.ChangeCountDown(isWorking);
        }
        // The pause state makes OnFrame hold the finish time, while the loop above stops the
        // countdown that each unfinished food keeps itself.
        workState = isWorking ? EProductContainerStatus.EPCS_Working : EProductContainerStatus.EPCS_Pause;
    }
}
