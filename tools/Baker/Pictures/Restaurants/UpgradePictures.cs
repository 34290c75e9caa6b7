/*
 * Builds the upgrade panel's pictures for a restaurant that belongs to a city: for levels 1 to 3,
 * one recipe per device and one per food, and none at all when City is 0. Device and Ingredient
 * choose the layers, preferring drawings that a look states under "shop" and otherwise composing
 * them from kitchen looks and food; Picture then fits them into the frame and adds sparkles. Paint
 * turns a drawing that does not exist into no layers, so an empty result travels up to Picture,
 * which shows the parcel instead.
 */
using System.Numerics;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Baker;

/// <summary>Machines and ingredients as the upgrade panel shows them: one more with each level, or finer and with more sparkle.</summary>
sealed class UpgradePictures(Restaurant restaurant, Easel easel)
{
    const float Sharpness = 1.5f;

    static readonly Vector2 size = new(220, 220), room = new(216, 210);

    // In parts of one's own size, back to front
    static readonly Vector2[][] heaps = [[default], [new(0.24f, -0.3f), new(-0.24f, 0)], [new(0, -0.62f), new(-0.44f, 0), new(0.44f, 0)]];
    /// <summary>
    /// Level 1 shows none of these, level 2 the first, level 3 all three; they are laid on after
    /// the fitting and so keep their size.
    /// </summary>
    static readonly (Vector2 At, float Size)[] sparkles = [(new(78, -74), 0.9f), (new(-84, -52), 0.62f), (new(92, -18), 0.5f)];

    KitchenFile File => restaurant.File;
    Looks Looks => restaurant.Looks;

    public IEnumerable<Recipe> Recipes()
    {
        var city = restaurant.City;
        for (var level = 1; level <= 3 && city != 0; level++)
        {
            foreach (var device in Devices())
                yield return Picture(city, "Device", $"Device_{Number(MachineInfoTable.MachineCityMask, device)}_{level}", Device(device, level), level);
            foreach (var food in File.Foods)
                yield return Picture(city, "Ingredients", $"Ingredient_{Number(3_000_000, food.Number)}_{level}", Ingredient(food.Number, level), level);
        }
    }

    /// <summary>
    /// The own number has to stay below MachineSubMask, or it would run into the numbers of the
    /// next region.
    /// </summary>
    int Number(int first, int own) => first + (restaurant.Region * MachineInfoTable.MachineSubMask) + own;

    // A device that no row names has a look "device-7" for its picture.
    IEnumerable<int> Devices() => File.Rows.Select(row => row.device)
        .Concat(Looks.Own.Select(look => look.Split('-') is ["device", var number] && int.TryParse(number, out var device) ? device : 0))
        .Where(device => device != 0).Distinct();

    Recipe Picture(int city, string kind, string name, Layer[] thing, int level) => new()
    {
        File = Path.Combine(restaurant.Folders[0], "kitchen.xml"),
        Line = 1,
        Folder = $"Assets/Cities/City{city}/Texture/{kind}Upgrade/Restaurant{restaurant.Region}",
        Name = name,
        Layers =
        [
            .. easel.Fitted(thing.Length > 0 ? thing : Paint("parcel", 1), default, room, atMost: 1.25f),
            .. sparkles.Take(level == 3 ? 3 : level - 1).SelectMany(spark => Easel.Moved(Paint("kitchen/spark", 1), spark.At, spark.Size)),
        ],
        Size = size,
        Scale = Sharpness,
    };

    Layer[] Device(int device, int level)
    {
        var rows = File.Rows.FindAll(row => row.device == device && row.count != "beyond");
        // The look "device-7" of device 7 goes before the looks of its rows, which follow in the
        // order of File.Rows.
        var stated = rows.Select(row => row.look).Prepend($"device-{device}").FirstOrDefault(look => Looks.Has(look, "shop"));
        // Heaped only if the drawings are the same at levels 1 and 3; otherwise they show the
        // growth themselves.
        if (stated is not null)
            return rows.Exists(row => row.look == stated && row.holds.Count == 0 && Multiplies(row)) && IsOneForAllLevels(stated) ? Heap(Stated(stated, level), level) : Stated(stated, level);
        // The sorting is stable, so among rows of equal rank the earliest whose body can be
        // painted is shown.
        if (rows.OrderBy(Rank).FirstOrDefault(row => Body(row.look, level).Length > 0) is not { } shown)
            return [];
        // Back to front: the food must come after the body and before the tools, lids and fronts,
        // which cover it.
        Layer[] one = [.. Body(shown.look, level), .. rows.SelectMany(row => Contents(row, shown, level)), .. Before(shown.look, level)];
        return Multiplies(shown) ? Heap(one, level) : one;
    }

    bool Multiplies(PlaceRow row) => row.Points.Length > 1 && row.Kind is not (PlaceKind.cup or PlaceKind.stock) && !restaurant.StaysAsItIs(row.device);

    bool IsOneForAllLevels(string look) => Looks.Drawings(look, "shop", 1).SequenceEqual(Looks.Drawings(look, "shop", 3));

