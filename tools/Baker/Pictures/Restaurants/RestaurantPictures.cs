/*
 * Gathers the drawing names that a restaurant's foods, place rows, looks and templates mention,
 * and turns them into recipes kept under their sprite names. All makes one instance per
 * restaurant, runs Collect to fill that dictionary, and only then yields it, followed by the
 * upgrade and sign recipes. Add is the gate for named drawings: it paints through the easel, skips
 * names already kept, and answers false when nothing can be painted, which callers may report
 * against the kitchen row, the look or the template line. Mats and room parts are entered without
 * it.
 */
using System.Numerics;
using System.Text.Json;
using System.Text.RegularExpressions;
using Tobrellan.Game;

namespace Tobrellan.Baker;

/// <summary>
/// The recipes of the sprite folder "kitchens/N": all that restaurant N's kitchen file, looks and pieces name.
/// What an heir has in common with its model is painted and stored once, as all equal pictures are.
/// </summary>
sealed partial class RestaurantPictures(Kitchen kitchen, Restaurant restaurant, Easel easel, Rooms rooms)
{
    static readonly string[] drawingKeys = ["draw", "free", "locked", "held", "busy", "door", "front"];
    static readonly string[] variants = ["-front", "-bubble", "-grill", "-tower", "-fresh", "-portion"];

    readonly Dictionary<string, Recipe[]> pictures = [];   // by name, for each level that differs

    /// <summary>
    /// Hides System.IO.File inside this class, so reading from disk has to be written out in full
    /// below.
    /// </summary>
    KitchenFile File => restaurant.File;
    Looks Looks => restaurant.Looks;

    public static string FolderOf(int region) => $"kitchens/{region}";

    /// <summary>
    /// Runs as it is enumerated, so problems are reported only while the caller reads the recipes.
    /// One Rooms serves all restaurants and thus reads rooms.json at most once.
    /// </summary>
    public static IEnumerable<Recipe> All(Kitchen kitchen, Drawings drawings, Ramps ramps, Cooking cooking)
    {
        var rooms = new Rooms(kitchen, drawings, ramps);
        foreach (var restaurant in Restaurant.All(kitchen.Options.Content))
        {
            var easel = new Easel(kitchen, drawings, ramps, cooking, restaurant, rooms.PaintOf(restaurant.File.room, restaurant.Looks));
            var own = new RestaurantPictures(kitchen, restaurant, easel, rooms);
            own.Collect();
            foreach (var recipe in own.pictures.Values.SelectMany(levels => levels).Concat(new UpgradePictures(restaurant, easel).Recipes()).Concat(new SignPictures(restaurant, easel).Recipes()))
                yield return recipe;
        }
    }

    void Collect()
    {
        foreach (var (file, line, text) in Looks.Errors)
            kitchen.Report(file, line, text);
        foreach (var name in easel.OwnNames.Append("parcel"))
            Add(name);
        File.Foods.ForEach(AddFood);
        // A slot row has a look for each thing it holds, other rows one look for all their points:
        // a slot with 6 points and 2 holds gives the looks of index 0 and 1, another row just that
        // of index 0.
        var looks = File.Rows.SelectMany(row => row.Points.Take(row.Kind == PlaceKind.slot ? row.holds.Count : 1).Select((_, index) => (Look: File.LookOf(row, index), Row: row))).ToList();
        foreach (var (look, row) in looks)
            AddLook(look, row);
        foreach (var template in restaurant.Templates(looks.Select(each => each.Look)))
            AddNamedIn(template);
        AddScenery();
    }

    void AddFood(FoodRow food)
    {
        var look = food.LookOf(food.Number);
        if (!Add(look))
        {
            Fail(food, $"there is no drawing \"{look}\" for food {food.Number}");
            return;
        }
        var isMade = File.FireOf(food.Number) is not null || food.Parts.HasMachine || File.Rows.Exists(row => row.gives == food.Number && row.Parts.HasMachine);
        // A drink's stages win over those of cooking. Add's answer is ignored for them, so a stage
        // without a drawing is left out silently.
        string[] stages = Looks.IsDrink(look) ? ["-empty", "-full", "-stream"] : isMade ? ["-raw", "-burnt"] : [];
        foreach (var ending in stages.Concat(variants.Where(variant => easel.Suits(look + variant, look))))
            Add(look + ending);
        CheckClips(look, "clips");
        if (Looks.Word(look, "lands") is { Length: > 0 } sound && !Enum.IsDefined(typeof(Game.CommonDefine.Common.ProductSoundType), sound))
            easel.Fail(look, $"\"{sound}\" is no sound to land with");
    }

