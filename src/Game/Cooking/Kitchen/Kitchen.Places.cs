/*
 * Ties each row of the kitchen's file to scene objects and decides which of them the player has.
 * FindPlaces must run first: it fills placesOf and containers, which the look-ups, FillFields and
 * SetUp read. SetUp then works out level and count for a row and lets Use show or hide each place.
 * From then on Shown is the mark of a place in use, and Has and Walk go by it.
 */
using System.Collections;
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

// The scene's objects for the rows of the file, and which of them the player has.
public abstract partial class Kitchen
{
    const string placesPath = "Places";
    const int levels = 3;

    /// <summary>
    /// Each array is as long as the row's Points, so a Spot's index fits both.
    /// </summary>
    readonly Dictionary<PlaceRow, SceneObject[]> placesOf = [];
    /// <summary>
    /// Places without a container are kept too, as null, so looking up a known place does not
    /// throw.
    /// </summary>
    readonly Dictionary<SceneObject, DmProductContainer?> containers = [];

    protected PlaceRow Row(string name) => File.Row(name)!;
    protected SceneObject[] Places(PlaceRow row) => placesOf[row];
    protected SceneObject At(Spot spot) => placesOf[spot.Row][spot.Index];
    protected DmProductContainer? Food(Spot spot) => containers[At(spot)];

    /// <summary>
    /// The range is checked before At, which would throw on an index outside the row.
    /// </summary>
    protected bool Has(Spot spot) => !spot.IsNone && spot.Index >= 0 && spot.Index < placesOf[spot.Row].Length && At(spot).Shown;

    /// <summary>What lies on a place, by the numbers of the kitchen.</summary>
    protected List<int> Lying(Spot spot) => Numbers(Food(spot)?.GetIngredientFoodList());

    static List<int> Numbers(List<int>? foods) => foods?.ConvertAll(CDManager.Data<IngredientInfoTable>().GetIngredientSunID) ?? [];

    /// <summary>The places in use. A hidden one ends the row, unless its places come by level or with their food.</summary>
    protected IEnumerable<Spot> Walk(PlaceRow row)
    {
        for (var index = 0; index < placesOf[row].Length; index++)
        {
            // With "only" at level 2 just index 1 is shown, so the hidden index 0 must be passed
            // over, not end the walk.
            if (placesOf[row][index].Shown)
                yield return new(row, index);
            else if (row.count is not ("group" or "only") && row.holds.Count == 0)
                yield break;
        }
    }

    /// <summary>The place of a row, from 1, that goes on through the rows of the same name.</summary>
    protected Spot SpotAt(string name, int place)
    {
        foreach (var row in File.Rows)
        {
            if (row.name != name)
                continue;
            if (place >= 1 && place <= row.Points.Length)
                return new(row, place - 1);
            // With rows of 2 and 3 points, place 4 becomes 2 here and lands on index 1 of the
            // second row.
            place -= row.Points.Length;
        }
        return Spot.None;
    }

    /// <summary>For tutorials: "2.pans#1" is the first of those pans. Null when the player does not have it.</summary>
    public SceneObject? Target(string name) =>
        name.Split('#') is var words && SpotAt(words[0], words.Length > 1 && int.TryParse(words[1], out var place) ? place : 1) is var spot && Has(spot) ? At(spot) : null;

    /// <summary>Rows that share a name go on counting where the one before ends.</summary>
    public static string PlaceName(KitchenFile file, PlaceRow row, int index) =>
        $"{row.name} {file.Rows.TakeWhile(other => other != row).Where(other => other.name == row.name).Sum(other => other.Points.Length) + index + 1}";

    void FindPlaces()
    {
        var holder = World.Find(placesPath) ?? Object.Scene.Roots.FirstOrDefault(root => root.Name == placesPath);
        foreach (var row in File.Rows)
        {
            var places = new SceneObject[row.Points.Length];
            for (var index = 0; index < places.Length; index++)
            {
                // A place missing from the scene gets an empty object, so indexes still match the
                // file. All stay hidden until SetUp.
                places[index] = holder?.Below(PlaceName(File, row, index)) ?? new SceneObject(PlaceName(File, row, index));
                places[index].Shown = false;
                containers[places[index]] = places[index].Get<DmProductContainer>();
            }
            placesOf[row] = places;
        }
    }

