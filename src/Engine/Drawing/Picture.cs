/*
 * Draws a frame in two passes over the sorted items. FindHiders goes from the top down and lets
 * solid pictures mark the squares of the window that they fill; Draw then goes upwards from the
 * lowest item that can still show. Both passes share one static pen and its sight, whose Item must
 * be the index of the picture at hand, so one draw must end before another begins.
 */
using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Tobrellan.Engine;

/// <summary>Draws what the cameras see.</summary>
static class Picture
{
    static readonly Pen pen = new(new Sight());
    static readonly Behind behind = new();
    static readonly ConditionalWeakTable<Visual, object?> failed = [];

    public static Sight Sight => pen.Sight;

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
        // Null makes the first picture call Look, which replaces the view that FindHiders left in
        // the pen.
        Camera? camera = null;
        var main = Camera.Main;
        var lit = Aim.Lit;
        var items = DrawOrder.Items;
        PagesInView.Watch(whole, items.Length);
        behind.Watch(items, whole, main);
        var keepAt = behind.IsDue ? behind.Place : -1;
        // What is kept must be whole, also where the panel hides it now.
        FindHiders(keepAt < 0 ? items : items[..keepAt], main, whole);
        // Squares marked 12 and 5 give 5, so items 0 to 4 are skipped; a single unmarked square
        // gives 0.
        var first = pen.Sight.Lowest;
        if (behind.Image is { } still && first < behind.Place)
        {
            pen.Sight.Item = first = behind.Place;
            pen.DrawWindow(still);
        }
        for (var i = first; i < items.Length; i++)
        {
            if (i == keepAt)
                behind.Keep(canvas);
            var item = items[i];
            if (item.Picture is not { Enabled: true } visual)
                continue;
            var group = item.Group;
            // In a group at 0.3 an item that fades gets 0.3 and any other gets 1, even when the
            // group is at 0.
            var alpha = group.Alpha < 1 && !item.Fades ? 1 : group.Alpha;
            if (alpha <= 0)
                continue;
            var eye = group.Camera ?? main;
            if (!ReferenceEquals(eye, camera))
                pen.Look(camera = eye);
            // Comes after Look, which drops the clips.
            pen.Cut(group.Clipped);
            pen.Sight.Item = i;
            try
            {
                if (lit is not null && visual is not Label && IsWithin(visual.Object, lit))
                    pen.DrawLighter(visual, alpha);
                else
                    visual.Paint(pen, alpha);
            }
            catch (Exception error)
            {
                // Undoes the saves the picture left open but keeps the camera and clips for the
                // next one.
                pen.Recover();
                Report(error, visual);
            }
        }
        PagesInView.Rest();
        pen.End();
        canvas.RestoreToCount(saved);
    }

    static void FindHiders(ReadOnlySpan<Sorted> items, Camera main, in SKMatrix whole)
    {
        Camera? camera = null;
        // Downwards, because a square filled jointly takes the mark of the last piece: 9 and 7
        // together mark 7, and 8 between them is still drawn. Item 0 would mark 0, the same as an
        // empty square.
        for (var i = items.Length - 1; i > 0; i--)
        {
            var group = items[i].Group;
            if (items[i].Picture is not { Enabled: true, Straight: true, Effect: null, Ink.A: >= 1 } visual || group.Clipped is not null)
                continue;
            var eye = group.Camera ?? main;
            if (group.Alpha < 1 && visual.Fades || eye.View != Area.Whole)
                continue;
            if (!ReferenceEquals(eye, camera))
                pen.Measure(camera = eye, whole);
            pen.Sight.Item = i;
            try
            {
                visual.Cover(pen);
            }
            catch (Exception error)
            {
                Report(error, visual);
            }
        }
    }

    // Once, not sixty times a second.
    static void Report(Exception error, Visual visual)
    {
        if (failed.TryAdd(visual, null))
            Guard.Report(error, visual);
    }

    static bool IsWithin(SceneObject? place, SceneObject top)
    {
        while (place is not null && !ReferenceEquals(place, top))
            place = place.Parent;
        return place is not null;
    }
}
