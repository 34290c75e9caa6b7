/*
 * Builds the drawings of the guests from shared parts and gives a recipe for each piece. Recipes
 * makes a key from the files beside the cast and looks for a folder of that key in the cache. Only
 * if it is not whole does a Cast draw the guests, through Draw, Pieces and Part, into one svg per
 * piece. The list of pieces is written last, and only without a fault, so a folder that has it was
 * finished.
 */
using System.Text.Json;
using System.Text.RegularExpressions;
using SkiaSharp;

namespace Tobrellan.Baker;

/// <summary>What stands inside a drawing, and the room that it takes.</summary>
readonly record struct Sketch(string Inside, SKRect Box)
{
    public static readonly Sketch Empty = new("", SKRect.Empty);

    /// <summary>
    /// The left one lies below. A side with nothing inside is dropped together with its box, which
    /// would otherwise pull the union towards (0, 0).
    /// </summary>
    public static Sketch operator +(Sketch a, Sketch b) =>
        a.Inside == "" ? b : b.Inside == "" ? a : new Sketch(a.Inside + b.Inside, SKRect.Union(a.Box, b.Box));

    public Sketch Within(string open, string close) => this with { Inside = open + Inside + close };
}

/// <summary>
/// Puts every guest of content/art/customer/cast.json together, in the pieces that content/rigs/guest.xml moves: "art/guests/maya/head".
/// A new line in the cast is a new guest.
/// </summary>
sealed partial class Cast
{
    /// <summary>Changes whenever guests are put together in another way.</summary>
    const string Version = "2";

    static readonly string[] hands = ["rest", "open", "point", "thumb"];

    readonly Kitchen kitchen;
    readonly string art;
    readonly string cast;
    readonly string made;
    readonly JsonElement rig;
    readonly Dictionary<string, Sketch> parts = [];
    int painted;
    /// <summary>
    /// Set by any guest and not cleared again: one fault keeps the list of all from being written.
    /// </summary>
    bool hasFault;

    Cast(Kitchen kitchen, string art, string cast, string made)
    {
        (this.kitchen, this.art, this.cast, this.made) = (kitchen, art, cast, made);
        using var table = JsonDocument.Parse(File.ReadAllText(Path.Combine(art, "rig.json")));
        // The clone outlives the document, which is disposed at the end of the constructor.
        rig = table.RootElement.Clone();
    }

    public static IEnumerable<Recipe> Recipes(Kitchen kitchen)
    {
        var art = Path.Combine(kitchen.Options.Content, "art", "customer");
        var cast = Path.Combine(art, "cast.json");
        if (!File.Exists(cast))
            return [];

        // Two thousand drawings are put together only when something in them has changed.
        var key = Kitchen.KeyOf(Directory.GetFiles(art).Order(StringComparer.Ordinal).Select(kitchen.Fingerprint).Append(Version));
        var made = Path.Combine(kitchen.Options.Cache, "guests", key);
        var list = Path.Combine(made, "list");
        if (!IsWhole(made, list))
        {
            try
            {
                using var table = JsonDocument.Parse(File.ReadAllText(cast));
                var maker = new Cast(kitchen, art, cast, made);
                // Filling the array draws all guests here, before hasFault is asked.
                string[] lines = [.. table.RootElement.EnumerateArray().SelectMany(maker.Draw)];
                // What could be drawn is still returned, but without a list the next bake draws
                // again and tells the fault again.
                if (maker.hasFault)
                    return lines.Select(line => RecipeOf(cast, made, line));
                File.WriteAllLines(list, lines);
            }
            catch (JsonException problem)
            {
                // The exception counts lines from zero, so 4 is told as 5.
                kitchen.Report(cast, (int)(problem.LineNumber ?? 0) + 1, problem.Message.Split(" LineNumber")[0]);
                return [];
            }
        }
        return File.ReadAllLines(list).Select(line => RecipeOf(cast, made, line));
    }

    // Old files are deleted one by one, and another checkout may do so at this moment.
    static bool IsWhole(string made, string list) =>
        File.Exists(list) && File.ReadLines(list).Count() == Directory.EnumerateFiles(made, "*.svg", SearchOption.AllDirectories).Count();

    // A line is "maya/head". Guests of all cities travel, so the first kitchen needs every one of them.
    static Recipe RecipeOf(string cast, string made, string line)
    {
        var path = line.Split('/');
        return new Recipe
        {
            File = cast,
            Line = 0,
            Folder = $"art/guests/{path[0]}",
            Name = path[1],
            Layers = [new Layer { Drawing = Path.Combine(made, path[0], path[1] + ".svg"), Pivot = "origin" }],
        };
    }

    List<string> Draw(JsonElement guest)
    {
        var id = Text(guest, "id");
        var lines = new List<string>();
        try
        {
            // Pieces runs only as the loop asks for more, so a missing entry or part surfaces
            // inside this try, and the pieces finished before it stay in lines.
            foreach (var (name, drawing) in Pieces(guest))
            {
                // It gets neither a file nor a line, so the counts that IsWhole compares stay
                // equal.
                if (drawing.Inside == "")
                    continue;
                Keep(Path.Combine(made, id, name + ".svg"), drawing);
                lines.Add($"{id}/{name}");
            }
        }
        catch (Exception problem) when (problem is KeyNotFoundException or FileNotFoundException)
        {
            kitchen.Report(cast, 0, $"guest {id}: {problem.Message}");
            hasFault = true;
        }
        return lines;
    }

