using System.Text.Json;

namespace Tobrellan.Game;

/// <summary>
/// What the "look" of a row or a food draws in one restaurant. Each key is looked up in its own looks.json, then in its model's,
/// then in the pantry's. content/restaurants/README.md lists the keys.
/// </summary>
public sealed partial class Looks
{
    /// <summary>The look of the kitchen as a whole: paint, room, mats.</summary>
    public const string Whole = "kitchen";

    const float canvasUnits = 100;

    /// <summary>One drawing: its foot stands beside the place, in the scene's units, y up.</summary>
    public readonly record struct Part(string Drawing, Vector2 At, float Scale);

    /// <summary>A cloth on the table, in the scene's units.</summary>
    public readonly record struct Mat(string Ramp, Vector2 At, Vector2 Size, string Cloth);

    /// <summary>The restaurant, its model, and that one's.</summary>
    public IReadOnlyList<int> Family { get; }

    public bool Knows(string look) => entries.ContainsKey(look);

    public JsonElement? Value(string look, string key)
    {
        for (var hops = 0; hops < entries.Count && entries.TryGetValue(look, out var entry); hops++)
        {
            if (entry.Values.TryGetValue(key, out var value))
                return value;
            if (!entry.Values.TryGetValue("like", out var other) || (IsBody(key) && entry.Values.Keys.Any(IsBody)))
                break;
            look = other.GetString()!;
        }
        return null;
    }

    static bool IsBody(string key) => key is "draw" or "levels";

    public bool Has(string look, string key) => Value(look, key) is not null;

    public bool IsDrink(string look) => Has(look, "glass");

    public string Word(string look, string key, string otherwise = "") => Value(look, key)?.ToString() ?? otherwise;

    public float Number(string look, string key, float otherwise) => Value(look, key) is { ValueKind: JsonValueKind.Number } value ? value.GetSingle() : otherwise;

    /// <summary>An offset in the scene's units. Some looks have one for each level.</summary>
    public Vector2 Offset(string look, string key, int level = 1) =>
        Value(look, key) is { } value ? Point(value[0].ValueKind == JsonValueKind.Array ? OfLevel(value, level) : value, 0) : default;

    public IEnumerable<Vector2> Offsets(string look, string key) => Items(look, key).Select(pair => Point(pair, 0));

    /// <summary>A box around a place, in the scene's units.</summary>
    public (Vector2 Middle, Vector2 Size)? Area(string look, string key) => Value(look, key) is { } box ? (Point(box, 0), Vector2.Abs(Point(box, 2))) : null;

    /// <summary>Mats lie where the kitchen file would say: from the middle of the view, y up.</summary>
    public IEnumerable<Mat> Mats()
    {
        string[] dyes = [.. Items(Whole, "dyes").Select(dye => dye.GetString()!)];
        return Items(Whole, "mats").Select((mat, index) => new Mat(
            dyes.Length > 0 ? dyes[index % dyes.Length] : mat[0].GetString()!,
            Upwards(Point(mat, 1)), Vector2.Abs(Point(mat, 3)), mat.GetArrayLength() > 5 ? mat[5].GetString()! : "checked"));
    }

    /// <summary>What stands in the room under "wall" or "decor", placed as mats are.</summary>
    public IEnumerable<Part> Scenery(string key) => Drawings(Whole, key).Select(part => part with { At = Upwards(part.At) });

    /// <summary>Which of its city's three rooms the restaurant has, unless it has one of its own.</summary>
    public int RoomNumber => (int)Number(Whole, "room", 1 + ((Family[^1] - 1) % 3));

    /// <summary>The city's track, unless the restaurant has another.</summary>
    public string Music => Word(Whole, "music", $"GameScene{ConfigureTable.CDManager.Data<ConfigureTable.LevelInfoTable>().GetCityIdByRegionId(Family[^1])}");

    /// <summary>The drawings under a key, back to front. "draw" is the body, which may be another at each level.</summary>
    public IEnumerable<Part> Drawings(string look, string key, int level = 1)
    {
        var rows = key == "draw" && Value(look, "levels") is { } levels ? OfLevel(levels, level)
            : key == "shop" && Value(look, key) is { ValueKind: JsonValueKind.Array } each && IsLevels(each) ? OfLevel(each, level)
            : Value(look, key);
        var usual = Number(look, "k", 1);
        return rows switch
        {
            null => [],
            { ValueKind: JsonValueKind.String } one => PartsOf(one, default, usual),
            { } list => list.EnumerateArray().SelectMany(row => PartsOf(row, default, usual)),
        };
    }

    /// <summary>What moves on a machine, by its role. A part without a position stands where the body does.</summary>
    public IEnumerable<(string Role, Part Part)> MovingParts(string look)
    {
        if (Value(look, "parts") is not { } parts)
            return [];
        var body = Drawings(look, "draw").FirstOrDefault().At;
        return parts.EnumerateObject().Select(role => (role.Name, PartsOf(role.Value, body, Number(look, "k", 1)).First()));
    }

    /// <summary>Whether a look lists its body. If not, the drawing of its own name is, where there is one.</summary>
    public bool ListsBody(string look) => Has(look, "draw") || Has(look, "levels");

    static IEnumerable<Part> PartsOf(JsonElement row, Vector2 usualAt, float usualScale)
    {
        var isPlaced = row.ValueKind == JsonValueKind.Array;
        var at = isPlaced ? Point(row, 1) : usualAt;
        var scale = isPlaced && row.GetArrayLength() > 3 ? row[3].GetSingle() : usualScale;
        return Layers((isPlaced ? row[0] : row).GetString()!).Select(drawing => new Part(drawing, at, scale));
    }

    // "device/oven+glow" is the oven with its glow, "device/oven*door" the door alone.
    static IEnumerable<string> Layers(string drawing)
    {
        var parts = drawing.Split('+', '*');
        if (!drawing.Contains('*'))
            yield return parts[0];
        foreach (var layer in parts[1..])
            yield return $"{parts[0]}-{layer}";
    }

    IEnumerable<JsonElement> Items(string look, string key) => Value(look, key) is { } list ? list.EnumerateArray() : [];

    static Vector2 Point(JsonElement numbers, int first) => new Vector2(numbers[first].GetSingle(), -numbers[first + 1].GetSingle()) / canvasUnits;

    static Vector2 Upwards(Vector2 point) => point with { Y = -point.Y };

    static JsonElement OfLevel(JsonElement levels, int level) => levels[Math.Clamp(level, 1, levels.GetArrayLength()) - 1];
}
