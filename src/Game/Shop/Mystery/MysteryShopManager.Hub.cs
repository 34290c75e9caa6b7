namespace Tobrellan.Game;

// What the rest of the game knows of it.
public partial class MysteryShopManager
{
    public static readonly HubEntry Entry = new(HubEntries.MysteryShop, static () => Merchant is not null, static () => BeCtrlMysteryShopManager.SalePackData.SecondsLeft(), Find)
    {
        Lesson = new(4936),
        Message = (RemoteConfigManager.MysteryShop, static _ => RemoteConfigManager.Instance.CheckMysteryShop()),
        Above = ([], "MysteryShopPanel"),
    };
}
