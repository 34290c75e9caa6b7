/*
 * Counts the gold up in stages that start one another. SetGoldCount writes the base amount and, on
 * reaching Golds, starts ShowCombo; combos and tips count on their own lines, are added to the
 * sum, and end in ShowBack. A doubled win stops at half of Golds until PlayDoubleGolds counts the
 * other half. isTallying and isDoubling let their stages start once, and SettleTally breaks
 * everything off with the final amounts when the panel closes.
 */
using Action = System.Action;

namespace Tobrellan.Game;

// The gold counts up to what was served, is doubled if a booster did that, and takes in combos and tips.
public partial class GameWinPanel
{
    // From the template
    public SceneObject Lines = null!;
    public Label ServedCount = null!;
    public Label ComboCount = null!;
    public Label TipsCount = null!;

    bool isTallying, isDoubling;
    bool isSettled;   // the sum stands; steps still on their way change nothing

    /// <summary>
    /// Wins with a combo goal are not doubled. Where this is true, Golds holds the doubled amount,
    /// and the other methods show half of it first.
    /// </summary>
    bool IsGoldDoubled => IsDoubleGolds && !IsComboGoal && rewardList.Contains(WinRewardType.EWRT_Gold);
    RewardItem Gold => WinRewardDic[WinRewardType.EWRT_Gold];

    static SceneObject LineOf(Label number) => number.Object.Parent!;

    void ClearTally()
    {
        Lines.Shown = LineOf(ServedCount).Shown = LineOf(ComboCount).Shown = LineOf(TipsCount).Shown = false;
        FillFrame(PropRewardArea, propRewardDic.Count);
        if (!rewardList.Contains(WinRewardType.EWRT_Gold))
            FillFrame(RewardArea, rewardList.Count);
    }

    /// <summary>Without the lines of the gold below them, prizes are as large as their number allows.</summary>
    void FillFrame(SceneObject row, int prizes)
    {
        row.Box!.Offset = Frame.Box!.Offset;
        // Two prizes would give 2.5 and are held at 1.3; four give 1.25, and eight give 0.625. An
        // empty row counts as one prize, which avoids dividing by zero.
        row.LocalScale = new(Math.Min(1.3f, 5f / Math.Max(1, prizes)));
    }

    void SetGoldCount(int count)
    {
        // A count that is still on its way must not overwrite the final sum.
        if (isSettled)
            return;
        SetGoldsAddComboTip(count);
        Lines.Shown = true;
        LineOf(ServedCount).Shown = !IsComboGoal;
        ServedCount.Text = $"{count}";
        // Only the exact amount starts the combos, so half of a doubled sum does not. If Golds is
        // 0, the first write of 0 starts them already.
        if (count != Golds || isTallying)
            return;
        isTallying = true;
        ShowCombo();
    }

    void SetGoldsAddComboTip(int count) => Write(WinRewardType.EWRT_Gold, count);
    void SetComboCount(int count) => ComboCount.Text = $"+{count}";
    void SetTipsCount(int count) => TipsCount.Text = $"+{count}";

    void ShowCombo()
    {
        // A negative amount means there is no such line, while 0 still shows one with "+0". The
        // same holds for the tips.
        if (ComboGolds < 0)
        {
            ShowTips();
            return;
        }
        CountLine(ComboCount, ComboGolds, SetComboCount, () =>
        {
            // With a combo goal the next step waits until the gold has been counted. Otherwise the
            // tips start beside it, and CountGold later moves the target on: 300 gold, 40 from
            // combos and 10 tips go to 340 and then 350.
            CountGold(Golds + ComboGolds, IsComboGoal ? ShowTips : null);
            if (!IsComboGoal)
                ShowTips();
        });
    }

    void ShowTips()
    {
        if (IsComboGoal || Tips < 0)
            CheckChangeNormalGlodIcon();
        else
            CountLine(TipsCount, Tips, SetTipsCount, () => CountGold(Golds + ComboGolds + Tips, CheckChangeNormalGlodIcon));
    }

    void CountLine(Label number, int amount, Action<int> write, Action counted)
    {
        LineOf(number).Shown = true;
        // Nothing to animate, so counted runs before this method returns.
        if (amount == 0 || IsHurrying)
        {
            write(amount);
            counted();
            return;
        }
        Tweens.Steps(LineOf(number), null, (1.3f, PopUp / animSpeed), (1, PopDown / animSpeed));
        number.Get<JumpNumberText>()!.ChangeTargetWithAnim(amount, write, counted);
    }

