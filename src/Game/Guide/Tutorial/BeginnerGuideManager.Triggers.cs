/*
 * Brings a moment of play to the steps that wait for it and starts the one that is chosen.
 * CheckTutorial asks the due forced step first, then the optional steps, then the activities. Each
 * offer refills candidates, and Dispatch hands the chosen id to Start, which sets the CurrentID,
 * IsTutorialOpening and subject that the rest of the class works with. CheckForceBind is the other
 * way in, for a forced step that follows the last lesson or waits for cooked food.
 */
using Tobrellan.Game.ConfigureTable;
using Action = System.Action;

namespace Tobrellan.Game;

// From something that happens in the game to the step that waits for it.
public partial class BeginnerGuideManager
{
    readonly List<TutorialInfo> candidates = [];

    /// <summary>Tells of a moment at which a step may begin. While another one is shown, only a forced chain hears it.</summary>
    public void CheckTutorial(TriggerType tType, int? param = null, SceneObject? target = null, Action? optCompletedCb = null, Action? actCompletedCb = null)
    {
        if (!CanTeach)
            return;
        if (Global.Instance.Live() is { IsReplaceDialogOpne: true })
        {
            AskAgainLater(tType, param, target, optCompletedCb, actCompletedCb);
            return;
        }

        // Forced steps hear the trigger even during a lesson; the return after this keeps the
        // others from breaking in.
        CheckForceTutorial(tType, param, target);
        if (IsTutorialOpening)
            return;
        CheckTutorial(AllOptTutorialIdDict.GetValueOrDefault(tType), tType, param, target);
        if (!IsTutorialOpening)
            CheckTutorial(AllActTutorialIdDict.GetValueOrDefault(tType), tType, param, target);
        if (IsTutorialOpening)
            (OptTutorialCompletedCb, ActTutorialCompletedCb) = (optCompletedCb, actCompletedCb);
    }

    void AskAgainLater(TriggerType tType, int? param, SceneObject? target, Action? optCompletedCb, Action? actCompletedCb) =>
        UIManager.GetExistencePanelByName<ReplaceProgressDialog>("GameProgressReplaceDialog")?
            .SetTutorialAct(() => CheckTutorial(tType, param, target, optCompletedCb, actCompletedCb));

    public void CheckForceTutorial(TriggerType trigType, int? param, SceneObject? target)
    {
        // The priority step wins if both forced steps wait for the same trigger; -1 means that
        // none is due.
        var due = PriorityForceID > 0 && (int)trigType == PriorityForceTrigType ? PriorityForceID : (int)trigType == CurForceTrigType ? CurrentForceID : -1;
        // A finished cake tells of itself in every frame.
        if (due <= 0 || (phase is Phase.Preparing or Phase.Shown && IsForced(CurrentID)))
            return;
        candidates.Clear();
        Consider(Steps.GetTutorialInfo(due));
        Dispatch(trigType, param, target);
    }

    /// <summary>Offers a trigger to some steps. The first that fits begins.</summary>
    public void CheckTutorial(List<int>? ids, TriggerType tType, int? param, SceneObject? target)
    {
        if (ids is not { Count: > 0 })
            return;
        candidates.Clear();
        var steps = Steps;
        foreach (var id in ids)
            Consider(steps.GetTutorialInfo(id));
        Dispatch(tType, param, target);
    }

    // No lesson is given in another one's kitchen, and none throws food away where that loses the level.
    void Consider(TutorialInfo? step)
    {
        // Region 0 fits everywhere, while a step of region 2 is left out when LevelRegion is 1. An
        // id without a row gives null and is left out too.
        if (step is not null && (step.region == 0 || step.region == PlayerRuntimeData.LevelRegion) && (!step.throwsAway || GameModeBase.IsCanAbandon))
            candidates.Add(step);
    }

    void Dispatch(TriggerType trigger, int? param, SceneObject? target)
    {
        // Zero or less from Choose starts nothing. It gets param as it came, so a missing one
        // still differs from 0.
        if (candidates.Count > 0 && Choose(trigger, param) is > 0 and var step)
            Start(step, trigger, param ?? 0, target);
    }

    void Start(int step, TriggerType trigger, int param, SceneObject? target)
    {
        // The callbacks of the step that gives way are not lost: they join TutorialEndCb.
        if (phase is Phase.Preparing or Phase.Shown)
            GiveWay();
        CurrentID = step;
        IsTutorialOpening = true;
        // A step that follows the last one without a target of its own keeps the old subject; any
        // other trigger replaces it, even with null.
        subject = target ?? (trigger == TriggerType.FinishLastGuide ? subject : null);
        SetTutorialInitEvents();
        BeginLesson();
        Prepare(trigger, param);
        OnStarted(step);
        CheckPanelType();
    }

    // A forced step that has become due

    public void CheckForceBind()
    {
        if (!CanTeach)
            return;
        // Reloading rewrites CurrentForceID and its trigger, so it waits until no lesson is open.
        if (!IsTutorialOpening)
            LoadForcedGroups();
        if (Steps.IsHaveID(CurrentForceID))
            BindForce(CurForceTrigType);
    }

    public void BindForce(int triggerType)
    {
        // These two need help from here; a step with any other trigger waits for CheckTutorial.
        if (triggerType == (int)TriggerType.FinishLastGuide)
            LastForceGuideCompletedHandle();
        else if (triggerType == (int)TriggerType.FoodCooked)
            ListenForCooked(Steps.GetCircleAssetPath(CurrentForceID) ?? "");
    }

    public void LastForceGuideCompletedHandle() => Start(CurrentForceID, TriggerType.FinishLastGuide, 0, null);

    void ListenForCooked(string path)
    {
        if (LessonTarget.Find(path, subject) is { } pan)
            helpers.Add(pan.Add<BeginnerGuideCookedListener>());
        else
            Log.Error("There is no pointer for lessons at " + path);
    }

    public void CheckBeginYachtTutorial()
    {
        if (!IsTutorialOpening)
            CheckTutorial(TriggerType.FirstBeginYacht);
    }
}
