namespace Tobrellan.Game;

[Pending]
public partial class SaveProgressPanel : WinBase
{
    public Action? OnLoginCompleted;
}
