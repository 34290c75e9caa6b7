namespace Tobrellan.Game;

/// <summary>What the golden hat is about, and the way into it.</summary>
public sealed class GoldenHatIntroducePanel : ContestIntroduction
{
    protected override IRankedContest Contest => GoldenHatActivity.Instance;
    protected override string Board => "ScoreRankDialog";
}
