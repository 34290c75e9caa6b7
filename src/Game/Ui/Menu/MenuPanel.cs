namespace Tobrellan.Game;

[Pending]
public partial class MenuPanel : WinBase
{
    public void AutoCloseFlexible() { }
    public void DailyTaskBtnInit() { }
}
