namespace Tobrellan.Game;

[Pending]
public partial class FacebookFriendDialog : WinBase
{
    public void OpenFullHeartHint() { }
    public void ReceiveGroupItemRemove(Component row, bool isAccept) { }
    public void SendGroupItemRemove(Component row, bool isNormal) { }
}
