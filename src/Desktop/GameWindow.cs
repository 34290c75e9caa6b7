using SDL;
using Tobrellan.Engine;
using static SDL.SDL3;

namespace Tobrellan.Desktop;

sealed unsafe partial class GameWindow : IDisposable
{
    const string Title = "Tobrellan";

    readonly FramePacer pacer = new();
    readonly SoundDevice sound = new();
    readonly Surround surround = new();
    SDL_Window* window;
    IPicture picture = null!;
    WindowPlace place;
    bool closing, minimized, shown;
    long minimizedAt;

    /// <summary>False, with a line in the log, where there is no display.</summary>
    public bool Open(WindowPlace? remembered)
    {
        SDL_SetAppMetadata(Title, Platform.AppVersion, "tobrellan");
        // X11 first: a native Wayland window neither keeps its place nor rests while minimised.
        if (OperatingSystem.IsLinux())
            SDL_SetHint(SDL_HINT_VIDEO_DRIVER, "x11,wayland");
        SDL_SetHint(SDL_HINT_TOUCH_MOUSE_EVENTS, "0");   // fingers come as fingers only
        SDL_SetHint(SDL_HINT_PEN_TOUCH_EVENTS, "0");     // and a pen as a mouse only
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO) || !CreateWindow(FitToDisplay(remembered)))
        {
            Log.Error($"No window can be opened here: {SDL_GetError()}");
            return false;
        }

        // This sets the size, too, and Wayland may end a game whose maximised window takes another than it was given.
        if (!place.Maximized || SDL_GetCurrentVideoDriver() != "wayland")
            SDL_SetWindowMinimumSize(window, 640, 360);
        SetPace();
        Engine.Screen.FitsStillPictures = true;
        DrawWhileResizing();
        Platform.Device = new WindowDevice(this);
        return true;
    }

    bool CreateWindow(WindowPlace wanted)
    {
        place = wanted;
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_STENCIL_SIZE, 8);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_DEPTH_SIZE, 0);
        string? reason = null;
        if (TryCreateWindow(SDL_WindowFlags.SDL_WINDOW_OPENGL))
        {
            if (GlPicture.TryCreate(window, out reason) is { } drawnByCard)
            {
                picture = drawnByCard;
                return true;
            }
            SDL_DestroyWindow(window);
        }
        Log.Info($"No OpenGL ({reason ?? SDL_GetError()}); the game draws in memory");

        if (!TryCreateWindow(0))
            return false;
        picture = new MemoryPicture(window);
        return true;
    }

    bool TryCreateWindow(SDL_WindowFlags flags)
    {
        flags |= SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY;
        if (place.Maximized)
            flags |= SDL_WindowFlags.SDL_WINDOW_MAXIMIZED;
        if (place.FullScreen)
            flags |= SDL_WindowFlags.SDL_WINDOW_FULLSCREEN;

        window = SDL_CreateWindow(Title, place.Width, place.Height, flags);
        if (window == null)
            return false;
        SDL_SetWindowPosition(window, place.X, place.Y);
        return true;
    }

    void SetPace()
    {
        var mode = SDL_GetCurrentDisplayMode(SDL_GetDisplayForWindow(window));
        var shows60 = mode != null && mode->refresh_rate is > 58 and < 62;
        pacer.Begin((long)SDL_GetTicksNS(), shows60 && picture.WaitsForDisplay);
    }

    public void Run()
    {
        while (true)
        {
            if (!minimized)
                WaitForFrame();
            TakeEvents();   // as late as possible: a tap shows in the very next picture
            if (closing || Loop.QuitAsked)
                break;
            if (!minimized)
                DrawFrame();
        }
        Loop.Quit();
    }

    void WaitForFrame()
    {
        var wait = pacer.WaitFor((long)SDL_GetTicksNS());
        if (wait > 0)
            SDL_DelayPrecise((ulong)wait);
    }

    void DrawFrame()
    {
        int width, height;
        SDL_GetWindowSizeInPixels(window, &width, &height);
        (width, height) = (Math.Max(width, 1), Math.Max(height, 1));

        var seconds = pacer.Start((long)SDL_GetTicksNS());
        Overlay?.BeforeFrame();
        var box = Letterbox.Of(width, height);
        var canvas = picture.Begin(width, height);
        surround.Draw(canvas, new(width, height), box.Seen);
        canvas.Save();
        canvas.ClipRect(box.Seen);
        canvas.Translate(box.Left, box.Top);
        canvas.Scale(box.Scale);
        Loop.Frame(seconds, canvas);
        Overlay?.Draw(canvas);
        canvas.Restore();
        picture.Show();
        SetCursor();
        sound.Update();
        if (!shown && Scenes.Active.Roots.Count > 0)
            FinishStart();
    }

    /// <summary>What a tool lays over the game.</summary>
    public IOverlay? Overlay { get; init; }

    /// <summary>Called when the first picture is on the screen.</summary>
    public Action? Started { get; init; }

    /// <summary>Whether the window shall come to the front. Asked in every frame.</summary>
    public Func<bool>? IsCalled { get; init; }

    // The sound device takes its time to open; the first picture does not wait for it.
    void FinishStart()
    {
        shown = true;
        SetIcon();
        sound.Open();
        Started?.Invoke();
    }

    public void Dispose()
    {
        dragged = null;
        sound.Dispose();
        surround.Dispose();
        picture?.Dispose();
        SDL_DestroyWindow(window);
        SDL_Quit();
    }
}
