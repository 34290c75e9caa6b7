/*
 * Takes the request to check for a notice and does nothing.
 */
namespace Tobrellan.Game;

[Pending]
public partial class ActivityNotificationManager : Singleton<ActivityNotificationManager>
{
    public void CheckNeedShowNoticePanel() { }
}
