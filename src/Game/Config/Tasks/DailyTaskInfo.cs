namespace Tobrellan.Game.ConfigureTable;

/// <summary>A task of the day, or one of the day's progress gifts.</summary>
public sealed class DailyTaskInfo
{
    public int id { get; set; }
    public int similarType { get; set; }   // an ESimilarType
    public int flag { get; set; }   // an EDailyTaskFlag
    public int unlockLv { get; set; }
    public int titleId { get; set; }
    public int desTextId { get; set; }
    public int completeType { get; set; }   // an EDailyTaskType
    public int completeParam { get; set; }
    public string useImg { get; set; } = "";
    public int rewardId { get; set; }   // a reward package
    public int groupID { get; set; }   // which of the three progress gifts of a day
}
