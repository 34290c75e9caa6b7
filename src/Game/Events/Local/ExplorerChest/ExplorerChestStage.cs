/*
 * Walks through buying the ticket and opening a chest, by tapping the real buttons. It starts in
 * city 2, because the first city has no chests. The order matters: the first tap on the chest
 * comes without a ticket and leads to the help page, where the next step buys it. The same tap
 * then opens the chest, and the check reads its claimed state.
 */
namespace Tobrellan.Game;

/// <summary>The chests of the second city: two are full when the ticket is bought.</summary>
public sealed class ExplorerChestStage : Stage
{
    const string List = "MainPanel/Board/List/Content";

    protected override void Play()
    {
        Step("look at the chests", () =>
        {
            PlayerStand.EnterMap(Run, Language, 30, city: 2);
            Seconds(1);
            UIManager.OpenPanel(ExplorerChestDataMgr.ExplorerPanelName);
            Seconds(2);
        });
        Step("try to open one", () =>
        {
            // Chest21 is the row's name, made from the chest's id. The tap grants nothing yet.
            Tap($"{List}/Chest21/Full/ClaimBtn");
            Seconds(3);
        });
        Step("buy the ticket", () =>
        {
            Tap("HelpPanel/Buying/BuyBtn");
            StoreStand.Answer(Run);
            StoreStand.ReadReceipt(Run);
            Seconds(1);
        });
        Step("open it", () =>
        {
            Tap($"{List}/Chest21/Full/ClaimBtn");
            Seconds(3);
        });
        Step("see it opened", () =>
        {
            RewardsStand.TapAway(Run);
            Seconds(1);
        });
        Expect("opened", () => ExplorerChestDataMgr.Instance.GetRewardStateById(21), true);
    }
}
