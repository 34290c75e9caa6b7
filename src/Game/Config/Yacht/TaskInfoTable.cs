namespace Tobrellan.Game.ConfigureTable;

public sealed class TaskInfoTable : ConfigTable<TaskInfo>
{
    public List<TaskInfo> TaskInfo { get => Rows; set => Rows = value; }
}
