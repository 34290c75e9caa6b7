using System.Collections.Concurrent;
using System.Numerics;
using System.Text.Json;
using System.Text.RegularExpressions;

namespace Tobrellan.Baker;

/// <summary>What the table of a drawing's folder says about it, in pixels from the file's upper left corner.</summary>
sealed record DrawingNotes(Vector2? Pivot = null, float[]? Pad = null, float[]? Slice = null)
{
    public override string ToString() => $"{Pivot} {string.Join(',', Pad ?? [])} {string.Join(',', Slice ?? [])}";
}

/// <summary>The authors' drawings by path: "food/steak" is content/art/food/steak.svg.</summary>
sealed partial class Drawings(Kitchen kitchen)
{
    static readonly string[] endings = [".svg", ".png", ".webp", ".jpg"];

    readonly Dictionary<string, Dictionary<string, DrawingNotes>> tables = [];
    readonly ConcurrentDictionary<(string File, string Swap), string> swaps = [];
    readonly Dictionary<string, Stencil> stencils = [];

    public static bool IsDrawing(string file) => endings.Contains(Path.GetExtension(file));

    /// <summary>Looks beside the recipe first, then in content/art, then in content.</summary>
    public string? Find(string name, string folder)
    {
        foreach (var root in (string[])[folder, Path.Combine(kitchen.Options.Content, "art"), kitchen.Options.Content])
            foreach (var ending in endings)
                if (File.Exists(Path.Combine(root, name + ending)))
                    return Path.GetFullPath(Path.Combine(root, name + ending));
        return null;
    }

    public Stencil StencilOf(string file) => stencils.TryGetValue(file, out var known) ? known : stencils[file] = Stencil.Of(file);

    /// <summary>Folder "food" may have a "food.json" with feet, slices and layers. Empty notes for what it does not name.</summary>
    public DrawingNotes NotesOn(string file)
    {
        var folder = Path.GetDirectoryName(file)!;
        lock (tables)
        {
            if (!tables.TryGetValue(folder, out var notes))
                tables[folder] = notes = ReadTable(Path.Combine(folder, Path.GetFileName(folder) + ".json"));
            return notes.GetValueOrDefault(Path.GetFileNameWithoutExtension(file)) ?? new DrawingNotes();
        }
    }

    /// <summary>The part of a swap that finds its colour in the drawing: a plate without trims is the same at every level.</summary>
    public string SwapIn(string file, string swap) => file == "" || swap == "" ? "" : swaps.GetOrAdd((file, swap), static asked =>
    {
        var text = File.ReadAllText(asked.File);
        return Ramps.Text([.. Ramps.PairsIn(asked.Swap).Where(pair => text.Contains(pair.From, StringComparison.OrdinalIgnoreCase))]);
    });

    Dictionary<string, DrawingNotes> ReadTable(string file)
    {
        var notes = new Dictionary<string, DrawingNotes>();
        if (!File.Exists(file))
            return notes;
        try
        {
            using var table = JsonDocument.Parse(File.ReadAllText(file));
            foreach (var row in table.RootElement.EnumerateObject())
                if (row.Value.ValueKind == JsonValueKind.Object)
                    Note(notes, row.Name, row.Value);
        }
        catch (JsonException problem)
        {
            kitchen.Report(file, (int)(problem.LineNumber ?? 0) + 1, problem.Message.Split(" LineNumber")[0]);
        }
        return notes;
    }

    // Layers of one thing take its pivot: drawn at the same point they lie right.
    static void Note(Dictionary<string, DrawingNotes> notes, string name, JsonElement row)
    {
        var pivot = Numbers(row, "pivot") ?? Numbers(row, "foot");
        var size = Numbers(row, "size") ?? [row.TryGetProperty("w", out var w) ? w.GetSingle() : 0, row.TryGetProperty("h", out var h) ? h.GetSingle() : 0];
        var point = pivot is null ? new Vector2(size[0], size[1]) / 2 : new Vector2(pivot[0], pivot[1]);
        notes[name] = new DrawingNotes(pivot is null && size[0] == 0 ? null : point, Numbers(row, "pad"), Numbers(row, "slice"));
        if (row.TryGetProperty("layers", out var layers) && layers.ValueKind == JsonValueKind.Object)
            foreach (var layer in layers.EnumerateObject())
                notes[$"{name}-{layer.Name}"] = new DrawingNotes(point - new Vector2(layer.Value[0].GetSingle(), layer.Value[1].GetSingle()));
    }

    static float[]? Numbers(JsonElement row, string name) =>
        row.TryGetProperty(name, out var value) && value.ValueKind == JsonValueKind.Array ? [.. value.EnumerateArray().Select(v => v.GetSingle())] : null;

    /// <summary>Where a drawing's own (0, 0) lies, from its upper left corner, in canvas units.</summary>
    public static Vector2 OriginOf(string svg)
    {
        var head = svg[..Math.Min(svg.Length, 600)];
        if (ViewBox().Match(head) is not { Success: true } box)
            return default;
        float[] view = [.. box.Groups[1].Value.Split((char[])[' ', ','], StringSplitOptions.RemoveEmptyEntries).Select(float.Parse)];
        var width = Width().Match(head) is { Success: true } w ? float.Parse(w.Groups[1].Value) : view[2];
        return new Vector2(-view[0], -view[1]) * (width / view[2]);
    }

    /// <summary>Null unless the drawing's head says it in whole numbers.</summary>
    public static Vector2? SizeOf(string svg) =>
        WholeSize().Match(svg[..Math.Min(svg.Length, 600)]) is { Success: true } size ? new Vector2(int.Parse(size.Groups[1].Value), int.Parse(size.Groups[2].Value)) : null;

    [GeneratedRegex("^\\s*(?:<[?!][^>]*>\\s*)*<svg[^>]*\\swidth=\"([0-9]+)(?:\\.0+)?\"\\s+height=\"([0-9]+)(?:\\.0+)?\"")]
    private static partial Regex WholeSize();

    [GeneratedRegex("<svg[^>]*\\sviewBox=\"([^\"]+)\"")]
    private static partial Regex ViewBox();

    [GeneratedRegex("<svg[^>]*\\swidth=\"([0-9.]+)")]
    private static partial Regex Width();
}
