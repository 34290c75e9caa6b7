using System.Text.Json;
using SkiaSharp;

namespace Tobrellan.Baker;

/// <summary>Colour ramps by name, from light to deep. Drawings are recoloured by replacing the colours of one ramp by another's.</summary>
sealed class Ramps
{
    readonly Dictionary<string, string[]> ramps = [];

    /// <summary>Reads every ramps.json below content/art. Later names win, which no file relies on.</summary>
    public static Ramps Read(Kitchen kitchen)
    {
        var all = new Ramps();
        var art = Path.Combine(kitchen.Options.Content, "art");
        if (!Directory.Exists(art))
            return all;
        foreach (var file in Directory.GetFiles(art, "ramps.json", SearchOption.AllDirectories).Order(StringComparer.Ordinal))
        {
            try
            {
                foreach (var (name, colours) in JsonSerializer.Deserialize<Dictionary<string, string[]>>(File.ReadAllText(file))!)
                    all.ramps[name] = colours;
            }
            catch (JsonException problem)
            {
                kitchen.Report(file, (int)(problem.LineNumber ?? 0) + 1, problem.Message.Split(" Path:")[0]);
            }
        }
        return all;
    }

    /// <summary>
    /// Turns "paint rose, trim #AA..,#BB..,#CC.." into pairs of colours. Null, with the reason, when a name is unknown.
    /// Ramps of five and of three steps have the middle in common.
    /// </summary>
    public (string From, string To)[]? Pairs(string swaps, out string problem)
    {
        problem = "";
        var pairs = new List<(string, string)>();
        foreach (var swap in swaps.Split(';', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries))
        {
            var words = swap.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            if (words.Length != 2)
            {
                problem = $"'{swap}' is no swap; write \"paint rose; trim honey\"";
                return null;
            }
            if (Colours(words[0]) is not { } from || Colours(words[1]) is not { } to)
            {
                problem = $"no colour ramp '{(Colours(words[0]) is null ? words[0] : words[1])}'";
                return null;
            }
            var steps = Math.Min(from.Length, to.Length);
            for (var i = 0; i < steps; i++)
                pairs.Add((from[i + (from.Length - steps) / 2], to[i + (to.Length - steps) / 2]));
        }
        return [.. pairs];
    }

    string[]? Colours(string name) => name.StartsWith('#')
        ? name.Split(',') is var colours && colours.All(c => SKColor.TryParse(c, out _)) ? colours : null
        : ramps.GetValueOrDefault(name);

    /// <summary>The pairs as a layer keeps them.</summary>
    public static string Text((string From, string To)[] pairs) => string.Join(' ', pairs.Select(pair => $"{pair.From}>{pair.To}"));

    /// <summary>The reverse of <see cref="Text"/>.</summary>
    public static (string From, string To)[] PairsIn(string text) =>
        [.. text.Split(' ').Select(pair => (pair[..pair.IndexOf('>')], pair[(pair.IndexOf('>') + 1)..]))];

    /// <summary>Replaces all colours in one pass, so that a new one is not replaced again.</summary>
    public static string Recolour(string svg, (string From, string To)[] pairs)
    {
        foreach (var (from, to) in pairs)
            svg = svg.Replace(from, "#~" + to[1..], StringComparison.OrdinalIgnoreCase);
        return svg.Replace("#~", "#");
    }
}