    static int Rank(PlaceRow row) => row.Kind switch { PlaceKind.prop => 0, PlaceKind.pan => 1, PlaceKind.cup => 2, _ => 3 };

    Layer[] Heap(Layer[] one, int count)
    {
        // The count must be 1 to 3. At 2, a thing 100 by 80 is laid at (24, -24) and then at (-24,
        // 0), the latter in front.
        var bounds = easel.BoundsOf(one);
        return [.. heaps[count - 1].SelectMany(at => Easel.Moved(one, at * new Vector2(bounds.Width, bounds.Height)))];
    }

    // What lies on the places that the picture has
    IEnumerable<Layer> Contents(PlaceRow row, PlaceRow shown, int level)
    {
        if (FoodOn(row) is not { } food || (row != shown && row.Kind is not (PlaceKind.pan or PlaceKind.cup)))
            return [];
        if (row.Kind == PlaceKind.pan && easel.Suits(food + "-grill", food))
            food += "-grill";
        var scale = row.Kind == PlaceKind.cup ? Looks.Number(row.look, "cup", 0.66f) : Looks.Number(row.look, "food", 1);
        // Taken by level and then reversed, so the first portion is painted last and lies on top.
        if (Looks.Has(row.look, "portions"))
            return Looks.Offsets(row.look, "portions").Take(level).Reverse().SelectMany(at => Easel.Moved(Paint(food, level), Easel.Pixels(at), scale));
        var bounds = easel.BoundsOf(Body(shown.look, level));
        // A pan row over a machine with one place shows 2 foods at level 2. Where the machine has
        // several places, only the pan row's first is used, as Heap can repeat machine and food
        // together.
        var points = row.Kind == PlaceKind.cup || (row != shown && shown.Points.Length == 1) ? row.Points.Take(level) : row.Points.Take(1);
        // Places are counted from the first point of the shown row, and those outside its body's
        // bounds are dropped.
        return points.Select(at => Easel.Pixels(at - shown.Points[0])).Where(at => bounds.Contains(at.X, at.Y)).SelectMany(at => Easel.Moved(Whole(food, level), at, scale));
    }

    string? FoodOn(PlaceRow row)
    {
        var food = row.Kind switch
        {
            PlaceKind.stock => row.FoodOf(0),
            PlaceKind.plate => File.Foods.Find(food => food.line == row.Line && File.IntoOf(food) == "empty")?.Number ?? 0,
            PlaceKind.prop => row.Parts.HasMachine && Looks.Has(row.look, "food") ? row.gives : 0,
            _ => File.Foods.Find(food => File.FireOf(food.Number) == row)?.Number ?? 0,
        };
        return food == 0 ? null : File.LookOf(food);
    }

    Layer[] Ingredient(int food, int level)
    {
        var (look, box) = (File.LookOf(food), "supply-" + File.LookOf(food));
        if (Looks.Has(look, "shop"))
            return Stated(look, level);
        // A food with a slot is shown as its supply box, unless that box is put together from
        // listed parts; then it lies on a plate like the others.
        if (File.SlotOf(food) is not null && !Looks.ListsBody(box))
            return Paint(box, level);
        return Looks.IsDrink(look)
            ? [.. Easel.Moved(Paint("plate/plate-small", level), new(0, 10)), .. Paint(look, level)]
            : [.. Easel.Moved(Paint("plate/plate", level), new(0, 19)), .. Whole(look, level)];
    }

    Layer[] Whole(string food, int level) => [.. Paint(food, level), .. easel.Suits(food + "-front", food) ? Paint(food + "-front", level) : []];

    Layer[] Stated(string look, int level)
    {
        // Placed silently leaves out what cannot be painted, so missing drawings are reported here
        // first.
        foreach (var part in Looks.Drawings(look, "shop", level).Where(part => easel.Paint(part.Drawing, level) is null))
            easel.Fail(look, $"there is no drawing \"{part.Drawing}\" for {look}");
        return Placed(Looks.Drawings(look, "shop", level), level);
    }

    // Without what covers the places that are still to buy
    Layer[] Body(string look, int level) => !Looks.ListsBody(look)
        ? Placed([new(look, default, Looks.Number(look, "k", 1))], level)
        : Placed(Looks.Drawings(look, "draw", level).Where(part => !part.Drawing.Contains("sheet-") && !part.Drawing.EndsWith("-shut", StringComparison.Ordinal)), level);

    Layer[] Before(string look, int level) =>
        Placed(Looks.MovingParts(look).Where(part => part.Role is "tool" or "lid").Select(role => role.Part).Concat(Looks.Drawings(look, "front")), level);

    Layer[] Placed(IEnumerable<Looks.Part> parts, int level) => [.. parts.SelectMany(part => Easel.Moved(Paint(part.Drawing, level), Easel.Pixels(part.At), part.Scale))];

    Layer[] Paint(string name, int level) => easel.Paint(name, level) ?? [];
}
