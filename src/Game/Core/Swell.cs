namespace Tobrellan.Game;

/// <summary>Moves a thing with the sea: it slides along, rises and sinks, and rolls.</summary>
public sealed class Swell : Component
{
    /// <summary>Canvas units a second to the right; after <see cref="Repeat"/> of them it starts again.</summary>
    public float Slide;
    public float Repeat;

    /// <summary>Canvas units up and down, degrees to and fro, and the seconds that one swing takes.</summary>
    public float Rise, Roll;
    public float Seconds = 4;

    Vector3 rest;

    public override void OnFirstFrame() => rest = Object.LocalPosition;

    public override void OnFrame()
    {
        var swing = (float)Math.Sin(Clock.Now / Seconds * Math.Tau);
        var way = Repeat == 0 ? 0 : (float)(Clock.Now * Slide % Repeat);
        Object.LocalPosition = rest + new Vector3(way, Rise * swing, 0) / Screen.PerUnit;
        Object.LocalAngles = new Vector3(0, 0, Roll * swing);
    }
}
