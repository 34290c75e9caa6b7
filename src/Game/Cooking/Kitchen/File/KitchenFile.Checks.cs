/*
 * Tests a kitchen that has been read and completed, and adds what does not fit to Errors, each
 * with the source it comes from. Check runs three rounds: names and places, then whether a tap on
 * each spot leads back to that spot, then whether the dishes can be made and no plate gets stuck.
 * The later rounds look up rows, foods and roads by the names that the first has found to exist.
 */
using System.Reflection;
using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

// What must fit within the file. Each round needs the one before, so one mistake is one error.
public sealed partial class KitchenFile
{
    const float hudBottom = 6, hudRight = -11.2f;   // of the bar, and of the boosters' column above the counter
    const float viewWidth = 13.66f, viewHeight = 7.68f;   // halves

    /// <summary>
    /// Errors is asked before the first round too, so a fault found while reading keeps all three
    /// from running. Within a round the checks go on and may add several.
    /// </summary>
    void Check()
    {
        Action[] rounds = [CheckNames, CheckTaps, CheckDishes];
        foreach (var round in rounds)
            if (Errors.Count == 0)
                round();
    }

    void CheckNames()
    {
        if (KitchenForm.Of(form) is null)
            Wrong(this, $"\"{form}\" is no form");
        else if (Class is null)
            Wrong(this, $"there is no kitchen class \"{@class}\"");
        else if (!Class.IsAssignableTo(Form.Face))
            Wrong(this, $"a kitchen of the form \"{form}\" derives from {Form.Face.Name}, and {@class} does not");
        // Pairs drops a word that does not split into exactly two at its colons, so the counts
        // differ: "7:6 8" has two words but one pair.
        foreach (var pairs in new[] { foods, hints, parts }.Where(pairs => Pairs(pairs).Count() != Words(pairs).Length))
            Wrong(this, $"\"{pairs}\" should be pairs such as 7:6");
        Rows.ForEach(Check);
        Foods.ForEach(Check);
        foreach (var dish in Dishes)
            CheckFoods(dish.Row, dish.Foods);
    }

    void Check(PlaceRow row)
    {
        if (row.name == "")
            Wrong(row, "<row> needs a name");
        if (!int.TryParse(row.count, out _))
            CheckWord(row, "count", row.count, "level", "x2", "uses", "group", "only", "beyond");
        if (!int.TryParse(row.@throw, out _))
            CheckWord(row, "throw", row.@throw, row.Kind is PlaceKind.slot or PlaceKind.stock ? ["never"] : ["any", "idle", "burnt", "never"]);
        CheckWord(row, "serve", row.serve, "tapped", "first", "last");
        CheckWord(row, "sound", row.sound, "refused", "always", "never");
        CheckWord(row, "pour", row.pour, "turn", "connect", "each", "self");
        CheckWord(row, "refill", row.refill, "empty", "full", "own");
        CheckWord(row, "turn", row.turn, "tap");
        if (row.glow != "" && !(row.GlowKind >= 0 && row.glow[1..] is "" or " solo"))
            Wrong(row, $"\"{row.glow}\" is no glow");
        if (row.tap != "" && !(IsOld ? OldTap(row.tap) is not null : Words(row.tap) is [var list, var first] && ListNamed(list) is not null && int.TryParse(first, out _)))
            Wrong(row, $"\"{row.tap}\" is no tap");
        CheckRow(row, row.to);
        CheckRow(row, row.helps);
        CheckFoods(row, [row.starts, row.gives, row.fills, .. row.holds]);
        CheckOwn(row, row.@do);
        CheckPlaces(row);
    }

    void CheckPlaces(PlaceRow row)
    {
        // With three points and four foods, holds[3] is the first food without a place, so that
        // one is named. Only stock must name a food for every place; other kinds may hold fewer.
        if (row.Points.Length == 0 || row.at.Count % 2 != 0)
            Wrong(row, $"{row.name} needs pairs of numbers in \"at\"");
        else if (row.holds.Count > row.Points.Length)
            Wrong(row, $"{row.name} has no place for food {row.holds[row.Points.Length]}");
        else if (row.Kind == PlaceKind.stock && row.holds.Count < row.Points.Length)
            Wrong(row, $"{row.name} does not say what each place holds");
        // Points count from the middle of the view, Y upwards: (-12, 1) lies under the boosters,
        // (0, 6.5) under the bar. Both are wrong only for a row that takes taps, and a row told so
        // is not tested for the view's edge as well.
        if (TakesTaps(row) && Array.Exists(row.Points, at => at.Y > hudBottom || (at.X < hudRight && at.Y > 0)))
            Wrong(row, $"{row.name} lies under the bar or the boosters");
        else if (Array.Exists(row.Points, at => Math.Abs(at.X) > viewWidth || Math.Abs(at.Y) > viewHeight))
            Wrong(row, $"{row.name} lies outside the view");
    }

