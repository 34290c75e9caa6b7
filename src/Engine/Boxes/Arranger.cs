namespace Tobrellan.Engine;

/// <summary>Sets the size or the place of boxes. Each axis on its own, x first: the height of a text hangs on its width.</summary>
public abstract class Arranger : Component
{
    /// <summary>Called from the bottom up.</summary>
    internal abstract void Measure(int axis);

    public override void OnShow()
    {
        Object.Box!.Arrangers++;
        Layout.Changed(Object);
    }

    public override void OnHide()
    {
        Object.Box!.Arrangers--;
        Layout.Changed(Object);
    }

    public override void OnCreate()
    {
        if (Object.Box is null)
            Object.Add<Box>();
    }

    protected void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        Layout.Changed(Object);
    }
}

/// <summary>What an object asks for on one axis.</summary>
readonly record struct Wish(float Min, float Preferred, float Grow);
