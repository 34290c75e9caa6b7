namespace Tobrellan.Game.ConfigureTable;

/// <summary>The groups of yacht tasks with the gifts that open on the way.</summary>
public sealed class YachtRewardsPhaseInfoTable : ConfigTable<YachtRewardsPhaseInfo>
{
    public List<YachtRewardsPhaseInfo> YachtRewardsPhaseInfo { get => Rows; set => Rows = value; }
    public Dictionary<int, YachtRewardsPhaseInfo> YachtRewardsPhaseInfoDic { get; set; } = [];
    public List<int> AllGiftIDs = [];

    public override void MakeDirectory()
    {
        foreach (var group in Rows)
            if (!YachtRewardsPhaseInfoDic.TryAdd(group.id, group))
                Log.Error($"YachtRewardsPhaseInfoTable: same key {group.id}");
        AllGiftIDs.AddRange(YachtRewardsPhaseInfoDic.Values.SelectMany(group => group.Stage).Select(stage => stage.stageID));
    }

    /// <summary>A group by its id, or the first one that reaches a number of tasks.</summary>
    public YachtRewardsPhaseInfo? GetGroupInfos(int param, bool isGroup) => isGroup
        ? YachtRewardsPhaseInfoDic.GetValueOrDefault(param)
        : YachtRewardsPhaseInfoDic.Values.FirstOrDefault(group => group.Stage.Exists(stage => stage.TasksCount >= param));

    /// <summary>The first group with a gift to claim; the last one when all are claimed.</summary>
    public int CheckBeforeGroupGiftNotReceive(List<int> saveGifts)
    {
        if (YachtRewardsPhaseInfoDic.Count == 0)
            return -1;
        var next = AllGiftIDs.Except(saveGifts).DefaultIfEmpty(-1).Min();
        return YachtRewardsPhaseInfoDic.Values.FirstOrDefault(group => group.Stage.Exists(stage => stage.stageID == next))?.id ?? YachtRewardsPhaseInfoDic.Count;
    }

    /// <summary>Tasks from the very first to the end of the group.</summary>
    public int GetMaxTaskCountByGroupID(int groupID) =>
        YachtRewardsPhaseInfoDic.TryGetValue(groupID, out var group) && group.Stage is [.., var last] ? last.TasksCount : 0;

    public int GetCurrentGroupTaskCount(int groupID) => GetMaxTaskCountByGroupID(groupID) - GetMaxTaskCountByGroupID(groupID - 1);
    public int GetRoomNameIDByRoom(int room) => First(group => group.room == room, group => group.roomLanguageID, -1);
}
