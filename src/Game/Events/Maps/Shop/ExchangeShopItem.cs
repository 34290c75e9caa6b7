/*
 * Presents one article of an exchange shop and carries out its purchase. Init fills in the fixed
 * parts and wires the buttons; Refresh works out the state from the shop's record and the player's
 * props, and runs again at each tap, after a purchase and when the countdown ends. OnClick acts on
 * that fresh state: it buys or tells why not. Buy settles everything at once, and ShowReward
 * closes it by unlocking touches, opening the rewards panel and telling the page.
 */
using Tobrellan.Game.CommonDefine;
using Tobrellan.Game.ConfigureTable;
using static Tobrellan.Game.ShopItemState;
using Action = System.Action;

namespace Tobrellan.Game;

/// <summary>Goods on the shelf of an exchange shop.</summary>
public class ExchangeShopItem : Component
{
    const string Pictures = "Assets/Common/Textures/PropIcons/Icons/Prop/BigProp/", Lock = "ExchangeShop";
    const int ChallengeShop = 2, TextLeft = 201117, TextSoldOut = 201118, TextTooFewCoins = 201121, TextTooFewGems = 201123, TextNotForSale = 201122;

    static readonly int[] withoutCount = [13, 28, 31, 34, 35], labelled = [28, 31];

    // From the template
    public GoodsPicture ImgIcon = null!;
    public Label TextItemCount = null!;
    public Button BtnGet = null!;
    public SceneObject BtnRemainingTimes = null!;
    public Countdown TextRemainingTimes = null!;
    public SceneObject TransCost = null!;
    public Label TextCost = null!;
    public Image CostIcon = null!;
    public Label TextLeftTime = null!;
    public SceneObject? Label;
    public Button InfoBtn = null!;
    public LimitItemAni Info = null!;   // the goods' name, and what they do

    public ShopItemState ItemState = SIS_CanExchange;

    ActivityGemShopItemInfo _baseInfo = new();
    GeneralHud? _hud;
    Action<List<int>>? _getRewardCallback;
    Action? closeRewardPanelCallBack;
    bool _canExchange;
    /// <summary>
    /// Purchases left before the next pause; an article without a limit has 1 here.
    /// </summary>
    int _limitTimes;

    public bool CanExchange => _canExchange;
    public int ID => _baseInfo.id;
    public int ExchangeID => _baseInfo.exchangeID;
    public bool CheckHaveExchangeTimes => _limitTimes > 0;

    ExchangeRecord Shop => _baseInfo.shopType == ChallengeShop ? ChallengeExchangeDataCtr.Instance : GeneralMapExchangeShopDataCtr.Instance;

    static BoosterInfoTable Boosters => CDManager.Data<BoosterInfoTable>();

    public static bool IsAvatar(int item) => BoosterInfoTable.IsAvatar(Boosters.GetType(item));

    /// <summary>
    /// Meant for a fresh copy: the handlers are added, so a second call would make one tap count
    /// twice.
    /// </summary>
    public void Init(ActivityGemShopItemInfo info, GeneralHud? hud, Action<List<int>> getRewardCallback)
    {
        (_baseInfo, _hud, _getRewardCallback) = (info, hud, getRewardCallback);
        var kind = Boosters.GetType(info.exchangeID);
        ImgIcon.Show(AssetsManager.LoadSpriteFromSpriteAtlas($"{Pictures}{Boosters.GetPropUseBigImgByID(info.exchangeID)}.png"));
        Common.CheckAndCreateDynamicon(info.exchangeID, ImgIcon.Object, 0.9f);
        // A number of 5 reads x5; a number of 0, or a kind in withoutCount, leaves the text empty.
        TextItemCount.Text = info.exchangeNumber == 0 || withoutCount.Contains(kind) ? "" : $"x{info.exchangeNumber}";
        Label?.Shown = labelled.Contains(kind);
        CostIcon.Sprite = MapTemplates.PropIcon(Boosters.GetPropUseImgByID(info.items[0].itemId, true));
        BtnGet.Click.Add(OnClick);
        InfoBtn.Click.Add(Explain);
        TextRemainingTimes.Over.Add(Refresh);
        Refresh();
    }

    public void SetCloseRewardPanelCallBack(Action? action) => closeRewardPanelCallBack = action;

