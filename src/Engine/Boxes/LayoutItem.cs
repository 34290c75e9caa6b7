namespace Tobrellan.Engine;

/// <summary>Tells the row, column or fitted box around it how large this object wants to be. Below zero: as its picture, text or rows say.</summary>
public sealed class LayoutItem : Component
{
    bool ignored;
    float minWidth = -1, minHeight = -1;
    float preferredWidth = -1, preferredHeight = -1;
    float growX = -1, growY = -1;

    /// <summary>Stands where it stands; the others close up.</summary>
    public bool Ignored
    {
        get => ignored;
        set
        {
            ignored = value;
            Layout.Changed(Object);
        }
    }

    public float MinWidth { get => minWidth; set => Set(ref minWidth, value); }

    public float MinHeight { get => minHeight; set => Set(ref minHeight, value); }

    public float PreferredWidth { get => preferredWidth; set => Set(ref preferredWidth, value); }

    public float PreferredHeight { get => preferredHeight; set => Set(ref preferredHeight, value); }

    /// <summary>Its share of the room that is left over.</summary>
    public float GrowX { get => growX; set => Set(ref growX, value); }

    public float GrowY { get => growY; set => Set(ref growY, value); }

    public override void OnShow() => Layout.Changed(Object);

    public override void OnHide() => Layout.Changed(Object);

    void Set(ref float field, float value)
    {
        if (field == value)
            return;
        field = value;
        Layout.Changed(Object);
    }
}
