using System.Text.Json;
using SkiaSharp;

namespace Tobrellan.Engine;

/// <summary>
/// The fonts as content/fonts/fonts.json puts them together: "Face" or "Face language", asked in this order.
/// Chinese and Japanese share characters but draw them differently, so the faces of the game's language go first.
/// </summary>
static class GameFonts
{
    const string List = "fonts/fonts.json";

    static readonly Dictionary<string, List<(FontFace Face, string Language)>> fonts = [];
    static bool tried, isWhole;

    /// <summary>Loads them once. False when there are none.</summary>
    public static bool Load()
    {
        if (tried || !Assets.Has(List))
            return false;
        tried = isWhole = true;
        try
        {
            using var json = JsonDocument.Parse(Assets.Load<string>(List)!);
            var faces = new Dictionary<string, FontFace?>();
            foreach (var font in json.RootElement.GetProperty("fonts").EnumerateObject())
                foreach (var entry in font.Value.EnumerateArray())
                    Add(font.Name, entry.GetString()!.Split(' '), faces);
            Prefer(Fonts.Language);
            return fonts.Count > 0;
        }
        catch (Exception problem) when (problem is JsonException or KeyNotFoundException or InvalidOperationException)
        {
            Log.Error($"{List}: {problem.Message}");
            return false;
        }
    }

    /// <summary>Makes the next call load them anew if something was missing. False when all is there.</summary>
    public static bool Forget()
    {
        if (isWhole)
            return false;
        fonts.Clear();
        tried = false;
        return true;
    }

    public static void Prefer(string language)
    {
        foreach (var (name, faces) in fonts)
        {
            var shared = faces.FindIndex(face => face.Language != "");
            var preferred = faces.Where(face => face.Language == language);
            Fonts.Use(name, shared < 0
                ? [.. faces.Select(face => face.Face)]
                : [.. faces[..shared].Concat(preferred).Concat(faces[shared..]).Select(face => face.Face).Distinct()]);
        }
    }

    static void Add(string font, string[] entry, Dictionary<string, FontFace?> faces)
    {
        var path = $"fonts/{entry[0]}.ttf";
        if (!faces.TryGetValue(path, out var face))
            faces[path] = face = Assets.Load<SKTypeface>(path) is { } typeface ? new FontFace(typeface, Assets.FindFile(path)!.Value.Place) : null;
        isWhole &= face is not null;
        if (face is null)
            return;
        if (!fonts.TryGetValue(font, out var all))
            fonts[font] = all = [];
        all.Add((face, entry.Length > 1 ? entry[1] : ""));
    }
}
