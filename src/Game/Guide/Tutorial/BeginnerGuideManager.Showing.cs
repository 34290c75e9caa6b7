using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

// From a step that has begun to the panel on screen: wait, find the target, lift it, lock all else.
public partial class BeginnerGuideManager
{
    const int Searches = 20;
    const float SearchSeconds = 0.5f;
    const float CalmSeconds = 10;   // a scene that never rests holds no step back for longer
    const float OtherSeconds = 2;   // then a step does without its second target
    const float CameraSeconds = 1.2f;
    const string Showing = nameof(Showing);

    enum Phase { None, Preparing, Shown, Between }

    public List<HightLightItem> CurHighLightItems = [];
    public List<HightLightItem> StayHighLightItems = [];
    public bool isSkipDelayFindTarget;

    readonly List<Component> helpers = [];   // what the step has put on other objects
    Phase phase;
    SceneObject? subject;   // what the trigger was about: "it" in a lesson

    /// <summary>None of its lessons is being given.</summary>
    public bool IsAtRest => phase == Phase.None;

    /// <summary>The step is on screen and waits for the player.</summary>
    public bool AwaitsPlayer => phase == Phase.Shown && !IsForceLock;

    static bool IsCalm =>
        Scenes.Active.Name is not ("StartUp" or "Loading") && !Global.IsJumpingScene && !Global.IsCityCameraMoving && !Global.IsCityCameraScale
        && !TouchEventsManager.TouchEventsDict.ContainsKey(TouchEventsType.OpenPanel) && !UpgradableObject.IsUpgrading
        && (Level is null || GameInstance.LevelCurrentStatus > EGameStatus.EGSPresent);

    // Locks

    public void SetEventsEnable(bool enable) => SetEventsEnable(enable, !enable);

    public void SetEventsEnable(bool enable, bool forceLock)
    {
        IsForceLock = forceLock;
        TouchEventsManager.SetEventsEnableByGroup(TouchEventsType.OpenTutorial, $"{CurrentID}", enable);
    }

    public void SetMoveable(bool enable) => TouchEventsManager.SetMoveableByGroup(TouchEventsType.OpenTutorial, $"{CurrentID}", enable);

    public void SetUICanvaseRaycaster(bool enable) => TouchEventsManager.SetUICanvaseRaycaster(enable);

    public void SetTutorialInitEvents()
    {
        SetEventsEnable(false);
        SetUICanvaseRaycaster(false);
        SetMoveable(false);
    }

    // The way to the screen

    public void CheckPanelType()
    {
        Log.Info("[Tutorial]              Show Tutorial        :" + CurrentID);
        RemoveHelpers();
        phase = Phase.Preparing;
        Stop(Showing);
        Run(ShowPanelType(Step!), Showing);
    }

    IEnumerator<Wait> ShowPanelType(TutorialInfo step)
    {
        // Whoever raised the trigger finishes first, and finds the target where it asks for it.
        if (Steps.GetCircleAssetPath(step.id) == LessonTarget.Given)
            CurHighLightGo ??= subject;
        yield return Wait.Frame;
        if (!IsCalm)
            yield return UntilAtMost(CalmSeconds, static () => IsCalm);
        if (WantsGuests)
            yield return Wait.For(Run(SeatGuests(), Showing));
        if (step.delayTime > 0)
            yield return Wait.Seconds(step.delayTime / 10.0);
        if (Steps.GetCircleOtherAssetPath(step.id) is { Length: > 0 } other && !FindOther(other))
            yield return UntilAtMost(OtherSeconds, () => FindOther(other));

        if (Steps.GetCircleAssetPath(step.id) is { Length: > 0 } path)
            Run(FindTarget(path), Showing);
        else
            OpenPanel();
    }

    static Wait UntilAtMost(float seconds, Func<bool> test)
    {
        var end = Clock.Now + seconds;
        return Wait.Until(() => test() || (Clock.Now > end && !Global.IsJumpingScene));
    }

    bool FindOther(string path) => (OtherHighLightGo = OtherHighLightGo.Live() ?? LessonTarget.Find(path, subject.Live())) is not null;

