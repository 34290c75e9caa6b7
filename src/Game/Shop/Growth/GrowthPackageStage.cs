/*
 * Plays the package through by script: offer, help, purchase, a jump to day 7, a claim and a look
 * into the gift. The steps depend on their order, as each works on the screen the last one left.
 * The day jump closes the board, so it has to be opened again from the hub.
 */
namespace Tobrellan.Game;

/// <summary>The growth package is bought, and looked after for some days.</summary>
public sealed class GrowthPackageStage : Stage
{
    static GrowthPackageDataMgr Package => GrowthPackageDataMgr.Instance;

    protected override void Play()
    {
        Step("look at the offer", () =>
        {
            PlayerStand.EnterMap(Run, Language, 25);
            Package.ResetData();
            Seconds(1);
            Press(HubEntries.Growth);
        });
        Step("read the help", () => Press("CommonPanel/HelpButton"));
        Step("buy it", () =>
        {
            Press("HelpPanel/CloseBtn");
            Tap("DailyCheckPanel/PurchaseBtn");
            StoreStand.Answer(Run);
            StoreStand.ReadReceipt(Run);
            RewardsStand.TapAway(Run);
            Seconds(2);
        });
        Step("come back on the seventh day", () =>
        {
            // Bought on day 1, 6 days on is day 7 with days 1 to 6 claimed; the next claim makes
            // the 7 in 7/10.
            Package.ChangeDayAndReceivedTest(6);
            Seconds(1);
            Press(HubEntries.Growth);
        });
        Step("claim it", () =>
        {
            Tap("DailyCheckPanel/DailyCheckBtn");
            RewardsStand.TapAway(Run);
            // For day 7 the text changes 1.14 s after the callback (0.4 + 0.64 + 0.1), so a
            // shorter wait could read 6/10.
            Seconds(3);
        });
        Expect("days claimed", () => Get<GrowthPackageSignInPanel>().ProgressText.Text, "7/10");
        Step("peek into the gift", () => Press("FinalItem/RewardAnim/RewardBtn"));
    }

    void Press(string button)
    {
        Tap(button);
        Seconds(2);
    }
}
