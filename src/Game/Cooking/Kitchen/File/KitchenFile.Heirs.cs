/*
 * Builds an heir from its model before the heir's own elements are read. Inherit copies the
 * model's rows, foods and dishes, turning food numbers and part names into the heir's by the pairs
 * in foods and parts, so those must be bound first. The copies of rows and foods wait in inherited
 * until an element of the heir changes them.
 */
namespace Tobrellan.Game;

// An heir is its model under other numbers and names.
public sealed partial class KitchenFile
{
    readonly HashSet<KitchenLine> inherited = [];   // and not changed yet

    KitchenFile? model;

    /// <summary>The model's number of a food, as this kitchen has it.</summary>
    public int OwnFood(int food) => Own(foods, food);

    public int OwnHint(int code) => Own(hints, code);

    /// <summary>
    /// The first pair that fits wins, and a number without a pair stays as it is. "7:6" turns 7
    /// into 6; "7:0" turns it into 0, which means the heir does not have that food.
    /// </summary>
    static int Own(string pairs, int theirs)
    {
        foreach (var (from, to) in Pairs(pairs))
            if (int.TryParse(from, out var number) && number == theirs && int.TryParse(to, out var ours))
                return ours;
        return theirs;
    }

    string OwnPart(string name)
    {
        // Only the start of a name is replaced: "pan:pot" turns "pan2" into "pot2". The first
        // match wins, so a longer start must stand before a shorter one.
        foreach (var (theirs, ours) in Pairs(parts))
            if (name.StartsWith(theirs, StringComparison.Ordinal))
                return ours + name[theirs.Length..];
        return name;
    }

    static IEnumerable<(string Theirs, string Ours)> Pairs(string text) =>
        Words(text).Select(pair => pair.Split(':')).Where(pair => pair.Length == 2).Select(pair => (pair[0], pair[1]));

    List<int> Own(List<int> theirs) => [.. theirs.Select(OwnFood).Where(food => food != 0)];

    // What it inherits counts as written in its own first line: the model has no fault of the heir's.
    void Inherit(KitchenFile? found)
    {
        model = found;
        if (model is null)
        {
            Wrong(this, $"there is no kitchen {like} to be like");
            return;
        }
        (form, room) = (model.form, model.room);
        Rows.AddRange(model.Rows.Select(Inherit));
        // Dropped foods must go before the copying: Own would leave their n empty, and Number
        // reads n[0].
        Foods.AddRange(model.Foods.Where(food => OwnFood(food.Number) != 0).Select(Inherit));
        inherited.UnionWith([.. Rows, .. Foods]);

        var missing = 0;
        // A dish that loses any food is dropped whole, and those after it move up: if 2 of 1, 2, 3
        // goes, 3 becomes 2. Rows that state their own no keep their numbers.
        foreach (var dish in model.Dishes)
        {
            if (Own(dish.Foods) is var own && own.Count == dish.Foods.Count)
                Dishes.Add(dish with { Number = dish.Row.no != 0 || !dish.Row.row ? dish.Number : dish.Number - missing, Foods = own, Row = Adopt(dish.Row) });
            else if (dish.Row.row)
                missing++;
        }
    }

    T Adopt<T>(T theirs) where T : KitchenLine
    {
        var own = theirs.Copy<T>();
        own.Source = Source;
        return own;
    }

    PlaceRow Inherit(PlaceRow row)
    {
        var own = Adopt(row);
        (own.starts, own.gives, own.fills, own.holds) = (OwnFood(row.starts), OwnFood(row.gives), OwnFood(row.fills), Own(row.holds));
        own.Parts = row.Parts.Renamed(OwnPart);
        return own;
    }

    FoodRow Inherit(FoodRow food)
    {
        var own = Adopt(food);
        (own.n, own.has, own.not, own.exact) = (Own(food.n), Own(food.has), Own(food.not), Own(food.exact));
        (own.box, own.with, own.styles) = (OwnFood(food.box), Own(food.with), food.styles.ConvertAll(OwnFood));   // a style keeps its place
        own.Parts = food.Parts.Renamed(OwnPart);
        return own;
    }
}
