using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>A plate with all that lies on it. It knows which dish that is, and flies to the guest.</summary>
public partial class IngredientGroup : Component
{
    const string objectName = "IngredientGroup";

    [Copied] readonly List<DmProduct> laid = [];   // in the order of IngredientIDs

    public List<int> IngredientIDs = [];   // table ids, in the order they came
    public int ProductGroupID;   // the dish; 0: none that is on the menu
    public Dictionary<int, DmProduct> IngredientGroupDic = [];
    public bool IsCanPresent;   // on its way to a guest
    public bool IsArriveTarget;
    public SceneObject? TargetTrans;
    public float Speed = 30;   // units a second
    public float TmpDistance;
    public bool IsPresent2ChangeLayer;
    public int IngredientId;   // came last
    public SceneObject? NewIngredint;

    public int SortingOrder { get; set; }

    static IngredientInfoTable Foods => CDManager.Data<IngredientInfoTable>();

    /// <summary>Lays an empty plate on a place that has none.</summary>
    public static IngredientGroup LayOn(DmProductContainer place, Vector3 at, float scale = 1)
    {
        var plate = new SceneObject(objectName, place.Object) { LocalPosition = at, LocalScale = new(scale) }.Add<IngredientGroup>();
        place.SetIngredientGroup(plate);
        plate.Init();
        return plate;
    }

    public void Init()
    {
        laid.Clear();
        IngredientGroupDic.Clear();
        IngredientIDs = [];
        SortingOrder = 10 * (Object.Parent?.Get<SceneSprite>()?.Order ?? 0);   // each place has ten orders for its glow, food and door
    }

    // A copied plate keeps what lies on it.
    public override void OnCreate()
    {
        if (IngredientGroupDic.Count > 0)
            return;
        for (var i = 0; i < laid.Count && i < IngredientIDs.Count; i++)
            IngredientGroupDic[IngredientIDs[i]] = laid[i];
    }

    /// <summary>Adds food. Each kind lies on a dish once; a second one is refused.</summary>
    public void AddIngredient2GroupDic(SceneObject product)
    {
        var food = product.Get<DmProduct>()!;
        var id = Foods.MakeIngredientTableID(PlayerRuntimeData.LevelRegion, food.IngredientGameID);
        product.Angles = Vector3.Zero;
        NewIngredint = product;
        IngredientId = id;
        if (!IngredientGroupDic.TryAdd(id, food))
        {
            DataAnalysis.RecordLogMessage("[AddIngredient2GroupDic] Have Same Key: " + id);
            return;
        }

        laid.Add(food);
        IngredientIDs.Add(id);
        SetPosition(false);
        SortOrder();
        CommonDefine.Common.CheckSpecialProduct(IngredientGroupDic, IngredientIDs, this);
        CommonRestaurantSpecialLogicProcessing.CheckSpecialProduct(IngredientGroupDic, IngredientIDs, this);
        if (Object.GetAbove<AfternoonTeaTower>() is null && (!food.IsCanCountDown || Object.GetAbove<DmProductContainer>() is { IsProduct: true }))
            VoiceManager.PlayProductSound(food.sound);
    }

    public void RemoveIngredientGroupDic()
    {
        laid.Clear();
        IngredientGroupDic.Clear();
        IngredientIDs.Clear();
        ProductGroupID = 0;
    }

    // What lies here
    public int GetProductGroupID() => ProductGroupID;
    public void SetProductGroupID(int dish) => ProductGroupID = dish;
    public List<int> GetIngredientIDs() => [.. IngredientIDs];
    public List<int> GetIngredientFoodList() => IngredientIDs;
    public void SetIngredientIDs(List<int> ids) => IngredientIDs = ids;
    public int GetIngredientGroupCount() => IngredientIDs is { Count: > 0 } ? IngredientGroupDic.Count : 0;
    public bool HaveIngredient(int tableId) => IngredientIDs.Contains(tableId);
    public bool IsHaveIngredient(int IngredientGameID) => IngredientIDs.Contains(Foods.MakeIngredientTableID(PlayerRuntimeData.LevelRegion, IngredientGameID));
    public bool CheckContainsIngredient(int tableId) => IngredientGroupDic.ContainsKey(tableId);
    public int GetFirstIngredientSTypeID() => IngredientGroupDic.Count == 0 ? 0 : IngredientGroupDic.Keys.First() % 1000 / 10;
    public int GetIngredientGameIDByIndex(int Index) => Index < IngredientGroupDic.Count ? IngredientGroupDic.Keys.ElementAt(Index) / 10 % 10 : -1;

    public DmProduct? GetIIngredientByKey(int tableId)
    {
        if (IngredientGroupDic.TryGetValue(tableId, out var food))
            return food;
        Log.Info("no ingredient" + tableId);
        return null;
    }

    // On the way to a guest
    public void ChangeIsCanPresent(bool can) => IsCanPresent = can;
    public bool GetIsCanPresent() => IsCanPresent;
    public void ChangeTargetTrans(SceneObject? target) => TargetTrans = target;
    public bool GetIsArriveTarget() => IsArriveTarget;
}
