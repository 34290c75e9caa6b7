/*
 * Trades the gold of the city before for goods while that exchange runs. Init fixes the city and
 * makes one row per article; Fill shows the purse, starts the countdown and refreshes the rows. A
 * row calls ExchangeOnClick, which checks the terms and, for some articles, first shows a video.
 * Grant then changes the save, and ShowTrade animates the result and refreshes the rows, whose
 * stock and prices depend on it.
 */
using Tobrellan.Game.CommonDefine;
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.ExchangeLastCityGold;
using Tobrellan.Game.GameAds;
using static Tobrellan.Game.ExchangeLastCityGold.ExchangeLastCityGoldManager;

namespace Tobrellan.Game;

/// <summary>The trader who takes the gold of the city before.</summary>
public class LastCityGoldExchangePanel : OfferPanel
{
    public const int Gold = (int)EProp.EP_PropGolds, YachtGold = 100801;

    const string RowTemplate = "Assets/CommonPanel/Prefab/LastCityGoldExchange/ExchangeItem.prefab";
    const int ClosesInText = 200474, FlightOrder = 158, MostIcons = 5;
    const float GladSeconds = 1.2f;

    // From the template
    public Countdown countdownTimeTxt = null!;
    public Label goldsTxt = null!, yachtGoldsTxt = null!;
    public Image goldsImg = null!;
    public SceneObject contentTrans = null!, yachtGoldsImgTrans = null!, Calm = null!, Glad = null!;

    /// <summary>
    /// The city whose exchange runs, set in Init; 0 if none does. The gold spent is that of cityId
    /// - 1.
    /// </summary>
    public int cityId;
    public List<ExchangeItemPanel> exchangeItemPanels = [];

    /// <summary>What the player has left to spend.</summary>
    public int PanelGoldsNum => cityId > 1 ? PlayerRuntimeData.GetGoldsOfCity(cityId - 1) : 0;

    /// <summary>
    /// Turns false when the exchange ends while the panel is open. The rows then disable their
    /// buttons at the next refresh.
    /// </summary>
    public bool IsTrading => cityId > 1 && Exchange.ActivityCityID == cityId;

    protected override UIManager.EUIRootType Layer => UIManager.EUIRootType.EURT_Top;
    protected override bool Bounces => true;

    static ExchangeLastCityGoldManager Exchange => ExchangeLastCityGoldManager.Instance;
    static PlayerInfoPanel? TopBar => UIManager.GetExistencePanelByName<PlayerInfoPanel>("PlayerInfoPanel");

    public override void Init()
    {
        base.Init();
        cityId = Exchange.ActivityCityID;
        // With no exchange cityId - 1 would be -1, so the icon falls back to the first city's.
        goldsImg.Sprite = AssetsManager.LoadSpriteFromSpriteAtlas($"Assets/Common/Textures/PropIcons/Icons/Common/HudGoldCity_{Math.Max(1, cityId - 1)}.png");
        countdownTimeTxt.Over.Add(RefreshRows);
        foreach (var item in Exchange.GetExchangeItemList_Table() ?? [])
        {
            var row = AssetsManager.LoadInstance(RowTemplate, contentTrans)!.Get<ExchangeItemPanel>()!;
            // GoldExchangeStage finds the rows by these names.
            row.Object.Name = $"Item{item.id}";
            row.FillInfo(item, this);
            exchangeItemPanels.Add(row);
        }
    }

    protected override void Fill()
    {
        // Only a bar under the same parent can be ordered against this panel.
        if (TopBar is { } bar && bar.Object.Parent == Object.Parent)
            bar.Object.ToFront();
        goldsTxt.Text = Common.TransCurrentToMillionString(PanelGoldsNum);
        yachtGoldsTxt.Text = Common.TransCurrentToMillionString(PlayerRuntimeData.YachtGolds());
        // The text ignores the seconds it is handed and reads the split clock, which
        // SetExchangeTime must keep up to date.
        countdownTimeTxt.Ask(static () => ExchangeActivityTime, static _ => string.Format(Text(ClosesInText), $"{ExchangeHour:D2}:{ExchangeMinute:D2}:{ExchangeSecond:D2}"));
        RefreshRows();
        foreach (var (index, row) in exchangeItemPanels.Index())
            row.Appear(index);
    }