    IEnumerable<(string Name, Sketch Drawing)> Pieces(JsonElement guest)
    {
        // From zero for each guest, so that the names in a drawing do not depend on the guests
        // before it.
        painted = 0;
        var outfit = guest.GetProperty("outfit");
        var cut = rig.GetProperty("outfits").GetProperty(Text(outfit, "style"));
        var own = new Dictionary<string, string[]>
        {
            ["skin"] = Ramp("skins", Text(guest, "skin")),
            ["hair"] = Ramp("hairs", Text(guest.GetProperty("hair"), "colour")),
            ["iris"] = Ramp("irises", Text(guest.GetProperty("eyes"), "iris")),
        };
        var cloth = With(own, Cloths(outfit));
        var sleeve = With(own, Sleeve(outfit, Text(cut, "sleeve")));
        var wear = guest.TryGetProperty("wear", out var list) ? list.EnumerateArray().ToArray() : [];
        // Each worn thing brings its own a, b and c but takes skin, hair and iris from the guest.
        // A part that fits none of the calls below is not drawn.
        Sketch Worn(Func<string, bool> fits) => All(wear
            .Where(one => fits(Text(one, "part")))
            .Select(one => Part(Text(one, "part"), With(own, Cloths(one)))));

        // Only the first hat decides about the hair; "hat-straw" is looked up as "straw". Without
        // a hat this is an undefined element, hence the tests of ValueKind.
        var hat = wear.Select(one => Text(one, "part")).FirstOrDefault(part => part.StartsWith("hat-")) is { } worn ? rig.GetProperty("hats").GetProperty(worn[4..]) : default;
        var style = Text(guest.GetProperty("hair"), "style");
        var hasHair = hat.ValueKind != JsonValueKind.Object || !hat.TryGetProperty("hair", out _);
        // A style may lack one side, so a missing file gives nothing here, while for other parts
        // it is a fault.
        Sketch Hair(string side) => hasHair && File.Exists(Drawing($"hair-{style}-{side}")) ? UnderHat(Part($"hair-{style}-{side}", own), hat) : Sketch.Empty;

        yield return ("back", Hair("back"));
        yield return ("body", Part("neck", cloth) + Part($"outfit-{Text(outfit, "style")}", cloth) + Worn(IsOnNeck));
        yield return ("upper", Part($"arm-upper-{Text(cut, "upper")}", sleeve));
        var lower = Text(cut, "lower");
        yield return ("lower-right", Part($"arm-lower-{lower}", sleeve));
        yield return ("lower-left", lower == "wide" ? Mirrored(Part("arm-lower-wide", sleeve)) : Part($"arm-lower-{lower}", sleeve));
        foreach (var hand in hands)
            yield return ($"hand-{hand}", Part($"hand-{hand}", cloth));

        yield return ("head", Part($"head-{Text(guest, "head")}", cloth));
        var marks = guest.TryGetProperty("marks", out var names) ? names.EnumerateArray().Select(mark => Part($"skin-{mark.GetString()}", cloth)) : [];
        // Marks and beard lie under the nose, so they go into its piece, before it.
        yield return ("nose", All(marks) + Worn(part => part.StartsWith("face-beard")) + Part($"nose-{Text(guest, "nose")}", cloth));
        yield return ("front", Hair("front") + Worn(part => part.StartsWith("hat-") || part.StartsWith("extra-") && !IsOnNeck(part)));

        var lash = Text(guest.GetProperty("eyes"), "set") == "lash" ? "-lash" : "";
        var bold = Text(guest, "brows") == "bold" ? "-bold" : "";
        var glasses = Worn(part => part.StartsWith("face-") && !part.StartsWith("face-beard"));
        foreach (var mood in rig.GetProperty("moods").EnumerateObject().Select(mood => mood.Name).Append("blink"))
        {
            yield return ($"eyes-{mood}", Eyes(guest, Part($"eyes-{mood}{lash}", cloth)));
            if (mood == "blink")
                continue;
            yield return ($"mouth-{mood}", Part($"mouth-{mood}", cloth));
            yield return ($"brows-{mood}", Part($"brows-{mood}{bold}", cloth) + glasses);
        }
        yield return ("mouth-eating-2", Part("mouth-eating-2", cloth));
    }

    static bool IsOnNeck(string part) => part is "extra-pearls" or "extra-scarf";

    static Sketch All(IEnumerable<Sketch> sketches) => sketches.Aggregate(Sketch.Empty, (all, one) => all + one);

    /// <summary>
    /// The sides change places as well as signs: a box from 10 to 40 becomes one from -40 to -10.
    /// </summary>
    static Sketch Mirrored(Sketch sketch) =>
        new($"<g transform=\"scale(-1 1)\">{sketch.Inside}</g>", new SKRect(-sketch.Box.Right, sketch.Box.Top, -sketch.Box.Left, sketch.Box.Bottom));

