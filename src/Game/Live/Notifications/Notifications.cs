namespace Tobrellan.Game.GameNotifications;

/// <summary>Reminders of the system while the game is not running.</summary>
[Pending]
public partial class Notifications : Component
{
    public void AddNotificationByIndex(int typeIndex) { }
}
