namespace Tobrellan.Game.ConfigureTable;

// Which steps come next, and which may still come.
public sealed partial class TutorialInfoTable
{
    // Offered again although they were played.
    internal static bool IsRepeated(int step) => step is >= 2563 and <= 2568;

    static TutorialType KindOf(int step) => (TutorialType)(step / TutorialTypeMask);

    public static bool IsOptionalTutorial(int tutorialId) => tutorialId >= FirstOwnId || KindOf(tutorialId) is TutorialType.Optional or TutorialType.OptionalExtend;

    /// <summary>All steps of the lesson that a step belongs to.</summary>
    public List<int> GetLesson(int ID) => GetTutorialInfo(ID) is { lessonId: > 0 } own ? Ids(step => step.lessonId == own.lessonId) : Ids(step => step.id == ID);

    public int GetFirstBeginnerGuideID() => Rows[0].id;

    public int GetIDFromTriggerParameter(int triggerType, int triggerParam)
    {
        foreach (var step in TutorialInfos.Values)
            if (step.trigger == triggerType && step.triggerParameter == triggerParam)
                return step.id;
        return -1;
    }

    public int FindNextForceNode(int CurID) =>
        KindOf(CurID) == TutorialType.Force && TutorialInfos.TryGetValue(CurID, out var step) && step.nextId != 0 ? step.nextId : -1;

    /// <summary>The first step of each forced group, in the order of the file.</summary>
    public Dictionary<int, int> GetFirstForceTutorialIDs()
    {
        var first = new Dictionary<int, int>();
        foreach (var step in TutorialInfos.Values)
            if (KindOf(step.id) == TutorialType.Force && step.groupId >= 1)
                first.TryAdd(step.groupId, step.id);
        return first;
    }

    public List<int> GetOptionalTutorialIds() => Ids(step => IsOptionalTutorial(step.id));
    public List<int> GetActivateTutorialIds() => Ids(step => KindOf(step.id) == TutorialType.Activate);
    public List<int> GetNeedClearedTutorials(ClearType clearType) => Ids(step => step.reuse == (int)clearType);

    List<int> Ids(Func<TutorialInfo, bool> fits) => [.. TutorialInfos.Values.Where(fits).Select(step => step.id)];

    /// <summary>Leaves only the steps that may come now: the first unfinished one of each chain.</summary>
    public void RemoveOptionalTutorialNextIds(ref List<int> optTutorialIDs) =>
        Prune(optTutorialIDs, PlayerRuntimeData.GetFinishedOptionTutorialIDs() ?? [], IsRepeated);

    public void RemoveActivateTutorialNextIds(ref List<int> actTutorialIDs) =>
        Prune(actTutorialIDs, PlayerRuntimeData.GetFinishedActivateTutorialIDs() ?? [], _ => false);

    // A step before a finished one counts as finished too, and is written into the player's own list.
    internal void Prune(List<int> steps, List<int> finished, Predicate<int> staysWhenFinished)
    {
        foreach (var step in finished)
            if (!staysWhenFinished(step))
                steps.Remove(step);

        for (var i = steps.Count - 1; i >= 0; i--)
        {
            var next = GetNextID(steps[i]);
            if (next <= 0)
                continue;
            if (finished.Contains(next))
            {
                if (!finished.Contains(steps[i]))
                    finished.Add(steps[i]);
                steps.RemoveAt(i);
            }
            else
            {
                steps.Remove(next);
            }
        }
    }

    /// <summary>Calls the operation of this name, if the table has one without arguments.</summary>
    public void Trigger(string? Fun)
    {
        if (!string.IsNullOrEmpty(Fun))
            GetType().GetMethod(Fun, [])?.Invoke(this, null);
    }
}
