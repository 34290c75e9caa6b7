/*
 * Finds, completes and raises the levels of machines and ingredients that the save holds for each
 * restaurant. An entry is reached from the restaurant id through its city to that city's shops, so
 * Shop is the base of the other lookups. MakeShopInfoIfNull creates missing entries from the
 * tables, and it has to run before an upgrade, because the upgrade methods only raise entries that
 * exist. The level getters fall back to 1 instead. Both upgrades end in TellOfUpgrade, which sends
 * the achievement events and asks for a save.
 */
using Tobrellan.Game.ConfigureTable;
using static Tobrellan.Game.CommonDefine.Common;
using static Tobrellan.Game.DremloFile.DmSaveData;

namespace Tobrellan.Game;

// The levels of machines and ingredients in every restaurant.
public static partial class PlayerRuntimeData
{
    // Ingredients that rise together with another one, as places in the restaurant's list.
    static readonly Dictionary<(int Restaurant, int Ingredient), int[]> linkedIngredients = new()
    {
        [(8, 7)] = [7],
        [(17, 7)] = [7, 8],
        [(25, 12)] = [12],
        [(58, 7)] = [7, 8],
    };

    static MachineInfoTable Machines => CDManager.Data<MachineInfoTable>();
    static IngredientInfoTable Foods => CDManager.Data<IngredientInfoTable>();

    /// <summary>Asking selects no level.</summary>
    public static bool IsChallengeLevel => (_levelInfo ?? NextLevel())?.levelType is 3 or 4;

    public static int GetCityFromRegion(int regionId) => CDManager.Data<CityInfoTable>().GetCityFromRegion(regionId);

    /// <summary>
    /// Finds the city first and searches only its shops. An unknown city counts as one without
    /// shops, so both cases give null.
    /// </summary>
    public static ShopInfo? Shop(int id)
    {
        foreach (var shop in CityInfo(GetCityFromRegion(id))?.Shops ?? [])
        {
            if (shop.ID == id)
                return shop;
        }
        return null;
    }

    /// <summary>Gives a restaurant an entry for each machine and ingredient of the tables that it lacks.</summary>
    public static bool MakeShopInfoIfNull(int ShopID)
    {
        // Event restaurants get no entries here, as their machine levels come from the tables.
        // Nothing is made before a world is selected either.
        if (CheckIsActivityRegion(ShopID) || PlayerSelectedWorld < 1 || CityInfo(GetCityFromRegion(ShopID)) is not { } city)
            return false;

        var machines = Machines.GetDeviceIDsByShop(ShopID, out var machineIds);
        var foods = Foods.GetIngredientIDsByShop(ShopID, out var foodIds);
        var shop = Shop(ShopID);
        // Only the numbers of entries are compared. A restaurant whose counts match is taken as
        // complete, and its ids are not looked at.
        if (shop is not null && shop.Devices.Count == machines && shop.Ingredients.Count == foods)
            return false;
        if (shop is null)
            city.Shops.Add(shop = new ShopInfo(ShopID));
        foreach (var id in machineIds.Select(Machines.GetDeviceIDFromTableID))   // their numbers may have gaps
        {
            // Known ids are skipped, so the levels already reached stay when the tables grow.
            if (!shop.Devices.Exists(known => known.ID == id))
                shop.Devices.Add(new(id));
        }
        foreach (var id in foodIds.Select(Foods.GetIngredientSunID))
        {
            if (!shop.Ingredients.Exists(known => known.ID == id))
                shop.Ingredients.Add(new(id));
        }
        PlayerNeedSave = true;
        return true;
    }

    /// <summary>The level that a machine works with; event restaurants and challenges take theirs from the tables.</summary>
    public static int PlayerDeviceLevel(int ShopID, int DeviceGameID)
    {
        if (SaveDataRef is null)
            return 1;
        // The event check comes before the challenge check, so an event restaurant takes its
        // preselected level even during a challenge.
        if (CheckIsActivityRegion(ShopID))
            return Machines.GetActivityDeviceLevelByDeviceID(DeviceGameID, FestivalActivityData.Instance.GetActivityRestaurantPreSelectMaxLevel(ShopID));
        if (IsChallengeLevel)
            return Machines.GetChallengeDeviceLevelByDeviceID(DeviceGameID);

        foreach (var machine in Shop(ShopID)?.Devices ?? [])
        {
            if (machine.ID == DeviceGameID)
                return machine.Level;
        }
        return 1;
    }

