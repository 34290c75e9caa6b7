namespace Tobrellan.Game;

/// <summary>An icon with its number.</summary>
public partial class NormalItem : Component
{
    // From the template
    public Image ItemIcon = null!;
    public Label ItemCount = null!;

    public int PropID;
    public int Count;

    /// <param name="goldCity">0: gold is a gift to the newest city.</param>
    public void FillInfo(int PropID, int Count, bool imgSetNativeSize, int goldCity = 0)
    {
        (this.PropID, this.Count) = (PropID, Count);
        ItemIcon.Sprite = PropIcon.ById(PropID, goldCity > 0 ? goldCity : PropIcon.GoldCity);
        ItemCount.Text = $"x{Count}";
        if (imgSetNativeSize)
            ItemIcon.NativeSize();
        ItemIcon.Object.LocalScale = Vector3.One;
    }
}
