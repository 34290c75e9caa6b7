namespace Tobrellan.Game;

[Pending]
public partial class PauseBgPanel : WinBase
{
    public List<SceneObject> Items = [];

    public void FillInfo() { }
}
