/*
 * Decides where the window opens and keeps track of where it stands. Open passes the remembered
 * place through FitToDisplay, which needs SDL's video to be started, and CreateWindow stores the
 * result in place. From then on NotePlace updates that field from the living window, and Program
 * saves it after Run.
 */
using SDL;
using static SDL.SDL3;

namespace Tobrellan.Desktop;

sealed unsafe partial class GameWindow
{
    /// <summary>Place and size of the normal window, and how it was shown last.</summary>
    public WindowPlace Place => place;

    // A remembered place may lie on a display that is gone or has become smaller.
    static WindowPlace FitToDisplay(WindowPlace? remembered)
    {
        if (remembered is { Width: >= 640, Height: >= 360 } known)
        {
            // The middle of the top edge, 20 below it, stands for the part by which a window is
            // dragged. Usable bounds leave out taskbars and docks, so Holds can still refuse a
            // point on the display.
            var corner = new SDL_Point { x = known.X + known.Width / 2, y = known.Y + 20 };
            SDL_Rect area;
            if (SDL_GetDisplayUsableBounds(SDL_GetDisplayForPoint(&corner), &area) && Holds(area, corner)
                && known.Width <= area.w && known.Height <= area.h)
                return known;
        }
        return Centred();
    }

    static bool Holds(SDL_Rect area, SDL_Point point) =>
        point.x >= area.x && point.y >= area.y && point.x < area.x + area.w && point.y < area.y + area.h;

    static WindowPlace Centred()
    {
        SDL_Rect area;
        if (!SDL_GetDisplayUsableBounds(SDL_GetPrimaryDisplay(), &area))
            area = new SDL_Rect { w = 1280, h = 720 };

        // Four fifths of the display, at 16 : 9. Usable 1920 x 1040 gives min(1536, 832 * 16 / 9 =
        // 1479), so 1479 x 831 at 220, 104.
        var width = Math.Min(area.w * 4 / 5, area.h * 4 / 5 * 16 / 9);
        var height = width * 9 / 16;
        return new(area.x + (area.w - width) / 2, area.y + (area.h - height) / 2, width, height, false, false);
    }

    void NotePlace()
    {
        var flags = SDL_GetWindowFlags(window);
        var full = flags.HasFlag(SDL_WindowFlags.SDL_WINDOW_FULLSCREEN);
        var maximized = flags.HasFlag(SDL_WindowFlags.SDL_WINDOW_MAXIMIZED);
        // Full screen hides whether the window was maximised, so the earlier answer is kept.
        place = place with { FullScreen = full, Maximized = full ? place.Maximized : maximized };
        // In these states position and size are not those of the normal window, so the last normal
        // ones stay.
        if (full || maximized || flags.HasFlag(SDL_WindowFlags.SDL_WINDOW_MINIMIZED))
            return;

        int x, y, width, height;
        SDL_GetWindowPosition(window, &x, &y);
        SDL_GetWindowSize(window, &width, &height);
        place = place with { X = x, Y = y, Width = width, Height = height };
    }
}
