/*
 * Lets a developer put sample offers into the running game, wipe the memory of sale packs and
 * start the gold exchange. Sample builds the pack that both the sale pack command and the merchant
 * command begin with.
 */
using Tobrellan.Game.ExchangeLastCityGold;

namespace Tobrellan.Game;

/// <summary>Starts offers from the developer panel, whatever the calendar says.</summary>
public static class OfferCommands
{
    const int WeekendTitle = 207800, MysteryTitle = 207814;
    const int Day = 86400, MerchantSeconds = 30;

    /// <summary>
    /// The pack starts now and ends one second short of a day later. Its PreTitleKey of -1 means
    /// that no other pack has to be bought first.
    /// </summary>
    public static DmSaveData.SalePackData Sample(string look, int title = WeekendTitle) => new()
    {
        Titlekey = title,
        ActivityName = look,
        ProductName = "tier5",
        Discount = 70,
        RewardsDic = new() { ["100201"] = "3", ["100402"] = "2000", ["100401"] = "480", ["100505"] = "1", ["100101"] = "5" },
        StartTime = Math.Floor(SalePacks.Now),
        EndTime = SalePacks.Now + Day - 1,
        DuraSeconds = -1,
        RefreshInterval = -1,
        PreTitleKey = -1,
    };

    [DebugCommand("Offer a sale pack: its look, such as HalloweenOffer")]
    public static void OfferSalePack(string look)
    {
        // Adding comes first, because the panel is then opened by title, and Sample uses
        // WeekendTitle when it is given no other.
        RemoteGiftManager.Instance.AddGift(Sample(look));
        RemoteGiftManager.Instance.OpenGiftPanel($"{WeekendTitle}");
    }

    [DebugCommand("Call the mystery merchant")]
    public static void CallMerchant()
    {
        BeCtrlMysteryShopManager.SetSalePackTempInfo(Sample(RemoteConfigManager.MysteryShop, MysteryTitle) with { RefreshInterval = MerchantSeconds });
        // The merchant's manager is added only where the place exists and has none yet, so a
        // repeated command does not stack a second one.
        if (World.Find("MysteryShopPos") is { } places && places.Get<MysteryShopManager>() is null)
            places.Add<MysteryShopManager>();
    }

    [DebugCommand("Forget the sale packs that were bought or shown")]
    public static void ForgetSalePacks()
    {
        RemoteGiftManager.RemoteGiftBuyTime.Clear();
        RemoteGiftManager.RemoteGiftActiveTime.Clear();
        // Both dictionaries belong to the save, so the clearing lasts only once it is written.
        PlayerRuntimeData.Save();
    }

    [DebugCommand("Start the exchange of the last city's gold")]
    public static void StartGoldExchange()
    {
        var (exchange, city) = (ExchangeLastCityGoldManager.Instance, PlayerRuntimeData.CanSelectWorld());
        // A city number below 2 ends the command before the old exchange list is touched.
        if (city < 2)
            return;
        exchange.LastCityExchange?.ExchangeList.Clear();
        exchange.BeginActiveByCityID(city);
        ActivityPanelNew.OnMap?.CheckLastCityGoldExchangeBtn(false);
    }
}
