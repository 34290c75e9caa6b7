using System.Numerics;
using SkiaSharp;
using Tobrellan.Engine;

namespace Tobrellan.Desktop;

/// <summary>Where the game's view lies in a window of any size, in the window's own pixels.</summary>
readonly record struct Letterbox(float Scale, float Left, float Top)
{
    const float ViewWidth = Screen.Width, ViewHeight = Screen.Height;

    // Backdrops end a fraction of a pixel short of the view's edge, so a hair of it is cut off. What is left is 16 : 9.
    const float CutAcross = 3, CutDown = 1.6f;

    /// <summary>The whole pixels that show the game.</summary>
    public SKRectI Seen => SKRectI.Round(new(
        Left + CutAcross * Scale, Top + CutDown * Scale, Left + (ViewWidth - CutAcross) * Scale, Top + (ViewHeight - CutDown) * Scale));

    public static Letterbox Of(int width, int height)
    {
        var scale = MathF.Min(width / (ViewWidth - 2 * CutAcross), height / (ViewHeight - 2 * CutDown));
        return new(scale, (width - ViewWidth * scale) / 2, (height - ViewHeight * scale) / 2);
    }

    /// <summary>The game counts canvas units upwards from the view's lower left corner.</summary>
    public Vector2 ToView(float x, float y) =>
        new((x - Left) / Scale, ViewHeight - (y - Top) / Scale);

    public Vector2 ToWindow(Vector2 view) =>
        new(Left + view.X * Scale, Top + (ViewHeight - view.Y) * Scale);
}
