namespace Tobrellan.Game;

[Pending]
public partial class FortuneWheelActivity : Singleton<FortuneWheelActivity>
{
    public bool IsNeedAutoShow;

    public void CheckActivity(string messageStr) { }
    public bool CheckActivityActive() => false;

    // What the hub asks
    public Action? hideEnter;
    public double GetActivityLeftTime() => 0;
}