    /// <summary>
    /// Unlike PlayerDeviceLevel this has no case for event restaurants. Outside challenges they go
    /// through the saved entries too, and get 1 when there is none.
    /// </summary>
    public static int PlayerIngredientLevel(int ShopID, int IngredientGameID)
    {
        if (SaveDataRef is null)
            return 1;
        if (IsChallengeLevel)
            return Foods.GetChallengeLevelIngredientLevelByID(IngredientGameID);

        foreach (var food in Shop(ShopID)?.Ingredients ?? [])
        {
            if (food.ID == IngredientGameID)
                return food.Level;
        }
        return 1;
    }

    public static bool PlayerUpgradeDevice(int ShopID, int DeviceID)
    {
        // The pattern fails for a missing entry as well as for one at the maximum, so the
        // increment below cannot pass MaxVaildDeviceLv.
        if (Shop(ShopID)?.Devices.Find(known => known.ID == DeviceID) is not { Level: < MaxVaildDeviceLv } machine)
            return false;
        machine.Level++;
        // The level has already risen, so Level - 1 is the old one: a step from 2 to 3 is recorded
        // as 2, 3. The city is passed counting from 0.
        DataAnalysis.RecordGameGuideBufflevelup(GetCityFromRegion(ShopID) - 1, ShopID, "Device", DeviceID, machine.Level - 1, machine.Level);
        TellOfUpgrade(EAchievementEventType.EAET_UpgradeMachines, EAchievementUpgradeType.EAUT_Machine, ShopID,
            Machines.GetPlayerCurrentDeviceTableIDFormGameID(ShopID, DeviceID));
        return true;
    }

    public static bool PlayerUpgradeIngredient(int ShopID, int IngGameID)
    {
        if (Shop(ShopID)?.Ingredients is not { } foods || foods.Find(known => known.ID == IngGameID) is not { Level: < MaxValidIngredientLv } food)
            return false;
        food.Level++;
        DataAnalysis.RecordGameGuideBufflevelup(GetCityFromRegion(ShopID) - 1, ShopID, "Ingredient", IngGameID, food.Level - 1, food.Level);
        // The values are positions in the list and not ids. Raising ingredient 7 of restaurant 17
        // also raises the entries at positions 7 and 8, without a record or an event of their own.
        foreach (var place in linkedIngredients.GetValueOrDefault((ShopID, IngGameID)) ?? [])
        {
            // Positions beyond a shorter list are skipped, and a linked entry already at the
            // maximum stays there.
            if (place < foods.Count)
                foods[place].Level = Math.Min(foods[place].Level + 1, MaxValidIngredientLv);
        }
        TellOfUpgrade(EAchievementEventType.EAET_UpgradeIngredients, EAchievementUpgradeType.EAUT_Ingredient, ShopID, Foods.MakeIngredientTableID(ShopID, IngGameID));
        return true;
    }

    /// <summary>
    /// Sends the same kind of event for three targets: the table id, the selected world plus 1000
    /// (world 3 gives 1003) and the restaurant. A fourth event counts upgrades by their type.
    /// </summary>
    static void TellOfUpgrade(EAchievementEventType kind, EAchievementUpgradeType counted, int shop, int tableId)
    {
        OnEventHandler(kind, tableId, 1);
        OnEventHandler(kind, PlayerSelectedWorld + 1000, 1);
        OnEventHandler(kind, shop, 1);
        OnEventHandler(EAchievementEventType.EAET_UpgradeCount, (int)counted, 1);
        PlayerNeedSave = true;
    }

    public static void SetCookingLevel(int level)
    {
        // Levels outside 1 to 9 are ignored, and the saved one stays.
        if (level is >= 1 and <= 9)
            WriteLater(save => save.CookingLevel = level);
    }

    // Unlock animations that were shown, for the newest restaurant only
    public static bool CheckHasAniIDs(string type, int id) => Read(save => save.DeviceIngredientIDs)?.GetValueOrDefault(type)?.Contains(id) == true;

    public static void AddHasAniIDs(string type, int id) => Write(save => save.DeviceIngredientIDs ??= [], shown =>
    {
        // A type that is not there yet empties the whole dictionary first, so the marks of the
        // previous type are lost as soon as a new one begins.
        if (!shown.TryGetValue(type, out var ids))
        {
            shown.Clear();
            shown[type] = ids = [];
        }
        ids.Add(id);
    });
}
