using Tobrellan.Game.ConfigureTable;
using static Tobrellan.Game.CommonDefine.Common;

namespace Tobrellan.Game;

// Which steps may still come: worked out from the table and from what the player's record calls finished.
public partial class BeginnerGuideManager
{
    public bool Inited { get; private set; }

    // Forced steps
    public List<int> ForceTutorialStartIDs = [];   // for each unfinished group
    public int CurForceTrigType;
    public int PriorityForceID = -1;
    public int PriorityForceTrigType;

    // All others: the first unfinished step of each chain, and the same by what they wait for
    public List<int> OptTutorialIDs = [];
    public List<int> ActTutorialIDs = [];
    public Dictionary<TriggerType, List<int>> AllOptTutorialIdDict = [];
    public Dictionary<TriggerType, List<int>> AllActTutorialIdDict = [];

    static TutorialInfoTable Steps => CDManager.Data<TutorialInfoTable>();

    /// <summary>Once, and again when another record has taken the player's place.</summary>
    public void Init(bool forceInit)
    {
        if (Inited && !forceInit)
            return;
        Inited = true;
        Drop();
        SpareOldHands();
        (OptTutorialIDs, ActTutorialIDs, AllOptTutorialIdDict, AllActTutorialIdDict) = ([], [], [], []);
        LoadForcedGroups();
        LoadOptTutorialDatas();
        LoadActTutorialDatas();
        Log.Info("Lessons are ready");
    }

    void LoadForcedGroups()
    {
        FinishOutgrownGroups();
        ForceTutorialStartIDs.Clear();
        PriorityForceID = -1;
        foreach (var (group, first) in Steps.GetFirstForceTutorialIDs().OrderBy(pair => pair.Key))
        {
            var saved = PlayerRuntimeData.GetForceTutorials().Find(node => node.GroupId == group);
            if (saved is { Status: not 0 })
                continue;
            ForceTutorialStartIDs.Add(saved?.ID ?? first);
            if (group == PriorityGroup)
                PriorityForceID = saved?.ID ?? first;
        }

        CurrentForceID = ForceTutorialStartIDs is [var step, ..] ? ResumeAt(step) : -1;
        CurForceTrigType = Steps.GetTriggerType(CurrentForceID);
        if (PriorityForceID > 0)
            PriorityForceTrigType = Steps.GetTriggerType(PriorityForceID);
    }

    static int ResumeAt(int step) =>
        PlayerRuntimeData.ForceTutorialStatus(step) == 0 && Steps.GetRollBack(step) == (int)RollBack.Jump ? Steps.FindNextForceNode(step) : step;

    public void LoadOptTutorialDatas()
    {
        if (OptTutorialIDs.Count > 0)
            return;
        OptTutorialIDs = Steps.GetOptionalTutorialIds();
        Steps.RemoveOptionalTutorialNextIds(ref OptTutorialIDs);
        SortByTrigger(OptTutorialIDs, AllOptTutorialIdDict, FinshedOptTutorial);
        CheckInitBeginYachtTutorial();
    }

    public void LoadActTutorialDatas()
    {
        if (ActTutorialIDs.Count > 0)
            return;
        ActTutorialIDs = Steps.GetActivateTutorialIds();
        Steps.RemoveActivateTutorialNextIds(ref ActTutorialIDs);
        SortByTrigger(ActTutorialIDs, AllActTutorialIdDict, FinshedActTutorial);
    }

    // A step that only follows another one has lost that one: it counts as finished. -1 marks a list as built.
    static void SortByTrigger(List<int> steps, Dictionary<TriggerType, List<int>> waiting, Action<int, bool, bool> finish)
    {
        for (var trigger = TriggerType.EnterMainScene; trigger < TriggerType.Max; trigger++)
            waiting[trigger] = [];
        foreach (var step in steps)
        {
            var trigger = (TriggerType)Steps.GetTriggerType(step);
            if (trigger == TriggerType.FinishLastGuide)
                finish(step, false, true);
            waiting.GetValueOrDefault(trigger)?.Add(step);
        }
        if (steps.Count == 0)
            steps.Add(-1);
    }

