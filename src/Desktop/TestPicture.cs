/*
 * Draws twelve coloured circles bobbing in a wave, as a moving picture that needs no assets.
 */
using SkiaSharp;

namespace Tobrellan.Desktop;

static class TestPicture
{
    /// <summary>
    /// Sum of all seconds passed to Draw; it sets the wave's phase.
    /// </summary>
    static double time;

    public static void Draw(SKCanvas canvas, double seconds)
    {
        time += seconds;
        canvas.Clear(new SKColor(0xfff3d9b1));
        using var paint = new SKPaint { IsAntialias = true };
        for (var i = 0; i < 12; i++)
        {
            paint.Color = SKColor.FromHsv(i * 30, 60, 95);
            // Centres run from x 200 to 2510, and y swings between 468 and 1068.
            canvas.DrawCircle(200 + i * 210, 768 + 300 * (float)Math.Sin(time * 2 + i * 0.5), 90, paint);
        }
    }
}
