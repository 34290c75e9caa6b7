/*
 * Plays the showcase, presses its close button, and checks that the panel goes and returns.
 */
namespace Tobrellan.Game;

/// <summary>The engine's showcase for the stage browser.</summary>
public sealed class ShowcaseStage : Stage
{
    protected override void Play()
    {
        Show("Showcase");
        Step("let the guest walk in", () => Seconds(3.5));
        Step("close the panel", () => Get<Showcase>().CloseBtn.Press());
        // One second falls between the hiding at 0.2 s and the return at 1.5 s.
        Step("wait for it", () => Seconds(1));
        Expect("panel shown", () => World.First<Showcase>() != null, false);
        Step("and it comes back", () => Seconds(2));
        Expect("panel shown again", () => World.First<Showcase>() != null, true);
    }
}
