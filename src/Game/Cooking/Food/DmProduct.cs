using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>A piece of food: how it looks while it is raw, cooks, is done and burns. Its place says when; this shows it.</summary>
public partial class DmProduct : Component
{
    // From the template
    public CommonDefine.Common.ProductSoundType sound;
    public int IngredientGameID;
    public int OfDeviceID;   // table id of what the looks may follow
    public int OfDeviceLevel;
    public bool IsNeedChangeSide;
    public bool IsCanBurn;
    public bool NeverBurns;   // wherever it lies
    public bool IsCanCountDown;   // cooks
    public bool IsCombine;
    public bool IsNeedPlate;
    public bool IsNeedZhi;   // paper under it
    public SceneObject? PlateObj;
    public SceneObject? Zhi;
    public int order = -1;   // for the way back to the pool
    public int DeviceID;   // table id of what cooks it
    public SceneObject? productAni;   // moves instead of the picture
    public List<Vector3> OffsetPos = [];   // by level
    public bool IsCanDieJia;   // stacked: stays in the middle
    public Vector2[] CupDBOffSet = [];
    public SceneObject? CupDB;
    public SceneObject? EggDB;
    public SceneSprite? AddGoSprite;
    public int AddGoSpriteSortOrder;
    public bool SPCtrByDevID;   // looks follow the device
    public bool UseSpriteInMenu = true;
    public AnimProduct? AnimProductCtr;

    public int IngredientLevel;
    public bool IsBurn;
    public bool IsCompleted;
    public bool HaveChangeSide;

    public SceneObject? flashPot;

    SceneSprite? ownPicture;
    bool listensToNoBurn;

    /// <summary>Lent by a booster: it counts neither as burnt nor as waste.</summary>
    public bool UseBoostFlag { get; set; }

    static MachineInfoTable Machines => CDManager.Data<MachineInfoTable>();
    static int Region => PlayerRuntimeData.LevelRegion;

    static int FoodLevel(int gameId) => PlayerRuntimeData.PlayerIngredientLevel(Region, gameId);
    static int LevelOfDevice(int tableId) => PlayerRuntimeData.PlayerDeviceLevel(Region, Machines.GetGameDeviceIndexByDeviceID(Region, tableId));

    public override void OnCreate()
    {
        ownPicture = Get<SceneSprite>();
    }

    public override void OnFirstFrame()
    {
        IsBurn = false;
        UseBoostFlag = false;
        if (PropManager.IsUseNoBurn)
        {
            IsCanBurn = false;
        }
        else
        {
            PropManager.IsUsingProp_NoBurn += UseNoBurnProp;
            listensToNoBurn = true;
        }
        flashPot = Child("FlashPot");
        if (flashPot is not null)
            flashPot.Angles = Vector3.Zero;
        ChangeSideTrans = Child("ChangeSide");
        SetUpClock();
        Init();
        Object.LocalAngles = Vector3.Zero;
        SortInto(Object.Parent?.Parent);
        PlaceCup();
    }

    public override void OnDestroy()
    {
        if (listensToNoBurn)
            PropManager.IsUsingProp_NoBurn -= UseNoBurnProp;
        StopHearingLevel();
    }

    /// <summary>Reads the player's levels anew: food has come to a place or into a bubble.</summary>
    public void Init()
    {
        IngredientLevel = FoodLevel(IngredientGameID);
        SetPosition();
        ownPicture ??= Get<SceneSprite>();
    }

    public void SetPosition()
    {
        if (OffsetPos.Count > 0)
            Object.LocalPosition = IsCanDieJia ? Vector3.Zero : OffsetPos[Math.Clamp(IngredientLevel - 1, 0, OffsetPos.Count - 1)];
    }

    void SortInto(SceneObject? place)
    {
        if (ownPicture is not { } picture || place?.Get<SceneSprite>() is not { } below)
            return;
        if (place.Name.Contains("DrinkSlot"))
            picture.Order = below.Order - 5;
        if (place.Get<DmProductContainer>()?.DeviceType == Item.ESnackDeviceType.ESnackDeviceType_SeaFood_RoastFishMachine)
            picture.Order += below.Order;
    }

    void PlaceCup()
    {
        if (CupDB is not { } cup || CupDBOffSet.Length != 3)
            return;
        var at = CupDBOffSet[Math.Clamp(IngredientLevel - 1, 0, 2)];
        cup.LocalPosition = new(at, 0);
        if (cup.Get<Canvas>() is { } canvas)
            canvas.Order = ownPicture?.Order ?? 0;
    }

    public void ResetAddGoOrder()
    {
        if (AddGoSprite.Live() is { } extra)
            extra.Order = AddGoSpriteSortOrder;
        Object.GetBelow<IResetsWithFood>(hidden: true)?.OnReset();
    }

    public int GetOrder() => order;
    public void SetOrder(int value) => order = value;
    public bool GetIsBurn() => IsBurn;
    public bool GetIsCanBurn() => IsCanBurn;
    public bool GetProdectIsCompleted() => IsCompleted;
    public bool CheckIfIsNeedChangeSide() => IsNeedChangeSide && !HaveChangeSide;
    public void ShowProduct() { }

    // What a dish is made of

    /// <summary>Some food of the dish has this number in its kitchen.</summary>
    public static bool HaveSameIngredient(int subId, int dishId) => HaveIngredient(subId, CDManager.Data<DishInfoTable>().GetComponentIngredient(dishId));

    public static bool HaveIngredient(int subId, List<int>? ingredientIds)
    {
        if (ingredientIds is null)
            return false;
        var foods = CDManager.Data<IngredientInfoTable>();
        foreach (var id in ingredientIds)
        {
            if (foods.GetIngredientSunID(id) == subId)
                return true;
        }
        return false;
    }

    public static bool HaveIngredients(int[] ids, List<int>? ingredientIds) => ingredientIds is not null && Array.TrueForAll(ids, id => HaveIngredient(id, ingredientIds));
}
