namespace Tobrellan.Game;

// A new device takes a while to arrive; then it waits to be unpacked.
public partial class UpgradableObject
{
    SceneObject deliveryNode = null!;
    SceneObject installNode = null!;
    Label leftTimeText = null!;
    Tween? leftTimeTweener;
    int leftSec = -1;   // -1 nothing ordered, 0 it is here

    public void ReFreshUI()
    {
        leftSec = PlayerRuntimeData.GetSingleRestaurantSlotIsDeliveryLeftSec(TableID);
        var isOpen = ItemLevel != MaxLevel;
        price.Object.Shown = isOpen && (leftSec < 0 || IsLocked);
        deliveryNode.Shown = isOpen && leftSec > 0;
        installNode.Shown = isOpen && leftSec == 0;
        if (leftSec > 0)
            RefreshDeliveryNode();
    }

    public void RefreshDeliveryNode()
    {
        leftTimeTweener?.Kill();
        RefreshsLeftTime(leftSec);
        leftTimeTweener = CDoTween.Common.OneSecondUpdate(leftSec, 0, leftTimeText.Object, RefreshsLeftTime);
    }

    public void RefreshsLeftTime(double sec)
    {
        leftTimeText.Text = CommonDefine.Common.GetActivityRemainTimeTxt((int)Math.Max(0, sec));
        if (sec > 0)
            return;
        leftTimeTweener?.Kill();
        leftSec = 0;
        deliveryNode.Shown = false;
        installNode.Shown = true;
    }
}
