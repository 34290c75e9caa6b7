/*
 * Describes the invitation to the hub. Whether it is active is asked of Instance at each call, and
 * its dot uses the subject that claims and new referrals notify.
 */
using static Tobrellan.Game.HiddenTopUI.HUDType;

namespace Tobrellan.Game.DremloCooking.Activity.InviteFriends;

// What the rest of the game knows of it.
public partial class InviteFriendsMgr
{
    public static readonly HubEntry Entry = new(HubEntries.Invite, static () => Instance.IsActive(), null, HubEntry.Opens("InviteFriendsPanel"))
    {
        Dot = (RedPoint.ERedPointEventType.ERPET_InviteFriendsBtn, ESubjectType.ENET_InviteFriends, CheckRedPoint),
        Lesson = new(4900),
        Above = ([Gold, Diamond, Power], "InviteFriendsPanel"),
    };
}
