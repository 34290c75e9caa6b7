/*
 * Draws in main memory and copies the result to the window, for machines where CreateWindow gets
 * no OpenGL. Begin hands out a canvas of the asked size, and Show blits what was drawn; bitmap,
 * canvas and source all work on the same pixels.
 */
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Tobrellan.Desktop;

sealed unsafe class MemoryPicture(SDL_Window* window) : IPicture
{
    SKBitmap? bitmap;
    SKCanvas? canvas;
    SDL_Surface* source;

    public bool WaitsForDisplay => false;

    public SKCanvas Begin(int width, int height)
    {
        if (bitmap == null || bitmap.Width != width || bitmap.Height != height)
            Resize(width, height);
        return canvas!;
    }

    void Resize(int width, int height)
    {
        // The old three go together, since canvas and source point into the bitmap's memory. On
        // the first call all are null, which Free accepts.
        Free();
        bitmap = new SKBitmap(new SKImageInfo(width, height, SKColorType.Bgra8888, SKAlphaType.Opaque));
        canvas = new SKCanvas(bitmap);
        source = SDL_CreateSurfaceFrom(width, height, SDL_PixelFormat.SDL_PIXELFORMAT_XRGB8888, bitmap.GetPixels(), bitmap.RowBytes);
    }

    public void Show()
    {
        // The window's surface is asked for anew each time, because SDL invalidates it when the
        // window is resized.
        SDL_BlitSurface(source, null, SDL_GetWindowSurface(window), null);
        SDL_UpdateWindowSurface(window);
    }

    void Free()
    {
        SDL_DestroySurface(source);
        source = null;
        canvas?.Dispose();
        bitmap?.Dispose();
    }

    public void Dispose() => Free();
}
