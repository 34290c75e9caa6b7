/*
 * Answers UpdateInviteFriendInfo with a finished task, so awaiting it goes straight on.
 */
namespace Tobrellan.Game;

[Pending]
public partial class InviteFriendsMgr : Singleton<InviteFriendsMgr>
{
    public Task UpdateInviteFriendInfo() => Task.CompletedTask;
}
