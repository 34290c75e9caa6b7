using SkiaSharp;

namespace Tobrellan.Engine;

/// <summary>
/// A page that is missing when it is drawn seldom comes alone: a scene or a panel has just appeared. Other threads then
/// read the rest of what is in view, instead of the game's thread one after another.
/// </summary>
static class PagesInView
{
    static readonly Pen pen = new();

    [ThreadStatic] static bool mayRead;

    /// <summary>Around the drawing of a frame.</summary>
    public static void Watch(bool on) => mayRead = on;

    public static void ReadAll()
    {
        if (!mayRead)
            return;
        mayRead = false;
        Camera? camera = null;
        foreach (var item in DrawOrder.LastItems)
        {
            if (item.Picture is not { Enabled: true } visual || ((visual as SceneSprite)?.Sprite ?? (visual as Image)?.Sprite) is not { } sprite)
                continue;
            var eye = item.Group.Camera ?? Camera.Main;
            if (!ReferenceEquals(eye, camera))
                pen.Measure(camera = eye, SKMatrix.Identity);
            if (pen.Sees(visual.Matrix.MapRect(visual.Bounds)))
                (sprite.Page as PackPage)?.Prefetch();
        }
    }
}
