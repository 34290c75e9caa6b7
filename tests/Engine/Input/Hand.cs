using System.Numerics;
using Tobrellan.Engine;

namespace Tobrellan.Tests.Engine.Inputs;

/// <summary>Pushes what a player's hand does. Points are canvas units from the lower left corner.</summary>
static class Hand
{
    public static void Down(float x, float y, int finger = 0) => Push(InputKind.TouchDown, x, y, finger);

    public static void Move(float x, float y, int finger = 0) => Push(InputKind.TouchMove, x, y, finger);

    public static void Up(float x, float y, int finger = 0) => Push(InputKind.TouchUp, x, y, finger);

    public static void Wheel(float notches) => Input.Push(new InputEvent(InputKind.Wheel) { Notches = notches });

    /// <summary>Down in one frame, up in the next.</summary>
    public static void Tap(float x, float y)
    {
        Down(x, y);
        Loop.Frame(1 / 60.0);
        Up(x, y);
        Loop.Frame(1 / 60.0);
    }

    static void Push(InputKind kind, float x, float y, int finger) =>
        Input.Push(new InputEvent(kind) { Touch = finger, Point = new Vector2(x, y) });
}
