using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Tobrellan.Engine;

/// <summary>Draws what the cameras see.</summary>
static class Picture
{
    static readonly Pen pen = new();
    static readonly ConditionalWeakTable<Visual, object?> failed = [];

    public static void RunFrame(SKCanvas? canvas)
    {
        Views.RunFrame();
        if (canvas is null)
            return;
        ComingPages.DrawNext(canvas);
        Draw(canvas);
    }

    /// <summary>Draws the whole picture; the canvas stands at the view's upper left corner, in canvas units.</summary>
    public static void Draw(SKCanvas canvas)
    {
        var whole = canvas.TotalMatrix;
        var saved = canvas.Save();
        pen.Begin(canvas, whole);
        Camera? camera = null;
        var main = Camera.Main;
        var lit = Aim.Lit;
        foreach (var item in DrawOrder.Items)
        {
            if (item.Picture is not { Enabled: true } visual)
                continue;
            var group = item.Group;
            var alpha = item.Fades ? group.Alpha : 1;
            if (alpha <= 0)
                continue;
            var eye = group.Camera ?? main;
            if (!ReferenceEquals(eye, camera))
                pen.Look(camera = eye);
            pen.Cut(group.Clipped);
            try
            {
                if (lit is not null && visual is not Label && IsWithin(visual.Object, lit))
                    pen.DrawLighter(visual, alpha);
                else
                    visual.Paint(pen, alpha);
            }
            catch (Exception error)
            {
                pen.Recover();
                // Once, not sixty times a second.
                if (failed.TryAdd(visual, null))
                    Guard.Report(error, visual);
            }
        }
        pen.End();
        canvas.RestoreToCount(saved);
    }

    static bool IsWithin(SceneObject? place, SceneObject top)
    {
        while (place is not null && !ReferenceEquals(place, top))
            place = place.Parent;
        return place is not null;
    }
}
