using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>A kitchen that works as its file says. Classes below it add what a line of the file cannot tell.</summary>
public abstract partial class Kitchen : GameLogicManager
{
    const string placesPath = "Places";

    readonly Dictionary<PlaceRow, SceneObject[]> placesOf = [];
    readonly Dictionary<SceneObject, DmProductContainer?> containers = [];

    /// <summary>Of the level's region.</summary>
    public KitchenFile File = null!;

    protected int Level(int device) => PlayerRuntimeData.PlayerDeviceLevel(LevelRegion, device);

    // Life cycle

    public override void OnCreate()
    {
        Initialize();
        UIManager.OpenPanel("TargetLodingPanel", null, null, false, true);
        UIManager.OpenPanel("InteractionPanel", null, null, false, true);
        if (DifferentDeviceTool.IsIphoneX)
            DifferentDeviceTool.SetMainCameraRectForX();
    }

    public override void Initialize()
    {
        base.Initialize();
        File = KitchenFile.Of(LevelRegion) ?? new();
        FindPlaces();
        SetupDevice();
        SetupIngredient();
        Ready();
        ProductManager.Initialize();
    }

    public override void OnFirstFrame()
    {
        Log.Info("Game logic manager laucher. Current Shop type is" + InstanceShopType);
        base.OnFirstFrame();
        StartGame();
        Started();
        FillCups();
    }

    public override void OnFrame()
    {
        base.OnFrame();
        GenerateCustomer(false);
        if (PropManager.IsUseNoBurn)
            ShowGlow();
    }

    // Places

    void FindPlaces()
    {
        var holder = World.Find(placesPath) ?? Object.Scene.Roots.FirstOrDefault(root => root.Name == placesPath);
        foreach (var row in File.Rows)
        {
            var places = new SceneObject[row.Points.Length];
            for (var index = 0; index < places.Length; index++)
            {
                places[index] = holder?.Below(PlaceName(File, row, index)) ?? new SceneObject(PlaceName(File, row, index));
                places[index].Shown = false;
                containers[places[index]] = places[index].Get<DmProductContainer>();
            }
            placesOf[row] = places;
        }
        FillFields();
    }

    /// <summary>Rows that share a name go on counting where the one before ends.</summary>
    public static string PlaceName(KitchenFile file, PlaceRow row, int index)
    {
        foreach (var other in file.Rows)
        {
            if (ReferenceEquals(other, row))
                break;
            if (other.name == row.name)
                index += other.Points.Length;
        }
        return $"{row.name} {index + 1}";
    }

    /// <summary>The class's own lists show the same places.</summary>
    void FillFields()
    {
        foreach (var rows in File.Rows.GroupBy(row => row.name))
        {
            var field = GetType().GetField(rows.Key);
            if (field?.FieldType == typeof(SceneObject[]))
                field.SetValue(this, rows.SelectMany(row => placesOf[row]).ToArray());
            else if (field?.FieldType == typeof(SceneObject))
                field.SetValue(this, placesOf[rows.First()][0]);
        }
    }

    protected PlaceRow Row(string name) => File.Row(name)!;
    protected SceneObject[] Places(PlaceRow row) => placesOf[row];
    protected SceneObject At(Spot spot) => placesOf[spot.Row][spot.Index];
    protected DmProductContainer? Food(Spot spot) => containers[At(spot)];

    protected bool Has(Spot spot) => !spot.IsNone && spot.Index >= 0 && spot.Index < placesOf[spot.Row].Length && At(spot).Shown;

    /// <summary>The model's number of a food, as this region has it.</summary>
    protected int Food(int n)
    {
        foreach (var pair in File.foods.Split(' ', StringSplitOptions.RemoveEmptyEntries))
            if (pair.Split(':') is [var theirs, var ours] && theirs == n.ToString())
                return int.Parse(ours);
        return n;
    }

