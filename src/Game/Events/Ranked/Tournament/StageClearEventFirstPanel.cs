/*
 * Shows the tournament's introduction, or a notice for a player who does not qualify. Fill reads
 * the status once into isNoQualify, which then settles the text, the timer and what the button
 * does.
 */
namespace Tobrellan.Game;

/// <summary>What the tournament is about, and the way into it; or that it takes more keys.</summary>
public sealed class StageClearEventFirstPanel : ContestIntroduction
{
    const int IntroduceTxtId = 200452, NoQualifyTxtId = 200552;

    // From the template
    public Label DiscriptionTxt = null!;
    public SceneObject TimerBg = null!;

    bool isNoQualify;

    protected override IRankedContest Contest => TournamentActivity.Instance;
    protected override string Board => "StageClearEventDialog";

    protected override void Fill()
    {
        // Runs first, so that the changes for an unqualified player are made on top of it.
        base.Fill();
        isNoQualify = Contest.GetActivityStatus() == EventActivityStatus.NoQualify;
        DiscriptionTxt.Text = Text(isNoQualify ? NoQualifyTxtId : IntroduceTxtId);
        TimerBg.Shown = !isNoQualify;
        if (!isNoQualify)
            return;
        BtnTxt.Text = Text(BtnOKTxtId);
        AnimBubble.Shown = false;
    }

    public override void ContinueBtnOnClick()
    {
        // Goes by the status seen in Fill, so the click matches the text on the button.
        if (isNoQualify)
            Close();
        else
            base.ContinueBtnOnClick();
    }
}
