namespace Tobrellan.Game;

[Pending]
public partial class ReplaceProgressDialog : WinBase
{
    public Action? MainSceneStartAct;

    public void SetTutorialAct(Action action) { }
}
