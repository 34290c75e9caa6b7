using SkiaSharp;

namespace Tobrellan.Desktop;

/// <summary>What the window draws on: the graphics card, or memory where there is none.</summary>
interface IPicture : IDisposable
{
    /// <summary>True when showing a picture may wait for the display.</summary>
    bool WaitsForDisplay { get; }

    SKCanvas Begin(int width, int height);
    void Show();
}
