namespace Tobrellan.Game;

public class DailyTaskData
{
    public int Id;
    public ConfigureTable.EDailyTaskStatus Status;
    public ConfigureTable.EDailyTaskType Type;
    public int Progress;
    public int Target;
}
