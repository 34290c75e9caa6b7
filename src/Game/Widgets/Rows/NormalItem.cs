namespace Tobrellan.Game;

/// <summary>An icon with its number.</summary>
public partial class NormalItem : Component
{
    // From the template
    public Image ItemIcon = null!;
    public Label ItemCount = null!;

    public int PropID;
    public int Count;

    public void FillInfo(int PropID, int Count, bool imgSetNativeSize)
    {
        (this.PropID, this.Count) = (PropID, Count);
        ItemIcon.Sprite = PropIcon.ById(PropID, PlayerRuntimeData.CanSelectWorld());
        ItemCount.Text = $"x{Count}";
        if (imgSetNativeSize)
            ItemIcon.NativeSize();
        ItemIcon.Object.LocalScale = Vector3.One;
    }
}
