namespace Tobrellan.Game.ConfigureTable;

public sealed class ActivityTaskInfoTable : ConfigTable<ActivityTaskInfo>
{
    public List<ActivityTaskInfo> ActivityTaskInfo { get => Rows; set => Rows = value; }
}
