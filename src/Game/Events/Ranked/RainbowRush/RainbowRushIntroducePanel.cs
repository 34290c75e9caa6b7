namespace Tobrellan.Game;

/// <summary>What rainbow rush is about, and the way into it.</summary>
public sealed class RainbowRushIntroducePanel : ContestIntroduction
{
    protected override IRankedContest Contest => RainbowRushActivity.Instance;
    protected override string Board => "RainbowRushDialog";
}
