/*
 * Finds ingredients by table id or by restaurant and answers for their prices, upgrades, unlock
 * levels and pictures. The base class builds the indexes from PlaceOf in MakeDirectory;
 * AddActivityInfoTable then adds the event restaurants' rows, which a new MakeDirectory run would
 * drop. Most questions take a table id, so a kitchen's own number must first go through
 * MakeIngredientTableID. Challenge levels use their own unlock list, chosen by the level being
 * played.
 */
namespace Tobrellan.Game.ConfigureTable;

/// <summary>All ingredients. A table id is 3000000 + restaurant x 100 + the number that the ingredient has in its kitchen ("game id").</summary>
public sealed class IngredientInfoTable() : KitchenTable<IngredientInfo>(Repeats.KeepFirstAndLog, Repeats.KeepFirstAndLog)
{
    public const int IngredientIDMask = 3000000;
    public const int IngredientShopMask = 100;
    public const int ActivityIngredientIDMask = 12000000;

    public List<IngredientInfo> IngredientInfo { get => Rows; set => Rows = value; }   // without those of the event restaurants
    public Dictionary<int, IngredientInfo> IngredientInfos { get => ById; set => ById = value; }

    /// <summary>
    /// The base class groups by the restaurant given here and uses restaurant and city for picture
    /// paths.
    /// </summary>
    protected override (int Id, int Restaurant, int City) PlaceOf(IngredientInfo row) => (row.id, row.region, row.cityId);

    // Ids
    public int MakeIngredientTableID(int Shop, int GameID) => GameID + (Shop * IngredientShopMask) + IngredientIDMask;
    /// <summary>
    /// Undoes MakeIngredientTableID, given the same restaurant: 3010102 with restaurant 101 gives
    /// 3010102 - 10100 - 3000000 = 2.
    /// </summary>
    public int GetGameIngredientIndexByIngredientID(int ShopType, int IngredientID) => IngredientID - (ShopType * IngredientShopMask) - IngredientIDMask;
    /// <summary>
    /// Keeps the last two digits, so 3010102 gives 2; this holds for kitchen numbers below 100.
    /// </summary>
    public int GetIngredientIDFromTableID(int TableID) => TableID % IngredientShopMask;
    /// <summary>
    /// Whole-number division drops the kitchen number: 3010102 gives 10102 / 100 = 101.
    /// </summary>
    public int GetIngredientRestaurantIDByID(int _id) => (_id - IngredientIDMask) / IngredientShopMask;

    /// <summary>Takes ids of machines too.</summary>
    public int GetIngredientShopType(int IngredientTableID) => IngredientTableID / IngredientShopMask % 1000;

    // One ingredient
    public string? GetIngredientName(int IngredientTableID) => Of(IngredientTableID, food => food.name, null);
    public int GetIngredientRegion(int IngredientTableID) => Of(IngredientTableID, food => food.region, -1);
    public int GetIngredientSunID(int IngredientTabelID) => Of(IngredientTabelID, food => food.num, -1);
    public int GetIngredientNameID(int IngredientTableID) => Of(IngredientTableID, food => food.textId, -1);
    public int GetDishGroup(int id) => Of(id, food => food.dishGroup, 0);
    /// <summary>
    /// 80 becomes 0.8; dividing by 100f keeps the fraction that whole numbers would lose.
    /// </summary>
    public float GetStoreImageScale(int id) => Of(id, food => food.storeImgScale > 0 ? food.storeImgScale / 100f : 1, 1);
    /// <summary>
    /// Counts the entries of upgradeGold, so that list sets the number of levels; -1 for an unknown
    /// id.
    /// </summary>
    public int GetMaxLevel(int IngredientTabelID) => Of(IngredientTabelID, food => food.upgradeGold.Count, -1);
    /// <summary>
    /// In a challenge level the first entry of the challenge list counts; if that list is empty,
    /// minLevel applies as elsewhere.
    /// </summary>
    public int GetUsableLevel(int IngredientTableID) => Of(IngredientTableID, food => IsChallenge && food.challengeUnlockLeve is [var first, ..] ? first : food.minLevel, -1);
    public List<int> GetIngredientRecomLevelsByID(int IngredientTableID) => Of(IngredientTableID, food => food.recomLevels, null) ?? [];

    // One ingredient at a level, from 1
    public int GetPrice(int IngredientTableID, int Lv) => AtLevel(IngredientTableID, Lv, food => food.gold);
    public int GetUpgradeGold(int IngredientTableID, int Lv) => AtLevel(IngredientTableID, Lv, food => food.upgradeGold);
    public int GetUpgradeDiamond(int IngredientTableID, int Lv) => AtLevel(IngredientTableID, Lv, food => food.upgradeDiamond);
    /// <summary>
    /// The list begins with the recommendation for level 2, so asking with level 1 tells when to go
    /// from 1 to 2.
    /// </summary>
    public int GetRecommandSort(int IngredientTableID, int itemLv) => AtLevel(IngredientTableID, itemLv, food => food.recomLevels);
    /// <summary>
    /// Turns minutes into seconds, 5 into 300. While deliveries take no time the answer is 0, even
    /// for an unknown id; otherwise that gives -1.
    /// </summary>
    public int GetUpgradeTime(int IngredientTableID, int Lv) => DeliverySeconds(IngredientTableID, Lv, food => food.upgradeTime);

    // Pictures
    public string? GetIngredientImage(int id, int level) => ById.TryGetValue(id, out var food) ? food.useImg + level : null;
    public string? GetIngredientStoreImage(int id, int level) => ById.TryGetValue(id, out var food) ? food.storeImg + level : null;
    /// <summary>
    /// An unknown id gives a null name, which Picture passes on as null.
    /// </summary>
    public string? GetIngredientImagePath(int id, int level) => Picture(id, "Ingredients", GetIngredientImage(id, level));
    /// <summary>
    /// The separator changes the city folder: city 3 is "City_3" here but "City3" in the other two
    /// paths.
    /// </summary>
    public string? GetIngredientStoreImagePath(int id, int level) => Picture(id, "Ingredients", GetIngredientStoreImage(id, level), "_");
    /// <summary>
    /// This name is built from the id and is not null even for an unknown one; Picture's own lookup
    /// then gives null.
    /// </summary>
    public string? GetIngredientStoreSpritePath(int id, int level) => Picture(id, "Ingredients", $"Ingredient_{id}_{level}");

    // Several ingredients
    public int GetIngredientIDsByShop(int Shop, out List<int> IngredientIDs) => IdsOf(Shop, out IngredientIDs);

    /// <summary>The lowest number in each dish group of a restaurant.</summary>
    public Dictionary<int, int> GetIngredientSkinIDDic(int region)
    {
        var lowest = new Dictionary<int, int>();
        // A group not seen yet counts as int.MaxValue, so its first number wins; 4, 2, 7 in one
        // group leave 2. An unknown restaurant leaves the map empty.
        if (ByRestaurant.TryGetValue(region, out var foods))
            foreach (var food in foods.Values)
                lowest[food.dishGroup] = Math.Min(food.num, lowest.GetValueOrDefault(food.dishGroup, int.MaxValue));
        return lowest;
    }

    /// <summary>Level of an ingredient in the restaurant challenge and the stock exchange.</summary>
    public int GetChallengeLevelIngredientLevelByID(int slotGameId) =>
        ChallengeLevel(Of(MakeIngredientTableID(PlayerRuntimeData.LevelRegion, slotGameId), food => food.challengeUnlockLeve, null) ?? []);
}