    /// <summary>The class's fields that are named like rows get their places, or a component of each.</summary>
    protected virtual void FillFields()
    {
        // GetField without flags sees public fields only. Rows of one name are joined in file
        // order, as SpotAt counts them.
        foreach (var rows in File.Rows.GroupBy(row => row.name))
            if (GetType().GetField(rows.Key) is { } field && rows.SelectMany(Places).ToList() is { Count: > 0 } places)
                field.SetValue(this, As(field.FieldType, places));
    }

    /// <summary>
    /// A single field takes the first place or its component; arrays and lists call this again for
    /// each place with their item type.
    /// </summary>
    static object? As(Type type, List<SceneObject> places)
    {
        if (type == typeof(SceneObject))
            return places[0];
        if (!type.IsAssignableTo(typeof(IList)))
            return places[0].Get(type);
        var item = type.GetElementType() ?? type.GetGenericArguments()[0];
        var items = Array.CreateInstance(item, places.Count);
        for (var index = 0; index < places.Count; index++)
            items.SetValue(As(item, [places[index]]), index);
        // A list type is built through its constructor that takes a collection, so the field's
        // type needs one.
        return type.IsArray ? items : Activator.CreateInstance(type, items);
    }

    // Set-up

    public virtual void SetupDevice() => SetUp(row => row.Kind != PlaceKind.slot);
    public virtual void SetupIngredient() => SetUp(row => row.Kind == PlaceKind.slot);

    protected void SetUp(Predicate<PlaceRow> which) => File.Rows.FindAll(which).ForEach(SetUp);

    void SetUp(PlaceRow row)
    {
        var level = 1;
        // Device 0 means no device: the check is skipped, level stays 1 and the count sets no
        // limit.
        var usable = row.device == 0 || CheckDeviceIngredientItemCanUse(true, row.device, out level);
        var count = usable && row.device != 0 ? Count(row, level) : int.MaxValue;
        for (var index = 0; index < placesOf[row].Length; index++)
        {
            var spot = new Spot(row, index);
            // A place with its own food needs that food unlocked as well as a usable device and a
            // turn below the count. Slots and rows without a device show the food's quality
            // instead of the device's level.
            if (row.FoodOf(index) is not 0 and var food)
                Use(spot, CheckDeviceIngredientItemCanUse(false, food, out var quality) && usable && row.TurnOf(index) < count, row.Kind == PlaceKind.slot || row.device == 0 ? quality : level);
            else
                Use(spot, usable && IsCounted(row, index, level, count), level);
        }
    }

    /// <summary>
    /// For three places, "only" at level 2 shows index 1 and at level 5 still index 2; "beyond" at
    /// level 1 shows indexes 1 and 2. Otherwise the first count places show.
    /// </summary>
    bool IsCounted(PlaceRow row, int index, int level, int count) => row.count switch
    {
        "only" => index == Math.Min(level, placesOf[row].Length) - 1,
        "group" => count > 0 && row.StepOf(index) == level - 1,
        "beyond" => index >= level,
        _ => index < count,
    };

    void Use(Spot spot, bool shown, int level)
    {
        var place = At(spot);
        // The shift is relative: it expects the place to stand at its point from the file and
        // moves it to the one for this level.
        if (spot.Row.Spreads)
            place.LocalPosition += new Vector3(spot.Row.PointOf(spot.Index, level) - spot.Row.Points[spot.Index], 0);
        place.Shown = shown;
        // A sibling named after the place plus " free" fills the gap while the place is hidden,
        // except in rows that spread.
        if (place.Parent?.Child(place.Name + " free") is { } free)
            free.Shown = !shown && !spot.Row.Spreads;
        for (var look = 1; look <= levels; look++)
            if (BodyOf(place, look) is { } picture)
                picture.Shown = look == level;
        if (shown && containers[place] is { } food)
            Link(food);
        if (shown && spot.Row.Kind == PlaceKind.stock)
            OpenStock(spot, level);
    }

    /// <summary>Its times move with every pause.</summary>
    protected void Link(DmProductContainer food)
    {
        // Removing before adding keeps one subscription per container when a place is set up
        // again.
        DelGamePauseListener(food.HandleContainerPause);
        DelGameRRuningEventListener(food.HandleContainerRRuning);
        AddGamePauseListener(food.HandleContainerPause);
        AddGameRRuningEventListener(food.HandleContainerRRuning);
    }
}
