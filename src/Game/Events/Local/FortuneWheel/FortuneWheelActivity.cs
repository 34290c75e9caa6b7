namespace Tobrellan.Game;

[Pending]
public partial class FortuneWheelActivity : Singleton<FortuneWheelActivity>
{
    public bool IsNeedAutoShow;

    public void CheckActivity(string messageStr) { }
    public bool CheckActivityActive() => false;
}
