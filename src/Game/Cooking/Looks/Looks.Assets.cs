using System.Text.Json;

namespace Tobrellan.Game;

// Pictures, pieces, clips and sounds by name: the restaurant's, else its model's, else the pantry's.
public sealed partial class Looks
{
    public const string ParcelMark = "parcel:";

    const int usualOrder = 5;
    const float labelHeight = 0.62f;

    static readonly Vector2 label = new(94, 80);   // pixels
    static Dictionary<string, JsonElement>? pantryFoods;

    /// <summary>A baked picture beside a place.</summary>
    public readonly record struct Placed(Sprite? Sprite, Vector2 At, float Scale);

    /// <summary>Of the level that is played.</summary>
    public static Looks? Now => KitchenFile.Of(PlayerRuntimeData.LevelRegion)?.Looks;

    internal static Looks Load(IReadOnlyList<int> family)
    {
        var looks = new Looks(family, name => Assets.FindFile(name, ".json") is not null && Assets.Load<string>(name) is { } text ? (text, name) : null);
        foreach (var (file, line, text) in looks.Errors)
            Log.Error($"{file}({line}): {text}");
        return looks;
    }

    /// <summary>A drawing's sprite in the folder "kitchens/N". Only what has trims has one for the second and third level.</summary>
    public static string SpriteName(string drawing, int level = 1) => Bare(drawing).Replace('/', '-') + (level > 1 ? $"_{level}" : "");

    /// <summary>Food needs no group: "food/steak" is "steak".</summary>
    public static string Bare(string drawing) => drawing.StartsWith("food/", StringComparison.Ordinal) ? drawing["food/".Length..] : drawing;

    /// <summary>The drawing in the restaurant's colour and with the trims of a level; null when there is none.</summary>
    public Sprite? Picture(string drawing, int level = 1)
    {
        string[] names = [SpriteName(drawing, Math.Clamp(level, 1, 3)), SpriteName(drawing)];
        var path = Family.SelectMany(region => names.Select(name => $"kitchens/{region}/{name}"))
            .Append(drawing.Contains('/') ? $"art/{drawing}" : $"art/food/{drawing}")
            .FirstOrDefault(Assets.Has);
        return path is null ? null : Assets.Load<Sprite>(path);
    }

    /// <summary>One for each level; none when there is no such drawing.</summary>
    public Sprite?[] Levels(string drawing) => Picture(drawing) is { } first ? [first, Picture(drawing, 2), Picture(drawing, 3)] : [];

    /// <summary>The pictures under a key, back to front. "parcel:salad" is a crate with that picture on its label.</summary>
    public IEnumerable<Placed> Pictures(string look, string key, int level = 1)
    {
        if (key == "draw" && !ListsBody(look))
            return Picture(look, level) is { } own ? [new(own, default, Number(look, "k", 1))] : [];
        return Drawings(look, key, level).SelectMany(part => part.Drawing.StartsWith(ParcelMark, StringComparison.Ordinal)
            ? Parcel(part.Drawing[ParcelMark.Length..], part.At, part.Scale)
            : [new(Picture(part.Drawing, level), part.At, part.Scale)]);
    }

    /// <summary>A shut crate that shows on its label what is in it.</summary>
    public IEnumerable<Placed> Parcel(string content, Vector2 at, float scale)
    {
        yield return new(Picture("parcel"), at, scale);
        if (Picture(content) is not { } picture)
            yield break;
        var size = scale * Math.Min(label.X / picture.Size.X, label.Y / picture.Size.Y);
        yield return new(picture, at + new Vector2(0, labelHeight * scale) - ((new Vector2(0.5f) - picture.Pivot) * picture.Size * size / canvasUnits), size);
    }

    /// <summary>The order of a food on its plate: what lies on top counts more.</summary>
    public int Order(string food)
    {
        pantryFoods ??= JsonSerializer.Deserialize<Dictionary<string, JsonElement>>(Assets.Load<string>("art/food/food.json") ?? "{}")!;
        var drawing = Bare(Drawings(food, "from").FirstOrDefault().Drawing ?? food);
        var drawn = pantryFoods.TryGetValue(drawing, out var row) && row.TryGetProperty("z", out var z) ? z.GetInt32() : usualOrder;
        return (int)Number(food, "z", drawn);
    }

    /// <summary>The template that a look's places are made of; null when they need none.</summary>
    public string? Piece(string look) => Find("pieces", look, $"pieces/kitchen/{look}");

    /// <summary>The file of clips of this name; the pantry's are "rigs/machine-oven" and so on.</summary>
    public string? Clips(string name) => Find("rigs", name, $"rigs/machine-{name}");

    string? Find(string kind, string name, string shared) =>
        Family.Select(region => $"kitchens/{region}/{kind}/{name}").Append(shared).FirstOrDefault(path => Assets.FindFile(path, ".xml") is not null);

    /// <summary>The number to play a sound by: as given, or that of one in the restaurant's sounds.json. -1 when there is none.</summary>
    public int Sound(string name)
    {
        if (int.TryParse(name, out var number))
            return number;
        if (name == "" || Family.Select(region => SoundPath(region, name)).FirstOrDefault(path => SoundClips.Find(path) is not null) is not { } found)
            return -1;
        return VoiceManager.NumberOf(found);
    }

    public static string SoundPath(int region, string name) => $"Assets/Audio/Sounds/Kitchens/{region}/{name}";
}
