/*
 * Translates SDL key codes into the engine's Key values. Of computes letters, digits and F1 to F12
 * by their distance from the first of their row, and looks up the rest in a table that is filled
 * once and only read afterwards.
 */
using SDL;
using Tobrellan.Engine;

namespace Tobrellan.Desktop;

/// <summary>The system's keys by the game's names.</summary>
static class KeyNames
{
    /// <summary>
    /// Several codes may share one Key: left and right Shift, or Return and the keypad's Enter,
    /// cannot be told apart afterwards.
    /// </summary>
    static readonly Dictionary<SDL_Keycode, Key> named = new()
    {
        [SDL_Keycode.SDLK_ESCAPE] = Key.Escape,
        [SDL_Keycode.SDLK_AC_BACK] = Key.Escape,
        [SDL_Keycode.SDLK_RETURN] = Key.Enter,
        [SDL_Keycode.SDLK_KP_ENTER] = Key.Enter,
        [SDL_Keycode.SDLK_SPACE] = Key.Space,
        [SDL_Keycode.SDLK_TAB] = Key.Tab,
        [SDL_Keycode.SDLK_BACKSPACE] = Key.Backspace,
        [SDL_Keycode.SDLK_DELETE] = Key.Delete,
        [SDL_Keycode.SDLK_INSERT] = Key.Insert,
        [SDL_Keycode.SDLK_HOME] = Key.Home,
        [SDL_Keycode.SDLK_END] = Key.End,
        [SDL_Keycode.SDLK_PAGEUP] = Key.PageUp,
        [SDL_Keycode.SDLK_PAGEDOWN] = Key.PageDown,
        [SDL_Keycode.SDLK_LEFT] = Key.Left,
        [SDL_Keycode.SDLK_RIGHT] = Key.Right,
        [SDL_Keycode.SDLK_UP] = Key.Up,
        [SDL_Keycode.SDLK_DOWN] = Key.Down,
        [SDL_Keycode.SDLK_LSHIFT] = Key.Shift,
        [SDL_Keycode.SDLK_RSHIFT] = Key.Shift,
        [SDL_Keycode.SDLK_LCTRL] = Key.Control,
        [SDL_Keycode.SDLK_RCTRL] = Key.Control,
        // The command key does on a Mac what Control does elsewhere.
        [SDL_Keycode.SDLK_LGUI] = OperatingSystem.IsMacOS() ? Key.Control : Key.None,
        [SDL_Keycode.SDLK_RGUI] = OperatingSystem.IsMacOS() ? Key.Control : Key.None,
        [SDL_Keycode.SDLK_LALT] = Key.Alt,
        [SDL_Keycode.SDLK_RALT] = Key.Alt,
    };

    /// <summary>
    /// The sums hold only while Key keeps A to Z, D0 to D9 and F1 to F12 in unbroken order, as SDL
    /// does: SDLK_C lies 2 after SDLK_A and becomes Key.A + 2. A code in neither a range nor the
    /// table, such as a keypad digit, gives the default value of Key.
    /// </summary>
    public static Key Of(SDL_Keycode code) => code switch
    {
        >= SDL_Keycode.SDLK_A and <= SDL_Keycode.SDLK_Z => Key.A + (int)(code - SDL_Keycode.SDLK_A),
        >= SDL_Keycode.SDLK_0 and <= SDL_Keycode.SDLK_9 => Key.D0 + (int)(code - SDL_Keycode.SDLK_0),
        >= SDL_Keycode.SDLK_F1 and <= SDL_Keycode.SDLK_F12 => Key.F1 + (int)(code - SDL_Keycode.SDLK_F1),
        _ => named.GetValueOrDefault(code),
    };
}
