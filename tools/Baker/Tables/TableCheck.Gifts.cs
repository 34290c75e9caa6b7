using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Baker.Tables;

// Whatever is given or sold can be used by whoever takes it, each time.
sealed partial class TableCheck
{
    readonly ILookup<int, BoosterInfo> propsById = set.All<BoosterInfo>().ToLookup(prop => prop.id);

    void CheckGifts()
    {
        Each<DailyBonusInfo>(package => Once(package, package.items.Select(item => (item.itemId, item.param))));
        Each<MixGiftInfo>(place => Once(place, place.AlternateRewards.Append(place.BasicRewards).Select(item => (item.Id, item.Amount))));
        Each<ActivityGemShopItemInfo>(goods => Once(goods, [(goods.exchangeID, goods.exchangeNumber), (goods.exchangeID, goods.exchangeLimitNumber)]));
    }

    /// <summary>Boosters for a level have a button there only if they are shown under their type.</summary>
    void Usable<T>(Func<T, IEnumerable<int>> given) where T : class => Each<T>(row =>
    {
        foreach (var id in given(row))
            Wrong(row, propsById[id].Any(prop => prop is { type: (int)EItemType.IT_UsableGameScene or (int)EItemType.IT_UsableBeforeInGameScene, DisplayType: 0 }), $"no level has a button for prop {id}");
    });

    void Once(object row, IEnumerable<(int Id, int Count)> given)
    {
        foreach (var (id, count) in given)
            Wrong(row, count != 1 && propsById[id].Any(prop => BoosterInfoTable.IsOwnedOnce(prop.type)), $"prop {id} is owned once and for all, and brings nothing the second time");
    }
}
