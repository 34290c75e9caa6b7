/*
 * Opens an OpenGL window on a virtual display and times what is drawn in it. The constructor
 * starts the display, then SDL, the window and the OpenGL picture, each needing the one before.
 * Time draws and shows frames one by one, and Dispose takes everything down in reverse.
 */
using System.Diagnostics;
using SDL;
using SkiaSharp;
using Tobrellan.Desktop;
using static SDL.SDL3;

namespace Tobrellan.Dev;

/// <summary>The window's OpenGL canvas on a virtual screen, drawn by the processor where there is no card.</summary>
sealed unsafe class BenchWindow : IDisposable
{
    public const int Width = 1920, Height = 1080;

    readonly VirtualScreen screen = VirtualScreen.Start(Width, Height);
    readonly SDL_Window* window;
    readonly GlPicture picture;

    public BenchWindow()
    {
        // SDL reads these when its video part starts, so they must be set before SDL_Init.
        SDL_setenv_unsafe("DISPLAY", screen.Name, 1);
        SDL_setenv_unsafe("SDL_VIDEO_DRIVER", "x11", 1);
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO))
            throw new InvalidOperationException(SDL_GetError());
        window = SDL_CreateWindow("bench", Width, Height, SDL_WindowFlags.SDL_WINDOW_OPENGL);
        picture = GlPicture.TryCreate(window, out var reason) ?? throw new InvalidOperationException($"No OpenGL: {reason}");
        // Without this, waiting for the display's refresh could be counted as drawing time.
        SDL_GL_SetSwapInterval(0);
    }

    /// <summary>The quietest of several frames: milliseconds until all was told, and until it was seen.</summary>
    public (double Told, double Seen) Time(Action<SKCanvas> draw, int frames = 60)
    {
        // Each keeps its own minimum, so the two may come from different frames. With one frame
        // they are simply that frame's times.
        var (told, seen) = (double.MaxValue, double.MaxValue);
        for (var frame = 0; frame < frames; frame++)
        {
            var canvas = picture.Begin(Width, Height);
            canvas.ResetMatrix();
            canvas.Scale(Width / Engine.Screen.Width);
            var began = Stopwatch.GetTimestamp();
            canvas.Clear(SKColors.Black);
            draw(canvas);
            told = Math.Min(told, Stopwatch.GetElapsedTime(began).TotalMilliseconds);
            picture.Show();
            // Waits until OpenGL has carried out all commands; otherwise "seen" could end while
            // drawing still goes on.
            glFinish();
            seen = Math.Min(seen, Stopwatch.GetElapsedTime(began).TotalMilliseconds);
        }
        return (told, seen);
    }

    static void glFinish() => ((delegate* unmanaged<void>)SDL_GL_GetProcAddress("glFinish"))();

    public void Dispose()
    {
        picture.Dispose();
        SDL_DestroyWindow(window);
        SDL_Quit();
        screen.Dispose();
    }
}
