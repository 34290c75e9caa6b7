/*
 * Draws the shares from the offer's record and keeps no progress of its own. Fill sets the amounts
 * and starts the countdown; later RefreshPanel renews only the states, called by a row when its
 * gold has landed or by the countdown when time is up. Close hands over to the offer, which
 * decides what comes next.
 */
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.GameAds;
using static Tobrellan.Game.WatchAdsGoldItem;

namespace Tobrellan.Game;

/// <summary>The six shares of gold for videos. They are taken from left to right.</summary>
public class WatchAdsGetGoldPanel : TopPanel
{
    const int AimText = 206211;

    // From the template
    public List<WatchAdsGoldItem> GoldItemList = [];
    public Label Aim = null!;
    public Countdown TimeLeft = null!;

    static WatchAdsGetGoldActivity Offer => WatchAdsGetGoldActivity.Instance;
    static PlayerInfoPanel? TopBar => UIManager.GetExistencePanelByName<PlayerInfoPanel>("PlayerInfoPanel");

    protected override UIManager.EUIRootType Layer => UIManager.EUIRootType.EURT_Medium;

    public override void Init()
    {
        base.Init();
        TimeLeft.Over.Add(RefreshPanel);
    }

    protected override void Fill()
    {
        TopBar?.SetTouchEnable(false);
        TopBar?.Get<HiddenTopUI>()?.ChoseImgByType(HiddenTopUI.HUDType.Gold);
        var texts = LanguageManager.Instance;
        Aim.Text = string.Format(texts.GetText(AimText), Offer.TotalGold, texts.GetText(CDManager.Data<MachineInfoTable>().GetMachineNameID(Offer.TargetDeviceID)));
        InitGoldItems();
        TimeLeft.Ask(static () => Offer.GetLeftTime().TotalSeconds);
        RefreshPanel();
        DataAnalysis.RecordAdPlacementImpression(AdPlacement.RewardedVideoGetCoins, AdType.REWARDED_VIDEO);
    }

    public override void Close()
    {
        // Read before base.Close, as only then does it tell whether this call does the closing; a
        // repeated Close must not settle the offer again.
        var wasOpen = IsOpened;
        base.Close();
        if (!wasOpen)
            return;
        TimeLeft.Stop();
        Offer.CheckWhenPanelClose();
        TopBar?.SetTouchEnable(true);
    }

    public void InitGoldItems()
    {
        foreach (var (index, row) in GoldItemList.Index())
            row.SetItemData(WatchAdsGetGoldActivity.ShareOf(Offer.TotalGold, index), StateOf(index), RefreshPanel);
    }

    public void RefreshPanel()
    {
        foreach (var (index, row) in GoldItemList.Index())
            row.SetItemState(StateOf(index));
        // An index of -1 finds no row, so without a new claim nothing plays. Setting it back
        // afterwards keeps the next refresh from repeating the tick.
        GoldItemList.ElementAtOrDefault(Offer.LastAdsIndex)?.PlayClaimedAnim();
        Offer.LastAdsIndex = -1;
    }

    static State StateOf(int index)
    {
        // With 2 taken, rows 0 and 1 are Taken, row 2 is Claimable and the later ones are Locked.
        // Once time is up, row 2 is Locked as well.
        if (index < Offer.AdsProgress)
            return State.Taken;
        return index == Offer.AdsProgress && Offer.CheckActivityIsActive() ? State.Claimable : State.Locked;
    }
}
