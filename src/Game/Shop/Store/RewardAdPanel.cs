/*
 * Offers a rewarded video and pays for it in diamonds. Fill records that the offer has popped.
 * Watch closes the panel and starts the video, handing over Pay as the callback that credits the
 * diamonds and shows them.
 */
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.GameAds;

namespace Tobrellan.Game;

/// <summary>For a player who leaves the shop with empty hands: two diamonds for a video.</summary>
public class RewardAdPanel : TopPanel
{
    const int Diamonds = 2;

    public Button OkBtn = null!;   // from the template

    public override void Init()
    {
        base.Init();
        OkBtn.Click.Add(Watch);
    }

    protected override void Fill() => PlayerRuntimeData.AfterShopRewardAdPopped(true);

    public override void Close()
    {
        base.Close();
        TouchEventsManager.CheckEventsAfterTutorialEnd();
    }

    void Watch()
    {
        if (!IsOpened)
            return;
        Close();
        AdOffer.Watch(AdPlacement.RewardedVideoAfterStoreClose, null, Pay);
    }

    /// <summary>
    /// Needs nothing of the panel, which Watch has closed before the video starts.
    /// </summary>
    static void Pay()
    {
        PropManager.AddProp(EProp.EP_PropDiamonds, Diamonds, false);
        AnimationHelp.ShowRewardsPanelAnim([(int)EProp.EP_PropDiamonds], [Diamonds], null, null);
    }
}