    /// <summary>-1 for what the save does not know.</summary>
    public int GetPropUsedNum(int propId) => Exchange.GetExchangeItemsInfo_Save(cityId)?.CityGoldExchangeItems.Find(item => item.propId == propId)?.usedNum ?? -1;

    public void ExchangeOnClick(int propId, int selectNum, int spendNum, Vector3 startPos, bool isAds)
    {
        // A selection of 0, as a sold-out row has, is refused here, and so is a price above the
        // purse.
        if (!IsTrading || selectNum < 1 || PanelGoldsNum < spendNum)
            return;
        // The video decides when Trade runs; number and price stay those of the tap.
        if (isAds)
            AdOffer.Watch(AdPlacement.RewardedVideoExchangeStore, null, Trade);
        else
            Trade();

        void Trade()
        {
            // The goods are granted even if the panel has gone while the video played; only the
            // show needs a live panel.
            Grant(propId, selectNum, spendNum);
            this.Live()?.ShowTrade(propId, selectNum, spendNum, startPos);
        }
    }

    void Grant(int propId, int count, int price)
    {
        // Paid from the city before. The reference joins article and city: 100401 in city 2 gives
        // 100401 + 2000 = 102401.
        PlayerRuntimeData.PlayerGolds(-price, true, cityId - 1, EExpendTargetType.Exchange, propId + (cityId * 1000), 0);
        PlayerRuntimeData.SetLastCityGoldExchangeUsedNum(cityId, propId, count);
        if (propId == YachtGold)
            PlayerRuntimeData.YachtGolds(count, EExpendTargetType.Exchange, true);
        else if (propId == Gold)
            PlayerRuntimeData.PlayerGolds(count, true, cityId, EExpendTargetType.Exchange, Gold, count);
        else
            PropManager.AddProp(propId, count, true);
        // Saved once, after payment, stock and goods, so that they are stored together.
        PlayerRuntimeData.Save();
    }

    void ShowTrade(int propId, int count, int price, Vector3 start)
    {
        var flight = new AnimationHelp.FlyItemData { isShopBuy = true, shopPropPos = start, startOrder = FlightOrder, endOrder = FlightOrder };
        // Yacht gold flies to its counter on this panel, other goods to the top bar, or to no
        // target if that does not exist.
        var targets = propId == YachtGold ? [yachtGoldsImgTrans] : TopBar?.GetTargetTransform();
        // At most five icons fly, however many units were bought.
        AnimationHelp.ShowTaskRewardsAnim(Object.Parent!, targets, [propId], [Math.Clamp(count, 1, MostIcons)], flight, null);
        // Grant has already taken the price, so the old sum is rebuilt: 9000 left after paying
        // 5000 counts down from 14000.
        Count(goldsTxt, PanelGoldsNum + price, PanelGoldsNum);
        if (propId == YachtGold)
            Count(yachtGoldsTxt, PlayerRuntimeData.YachtGolds() - count, PlayerRuntimeData.YachtGolds());
        RefreshRows();
        (Calm.Shown, Glad.Shown) = (false, true);
        // Drops the timer of an earlier trade, which would otherwise cut the glad face short.
        Cancel(nameof(CalmDown));
        After(GladSeconds, nameof(CalmDown));
    }

    public void CalmDown() => (Calm.Shown, Glad.Shown) = (true, false);

    void RefreshRows() => exchangeItemPanels.ForEach(static row => row.RefreshItem());

    static void Count(Label label, int from, int to) =>
        label.Get<JumpNumberText>()!.ChangeTargetWithAnim(from, to, amount => label.Text = Common.TransCurrentToMillionString(amount));
}
