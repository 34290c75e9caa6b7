namespace Tobrellan.Game;

/// <summary>Moves a thing with sea and sky: it slides along, rises and sinks, rolls or turns.</summary>
public sealed class Swell : Component
{
    /// <summary>Canvas units a second to the right; after <see cref="Repeat"/> of them it starts again.</summary>
    public float Slide;
    public float Repeat;

    /// <summary>How far it has slid when the scene begins.</summary>
    public float Begin;

    /// <summary>Canvas units up and down, degrees to and fro, and the seconds that one swing takes.</summary>
    public float Rise, Roll;
    public float Seconds = 4;

    /// <summary>A part of a swing that it is ahead of the others.</summary>
    public float Phase;

    /// <summary>Degrees a second, all the way round.</summary>
    public float Spin;

    Vector3 rest;

    public override void OnFirstFrame() => rest = Object.LocalPosition;

    public override void OnFrame()
    {
        var swing = (float)Math.Sin((Clock.Now / Seconds + Phase) * Math.Tau);
        var way = Repeat == 0 ? 0 : (float)((Begin + Clock.Now * Slide) % Repeat);
        Object.LocalPosition = rest + new Vector3(way, Rise * swing, 0) / Screen.PerUnit;
        Object.LocalAngles = new Vector3(0, 0, Roll * swing + (float)(Clock.Now * Spin % 360));
    }
}
