/*
 * Runs the golden hat's board together with its bar of boxes. Fill draws the bar at
 * TempFirstWinCount, the count seen last time, and once the opening animation is over the bar
 * slides to the real count. Clear then stores the real count as seen, so the next opening starts
 * from there.
 */
namespace Tobrellan.Game;

/// <summary>The golden hat's board, with the boxes for wins on the first try.</summary>
public sealed class ScoreRankDialog : ContestBoardPanel
{
    // From the template
    public HatStageBar Stages = null!;
    public Button ContinueBtn = null!;

    static GoldenHatActivity Hat => GoldenHatActivity.Instance;

    protected override IRankedContest Contest => Hat;
    protected override ActivityEventType Kind => ActivityEventType.goldenhat;
    protected override int? Lesson => 4940;

    public override void Init()
    {
        base.Init();
        ContinueBtn.Click.Add(ContinueBtnOnClick);
    }

    protected override void Fill()
    {
        base.Fill();
        ContinueBtn.Object.Shown = Hat.GetEndtimeRemainTime() > 0;
        // Emptied first, so that filling the board again doesn't pile up handlers that hide the
        // button.
        Time.Over.Clear();
        Time.Over.Add(() => ContinueBtn.Object.Shown = false);
        Stages.Show(Hat.TempFirstWinCount, Board.Prizes);
    }

    public override void OpenAnimFinishCallback()
    {
        base.OpenAnimFinishCallback();
        Stages.MoveTo(Hat.GetActivityFirstWinCount(), Board.Prizes);
    }

    protected override void Clear()
    {
        base.Clear();
        Hat.TempFirstWinCount = Hat.GetActivityFirstWinCount();
    }

    /// <summary>On to the newest level, if the player is in its city.</summary>
    public void ContinueBtnOnClick()
    {
        Close();
        // Without a live scene manager the comparison with true fails, and the board just closes.
        if (PlayerRuntimeData.PlayerSelectedWorld == PlayerRuntimeData.CanSelectWorld() && MainSceneManager.Instance.Live()?.CheckFirstRestauantUnlocked() == true)
            NextLevel.Show();
    }
}
