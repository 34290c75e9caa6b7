/*
 * Lets the player look into the chest before it can be opened. While it is Idle a tap shows or
 * hides the board; once it is PreClick the board opens by itself in Init, and a tap closes it and
 * leaves the rest to the base class.
 */
namespace Tobrellan.Game;

/// <summary>The chest at the end of the main path. A board above it shows what it holds.</summary>
public class WestworldMapGiftBox : ActivityMapGiftBox
{
    // From the template
    public LimitBoardAni limitBoardAni = null!;
    public SceneObject contentObj = null!;
    public SceneObject itemObj = null!;

    bool isInitItem;

    public override void Init()
    {
        base.Init();
        itemObj.Shown = false;
        if (status == GiftBoxStatus.PreClick)
            ShowReward(false);
    }

    /// <summary>
    /// Works as a switch: a call while the board is open closes it.
    /// </summary>
    public void ShowReward(bool autoClose)
    {
        if (limitBoardAni.isOpened)
        {
            HideReward();
            return;
        }
        var gift = Gift();
        // The items are copied from the hidden itemObj once, so a gift that changes later is not
        // shown. An empty gift never opens the board.
        if (!isInitItem)
        {
            isInitItem = true;
            foreach (var (item, count) in gift)
            {
                var shown = itemObj.Copy(contentObj);
                shown.Shown = true;
                shown.Get<ActivityMapVipBubbleItem>()!.SetData(item, count, false, 0, 0);
            }
        }
        if (gift.Count > 0)
            limitBoardAni.DisplayBoard(autoClose);
    }

    public void HideReward() => limitBoardAni.CloseBoard(true);

    public override void OnClick()
    {
        if (status == GiftBoxStatus.Idle)
            ShowReward(true);
        if (status != GiftBoxStatus.PreClick)
            return;
        HideReward();
        base.OnClick();
    }
}
