namespace Tobrellan.Game.DmEventsDataFileManager;

/// <summary>What is kept of a ranked event on this device.</summary>
[Serializable]
public sealed class EventInfo
{
    public int EventTypeId { get; set; }
    public int EventSerialNum { get; set; }   // of the run that the record belongs to
    public float EndTime { get; set; }
    public float ResultTime { get; set; }
    public float ShutDownTime { get; set; }
    public List<UserEventsGroup>? UserEventsGroup { get; set; }
    public int LevelPoolIndex { get; set; }
    public int CurrentSelectLevelID { get; set; }
    public Dictionary<int, int>? LevelPlayedCountDic { get; set; }
    public StageHeartRewardsInfo? StageHeartRewardsInfo { get; set; }
    public int FirstWinCount { get; set; }
}

/// <summary>A player of the group.</summary>
[Serializable]
public sealed class UserEventsGroup
{
    public string? UserId { get; set; }
    public string? UserName { get; set; }
    public int Score { get; set; }
    public string? AvatarUrl { get; set; }
    public int AvatarFrame { get; set; }
}

[Serializable]
public sealed class StageHeartRewardsInfo
{
    public List<Dictionary<string, int>>? stageHeartRewards { get; set; }   // by stage: item to amount
    public List<int>? stageFirstWin { get; set; }
    public int HavenGet { get; set; }   // bits: stages whose reward was taken
}
