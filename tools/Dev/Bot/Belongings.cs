using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Dev;

/// <summary>What must still be there after a restart.</summary>
sealed record Belongings(int Golds, int Diamonds, int Tickets, int Keys, int Stars, int Furniture, string Levels, string Upgrades, string Deliveries, string Boosters, string Event)
{
    public static Belongings Now => new(
        PlayerRuntimeData.PlayerGolds(), PlayerRuntimeData.PlayerDiamons(), PlayerRuntimeData.PlayerTickets(),
        PlayerRuntimeData.PlayerKeys(), PlayerRuntimeData.PlayerGetTotalStars(), PlayerRuntimeData.SaveDataRef?.YachtInfo.ActivatedYachtItems.Count ?? 0,
        string.Concat(PlayerRuntimeData.GetLevels(PlayerRuntimeData.GetLastActiveCity())),
        string.Concat(CDManager.Data<MachineInfoTable>().MachineInfo.Select(machine => PlayerRuntimeData.PlayerDeviceLevel(machine.region, machine.id % 100))
            .Concat(CDManager.Data<IngredientInfoTable>().IngredientInfo.Select(food => PlayerRuntimeData.PlayerIngredientLevel(food.region, food.num)))),
        string.Join(' ', PlayerRuntimeData.GetDeviceDeliveryDic() ?? []),
        string.Join(' ', PlayerRuntimeData.SaveDataRef?.PropInfos?.PropInfoNodes.Where(prop => prop.Count != 0).Select(prop => $"{prop.ID}x{prop.Count}") ?? []),
        string.Join(' ', PlayerRuntimeData.GetActivityMapInfo()?.ListRestaurantInfo?.Select(restaurant => $"{restaurant.RestaurantId}{(restaurant.IsVip ? "+" : "-")}{string.Concat((restaurant.Levels ?? []).Values)}") ?? []));
}
