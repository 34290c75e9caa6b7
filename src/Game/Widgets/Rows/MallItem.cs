/*
 * Holds what boosters and diamond packs share on a shop card. FillInfo stores the table row and
 * derives the card's type from its id, then Init wires the buttons and RefreshItem draws the card
 * through ShowBooster or ShowDiamonds. While the card is shown it also listens for changes in the
 * player's stock. Taps on the price take the same fork by itemType.
 */
using Tobrellan.Game.ConfigureTable;
using static Tobrellan.Game.ConfigureTable.StoreInfoTable;

namespace Tobrellan.Game;

/// <summary>A card of the shop: boosters for diamonds, or a pack of diamonds from the store.</summary>
public partial class MallItem : Component
{
    const int Booster = 1;
    /// <summary>
    /// By pack size from the smallest; the first two share a colour.
    /// </summary>
    static readonly string[] cardColours = ["sea", "sea", "honey", "leaf", "rose", "plum"];

    // From the template
    public Image ItemImg = null!;
    public SceneObject HotImg = null!, PreferentialImg = null!;
    public Label TitleTxt = null!, CostTxt = null!;
    public Button BuyBtn = null!;

    public StoreInfo? info;
    public int itemType;
    public string mAppleProductID = "";

    StoreInfo Info => info!;
    StoreItemFlag Flag => (StoreItemFlag)Info.flag;

    static ShopPanel? Shop => UIManager.GetExistencePanelByName<ShopPanel>("ShopPanel");

    public void FillInfo(StoreInfo info, string appleProductID, Sprite? flagSpr)
    {
        (this.info, itemType, mAppleProductID) = (info, GetTypeFromSortID(info.id), appleProductID);
        Init();
    }

    public void Init()
    {
        // CardColour reads the table row, so Init works only after FillInfo has stored one.
        Get<Image>()!.Sprite = AssetsManager.LoadSpriteFromSpriteAtlas($"art/ui/card-{CardColour}");
        // Cards can be filled again; old handlers would make one tap buy twice.
        BuyBtn.Click.Clear();
        BuyBtn.Click.Add(OnBuyBtnClick);
        PropInfoBtn?.Click.Clear();
        PropInfoBtn?.Click.Add(OnPropInfoBtnClick);
        RefreshItem();
    }

    public override void OnShow()
    {
        // Removed first so that a repeated OnShow leaves one subscription. OnHide must remove it,
        // or the static event would go on calling a hidden card.
        PropManager.PropChangeCb -= OnStockChanged;
        PropManager.PropChangeCb += OnStockChanged;
        RefreshItem();
    }

    public override void OnHide() => PropManager.PropChangeCb -= OnStockChanged;

    // The chests beside the boosters hold some, too.
    void OnStockChanged(int came)
    {
        if (itemType == Booster)
            RefreshItem();
    }

    public void RefreshItem()
    {
        // OnShow can come before FillInfo, when there is nothing to draw yet.
        if (info is null)
            return;
        TitleTxt.Text = Text(info.textId);
        // IsLocked is false for packs, so a lock hides the flags on boosters only.
        HotImg.Shown = Flag == StoreItemFlag.HOT && !IsLocked;
        PreferentialImg.Shown = Flag == StoreItemFlag.Preferential && !IsLocked;
        if (itemType == Booster)
            ShowBooster();
        else
            ShowDiamonds();
    }

    public float GetDiscount() => CDManager.Data<StoreInfoTable>().GetDiscount(Info.id);

    /// <summary>
    /// The percentage is the part of the price still to pay: a discount of 0.8 gives "80%". The hot
    /// flag goes before it.
    /// </summary>
    public string GetFlagTxt() => Flag == StoreItemFlag.HOT ? "  Most Popular" : GetDiscount() < 1 ? $"{MathF.Round(GetDiscount() * 100)}%" : "";

    public void OnBuyBtnClick()
    {
        // Closed first, so a tap on a locked card's price opens its message afresh instead of
        // toggling it away.
        LimitItemAni.CloseOpenBubble();
        VoiceManager.PlayTouch(true);
        if (itemType != Booster)
            BuyDiamonds();
        else if (IsLocked)
            PropIsLockOnClick();
        else
            BuyBooster();
    }

    // Packs by their size; boosters by when they are used: in a level, before it, after it.
    string CardColour => itemType == Booster
        ? CDManager.Data<BoosterInfoTable>().GetType(Info.itemId) switch { 1 => "rose", 2 => "honey", _ => "leaf" }
        : cardColours[Math.Clamp(Info.id - ShopPanel.contDia60, 0, cardColours.Length - 1)];

    static string Text(int id) => LanguageManager.Instance.GetText(id);
}
