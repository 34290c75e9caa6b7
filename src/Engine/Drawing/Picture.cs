using SkiaSharp;

namespace Tobrellan.Engine;

/// <summary>Draws what the cameras see.</summary>
static class Picture
{
    public static void RunFrame(SKCanvas? canvas)
    {
        if (canvas is null)
            return;
    }
}
