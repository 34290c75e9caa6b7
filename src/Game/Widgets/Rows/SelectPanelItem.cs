/*
 * Adapts a booster row to the choice before a level. A lent booster counts as one more in stock,
 * and one that runs for a time is chosen by itself. UseProp spends the chosen ones, and the
 * tutorial, shared by all rows, changes stock and price.
 */
namespace Tobrellan.Game;

/// <summary>A booster before a level: what is switched on is spent when the level begins.</summary>
public class SelectPanelItem : BoosterRow
{
    const int GuidePrice = 20;

    public static bool IsTutorial;

    public bool isShowRecommend;
    public bool isCity = true;   // else the level is played again
    public SceneObject? recommendTip;

    public int itemID => ItemID;
    public bool IsUsed => IsChosen;

    bool IsLent => PlayerRuntimeData.sLocalActMag.IsHaveItemInTmpPackage(ItemID);

    /// <summary>
    /// With 2 in stock and one lent, the row shows 3.
    /// </summary>
    protected override int Owned => base.Owned + (IsLent ? 1 : 0);

    /// <summary>
    /// Only notes the wish; the tip appears at the next ShowAvailable.
    /// </summary>
    public void SetShowRecommendTip() => isShowRecommend = true;

    public void ShowRecommendUI()
    {
        if (recommendTip is not null)
            recommendTip.Shown = true;
    }

    protected override void ShowAvailable()
    {
        // In the tutorial the row acts as if empty, even when some are owned.
        ShowStock(Owned >= 1 && !IsTutorial);
        if (isShowRecommend)
            ShowRecommendUI();
    }

    /// <summary>What runs for a time goes into every level.</summary>
    public override bool InfinitePropProgram(int ItemID)
    {
        var isRunning = base.InfinitePropProgram(ItemID);
        if (isRunning)
            Choose(true);
        return isRunning;
    }

    public void UseProp()
    {
        if (IsUsed)
            PropManager.UseProp(ItemID, isCity ? BoostUsedLocation.LEVEL_START : BoostUsedLocation.LEVEL_REPLAY, 1, IsLent || PropManager.GetInfinitePropStatus(ItemID));
    }

    public override void OnAddItemBtnClick() =>
        OfferPurchase(IsTutorial ? GuidePrice : Price, Scenes.Active.Name.Contains("City") ? QuickBuyType.FromLevSelect : QuickBuyType.FromFailGame);

    public void SelectPropQuickBuyRefresh() => ShowPurchase();

    /// <summary>
    /// The new one is already counted in Owned, so with 3 owned the number runs up from 2.
    /// </summary>
    public void ReceiveOnePropRefresh() => CountUp(Owned - 1, null);
}
