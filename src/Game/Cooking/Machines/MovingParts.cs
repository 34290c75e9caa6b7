/*
 * Flips and lifts the pictures below a machine while it works, choosing them by the ending of
 * their sprite's name. The constructor records each one's place and size at rest, so it has to run
 * before anything moves them. Start loops tweens away from those values, and Stop puts them back.
 */
namespace Tobrellan.Game;

/// <summary>Blades, fillings and jars of a machine: they whirl and rattle while it works, and its glow and door are seen.</summary>
public sealed class MovingParts
{
    const float beat = 0.055f;   // seconds

    /// <summary>
    /// A blade only flips, a jar only rises by 0.02, and a filling does both.
    /// </summary>
    static readonly (string Ending, float Rise, bool Mirrors)[] ways = [("-blade", 0, true), ("-filling", 0.05f, true), ("-jar", 0.02f, false)];

    readonly List<(SceneObject Part, Vector3 At, Vector3 Size, float Rise, bool Mirrors)> parts = [];
    readonly SceneObject? fire;

    public MovingParts(SceneObject machine)
    {
        fire = machine.Child("Fire");
        var pictures = new List<SceneSprite>();
        machine.AllBelow(pictures);
        foreach (var picture in pictures)
        {
            foreach (var (ending, rise, mirrors) in ways)
            {
                if (picture.Sprite?.Name.EndsWith(ending, StringComparison.Ordinal) == true)
                    parts.Add((picture.Object, picture.Object.LocalPosition, picture.Object.LocalScale, rise, mirrors));
            }
        }
    }

    public void Start()
    {
        // Clears the tweens of an earlier Start, so that a second call neither stacks them nor
        // sets out from a part caught half-way.
        Stop();
        if (fire is not null)
            fire.Shown = true;
        foreach (var (part, at, size, rise, mirrors) in parts)
        {
            if (mirrors)
                part.ScaleXTo(-size.X, beat).Loops(backAndForth: true);
            if (rise > 0)
                part.MoveLocalYTo(at.Y + rise, beat * 0.7).Loops(backAndForth: true);
        }
    }

    public void Stop()
    {
        if (fire is not null)
            fire.Shown = false;
        foreach (var (part, at, size, _, _) in parts)
        {
            // Killed before the reset, or a running tween would move the part away again.
            Tweens.Kill(part);
            part.LocalPosition = at;
            part.LocalScale = size;
        }
    }
}
