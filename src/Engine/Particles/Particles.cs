using System.Numerics;
using SkiaSharp;

namespace Tobrellan.Engine;

/// <summary>
/// Steam, sparks, stars, confetti: many small copies of one sprite. Lengths are canvas units. Everything can be changed while it plays.
/// On UI objects it lies in the order of its canvas, unless it has a layer or order of its own.
/// </summary>
public sealed partial class Particles : SceneVisual, IMoving
{
    // Looks have a chance of their own and never change the game's results.
    static readonly Dice dice = Rand.New(20);

    /// <summary>The picture; without one, a soft round dot.</summary>
    public Sprite? Sprite { get; set; }

    /// <summary>Starts at every showing.</summary>
    public bool Auto { get; set; } = true;

    public bool Loop { get; set; } = true;

    /// <summary>Begins as if it had been playing for a while.</summary>
    public bool Prewarm { get; set; }

    /// <summary>Seconds of one round: bursts come at its start, and without a loop it is the only one.</summary>
    public float Length { get; set; } = 1;

    /// <summary>So many a second.</summary>
    public float Rate { get; set; } = 10;

    /// <summary>So many for every 100 canvas units that the object moves.</summary>
    public float RateByDistance { get; set; }

    /// <summary>So many at once at the start of every round.</summary>
    public Between Burst { get; set; }

    /// <summary>Seconds that each one lives.</summary>
    public Between Lifetime { get; set; } = 1;

    public Between Size { get; set; } = 40;

    /// <summary>Times its size at the end of its life.</summary>
    public float Growth { get; set; } = 1;

    public Between Speed { get; set; } = 100;

    /// <summary>Where they fly: degrees, counterclockwise from the right.</summary>
    public float Direction { get; set; } = 90;

    /// <summary>How far they spread from that direction: 360 is to all sides.</summary>
    public float Cone { get; set; } = 30;

    /// <summary>They begin anywhere within this distance.</summary>
    public float Radius { get; set; }

    /// <summary>What their speed gains each second: "0 -900" lets them fall.</summary>
    public Vector2 Pull { get; set; }

    /// <summary>Degrees at the start.</summary>
    public Between Turn { get; set; }

    /// <summary>Degrees a second.</summary>
    public Between Spin { get; set; }

    /// <summary>They stay where they came up while the object moves on.</summary>
    public bool StaysBehind { get; set; }

    /// <summary>Adds its light to what is below: for sparks and glows.</summary>
    public bool Glow { get; set; }

    /// <summary>How fast its time runs.</summary>
    public float PlaybackSpeed { get; set; } = 1;

    /// <summary>It sends out new ones, or some still live.</summary>
    public bool Playing => sending || live > 0;

    Component IMoving.Owner => this;

    public override void OnShow()
    {
        if (Auto)
            Start();
        else if (Playing)
            Motion.Add(this);
    }

    public override void OnHide()
    {
        if (!Gone && !Object.ShownInTree)
            Clear();
    }

    /// <summary>Starts, with all particles below it. What already sends goes on.</summary>
    public void Play()
    {
        if (!sending)
            Start();
        EachBelow(static below => below.Play());
    }

    /// <summary>Sends no more, with all particles below it. Live ones fade out in their time.</summary>
    public void Stop()
    {
        sending = false;
        EachBelow(static below => below.Stop());
    }

    /// <summary>Removes the live ones at once, here and below.</summary>
    public void Clear()
    {
        live = 0;
        EachBelow(static below => below.Clear());
    }

    void EachBelow(Action<Particles> act)
    {
        for (var i = 0; i < Object.Count; i++)
            Each(Object[i], act);
    }

    static void Each(SceneObject place, Action<Particles> act)
    {
        if (place.Get<Particles>() is { } found)
        {
            act(found);
            return;
        }
        for (var i = 0; i < place.Count; i++)
            Each(place[i], act);
    }

    internal override bool FollowsCanvas => Object.Box is not null && !HasOwnSorting;

    protected internal override SKRect Bounds => SKRect.Create(-Radius * Unit - 1, -Radius * Unit - 1, 2 * Radius * Unit + 2, 2 * Radius * Unit + 2);

    float Unit => Object.Box is null ? 1 / Screen.PerUnit : 1;
}
