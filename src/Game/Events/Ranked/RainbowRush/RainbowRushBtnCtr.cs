namespace Tobrellan.Game;

/// <summary>What rainbow rush's button in the hub has of its own: the player's rank, and a clock while the result is counted.</summary>
public class RainbowRushBtnCtr : Component, IHubFace
{
    // From the template
    public SceneObject Settlement = null!, Rank = null!;
    public Label RankText = null!;

    static RainbowRushActivity Rush => RainbowRushActivity.Instance;

    public void RefreshUI()
    {
        var hasRank = Rush.EActivityStatus is EventActivityStatus.IsAcitve or EventActivityStatus.IsPending or EventActivityStatus.SettlementNotReward
            or EventActivityStatus.IsCanGetReward or EventActivityStatus.IsJustShow;
        RankText.Text = hasRank ? Rush.GetNowMySelfRank() : "";
        Rank.Shown = RankText.Text != "";
        Settlement.Shown = Rush.EActivityStatus == EventActivityStatus.IsPending;
        if (Rush.EActivityStatus == EventActivityStatus.SettlementNotReward)
            Rush.AskForResults();
    }

    public bool CheckPlayBtnAnim() => Rush.CheckPlayEnterAnimation();
}
