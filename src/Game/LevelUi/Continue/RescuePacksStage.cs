/*
 * Loses a level by time with no timer booster in stock, opens the packs from the offer and checks
 * the first pack's contents, price and discount.
 */
namespace Tobrellan.Game;

/// <summary>The packs beside the offer to go on, with a store that sells them.</summary>
public sealed class RescuePacksStage : LevelEndStage
{
    protected override void Play()
    {
        EnterLevel(10010041);
        Step("run out of time with empty hands", () =>
        {
            // With a booster in stock RefreshInfo hides the packs button.
            PropManager.CleanPropByID(WaitFinishPanel.TimerItemID);
            GameLogicManager.InScene!.Settlement(ECheckResult.ECR_TimeOverFail);
            Until(() => WaitFinishPanel.IsWork);
            Seconds(1);
        });
        Step("see the packs", () =>
        {
            Tap("WaitFinishPanel/BG/PacksBtn");
            Seconds(1);
        });
        Expect("first pack", () => (TextOf("First/GiftInfo/DiamondItem/DiamondCount"), TextOf("First/price/Text")), ("720", "4.99"));
        // 7折 means paying seven tenths, the same as 30% off.
        Expect("discount", () => TextOf("First/discount/Txt"), Language == "zh" ? "7折" : "30% OFF");
    }
}
