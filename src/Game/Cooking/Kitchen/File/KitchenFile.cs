namespace Tobrellan.Game;

/// <summary>
/// A kitchen as its file describes it: what stands where, where tapped food goes, and on what conditions. The scene, the taps,
/// the bot and the tutorials all go by it.
/// </summary>
public sealed partial class KitchenFile : KitchenLine
{
    static readonly Dictionary<int, KitchenFile?> known = [];

    Looks? looks;

    public int region;
    public string @class = "";
    public string form = "old";
    public string room = "";

    // Of an heir
    public int like;
    public string foods = "";   // the model's number and its own, "7:6"; "7:0" leaves the food out
    public string hints = "";   // the same for the codes of hints
    public string parts = "";   // the same for the beginnings of component names

    public List<PlaceRow> Rows { get; } = [];
    public List<FoodRow> Foods { get; } = [];

    /// <summary>In the order of the file.</summary>
    public List<KitchenDish> Dishes { get; } = [];

    /// <summary>Each mistake of the file, with its line.</summary>
    public List<string> Errors { get; } = [];

    /// <summary>Its own region, its model's, and that one's.</summary>
    public List<int> Family => [region, .. model?.Family ?? []];

    public Looks Looks => looks ??= Looks.Load(Family);

    public KitchenForm Form => KitchenForm.Of(form) ?? KitchenForm.Of("old")!;
    public bool IsOld => form == "old";
    public Type? Class => Templates.ComponentClass(@class);

    public static KitchenFile? Of(int region)
    {
        if (known.TryGetValue(region, out var file))
            return file;
        file = Assets.Load<string>($"kitchens/{region}.xml") is { } text ? Parse(text, $"kitchens/{region}.xml") : null;
        foreach (var error in file?.Errors ?? [])
            Log.Error(error);
        return known[region] = file;
    }

    /// <summary>Lets another file stand for a region.</summary>
    internal static void Replace(int region, KitchenFile file) => known[region] = file;

    public PlaceRow? Row(string name) => Rows.Find(row => row.name == name);

    public FoodRow? FoodOf(int food) => Foods.Find(row => row.Number == food);

    public string LookOf(int food) => FoodOf(food)?.LookOf(food) ?? "";

    /// <summary>The box of a food is "supply-" and the food's look.</summary>
    public string LookOf(PlaceRow row, int index) => row.Kind == PlaceKind.slot ? "supply-" + LookOf(row.FoodOf(index)) : row.look;

    public PlaceRow? PlatesOf(int line) =>
        Rows.Find(row => row.Line == line && row.Kind == PlaceKind.plate) ?? Rows.Find(row => row.Line == line && row.Kind == PlaceKind.cup);

    /// <summary>The row that a food goes to from its slot: pans where it cooks first, else the line's plates or cups.</summary>
    public PlaceRow? TargetOf(int food) => FoodOf(food) is not { } row ? null : row.to != "" ? Row(row.to) : PlatesOf(row.line);

    /// <summary>The row that a pan, a stock or a machine gives to.</summary>
    public PlaceRow? TargetOf(PlaceRow row) => row.to != "" ? Row(row.to) : PlatesOf(row.Line);

    /// <summary>The same for one food that leaves it.</summary>
    public PlaceRow? TargetOf(PlaceRow row, int food) =>
        row.shared && FoodOf(food) is { } own ? PlatesOf(own.line) : TargetOf(row) is { Kind: PlaceKind.plate } plates && row.to == "" ? PlatesFor(food, plates) : TargetOf(row);

    // A line may keep plates of another device for one of its foods.
    PlaceRow PlatesFor(int food, PlaceRow usual) =>
        Rows.Find(row => row.Line == usual.Line && row.Kind == PlaceKind.plate && row.device != usual.device && row.holds.Contains(food)) ?? usual;

    /// <summary>The pans that a machine stands for: its own that take no taps, else those that it fills.</summary>
    public PlaceRow? PansOf(PlaceRow machine) => OwnPansOf(machine) ?? (Row(machine.to) is { Kind: PlaceKind.pan } filled ? filled : null);

