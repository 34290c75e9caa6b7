namespace Tobrellan.Game.ConfigureTable;

/// <summary>A task of a festival.</summary>
public sealed class ActivityTaskInfo
{
    public int id { get; set; }   // festival x 10000 + number; 9999 is the final reward
    public int days { get; set; }
    public int flag { get; set; }
    public int taskNameId { get; set; }
    public int desTextId { get; set; }
    public int completeType { get; set; }   // an EActivityTaskType
    public int completeParam { get; set; }
    public int upperLimit { get; set; }
    public string useImg { get; set; } = "";
    public int rewardId { get; set; }   // a reward package
}
