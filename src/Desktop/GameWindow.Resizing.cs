using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Tobrellan.Desktop;

// Windows and macOS hold the program while the player drags the window's edge, and only ask for pictures.
sealed unsafe partial class GameWindow
{
    static GameWindow? dragged;

    void DrawWhileResizing()
    {
        dragged = this;
        SDL_AddEventWatch(&Watch, 0);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static SDLBool Watch(nint unused, SDL_Event* one)
    {
        if (one->Type == SDL_EventType.SDL_EVENT_WINDOW_EXPOSED && one->window.data1 == 1)
            dragged?.DrawIfDue();
        return true;
    }

    void DrawIfDue()
    {
        if (!minimized && pacer.WaitFor((long)SDL_GetTicksNS()) < FramePacer.Period / 4)
            DrawFrame();
    }
}
