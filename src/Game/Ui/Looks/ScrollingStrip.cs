namespace Tobrellan.Game;

/// <summary>A picture that repeats itself and runs to the left without end. Its box is two repeats wide and begins at the left edge.</summary>
public sealed class ScrollingStrip : Component
{
    public float Speed = 400;    // canvas units a second
    public float Repeat = 2731;
    public float Factor = 1;
    public bool Moving;

    float way;

    public override void OnFrame()
    {
        if (!Moving)
            return;
        way = (way + Speed * Factor * Clock.Delta) % Repeat;
        Object.Box!.Offset = Object.Box.Offset with { X = -way };
    }
}
