namespace Tobrellan.Game;

[Pending]
public partial class InviteFriendsMgr : Singleton<InviteFriendsMgr>
{
    public Task UpdateInviteFriendInfo() => Task.CompletedTask;
    public static bool CheckRedPoint() => false;
    public bool IsActive() => false;
}
