using SkiaSharp;
using Tobrellan.Engine;

namespace Tobrellan.Desktop;

/// <summary>The sea at dusk, in the bars of a window that has not the view's shape.</summary>
sealed class Surround : IDisposable
{
    const string Scenery = "art/splash/surround";
    const float ShadowPixels = 14;

    SKImage? painted;

    /// <summary>Fills all but the part that shows the game; that turns black.</summary>
    public void Draw(SKCanvas canvas, SKSizeI window, SKRectI seen)
    {
        canvas.Clear(SKColors.Black);
        if (seen.Size == window)
            return;
        if (painted is null || painted.Width != window.Width || painted.Height != window.Height)
        {
            painted?.Dispose();
            painted = Paint(window, seen);
        }

        var before = canvas.Save();
        canvas.ClipRect(seen, SKClipOperation.Difference);
        canvas.DrawImage(painted, 0, 0, SKSamplingOptions.Default);
        canvas.RestoreToCount(before);
    }

    public void Dispose() => painted?.Dispose();

    static SKImage Paint(SKSizeI window, SKRectI seen)
    {
        using var surface = SKSurface.Create(new SKImageInfo(window.Width, window.Height, SKColorType.Rgba8888, SKAlphaType.Opaque));
        var canvas = surface.Canvas;
        canvas.Clear(SKColors.Black);
        if (Assets.Load<Sprite>(Scenery) is { } scenery)
        {
            // It covers the window, and the sea stays at the bottom.
            var source = SKRect.Inflate(scenery.Source, -2, -2);
            var scale = MathF.Max(window.Width / source.Width, window.Height / source.Height);
            var (width, height) = (source.Width * scale, source.Height * scale);
            var place = SKRect.Create((window.Width - width) / 2, window.Height - height, width, height);
            canvas.DrawImage(scenery.Page.Image, source, place, new SKSamplingOptions(SKFilterMode.Linear));
        }

        using var blur = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, ShadowPixels);
        using var shadow = new SKPaint { Color = SKColors.Black, MaskFilter = blur };
        canvas.DrawRect(seen, shadow);
        return surface.Snapshot();
    }
}
