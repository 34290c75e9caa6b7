using Tobrellan.Game.ConfigureTable;
using static Tobrellan.Game.CommonDefine.Common;

namespace Tobrellan.Game;

// The player has done what a step asked: on to the next one, or back to the game.
public partial class BeginnerGuideManager
{
    /// <summary>The last lesson that was given ended with its last step.</summary>
    public bool IsHeardOut { get; private set; }

    public void ClickBtnHandle(SceneObject go)
    {
        if (!AwaitsPlayer)
            return;
        Log.Info("[Tutorial] ClickBtnHandle " + go.Name);
        ResumeLevel();
        SetEventsEnable(false);
        Enter(Phase.Between);
        Run(FinishSoon(), Showing);
    }

    // The control hears of its click first.
    IEnumerator<Wait> FinishSoon()
    {
        yield return Wait.Frame;
        CancelHightLight();
    }

    public void ClickWinBtnHandle()
    {
        if (phase != Phase.Shown)
            return;
        ResumeLevel();
        SetEventsEnable(false);
        CancelHightLight();
    }

    // With the level goes on the click that was kept for it.
    void ResumeLevel()
    {
        if (Panel is { HasPausedLevel: true } panel)
        {
            panel.HasPausedLevel = false;
            Level?.PausedContinueClick();
        }
        else if (IsClickTrue && Level is { } level)
        {
            PlayerStatus.PlayerGS = PlayerStatus.EPlayerGameStatus.EPGS_Idle;
            level.OnTouchHandle(TouchData);
        }
        IsClickTrue = false;
    }

    public void CancelHightLight()
    {
        Enter(Phase.Between);
        LowerTargets(keepLifted: CurrentID == 1026);
        Panel?.EndStep();
        if (!LoadNextGuide() || !IsTutorialOpening)
            TutorialEnd();
    }

    void LowerTargets(bool keepLifted)
    {
        RemoveHelpers();
        if (keepLifted)
        {
            StayHighLightItems.AddRange(CurHighLightItems);
            CurHighLightItems.Clear();
            return;
        }
        Lower(CurHighLightItems);
        Lower(StayHighLightItems);
    }

    static void Lower(List<HightLightItem> items)
    {
        for (var i = items.Count - 1; i >= 0; i--)
            items[i].CancelItemHighLight();
        items.Clear();
    }

    void RemoveHelpers()
    {
        foreach (var helper in helpers)
            helper.Live()?.Destroy();
        helpers.Clear();
    }

    /// <summary>Records the step as done. True when its chain goes on.</summary>
    public bool LoadNextGuide()
    {
        var step = CurrentID;
        DataAnalysis.RecordTutorialCompleted(step);
        NextID = Steps.GetNextID(step);
        if (NextID == -1)
        {
            Log.Error($"Error guideID: {CurrentForceID}  nextId:{NextID}");
            return false;
        }
        IsHeardOut = NextID == 0;
        OnFinished(step);
        AllCurHighLightGos.Clear();
        (CurHighLightGo, NextHighLightGo, OtherHighLightGo) = (NextHighLightGo, null, null);
        if (NextID == 0)
            FinishLesson(step);
        return IsForced(step) ? NextForced(step) : NextUnforced(step);
    }

    bool NextForced(int step)
    {
        if (NextID == 0)
            return false;
        if (IsSaved(step))
            PlayerRuntimeData.SetForceTutorialID(step);
        CurrentID = CurrentForceID = NextID;
        CurForceTrigType = Steps.GetTriggerType(NextID);
        CheckForceBind();
        return true;
    }

    bool NextUnforced(int step)
    {
        IsTutorialOpening = false;
        FinshedOptTutorial(step, true, false);
        FinshedActTutorial(step, true, false);
        RunOnce(ref IsActivity(step) ? ref ActTutorialCompletedCb : ref OptTutorialCompletedCb);

        // What was called may have begun another lesson, or this one has no more to say.
        if (IsTutorialOpening || NextID == 0 || !LeadTo(NextID))
            return IsTutorialOpening;
        AllOptTutorialIdDict.GetValueOrDefault((TriggerType)Steps.GetTriggerType(NextID))?.Insert(0, NextID);
        CheckTutorial(TriggerType.FinishLastGuide, step);
        return true;
    }

    /// <summary>Records all of the lesson that a step belongs to, and those that it takes the place of.</summary>
    void FinishLesson(int step)
    {
        var steps = Steps.GetLesson(step);
        if (IsForced(step))
            FinishGroup(step);
        foreach (var id in steps.Concat(Steps.GetTutorialInfo(steps[0])!.replaces.SelectMany(Steps.GetLesson)))
        {
            FinshedOptTutorial(id, false, IsSaved(Steps.GetLesson(id)[^1]));
            FinshedActTutorial(id, false, IsSaved(Steps.GetLesson(id)[^1]));
            AllOptTutorialIdDict.GetValueOrDefault((TriggerType)Steps.GetTriggerType(id))?.RemoveAll(waiting => waiting == id && IsActivity(id));
        }
        PlayerRuntimeData.Save();
    }

    void FinishGroup(int step)
    {
        PlayerRuntimeData.SetBeginnerGuideStatus(step, 1, false);
        if (Steps.GetGroupID(step) == PriorityGroup)
            FinishedOptTutorialsByType(TriggerType.FirstBeginYacht, false);
    }

    // Lessons of features that this game may lack.
    void Spare(int step)
    {
        if (Steps.IsHaveID(step))
            FinshedOptTutorial(step, true, false);
    }

    /// <summary>Gives the game back to the player.</summary>
    public void TutorialEnd()
    {
        Log.Info("[Tutorial] End " + CurrentID);
        Drop();
        LoadForcedGroups();
        RunOnce(ref TutorialEndCb);
        if (!IsTutorialOpening && MainSceneManager.instance.Live() is not null && MultiPanelCtrl.Instance.IsCheckAutoOpenQueue)
            MultiPanelCtrl.Instance.CheckAutoOpenPanel();
    }

    // Takes away all that the step has put up, and all locks.
    void Drop()
    {
        IsForceLock = IsTutorialOpening = false;
        if (phase == Phase.None)
            return;
        ClearStep();
        UndoEffects();
        if (Panel is { IsOpened: true } panel)
            panel.Close();
        SetEventsEnable(true, false);
        TouchEventsManager.CheckEventsAfterTutorialEnd();
        SetUICanvaseRaycaster(true);
        SetMoveable(true);
        (CurrentID, subject) = (0, null);
    }

    void ClearStep()
    {
        Stop(Showing);
        phase = Phase.None;
        IsClickTrue = isSkipDelayFindTarget = false;
        ResumeLevel();
        LowerTargets(keepLifted: false);
        AllCurHighLightGos.Clear();
        NextHighLightGo = OtherHighLightGo = null;
        orders.Clear();
    }
}
