/*
 * Fills the podium from the standings in FruitRunActivity and lets the player claim his prize.
 * Show sets every part anew, since the same objects serve before and after the claim. Claim asks
 * for the reward through ReciveRewards: success hands out the items and clears the gift away,
 * failure gives the button back. Ranks count from 1 and the lists from 0, hence the + 1 and - 1
 * throughout.
 */
namespace Tobrellan.Game;

/// <summary>The podium, the player's own place, and what he has won.</summary>
public class FruitRunResultUiCtr : Component
{
    public const int TOP3 = 3;

    const string Offline = "NetOffLineDialog";
    const int OtherBox = 4;
    static readonly int[] boxes = [6, 3, 2];   // of the first three

    // From the template; lists by place
    public List<SceneObject> podium = [], headTrList = [], packageLights = [];
    public List<Label> userNameTextList = [];
    public List<FruitRunPackageBtnCtr> packageButtonList = [];
    public Image myRankImg = null!, myRewardIconImg = null!;
    public Label myRankText = null!;
    public Button reciveButton = null!;
    public SceneObject confetti = null!;

    static FruitRunActivity Race => FruitRunActivity.Instance;

    public override void OnCreate() => reciveButton.Click.Add(Claim);

    public void Show(FruitRunPackageBoard rewards)
    {
        var own = Race.GetSelfRank();
        // The stored status, as of the last check, not a fresh one.
        var isClaimed = Race.EActivityStatus == FruitRunActivityStatus.IsJustShow;
        confetti.Shown = false;
        myRankText.Text = TrackCtr.IsTop3(own) ? "" : $"{own}";
        myRankImg.Object.Shown = TrackCtr.IsTop3(own);
        myRankImg.Sprite = TrackCtr.IsTop3(own) ? TrackCtr.RankSprite(own) : null;
        // Only from the fourth place on, as the first three have their gift on the podium.
        myRewardIconImg.Object.Shown = !isClaimed && own > TOP3 && Race.GetActiveTempRewardsByRank(own) is { Count: > 0 };
        reciveButton.Object.Shown = !isClaimed && Race.IfHasUserRewards(own);
        reciveButton.Usable = true;
        var line = Tweens.Line(Object);
        for (var place = 0; place < TOP3; place++)
        {
            // Cleared before asking for a runner: in a group of two the third step stays empty and
            // shows nobody from an earlier race.
            podium[place].LocalScale = Vector3.Zero;
            packageLights[place].Shown = false;
            packageButtonList[place].InitComponentState();
            if (Race.GetPlayerDataByRank(place + 1) is not { } runner)
                continue;
            userNameTextList[place].Text = runner.name;
            FruitRunPlayerInfoCtr.ShowPhoto(this, headTrList[place], runner);
            FruitRunPlayerCtr.Stand(podium[place].Child("Runner")!, runner.playerIndex)?.PlaySpineAnim("idle", isLoop: true);
            // One step after another, 0.2 seconds each, so a full podium stands after 0.6.
            line.Then(podium[place].ScaleTo(1, 0.2).Ease(Ease.OutBack));
            // The player's own gift stays away once it is claimed; those of the other places still
            // show.
            if (!(isClaimed && own == place + 1))
                packageButtonList[place].Show(place + 1, rewards);
        }
        // The count is compared as well, so that a rank beyond the group sets off no confetti.
        if (TrackCtr.IsTop3(own) && Race.GetPlayerCount() >= own)
        {
            line.OnDone(() =>
            {
                confetti.Shown = true;
                packageLights[own - 1].Shown = !isClaimed;
            });
        }
    }

    public override void OnHide() => Tweens.Kill(Object);

    void Claim()
    {
        // Switched off before the request, so a second tap cannot send another claim while the
        // first is under way.
        reciveButton.Usable = false;
        var own = Race.GetSelfRank();
        // Rank and items are taken now and kept for the callback, which hands out what stood here
        // at the tap. No rewards give an empty list.
        var rewards = FruitRunPackageBoard.ItemsOf(Race.GetUserRewardsByRank(own) ?? []);
        Race.ReciveRewards(() =>
        {
            foreach (var reward in rewards)
                PropManager.AddProp(reward.itemId, reward.param, false);
            reciveButton.Object.Shown = myRewardIconImg.Object.Shown = false;
            if (TrackCtr.IsTop3(own))
            {
                packageLights[own - 1].Shown = false;
                packageButtonList[own - 1].InitComponentState();
            }
            // The second place takes boxes[1], which is 3. For the fifth, index 4 lies outside the
            // array and gives 0, so OtherBox is used.
            AnimationHelp.ShowGiftRewardsAnimNew([.. rewards.Select(static reward => reward.itemId)], [.. rewards.Select(static reward => reward.param)],
                boxes.ElementAtOrDefault(own - 1) is > 0 and var box ? box : OtherBox, null, null, null);
        }, () =>
        {
            // Nothing was handed out, so the player may try again.
            reciveButton.Usable = true;
            UIManager.OpenPanel(Offline);
        }, true);
    }
}