    public void Refresh()
    {
        // Asked first because it also clears a pause that has run out; the states below rest on
        // the result.
        _limitTimes = Shop.GetShopItemIntradayCount(ID);
        TextCost.Text = $"{_baseInfo.items[0].param}";
        var canBuy = Shop.CheckCanExchange(ID) && PropManager.IsOfUse(ExchangeID);
        // The label shows the first price, but all of them must be covered.
        _canExchange = canBuy && _baseInfo.items.TrueForAll(static price => PropManager.GetPropCount(price.itemId) >= price.param);
        TextLeftTime.Object.Shown = !Shop.IsUnlimited(ID);
        TextLeftTime.Text = string.Format(LanguageManager.Instance.GetText(_limitTimes > 0 ? TextLeft : TextSoldOut), _limitTimes);
        // The order matters. With 3 a round and 10 in all, after 3 purchases the article can still
        // be bought but has 0 left, so it is in recovery; after 10, canBuy is false and wins, so
        // the button stays, greyed, instead of a countdown.
        ItemState = !canBuy ? SIS_CanNotExchangey : _limitTimes == 0 ? SIS_InRecovery : _canExchange ? SIS_CanExchange : Sis_IsNotEnoughCoin;
        var rests = ItemState == SIS_InRecovery;
        (BtnGet.Object.Shown, BtnRemainingTimes.Shown) = (!rests, rests);
        TransCost.Shown = !rests;
        Common.SetTargetGray(BtnGet.Object, !_canExchange, false);
        if (rests && Shop.GetLeftTimeByID(ID) > 0)
            TextRemainingTimes.Ask(() => Shop.GetLeftTimeByID(ID), Common.GetActivityRemainTimeTxt);
        else
            TextRemainingTimes.Stop();
    }

    void Explain()
    {
        VoiceManager.PlayTouch(true);
        var texts = LanguageManager.Instance;
        var (name, use) = (texts.GetText(Boosters.GetPropNameID(ExchangeID)), Boosters.GetPropExplainID(ExchangeID));
        // An explanation id of 0 or less leaves the name alone, without a second line.
        Info.Child("LimitTxt")!.Get<Label>()!.Text = use > 0 ? $"{name}\n<size=34>{texts.GetText(use)}</size>" : name;
        Info.Toggle();
    }

    void OnClick()
    {
        Refresh();   // a ticket's season may have ended while the shop was open
        // There is no case for recovery: its button is hidden, and a tap that finds the state just
        // changed to it does nothing.
        switch (ItemState)
        {
            case SIS_CanExchange: Buy(); break;
            case Sis_IsNotEnoughCoin: Refuse(_baseInfo.shopType == ChallengeShop ? TextTooFewCoins : TextTooFewGems); break;
            case SIS_CanNotExchangey: Refuse(TextNotForSale); break;
        }
    }

    static void Refuse(int text)
    {
        VoiceManager.PlayTouch(true);
        Common.ShowPopErrorText(LanguageManager.Instance.GetText(text));
    }

    /// <summary>Bought at the tap; the coin that flies only shows it.</summary>
    void Buy()
    {
        VoiceManager.PlayTouch(true);
        // Touches stay off until ShowReward turns them on under the same lock name, so each way
        // out of Buy must lead there, with or without a coin.
        TouchEventsManager.SetEventsEnable(TouchEventsType.ShowAnimation, Lock, false, true);
        var coin = _hud.Live()?.GetCurrencyObjByID(Shop.CurrencyID, TransCost);
        // Noted before the payment, which saves the record along with it.
        Shop.GetRewardByID(ID);
        foreach (var price in _baseInfo.items)
            PropManager.ConsumptionProps(price.itemId, price.param);
        Global.BeginJumpNum(RewardType.Multifarious);
        PropManager.AddPropByRewardList([_baseInfo.exchangeID], [_baseInfo.exchangeNumber]);
        // Sent after the payment, so the figures are the new ones: with 100 in the shop's
        // currency, a price of 30 and 3 left in the round, it reports 70 and 2.
        DataAnalysis.GemExchange(FestivalActivityData.Instance.GetFestivalID(), ExchangeID, [PropManager.GetPropCount(Shop.CurrencyID)], Shop.GetTotalLeftTimes(ID), Shop.GetShopItemIntradayCount(ID));
        if (coin is null)
            ShowReward();
        else
            Common.FlyItemToTarget(coin, 0.8f, () => Tweens.Line(TransCost).Then(TransCost.ScaleTo(1.2f, 0.3).Ease(Ease.OutBack)).Wait(0.1).Then(TransCost.ScaleTo(1, 0.2)).Do(ShowReward));
    }

    void ShowReward()
    {
        TouchEventsManager.SetEventsEnable(TouchEventsType.ShowAnimation, Lock, true, true);
        var param = new UIParam().SetSingParam("ids", new List<int> { ExchangeID }).SetSingParam("counts", new List<int> { _baseInfo.exchangeNumber });
        // The field is read when the panel calls back, so a handler set after the purchase still
        // counts.
        param.SetParam("callback", () => closeRewardPanelCallBack?.Invoke());
        UIManager.OpenPanel("RewardsPanel", param);
        // Makes the page refresh its goods, this one included, and line up the notice for a new
        // portrait.
        _getRewardCallback?.Invoke([ExchangeID]);
    }
}
