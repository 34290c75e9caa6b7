using System.Globalization;
using Tobrellan.Game.ConfigureTable;
using Action = System.Action;

namespace Tobrellan.Game;

/// <summary>So many of an item.</summary>
public readonly record struct Goods(int Id, int Count)
{
    public bool IsDiamonds => Id == (int)EProp.EP_PropDiamonds;
}

/// <summary>What every seller of a pack does: its price line, and the way from a paid pack to the player.</summary>
public static class PackSale
{
    const int DiscountWords = 200538;

    public static List<Goods> ContentsOf(int treasureId) =>
        CDManager.Data<DailyBonusInfoTable>().GetBonusItemsByTreasureID(treasureId)?.ConvertAll(static item => new Goods(item.itemId, item.param)) ?? [];

    /// <summary>The whole sale. <paramref name="sold"/> is for the seller's own record; <paramref name="shown"/> comes when the receipt closes.</summary>
    public static void Buy(string product, List<Goods> contents, Image? picture, string name, Action? sold = null, Action? shown = null) =>
        PurchaseManager.Instance.OnPurchaseClicked(product, (isSuccess, _, _) =>
        {
            if (!isSuccess)
                return;
            sold?.Invoke();
            Deliver(contents, shown);
        }, false, picture, name);

    /// <summary>In a purchase's callback: the player has it, saved, at once. It is shown when the receipt has been read.</summary>
    public static void Deliver(List<Goods> contents, Action? shown = null)
    {
        Grant(contents);
        UIManager.GetExistencePanelByName<BuyResultDialog>("BuyResultDialog")?.SetCloseCallBackAct(() =>
        {
            shown?.Invoke();
            AnimationHelp.ShowRewardsPanelAnim(contents.ConvertAll(static goods => goods.Id), contents.ConvertAll(static goods => goods.Count), null, null);
        });
        ActivityPanelNew.OnMap?.RefreshInfo();
    }

    public static void Grant(List<Goods> contents)
    {
        foreach (var (id, count) in contents)
            PropManager.AddProp(id, count, false);
        PlayerRuntimeData.Save();
    }

    /// <summary>What it would cost without a discount of 0 to 99 per cent.</summary>
    public static string PriceBefore(decimal price, int discount) => StoreClient.PriceText(price * 100 / (100 - Math.Clamp(discount, 0, 99)));

    /// <summary>"30% OFF". Chinese shops tell the tenths that are left to pay: "7折".</summary>
    /// <param name="gap">Between number and word, where a language has both.</param>
    public static string DiscountText(float discount, string gap = " ") => Words.Of(DiscountWords, LanguageManager.Instance.CurrentLanguage is LanguageType.ChineseSimplified or LanguageType.ChineseTraditional
        ? ((100 - discount) / 10).ToString("0.#", CultureInfo.InvariantCulture)
        : $"{(int)discount}").Replace(" ", gap);
}
