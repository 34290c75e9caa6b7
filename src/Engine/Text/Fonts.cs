using SkiaSharp;

namespace Tobrellan.Engine;

/// <summary>The fonts by name: "title" and "text". Each is a chain of faces, and the first with the character wins.</summary>
public static class Fonts
{
    static readonly Dictionary<string, FontChain> chains = [];
    static string language = "en";

    // Texts compare it to see that their letters have changed.
    internal static int Version { get; private set; }

    /// <summary>The game's language, such as "ja", "ko", "zh-CN" or "zh-TW". It picks the face for characters that these share.</summary>
    public static string Language
    {
        get => language;
        set
        {
            if (language == value)
                return;
            language = value;
            GameFonts.Prefer(value);
            Version++;
        }
    }

    internal static bool IsJapanese => language == "ja";

    /// <summary>Sets the faces of a font; emoji come last.</summary>
    public static void Use(string name, params FontFace[] faces)
    {
        chains[name] = new FontChain(name, faces);
        Version++;
    }

    /// <summary>Back to the first language. Fonts that were missing may have been baked by now.</summary>
    internal static void Reset()
    {
        Language = "en";
        if (!GameFonts.Forget())
            return;
        chains.Clear();
        Version++;
    }

    internal static FontChain Get(string name)
    {
        if (chains.TryGetValue(name, out var chain))
            return chain;
        if (GameFonts.Load() && chains.TryGetValue(name, out chain))
            return chain;
        Log.Warn($"There is no font \"{name}\"");
        Use(name, new FontFace(SKTypeface.Default));
        return chains[name];
    }
}
