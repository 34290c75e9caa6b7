/*
 * Shows a machine's work in clips and scene objects, and calls back when its portion is handed
 * out. AddSlotToTarget accepts a portion only while the machine is idle, keeps the callback and
 * runs StartMaking. When the work is through, WorkDone either goes back to idle and calls back at
 * once, or leaves the food at EMS_Done until GiveSlotToTarget is called.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>A machine that shows what it does in clips.</summary>
public partial class SimpleProductManager : BaseProductManager
{
    public delegate bool DeterminationDelegate();

    // From the scene
    public DmProductDBAnimHandle? animHandle;
    public bool haveIdleAni;
    public bool halfWorkTime;
    public int deviceIndex2 = -1;   // more levels for the names of clips
    public int ingredientID2 = -1;
    public bool autoIdle = true;   // hands out what it made by itself
    public bool autoHide;
    public bool haveDoneAni;
    public SceneObject? idleObj;
    public SceneObject? workObj;

    public int deviceLv2 = -1;
    public int ingredientLevel2 = -1;

    public event ProductMakeDelegate? finishCallback;
    public event ProductMakeDelegate? autoWorkCallback;
    public event DeterminationDelegate? changeIdleConditionCallBack;

    public void SetAutoWorkCallBack(ProductMakeDelegate? callback) => autoWorkCallback = callback;
    public void SetChangeIdleConditionCallBack(DeterminationDelegate? callback) => changeIdleConditionCallBack = callback;
    /// <summary>
    /// Without a condition the machine is free to go idle.
    /// </summary>
    public bool CouldChangeIdle() => changeIdleConditionCallBack?.Invoke() ?? true;

    public override void OnFirstFrame()
    {
        base.OnFirstFrame();
        var restaurant = PlayerRuntimeData.LevelRegion;
        if (deviceIndex2 != -1)
            deviceLv2 = PlayerRuntimeData.PlayerDeviceLevel(restaurant, deviceIndex2);
        if (ingredientID2 != -1)
            ingredientLevel2 = PlayerRuntimeData.PlayerIngredientLevel(restaurant, ingredientID2);
        // Only a real time is halved: 6 becomes 3, while a value of -1 stays as it is.
        if (halfWorkTime && maxWorkingTime > 0)
            maxWorkingTime *= 0.5f;
        PlayIdleState();
        // Comes last, so that a portion put in from here finds the second levels read and its work
        // clip is not replaced by the idle one.
        autoWorkCallback?.Invoke();
    }

    public void PlayIdleState()
    {
        // A machine without an idle clip hides its player instead. With no player at all there is
        // nothing to hide, and PlayAnimation returns early.
        if (haveIdleAni || animHandle is null)
            PlayAnimation("idle", 0);
        else
            animHandle.Object.Shown = false;
    }

    public void PlayAnimation(string animaName, int loop)
    {
        if (animHandle.Live() is not { } player)
            return;
        // PlayIdleState or CheckAutoHide may have hidden the player since the last clip.
        player.Object.Shown = true;
        player.PlayDrangonAnimation(FixAnimationName(animaName), loop);
    }

    /// <summary>Clips are named by the levels of food, or of a second device, and machine.</summary>
    public string FixAnimationName(string normalStr) =>
        deviceIndex2 != -1 ? $"{normalStr}{deviceLv2}_{deviceLv}"
        : normalStr == "idle" ? $"idle{ingredientLevel}"
        : $"{normalStr}{ingredientLevel}_{deviceLv}";

    public override bool AddSlotToTarget(ProductMakeDelegate? callback)
    {
        if (!IsIdle())
            return false;
        // With the booster on, the food skips its work clip and workObj stays as it was.
        if (!PropManager.IsUseCutDownCookTime)
        {
            PlayAnimation("work", 1);
            ShowWork(true);
        }
        // Replaces the callback of the portion before; a refused call above leaves that one in
        // place.
        finishCallback = callback;
        Run(StartMaking());
        return true;
    }

    void ShowWork(bool on)
    {
        if (workObj.Live() is { } shown)
            shown.Shown = on;
    }

    public override void StartWork() => CheckAutoHide();

    public void CheckAutoHide()
    {
        // The player and idleObj take turns: one is seen while the other is hidden. This asks
        // IsIdle, so a change of state has to come before the call.
        if (!autoHide)
            return;
        if (animHandle.Live() is { } player)
            player.Object.Shown = !IsIdle();
        if (idleObj.Live() is { } idle)
            idle.Shown = IsIdle();
    }

    public override void WorkDone()
    {
        if (autoIdle && CouldChangeIdle())
        {
            PlayIdleState();
            state = EMachineState.EMS_Idle;
            ShowWork(false);
            // Has to follow PlayIdleState, which may have just shown the player that autoHide
            // wants hidden.
            CheckAutoHide();
            // Called last, so that a callback which puts in the next portion finds the machine
            // idle again.
            finishCallback?.Invoke();
            return;
        }
        if (haveDoneAni)
            PlayAnimation("done", 0);
        state = EMachineState.EMS_Done;
        // The guide is told only when the food stays in the machine, not when it is handed out at
        // once.
        BeginnerGuideManager.Instance.CheckTutorial(TriggerType.FoodCooked, CDManager.Data<IngredientInfoTable>().MakeIngredientTableID(PlayerRuntimeData.LevelRegion, ingredientID));
        CheckAutoHide();
    }

    public override void GiveSlotToTarget()
    {
        // Clears the machine before the callback, so that its receiver does not meet the old
        // portion.
        RestState();
        finishCallback?.Invoke();
    }

    public void RestState()
    {
        ShowWork(false);
        Work.Take();
    }
}
