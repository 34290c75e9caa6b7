/*
 * Shows one attachment as an icon and an amount such as x5; Setup also makes it visible, so that
 * an item hidden earlier can be used again.
 */
namespace Tobrellan.Game;

/// <summary>Something that came with a mail.</summary>
public partial class MailBoxItem : Component
{
    // From the template
    public Image itemImg = null!;
    public Label itemTxt = null!;

    public void Setup(string itemID, int itemCount)
    {
        Refresh(itemID, itemCount);
        Object.Shown = true;
    }

    public void Refresh(string itemID, int itemCount)
    {
        itemImg.Sprite = PropIcon.InUse(GiftContents.Number(itemID), PlayerRuntimeData.CanSelectWorld());
        itemTxt.Text = $"x{itemCount}";
    }
}
