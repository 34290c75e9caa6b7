using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>What the kitchen cooks with and serves: one for each restaurant.</summary>
public partial class DmProductManager : Component
{
    public const string ScenePath = "GameManagerSlotObject/ProductManagerObj";

    // From the scene: a template for each ingredient
    public SceneObject[] Ingredients = [];
    public SceneObject[] MultiIngredients = [];   // other looks, for food in pans and mixed dishes
    public int[] specialIngredientIDs = [];   // any of these makes a plate use them
    public List<int> CustomerCanDemandSnackList = [];
    public List<int> CustomerCanDemandIcecreamList = [];
    public List<int> CustomerCanDemandDrinkList = [];
    public List<int> CustomerSumDemandCList = [];
    public List<int> FixProductIDList = [];

    public Dictionary<int, List<int>> dishGroupDishIDDicr = [];
    public Dictionary<int, List<int>> foodIDDicr = [];   // dish -> its ingredients
    public Dictionary<int, SceneObject> multiSlotDict = [];   // by table id
    public Dictionary<int, ProductNormalInfo> ProductNormalInfoDir = [];   // by number in the kitchen
    public List<int> ProductIDList = [];   // all dishes, in the table's order
    public int LastProductType = -1;
    public int LastProductID = -1;
    public Vector3 IngredientTransChangeScale = Vector3.One;
    public int RegionId;

    /// <summary>Where a template is, and the order of its picture (-1 without one).</summary>
    public readonly record struct ProductNormalInfo(int index, int order);

    static DishInfoTable Dishes => CDManager.Data<DishInfoTable>();
    static IngredientInfoTable Foods => CDManager.Data<IngredientInfoTable>();

    public override void OnCreate() => GatherTemplates();

    void GatherTemplates()
    {
        for (var i = 0; i < Ingredients.Length; i++)
            ProductNormalInfoDir[NumberOf(Ingredients[i])] = new(i, Ingredients[i].Get<SceneSprite>()?.Order ?? -1);
        foreach (var template in MultiIngredients)
            multiSlotDict[Foods.MakeIngredientTableID(PlayerRuntimeData.LevelRegion, NumberOf(template))] = template;
    }

    static int NumberOf(SceneObject template) => template.Get<DmProduct>()?.IngredientGameID ?? 0;

    public virtual void Initialize()
    {
        GatherTemplates();
        BackDishGroup.Clear();
        RegionId = PlayerRuntimeData.LevelRegion;
        Dishes.GetFoodsInShop(RegionId, out ProductIDList);
        dishGroupDishIDDicr = Dishes.GetFoodsInDishgroup(RegionId);
        foodIDDicr = ProductIDList.ToDictionary(dish => dish, dish => Dishes.GetIngredients(dish));
    }

    /// <summary>The dish that these ingredients make, in any order; 0 when they make none.</summary>
    public int GetProductIDByIngredients(List<int> list)
    {
        foreach (var dish in ProductIDList)
        {
            if (foodIDDicr.TryGetValue(dish, out var parts) && parts.Count == list.Count && HoldsAll(list, parts))
                return dish;
        }
        return 0;
    }

    static bool HoldsAll(List<int> list, List<int> parts)
    {
        foreach (var part in parts)
        {
            if (!list.Contains(part))
                return false;
        }
        return true;
    }

    /// <summary>Some dish of the group has this ingredient together with all that lies there.</summary>
    public bool CouldAddSlot(int dishGroup, int slotId, List<int> containsList)
    {
        if (!dishGroupDishIDDicr.TryGetValue(dishGroup, out var dishes))
            return false;
        foreach (var dish in dishes)
        {
            if (foodIDDicr.TryGetValue(dish, out var parts) && parts.Contains(slotId) && HoldsAll(parts, containsList))
                return true;
        }
        Log.Info($"Slot {slotId} makes no dish of group {dishGroup}");
        return false;
    }

    public bool checkUseingMulityList(List<int>? list, DmProductContainer? slot)
    {
        if (slot is { IsFreshProduct: true })
            return true;
        return list is not null && Array.Exists(specialIngredientIDs, list.Contains);
    }
}
