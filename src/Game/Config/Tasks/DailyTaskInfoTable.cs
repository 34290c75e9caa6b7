namespace Tobrellan.Game.ConfigureTable;

public sealed class DailyTaskInfoTable : ConfigTable<DailyTaskInfo>
{
    public List<DailyTaskInfo> DailyTaskInfo { get => Rows; set => Rows = value; }
}
