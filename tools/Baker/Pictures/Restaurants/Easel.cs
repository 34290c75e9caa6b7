using System.Numerics;
using SkiaSharp;
using Tobrellan.Game;

namespace Tobrellan.Baker;

/// <summary>
/// Turns the name of a picture into layers, in one restaurant's paint and a level's trims. A name is a drawing or a look with "from":
/// the restaurant's, its model's or the pantry's. What nobody drew is made of what there is.
/// </summary>
sealed partial class Easel
{
    static readonly string[] trims = ["", "trim honey", "trim plum"];

    readonly Kitchen kitchen;
    readonly Drawings drawings;
    readonly Ramps ramps;
    readonly Cooking cooking;
    readonly Restaurant restaurant;
    readonly string paint;
    readonly Dictionary<string, (string File, int Depth)> own = [];
    readonly HashSet<string> inWork = [];   // a look may be made from the drawing of its own name

    public Easel(Kitchen kitchen, Drawings drawings, Ramps ramps, Cooking cooking, Restaurant restaurant, string usualPaint)
    {
        (this.kitchen, this.drawings, this.ramps, this.cooking, this.restaurant) = (kitchen, drawings, ramps, cooking, restaurant);
        paint = Swap(Looks.Whole, $"paint {Looks.Word(Looks.Whole, "paint", usualPaint)}");
        for (var depth = 0; depth < restaurant.Folders.Length; depth++)
        {
            foreach (var file in restaurant.DrawingsAt(depth))
                own.TryAdd(Path.GetFileNameWithoutExtension(file), (file, depth));
        }
    }

    Looks Looks => restaurant.Looks;

    /// <summary>All that the restaurant and its models have drawn or derived.</summary>
    public IEnumerable<string> OwnNames => own.Keys.Concat(Looks.Own.Where(look => Looks.Has(look, "from")));

    /// <summary>Null when there is no such picture.</summary>
    public Layer[]? Paint(string name, int level)
    {
        var swaps = $"{paint} {Swap(Looks.Whole, trims[level - 1])}";
        return Find(Looks.Bare(name))?.Select(layer => Recoloured(layer, swaps)).ToArray();
    }

    /// <summary>Whether this variant was drawn for the food that the restaurant has, and not for one of the same name further up.</summary>
    public bool Suits(string variant, string food) => DepthOf(variant) <= (DepthOf(food) ?? int.MaxValue);

    int? DepthOf(string name) => Math.Min(DerivedAt(name), DrawnAt(name)) is var depth && depth < int.MaxValue ? depth : null;

    int DerivedAt(string name) => Looks.Has(name, "from") && !inWork.Contains(name) ? Looks.SourceOf(name)!.Value.Depth : int.MaxValue;

    int DrawnAt(string name) => own.TryGetValue(name, out var drawn) ? drawn.Depth : FileOf(name) is null ? int.MaxValue : restaurant.Folders.Length;

    string? FileOf(string name) => own.TryGetValue(name, out var drawn) ? drawn.File : drawings.Find(name.Contains('/') ? name : $"food/{name}", "");

    Layer[]? Find(string name) => Made(name) ?? AsDrawn(name);

    Layer[]? AsDrawn(string name)
    {
        if (DerivedAt(name) is var derived && derived < int.MaxValue && derived <= DrawnAt(name))
            return Derived(name);
        return FileOf(name) is { } file ? [new Layer { Drawing = file, Pivot = own.ContainsKey(name) ? "origin" : "" }] : null;
    }

    Layer[] Derived(string look)
    {
        inWork.Add(look);
        var (swap, cook) = (Swap(look, Looks.Word(look, "swap")), Way(look, Looks.Word(look, "cook")));
        var over = Looks.Word(look, "over") is { Length: > 0 } marks ? Need(marks, look).FirstOrDefault()?.Drawing ?? "" : "";
        Layer[] layers =
        [
            .. Looks.Drawings(look, "from").SelectMany(part => Moved(Need(part.Drawing, look), Pixels(part.At), part.Scale))
                .Select(layer => Recoloured(layer, swap) with { Cook = cook == "" ? layer.Cook : cook, Over = over == "" ? layer.Over : over }),
        ];
        inWork.Remove(look);
        return layers;
    }

    Layer[] Need(string name, string look)
    {
        if (Find(Looks.Bare(name)) is { } layers)
            return layers;
        Fail(look, $"there is no drawing \"{name}\" for {look}");
        return [];
    }

    // Only colours that are in it: then all restaurants share what was painted once.
    Layer Recoloured(Layer layer, string swaps)
    {
        var colours = drawings.StencilOf(layer.Drawing).Colours;
        var pairs = $"{layer.Swap} {swaps}".Split(' ', StringSplitOptions.RemoveEmptyEntries).DistinctBy(pair => pair.Split('>')[0]);
        return layer with { Swap = string.Join(' ', pairs.Where(pair => colours.Contains(pair.Split('>')[0]))) };
    }

    /// <summary>Pairs of colours as layers keep them; a mistake is told at the look.</summary>
    public string Swap(string look, string swaps)
    {
        if (ramps.Pairs(swaps, out var problem) is { } pairs)
            return Ramps.Text(pairs);
        Fail(look, problem);
        return "";
    }

    string Way(string look, string name)
    {
        if (name == "")
            return "";
        if (cooking.Find(name) is { } way)
            return way;
        Fail(look, $"no way of cooking '{name}'");
        return "";
    }

    public void Fail(string look, string problem)
    {
        var (file, line, _) = Looks.SourceOf(look) ?? (Path.Combine(restaurant.Folders[0], "looks.json"), 1, 0);
        kitchen.Report(file, line, problem);
    }

    // Arranging

    /// <summary>From the scene's units, y up, to those of pictures.</summary>
    public static Vector2 Pixels(Vector2 at) => new Vector2(at.X, -at.Y) * 100;

    public static IEnumerable<Layer> Moved(IEnumerable<Layer> layers, Vector2 to, float scale = 1) =>
        layers.Select(layer => layer with { At = to + (layer.At * scale), Grow = layer.Grow * scale });

    /// <summary>As large as fits into a box around a point.</summary>
    public IEnumerable<Layer> Fitted(IReadOnlyCollection<Layer> layers, Vector2 middle, Vector2 box, float atMost = float.MaxValue)
    {
        if (layers.Count == 0)
            return [];
        var bounds = BoundsOf(layers);
        var scale = Math.Min(atMost, Math.Min(box.X / bounds.Width, box.Y / bounds.Height));
        return Moved(layers, middle - (new Vector2(bounds.MidX, bounds.MidY) * scale), scale);
    }

    public SKRect BoundsOf(IEnumerable<Layer> layers) => layers.Select(BoundsOf).Aggregate(SKRect.Union);

    SKRect BoundsOf(Layer layer)
    {
        var stencil = drawings.StencilOf(layer.Drawing);
        var corner = layer.At - (layer.Grow * (layer.Pivot == "origin" ? stencil.Origin : drawings.NotesOn(layer.Drawing).Pivot ?? stencil.Size / 2));
        return SKRect.Create(corner.X, corner.Y, stencil.Size.X * layer.Grow, stencil.Size.Y * layer.Grow);
    }
}
