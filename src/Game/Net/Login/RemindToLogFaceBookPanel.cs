namespace Tobrellan.Game;

[Pending]
public partial class RemindToLogFaceBookPanel : WinBase
{
    public Action? OnLoginCompleted;
}
