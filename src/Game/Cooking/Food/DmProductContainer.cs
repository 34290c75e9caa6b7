/*
 * Keeps the state of one place for food and answers questions about it. IngredientGroup is the
 * plate; FirstProduct and Products search the objects below it, and the questions about food go
 * through them or through the plate itself. Working, WorkingFinishTime and OvertimeStartTime are
 * shared by the methods that cook, burn and empty. OnCreate resets the clocks and listens for the
 * cook-time prop, and OnDestroy stops listening. Levels and times come from the machine table, by
 * shop and device number.
 */
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.Item;
using Action = System.Action;

namespace Tobrellan.Game;

/// <summary>A place that holds food: a pan, a plate, a cup. It keeps the time until the food is done and until it burns.</summary>
public partial class DmProductContainer : Component
{
    public delegate void NormalCallBack();

    /// <summary>
    /// A DeviceType with this number has a work time of 0, so AddProduct lays its food down as
    /// done.
    /// </summary>
    const int noCookTime = 99999;

    // From the scene
    public SceneObject? Product;
    public ESnackDeviceType DeviceType;
    public SceneObject? AutoProductTemplate;   // food that comes by itself when the place is empty
    public int DeviceID;   // 0: told by the kind
    public Particles? BurnedSmoke;
    public bool IsProduct;   // a serving plate: nothing burns here
    public bool IsTower;
    public SceneSprite? EmptyBowl;   // seen while nothing lies here
    /// <summary>
    /// -1: no sound.
    /// </summary>
    public int workAudioIndex = -1;
    public bool loopWorkAudio;
    public SceneObject? workingObj;
    public SceneObject? idleObj;
    public SceneObject? burnObj;
    public bool showCompleteVoice;
    public SpineAnimCtrl? animHandle;
    public Particles? WorkSmoke;
    /// <summary>
    /// 0: DeviceID is used instead; the same goes for PosNumLinkId.
    /// </summary>
    public int CookTimeLinkId;
    public int PosNumLinkId;
    public bool BurnsEach;   // food by food, not as one dish

    public bool Working;   // something cooks
    public int ShopType;
    public int deviceLevel;
    public bool ProductNeedChangeSide;   // half done, waits to be turned
    public bool IsFreshProduct;   // collects raw food
    public List<int> FreshIngredientList = [];
    public bool ctrProduct = true;   // off where a machine's own clock counts
    public bool CanCountDown = true;
    /// <summary>
    /// While this is EPCS_Pause, OnFrame checks no deadline and only pushes WorkingFinishTime on.
    /// </summary>
    public EProductContainerStatus workState;

    /// <summary>
    /// Called when the first side is done. ComplateCallBack ends SetProductComplete, after the
    /// first side too, and OnFrame calls OnExitCooked right after that. CookAtOnce calls
    /// OnExitCooked as well.
    /// </summary>
    public NormalCallBack? changeSideCallBack;
    public NormalCallBack? burnCallBack;
    public NormalCallBack? ComplateCallBack;
    public Action? OnExitCooked;

    /// <summary>The plate that lies here; null when the place is empty.</summary>
    public IngredientGroup? IngredientGroup { get; set; }

    public int TotalOvercookTime { get; set; }

    static MachineInfoTable Machines => CDManager.Data<MachineInfoTable>();

    DmTouch.TouchResponser? Responder => Get<DmTouch.TouchResponser>();

    public override void OnCreate()
    {
        ShopType = PlayerRuntimeData.LevelRegion;
        Working = false;
        StartPauseTime = 0;
        WorkingFinishTime = 0;
        PropManager.IsUsingProp_CookTime += SetWorkingFinishTime;
    }

    /// <summary>
    /// The event belongs to the PropManager class and outlives this place. Left hooked up, it would
    /// keep the destroyed place in memory and go on calling it.
    /// </summary>
    public override void OnDestroy() => PropManager.IsUsingProp_CookTime -= SetWorkingFinishTime;

    public override void OnFirstFrame()
    {
        if (animHandle.Live() is not { } device)
            return;
        deviceLevel = GetDeviceLevel();
        // The level is part of the name: level 2 plays "work2".
        device.PlaySpineAnim("work" + deviceLevel, true);
    }

    public void Init() { }

    // Callbacks: replaced whole, or joined with +=
    public void SetChangeSideCallBack(NormalCallBack? callback) => changeSideCallBack = callback;
    public void SetBurnCallBack(NormalCallBack? callback) => burnCallBack = callback;
    public void SetComplateCallBack(NormalCallBack? callback) => ComplateCallBack = callback;

    // Numbers
    int GameDevice => DeviceID != 0 ? DeviceID : (int)DeviceType - (ShopType * 10) + 10;
    /// <summary>
    /// A DeviceID of 0 makes GameDevice work the number out: kind 23 in shop 2 gives 23 - 20 + 10 =
    /// 13.
    /// </summary>
    public int GetDeviceLevel() => PlayerRuntimeData.PlayerDeviceLevel(ShopType, GameDevice);
    public int GetDeviceTableId() => Machines.GetPlayerCurrentDeviceTableIDFormGameID(ShopType, GameDevice);
    public int GetCookTimeLinkId() => CookTimeLinkId == 0 ? DeviceID : CookTimeLinkId;
    public int GetPosNumLinkId() => PosNumLinkId == 0 ? DeviceID : PosNumLinkId;
    /// <summary>
    /// Means something only while food cooks. With WorkingFinishTime at 0 the result is minus the
    /// current time.
    /// </summary>
    public double GetRemainWorkTime() => WorkingFinishTime - Clock.Now;

