/*
 * Plays the sign-in page through as a script of timed steps. The steps build on each other: the
 * first opens the page, the next signs in and waits for the splash and the reward, and the last
 * ones visit a box and the lesson.
 */
namespace Tobrellan.Game.GuildSystem;

/// <summary>A week at the guild's pot: a sign-in, a full pot, its boxes, and what Vez says about it.</summary>
public sealed class GuildSignStage : Stage
{
    /// <summary>
    /// Must be read only after the first step has opened the panel.
    /// </summary>
    static GuildMainPanel Panel => UIManager.GetExistencePanelByName<GuildMainPanel>(CommonDefine.Common.GuildMainPanel)!;

    protected override void Play()
    {
        Step("come to the pot", () =>
        {
            // The guild is prepared before the map is entered, so that the page has one to show.
            PlayerStand.Prepare = GuildStand.Join;
            PlayerStand.EnterMap(Run, Language, 40);
            GuildManager.Instance.MainPanelOpen(GuildPanelMark.GuildSign);
            Seconds(2);
        });
        Step("throw a lobster in", () =>
        {
            // Index 2 is the third slot, which signs in with tier 3.
            Run.Tap(Headless.PlaceOf(Panel.guildSignPage.signs[2].SignBtn.Object));
            Seconds(1.4);
        });
        Step("see the splash", () => Seconds(0.8));
        Step("take the reward", () => Seconds(6));
        Step("look into a locked box", () =>
        {
            Run.Tap(Screen.Size / 2);
            Seconds(3);
            // Box 4 needs the full 60 points; with fewer, this opens its tip and pays nothing.
            Panel.guildSignPage.GetReward(4);
            Seconds(1);
        });
        for (var screen = 1; screen <= 7; screen++)
        {
            // Kept in a local for the lambda, which would otherwise see the loop's later value if
            // it ran after the loop moved on.
            var isFirst = screen == 1;
            Step($"hear Vez, screen {screen}", () =>
            {
                if (isFirst)
                    Panel.PlayGuildSignTotorial(isLoaded: true);
                else
                    Run.Tap(Screen.Size / 2);
                Seconds(0.8);
            });
        }
    }
}