    /// <summary>
    /// The two moves keep the point (0, -262) in place while the eyes are scaled about it: with a
    /// size of [1.5, 1], x = 20 becomes 30 and heights stay.
    /// </summary>
    static Sketch Eyes(JsonElement guest, Sketch eyes) => guest.GetProperty("eyes").TryGetProperty("size", out var size)
        ? eyes.Within($"<g transform=\"translate(0 -262) scale({size[0]} {size[1]}) translate(0 262)\">", "</g>")
        : eyes;

    // A hat covers the hair above its line.
    Sketch UnderHat(Sketch hair, JsonElement hat)
    {
        if (hat.ValueKind != JsonValueKind.Object || !hat.TryGetProperty("line", out var line))
            return hair;
        var id = $"hat{painted++}";
        // Keeps what lies between y = line and y = 60, as y grows downwards: with a line of -300,
        // hair at -320 is gone and hair at -280 stays.
        return hair.Within($"<clipPath id=\"{id}\"><path d=\"M-260 {line}H260V60H-260Z\"/></clipPath><g clip-path=\"url(#{id})\">", "</g>");
    }

    // Colours

    string[] Ramp(string table, string name) => [.. rig.GetProperty(table).GetProperty(name).EnumerateArray().Select(colour => colour.GetString()!)];

    /// <summary>
    /// A mark without a cloth is left out, and Part then has no new colours for it.
    /// </summary>
    Dictionary<string, string[]> Cloths(JsonElement worn)
    {
        var cloths = new Dictionary<string, string[]>();
        foreach (var mark in (string[])["a", "b", "c"])
        {
            if (worn.TryGetProperty(mark, out var name))
                cloths[mark] = Ramp("cloths", name.GetString()!);
        }
        return cloths;
    }

    // "bac": the sleeve's first cloth is the outfit's second.
    Dictionary<string, string[]> Sleeve(JsonElement outfit, string order)
    {
        var cloths = Cloths(outfit);
        var sleeve = new Dictionary<string, string[]>();
        // With "bac", a gets the outfit's b, b its a, and c its c. Where the outfit names no cloth
        // for a letter, that mark's own colours are used. The order needs three letters.
        for (var i = 0; i < 3; i++)
            sleeve["abc"[i].ToString()] = cloths.GetValueOrDefault(order[i].ToString()) ?? Ramp("marks", order[i].ToString());
        return sleeve;
    }

    /// <summary>
    /// A new dictionary, so own stays as it was. The two must share no key, or ToDictionary throws.
    /// </summary>
    static Dictionary<string, string[]> With(Dictionary<string, string[]> own, Dictionary<string, string[]> cloths) =>
        own.Concat(cloths).ToDictionary(pair => pair.Key, pair => pair.Value);

    // Drawings

    string Drawing(string name) => Path.Combine(art, name + ".svg");

    /// <summary>A drawing in the guest's colours and with names of its own.</summary>
    Sketch Part(string name, Dictionary<string, string[]> colours)
    {
        if (!parts.TryGetValue(name, out var part))
            parts[name] = part = Read(Drawing(name));
        // Pairs each marked colour with the guest's at the same place in the ramp; Zip drops the
        // surplus of the longer one.
        var pairs = colours.SelectMany(pair => Ramp("marks", pair.Key).Zip(pair.Value)).ToArray();
        var key = $"p{painted++}_";
        // Parts in one piece may use the same ids, and a url could then find the wrong one. With
        // painted at 3, "shade" becomes "p3_shade" in both places.
        return part with { Inside = Ramps.Recolour(part.Inside, pairs).Replace("id=\"", $"id=\"{key}").Replace("url(#", $"url(#{key}") };
    }

    static Sketch Read(string file)
    {
        // Only what is inside the svg tag is kept, so attributes on the tag itself, such as a
        // fill, are lost.
        var drawing = Whole().Match(File.ReadAllText(file));
        float[] box = [.. drawing.Groups[1].Value.Split(' ').Select(float.Parse)];
        return new Sketch(drawing.Groups[2].Value, SKRect.Create(box[0], box[1], box[2], box[3]));
    }

    static void Keep(string file, Sketch drawing)
    {
        // Room for what reaches a little past the parts' own boxes: 100 by 80 becomes 120 by 100.
        // The viewBox grows with it, so one unit stays one pixel.
        var box = SKRect.Inflate(drawing.Box, 10, 10);
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllText(file, $"<svg xmlns=\"http://www.w3.org/2000/svg\" viewBox=\"{box.Left} {box.Top} {box.Width} {box.Height}\" width=\"{box.Width}\" height=\"{box.Height}\">{drawing.Inside}</svg>");
    }

    /// <summary>
    /// Within Pieces a missing name throws KeyNotFoundException, which Draw reports for the guest.
    /// </summary>
    static string Text(JsonElement element, string name) => element.GetProperty(name).GetString()!;

    [GeneratedRegex("<svg[^>]*viewBox=\"([^\"]*)\"[^>]*>(.*)</svg>", RegexOptions.Singleline)]
    private static partial Regex Whole();
}
