/*
 * Moves the progress bar, the gift and the plant, and brings in the cards when the board opens.
 * RefreshUI calls UpdateFinalRewardProgress for a still picture; after a claim
 * RewardsPanelCallBack flies the tick to the bar first and then calls it with motion. The numbers
 * come from recorded claims, so a skipped animation loses no reward.
 */
namespace Tobrellan.Game;

// The way to the last gift, and the plant that grows with it.
public partial class GrowthPackageSignInPanel
{
    const float ItemScaleDelayTime = 0.04f;
    const int TilesInARow = 5, PlantStages = 4;

    // From the template
    public Slider ProgressSlider = null!;
    public Label ProgressText = null!;
    public SceneObject ProgressImage = null!, LightImage = null!;
    public ClipPlayer RewardAnim = null!;
    public Rig Plant = null!;

    int plantStage;

    public void UpdateFinalRewardProgress(bool isDynamic)
    {
        // At least 1, so a package without days shows 0/1 instead of dividing by zero.
        var (claimed, days) = (Package.DaysClaimed, Math.Max(1, Package.DailyRewardsDic.Count));
        var progress = claimed / (float)days;
        ProgressText.Text = $"{claimed}/{days}";
        Tweens.Kill(ProgressSlider);
        if (isDynamic)
            Tweens.To(ProgressSlider, static bar => bar.Value, static (bar, value) => bar.Value = value, progress, 0.5);
        else
            ProgressSlider.Value = progress;
        ShowFinalGift();
        ShowPlant(progress, isDynamic);
    }

    /// <summary>The day's tick flies to the gift's bar.</summary>
    public void RewardsPanelCallBack(int day)
    {
        const float delay = 0.4f;
        if (this.Live() is null || !Object.ShownInTree)
            return;
        // Tiles further along a row fly for less time: day 1 takes 0.73 s, day 5 0.45 s, day 6
        // 0.72 s and day 10 0.4 s.
        var seconds = 0.8f - (day <= TilesInARow ? 0.07f * day : 0.08f * (day - TilesInARow));
        AnimationHelp.ShowGrowthPackageAnim(ProgressImage, growthPackageItemList[day - 1].ReceivedImage.Object.Position, seconds, delay, 1);
        After(delay + seconds + 0.1, () =>
        {
            Tweens.Steps(ProgressImage, done: null, (1.5f, 0.1f), (1, 0.1f));
            UpdateFinalRewardProgress(isDynamic: true);
            PurchasedBasicRewardOpen();
        });
    }

    void ShowFinalGift()
    {
        // Today's unclaimed day is not lost yet; on sale currentDay is 0, so nothing can be lost.
        var isLost = Package.DailyRewardsDic.Any(day => day.Key < currentDay && !day.Value.isReceived);
        FinalItem.Child("GreyMask")!.Shown = isLost || Package.IsReceivedFinalReward;
        FinalItem.Child("GreyMask/ReceivedImage")!.Shown = Package.IsReceivedFinalReward;
        LightImage.Shown = !isLost && !Package.IsReceivedFinalReward;
        RewardAnim.Play(Package.CanClaimFinal ? "lihe6_daiji" : "rest");
    }

    // On sale it shows what it will become.
    void ShowPlant(float progress, bool isDynamic)
    {
        // With ten days, 2 claims give 0.75 and stage 1, 3 give 1.05 and stage 2, 7 give 2.25 and
        // stage 3, and 10 give 3.15 and stage 4.
        var stage = Package.IsPurchasedBasicReward ? 1 + (int)(progress * (PlantStages - 1) + 0.15f) : PlantStages;
        Plant.Skin = $"stage{stage}";
        if (isDynamic)
            Plant.Play(stage > plantStage ? "grow" : "drink", times: 1, done: () => Plant.Play("sway"));
        else
            Plant.Play("sway");
        // Stored last, since the choice between grow and drink compares with the stage shown
        // before.
        plantStage = stage;
    }

    void PlayOpenAnim()
    {
        // Sorted by column with ties left in day order: days 1, 6, 2, 7 and so on, so the tiles
        // appear column by column.
        var byColumn = growthPackageItemList.Index().OrderBy(static tile => tile.Index % TilesInARow).Select(static tile => tile.Item.Object);
        SceneObject[] cards = [BasicsItem, .. byColumn, FinalItem];
        for (var i = 0; i < cards.Length; i++)
        {
            var (card, fader, delay) = (cards[i], cards[i].Get<Fader>()!, 0.3 + (ItemScaleDelayTime * i));
            Tweens.Kill(card);
            Tweens.Kill(fader);
            (card.LocalScale, fader.Alpha) = (new(0.8f), 0);
            card.ScaleTo(1, 1).Ease(Ease.OutElastic).Delay(delay);
            fader.FadeTo(1, 0.5).Delay(delay);
        }
    }

    static void Stamp(SceneObject card, double delay)
    {
        var stamp = card.Child("GreyMask/ReceivedImage")!.Get<Image>()!;
        (stamp.Object.LocalScale, stamp.Alpha) = (new(4), 0);
        stamp.ScaleTo(1, 0.2).Ease(Ease.Linear).Delay(delay);
        stamp.FadeTo(1, 0.14).Ease(Ease.Linear).Delay(delay);
    }
}
