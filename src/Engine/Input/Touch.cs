using System.Numerics;

namespace Tobrellan.Engine;

public enum TouchPhase
{
    Began,
    Moved,
    Still,
    Ended,
}

/// <summary>A finger, or the mouse with its button held, in this frame. Points are canvas units from the lower left corner.</summary>
public readonly record struct Touch(int Id, Vector2 Position, Vector2 Delta, TouchPhase Phase);
