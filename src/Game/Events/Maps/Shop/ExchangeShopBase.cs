/*
 * Holds what the pages of the exchange panel share: laying out goods and refreshing them after a
 * purchase. InitShop must run before Lay, which hands the HUD found there to each new item. A
 * purchase comes back through ItemGetRewardCB; subclasses supply the goods and the unlock rule.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>A page of the exchange panel: goods for the currency of one event.</summary>
public class ExchangeShopBase : Component
{
    // From the template
    public SceneObject ExchangePanelContent = null!;
    public ExchangeShopItem ExchangeItem = null!;
    public ScrollBox ComScrollRect = null!;

    protected List<ExchangeShopItem> _itemList = [];
    protected GeneralHud? _hud;

    public virtual void InitShop()
    {
        _hud = UIManager.GetExistencePanelByName<ActivityExchangeShop>("ActivityExchangeShop")?.Hud;
        ExchangeItem.Object.Shown = false;
    }

    public virtual void DisplayShop(bool active) { }
    public virtual void AfterParentOpenAnimtation() { }
    public virtual bool CheckExchangeShopUnlock() => true;
    public virtual void OpenAnimFinishCallback() { }

    /// <summary>What can be bought stands first; a new portrait before all else.</summary>
    protected void Lay(IEnumerable<ActivityGemShopItemInfo> goods)
    {
        foreach (var item in _itemList)
            item.Object.Destroy();
        _itemList.Clear();
        foreach (var info in goods)
        {
            var made = ExchangeItem.Object.Copy(ExchangePanelContent);
            made.Shown = true;
            var item = made.Get<ExchangeShopItem>()!;
            item.Init(info, _hud, ItemGetRewardCB);
            _itemList.Add(item);
        }
        // Works on states that Init has just computed. The enum's order decides first, then the
        // lower ID.
        _itemList = [.. _itemList.OrderBy(static item => item.ItemState).ThenBy(static item => item.ID)];
        // Looks at the purchases left in the round and not at the price, so a portrait can lead
        // even when the player cannot pay for it yet.
        if (_itemList.Find(static item => ExchangeShopItem.IsAvatar(item.ExchangeID) && item.CheckHaveExchangeTimes) is { } portrait)
        {
            _itemList.Remove(portrait);
            _itemList.Insert(0, portrait);
        }
        // Bringing each to the front in turn makes the order on screen follow the list.
        foreach (var item in _itemList)
            item.Object.ToFront();
        ComScrollRect.Position = new Vector2(0, 1);
    }

    public void ItemGetRewardCB(List<int> ids)
    {
        // The payment may have put other goods out of reach, so all are refreshed. Their order
        // stays until the next Lay.
        foreach (var item in _itemList)
            item.Refresh();
        // Find gives 0 when no id fits, hence the test for more than 0.
        if (ids.Find(ExchangeShopItem.IsAvatar) is > 0 and var portrait)
            MultiPanelCtrl.Instance.SetNextOpenPanelForce("NewAvatarNoticeDialog", new UIParam().SetSingParam("avatarID", portrait));
    }
}
