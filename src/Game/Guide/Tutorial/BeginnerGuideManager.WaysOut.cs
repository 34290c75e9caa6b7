using Tobrellan.Game.ConfigureTable;
using static Tobrellan.Game.CommonDefine.Common;

namespace Tobrellan.Game;

// No lesson traps the player, and none tells what is known already.
public partial class BeginnerGuideManager
{
    const float MostSecondsBetween = 15;   // that a forced chain waits for the trigger of its next step

    double phaseBegan;

    void Enter(Phase next) => (phase, phaseBegan) = (next, Clock.Now);

    // Late, so that an Esc which ends a lesson does not also close what lies below it.
    public override void OnLateFrame()
    {
        if (phase == Phase.None)
            return;
        HoldClock();
        if (Global.IsJumpingScene || Global.Instance.Live() is { IsReplaceDialogOpne: true })
            phaseBegan = Clock.Now;
        else if (Keys.Pressed(Key.Escape) && Panel is { IsOpened: true })
            Skip();
        else if (Keys.Pressed(Key.Escape) || IsStuck())
            BreakOff();
    }

    bool IsStuck() => !IsTutorialOpening || (beganInPlay && LevelIsOver) || phase switch
    {
        Phase.Shown => Panel is not { IsOpened: true } || IsTargetLost(),
        Phase.Between => Clock.Now > phaseBegan + MostSecondsBetween,
        _ => false,
    };

    // What is only looked at may fly away. What is to be clicked must be there, and the map must not lie below a panel.
    bool IsTargetLost()
    {
        if (CurHighLightGo is not { } target)
            return false;
        if (target.Live() is not { ShownInTree: true })
            return (FinishCondition)Step!.finishCondition is not (FinishCondition.ClickWin or FinishCondition.AutoCloseWin);
        return LessonTarget.IsOnMap(target) && MultiPanelCtrl.Instance.GetPanelShowListCount() > 0;
    }

    // A booster may be quicker than the lesson: what is done wants no hurry, and what is served no click.
    static bool IsDoneAlready(TutorialInfo step, SceneObject target)
    {
        if (step.id == step.lessonId || step.finishCondition != (int)FinishCondition.ClickBtn || Level is not Kitchen kitchen || kitchen.SpotOf(target) is not { IsNone: false } place)
            return false;
        var isEmpty = kitchen.SeenIn(place).Count == 0;
        return place.Row.Kind switch
        {
            PlaceKind.plate or PlaceKind.cup when isEmpty => step.action!.circleClick!.otherAssetPath == "order",
            PlaceKind.plate or PlaceKind.pan => !isEmpty && kitchen.LooksReady(place) && Steps.GetTutorialInfo(step.nextId) is { finishCondition: (int)FinishCondition.AutoCloseWin } next
                && next.action!.circleClick!.assetPath == step.action!.circleClick!.assetPath,
            _ => false,
        };
    }

    /// <summary>The player has heard enough of this lesson: it does not come again.</summary>
    public void Skip()
    {
        if (Step is null)
            return;
        Log.Info($"[Tutorial] {CurrentID} is skipped");
        FinishLesson(CurrentID);
        BreakOff();
    }

    // The step is not finished and may begin again. Whoever waits for it goes on.
    void BreakOff()
    {
        TutorialEndCb = OptTutorialCompletedCb + ActTutorialCompletedCb + TutorialEndCb;
        OptTutorialCompletedCb = ActTutorialCompletedCb = null;
        IsHeardOut = false;
        TutorialEnd();
    }

    // A forced step takes the place of another one.
    void GiveWay()
    {
        TutorialEndCb += OptTutorialCompletedCb + ActTutorialCompletedCb;
        OptTutorialCompletedCb = ActTutorialCompletedCb = null;
        ClearStep();
        Panel?.ResetAllGOActive();
    }

    // What is known

    static bool HasWon(LevelInfo level) =>
        level.cityId < PlayerRuntimeData.CanSelectWorld() || PlayerRuntimeData.GetCityLevelStatus(level.cityId, level.lvl) >= (int)ELevelStatus.LS_Usable + level.subLvl;

    static bool IsKnown(TutorialInfo head) =>
        Levels?.GetLevelInfo(head.knownAfter != 0 ? head.knownAfter : head.NamesLevel() ? head.triggerParameter : 0) is { } level && level.IsCityLevel() && HasWon(level);

    // Whoever has played with no forced lesson on record did so before there were any.
    static void SpareOldHands()
    {
        if (PlayerRuntimeData.GetForceTutorials().Count > 0)
            return;
        foreach (var head in Steps.TutorialInfos.Values.Where(step => step.lessonId == step.id && !IsForced(step.id) && IsKnown(step)))
            foreach (var step in Steps.GetLesson(head.id))
                (IsActivity(step) ? PlayerRuntimeData.GetFinishedActivateTutorialIDs() : PlayerRuntimeData.GetFinishedOptionTutorialIDs())?.Add(step);
    }

    /// <summary>The lessons that only lead to this panel have nothing left to tell.</summary>
    public static void HasFound(string panel) => HasFound(step => step.panel == panel);

    /// <summary>Nor has the hint to a button that the player has pressed.</summary>
    public static void HasFound(ButtonLesson hint)
    {
        if (hint.Number() is { } number)
            HasFound(step => step.trigger == (int)hint.Trigger && step.triggerParameter == number);
    }

    static void HasFound(Func<TutorialInfo, bool> leadsThere)
    {
        if (!GivesLessons || IsTutorialOpening || instance.Live() is not { Inited: true } guide)
            return;
        foreach (var step in guide.AllOptTutorialIdDict.Values.SelectMany(static waiting => waiting).Where(step => Steps.GetTutorialInfo(step) is { } info && leadsThere(info)).ToArray())
            guide.FinishLesson(step);
    }

    static bool HasFurnished => YachtTaskManager.Instance.GetCompletedTaskCount() > 0;

    // Groups come strictly one after another: one whose level is behind the player would keep all later ones out.
    static void FinishOutgrownGroups()
    {
        foreach (var (group, first) in Steps.GetFirstForceTutorialIDs())
            if (!PlayerRuntimeData.IsForceTutorialsFinished(group) && (IsKnown(Steps.GetTutorialInfo(first)!) || group == CommonDefine.Common.PriorityGroup && HasFurnished))
                PlayerRuntimeData.SetBeginnerGuideStatus(first, 1, false);
    }
}
