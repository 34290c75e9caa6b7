/*
 * Merges the looks files of a restaurant and its models with the pantry's into one table of
 * checked values. The constructor goes from the pantry down to the restaurant itself, so a nearer
 * file overrides a farther one key by key. Read parses one file and hands each look to Take, which
 * lays it over the entry so far and checks the new values against shapes. Mistakes in the JSON
 * gather in Errors and the reading goes on. The getters index into these values without testing
 * them again, so they lean on the checks here.
 */
using System.Text.Json;

namespace Tobrellan.Game;

// The files, laid over each other. A wrong value is told and left out.
public sealed partial class Looks
{
    public const string Pantry = "art/food/looks.json";

    static readonly JsonSerializerOptions format = new() { ReadCommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true };

    /// <summary>
    /// Keys holds whole names split by spaces, and Example ends the error message. A new key needs
    /// a place here, or Take turns it down.
    /// </summary>
    static readonly (string Keys, Func<JsonElement, bool> Fits, string Example)[] shapes =
    [
        ("like moves clips lands swap cook over raw box glass fill top paint music", IsWord, "a word"),
        ("k food cup share sparks cold rises z", IsNumber, "a number"),
        ("sound pour", value => IsWord(value) || IsNumber(value), "a sound's number or name"),
        ("draw free locked held busy door front from wall decor", IsDrawings, """[["device/oven", 0, 60]]"""),
        ("levels", IsLevels, "a list of drawings for each level"),
        ("shop", value => IsDrawings(value) || IsLevels(value), "drawings, or a list of them for each level"),
        ("parts", value => value.ValueKind == JsonValueKind.Object && value.EnumerateObject().All(role => IsDrawing(role.Value)), """{"lid": "device/pot-lid"}"""),
        ("clock steam spout", value => AreNumbers(value, 2) || IsList(value, pair => AreNumbers(pair, 2)), "[x, y]"),
        ("portions", value => IsList(value, pair => AreNumbers(pair, 2)), "[[x, y], [x, y]]"),
        ("label", value => AreNumbers(value, 3), "[x, y, scale]"),
        ("tap", value => AreNumbers(value, 4), "[x, y, width, height]"),
        ("room", value => IsNumber(value) || value.ValueKind == JsonValueKind.Object, "1 to 3, or a room as in rooms.json"),
        ("mats", value => IsList(value, IsMat), """[["wall-rose", x, y, width, height]]"""),
        ("dyes", value => IsList(value, IsWord), """["wall-rose", "wall-mint"]"""),
    ];

    readonly Dictionary<string, Entry> entries = [];

    /// <param name="Depth">0 for the restaurant's own, 1 for its model's, and so on to the pantry.</param>
    sealed record Entry(string File, int Line, int Depth, Dictionary<string, JsonElement> Values);

    /// <param name="read">Gives a file by the name that the game knows it by, and where it lies; null when there is none.</param>
    public Looks(IReadOnlyList<int> family, Func<string, (string Text, string File)?> read)
    {
        Family = family;
        // With family [12, 5] the pantry is read at depth 2, kitchens/5 at depth 1 and kitchens/12
        // at depth 0.
        for (var depth = family.Count; depth >= 0; depth--)
        {
            // The pattern does not match null, so a file that isn't there is skipped without an
            // error.
            if (read(depth == family.Count ? Pantry : $"kitchens/{family[depth]}/looks.json") is var (text, file))
                Read(text, file, depth);
        }
    }

    public List<(string File, int Line, string Text)> Errors { get; } = [];

    /// <summary>The looks that the restaurant or a model of it speaks of.</summary>
    public IEnumerable<string> Own => entries.Where(entry => entry.Value.Depth < Family.Count).Select(entry => entry.Key);

    /// <summary>Where a look was written last, and how far up the family that is.</summary>
    public (string File, int Line, int Depth)? SourceOf(string look) => entries.TryGetValue(look, out var entry) ? (entry.File, entry.Line, entry.Depth) : null;

    void Read(string text, string file, int depth)
    {
        try
        {
            var lines = text.Split('\n');
            foreach (var (look, values) in JsonSerializer.Deserialize<Dictionary<string, Dictionary<string, JsonElement>>>(text, format) ?? [])
                Take(look, values, new(file, 1 + Array.FindIndex(lines, line => line.TrimStart().StartsWith($"\"{look}\"", StringComparison.Ordinal)), depth, []));
        }
        catch (JsonException damage)
        {
            // LineNumber counts from 0. The splits cut off the position that the library adds to
            // its message.
            Errors.Add((file, (int)(damage.LineNumber ?? 0) + 1, damage.Message.Split(" Path:")[0].Split(" LineNumber")[0]));
        }
    }

    void Take(string look, Dictionary<string, JsonElement> values, Entry entry)
    {
        foreach (var (key, value) in entries.GetValueOrDefault(look)?.Values ?? [])
        {
            // Drawings asks for "levels" before "draw". If the new file has either, both older
            // ones go, or an old "levels" would hide a new "draw".
            if (!IsBody(key) || !values.Keys.Any(IsBody))
                entry.Values[key] = value;
        }
        foreach (var (key, value) in values)
        {
            // For an unknown key Find gives a default tuple, whose Fits is null.
            if (Array.Find(shapes, shape => shape.Keys.Split(' ').Contains(key)) is not { Fits: not null } shape)
                Errors.Add((entry.File, entry.Line, $"a look has no \"{key}\""));
            else if (!shape.Fits(value))
                Errors.Add((entry.File, entry.Line, $"\"{key}\" of {look} should be {shape.Example}"));
            else
                entry.Values[key] = value;
        }
        entries[look] = entry;
    }

    static bool IsWord(JsonElement value) => value.ValueKind == JsonValueKind.String;

    static bool IsNumber(JsonElement value) => value.ValueKind == JsonValueKind.Number;

    static bool IsList(JsonElement value, Func<JsonElement, bool> each) => value.ValueKind == JsonValueKind.Array && value.EnumerateArray().All(each);

    /// <summary>
    /// IsList must come first, as GetArrayLength throws on anything but an array.
    /// </summary>
    static bool AreNumbers(JsonElement value, int count) => IsList(value, IsNumber) && value.GetArrayLength() == count;

    static bool IsDrawing(JsonElement value) =>
        IsWord(value) || (value.ValueKind == JsonValueKind.Array && value.GetArrayLength() is 3 or 4 && IsWord(value[0]) && value.EnumerateArray().Skip(1).All(IsNumber));

    static bool IsDrawings(JsonElement value) => IsWord(value) || IsList(value, IsDrawing);

    /// <summary>
    /// OfLevel needs at least one level to clamp to. [["a", 0, 60]] does not pass, since 0 is no
    /// drawing, but [["a"], ["b"]] does; that is how Drawings tells the two forms of "shop" apart.
    /// </summary>
    static bool IsLevels(JsonElement value) => IsList(value, level => IsList(level, IsDrawing)) && value.GetArrayLength() > 0;

    static bool IsMat(JsonElement value) =>
        value.ValueKind == JsonValueKind.Array && value.GetArrayLength() is 5 or 6
        && value.EnumerateArray().Index().All(item => item.Index is 0 or 5 ? IsWord(item.Item) : IsNumber(item.Item));
}
