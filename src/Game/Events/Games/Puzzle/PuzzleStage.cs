/*
 * Plays the jigsaw through from a board with five claimed pieces to a complete one, by taps on the
 * real panels. Each step builds on the state that the one before it left, so their order matters.
 * PuzzleStand prepares the progress, and the last line checks the number of claimed boxes.
 */
namespace Tobrellan.Game;

/// <summary>A piece with an egg falls into its place, a column is full, and at last the whole picture.</summary>
public sealed class PuzzleStage : Stage
{
    protected override void Play()
    {
        Step("come with five pieces", () =>
        {
            PlayerStand.EnterMap(Run, Language, 25);
            PuzzleStand.Begin("Easter", 2, 3, 5, 10, 12);
            // The sixth piece is finished but not claimed, so that the next steps can claim it by
            // hand.
            PuzzleStand.Finish(6);
            UIManager.OpenPanel(PuzzleActivityManager.PanelName);
            Seconds(2);
        });
        Step("claim the sixth piece", () =>
        {
            Tap("Board/Front/Piece6");
            Seconds(1.5);
        });
        Step("take its reward", () =>
        {
            Tap("TaskWindow/Plate/BtnClaim");
            RewardsStand.TapAway(Run);
            // Long enough for the 0.7 seconds before the task window leaves and the 1.4 seconds of
            // the piece's unlocking.
            Seconds(2.4);
        });
        Step("see a full column", () =>
        {
            RewardsStand.TapAway(Run);
            Seconds(2.4);
        });
        Step("read the rules", () =>
        {
            RewardsStand.TapAway(Run);
            Seconds(1);
            Tap("PuzzleActivityPanel/BG/MainPanel/BtnHelp");
            Seconds(3);
        });
        Step("see the whole picture", () =>
        {
            Tap("PuzzleActivityPanel/BG/HelpPanel");
            UIManager.ClosePanel(PuzzleActivityManager.PanelName);
            Seconds(1);
            // Together with 2, 3, 5, 10 and 12 from the beginning and the tapped 6, these make 1
            // to 12 complete. The panel is closed meanwhile and opened again afterwards.
            foreach (var piece in (int[])[1, 4, 7, 8, 9, 11])
            {
                PuzzleStand.Finish(piece);
                PuzzleActivityManager.Instance.SetPuzzleIsClaimed(piece);
            }
            UIManager.OpenPanel(PuzzleActivityManager.PanelName);
            for (var gift = 0; gift < 6; gift++)
                RewardsStand.TapAway(Run);
            Seconds(1);
        });
        Expect("all boxes", () => PuzzleActivityManager.Instance.GetAllClaimedBoxs().Count, 7);
    }
}
