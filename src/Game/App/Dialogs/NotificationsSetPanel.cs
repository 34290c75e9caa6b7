/*
 * Describes the kind of reminder named by "NotificationIndex" and, if the player agrees, notes
 * this in Prefs and adds the reminder. Fill sets the index on opening, and the button reads it
 * when pressed, so the wiring done once in Init serves every kind.
 */
using Tobrellan.Game.CommonDefine;
using Tobrellan.Game.GameNotifications;

namespace Tobrellan.Game;

/// <summary>Asks whether the player wants a kind of reminder.</summary>
public class NotificationsSetPanel : TopPanel
{
    public Label NotificationDes = null!;
    public Button SureBtn = null!, CanleBtn = null!;
    public int NotificationIndex;

    public override void Init()
    {
        base.Init();
        SureBtn.Click.Add(() => AddNotification(NotificationIndex));
        CanleBtn.Click.Add(Close);
    }

    protected override void Fill()
    {
        // A missing value or one that is no int counts as 0.
        NotificationIndex = mParam?.GetParam("NotificationIndex") as int? ?? 0;
        NotificationDes.Text = GetNotificationDesByIndex(NotificationIndex);
    }

    /// <summary>
    /// Kinds without a text of their own give an empty one.
    /// </summary>
    public static string GetNotificationDesByIndex(int index) => (GameNotificationType)index switch
    {
        GameNotificationType.GNT_SlotMachine => Words.Of(300075),
        GameNotificationType.GNT_Advertising => Words.Of(300076),
        _ => "",
    };

    public void AddNotification(int type)
    {
        // The consent is stored even if there is no NotificationManager to add the reminder now.
        Prefs.Set(Common.NotificationKey((GameNotificationType)type), 1);
        Global.NotificationManager?.AddNotificationByIndex(type);
        Close();
    }
}
