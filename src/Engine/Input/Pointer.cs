using System.Numerics;

namespace Tobrellan.Engine;

/// <summary>The mouse, or the finger that touched first.</summary>
public static class Pointer
{
    const float AxisPerUnit = 0.05f;

    static int? finger;

    public static Vector2 Position { get; internal set; }

    public static bool Held { get; private set; }

    /// <summary>True in the frame of the press.</summary>
    public static bool WentDown { get; private set; }

    /// <summary>True in the frame of the release.</summary>
    public static bool WentUp { get; private set; }

    /// <summary>How far it moved in this frame, in twentieths of a canvas unit.</summary>
    public static Vector2 Axis { get; private set; }

    internal static void Follow(Vector2 before)
    {
        WentDown = WentUp = false;
        if (finger is { } id && Touches.Find(id) is >= 0 and var place)
        {
            var touch = Touches.All[place];
            Position = touch.Position;
            if (touch.Phase == TouchPhase.Ended)
            {
                (finger, Held, WentUp) = (null, false, true);
            }
        }
        else if (FirstNew() is { } began)
        {
            (finger, Held, WentDown) = (began.Id, true, true);
            Position = before = began.Position;
        }
        Axis = (Position - before) * AxisPerUnit;
    }

    internal static void Reset()
    {
        finger = null;
        Position = Axis = Vector2.Zero;
        Held = WentDown = WentUp = false;
    }

    static Touch? FirstNew()
    {
        foreach (var touch in Touches.All)
        {
            if (touch.Phase == TouchPhase.Began && !Wheel.Owns(touch.Id))
                return touch;
        }
        return null;
    }
}
