using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>A kitchen that works as its file says. Classes below it add what a line of the file cannot tell.</summary>
public abstract partial class Kitchen : GameLogicManager
{
    bool isGlowing;   // the marks of the no-burn booster are up

    /// <summary>Of the level's region.</summary>
    public KitchenFile File = null!;

    /// <summary>Dishes and drinks handed over in this level.</summary>
    public int offerDishCount;

    protected int Level(int device) => PlayerRuntimeData.PlayerDeviceLevel(LevelRegion, device);

    /// <summary>The model's number of a food, as this region has it.</summary>
    protected int Food(int n) => File.OwnFood(n);

    // Life cycle

    public override void OnCreate()
    {
        Initialize();
        UIManager.OpenPanel("TargetLodingPanel", null, null, false, true);
        UIManager.OpenPanel("InteractionPanel", null, null, false, true);
        GameWinPanel.BuildAhead();
        if (DifferentDeviceTool.IsIphoneX)
            DifferentDeviceTool.SetMainCameraRectForX();
    }

    public override void Initialize()
    {
        base.Initialize();
        File = KitchenFile.Of(LevelRegion) ?? new();
        FindPlaces();
        FillFields();
        SetupDevice();
        SetupIngredient();
        FinishLooks();
        Ready();
        ProductManager.Initialize();
    }

    public override void OnFirstFrame()
    {
        Log.Info("Game logic manager laucher. Current Shop type is" + InstanceShopType);
        base.OnFirstFrame();
        StartGame();
        Started();
        DrinkMachineAutoWork();
    }

    public override void OnFrame()
    {
        base.OnFrame();
        GenerateCustomer(false);
        Restock();
        if (!isGlowing && PropManager.IsUseNoBurn)
            InitGlowPans();
        isGlowing = PropManager.IsUseNoBurn;
    }

    public override void InitGlowPans()
    {
        var machines = CDManager.Data<MachineInfoTable>();
        foreach (var row in File.Rows)
            if (row.GlowKind >= 0)
                InitGlowPans(machines.GetDeviceMinUsaleLevel(MachineId(row.device)), Level(row.device), row.GlowKind, row.GlowsSolo);
    }

    public override void GameLogicRerun()
    {
        if (IsPaused)
            foreach (var run in runs)
                run.Grace();
        base.GameLogicRerun();
    }

    public override void GameWinHandle()
    {
        base.GameWinHandle();
        if (FestivalActivityData.IsStreet(FestivalActivityData.PlaceOf(LevelRegion).Festival))
            Report(EDailyTaskType.EDTT_GeneralMap1_OfferDish, offerDishCount);
    }

    /// <summary>Tells the day's tasks what was done; nothing done would set one back.</summary>
    protected static void Report(EDailyTaskType task, int count)
    {
        if (count > 0)
            DailyTaskManager.Instance.CheckDailyTask(task, count);
    }

    protected int WorkSeconds(int device) => CDManager.Data<MachineInfoTable>().WorkSeconds(device);
    protected int BurnSeconds(int device) => CDManager.Data<MachineInfoTable>().BurnSeconds(device);
    protected int MachineId(int device) => CDManager.Data<MachineInfoTable>().GetPlayerCurrentDeviceTableIDFormGameID(LevelRegion, device);

    // What kitchens of their own may say

    /// <summary>Places to show of a usable device; asked once for each row.</summary>
    protected virtual int Count(PlaceRow row, int level) => row.count switch
    {
        "x2" => 2 * level,
        "uses" => Portions(row.device, level),
        ['+', .. var more] => level + int.Parse(more),
        _ => int.TryParse(row.count, out var number) ? number : level,
    };

    protected int Portions(int device, int level) => CDManager.Data<MachineInfoTable>().GetDeviceUsableCount(MachineId(device), level);

    /// <summary>End of the set-up, before the menu is read.</summary>
    protected virtual void Ready() { }

    /// <summary>First frame: the level runs, the cups are still empty.</summary>
    protected virtual void Started() { }

    /// <summary>Last test before food is laid.</summary>
    protected virtual bool Takes(Spot to, int food) => true;

    /// <summary>Dishes that one tap on its slot begins with this food.</summary>
    protected virtual int MostAtOnce(int food) => File.Form.MostAtOnce;

    /// <summary>Whether food that begins a dish squashes as it is laid.</summary>
    protected virtual bool Squashes(Spot to, int food) => true;

    /// <summary>Foods lie together, on a plate or in an order, and some make room for others.</summary>
    public virtual void MakeRoom(LaidDish dish) { }

    /// <summary>The same for dishes that grow: their pictures lie in the order in which they came.</summary>
    public virtual void Pile(SceneObject dish, List<int> foods) { }

    /// <summary>Food was made there. Under the cook-time prop it may have left again.</summary>
    protected virtual void Laid(Spot to, int food) { }

    /// <summary>The tap moved nothing: no place took the food, or (0) no guest wanted the dish.</summary>
    protected virtual void Refused(Spot from, int food) { }

    /// <summary>Last test before a double tap throws something away.</summary>
    protected virtual bool MayThrow(Spot from) => true;

    /// <summary>A place is empty again. The dish is what lay there.</summary>
    protected virtual void Emptied(Spot from, int dish, Left how) { }
}
