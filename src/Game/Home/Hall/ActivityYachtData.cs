/*
 * Reads and stores the skin that each item of the hall wears, and answers questions about a
 * festival's decorations. CheckActivityYatchData must run first, as it makes the record that
 * SaveSkinID needs; the hall calls it in OnCreate. Offers and prices come from
 * ActivityYachtDecoInfoTable, where only an itemId above 0 counts as a decoration, and PropManager
 * tells what the player owns.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>What the items of the festival hall wear. A skin is the number of the festival that sold it.</summary>
public static class ActivityYachtData
{
    public const int EverydaySkin = -1;

    public static void CheckActivityYatchData()
    {
        if (PlayerRuntimeData.SaveDataRef is not { } save)
            return;
        save.ActivityYachtItemInfo ??= new();
        DMActivityYachtItemData.Instance.MakeYachtItemDate();
        PlayerRuntimeData.Save();
    }

    public static int GetItemUseSkinIndexByID(int id)
    {
        // A missing save or record is only logged; the item data is asked all the same.
        if (PlayerRuntimeData.SaveDataRef is null)
            Log.Info("PlayerRuntimeData.SaveDataRef == null");
        else if (PlayerRuntimeData.SaveDataRef.ActivityYachtItemInfo is null)
            Log.Info("PlayerRuntimeData.SaveDataRef.ActivityYachtItemInfo == null");
        return DMActivityYachtItemData.Instance.GetItemUseSkinIndexByID(id);
    }

    public static void SaveSkinID(int id, int skinID)
    {
        // Without a record the change is dropped, and nothing is saved.
        if (PlayerRuntimeData.SaveDataRef?.ActivityYachtItemInfo is null)
            return;
        DMActivityYachtItemData.Instance.SaveSkinID(id, skinID);
        PlayerRuntimeData.Save();
    }

    public static List<SingleActivityYachtDecoInfo>? GetSingleActivityYachtInfoListByActivityID(int id) =>
        CDManager.Data<ActivityYachtDecoInfoTable>()?.GetSingleActivityYachtInfoListByActivityID(id);

    public static int CountOwned(int festival) =>
        GetSingleActivityYachtInfoListByActivityID(festival)?.Count(static offer => offer.typeActivity.itemId > 0 && PropManager.HaveProp(offer.typeActivity.itemId)) ?? 0;

    /// <summary>The running festival sells something that the player lacks and can pay for.</summary>
    public static bool CheckCouldBuyNewDeco()
    {
        var festival = FestivalActivityData.Instance;
        // One offer is enough. With 300 of the currency, an unowned one at 250 gives true, while
        // an owned one does not count. A festival without a list gives null, which the comparison
        // with true turns into false.
        return GetSingleActivityYachtInfoListByActivityID(festival.GetFestivalID())?.Exists(offer =>
            offer.typeActivity is { itemId: > 0 } decoration && !PropManager.HaveProp(decoration.itemId)
            && PropManager.CheckEnoughCost(festival.GetActivityCurrency(), decoration.quantity)) == true;
    }

    public static Sprite? IconOf(Typeactivity decoration) =>
        AssetsManager.LoadSpriteFromSpriteAtlas($"{CommonDefine.Common.ActivityYachtIconPath}{decoration.iconPath}.png");
}
