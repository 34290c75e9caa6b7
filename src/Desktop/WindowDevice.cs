/*
 * Gives the engine the clipboard, links, text input and locale of the desktop, through SDL and the
 * window. Open installs it as Platform.Device; Seat uses PreferredLocale even before that, which
 * is why it is static.
 */
using System.Numerics;
using System.Runtime.InteropServices;
using Tobrellan.Engine;
using static SDL.SDL3;

namespace Tobrellan.Desktop;

/// <summary>The player's own system behind the game.</summary>
sealed unsafe class WindowDevice(GameWindow window) : Device
{
    public override string Locale { get; set; } = PreferredLocale();

    public override string Clipboard
    {
        get => SDL_GetClipboardText() ?? "";
        set => SDL_SetClipboardText(value);
    }

    public override bool Show(string address) => SDL_OpenURL(address);

    public override void TypeAt(Vector2? place) => window.TypeAt(place);

    public static string PreferredLocale()
    {
        int count;
        var locales = SDL_GetPreferredLocales(&count);
        if (locales == null || count == 0)
            return "en-US";

        // Both strings are copied out before SDL_free releases the list they lie in. Language de
        // with country AT gives de-AT; without a country it is just de.
        var language = Marshal.PtrToStringUTF8((nint)locales[0]->language) ?? "en";
        var country = Marshal.PtrToStringUTF8((nint)locales[0]->country);
        SDL_free(locales);
        return country == null ? language : $"{language}-{country}";
    }
}
