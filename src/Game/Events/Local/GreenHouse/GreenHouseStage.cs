/*
 * Plays the weekly greenhouse event from its first points to a newly planted pot, by tapping the
 * panel as a player would. The steps run in order on one saved event, so each relies on the score
 * and the open panel that the step before has left. The last line compares the score and the
 * flower prop with what a finished plant must leave behind.
 */
using Tobrellan.Game.VezGreenHouse;

namespace Tobrellan.Game;

/// <summary>A plant grows from the soil to full bloom, gives its gifts, and a new one is planted.</summary>
public sealed class GreenHouseStage : Stage
{
    protected override void Play()
    {
        Step("come with the first points", () =>
        {
            PlayerStand.EnterMap(Run, Language, 25);
            WeeklyEventStand.BeginGreenHouse(score: 2);
            UIManager.OpenPanel("VezGreenHousePanel");
            Seconds(1.6);
        });
        Step("look into the second gift", () =>
        {
            Seconds(3);
            Tap("MainPanel/Gifts/Gift2");
            Seconds(0.6);
        });
        Step("read the rules", () =>
        {
            Seconds(4);
            Tap("VezGreenHousePanel/BG/MainPanel/HelpBtn");
            Seconds(5);
            Tap("VezGreenHousePanel/BG/HelpPanel");
        });
        Step("come back at the end", () =>
        {
            UIManager.ClosePanel("VezGreenHousePanel");
            Seconds(1);
            // Added while the panel is closed, so the reopened one has 2 + 23 = 25 points to catch
            // up with.
            GreenHouseManager.Instance.AddTotalScore(23);
            UIManager.OpenPanel("VezGreenHousePanel");
            Seconds(11);
        });
        Step("take all gifts", () =>
        {
            for (var gift = 0; gift < GreenHouseManager.Instance.GiftBoxNum; gift++)
            {
                // The gifts come one after another, so each RewardsPanel must be open before it is
                // tapped away.
                Run.Until(() => UIManager.CheckPanelOpeningByName("RewardsPanel"), 20, "a gift");
                RewardsStand.TapAway(Run);
            }
            Seconds(4);
        });
        Expect("a new plant", () => (GreenHouseManager.Instance.GetTotalScore(), PropManager.HaveProp(GreenHouseManager.FinalFlower)), (0, true));
    }
}
