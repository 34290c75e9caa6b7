namespace Tobrellan.Game;

[Pending]
public partial class DailyTaskDialog : WinBase
{
    public SceneObject FlyTargetImgTrans = null!;
}
