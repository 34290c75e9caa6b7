/*
 * Takes the burger event from a score not yet shown to the last chest. The score is set while the
 * panel is closed, so opening it has to catch up: layers fall first, then the chests give their
 * rewards one after another. The waits follow those animations, and each tap away makes room for
 * the next reward.
 */
namespace Tobrellan.Game;

/// <summary>Layers fall, chests open, and at the end the burger is eaten.</summary>
public sealed class BurgerStage : Stage
{
    protected override void Play()
    {
        Step("come back with two finished stages", () =>
        {
            PlayerStand.EnterMap(Run, Language, 25);
            // Score 6 against 0 shown leaves the panel two stages to play on opening, hence the
            // two chests expected below.
            WeeklyEventStand.BeginBurger(score: 6, shown: 0);
            UIManager.OpenPanel("DuvedeDevivPanel");
            Seconds(1.85);
        });
        Step("see the layers fall", () => Seconds(1.6));
        Step("take both chests", () =>
        {
            RewardsStand.TapAway(Run);
            Seconds(1.5);
            RewardsStand.TapAway(Run);
            Seconds(2.2);
        });
        Expect("chests open", () => Get<DuvedeDevivViewMgr>().RewardItemList.Count(static chest => chest.hasOpened), 2);
        Step("look into the third", () =>
        {
            Tap("MainPanel/Chests/Chest3");
            Seconds(0.6);
        });
        Step("read the rules", () =>
        {
            Seconds(4);
            Tap("DuvedeDevivPanel/BG/MainPanel/HelpBtn");
            Seconds(4);
        });
        Step("finish the burger", () =>
        {
            Tap("DuvedeDevivPanel/BG/HelpPanel");
            // Closed before the wins are added, so that the reopened panel shows them in one go.
            UIManager.ClosePanel("DuvedeDevivPanel");
            Seconds(1);
            for (var wins = 0; wins < 20; wins++)
                DuvedeDevivDataMgr.Instance.SetCurrentScore(true);
            UIManager.OpenPanel("DuvedeDevivPanel");
            Seconds(5.2);
        });
        Step("take the last chests", () =>
        {
            Seconds(3);
            for (var chest = 0; chest < 3; chest++)
            {
                RewardsStand.TapAway(Run);
                Seconds(1.6);
            }
        });
        // Either sign will do: all rewards marked as taken, or a total score that stands at 0.
        Expect("everything is claimed", () => DuvedeDevivDataMgr.Instance.GetAllCheckPointRewardState() || DuvedeDevivDataMgr.Instance.TotalScore == 0, true);
    }
}
