/*
 * Adds a sale tag and a key that takes turns with the rewards to the pass bubble. InitUI sets the
 * sale and the rewards first and starts the switching last, because StartSwitching reads
 * RewardDict. Showing the object again restarts the switching once a restaurant is set; -1 means
 * none is.
 */
using static Tobrellan.Game.CommonDefine.Common;

namespace Tobrellan.Game;

/// <summary>The pass bubble beside a restaurant of the street.</summary>
public class GeneralMapRestaurantVipBubble : ActivityMapVipBubbleBase
{
    const double SwitchSeconds = 3;

    // From the template
    public SceneObject saleGo = null!;
    public Label saleText = null!;
    public Countdown saleLeftTimeText = null!;
    public SceneObject rewardParentObj = null!;
    public SceneObject keyObj = null!;

    public override void OnShow()
    {
        // Routines end with the object's showing, so the switching begins anew with it.
        if (restaurantId != -1)
            StartSwitching();
    }

    public override void InitUI()
    {
        SetUIShowWithRestaurantId();
        ShowVipSaleTips();
        InitRewards();
        StartSwitching();
    }

    public bool CheckSale() => Festival.IsPassOnSale(restaurantId);

    public void ShowVipSaleTips()
    {
        saleGo.Shown = CheckSale();
        if (!saleGo.Shown)
            return;
        saleText.Text = FixedDiscountStr(Festival.GetActivityVipDiscount(true));
        // InitUI may run again, and without this each run would leave one more handler on the
        // countdown.
        saleLeftTimeText.Over.Clear();
        saleLeftTimeText.Over.Add(() => saleGo.Shown = false);
        saleLeftTimeText.Ask(static () => Festival.GetVipSaleLeftTime(), GetActivityRemainTimeTxt);
    }

    public void InitRewards() => ShowRewards();

    void StartSwitching()
    {
        // Ends the earlier run, as two routines would both flip the pair. Starting from opposite
        // values and flipping both keeps exactly one visible: key at 0 seconds, rewards at 3, key
        // at 6.
        StopAll();
        (keyObj.Shown, rewardParentObj.Shown) = (true, false);
        if (Object.ShownInTree && RewardDict.Count > 0 && Festival.CheckActivityRestaurantClose(restaurantId))
            Run(KeyShowSequence());
    }

    /// <summary>Beside a closed door: the key, then what it would pay.</summary>
    IEnumerator<Wait> KeyShowSequence()
    {
        while (true)
        {
            yield return Wait.Seconds(SwitchSeconds);
            // During a tutorial the turn is skipped, not made up for: the next chance comes after
            // another full wait.
            if (!BeginnerGuideManager.IsTutorialOpening)
                (keyObj.Shown, rewardParentObj.Shown) = (!keyObj.Shown, !rewardParentObj.Shown);
        }
    }

    public override void OnVipButtonClick() => PassOffer.Open(restaurantId, EShopEnterSource.ACTIVITY_VIP_MAP_ICON);
}
