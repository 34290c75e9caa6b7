/*
 * Plays the flip card event as a script: it begins the event, opens the panel, turns two cards
 * over, checks the count, and then visits the help. The waits between the taps give each animation
 * time to end.
 */
namespace Tobrellan.Game;

/// <summary>Cards are dealt, shuffled and turned over.</summary>
public sealed class FlipCardStage : Stage
{
    protected override void Play()
    {
        Step("see the prizes", () =>
        {
            PlayerStand.EnterMap(Run, Language, 25);
            ActivityFlipCardDataMgr.Begin();
            UIManager.OpenPanel("ActivityFlipCardPanel");
            Seconds(3.2);
        });
        Step("see them shuffled", () => Seconds(1.2));
        Step("see their backs", () => Seconds(3));
        Step("turn one over", () =>
        {
            Tap("Cards/Card1/Back/Btn");
            Seconds(2.9);
        });
        Step("keep the prize", () => Seconds(2));
        Step("turn another one over", () =>
        {
            // The first prize's display has to go before the next card can be tapped.
            RewardsStand.TapAway(Run);
            Seconds(2);
            Tap("Cards/Card6/Back/Btn");
            Seconds(4);
            RewardsStand.TapAway(Run);
            Seconds(2);
        });
        Expect("two open cards", () => ActivityFlipCardDataMgr.Instance.GetOpenCardCount(), 2);
        Step("read the rules", () =>
        {
            Tap("ActivityFlipCardPanel/BG/MainPanel/HelpBtn");
            // HelpBackButtonAction spends a click on completing a help that still grows, so this
            // wait lets the single tap in the next step lead back.
            Seconds(4);
        });
        Step("see what a new deal costs", () =>
        {
            PlayerRuntimeData.SaveOptionalBeginnerGuide(2467, 1, true);
            Tap("ActivityFlipCardPanel/BG/HelpPanel");
            Seconds(1);
        });
    }
}
