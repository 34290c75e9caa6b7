using System.Numerics;

namespace Tobrellan.Engine;

public enum InputKind
{
    TouchDown,
    TouchMove,
    TouchUp,
    TouchLost,
    Wheel,
    KeyDown,
    KeyUp,
    Text,
}

/// <summary>One thing that the player's hands did. Points are canvas units from the lower left corner of the view.</summary>
public readonly record struct InputEvent(InputKind Kind)
{
    /// <summary>Which finger. The mouse is 0.</summary>
    public int Touch { get; init; }

    public Vector2 Point { get; init; }

    /// <summary>Notches of the wheel, up is positive.</summary>
    public float Notches { get; init; }

    public Key Key { get; init; }

    public string? Text { get; init; }
}
