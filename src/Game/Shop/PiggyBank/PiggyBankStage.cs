/*
 * Plays the piggy bank from a won level to the broken pig, in steps that run in order and share
 * one field. The expectations between them compare the count on the win panel, the count on the
 * map and the diamonds gained, which must each be 236.
 */
namespace Tobrellan.Game.ActivityForPiggyBank;

/// <summary>A win drops diamonds into the pig; back on the map it is looked at and broken.</summary>
public sealed class PiggyBankStage : LevelEndStage
{
    int diamonds;

    protected override void Play()
    {
        EnterLevel(10010042);
        Step("win", () =>
        {
            StopCooking();
            ActivityForPiggyBankManager.Try(216);
            Fresh<GameWinPanel>().FillInfo(320, 40, 2, 30, 1, 0, false, 0, false, 0, 0);
            UIManager.OpenPanel("GameWinPanel");
            Seconds(7);
        });
        Expect("the pig has counted", () => Get<ActivityForPiggyBankClose>().limitText.Text, "236");
        Step("go to the map", () =>
        {
            PlayerStand.HearTheNews();
            Global.JumpSceneAsync(PlayerStand.Map, false);
            // The jump is not awaited, so the map's panel is the sign that the scene has arrived.
            Until(() => ActivityPanelNew.OnMap is not null);
            Seconds(6);
        });
        Expect("the hub has counted", () => Get<ActivityForPiggyBankEnter>().tipsUndoneTxt.Text, "236");
        Step("look at the pig", () =>
        {
            Tap(HubEntries.PiggyBank);
            Seconds(1.5);
        });
        Step("break it", () =>
        {
            // Read before the purchase, so that the last check measures the gain: a balance of 100
            // has to end at 336.
            diamonds = PlayerRuntimeData.PlayerDiamons();
            Tap("Purchase_Button");
            StoreStand.Answer(Run);
            Seconds(1);
            Tap("BuyResultDialog/BG/EnterBtn");
            Seconds(1.3);
        });
        Step("see what it held", () => Seconds(3));
        Expect("diamonds gained", () => PlayerRuntimeData.PlayerDiamons() - diamonds, 236);
        Expect("the panel has closed", () => UIManager.CheckPanelOpeningByName(nameof(ActivityForPiggyBankPanel)), false);
    }
}
