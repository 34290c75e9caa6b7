namespace Tobrellan.Game;

/// <summary>A reel of the slot machine: two equal strips of nine symbols, which follow each other upwards behind a window.</summary>
public sealed class SlotReel : Component
{
    public const int Symbols = 9;

    const int contCycle = 6;
    const float contIconHeight = 190, contEdgeHeight = 40, contIconCenter = 95;
    const float contInitSpeed = 20, contIncSpeed = 800, TopSpeed = 420;
    const float IdleSpeed = 50, IdleGain = 100;
    const float Pitch = 231, FirstCentre = 90, StripHeight = Symbols * Pitch;
    const float StepsASecond = 30;   // speeds are units a step, whatever the screen's rate

    public SceneObject turnparent = null!, turn1 = null!, turn2 = null!;
    public float currentSpeed;

    /// <summary>The symbol in the middle of the window, from 1.</summary>
    public int Symbol => (int)MathF.Round(Within(turn1.Box!.Offset.Y - FirstCentre, StripHeight) / Pitch) % Symbols + 1;

    float HalfWindow => turnparent.Box!.Size.Y / 2;

    static float Steps => Clock.Delta * StepsASecond;

    /// <summary>At rest, with so much of its strip turned past.</summary>
    public void Reset(float turned)
    {
        currentSpeed = 0;
        Place(HalfWindow + turned);
    }

    public IEnumerator<Wait> Idle(double delay)
    {
        yield return Wait.Seconds(delay);
        while (true)
        {
            currentSpeed = Math.Min(IdleSpeed, currentSpeed + IdleGain * Clock.Delta);
            Move(currentSpeed * Steps);
            yield return Wait.Frame;
        }
    }

    /// <summary>Speeds up, slows down, and snaps onto the symbol.</summary>
    public IEnumerator<Wait> RunTo(int symbol)
    {
        var distance = contCycle * StripHeight + (contIconHeight + contEdgeHeight) * (symbol - 1) + contIconCenter - turn1.Box!.Offset.Y;
        var start = Math.Max(currentSpeed, contInitSpeed);
        for (var left = distance; left > 0;)
        {
            var done = 1 - left / distance;
            var speed = Math.Min(TopSpeed, done <= 0.5f ? contIncSpeed * done + start : contIncSpeed * (1 - done) + contInitSpeed);
            var step = Math.Min(left, speed * Steps);
            left -= step;
            Move(step);
            yield return Wait.Frame;
        }
        currentSpeed = 0;
        Place(FirstCentre + Pitch * (symbol - 1));
    }

    void Move(float step) => Place(turn1.Box!.Offset.Y + step);

    // The first strip always reaches the window's upper edge, and the second hangs below it.
    void Place(float top)
    {
        top = HalfWindow + Within(top - HalfWindow, StripHeight);
        turn1.Box!.Offset = new Vector2(0, top);
        turn2.Box!.Offset = new Vector2(0, top - StripHeight);
    }

    static float Within(float value, float length) => value - length * MathF.Floor(value / length);
}