    void Check(FoodRow food)
    {
        CheckWord(food, "into", food.into, "empty", "filled", "any");
        CheckRow(food, food.to);
        CheckRow(food, food.cooks);
        CheckFoods(food, [.. food.with, .. food.has, .. food.not, .. food.exact, .. food.styles]);
        CheckOwn(food, food.@do);
    }

    void CheckWord(KitchenLine record, string name, string word, params string[] known)
    {
        if (word != "" && !known.Contains(word))
            Wrong(record, $"\"{word}\" is no {name}; there is {string.Join(", ", known)}");
    }

    void CheckRow(KitchenLine record, string name)
    {
        if (name != "" && Row(name) is null)
            Wrong(record, $"there is no row \"{name}\"");
    }

    void CheckFoods(KitchenLine record, List<int> named)
    {
        // 0 is skipped, since starts, gives and fills hold it where they name no food.
        foreach (var food in named.Where(food => food != 0 && FoodOf(food) is null))
            Wrong(record, $"there is no food {food}");
    }

    void CheckOwn(KitchenLine record, string method)
    {
        if (method != "" && Class is { } kitchen && Operation(kitchen, method) is null)
            Wrong(record, $"{@class} has no \"{method}\" that takes a tap, a number or nothing");
        foreach (var (source, name) in record.Parts.Unknown())
            Wrong(source, $"there is no component \"{name}\"");
    }

    /// <summary>
    /// Finds public methods only. Among overloads the one that takes the tap comes first, then the
    /// one with a number, then the one without parameters.
    /// </summary>
    internal static MethodInfo? Operation(Type kitchen, string name) =>
        kitchen.GetMethod(name, [typeof(DmTouchData)]) ?? kitchen.GetMethod(name, [typeof(int)]) ?? kitchen.GetMethod(name, []);

    void CheckTaps()
    {
        // There and back: if the tap that stands for this spot leads to another, the two cannot be
        // told apart.
        foreach (var spot in Tappable())
            if (SpotOf(TapOf(spot)) is var found && found != spot)
                Wrong(spot.Row, $"a tap on {spot.Row.name} tells the same as one on {found.Row.name}");
    }

    void CheckDishes()
    {
        // Each dish is compared only with those before it, so twins are reported at the later one.
        // Dishes with row false are not tested themselves, but an earlier one with the same foods
        // still counts as a twin.
        foreach (var (index, dish) in Dishes.Index().Where(each => each.Item.Row.row))
        {
            if (Dishes[..index].Find(other => other.Number == dish.Number || Same(other.Foods, dish.Foods)) is { } twin)
                Wrong(dish.Row, twin.Number == dish.Number ? $"there is a dish {dish.Number} already" : $"dish {Spelled(dish.Foods)} is there already");
            else if (RoadOf(dish.Foods) is null)
                Wrong(dish.Row, $"no taps lead to dish {Spelled(dish.Foods)}");
        }
        // Such a row is emptied only by serving, so whatever can lie there must be a dish. With "1
        // 2" as the only dish, a plate that can hold 1 alone would be stuck.
        foreach (var plates in Rows.Where(row => row.Kind is PlaceKind.plate or PlaceKind.cup && row.@throw == "never" && Dishes.Count > 0))
            if (Reachable(plates.Line).Find(plate => CanLie(plate) && LastLegOn(plates, plate) is not null && !IsDish(plate)) is { } stuck)
                Wrong(plates, $"{plates.name} cannot be thrown away, and may hold {Spelled(stuck)}, which is no dish");
    }

    /// <summary>
    /// Dishes with row false do not count here, although CanLie accepts them: they can be laid but
    /// not served.
    /// </summary>
    bool IsDish(List<int> plate) => Dishes.Exists(dish => dish.Row.row && Same(dish.Foods, plate));

    // Later kitchens take only what may still become a dish.
    bool CanLie(List<int> plate) => Form.AsksDishRow || plate.Count == 1 || Dishes.Exists(dish => plate.TrueForAll(dish.Foods.Contains));

    static string Spelled(List<int> dish) => $"\"{string.Join(' ', dish)}\"";
}
