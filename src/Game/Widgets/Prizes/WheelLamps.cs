namespace Tobrellan.Game;

public enum LampPlay
{
    Off,
    Neighbours,   // every other one, in turn
    Halves,       // one half of the rim, then the other
    Chase,        // one after another
    Blink,        // all together
}

/// <summary>The bulbs around a rim. They are made from the first one.</summary>
public sealed class WheelLamps : Component
{
    const float FlashSeconds = 0.25f;

    // From the template
    public SceneObject Bulb = null!;   // its child "On" is lit
    public int Count = 16;
    public float Radius = 488;

    readonly List<Image> lit = [];
    LampPlay play = LampPlay.Neighbours;
    double beat = 0.4, time;

    public override void OnCreate()
    {
        for (var i = 0; i < Count; i++)
        {
            var bulb = Bulb.Copy(Object);
            var angle = MathF.Tau * i / Count;
            bulb.LocalPosition = new Vector3(MathF.Sin(angle) * Radius, MathF.Cos(angle) * Radius, 0);
            bulb.Shown = true;
            lit.Add(bulb.Child("On")!.Get<Image>()!);
        }
        Bulb.Shown = false;
    }

    /// <summary>A beat is the time of one change, in a chase from bulb to bulb.</summary>
    public void Play(LampPlay play, double beat = 0)
    {
        (this.play, time) = (play, 0);
        this.beat = beat > 0 ? beat : play switch { LampPlay.Chase => 0.05, LampPlay.Blink => 0.3, _ => 0.4 };
    }

    public override void OnFrame()
    {
        time += Clock.RealDelta;
        for (var i = 0; i < lit.Count; i++)
            lit[i].Alpha = BrightnessOf(i);
    }

    float BrightnessOf(int bulb) => play switch
    {
        LampPlay.Neighbours => Swing(bulb % 2),
        LampPlay.Halves => Swing(bulb < Count / 2 ? 0 : 1),
        LampPlay.Blink => Swing(0),
        LampPlay.Chase => Flash(bulb),
        _ => 0,
    };

    // Up in one beat and down in the next
    float Swing(int late)
    {
        var part = (time / beat + late) % 2;
        return (float)(part < 1 ? part : 2 - part);
    }

    float Flash(int bulb)
    {
        var round = Count * beat;
        var since = (time - bulb * beat) % round;
        if (since < 0)
            since += round;
        return (float)Math.Max(0, 1 - Math.Abs(since - FlashSeconds) / FlashSeconds);
    }
}
