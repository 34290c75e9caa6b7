using SkiaSharp;

namespace Tobrellan.Engine;

/// <summary>
/// A page that is missing when it is drawn seldom comes alone: a scene or a panel has just appeared. Other threads then
/// read the rest of what is in view, instead of the game's thread one after another.
/// </summary>
static class PagesInView
{
    const float Enough = 1.2f;      // windows full of pictures

    static readonly Pen pen = new(Picture.Sight);
    static SKMatrix window;
    static int next;                // the topmost that is not read yet
    static bool isFirst;

    [ThreadStatic] static bool mayRead;

    /// <summary>The drawing of a frame begins.</summary>
    public static void Watch(in SKMatrix whole, int count)
    {
        (window, next) = (whole, count - 1);
        mayRead = isFirst = true;
    }

    /// <summary>It has ended.</summary>
    public static void Rest() => mayRead = false;

    /// <summary>The topmost first, as many as fill the window. When the next one is missing, those have shown what they hide, and the rest is read.</summary>
    public static void ReadAll()
    {
        if (!mayRead)
            return;
        var room = isFirst ? Enough : float.PositiveInfinity;
        isFirst = false;
        var drawn = Picture.Sight.Item;
        Camera? camera = null;
        for (var items = DrawOrder.LastItems; next >= 0 && room > 0; next--)
        {
            var item = items[next];
            if (item.Picture is not { Enabled: true } visual || ((visual as SceneSprite)?.Sprite ?? (visual as Image)?.Sprite) is not { } sprite)
                continue;
            var eye = item.Group.Camera ?? Camera.Main;
            if (!ReferenceEquals(eye, camera))
                pen.Measure(camera = eye, window);
            Picture.Sight.Item = next;
            if (pen.ShareOf(visual.Matrix.MapRect(visual.Bounds)) is > 0 and var share)
            {
                room -= share;
                (sprite.Page as PackPage)?.Prefetch();
            }
        }
        Picture.Sight.Item = drawn;
    }
}
