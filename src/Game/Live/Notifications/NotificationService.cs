namespace Tobrellan.Game.GameNotifications;

public sealed record NotificationChannel(string Id, string Name, string Description);

public sealed record GameNotification(string Title, string Body, string Group, DateTime DeliveryTime, TimeSpan? RepeatInterval, string SmallIcon, string LargeIcon);

/// <summary>Keeps the reminders that are due later. None is ever shown: nothing runs once the window is closed.</summary>
public sealed class NotificationService(params NotificationChannel[] channels)
{
    public readonly NotificationChannel[] Channels = channels;
    public readonly List<GameNotification> Scheduled = [];

    public void Schedule(GameNotification notification) => Scheduled.Add(notification);

    public void CancelAll() => Scheduled.Clear();
}
