/*
 * Plays through the offer from the map to the announcement of a new frame. It starts the campaign
 * with MixGiftPackMgr.Try, picks places by tapping them, buys through StoreStand, and checks the
 * purchase button and the final dialog on the way.
 */
namespace Tobrellan.Game;

/// <summary>Things are picked for the hamper, and bought.</summary>
public sealed class MixGiftPackStage : Stage
{
    protected override void Play()
    {
        Step("look at the offer", () =>
        {
            PlayerStand.EnterMap(Run, Language, 25);
            MixGiftPackMgr.Try();
            Seconds(1);
            Tap(HubEntries.MixGift);
            Seconds(1.5);
        });
        Step("pick one", () => Pick(1));
        // One pick is below the window's least of two.
        Expect("it can be bought", () => Get<MixGiftPackWindow>().BtnPurchase.Usable, false);
        // Place 1 stays picked, which makes eight in all.
        Step("pick more", () => Pick(2, 3, 5, 6, 7, 10, 11));
        Step("buy them", () =>
        {
            Tap("BtnPurchase");
            StoreStand.Answer(Run);
            StoreStand.ReadReceipt(Run);
            Seconds(3.5);
        });
        Step("see the new frame", () =>
        {
            RewardsStand.TapAway(Run);
            Seconds(3);
        });
        Expect("it is announced", () => UIManager.CheckPanelOpeningByName("NewAvatarNoticeDialog"), true);
    }

    void Pick(params int[] places)
    {
        foreach (var place in places)
        {
            Tap($"Places/Place{place}");
            Seconds(0.4);
        }
    }
}