    /// <summary>Seconds; -1 for a device that is not in the table.</summary>
    public int GetDeviceWorkTime()
    {
        if ((int)DeviceType == noCookTime)
            return 0;
        var level = GetDeviceLevel();
        // Asked before the table is read, so a device without a level never gets that far.
        if (level < 1)
            return -1;
        return Machines.GetDeviceProductTime(GetDeviceTableId(), level);
    }

    int GetDeviceOvercookTime() => Machines.GetDeviceOvercookTime(GetDeviceTableId());

    // What lies here
    public bool IsEmpty() => IngredientGroup.Live() is null;
    public bool IsWorking() => Working;
    public SceneObject? GetIngredientGroup() => IngredientGroup.Live()?.Object;
    public int GetIngredientGroupID() => IngredientGroup.Live()?.GetProductGroupID() ?? 0;
    public List<int>? GetIngredientIDs() => IngredientGroup.Live()?.GetIngredientIDs();
    public List<int>? GetIngredientFoodList() => IngredientGroup.Live()?.GetIngredientFoodList();
    public bool CheckContainsIngredient(int id) => IngredientGroup.Live()?.CheckContainsIngredient(id) == true;
    public bool HaveIngredients(List<int> list) => GetIngredientFoodList() is { } here && list.Exists(here.Contains);
    /// <summary>
    /// TrueForAll is true for an empty list, so the count is asked first and an empty wish answers
    /// false. With [1, 2] here, a wish for [2, 3] satisfies HaveIngredients but not this.
    /// </summary>
    public bool HaveAllIngredients(List<int> list) => list.Count > 0 && GetIngredientFoodList() is { } here && list.TrueForAll(here.Contains);

    public bool HaveIngredient(int itemId, bool isGameId) =>
        IngredientGroup.Live() is { } plate && (isGameId ? plate.IsHaveIngredient(itemId) : plate.HaveIngredient(itemId));

    /// <summary>Some dish has this ingredient right on top of what came last.</summary>
    public bool IsCanOverring(int id) => GetIngredientFoodList() is [.., var last] && CDManager.Data<DishInfoTable>().IsCanOverring(last, id);

    public bool GetProdectIsCompleted() => FirstProduct is { IsCompleted: true };
    public bool ProductIsBurned() => FirstProduct is { IsBurn: true };
    public bool ProductIsCanBurned() => FirstProduct is { IsCanBurn: true };

    /// <summary>
    /// One unfinished food is enough for false. A plate with no food on it answers true, as the
    /// loop finds nothing against it.
    /// </summary>
    public bool GetProductsIsCompleted()
    {
        if (IsEmpty())
            return false;
        foreach (var product in Products())
        {
            if (!product.IsCompleted)
                return false;
        }
        return true;
    }

    public bool IsMulityCanBurn() => BurnsEach;
    /// <summary>
    /// With needEmpty true it asks for a free place, with false for one that has a plate to add to.
    /// Cooking or burnt food rules out both.
    /// </summary>
    public bool CouldAddSlot(bool needEmpty) => !Working && !ProductIsBurned() && IsEmpty() == needEmpty;
    public bool CouldTakeSlot() => !Working && !ProductIsBurned() && !IsEmpty();

    /// <summary>
    /// Searched for with each read, hidden food included. Null without a plate and also when the
    /// plate holds no food.
    /// </summary>
    DmProduct? FirstProduct => IngredientGroup.Live()?.Object.GetBelow<DmProduct>(hidden: true);

    readonly List<DmProduct> products = [];

    /// <summary>
    /// Hands out the one list that the next call clears and fills again. Don't keep it, and copy it
    /// before a loop whose body may call this method.
    /// </summary>
    protected List<DmProduct> Products()
    {
        products.Clear();
        IngredientGroup.Live()?.Object.AllBelow(products, hidden: true);
        return products;
    }

    // Raw food
    public bool HaveFreshIngredient(int id) => FreshIngredientList.Contains(id);
    public bool GetIfIsFreshProduct() => IsFreshProduct;
    public void SetIsFreshProduct(bool isFresh) => IsFreshProduct = isFresh;
    /// <summary>
    /// Hands out the list itself, so ResetFreshProductInfo empties it for the caller too.
    /// SetFreshProductIDList takes a copy and leaves the caller's list alone.
    /// </summary>
    public List<int> GetFreshProductIDList() => FreshIngredientList;
    public void SetFreshProductIDList(List<int> ids) => FreshIngredientList = [.. ids];

    public void ResetFreshProductInfo(bool IsFresh)
    {
        IsFreshProduct = IsFresh;
        FreshIngredientList.Clear();
    }
}
