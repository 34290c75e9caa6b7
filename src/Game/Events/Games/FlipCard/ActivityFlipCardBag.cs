/*
 * Shows one card in three states: the back with its price, the front with its prize, and the turn
 * from one to the other. SetRewardId fills the front, BagHide and BagShow choose the side, and
 * both first call Rest, which ends running tweens and restores the scales. PlayBagAnimation
 * reveals what was painted last, so SetRewardId must come before it.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>A card on the table: its back with the price of the next card, or its prize.</summary>
public sealed class ActivityFlipCardBag : Component
{
    /// <summary>From the click until the prize lies open.</summary>
    public const float OpenSeconds = 2.9f;

    // One of them needs no number.
    static readonly HashSet<int> hidePropList =
        [100102, 100301, 100302, 100304, 100305, 100501, 100502, 100503, 100504, 100505, 100901, 100902, 101001, 101002, 101101, 101102, 101201, 101202];

    // From the template
    public Fader Fade = null!;
    public SceneObject bagHide = null!, bagShow = null!, bagAnim = null!, bagIcon = null!;
    public Button bagBtn = null!;
    public Label coinText = null!;
    public SceneObject rewardBag1 = null!, rewardBag2 = null!;   // for one item, and for two
    public List<Image> rewardImages = [];                        // of the one item, then of the two
    public List<Label> rewardCountTexts = [];

    Line? sequence;

    public List<FlipCardReward> Rewards { get; private set; } = [];

    /// <summary>
    /// An id that the table does not know gives an empty list, and then neither layout is shown.
    /// </summary>
    public void SetRewardId(int rewardId)
    {
        Rewards = ActivityFlipCardDataMgr.Instance.GetReward(rewardId)?.rewards ?? [];
        rewardBag1.Shown = Rewards.Count == 1;
        rewardBag2.Shown = Rewards.Count > 1;
        // Both layouts are painted, though only one is shown. With two rewards, places 0 and 1
        // take the first and place 2 the second; a third would not be painted.
        Paint(0, 0);
        Paint(1, 0);
        Paint(2, 1);
    }

    void Paint(int place, int item)
    {
        if (Rewards.ElementAtOrDefault(item) is not { } reward)
            return;
        rewardImages[place].Sprite = PropIcon.InUse(reward.itemId, PropIcon.GoldCity);
        rewardCountTexts[place].Text = $"×{reward.itemCount}";
        // The number goes only if the count is 1 and the item is listed: 100102 shows nothing for
        // one, but ×2 for two.
        rewardCountTexts[place].Object.Shown = reward.itemCount != 1 || !hidePropList.Contains(reward.itemId);
    }

    public void BagHide(bool showBtn)
    {
        Rest();
        (bagHide.Shown, bagShow.Shown) = (true, false);
        bagBtn.Object.Shown = showBtn;
        if (showBtn)
            bagIcon.ScaleTo(1.1f, 1).Ease(Ease.InOutSine).Loops(0, true);
    }

    public void BagShow()
    {
        Rest();
        (bagHide.Shown, bagShow.Shown) = (false, true);
    }

    /// <summary>The back trembles, then the card turns over.</summary>
    public void PlayBagAnimation()
    {
        BagHide(false);
        Object.ToFront();
        sequence = Tweens.Line(Object);
        foreach (var (scale, seconds) in ((float, float)[])[(0.92f, 0.3f), (1.08f, 0.25f), (1, 0.45f), (0.88f, 0.2f), (1.12f, 0.2f)])
            sequence.Then(bagHide.ScaleTo(scale, seconds).Ease(Ease.InOutSine));
        // Only the width shrinks here, so the back ends 1.12 high and the front takes over at that
        // same size.
        sequence.Then(bagHide.ScaleXTo(0, 0.2).Ease(Ease.InQuad)).Do(() =>
        {
            (bagHide.Shown, bagShow.Shown, bagAnim.Shown) = (false, true, true);
            bagShow.LocalScale = new(0, 1.12f, 1);
        });
        // The trembling takes 1.4 seconds, the turn 0.2 and this 0.35: 1.95 in all, within
        // OpenSeconds.
        sequence.Then(bagShow.ScaleTo(1, 0.35).Ease(Ease.OutBack));
    }

    void Rest()
    {
        sequence?.Kill();
        sequence = null;
        foreach (var part in (SceneObject[])[bagHide, bagShow, bagIcon])
        {
            Tweens.Kill(part);
            part.LocalScale = Vector3.One;
        }
        bagAnim.Shown = false;
    }

    public void UpdateCoinText(int coin, bool playAnim)
    {
        coinText.Text = $"×{coin}";
        StopCoinSequence();
        if (playAnim)
            Tweens.Steps(coinText.Object, null, (1.2f, 0.12f), (1, 0.12f), (1.06f, 0.1f), (1, 0.1f), (1.02f, 0.08f), (1, 0.08f));
    }

    public void StopCoinSequence()
    {
        // A tween killed halfway would leave the text enlarged, so the scale is set back.
        Tweens.Kill(coinText.Object);
        coinText.Object.LocalScale = Vector3.One;
    }
}
