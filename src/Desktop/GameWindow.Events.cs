using SDL;
using Tobrellan.Engine;
using static SDL.SDL3;

namespace Tobrellan.Desktop;

sealed unsafe partial class GameWindow
{
    /// <summary>May be called from any thread.</summary>
    public void AskToClose()
    {
        closing = true;
        // Wakes a minimised window.
        var quit = new SDL_Event { type = (uint)SDL_EventType.SDL_EVENT_QUIT };
        SDL_PushEvent(&quit);
    }

    void TakeEvents()
    {
        SDL_Event one;
        // A minimised game sleeps until something happens.
        if (minimized && SDL_WaitEventTimeout(&one, 1000))
            Take(&one);
        while (SDL_PollEvent(&one))
            Take(&one);
        if (IsCalled?.Invoke() == true)
            ComeForward();
    }

    void ComeForward()
    {
        if (minimized)
            SDL_RestoreWindow(window);
        // Windows lets nobody else's window come forward, and the player has just clicked elsewhere.
        SDL_SetHint(SDL_HINT_FORCE_RAISEWINDOW, "1");
        SDL_RaiseWindow(window);
        SDL_ResetHint(SDL_HINT_FORCE_RAISEWINDOW);
    }

    void Take(SDL_Event* one)
    {
        switch (one->Type)
        {
            case SDL_EventType.SDL_EVENT_QUIT:
            case SDL_EventType.SDL_EVENT_WINDOW_CLOSE_REQUESTED:
                closing = true;
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED:
            case SDL_EventType.SDL_EVENT_WINDOW_HIDDEN:
                SetMinimized(true);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_SHOWN:
            case SDL_EventType.SDL_EVENT_WINDOW_RESTORED:
            case SDL_EventType.SDL_EVENT_WINDOW_MAXIMIZED:
                SetMinimized(false);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED:
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST:
                Loop.Focus(one->Type == SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_DISPLAY_CHANGED:
                SetPace();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_MOVED:
            case SDL_EventType.SDL_EVENT_WINDOW_RESIZED:
            case SDL_EventType.SDL_EVENT_WINDOW_ENTER_FULLSCREEN:
            case SDL_EventType.SDL_EVENT_WINDOW_LEAVE_FULLSCREEN:
                NotePlace();
                break;
            case SDL_EventType.SDL_EVENT_KEY_DOWN when one->key.scancode == SDL_Scancode.SDL_SCANCODE_F11 && !one->key.repeat:
                SDL_SetWindowFullscreen(window, !place.FullScreen);
                break;
            default:
                TakeInput(one);
                break;
        }
    }

    void SetMinimized(bool on)
    {
        if (minimized == on)
            return;

        minimized = on;
        var now = (long)SDL_GetTicksNS();
        if (on)
        {
            minimizedAt = now;
            Loop.Pause(true);
            return;
        }

        Loop.Frame((now - minimizedAt) / 1e9);   // only the real clock runs on
        pacer.Resume(now);
        Loop.Pause(false);
    }
}
