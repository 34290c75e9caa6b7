namespace Tobrellan.Engine;

/// <summary>Gives its box the size that its text, picture or rows would like.</summary>
public sealed class Fit : Arranger
{
    bool width, height;

    public bool Width { get => width; set => Set(ref width, value); }

    public bool Height { get => height; set => Set(ref height, value); }

    internal override void Measure(int axis)
    {
        if (axis == 0 ? !width : !height)
            return;
        var size = Object.Box!.Size;
        size[axis] = Layout.WishOf(Object, axis).Preferred;
        Object.Box.Size = size;
    }
}
