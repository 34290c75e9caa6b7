/*
 * Turns a sprite into the window's icon and switches the mouse cursor between the system's default
 * and a hand. FinishStart calls SetIcon once, after the first frame in which the active scene has
 * roots. DrawFrame calls SetCursor after each picture is shown, so the cursor follows Aim.Target
 * frame by frame.
 */
using SDL;
using SkiaSharp;
using Tobrellan.Engine;
using static SDL.SDL3;

namespace Tobrellan.Desktop;

// The icon and the cursor.
sealed unsafe partial class GameWindow
{
    const string Icon = "art/splash/icon";
    const int IconPixels = 128;

    SDL_Cursor* hand;
    bool showsHand;

    void SetIcon()
    {
        // There the program brings one for each size.
        if (OperatingSystem.IsWindows())
            return;
        if (Assets.Load<Sprite>(Icon) is not { } icon)
            return;
        using var drawn = SKSurface.Create(new SKImageInfo(IconPixels, IconPixels));
        drawn.Canvas.DrawImage(icon.Page.Image, icon.Source, SKRect.Create(IconPixels, IconPixels), new SKSamplingOptions(SKFilterMode.Linear));
        using var pixels = new SKBitmap(IconPixels, IconPixels, SKColorType.Bgra8888, SKAlphaType.Unpremul);
        drawn.ReadPixels(pixels.Info, pixels.GetPixels(), pixels.RowBytes, 0, 0);

        // Bgra8888 bytes read as little-endian numbers are ARGB8888. The surface borrows the
        // bitmap's memory, so it must be destroyed before the bitmap is.
        var surface = SDL_CreateSurfaceFrom(IconPixels, IconPixels, SDL_PixelFormat.SDL_PIXELFORMAT_ARGB8888, pixels.GetPixels(), pixels.RowBytes);
        SDL_SetWindowIcon(window, surface);
        SDL_DestroySurface(surface);
    }

    void SetCursor()
    {
        // Goes on only when the state flips, so SDL is not told the same cursor in each frame.
        if (showsHand == (Aim.Target is not null))
            return;
        showsHand = !showsHand;
        if (hand == null)
            hand = SDL_CreateSystemCursor(SDL_SystemCursor.SDL_SYSTEM_CURSOR_POINTER);
        SDL_SetCursor(showsHand ? hand : SDL_GetDefaultCursor());
    }
}