    void CountGold(int target, Action? end)
    {
        var number = Gold.JumpText;
        // Adding 0 leaves the target as it was, so the running count is kept and end is called at
        // once.
        if (!IsHurrying && number.CurrentTarget == target)
        {
            end?.Invoke();
            return;
        }
        // The old count must stop first, or two would write to the same label.
        number.StopJumpText();
        if (IsHurrying)
        {
            SetGoldsAddComboTip(number.OldTarget = target);
            end?.Invoke();
        }
        else
        {
            number.ChangeTargetWithAnim(target, SetGoldsAddComboTip, end);
        }
    }

    /// <summary>Gold of combos turns into the city's own.</summary>
    void CheckChangeNormalGlodIcon()
    {
        if (!IsComboGoal)
        {
            ShowBack();
            return;
        }
        var (icon, seconds) = (Gold.RewardImg.Object, PopUp / animSpeed);
        // The picture is changed while it is smallest, so the swap hardly shows. The way back
        // opens only after the icon has its size again.
        Tweens.Line(icon).Then(icon.ScaleTo(0.2f, seconds)).Do(ShowCityGold).Then(icon.ScaleTo(1.4f, seconds)).Then(icon.ScaleTo(1, seconds)).Do(ShowBack);
    }

    void ShowCityGold() => Paint(Gold, $"Gold/{PropIcon.OwnGoldCity}");

    /// <summary>Ends all counting: the lines show their amounts and the gold its sum.</summary>
    void SettleTally()
    {
        if (!IsShown(WinRewardType.EWRT_Gold, out var gold))
            return;
        // Set before the counters are stopped, so that late calls of SetGoldCount are dropped. The
        // final sum below goes through SetGoldsAddComboTip, which does not look at this flag.
        isSettled = true;
        Cancel(nameof(IsDoubleGoldShowImg));
        gold.JumpText.StopJumpText();
        ComboCount.Get<JumpNumberText>()!.StopJumpText();
        TipsCount.Get<JumpNumberText>()!.StopJumpText();
        (LineOf(ComboCount).Shown, LineOf(TipsCount).Shown) = (ComboGolds >= 0, Tips >= 0 && !IsComboGoal);
        ServedCount.Text = $"{Golds}";
        SetComboCount(ComboGolds);
        SetTipsCount(Tips);
        SetGoldsAddComboTip(gold.JumpText.OldTarget = FinalGolds);
        // The icon's change may not have been reached yet, so it is made here without animation.
        if (IsComboGoal)
            ShowCityGold();
    }

    // The booster that doubles the gold

    void CheckShowDoubleCoins()
    {
        if (!IsGoldDoubled)
        {
            ShowBack();
        }
        else if (IsHurrying)
        {
            // In a hurry the count may not have reached half yet, so half is written before the
            // badge appears.
            Gold.JumpText.StopJumpText();
            SetGoldCount(Golds / 2);
            IsDoubleGoldShowImg();
        }
        else
        {
            After(1, nameof(IsDoubleGoldShowImg));
        }
    }

    public void IsDoubleGoldShowImg() => ShowTimesTwo("DoubleGolds", PlayDoubleGolds);

    void ShowTimesTwo(string clip, Action? done)
    {
        var badge = Gold.RewardTrans.Child("DB")!;
        badge.Shown = true;
        // Moves the badge with the length of the number: three digits give -15, four give 0 and
        // five give 15.
        badge.Box!.Offset = badge.Box.Offset with { X = (4 - Gold.RewardText.Text.Length) * -15 };
        var clips = badge.Get<ClipPlayer>()!;
        clips.Speed = animSpeed;
        clips.Play(clip, 1, done);
    }

    public void PlayDoubleGolds()
    {
        // The badge's clip can end after the panel has begun to close, and the settled sum must
        // then stay.
        if (isDoubling || isSettled)
            return;
        isDoubling = true;
        Gold.JumpText.StopJumpText();
        if (IsHurrying)
            SetGoldCount(Golds);
        else
            Gold.JumpText.ChangeTargetWithAnim(Golds / 2, Golds, SetGoldCount);
        Clips.Speed = 1;
        // Opens the way back after a second, even if combos and tips are still counting. Their own
        // call of ShowBack then does nothing.
        After(1, nameof(ShowBack));
    }
}
