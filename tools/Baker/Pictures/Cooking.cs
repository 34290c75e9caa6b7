using System.Text.Json;
using SkiaSharp;

namespace Tobrellan.Baker;

/// <summary>
/// Raw, done and burnt looks from one picture: it is mixed towards its own brightness times a colour, as heat does.
/// content/art/cooking.json names the ways: [share, colour, gain].
/// </summary>
sealed class Cooking
{
    readonly Dictionary<string, string> ways = [];

    public static Cooking Read(Kitchen kitchen)
    {
        var cooking = new Cooking();
        var file = Path.Combine(kitchen.Options.Content, "art", "cooking.json");
        if (!File.Exists(file))
            return cooking;
        try
        {
            foreach (var (name, way) in JsonSerializer.Deserialize<Dictionary<string, JsonElement[]>>(File.ReadAllText(file))!)
                cooking.ways[name] = string.Join(' ', way.Select(part => part.ToString()));
        }
        catch (JsonException problem)
        {
            kitchen.Report(file, (int)(problem.LineNumber ?? 0) + 1, problem.Message.Split(" Path:")[0]);
        }
        return cooking;
    }

    /// <summary>A way by name, or written out as "0.86 #4A3440 0.9".</summary>
    public string? Find(string name) => ways.GetValueOrDefault(name) ?? (TryParse(name, out _, out _, out _) ? name : null);

    public static SKColorFilter Filter(string way)
    {
        TryParse(way, out var share, out var colour, out var gain);
        float[] light = [0.3f, 0.59f, 0.11f];
        float[] target = [colour.Red / 255f * gain, colour.Green / 255f * gain, colour.Blue / 255f * gain];
        var matrix = new float[20];
        for (var row = 0; row < 3; row++)
            for (var column = 0; column < 3; column++)
                matrix[row * 5 + column] = share * target[row] * light[column] + (row == column ? 1 - share : 0);
        matrix[18] = 1;
        return SKColorFilter.CreateColorMatrix(matrix);
    }

    static bool TryParse(string way, out float share, out SKColor colour, out float gain)
    {
        var words = way.Split(' ');
        colour = default;
        share = gain = 0;
        return words.Length == 3 && float.TryParse(words[0], out share) && SKColor.TryParse(words[1], out colour) && float.TryParse(words[2], out gain);
    }
}