    void AddLook(string look, PlaceRow row)
    {
        // A look that lists its own body is not painted by name; its parts come in through Need
        // below.
        var isDrawn = !Looks.ListsBody(look) && Add(look);
        if (!isDrawn && !Looks.Knows(look) && look != "" && row.Kind != PlaceKind.slot)
            Fail(row, $"there is no look \"{look}\"");
        var named = drawingKeys.SelectMany(key => Enumerable.Range(1, 3).SelectMany(level => Looks.Drawings(look, key, level)));
        Need(look, named.Concat(Looks.MovingParts(look).Select(role => role.Part)));
        CheckClips(look, "moves");
    }

    void Need(string look, IEnumerable<Looks.Part> parts)
    {
        foreach (var drawing in parts.Select(part => part.Drawing.Replace(Looks.ParcelMark, "")).Where(drawing => !Add(drawing)))
            easel.Fail(look, $"there is no drawing \"{drawing}\" for {look}");
    }

    void CheckClips(string look, string key)
    {
        if (Looks.Word(look, key) is not ("" or "none") and var clips && !restaurant.HasClips(clips))
            easel.Fail(look, $"there are no clips \"{clips}\" for {look}");
    }

    void AddNamedIn(string template)
    {
        foreach (var (index, line) in System.IO.File.ReadLines(template).Index())
        {
            foreach (var drawing in NamedDrawing().Matches(line).Select(match => match.Groups[1].Value).Where(drawing => !Add(drawing)))
                kitchen.Report(template, index + 1, $"there is no drawing \"{drawing}\"");
        }
    }

    void AddScenery()
    {
        Need(Looks.Whole, Looks.Scenery("wall").Concat(Looks.Scenery("decor")));
        foreach (var (index, mat) in Looks.Mats().Index())
        {
            var cloth = Path.Combine(kitchen.Options.Content, "art", "mats", mat.Cloth + ".svg");
            // A mat of 1.2 by 0.8 is cut at 120 by 80, and keeps its number in the list even if an
            // earlier cloth is missing.
            if (System.IO.File.Exists(cloth))
                Keep($"mat-{index + 1}", [new Layer { Drawing = cloth, Cut = Vector2.Round(mat.Size * 100), Swap = easel.Swap(Looks.Whole, $"mat {mat.Ramp}") }]);
            else
                easel.Fail(Looks.Whole, $"content/art/mats has no cloth \"{mat.Cloth}\"");
        }
        if (Looks.Value(Looks.Whole, "room") is not { ValueKind: JsonValueKind.Object } room)
            return;
        foreach (var part in rooms.Own(File.room, room, problem => easel.Fail(Looks.Whole, problem)))
            pictures[part.Name] = [part with { Folder = FolderOf(restaurant.Region) }];
    }

    /// <summary>False when there is no such picture.</summary>
    bool Add(string drawing)
    {
        var name = Looks.SpriteName(drawing);
        if (pictures.ContainsKey(name))
            return true;
        if (easel.Paint(drawing, 1) is not { Length: > 0 } first)
            return false;
        // Level 3 is painted only if level 2 differs from level 1, so a drawing that changes must
        // do so by level 2. A name that paints at level 1 has to paint at the other levels as
        // well.
        var second = easel.Paint(drawing, 2)!;
        Keep(drawing, second.SequenceEqual(first) ? [first] : [first, second, easel.Paint(drawing, 3)!]);
        return true;
    }

    void Keep(string drawing, params Layer[][] levels) => pictures[Looks.SpriteName(drawing)] =
    [
        .. levels.Select((layers, index) => new Recipe
        {
            File = layers[0].Drawing,
            Line = 0,
            Folder = FolderOf(restaurant.Region),
            Name = Looks.SpriteName(drawing, index + 1),
            Layers = layers,
        }),
    ];

    void Fail(KitchenLine line, string problem)
    {
        var place = line.Source.TrimEnd(')').Split('(');
        kitchen.Report(place[0], int.Parse(place[^1]), problem);
    }

    /// <summary>
    /// A value with a $ anywhere in it is passed over, so only names written out in full are looked
    /// up.
    /// </summary>
    [GeneratedRegex("\\bDrawing=\"([^\"$]+)\"")]
    private static partial Regex NamedDrawing();
}
