namespace Tobrellan.Game;

// A new device takes a while to arrive; then it waits to be unpacked.
public partial class UpgradableObject
{
    SceneObject deliveryNode = null!;
    SceneObject installNode = null!;
    Countdown leftTimeText = null!;
    int leftSec = -1;   // -1 nothing ordered, 0 it is here

    /// <summary>Its next level is paid, and on its way or waiting in its box.</summary>
    public bool IsOrdered => leftSec >= 0;

    SceneObject upgradeNode => ItemInfoImg.Object;

    public void ReFreshUI()
    {
        leftTimeText.Stop();
        leftSec = PlayerRuntimeData.GetSingleRestaurantSlotIsDeliveryLeftSec(TableID);
        var isOpen = ItemLevel != MaxLevel;
        upgradeNode.Shown = isOpen && leftSec < 0;
        deliveryNode.Shown = isOpen && leftSec > 0;
        installNode.Shown = isOpen && leftSec == 0;
        if (deliveryNode.Shown)
            RefreshDeliveryNode();
    }

    public void RefreshDeliveryNode() => Wares.CountDown(leftTimeText, leftSec, RefreshsLeftTime);

    public void RefreshsLeftTime(double sec)
    {
        if (sec > 0)
            return;
        leftSec = 0;
        deliveryNode.Shown = false;
        installNode.Shown = true;
    }
}
