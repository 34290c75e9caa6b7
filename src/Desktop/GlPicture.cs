using SDL;
using SkiaSharp;
using Tobrellan.Engine;
using static SDL.SDL3;

namespace Tobrellan.Desktop;

sealed unsafe class GlPicture : IPicture
{
    const uint Rgba8 = 0x8058;
    const long TextureBytes = 256 << 20;    // without a graphics card they lie in the same memory as all else
    // Frames of a scene
    const int Settled = 3;                  // its pictures have taken the place of others
    const int Collected = 10;               // and those are gone

    readonly SDL_Window* window;
    readonly SDL_GLContextState* context;
    readonly GRContext skia;
    GRBackendRenderTarget? target;
    SKSurface? surface;
    Scene? scene;
    int framesOfScene;

    public bool WaitsForDisplay { get; }

    GlPicture(SDL_Window* window, SDL_GLContextState* context, GRContext skia)
    {
        this.window = window;
        this.context = context;
        this.skia = skia;
        skia.SetResourceCacheLimit(TextureBytes);
        NativeHeap.KeepPictures();
        WaitsForDisplay = SDL_GL_SetSwapInterval(1);
    }

    /// <summary>Null, with the reason, where the machine has no usable OpenGL.</summary>
    public static GlPicture? TryCreate(SDL_Window* window, out string? reason)
    {
        reason = null;
        var context = SDL_GL_CreateContext(window);
        if (context == null)
        {
            reason = SDL_GetError();
            return null;
        }

        // By itself Skia asks only X11 on Linux; a Wayland window's functions are known to SDL.
        using var entryPoints = GRGlInterface.Create() ?? GRGlInterface.Create(static name => SDL_GL_GetProcAddress(name));
        var skia = entryPoints == null ? null : GRContext.CreateGl(entryPoints);
        if (skia != null)
            return new GlPicture(window, context, skia);

        reason = "the driver is too old";
        SDL_GL_DestroyContext(context);
        return null;
    }

    public SKCanvas Begin(int width, int height)
    {
        if (target == null || target.Width != width || target.Height != height)
            Resize(width, height);
        return surface!.Canvas;
    }

    void Resize(int width, int height)
    {
        surface?.Dispose();
        target?.Dispose();
        target = new GRBackendRenderTarget(width, height, 0, 8, new GRGlFramebufferInfo(0, Rgba8));
        surface = SKSurface.Create(skia, target, GRSurfaceOrigin.BottomLeft, SKColorType.Rgba8888)
            ?? throw new InvalidOperationException($"No drawing surface of {width} x {height}");
    }

    public void Show()
    {
        skia.Flush();
        SDL_GL_SwapWindow(window);
        DropTextures();
    }

    // Skia keeps those of freed pictures, in case that one of exactly the same size comes: a third of all after some scenes.
    void DropTextures()
    {
        (scene, framesOfScene) = (Scenes.Active, ReferenceEquals(scene, Scenes.Active) ? framesOfScene + 1 : 1);
        if (framesOfScene == Settled)
        {
            skia.PurgeUnlockedResources(scratchResourcesOnly: true);
            GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false);
        }
        else if (framesOfScene == Collected)
            Task.Run(NativeHeap.GiveBack);
    }

    public void Dispose()
    {
        surface?.Dispose();
        target?.Dispose();
        skia.Dispose();
        SDL_GL_DestroyContext(context);
    }
}
