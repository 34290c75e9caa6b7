using SkiaSharp;

namespace Tobrellan.Engine;

/// <summary>
/// The first drawing of a page copies it to the graphics driver, and several large ones at once hold up a frame.
/// Pages that are sure to come into view are therefore drawn once beforehand, a few a frame, where nobody sees it.
/// </summary>
static class ComingPages
{
    const int Pixels = 500_000;     // a frame; a larger page comes alone

    static readonly SKRect outOfSight = SKRect.Create(1, 1);
    static readonly Queue<(SpritePage Page, Task Read)> waiting = [];

    public static void Add(SpritePage page, Task read) => waiting.Enqueue((page, read));

    public static void Clear() => waiting.Clear();

    /// <summary>Before the frame's pictures, which cover it.</summary>
    public static void DrawNext(SKCanvas canvas)
    {
        for (var room = Pixels; room > 0 && waiting.TryPeek(out var next) && next.Read.IsCompleted;)
        {
            var image = waiting.Dequeue().Page.Image;
            canvas.DrawImage(image, outOfSight, Paints.Exact);
            room -= image.Width * image.Height;
        }
    }
}
