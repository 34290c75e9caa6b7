/*
 * Moves the scenery of a city map, choosing the movement by the start of each object's name. On
 * the first frame Wake sorts the children of "Decorations": clouds and gulls go into lists that
 * OnFrame drifts along, while boats, buoys and the like get tweens that run by themselves. The
 * children of "Waves" are kept with their resting place and size, from which Swell works out each
 * frame anew. A renamed object that fits no prefix stands still.
 */
namespace Tobrellan.Game;

/// <summary>What lives on a city's map by itself: clouds cross it, gulls glide, boats rock, and the waves come and go.</summary>
public sealed class MapLife : Component
{
    const float CloudSpeed = 12;
    const float CloudWidth = 700;
    const float GullSpeed = 70;
    const double SwellSeconds = 4.4;
    const float FlapSeconds = 0.12f;

    /// <summary>
    /// The order makes one wing beat. Index 1 must stay the flat wing, as OnFrame uses it for
    /// gliding.
    /// </summary>
    static readonly string[] flaps = ["gull-up", "gull-flat", "gull-down", "gull-flat"];

    readonly List<SceneObject> clouds = [];
    readonly List<SceneSprite> gulls = [];
    readonly List<(SceneObject Wave, Vector3 Place, Vector3 Size)> waves = [];
    readonly Sprite?[] wings = new Sprite?[flaps.Length];

    // Degrees to each side, units upwards, seconds for one way.
    static readonly (string Name, float Lean, float Rise, float Seconds)[] swings =
    [
        ("boat-", 2, 3, 1.5f),
        ("buoy", 5, 4, 1.1f),
        ("pic:1f9a2", 1.5f, 3, 1.7f),
        ("balloon", 3, 26, 3.2f),
    ];

    public override void OnFirstFrame()
    {
        for (var i = 0; i < flaps.Length; i++)
            wings[i] = Assets.Load<Sprite>("art/map/" + flaps[i]);
        if (Child("Decorations") is { } things)
        {
            for (var i = 0; i < things.Count; i++)
                Wake(things[i], i);
        }
        var sea = Child("Waves");
        // Without "Waves" the count is null, the comparison is false and the loop doesn't run.
        for (var i = 0; i < sea?.Count; i++)
            waves.Add((sea[i], sea[i].LocalPosition, sea[i].LocalScale));
    }

    public override void OnFrame()
    {
        Swell();
        foreach (var cloud in clouds)
            Drift(cloud, CloudSpeed);
        for (var i = 0; i < gulls.Count; i++)
        {
            Drift(gulls[i].Object, GullSpeed + 9 * i);
            // Each gull is 1.7 seconds ahead of the one before, so they don't flap together.
            var time = Clock.Now + i * 1.7;
            // At time 0.5 the bird flaps: 0.5 / 0.12 is 4, and 4 % 4 gives wing 0. At time 2 it is
            // past 1.2 and holds wing 1.
            var step = time % 3.2 < 1.2 ? (int)(time / FlapSeconds) % flaps.Length : 1;    // a few strokes, then it glides
            gulls[i].Sprite = wings[step];
        }
    }

    void Wake(SceneObject thing, int index)
    {
        if (thing.Name.StartsWith("cloud-", StringComparison.Ordinal))
        {
            clouds.Add(thing);
            return;
        }
        if (thing.Name.StartsWith("gull-", StringComparison.Ordinal))
        {
            if (thing.Get<SceneSprite>() is { } gull)
                gulls.Add(gull);
            return;
        }
        // The first prefix that fits decides, and the return ends the search.
        foreach (var (name, lean, rise, seconds) in swings)
        {
            if (!thing.Name.StartsWith(name, StringComparison.Ordinal))
                continue;
            var turn = thing.LocalAngles.Z;
            // Index 3 makes a boat's 1.5 seconds 1.77; index 7 starts again at 1.5.
            var pace = seconds * (1 + index % 7 * 0.06f);       // neighbours out of step
            // The swing is added to the angle the object was placed with: a boat set at 10 degrees
            // moves between 8 and 12.
            Tweens.Value(-lean, lean, pace, angle => thing.LocalAngles = new Vector3(0, 0, turn + angle)).Owner(thing).Ease(Ease.InOutSine).Loops(0, backAndForth: true);
            if (rise > 0)
                thing.MoveLocalTo(thing.LocalPosition + new Vector3(0, rise, 0), pace * 1.3f).Ease(Ease.InOutSine).Loops(0, backAndForth: true);
            return;
        }
    }

    // It runs across the sea from the south-west.
    void Swell()
    {
        foreach (var (wave, place, size) in waves)
        {
            // The clock is cut to one swell before it becomes a float, which keeps it precise, and
            // sine joins up at the cut. The place shifts the phase, so neighbouring waves follow
            // each other.
            var (sin, cos) = MathF.SinCos((float)(Clock.Now % SwellSeconds / SwellSeconds * Math.Tau) - (place.X + 2 * place.Y) / 170);
            // Reckoned from the stored place and size, not the current ones, or the offsets would
            // add up frame by frame. The height runs from 0.45 to 1.15 of its own.
            wave.LocalPosition = place + new Vector3(9 * cos, 4 * sin, 0);
            wave.LocalScale = size with { Y = size.Y * (0.8f + 0.35f * sin) };
        }
    }

    // Out on the right, in again on the left.
    void Drift(SceneObject thing, float speed)
    {
        // The map's own object must have a Box, since its width sets where things turn up again.
        var (place, width) = (thing.LocalPosition, Object.Box!.Size.X);
        place.X += speed * Clock.Delta;
        // With a width of 2000, a thing passing 1700 is set back by 3400 to about -1700.
        // Subtracting keeps any overshoot, so the spacing holds.
        if (place.X > width / 2 + CloudWidth)
            place.X -= width + 2 * CloudWidth;
        thing.LocalPosition = place;
    }
}
