using System.Text.Json;

namespace Tobrellan.Game;

/// <summary>What the "look" of a row or food draws: see content/art/food/looks.json.</summary>
static class Looks
{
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

    public static bool Knows(string look) => (all ??= Read("art/food/looks.json")).ContainsKey(look);

    public static float Number(string look, string key, float otherwise) => Value(look, key) is { ValueKind: JsonValueKind.Number } value ? value.GetSingle() : otherwise;

    /// <summary>An offset in the scene's units.</summary>
    public static Vector2 Offset(string look, string key) =>
        Value(look, key) is { ValueKind: JsonValueKind.Array } value && value.GetArrayLength() == 2 && value[0].ValueKind == JsonValueKind.Number
            ? new Vector2(value[0].GetSingle(), -value[1].GetSingle()) / 100
            : default;

    /// <summary>The order of a food on its plate: what lies on top counts more.</summary>
    public static int Order(string food) =>
        (foods ??= Read("art/food/food.json")).TryGetValue(food, out var row) && row.TryGetProperty("z", out var z) ? z.GetInt32() : 5;

    /// <summary>The drawings for a level, back to front.</summary>
    public static IEnumerable<Part> Parts(string look, string key, int region, int level)
    {
        var rows = key == "draw" && Value(look, "levels") is { } levels ? levels[Math.Clamp(level, 1, levels.GetArrayLength()) - 1] : Value(look, key);
        if (rows is not { } drawings)
            yield break;
        foreach (var row in drawings.EnumerateArray())
        {
            var scale = row.GetArrayLength() > 3 ? row[3].GetSingle() : Number(look, "k", 1);
            foreach (var sprite in Sprites(row[0].GetString()!))
                yield return new(Painted(sprite, region, level), new Vector2(row[1].GetSingle(), -row[2].GetSingle()) / 100, scale);
        }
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
