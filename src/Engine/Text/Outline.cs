using System.Numerics;

namespace Tobrellan.Engine;

/// <summary>What draws its text anew when it changes.</summary>
public abstract class TextLook : Component
{
    Color color = Color.Black;
    Vector2 offset;

    public Color Color { get => color; set => Set(ref color, value); }

    /// <summary>In canvas units, y up.</summary>
    public Vector2 Offset { get => offset; set => Set(ref offset, value); }

    public override void OnCreate() => Changed();

    protected override void OnEnabledChanged() => Changed();

    protected void Set<T>(ref T field, T value) where T : IEquatable<T>
    {
        if (field.Equals(value))
            return;
        field = value;
        Changed();
    }

    void Changed() => Object?.Get<Label>()?.LookChanged();
}

/// <summary>
/// A line around the letters. Without an <see cref="TextLook.Offset"/> it is the thick one of titles and numbers, with a drop
/// below; with one it reaches as far as the offset, on all sides.
/// </summary>
public sealed class Outline : TextLook
{
    float width = 0.17f;
    float drop = 0.07f;

    /// <summary>The thickness of the stroke that lies under the letters, as a part of the text size.</summary>
    public float Width { get => width; set => Set(ref width, value); }

    /// <summary>How far the outline is drawn down once more, as a part of the text size.</summary>
    public float Drop { get => drop; set => Set(ref drop, value); }
}

/// <summary>The letters and their outline once more, beneath them. A text has up to two.</summary>
public sealed class Shadow : TextLook;
