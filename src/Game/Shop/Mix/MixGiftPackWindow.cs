/*
 * Lets the player pick from the places, shows the price and saving of the picks, and sells them as
 * one product. Fill loads the goods and then calls RewardsItemOnSelect, which runs again on each
 * message from a place and renews the texts, the button and the hamper from _selectedItemList.
 * BtnPurchaseOnClick sells that same list through PackSale, marks the pack as purchased, and then
 * closes the window and announces new looks.
 */
using System.Globalization;
using Tobrellan.Game.CommonDefine;
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>Twelve things to pick from, and a hamper that fills with them.</summary>
public class MixGiftPackWindow : OfferPanel
{
    const int LeastPicks = 2;
    const int SavingText = 201485, PickText = 201486, OneMoreText = 201487, UpToText = 201488, AllText = 201489, PickFirstText = 201490;

    // From the template
    public SceneObject Places = null!, Wares = null!, DiscountItem = null!;
    public Label TextPickCount = null!, TextPurchaseBtn = null!, DiscountText = null!;
    public Button BtnPurchase = null!;
    public Image PurchaseImage = null!;
    public Countdown TimeText = null!;

    readonly List<MixGiftPackPropItem> MixGiftPackPropItems = [];
    List<MixGiftPackPropItem> _selectedItemList = [];

    static MixGiftPackMgr Pack => MixGiftPackMgr.Instance;

    protected override bool Bounces => true;
    protected override bool Shrinks => true;

    public override void Init()
    {
        base.Init();
        for (var i = 0; i < Places.Count; i++)
            MixGiftPackPropItems.Add(Places[i].Get<MixGiftPackPropItem>()!);
        BtnPurchase.Click.Add(BtnPurchaseOnClick);
        // Later picks can't bring the button back, since RewardsItemOnSelect also asks whether the
        // campaign is active.
        TimeText.Over.Add(() => BtnPurchase.Usable = false);
    }

    /// <summary>
    /// Paired with OnHide, so a hidden window does not react to picks.
    /// </summary>
    public override void OnShow() => MessageManager.Instance.RegisterMessage("UI", MixGiftPackPropItem.Message, RewardsItemOnSelect);

    public override void OnHide() => MessageManager.Instance.RemoveMessage("UI", MixGiftPackPropItem.Message, RewardsItemOnSelect);

    protected override void Fill()
    {
        InitData();
        // InitData unpicks the places without a message, so the texts, button and hamper have to
        // be renewed by hand.
        RewardsItemOnSelect();
        TimeText.Ask(static () => Pack.GetActivityLeftTime().TotalSeconds, Common.GetFormatTimeFromSecond);
    }

    public void InitData()
    {
        var liked = MixGiftPackMgr.LikedProps();
        foreach (var place in MixGiftPackPropItems)
        {
            // What a place offers depends on its position, its kind and what the player likes;
            // null means nothing, and the place is hidden.
            var goods = Pack.GoodsOf(place.PropItemPos, place.IsNormalPropItem, liked);
            place.Object.Shown = goods is not null;
            if (goods is not null)
                place.InitPropItem(goods.Id, goods.Amount);
            else
                Log.Info($"The mix and match pack has nothing for place {place.PropItemPos}");
        }
    }

    public void RewardsItemOnSelect()
    {
        // FindAll makes a new list each time, so one handed out earlier keeps its picks.
        _selectedItemList = MixGiftPackPropItems.FindAll(static place => place.IsSelect);
        var (picks, most) = (_selectedItemList.Count, MixGiftPackPropItems.Count);
        // With twelve places, 0 picks ask for two, 1 pick asks for 2 - 1 = 1 more, 2 to 11 tell
        // that up to twelve can be taken, and 12 tell that all are in.
        TextPickCount.Text = picks switch
        {
            0 => Words.Of(PickText, LeastPicks),
            < LeastPicks => Words.Of(OneMoreText, LeastPicks - picks),
            _ => picks < most ? Words.Of(UpToText, most) : Text(AllText),
        };
        // The product is found from the sum of the picks' shares: picks whose product ids have 2
        // and 3 as their third part make mix_match_5. A price that is not known leaves the text
        // empty.
        TextPurchaseBtn.Text = picks == 0 ? Text(PickFirstText) : PurchaseManager.GetProductPriceText(Pack.GetItemsProductId(_selectedItemList)) ?? "";
        BtnPurchase.Usable = picks >= LeastPicks && Pack.CheckActivityIsActive();
        var saving = _selectedItemList.Sum(static place => CDManager.Data<MixGiftInfoTable>().GetDiscountNumByPos(place.PropItemPos));
        DiscountItem.Shown = picks > 0 && PurchaseManager.IsInitialized();
        DiscountText.Text = Words.Of(SavingText, "\n" + saving.ToString("0.00", CultureInfo.InvariantCulture));
        FillHamper();
    }

    public void BtnPurchaseOnClick()
    {
        // Asked again on the click, because the campaign may have ended since the last pick. The
        // network check comes last, so its dialog appears just for a purchase that could otherwise
        // go ahead.
        if (_selectedItemList.Count < LeastPicks || !Pack.CheckActivityIsActive() || Common.OpenCommNetErrorDialog())
            return;
        // Holds on to this list for the callbacks, as the field gets a new one with each pick.
        var picked = _selectedItemList;
        var goods = picked.ConvertAll(static place => new Goods(place.PropId, place.Amount));
        PackSale.Buy(Pack.GetItemsProductId(picked), goods, PurchaseImage, "", sold: static () => PlayerRuntimeData.SetMixGiftPackIsPurchase(true), shown: () =>
        {
            Close();
            AnnounceLooks(picked);
        });
    }

    static void AnnounceLooks(List<MixGiftPackPropItem> bought)
    {
        foreach (var look in bought.Where(static place => place.IsAvatar || place.IsFrame))
        {
            // Frames and avatars share the parameter avatarID; isFrame is added to tell a frame
            // apart.
            var param = new UIParam().SetSingParam("avatarID", look.PropId);
            if (look.IsFrame)
                param.SetParam("isFrame", true);
            MultiPanelCtrl.Instance.AddOneControlledAutoOpenData(Common.NewAvatarNoticePanel, param, null, -1);
        }
    }

    // Each place has its own spot in the hamper.
    void FillHamper()
    {
        for (var i = 0; i < MixGiftPackPropItems.Count; i++)
        {
            // Wares are numbered from 1, so the place at index 0 belongs to Ware1.
            var (place, ware) = (MixGiftPackPropItems[i], Wares.Child($"Ware{i + 1}")!);
            // Places that did not change are passed over, or each pick would make the whole hamper
            // pop up again.
            if (ware.Shown == place.IsSelect)
                continue;
            ware.Shown = place.IsSelect;
            ware.Get<GoodsPicture>()!.Show(place.Picture);
            Tweens.Kill(ware);
            // Starts from nothing and grows to full size, which must follow the Kill so that an
            // older tween does not pull at the scale.
            ware.LocalScale = Vector3.Zero;
            ware.ScaleTo(1, 0.35).Ease(Ease.OutBack);
        }
    }
}
