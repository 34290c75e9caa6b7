/*
 * Opens the panel with three props and taps through them, checking that an early tap is ignored
 * and that all three land.
 */
namespace Tobrellan.Game;

/// <summary>Three special props, one after the other.</summary>
public sealed class SpecialRewardsStage : Stage
{
    int landed;

    protected override void Play()
    {
        Step("get them", () =>
        {
            PanelStand.Enter(Run, Language);
            PanelStand.Open("SpecialRewardsPanel", "ids=100201 100503 101601; counts=1 1 1");
            // Set after the opening, because Open overwrites it from the parameters.
            Get<SpecialRewardsPanel>().flyEndCallBack = () => landed++;
            Seconds(1);
        });
        Step("tap too early", () => GoOn(1));
        Expect("shown", () => Get<SpecialRewardsPanel>().currentShowIndex, 1);
        Step("see the second", () => GoOn(2));
        // The hearts need 0.35 s for the change of items and about 1.64 s to reach 8.
        Step("see the third", () => GoOn(2.6));
        Expect("hearts", () => Get<SpecialRewardsPanel>().listRewardItem[2].countText.Text, "8");
        Step("take them", () => GoOn(2));
        Expect("landed and closed", () => (landed, World.First<SpecialRewardsPanel>() is null), (3, true));
    }

    void GoOn(double seconds)
    {
        Tap("ContinueBtn");
        Seconds(seconds);
    }
}
