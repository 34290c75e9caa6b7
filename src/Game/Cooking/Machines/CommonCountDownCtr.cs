/*
 * Counts a dish through its stages and then towards burning. startCountDown runs WaitMakeProduct
 * for one stage; after the last one StartBurning makes the food ready to serve, and SetBurn ends
 * it if nobody takes it in time. Owners follow along through the callbacks and steer through
 * targetDeviceState, which has to be Empty before each start. Taking the food or resetting only
 * sets isCut, and the running loop ends when it next looks at it. Both coroutines run under the
 * name "Clock", so that a new start can stop the old one.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>The clock of a machine that cooks one thing at a time, in one or more stages, and may burn it.</summary>
public partial class CommonCountDownCtr : Component
{
    public delegate void CountDownCallBack();

    public enum TargetState
    {
        Empty = 0,
        Working = 1,
        WorkDone = 2,
        Burn = 3,
    }

    const float almostBurnt = 1;   // seconds
    const float continueGrace = 0.14f;

    // From the scene
    public int deviceId;
    public CountDownItem countDownObj = null!;
    public SceneObject? flashPotDbAnim;
    public Particles? burnedSmoke;
    public Particles? workSmoke;
    public SceneSprite? baseSpr;
    public bool IsCanBurn = true;
    public int StageLimit = 1;
    public Sprite?[] loadingBarImageList = [];   // by the device's level
    public Signal BurnEvent = new();   // after every stage

    public CountDownCallBack? BurnCallBack;
    public CountDownCallBack? ComplateCallBack;
    public CountDownCallBack? StageCallBack;
    public CountDownCallBack? StartWorkCallBack;

    public float StageNum;   // from 1 while it works
    /// <summary>
    /// While off, both loops keep waiting without adding time, so the clock goes on where it
    /// stopped.
    /// </summary>
    public bool freezeTag = true;   // off while the food is frozen
    public float overTime;
    public float workTime;
    public float normalScale;
    public float curWorkingTime;
    public int deviceLevel;
    public Image? loadBar;
    public bool isCut;   // the food was taken
    public TargetState targetDeviceState;

    public override void OnCreate()
    {
        var machines = CDManager.Data<MachineInfoTable>();
        deviceLevel = PlayerRuntimeData.PlayerDeviceLevel(PlayerRuntimeData.LevelRegion, deviceId);
        (workTime, overTime) = (machines.WorkSeconds(deviceId), machines.BurnSeconds(deviceId));
        // Kept because shaking changes the scale; RedcutCountDown returns to this value.
        normalScale = countDownObj.Object.LocalScale.X;
        // Levels count from 1 and images from 0; a level outside the list keeps the ring's
        // picture.
        if (deviceLevel >= 1 && deviceLevel <= loadingBarImageList.Length && countDownObj.GetCountDownStateCircleImg(true) is { } ring)
            ring.Sprite = loadingBarImageList[deviceLevel - 1];
    }

    // Callbacks: replaced whole, or joined with +=
    public void SetBurnCallBack(CountDownCallBack? callback) => BurnCallBack = callback;
    public void SetComplateCallBack(CountDownCallBack? callback) => ComplateCallBack = callback;
    public void SetStageCallBack(CountDownCallBack? callback) => StageCallBack = callback;
    public void SetStartWorkCallBack(CountDownCallBack? callback) => StartWorkCallBack = callback;

    public bool CheckIsCanServe() => targetDeviceState == TargetState.WorkDone;
    public TargetState GetTargetDeviceState() => targetDeviceState;
    public void SetTargetDeviceState(TargetState state) => targetDeviceState = state;
    /// <summary>
    /// -1 tells the caller that this machine has no stages.
    /// </summary>
    public float GetStageNum() => StageLimit < 2 ? -1 : StageNum;
    public void Setfreeze(bool State) => freezeTag = State;

    /// <summary>Starts the next stage. Owners empty the device between stages.</summary>
    public bool startCountDown()
    {
        if (targetDeviceState != TargetState.Empty)
            return false;
        // Goes on from the last stage, since ResetPotState leaves StageNum alone; only the end of
        // the last stage sets it back to 0.
        StageNum++;
        isCut = false;
        Stop("Clock");   // after a reset in this very frame the old one would count on beside the new
        Run(WaitMakeProduct(), "Clock");
        return true;
    }

    bool LevelRuns => GameInstance.LevelCurrentStatus == EGameStatus.EGSRunning;

    public IEnumerator<Wait> WaitMakeProduct()
    {
        targetDeviceState = TargetState.Working;
        StartWorkCallBack?.Invoke();
        RedcutCountDown(true);
        loadBar = countDownObj.GetCountDownStateCircleImg(true);
        ShowBurnSmoke(false);
        ShowWorkSmoke(true);

        // With the prop in use the loop is skipped entirely, unless the food is frozen.
        var atOnce = PropManager.IsUseCutDownCookTime && freezeTag;
        // The prop can also end work that has begun, but only once some time has been counted.
        // Food frozen from the start therefore waits until it thaws and one frame has passed.
        for (var passed = 0f; passed <= workTime && !atOnce && !isCut && !(PropManager.IsUseCutDownCookTime && passed > 0);)
        {
            yield return Wait.Frame;
            if (!LevelRuns || !freezeTag)
                continue;
            passed += Clock.Delta;
            // The ring fills once over all stages: halfway through stage 2 of 3 it shows (1 + 0.5)
            // / 3 = 0.5.
            Turn((StageNum - 1 + (passed / workTime)) / StageLimit);
        }
        RedcutCountDown(false);
        if (PropManager.IsUseCutDownCookTime && !isCut)
            Flashes.Play(flashPotDbAnim);

        var isLast = StageLimit < 2 || StageNum >= StageLimit;
        // Before the callback, so that an owner who starts again from there begins at stage 1.
        if (isLast)
            StageNum = 0;
        // For food not taken the state is still Working here. WorkDone comes only with
        // StartBurning, so with IsCanBurn off the owner has to set it.
        ComplateCallBack?.Invoke();   // also when the food was taken in mid-work: owners look at the state
        if (!isLast)
            StageCallBack?.Invoke();
        else if (!isCut && IsCanBurn)
            Run(StartBurning(), "Clock");
        BurnEvent.Raise();
    }

    void Turn(float share)
    {
        if (loadBar is not null)
            loadBar.Fill = share;
    }

    public IEnumerator<Wait> StartBurning()
    {
        // Set before the test for the no-burn prop, so that the food can be served even when no
        // burning clock runs.
        targetDeviceState = TargetState.WorkDone;
        curWorkingTime = 0;
        if (PropManager.IsUseNoBurn)
            yield break;
        RedcutCountDown(true);
        loadBar = countDownObj.GetCountDownStateCircleImg(false);
        countDownObj.SetBurned();
        var shakes = false;
        while (curWorkingTime < overTime && !isCut && !PropManager.IsUseNoBurn)
        {
            yield return Wait.Frame;
            if (!LevelRuns || !freezeTag)
                continue;
            curWorkingTime += Clock.Delta;
            Turn(curWorkingTime / overTime);
            // Shaking starts once, at three quarters of the time: with 8 seconds, from the 6th on.
            // A second call would start another tween on the clock.
            if (shakes || curWorkingTime < overTime * 0.75f)
                continue;
            shakes = true;
            ShakeCountDown();
        }
        // Also ends the shaking and restores the size.
        RedcutCountDown(false);
        // The state stays WorkDone: food that was saved by the prop can still be served.
        if (PropManager.IsUseNoBurn || isCut)
            yield break;
        curWorkingTime = 0;
        SetBurn();
    }

    public void SetBurn()
    {
        ShowBurnSmoke(true);
        ShowWorkSmoke(false);
        // Before BurnCallBack, so that owners who ask for the state get Burn.
        targetDeviceState = TargetState.Burn;
        BurnCallBack?.Invoke();
        PlayerLevelData.CurBurnedCount++;
        BeginnerGuideManager.Instance.CheckTutorial(TriggerType.FoodBurned, null, baseSpr?.Object, null, null);
        if (UIManager.GetPanelByName<GameFailReasonPanel>("GameFailReasonPanel") is { } panel)
            panel.IngredientTarget = baseSpr?.Object;
    }

    /// <summary>
    /// Leaves the state alone; the owner still has to empty the device before the next start.
    /// </summary>
    public void successAfterProduct() => isCut = true;

    public void ResetPotState()
    {
        isCut = true;
        RedcutCountDown(false);
        targetDeviceState = TargetState.Empty;
        ShowBurnSmoke(false);
        ShowWorkSmoke(false);
        // Has to come after the two calls above, because Smoke shows the object even when it stops
        // the particles.
        HideSmoke();
        if (flashPotDbAnim is not null)
            flashPotDbAnim.Shown = false;
    }

    /// <summary>The lost level goes on.</summary>
    public void UsePropReturnGame()
    {
        // Helps only food within a second of burning: at 7.5 of 8 seconds the limit becomes 9.12,
        // which leaves 1.62 instead of 0.5.
        if (targetDeviceState == TargetState.WorkDone && overTime - curWorkingTime is >= 0 and <= almostBurnt)
            overTime += overTime * continueGrace;
    }

    public void RedcutCountDown(bool isActive)
    {
        var clock = countDownObj.Object;
        // The shaking has to stop before the scale is set, or it would go on changing it.
        Tweens.Kill(clock);
        clock.LocalScale = new(normalScale);
        clock.Shown = isActive;
    }

    public void ShakeCountDown() => countDownObj.Object.ScaleTo(normalScale * 0.9f, 0.5).Loops(backAndForth: true);

    public void ShowBurnSmoke(bool state) => Smoke(burnedSmoke, state);
    public void ShowWorkSmoke(bool state) => Smoke(workSmoke, state);

    static void Smoke(Particles? smoke, bool on)
    {
        if (smoke.Live() is not { } there)
            return;
        // Stopped smoke stays visible, so particles already in the air can fade; HideSmoke removes
        // it at once.
        there.Object.Shown = true;
        if (on)
            there.Play();
        else
            there.Stop();
    }

    public void HideSmoke()
    {
        foreach (var smoke in (Particles?[])[burnedSmoke, workSmoke])
        {
            if (smoke.Live() is { } there)
                there.Object.Shown = false;
        }
    }
}
