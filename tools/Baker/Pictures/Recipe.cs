using System.Numerics;
using System.Reflection;

namespace Tobrellan.Baker;

/// <summary>One picture to bake: layers on top of each other, all measured from the picture's own point (y down).</summary>
sealed record Recipe
{
    public required string File { get; init; }
    public required int Line { get; init; }

    /// <summary>The folder within content, the atlas of the sprite.</summary>
    public required string Folder { get; init; }
    public required string Name { get; init; }
    public required Layer[] Layers { get; init; }

    /// <summary>The visible shape. Without it the layers' own sizes count.</summary>
    public Vector2? Size { get; init; }
    public string Pivot { get; init; } = "";
    public float[]? Border { get; init; }

    /// <summary>Pixels per canvas unit; 0 leaves it to the rule.</summary>
    public float Scale { get; init; }

    /// <summary>"box" or "circle" cuts everything off outside the visible shape.</summary>
    public string Clip { get; init; } = "";

    /// <summary>dx, dy, blur and colour of a shadow below the whole picture.</summary>
    public string Shadow { get; init; } = "";

    public Tiles? Tiles { get; init; }

    /// <summary>1 to 99: coded with losses, which takes little room but a moment to load. 100: exactly. 0 leaves it to the rule.</summary>
    public int Quality { get; init; }

    /// <summary>Baked beside the running game, even in a folder that labels.json names as first, unless another of its pictures has to come early.</summary>
    public bool Later { get; init; }

    /// <summary>On a page of its own: for pictures whose neighbours are seldom shown with them.</summary>
    public bool Alone { get; init; }

    /// <summary>Everything that the result depends on.</summary>
    public string Key(Kitchen kitchen) => Kitchen.KeyOf(
        $"{PictureCache.Version} {Size} {Pivot} {string.Join(' ', Border ?? [])} {Scale} {Clip} {Shadow} {Tiles}",
        string.Join('\n', Layers.Select(layer => layer.Key(kitchen))));
}

/// <summary>A picture too big for one page is cut into squares.</summary>
sealed record Tiles(int Side);

sealed record Layer
{
    static readonly Layer plain = new();
    static readonly PropertyInfo[] properties = typeof(Layer).GetProperties();

    /// <summary>A drawing's file, or empty.</summary>
    public string Drawing { get; init; } = "";

    /// <summary>A ready picture's code ("1f969"), or empty.</summary>
    public string Ready { get; init; } = "";

    public Writing? Writing { get; init; }

    public Vector2 At { get; init; }
    public float Width { get; init; }
    public float Height { get; init; }
    public Vector2 Fit { get; init; }
    public Vector2 Stretch { get; init; }

    /// <summary>Width and height of a drawing that is cut to size: it says {w} and {h}, or {w-16}.</summary>
    public Vector2 Cut { get; init; }
    public string Pivot { get; init; } = "";
    public float Grow { get; init; } = 1;
    public float Turn { get; init; }
    public bool Flip { get; init; }
    public float Alpha { get; init; } = 1;
    public string Tint { get; init; } = "";
    public float Grey { get; init; }
    public string Cook { get; init; } = "";
    public string Swap { get; init; } = "";
    public string Over { get; init; } = "";
    public string OverSwap { get; init; } = "";
    public float Blur { get; init; }
    public float Sweep { get; init; }

    public string Key(Kitchen kitchen) =>
        // Where the files lie does not matter, what is in them does.
        $"{Settings(this with { Drawing = "", Over = "", Swap = kitchen.Drawings.SwapIn(Drawing, Swap), OverSwap = kitchen.Drawings.SwapIn(Over, OverSwap) })} {FileKey(kitchen, Drawing)} {FileKey(kitchen, Over)} {(Ready != "" ? kitchen.Packages.VersionOf(ReadyFile) : "")}"
        + (Writing is null ? "" : kitchen.Packages.VersionOf(kitchen.Faces.Files[Writing.Face]));

    internal string ReadyFile => $"@lobehub/fluent-emoji-3d/assets/{Ready}.webp";

    // Only what is set: an attribute that is new to recipes does not make all pictures new.
    static string Settings(Layer layer) => string.Join(' ', properties
        .Select(property => (property.Name, Value: property.GetValue(layer), Plain: property.GetValue(plain)))
        .Where(setting => !Equals(setting.Value, setting.Plain))
        .Select(setting => $"{setting.Name}={setting.Value}"));

    static string FileKey(Kitchen kitchen, string file) => file == "" ? "" : $"{kitchen.Fingerprint(file)} {kitchen.Drawings.NotesOn(file)}";
}