    /// <summary>What lies on a place, by the numbers of the kitchen.</summary>
    protected List<int> Lying(Spot spot) =>
        Food(spot)?.GetIngredientFoodList() is { } foods ? foods.ConvertAll(CDManager.Data<IngredientInfoTable>().GetIngredientSunID) : [];

    // Set-up

    void SetupDevice()
    {
        foreach (var row in File.Rows)
        {
            if (row.Kind == PlaceKind.slot)
                continue;
            var level = 1;
            var usable = row.device == 0 || CheckDeviceIngredientItemCanUse(true, row.device, out level);
            for (var index = 0; index < placesOf[row].Length; index++)
                Use(new(row, index), usable && IsCounted(row, index, level), level);
        }
    }

    bool IsCounted(PlaceRow row, int index, int level) => row.count switch
    {
        "only" => index == Math.Min(level, placesOf[row].Length) - 1,
        "group" => index >= level * (level - 1) / 2 && index < level * (level + 1) / 2,
        "beyond" => index >= level,
        _ => index < Count(row, level),
    };

    void Use(Spot spot, bool shown, int level)
    {
        var place = At(spot);
        place.Shown = shown;
        if (place.Parent?.Child(place.Name + " free") is { } free)
            free.Shown = !shown;
        for (var look = 1; look <= 3; look++)
            if (place.Child("Look" + look) is { } picture)
                picture.Shown = look == level;
        if (shown && containers[place] is { } food)
            Link(food);
    }

    protected void Link(DmProductContainer food)
    {
        AddGamePauseListener(food.HandleContainerPause);
        AddGameRRuningEventListener(food.HandleContainerRRuning);
    }

    void SetupIngredient()
    {
        foreach (var row in File.Rows)
        {
            if (row.Kind != PlaceKind.slot)
                continue;
            for (var index = 0; index < placesOf[row].Length; index++)
                Use(new(row, index), CheckDeviceIngredientItemCanUse(false, row.FoodOf(index), out var level), level);
        }
    }

    void FillCups()
    {
        foreach (var row in File.Rows)
            if (row.Kind == PlaceKind.cup && row.fills != 0 && row.pour != "self")
                Lay(row.fills, row, Fill.All);
    }

    void ShowGlow()
    {
        var machines = CDManager.Data<MachineInfoTable>();
        foreach (var row in File.Rows)
            if (row.GlowKind >= 0)
                InitGlowPans(machines.GetDeviceMinUsaleLevel(machines.GetPlayerCurrentDeviceTableIDFormGameID(LevelRegion, row.device)), Level(row.device), row.GlowKind, row.IsGrouped);
    }

    // What kitchens of their own may say

    /// <summary>Places to show of a usable device.</summary>
    protected virtual int Count(PlaceRow row, int level) => row.count switch
    {
        "level" => level,
        "x2" => 2 * level,
        "uses" => CDManager.Data<MachineInfoTable>().GetDeviceUsableCount((LevelRegion * 100) + 2000000 + row.device, level),
        _ when row.count.StartsWith('+') => level + int.Parse(row.count[1..]),
        _ => int.TryParse(row.count, out var number) ? number : level,
    };

    /// <summary>End of the set-up, before the menu is read.</summary>
    protected virtual void Ready() { }

    /// <summary>First frame: the level runs, the cups are still empty.</summary>
    protected virtual void Started() { }

    /// <summary>Last test before food is laid.</summary>
    protected virtual bool Takes(Spot to, int food) => true;

    /// <summary>Food was made there. Under the cook-time prop it may have left again.</summary>
    protected virtual void Laid(Spot to, int food) { }

    /// <summary>The tap moved nothing: no place took the food, or (0) no guest wanted the dish.</summary>
    protected virtual void Refused(Spot from, int food) { }

    protected virtual bool MayThrow(Spot from) => true;

    /// <summary>A place is empty again. The dish is what lay there.</summary>
    protected virtual void Emptied(Spot from, int dish, Left how) { }
}
