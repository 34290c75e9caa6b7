namespace Tobrellan.Game;

/// <summary>Keeps a sign on the map from under the counters: it sinks over its house, and fades when that leaves the view too.</summary>
public class BelowTopBar : Component
{
    const float BarHeight = 150;   // of the view
    const float MostSinking = 240, FadingWay = 60;   // of the map

    Vector2 rest;
    float sunk;

    public override void OnFirstFrame() => rest = Object.Box!.Offset;

    public override void OnLateFrame()
    {
        var box = Object.Box!;
        var top = Camera.Main.ToScreen(Object.ToWorldPoint(new(0, box.High.Y, 0))).Y;
        var unit = Camera.Main.ToScreen(Object.Parent!.ToWorldPoint(Vector3.UnitY)).Y - Camera.Main.ToScreen(Object.Parent.Position).Y;
        if (unit <= 0)
            return;
        var wanted = Math.Clamp(sunk + ((top - Screen.Height + BarHeight) / unit), 0, MostSinking + FadingWay);
        if (MathF.Abs(wanted - sunk) < 0.1f)
            return;
        sunk = wanted;
        box.Offset = rest - new Vector2(0, sunk);
        var fader = Get<Fader>()!;
        fader.Alpha = Math.Clamp((MostSinking + FadingWay - sunk) / FadingWay, 0, 1);
        fader.TakesTaps = fader.Alpha > 0.5f;
    }
}
