/*
 * Schedules reminders when the app is paused and clears them when it comes back, so each pause
 * builds the set anew from the current state. The come-back and daily reminders need no consent,
 * nor does the one for missing hearts; slot machine and ad gifts are scheduled only if
 * PlayerRuntimeData holds the player's consent. AddNotificationByIndex stores a consent and
 * schedules its reminder at once. All of them end in ScheduleNotification, which hands them to
 * NotificationsManager.
 */
using Tobrellan.Game.CommonDefine;

namespace Tobrellan.Game.GameNotifications;

/// <summary>Reminders of the system while the game is not running, and of the game while it is.</summary>
public partial class Notifications : Component
{
    public const string DefaultChannelId = "default_channel", ReminderChannelId = "reminder_channel1";
    public const string DefaultSmallIcon = "icon_small", DefaultLargeIcon = "icon_large";

    const string Title = "🍳Tobrellan⛵";
    const string HeartsBody = "All your 💖💖💖💖💖 are restored！Get back in the kitchen";
    const string ComeBackBody = "⏰Customers are waiting for you! Let's get cooking👩🔥🍳!";
    const string DailyBody = "So many hungry customers are waiting! Come and cook!";
    const int SlotMachineText = 300072, AdPopText = 300073;
    const int AdPopRestSeconds = 3600;

    public readonly NotificationService NotificationsManager = new(new NotificationChannel(DefaultChannelId, "Reminders", "Generic notifications"));
    public int BackgroundReminderTimeInMinutes = 8 * 60;
    public int DayReminderHour = 19;

    // Who is back needs no reminder.
    public override void OnAppPause(bool paused)
    {
        // Without this the reminders of one pause would still be there when the next adds its own.
        if (!paused)
            NotificationsManager.CancelAll();
        else if (PlayerRuntimeData.SaveDataRef is not null)
            OnWillEnterBackground();
    }

    public GameNotification ScheduleNotification(
        string title, string body, DateTime deliveryTime, TimeSpan? repeatInterval = null, bool reschedule = false,
        string? channelId = null, string smallIcon = DefaultSmallIcon, string largeIcon = DefaultLargeIcon)
    {
        // Null and an empty text both lead to the default channel.
        var notification = new GameNotification(title, body, string.IsNullOrEmpty(channelId) ? DefaultChannelId : channelId, deliveryTime, repeatInterval, smallIcon, largeIcon);
        NotificationsManager.Schedule(notification);
        return notification;
    }

    public void OnWillEnterBackground()
    {
        RemindOfHearts();
        Remind(ComeBackBody, TimeSpan.FromMinutes(BackgroundReminderTimeInMinutes));
        // Counts from the start of the device's day: paused at 10:00 or at 23:00, the first comes
        // the next day at 19:00, and then daily.
        ScheduleNotification(Title, DailyBody, Clock.DeviceLocal.Date.AddDays(1).AddHours(DayReminderHour), TimeSpan.FromDays(1));
        if (PlayerRuntimeData.CheckNotificationByIndex((int)GameNotificationType.GNT_SlotMachine))
            RemindOfSlotMachine();
        if (PlayerRuntimeData.CheckNotificationByIndex((int)GameNotificationType.GNT_Advertising))
            RemindOfAdPops();
    }

    /// <summary>The player has agreed to a kind of reminder, also for the times to come.</summary>
    public void AddNotificationByIndex(int typeIndex)
    {
        // Chosen before anything is stored: for GNT_ActiveGiftPack or an unknown number there is
        // no reminder, and the consent is not saved either.
        Action? remind = (GameNotificationType)typeIndex switch
        {
            GameNotificationType.GNT_SlotMachine => RemindOfSlotMachine,
            GameNotificationType.GNT_Advertising => RemindOfAdPops,
            GameNotificationType.GNT_ReceiveHeart or GameNotificationType.GNT_NewActivity => RemindOfHearts,
            _ => null,
        };
        if (remind is null)
            return;
        PlayerRuntimeData.AddNotificationByIndex(typeIndex);
        remind();
    }

    // Neither has a reminder of its own.
    public void ScheduleActiveGiftPack() { }
    public void ScheduleReceiveHeart() { }

    /// <summary>
    /// With a maximum of 5, energy 3 and IsHeartOnUse set, this gives 5 - 3 - 1 = 1. It can be 0 or
    /// less, which RemindOfHearts takes as nothing to restore.
    /// </summary>
    public int HeartsToRestore() => Common.GetPlayerMaxEnergy() - PlayerRuntimeData.PlayerEnergy() - (PlayerRuntimeData.IsHeartOnUse ? 1 : 0);

    /// <summary>
    /// The first heart needs only the rest of the running countdown, each further one a full
    /// renewal. If 100 seconds are left and a renewal took 600, three hearts would need 100 + 2 *
    /// 600 = 1300. Expects at least one heart.
    /// </summary>
    public int CalculateHeartRestoreTime(int hearts) => Global.CurrPowerRevTime + ((hearts - 1) * Common.PlayerEnergyRenewSeconds);

    void RemindOfHearts()
    {
        if (HeartsToRestore() is >= 1 and var hearts)
            Remind(HeartsBody, TimeSpan.FromSeconds(CalculateHeartRestoreTime(hearts)));
    }

    void RemindOfSlotMachine()
    {
        var now = Global.GetLocalTime();
        // One minute past the next midnight: at 22:30 the delay is 1 hour 31 minutes. It is
        // measured on the game's local time, and Remind adds it to the device's clock.
        Remind(LanguageManager.Instance.GetText(SlotMachineText), now.Date.AddDays(1).AddMinutes(1) - now);
    }

    void RemindOfAdPops()
    {
        // One reminder for each gift that still rests, so three at most.
        foreach (var left in AdPopRests())
            Remind(LanguageManager.Instance.GetText(AdPopText), TimeSpan.FromSeconds(left));
    }

    // Seconds until a map has each of its gifts again
    static IEnumerable<long> AdPopRests()
    {
        // The saved uses are reckoned in seconds here, whatever their getters are called, so the
        // current ticks are brought to seconds too.
        var now = Global.GetLocalTime().Ticks / TimeSpan.TicksPerSecond;
        double[] uses =
        [
            PlayerRuntimeData.GetDoubCityMapFirstPopAdsTickes(), PlayerRuntimeData.GetDoubCityMapSecondPopAdsTickes(), PlayerRuntimeData.GetDoubCityMapThirdPopAdsTickes(),
        ];
        // A gift used 600 seconds ago has 3600 - 600 = 3000 left; after 3600 seconds it is back
        // and drops out. Look notices a returned gift by this count getting smaller.
        return uses.Select(used => AdPopRestSeconds - (now - (long)used)).Where(static left => left > 0);
    }

    void Remind(string body, TimeSpan delay) => ScheduleNotification(Title, body, Clock.DeviceLocal + delay);
}
