/*
 * Moves the flags, clouds, ripples and wash that YachtFloorMaker has hung into its lists. OnCreate
 * loads the flag pictures and remembers where the wash rests, so the lists and Wash must be filled
 * before. OnFrame then computes each place afresh from the clock and the index, so nothing adds up
 * or drifts between frames.
 */
namespace Tobrellan.Game;

/// <summary>The wind and the sea around the yacht: flags wave, clouds and ripples pass, and the water washes along the hull.</summary>
public sealed class YachtWeather : Component
{
    public const int CloudCount = 9, RippleCount = 70;

    const int FlagPictures = 10;
    const float FlagSeconds = 0.9f, SwellSeconds = 5;
    const float Left = -63, Width = 126;
    const float Horizon = 15.2f, SeaDepth = 44, SkyHeight = 13;
    const float Scatter = 0.618f;   // steps of this size never fall into rows

    public List<SceneSprite> Flags = [];
    public List<SceneObject> Clouds = [];
    public List<SceneSprite> Ripples = [];
    public SceneObject Wash = null!;

    Sprite?[][] cloths = [];
    Vector3 waterline;

    public override void OnCreate()
    {
        waterline = Wash.LocalPosition;
        cloths = [.. Flags.Select(static flag => Enumerable.Range(0, FlagPictures).Select(i => Assets.Load<Sprite>($"art/yacht/ship/flag-{flag.Name}-{i}")).ToArray())];
        for (var i = 0; i < Clouds.Count; i++)
            Clouds[i].LocalScale = new Vector3(0.6f + 0.6f * Share(i));
    }

    public override void OnFrame()
    {
        // The remainder keeps the float fine enough for smooth motion. 36000 seconds hold 40000
        // rounds of the flags and 7200 swells, so both run on without a jump when it starts over.
        var time = (float)(Clock.Now % 36000);
        // Each flag is three pictures ahead of the one before, so that they do not wave in step.
        for (var i = 0; i < Flags.Count; i++)
            Flags[i].Sprite = cloths[i][((int)(time / FlagSeconds * FlagPictures) + 3 * i) % FlagPictures];
        for (var i = 0; i < Clouds.Count; i++)
            Clouds[i].LocalPosition = new Vector3(Passing(i / (float)CloudCount, time * (0.15f + 0.25f * Share(i))), Horizon + 3 + SkyHeight * Share(i), 0);
        for (var i = 0; i < Ripples.Count; i++)
            Roll(Ripples[i].Object, i, time);
        var (sin, cos) = MathF.SinCos(time / SwellSeconds * MathF.Tau);
        Wash.LocalPosition = waterline + new Vector3(0.6f * cos, 0.12f * sin + 0.08f, 0);
    }

    // Near the horizon they are small, slow and close together.
    static void Roll(SceneObject ripple, int index, float time)
    {
        // Runs from 1/70 to 1. Halfway, the square puts a ripple at 15.2 - 44 * 0.25 = 4.2; the
        // last one lies at -28.8.
        var near = (index + 1f) / RippleCount;
        var size = 0.35f + near;
        ripple.LocalPosition = new Vector3(Passing(Share(index), time * 0.5f * size), Horizon - SeaDepth * near * near, 0);
        ripple.LocalScale = new Vector3(size, size * (0.7f + 0.5f * MathF.Sin(time * 1.6f + index)), 1);
    }

    static float Share(int index) => index * Scatter % 1;

    /// <summary>
    /// Wraps from the right edge to the left: start 0.5 and way 100 give 163 % 126 = 37, so x is
    /// -26. The way must not be negative, as % would keep its sign.
    /// </summary>
    static float Passing(float start, float way) => Left + (start * Width + way) % Width;
}
