/*
 * Makes layers for pictures whose names follow from a food's: supply-x, x-raw and x-burnt, and for
 * drinks x-empty, x-full and x-stream. Find asks Made first and turns to AsDrawn when it gives
 * null, so null means that nothing is made here. Box, Cooked and Glass call Find or Need again, so
 * a made picture can rest on another made one.
 */
using System.Numerics;

namespace Tobrellan.Baker;

// What follows from a food's one drawing: raw and burnt, its box; of a drink the glass, empty and full, and its stream.
sealed partial class Easel
{
    const string Supply = "supply-";

    /// <param name="At">Of each piece in it, back to front, from the ware's foot.</param>
    sealed record Ware(string Body, float Lift, Vector2 Piece, Vector2[] At);

    static readonly Dictionary<string, Ware> wares = new()
    {
        ["bowl"] = new("plate/bowl-wide", 0, new(112, 84), [new(0, -92), new(-46, -70), new(46, -70), new(0, -56)]),
        ["basket"] = new("plate/basket", 0, new(116, 90), [new(0, -98), new(-46, -78), new(46, -78), new(0, -64)]),
        ["crate"] = new("plate/crate", -46, new(112, 88), [new(-46, -104), new(46, -104), new(-50, -74), new(50, -74), new(0, -82)]),
        ["box"] = new("plate/box", -50, new(108, 86), [new(-38, -106), new(38, -106), new(-44, -76), new(44, -76), new(0, -84)]),
    };

    Layer[]? Made(string name)
    {
        if (Looks.IsDrink(name))
            return Glass(name, filled: true, Looks.Word(name, "top"));
        // A variant that suits the food wins over a made one. A name in inWork is just being
        // derived, so it must come from its drawing.
        if (name.StartsWith(Supply, StringComparison.Ordinal))
            return Suits(name, name[Supply.Length..]) || inWork.Contains(name) ? null : Box(name[Supply.Length..]);
        // Cut at the last hyphen, so "ice-tea-full" is the food ice-tea at stage full.
        var cut = name.LastIndexOf('-');
        var (food, stage) = cut < 0 ? ("", "") : (name[..cut], name[(cut + 1)..]);
        if (food == "" || Suits(name, food))
            return null;
        return (stage, Looks.IsDrink(food)) switch
        {
            ("empty", true) => Glass(food, filled: false, ""),
            ("full", true) => Glass(food, filled: true, ""),
            ("stream", true) => [.. Filled(Need("stream", food), food)],
            ("raw", false) => Cooked(food, Looks.Word(food, "raw", "dough-raw")),
            ("burnt", false) => Cooked(food, "burnt"),
            _ => null,
        };
    }

    Layer[]? Cooked(string food, string way) => Find(food)?.Select(layer => layer with { Cook = Way(food, way) }).ToArray();

    /// <summary>
    /// Back to front: glass, filling, top, front. Only the front may be missing without a fault.
    /// </summary>
    Layer[] Glass(string drink, bool filled, string top)
    {
        var glass = Looks.Word(drink, "glass");
        return
        [
            .. Need(glass, drink),
            .. filled ? Filled(Need(glass + "-filling", drink), drink) : [],
            .. top == "" ? [] : Need(top, drink),
            .. Find(glass + "-front") ?? [],
        ];
    }

    IEnumerable<Layer> Filled(Layer[] layers, string drink) => layers.Select(layer => Recoloured(layer, Swap(drink, $"fill {Looks.Word(drink, "fill", "fill")}")));

    // A heap of the food, raw if it will be cooked.
    Layer[]? Box(string food)
    {
        var cooks = restaurant.File.Foods.Exists(row => row.LookOf(row.Number) == food && restaurant.File.FireOf(row.Number) is not null);
        if (Find(cooks && !Looks.IsDrink(food) ? food + "-raw" : food) is not { } piece)
            return null;
        if (!wares.TryGetValue(Looks.Word(food, "box", "bowl"), out var ware))
        {
            Fail(food, $"\"{Looks.Word(food, "box")}\" is no box; there is {string.Join(", ", wares.Keys)}");
            return [];
        }
        var foot = new Vector2(0, ware.Lift);
        // Pieces lie between the body and its front, so they stand in the ware. Fitted with 1 only
        // shrinks them; the last step scales all about the foot, so a bowl's piece box of 112 by
        // 84 ends as 98.56 by 73.92.
        Layer[] all = [.. Moved(Need(ware.Body, food), foot), .. ware.At.SelectMany(at => Fitted(piece, at, ware.Piece, 1)), .. Moved(Need(ware.Body + "-front", food), foot)];
        return [.. Moved(all, default, 0.88f)];
    }
}
