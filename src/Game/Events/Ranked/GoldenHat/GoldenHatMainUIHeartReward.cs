/*
 * Shows one prize box of the golden hat's bar and pays it out. SetItemInfo derives the box's state
 * from the stored taken flag and the caller's verdict on the wins, then wires the click. A click
 * on a ready box runs GetRewards, which marks the stage as taken and pays; on a locked one it
 * opens the bubble with the same reward list. Both paths reset the looks through ShowTaken.
 */
using Tobrellan.Game.TobrellanApi;

namespace Tobrellan.Game;

/// <summary>A box on the golden hat's bar: locked, ready to be opened, or taken.</summary>
public sealed class GoldenHatMainUIHeartReward : Component
{
    // From the template
    public Button ThisBtn = null!;
    public SceneObject BoxImg = null!, GiftBackPSTrans = null!, Taken = null!;
    public Image Stone = null!;
    public Label Need = null!;
    public int RewardsPanelColorIdx;

    public int StageNum;
    public bool IsCanGetRewards;

    List<ResultRewards> rewards = [];

    static GoldenHatActivity Hat => GoldenHatActivity.Instance;

    /// <summary>Without a bubble for its contents it only shows how it stands.</summary>
    public void SetItemInfo(PrizeBubble? prizes, int stage, int need, Dictionary<string, int> reward, bool iscanget)
    {
        var isTaken = Hat.GetActivityFirstWinRewardStatus(stage);
        (StageNum, IsCanGetRewards) = (stage, iscanget && !isTaken);
        // Entries whose key isn't a whole number are left out, both of the payout and of the
        // bubble.
        rewards = [.. from item in reward where int.TryParse(item.Key, out _) select new ResultRewards { id = int.Parse(item.Key), num = item.Value }];
        Need.Text = $"{need}";
        Stone.Sprite = Assets.Load<Sprite>(iscanget ? "art/ui/bar-stone-on" : "art/ui/bar-stone-off");
        ShowTaken(isTaken);
        // A start still waiting from an earlier call is dropped, as the box may no longer be
        // ready. Stage 3 then waits 0.3, stage 0 not at all.
        Cancel(nameof(LightUp));
        if (IsCanGetRewards)
            After(stage * 0.1, nameof(LightUp));
        // Without this, a second call would leave two handlers on the button.
        ThisBtn.Click.Clear();
        if (prizes is null || isTaken)
            return;
        ThisBtn.Click.Add(() =>
        {
            // State is read at the click: after a claim neither branch holds, so nothing is paid
            // twice.
            if (IsCanGetRewards)
                GetRewards();
            else if (!Hat.GetActivityFirstWinRewardStatus(StageNum))
                prizes.Show(BoxImg, rewards);
        });
    }

    /// <summary>Ready boxes light up one after another.</summary>
    public void LightUp()
    {
        GiftBackPSTrans.Shown = true;
        Tweens.Kill(BoxImg);
        Tweens.Line(BoxImg).Then(BoxImg.ScaleTo(1.14f, 0.18)).Then(BoxImg.ScaleTo(1, 0.18)).Wait(0.9).Loops(0);
    }

    public void GetRewards()
    {
        IsCanGetRewards = false;
        Hat.SetActivityFirstWinRewardStatus(StageNum);
        foreach (var reward in rewards)
            PropManager.AddProp(reward.id, reward.num, false);
        ShowTaken(true);
        AnimationHelp.ShowGiftRewardsAnimNew(rewards.ConvertAll(static reward => reward.id), rewards.ConvertAll(static reward => reward.num), RewardsPanelColorIdx, null, null, null);
    }

    void ShowTaken(bool isTaken)
    {
        // The pulse must end before the scale is reset, or it would go on changing it.
        Tweens.Kill(BoxImg);
        BoxImg.LocalScale = Vector3.One;
        GiftBackPSTrans.Shown = false;
        Taken.Shown = isTaken;
        CommonDefine.Common.setImgGray(BoxImg.Get<Image>(), isTaken);
    }
}
