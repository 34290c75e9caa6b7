namespace Tobrellan.Game;

/// <summary>A season with a single ticket, as the first forty were.</summary>
public class BattlePassDialog : PassScreen
{
    // From the template: the tour, the ticket, the last box
    public int tutorialID, tutorialID2, tutorialID3;

    protected override int Lesson => tutorialID;

    protected override bool TeachesNow => base.TeachesNow || (IsDue(tutorialID2) && !Pass.Owns(PassTrack.Plain));

    protected override void Teach()
    {
        if (!PlayerRuntimeData.IsOptionalBegginerGuideFinished(tutorialID))
            base.Teach();
        else if (!Pass.Owns(PassTrack.Plain))
            Teach(tutorialID2);
    }

    protected override void TeachLastBox() => Teach(tutorialID3);
}