    /// <summary>Of the steps that lead to the yacht for the first time, one is left, or none for whoever has been there.</summary>
    public void CheckInitBeginYachtTutorial()
    {
        var hasBeenThere = PlayerRuntimeData.IsForceTutorialsFinished(PriorityGroup);
        if (AllOptTutorialIdDict.GetValueOrDefault(TriggerType.FirstBeginYacht) is not { } waiting || waiting.Count < (hasBeenThere ? 1 : 2))
            return;
        FinishedOptTutorialsByType(TriggerType.FirstBeginYacht, true);
        if (hasBeenThere)
            return;
        PlayerRuntimeData.SaveOptionalBeginnerGuide(BeginYachtID, 0, true);
        waiting.Add(BeginYachtID);
    }

    /// <summary>Remote settings say at which level the yacht is shown first.</summary>
    public void GetDDNAYachtTutorialInfo(int triggerParameter)
    {
        var chosen = Steps.GetIDFromTriggerParameter((int)TriggerType.FirstBeginYacht, triggerParameter);
        if (chosen == -1 || AllOptTutorialIdDict.GetValueOrDefault(TriggerType.FirstBeginYacht) is not { Count: > 0 } waiting)
            return;
        PlayerRuntimeData.SaveOptionalBeginnerGuide(waiting.FindAll(step => step != chosen), 1, true);
        PlayerRuntimeData.SaveOptionalBeginnerGuide(chosen, 0, true);
        waiting.Clear();
        waiting.Add(chosen);
    }

    /// <summary>An event starts over, and so do its lessons.</summary>
    public void ClearSpecifiedTutorial(List<int> ids)
    {
        PlayerRuntimeData.SaveOptionalBeginnerGuide(ids, 0, true);
        (OptTutorialIDs, AllOptTutorialIdDict) = ([], []);
        LoadOptTutorialDatas();
    }

    // Finishing. A step that is never saved comes back at the next start, unless it is forced.

    public void FinshedOptTutorial(int id, bool saveToData, bool force)
    {
        if (!TutorialInfoTable.IsOptionalTutorial(id))
            return;
        var waiting = WaitingWith(id, AllOptTutorialIdDict, "OptTutor");
        if (Steps.GetRollBack(id) != (int)RollBack.Repeat)
            waiting?.Remove(id);
        if (force || IsSaved(id))
            PlayerRuntimeData.SaveOptionalBeginnerGuide(id, 1, saveToData);
    }

    public void FinshedActTutorial(int id, bool saveToData, bool force)
    {
        if (id / TutorialInfoTable.TutorialTypeMask != (int)TutorialType.Activate)
            return;
        WaitingWith(id, AllActTutorialIdDict, "ActTutor")?.Remove(id);
        if (force || IsSaved(id))
            PlayerRuntimeData.SaveActivateBeginnerGuide(id, 1, saveToData);
    }

    public void FinishedOptTutorialsByType(TriggerType type, bool saveToData) =>
        FinishAll(AllOptTutorialIdDict.GetValueOrDefault(type), PlayerRuntimeData.SaveOptionalBeginnerGuide, saveToData);

    public void FinishedActTutorialsByType(TriggerType type, bool saveToData) =>
        FinishAll(AllActTutorialIdDict.GetValueOrDefault(type), PlayerRuntimeData.SaveActivateBeginnerGuide, saveToData);

    static bool IsSaved(int step) => Steps.GetRollBack(step) >= (int)RollBack.Save;

    static List<int>? WaitingWith(int step, Dictionary<TriggerType, List<int>> waiting, string kind)
    {
        var trigger = Steps.GetTriggerType(step);
        if (trigger == -1 && Steps.TutorialInfo.Count > 0)   // a game without lessons lacks every step
            Log.Error("Can't find current TriggerType! " + step);
        Log.Info($"Remove finished {kind} {step}");
        return waiting.GetValueOrDefault((TriggerType)trigger);
    }

    static void FinishAll(List<int>? waiting, Action<int, int, bool> record, bool saveToData)
    {
        if (waiting is not { Count: > 0 })
            return;
        foreach (var step in waiting.FindAll(IsSaved))
            record(step, 1, false);
        waiting.Clear();
        if (saveToData)
            PlayerRuntimeData.Save();
    }
}