    internal PlaceRow? OwnPansOf(PlaceRow machine) =>
        machine.Kind == PlaceKind.prop ? Rows.Find(row => row.Kind == PlaceKind.pan && row.device == machine.device && !TakesTaps(row)) : null;

    /// <summary>The box of an ingredient.</summary>
    public Spot? SlotOf(int food) => OwnSlotOf(FoodOf(food) is { box: not 0 } row ? row.box : food);

    Spot? OwnSlotOf(int food) =>
        Rows.Find(row => row.Kind == PlaceKind.slot && row.holds.Contains(food)) is { } slots ? new Spot(slots, slots.holds.IndexOf(food)) : null;

    /// <summary>Where a food cooks, or the cups that it fills. Some wait on a plate of their own before.</summary>
    public PlaceRow? FireOf(int food)
    {
        if (FoodOf(food) is { turns: true })
            return null;   // it goes by the clock of what it joins
        if (FoodOf(food) is { cooks: not "" } far)
            return Row(far.cooks);
        if (Rows.Find(row => row.fills == food || row.starts == food) is { HasContainers: true } own)
            return own;
        var first = FoodOf(food) is { to: not "" } row ? Row(row.to) : null;
        var waits = first is { Kind: PlaceKind.prop or PlaceKind.stock } || (first is not null && IsWorktop(first) && IntoOf(FoodOf(food)!) == "empty");
        var fire = waits ? Row(first!.to) : first;
        return fire is { Kind: PlaceKind.pan } ? fire : null;
    }

    /// <summary>Whether a food stops half done: to be turned, or for another to join it.</summary>
    public bool CooksInHalves(int food) => FireOf(food) is { } pans && (pans.turn != "" || Foods.Exists(other => other.turns && other.to == pans.name));

    /// <summary>Whether food may join what lies on a plate.</summary>
    /// <param name="named">What <c>has</c> and <c>not</c> ask, where that is not the plate.</param>
    public bool Fits(FoodRow row, int food, List<int> lying, List<int>? named = null)
    {
        named ??= lying;
        if (lying.Contains(food) || !row.has.TrueForAll(named.Contains) || row.not.Exists(named.Contains) || lying.Count < row.least)
            return false;
        if (row.exact.Count > 0 && (lying.Count != row.exact.Count || !row.exact.TrueForAll(lying.Contains)))
            return false;
        return IntoOf(row) switch { "empty" => lying.Count == 0, "filled" => lying.Count > 0, _ => true };
    }

    /// <summary>The first food of a line needs an empty plate; the rest joins what lies there.</summary>
    public string IntoOf(FoodRow food)
    {
        if (food.into != "")
            return food.into;
        if (food.has.Count > 0 || food.least > 0 || food.exact.Count > 0)
            return "filled";
        if (Rows.Exists(row => row.fills == food.Number))
            return "empty";
        return Foods.Exists(other => other.line == food.line && other.Number < food.Number) || Rows.Exists(row => row.Line == food.line && row.fills != 0) ? "filled" : "empty";
    }

    /// <summary>The order in which the foods of a dish can be laid, each on what it needs; null when there is none.</summary>
    public List<int>? InOrder(List<int> foods) => InOrder([.. foods], []);

    internal List<int>? InOrder(List<int> left, List<int> laid)
    {
        if (left.Count == 0)
            return laid;
        foreach (var food in left)
            if (FoodOf(food) is { } row && Fits(row, food, laid) && InOrder(left.FindAll(other => other != food), [.. laid, food]) is { } order)
                return order;
        return null;
    }

    /// <summary>All that can come to lie on one plate of a line, dish or not.</summary>
    public List<List<int>> Reachable(int line)
    {
        List<List<int>> plates = [[]];
        for (var next = 0; next < plates.Count; next++)
            foreach (var food in Foods)
                if (food.line == line && Fits(food, food.Number, plates[next]) && plates[next].Append(food.Number).ToList() is var more && !plates.Exists(plate => Same(plate, more)))
                    plates.Add(more);
        return plates[1..];
    }

    public static bool Same(List<int> one, List<int> other) => one.Count == other.Count && one.TrueForAll(other.Contains);
}
