using System.Text.Json;

namespace Tobrellan.Game;

/// <summary>What the "look" of a row or food draws: see content/art/food/looks.json.</summary>
static class Looks
{
    const float labelHeight = 0.62f;

    static readonly Vector2 label = new(94, 80);   // pixels
    static Dictionary<string, JsonElement>? all;
    static Dictionary<string, JsonElement>? foods;

    /// <summary>One drawing: its foot stands beside the place, y up.</summary>
    public readonly record struct Part(string Sprite, Vector2 At, float Scale);

    static Dictionary<string, JsonElement> Read(string path) =>
        Assets.Load<string>(path) is { } text ? JsonSerializer.Deserialize<Dictionary<string, JsonElement>>(text) ?? [] : [];

    static JsonElement? Value(string look, string key) =>
        (all ??= Read("art/food/looks.json")).TryGetValue(look, out var row) && row.ValueKind == JsonValueKind.Object && row.TryGetProperty(key, out var value) ? value : null;

    /// <summary>Middles of the cloths on a kitchen's table, in the scene's units.</summary>
    public static IEnumerable<Vector2> Mats(int region)
    {
        if (Value("mats", region.ToString()) is not { } mats)
            yield break;
        foreach (var mat in mats.EnumerateArray())
            yield return new(((mat[1].GetSingle() + mat[3].GetSingle()) / 200) - 13.655f, 7.68f - ((mat[2].GetSingle() + mat[4].GetSingle()) / 200));
    }

    public static bool IsDrink(string look) => Value(look, "glass") is not null;

    public static string Word(string look, string key, string otherwise) => Value(look, key)?.GetString() ?? otherwise;

    public static float Number(string look, string key, float otherwise) => Value(look, key) is { ValueKind: JsonValueKind.Number } value ? value.GetSingle() : otherwise;

    /// <summary>An offset in the scene's units. Some looks have one for each level.</summary>
    public static Vector2 Offset(string look, string key, int level = 1)
    {
        if (Value(look, key) is not { ValueKind: JsonValueKind.Array } value)
            return default;
        return Point(value[0].ValueKind == JsonValueKind.Array ? OfLevel(value, level) : value, 0);
    }

    /// <summary>A box around a place, in the scene's units.</summary>
    public static (Vector2 Middle, Vector2 Size)? Area(string look, string key) => Value(look, key) is { } box ? (Point(box, 0), Vector2.Abs(Point(box, 2))) : null;

    static Vector2 Point(JsonElement numbers, int first) => new Vector2(numbers[first].GetSingle(), -numbers[first + 1].GetSingle()) / 100;

    static JsonElement OfLevel(JsonElement levels, int level) => levels[Math.Clamp(level, 1, levels.GetArrayLength()) - 1];

    /// <summary>The order of a food on its plate: what lies on top counts more.</summary>
    public static int Order(string food) =>
        (foods ??= Read("art/food/food.json")).TryGetValue(food, out var row) && row.TryGetProperty("z", out var z) ? z.GetInt32() : 5;

    /// <summary>The sprites for a level, back to front. "parcel:food/salad" is a crate with that picture on its label.</summary>
    public static IEnumerable<Part> Parts(string look, string key, int region, int level) => Drawings(look, key, level).SelectMany(part =>
        part.Sprite.Split(':') is ["parcel", var content] ? Parcel("art/" + content, part.At, part.Scale) : [part with { Sprite = Painted(part.Sprite, region, level) }]);

    /// <summary>The same as the look names them, before they are painted.</summary>
    public static IEnumerable<Part> Drawings(string look, string key, int level)
    {
        var rows = key == "draw" && Value(look, "levels") is { } levels ? OfLevel(levels, level) : Value(look, key);
        if (rows is not { } drawings)
            yield break;
        foreach (var row in drawings.EnumerateArray())
        {
            var scale = row.GetArrayLength() > 3 ? row[3].GetSingle() : Number(look, "k", 1);
            foreach (var sprite in Sprites(row[0].GetString()!))
                yield return new(sprite, Point(row, 1), scale);
        }
    }

    /// <summary>A shut crate that shows on its label what is in it.</summary>
    public static IEnumerable<Part> Parcel(string content, Vector2 at, float scale)
    {
        yield return new("art/food/parcel", at, scale);
        if (!Assets.Has(content) || Assets.Load<Sprite>(content) is not { } picture)
            yield break;
        var size = scale * Math.Min(label.X / picture.Size.X, label.Y / picture.Size.Y);
        yield return new(content, at + new Vector2(0, labelHeight * scale) - ((new Vector2(0.5f) - picture.Pivot) * picture.Size * size / 100), size);
    }

    // "device/oven+glow" is the oven with its glow, "device/oven*door" the door alone.
    static IEnumerable<string> Sprites(string drawing)
    {
        var parts = drawing.Split('+', '*');
        if (!drawing.Contains('*'))
            yield return parts[0];
        foreach (var layer in parts[1..])
            yield return $"{parts[0]}-{layer}";
    }

    /// <summary>The drawing in the restaurant's colour and with the trims of the level, where there is one.</summary>
    public static string Painted(string drawing, int region, int level)
    {
        var painted = $"art/painted/{region}-{Math.Clamp(level, 1, 3)}/{drawing[(drawing.LastIndexOf('/') + 1)..]}";
        return Assets.Has(painted) ? painted : $"art/{drawing}";
    }
}
