/*
 * Records which tutorials the player has been through. Forced ones are nodes, looked up by group,
 * that hold a step id and a status; optional and activated ones are two lists of finished ids,
 * both changed through Finish. Changes mark the record as unsaved, and a flag or the operation
 * itself decides whether it is written at once. The reasons for losing a level are kept in a list
 * of 0 and 1, addressed by index.
 */
using Tobrellan.Game.ConfigureTable;
using static Tobrellan.Game.DremloFile.DmSaveData;

namespace Tobrellan.Game;

// Tutorials: forced ones in groups with the step reached, all others by the ids that are finished.
public static partial class PlayerRuntimeData
{
    static int GroupOf(int step) => CDManager.Data<TutorialInfoTable>().GetGroupID(step);

    // Forced ones
    public static List<BeginnerGuideNode> GetForceTutorials() => Read(save => save.ForceTutorials)?.BGNodes ?? [];
    public static void SetForceTutorialID(int ID) => SetForceTutorialID(GroupOf(ID), ID);
    /// <summary>
    /// Looks for the step id, not the group, and gives -1 when no node currently stands at that
    /// step.
    /// </summary>
    public static int ForceTutorialStatus(int id) => GetForceTutorials().Find(node => node.ID == id)?.Status ?? -1;
    public static bool IsForceTutorialsFinished(int groupId) => GetForceTutorials().Find(node => node.GroupId == groupId)?.Status == 1;

    public static void SetForceTutorialID(int GroupID, int ID)
    {
        // An existing node moves to the new step and keeps its status.
        ChangeGroup(GroupID, node => node.ID = ID, new() { ID = ID, GroupId = GroupID });
        Save();
    }

    public static void SetBeginnerGuideStatus(int id, int Status, bool saveToData)
    {
        var group = GroupOf(id);
        // An existing node keeps its step id; only a newly added one takes it from the argument.
        ChangeGroup(group, node => node.Status = Status, new() { ID = id, GroupId = group, Status = Status });
        SaveIf(saveToData);
    }

    static void ChangeGroup(int group, Action<BeginnerGuideNode> change, BeginnerGuideNode otherwise) => WriteLater(save => save.ForceTutorials ??= new(), guide =>
    {
        // Changes each node of the group, and adds the prepared one only if the group has none.
        var nodes = guide.BGNodes.FindAll(node => node.GroupId == group);
        nodes.ForEach(change);
        if (nodes.Count == 0)
            guide.BGNodes.Add(otherwise);
    });

    static void SaveIf(bool wanted)
    {
        // Set even when no immediate write is wanted, so that the change is not forgotten.
        PlayerNeedSave = true;
        if (wanted)
            Save();
    }

    // Optional ones
    public static bool IsOptionalBegginerGuideFinished(int ID) => Read(save => save.OptionalTutorials)?.Contains(ID) == true;
    public static List<int>? GetFinishedOptionTutorialIDs() => Read(save => save.OptionalTutorials ??= []);

    public static void SaveOptionalBeginnerGuide(int ID, int Status, bool saveToData)
    {
        if (Finish(GetFinishedOptionTutorialIDs(), ID, Status == 1, DataAnalysis.RecordGameGuide))
            SaveIf(saveToData);
    }

    public static void SaveOptionalBeginnerGuide(List<int>? IDs, int Status, bool saveToData)
    {
        // Only 0 and 1 are accepted here, whereas the version for a single id treats anything but
        // 1 as not finished.
        if (IDs is not { Count: > 0 } || Status is not (0 or 1) || SaveDataRef is null)
            return;
        foreach (var id in IDs)
            Finish(GetFinishedOptionTutorialIDs(), id, Status == 1, DataAnalysis.RecordGameGuide);
        // One save for the whole list, after the last id.
        SaveIf(saveToData);
    }

    // Those of events and new cities
    public static bool IsActivateBeginnerGuide(int ID, int Status, bool saveToData) => GetFinishedActivateTutorialIDs()?.Contains(ID) == true;
    public static List<int>? GetFinishedActivateTutorialIDs() => Read(save => save.ActivateTutorials ??= []);

    public static void SaveActivateBeginnerGuide(int ID, int Status, bool saveToData)
    {
        if (Finish(GetFinishedActivateTutorialIDs(), ID, Status == 1))
            SaveIf(saveToData);
    }

    public static int GetTutorialStatusByID(int ID) => IsOptionalBegginerGuideFinished(ID) || IsActivateBeginnerGuide(ID, 1, false) ? 1 : 0;

    /// <summary>Whether that changed anything.</summary>
    static bool Finish(List<int>? finished, int id, bool isFinished, Action<int>? told = null)
    {
        // Nothing to do when the id is already as wanted. This also keeps a tutorial from being
        // reported twice.
        if (finished is null || finished.Contains(id) == isFinished)
            return false;
        if (!isFinished)
            return finished.Remove(id);
        finished.Add(id);
        told?.Invoke(id);
        return true;
    }

    public static void PassBeforeCityEnterTutorial(int cityid)
    {
        // City 1 has nothing to pass. The first step speaks for the whole list: if it is finished,
        // the others are not looked at.
        if (cityid <= 1 || CDManager.Data<CityInfoTable>().GetCityTutorialIDs(cityid) is not [var first, ..] steps || GetTutorialStatusByID(first) == 1)
            return;
        foreach (var step in steps)
            SaveActivateBeginnerGuide(step, 1, true);
    }

    // Why a level was lost: each reason is explained once
    public static bool GetFailReasonShowed(int idx) => Read(save => save.GameFailReasons)?.ElementAtOrDefault(idx) > 0;

    public static void SetFailReasonShowed(int idx, bool isShowed)
    {
        if (idx >= 0)
            WriteLater(save => save.GameFailReasons ??= [], reasons => SetAt(reasons, idx, isShowed ? 1 : 0));
    }

    /// <summary>
    /// Fills the gap with defaults: writing index 4 into a list of two makes it five long, with 0
    /// at 2 and 3. The index must not be negative.
    /// </summary>
    static void SetAt<T>(List<T> list, int index, T value) where T : struct
    {
        while (list.Count <= index)
            list.Add(default);
        list[index] = value;
    }
}
