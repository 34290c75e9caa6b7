using System.Numerics;

namespace Tobrellan.Engine;

/// <summary>What one finger does to the UI, from its press to its release. Points are canvas units of the view.</summary>
public sealed class PointerData
{
    public int Touch { get; internal set; }

    public Vector2 PressPoint { get; internal set; }

    /// <summary>Where the finger is now; in a click, where it was released.</summary>
    public Vector2 Point { get; internal set; }

    /// <summary>How far it moved in this frame.</summary>
    public Vector2 Delta { get; internal set; }

    /// <summary>What lay on top under the finger at the press.</summary>
    public SceneObject? Hit { get; internal set; }

    public bool Dragging { get; internal set; }

    internal SceneObject? Pressed;      // waits for its release
    internal SceneObject? Clicked;      // takes the click, if it comes
    internal SceneObject? Dragged;
}