    IEnumerator<Wait> FindTarget(string path)
    {
        var given = path.StartsWith(LessonTarget.Given, StringComparison.Ordinal) ? CurHighLightGo.Live() ?? subject.Live() : null;
        var target = LessonTarget.Find(path, given);
        var isGone = path == LessonTarget.Given && target is null;
        for (var search = 0; target is null && !isGone && search < Searches; search++)
        {
            yield return isSkipDelayFindTarget && search == 0 ? Wait.Frame : Wait.Seconds(SearchSeconds);
            target = LessonTarget.Find(path, given);
        }
        if (target is null)
        {
            var hasLeft = subject is not null && subject.Live() is not { ShownInTree: true };
            if (!isGone && !hasLeft && !IsInClosedPanel(path) && !Exists(path))   // else something covers it, or its page is shut
                Log.Error("[Tutorial] Can't find the target: " + path);
            BreakOff();
            yield break;
        }

        if (LessonTarget.IsOnMap(target) && !LessonTarget.IsWellInView(target) && MapCamera?.MoveToTarget(target, CameraSeconds) == true)
            yield return UntilAtMost(CalmSeconds, static () => IsCalm);
        if (target.GetAbove<HubBar>() is { } bar && !bar.IsInView(target))
            bar.ScrollTo(target);
        CurHighLightGo = target;
        if (IsDoneAlready(Step!, target))
            CancelHightLight();
        else if (!IsTargetLost())
            ShowHightLight();
        else
            BreakOff();
    }

    static bool Exists(string path) =>
        path.Split('/', 2) is [var panel, var part] ? World.Find(panel)?.Child(part) is not null : World.Find(path) is not null;

    // The player may be quicker than the lesson.
    static bool IsInClosedPanel(string path) =>
        path.Split('/')[0] is var panel && (panel.EndsWith("Panel", StringComparison.Ordinal) || panel.EndsWith("Dialog", StringComparison.Ordinal)
            ? !UIManager.CheckPanelOpeningByName(panel) : path != panel && World.Find(panel) is null);

    void ShowHightLight()
    {
        // The whole row of skins is lit, and any of them answers.
        var skins = CurrentID == 1026 ? World.First<HomeItemSkinDialog>()?.SkinItems.ConvertAll(SceneObject? (slot) => slot.Object) : null;
        foreach (var target in skins ?? AllCurHighLightGos)
            if (target.Live() is { } live)
                Hook(live);
        if (CurrentID == 2167)
            CurHighLightGo!.GetAbove<MallItem>()?.SetIsTutorialProp();
        OpenPanel();
    }

    void Hook(SceneObject target)
    {
        var finish = (FinishCondition)Step!.finishCondition;
        if (finish is FinishCondition.ClickWin or FinishCondition.AutoCloseWin)
            return;   // it is seen through the hole in the shade; lifted, it would cover what lies on it
        if (target.Box is not null)
            CurHighLightItems.Add(new(target, needCaster: true));

        if (target.Get<Button>() is not null || target.Get<Toggle>() is not null)
            helpers.Add(Listen(target));
        helpers.Add(target.Add(GestureFor(finish)));
    }

    EventTriggerListener Listen(SceneObject control)
    {
        var listener = EventTriggerListener.GetListener(control, true)!;
        listener.onPointerClick += ClickBtnHandle;
        return listener;
    }

    Type GestureFor(FinishCondition finish) => finish switch
    {
        FinishCondition.WaitExternalTrigger => typeof(BeginnerGuidePressRollingCallBack),
        FinishCondition.DragSliderToMax => typeof(BeginnerGuideDragSliderCallBack),
        FinishCondition.ClickAreaOrGo => typeof(BeginnerGuideClickAreaOrGoCallBack),
        _ when Steps.GetActionType(CurrentID) == TriggerAction.LongPressTipsForBubble => typeof(BeginnerGuideLongPressCallBack),
        _ when Steps.GetHandType(CurrentID) == HandType.DoubleClick => typeof(BeginnerGuideDoubleClickCallBack),
        _ => typeof(BeginnerGuideBtnCallBack),
    };

    public void OpenPanel()
    {
        SetTutorialInitEvents();   // a change of scene has released them
        if (World.Tagged("UICanvas") is null || UIManager.OpenPanel(PanelName, NeedCtrl: false) is not { } panel)
        {
            BreakOff();
            return;
        }
        phase = Phase.Shown;
        panel.Object.ToFront();
    }
}
