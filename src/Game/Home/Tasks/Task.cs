namespace Tobrellan.Game.Yacht;

public class Task
{
    public enum ETaskStatus
    {
        ETS_Invalid,
        ETS_Silent,
        ETS_WaitUsable,
        ETS_Usable,
        ETS_Accepted,
        ETS_WaitFinish,
        ETS_Finished,
    }
}
