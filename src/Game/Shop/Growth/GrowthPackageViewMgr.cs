/*
 * Holds the board and its help page in one offer panel and decides when it may open or close. Fill
 * draws it through InitUI. While a purchase waits for its reward to be shown, closing and help are
 * both refused.
 */
namespace Tobrellan.Game;

/// <summary>The growth package's greenhouse: its days, and a page of help.</summary>
public class GrowthPackageViewMgr : OfferPanel
{
    // From the template
    public GrowthPackageSignInPanel signInPanelCom = null!;
    public GrowthPackageHelpPanel helpPanelCom = null!;
    public Button helpBtn = null!, helpCloseBtn = null!;

    protected override bool Bounces => true;

    public override void Init()
    {
        base.Init();
        helpBtn.Click.Add(OpenHelpPanel);
        helpCloseBtn.Click.Add(CloseHelpPanel);
        signInPanelCom.Init();
    }

    public override void Open()
    {
        // Buying needs the store, so without it the offline dialog opens instead; a player who has
        // already bought can still come in to claim.
        if (PurchaseManager.Instance.CheckInitialized() || PlayerRuntimeData.GetIsPurchasedBasicReward())
        {
            base.Open();
            return;
        }
        Object.Shown = false;
        ReviveAnimFinishCallback();
        UIManager.OpenPanel("NetOffLineDialog");
    }

    protected override void Fill() => InitUI(isPlayDailyItemAnim: true);

    public void InitUI(bool isPlayDailyItemAnim)
    {
        Object.Shown = true;
        // Stops the hub from queueing the panel on arrival, which asks for this flag.
        GrowthPackageDataMgr.Instance.IsNewData = false;
        CloseHelpPanel();
        signInPanelCom.Open(isPlayDailyItemAnim);
    }

    public override void Close()
    {
        // The receipt's callback still has to run on this board; RewardsPanelCloseCallBack clears
        // the flag.
        if (signInPanelCom.isOpenRewardsPanel)
            return;
        signInPanelCom.Close();
        base.Close();
    }

    public override void OnBackKey()
    {
        // The back key leaves the help page first, and the panel only at the next press.
        if (helpPanelCom.Object.Shown)
            CloseHelpPanel();
        else
            base.OnBackKey();
    }

    public void OpenHelpPanel()
    {
        if (!signInPanelCom.isOpenRewardsPanel)
            helpPanelCom.Open();
    }

    public void CloseHelpPanel() => helpPanelCom.Close();
}
