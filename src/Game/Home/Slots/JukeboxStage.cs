/*
 * Plays the jukebox through from the first click to a shown prize. The save is furnished before
 * going aboard, so that the jukebox is there to be touched.
 */
namespace Tobrellan.Game;

/// <summary>The jukebox of the games room is clicked, and plays until it pays something.</summary>
public sealed class JukeboxStage : Stage
{
    public const int Jukebox = 7004006;

    static HomeItemSlotMachineDialog Machine => World.First<HomeItemSlotMachineDialog>()!;

    protected override void Play()
    {
        Step("click it", () =>
        {
            PlayerStand.Start(Run, Language, 25);
            YachtStand.Furnish(60);
            PlayerStand.HearTheNews();
            YachtStand.Enter(Run);
            YachtStand.Look(room: 4);
            YachtItemManager.Instance.OnTouchYachtItem(Jukebox);
            Seconds(1);
        });
        Step("play", () =>
        {
            Run.Tap("HomeItemDialog/BG/UseBtn");
            Seconds(1);
        });
        Step("see a prize", () =>
        {
            Until(() => !Machine.IsRunning);
            // A spin without two equal symbols shows no prize, so it spins again until one does.
            // Each round waits for the reels, since the prize appears only when they stand.
            while (!Machine.Prize.Shown)
            {
                Machine.Active(Jukebox);
                Until(() => !Machine.IsRunning);
            }
            Seconds(1);
        });
    }
}
