/*
 * Takes a snapshot of the player's possessions from the loaded save, for comparison with one taken
 * later. Lists are flattened to strings because a record compares its members by value, and two
 * lists with the same content would count as different.
 */
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Dev;

/// <summary>What must still be there after a restart.</summary>
sealed record Belongings(int Golds, int Diamonds, int Tickets, int Keys, int Stars, int Furniture, string Levels, string Upgrades, string Deliveries, string Boosters, string Event)
{
    const int Cities = 100;   // each has its own gold, event maps too

    // Unlimited energy that waited is used when the game ends.
    static bool RunsOut(int booster) => CDManager.Data<BoosterInfoTable>().GetType(booster) == (int)EItemType.IT_SuperHeart;

    // Whose first look was never chosen goes at the next visit.
    static bool HasItsLook(Game.DremloFile.YachtItemData item) => item.Skins?.Exists(static skin => skin != 0) != false || item.Skins.Count == 0;

    /// <summary>
    /// Without a save the furniture is 0 and the texts that hang on it are empty. Upgrades follow
    /// the order of the tables, and a machine or food that the save does not hold counts as level
    /// 1; machine 1003 would be looked up as device 3. Two of booster 3 read "3x2", and event
    /// restaurant 7 with VIP and levels 1, 2 and 3 reads "7+123".
    /// </summary>
    public static Belongings Now => new(
        Enumerable.Range(1, Cities).Sum(PlayerRuntimeData.GetGoldsOfCity), PlayerRuntimeData.PlayerDiamons(), PlayerRuntimeData.PlayerTickets(),
        PlayerRuntimeData.PlayerAllKeys(), PlayerRuntimeData.PlayerGetTotalStars(), PlayerRuntimeData.SaveDataRef?.YachtInfo.ActivatedYachtItems.Count(HasItsLook) ?? 0,
        string.Join(' ', Enumerable.Range(1, WorldTour.Newest).Select(static city => string.Concat(PlayerRuntimeData.GetLevels(city)))),
        string.Concat(CDManager.Data<MachineInfoTable>().MachineInfo.Select(machine => PlayerRuntimeData.Shop(machine.region)?.Devices.Find(own => own.ID == machine.id % 100)?.Level ?? 1)
            .Concat(CDManager.Data<IngredientInfoTable>().IngredientInfo.Select(food => PlayerRuntimeData.Shop(food.region)?.Ingredients.Find(own => own.ID == food.num)?.Level ?? 1))),
        string.Join(' ', PlayerRuntimeData.GetDeviceDeliveryDic() ?? []),
        string.Join(' ', PlayerRuntimeData.SaveDataRef?.PropInfos?.PropInfoNodes.Where(prop => prop.Count != 0 && !RunsOut(prop.ID)).Select(prop => $"{prop.ID}x{prop.Count}") ?? []),
        string.Join(' ', PlayerRuntimeData.GetActivityMapInfo()?.ListRestaurantInfo?.Select(restaurant => $"{restaurant.RestaurantId}{(restaurant.IsVip ? "+" : "-")}{string.Concat((restaurant.Levels ?? []).Values)}") ?? []));
}
