/*
 * Shows the prizes one kind after another and ends by opening the way back. OpenAnimEnd starts
 * with the event prizes or with the diamonds; then ShowGetRewardCallBack walks through rewardList
 * and calls the step for each kind. The gold has a second chain beside this one: SetGoldCount
 * starts the combos once the full amount is reached, and the tips follow. Both chains may arrive
 * at ShowBack, which lets the first one through. IsHurrying shortens counts and waits in both.
 */
using Action = System.Action;

namespace Tobrellan.Game;

// One kind of prize after the other pops up and counts; the gold takes in combos and tips; then the way back opens.
public partial class GameWinPanel
{
    /// <summary>
    /// The scale at which a prize comes to rest after Pop, not 1.
    /// </summary>
    const float FullSize = 1.5f;
    const float PopUp = 0.2f, PopDown = 0.1f;

    public bool _isShowPropRewardPanel;

    /// <summary>
    /// Each lets its step run once, although the counters may report the same final number again.
    /// </summary>
    bool isTallied, isTipped;

    /// <summary>
    /// Asked anew at every step, so a skip in the middle of the reveal takes effect from the next
    /// step on.
    /// </summary>
    bool IsHurrying => IsSkipAnim || BeginCloseAnim;

    public void OpenAnimEnd()
    {
        clips?.Play("rest", 0);
        if (WinPropRewardDic.Count == 0)
            ShowGetDiamond();
        else
            GetAndAddGetPropRewardFucDic();
    }

    // Event prizes have a page of their own, before the others.

    void GetAndAddGetPropRewardFucDic()
    {
        _isShowPropRewardPanel = true;
        ShowArea("RewardArea", false);
        ShowArea("PropRewardArea", true);
        // Numbers the places in the order of propRewardDic; it moves on when a place is found, so
        // the delays have no gaps.
        var index = 0;
        foreach (var (_, count) in propRewardDic)
        {
            if (WinPropRewardDic.TryGetValue(index, out var place))
                ShowGetProp(place, count, GetPropShowDelayTime(index++));
        }
        // One second after the last pop begins. With three prizes at speed 1 they start at 0, 0.3
        // and 0.6, and the page changes at 1.6.
        Tweens.Call(GetPropShowDelayTime(index - 1) + 1, SwitchRewardArea).Owner(this);
    }

    /// <summary>
    /// One pop lasts 0.3 seconds at speed 1, so the next starts as the one before settles. A
    /// negative index, as with no prize found, gives 0.
    /// </summary>
    public float GetPropShowDelayTime(int index) => (PopUp + PopDown) / animSpeed * Math.Max(index, 0);

    void ShowGetProp(RewardItem place, int count, float delay)
    {
        place.Write("0");
        // Tied to the panel as owner, as the delayed call touches parts of it.
        Tweens.Call(delay, () => Pop(place, 2, () =>
        {
            Sparkle(place);
            place.Write(count.ToString());
        })).Owner(this);
    }

    void SwitchRewardArea()
    {
        // The flag lets the change happen once, so the diamonds are not started twice.
        if (!_isShowPropRewardPanel)
            return;
        _isShowPropRewardPanel = false;
        // With no other prizes the event page stays, instead of giving way to an empty one.
        if (rewardList.Count > 0)
        {
            ShowArea("PropRewardArea", false);
            ShowArea("RewardArea", true);
        }
        ShowGetDiamond();
    }

    void ShowArea(string name, bool on)
    {
        if (body.Child(name) is { } area)
            area.Shown = on;
    }

    // The kinds

    void Pop(RewardItem place, float peak, Action done)
    {
        var thing = place.RewardTrans;
        // Grows to the peak, falls back to 1.5 and then calls done, 0.3 seconds after the start at
        // speed 1.
        Tweens.Line(thing)
            .Then(thing.ScaleTo(peak, PopUp / animSpeed))
            .Then(thing.ScaleTo(FullSize, PopDown / animSpeed))
            .Do(done);
    }

    static void Sparkle(RewardItem place)
    {
        if (place.RewardTrans.Child("ItemPs") is { } sparkles)
            sparkles.Shown = true;
    }

    void ShowGetRewardCallBack(WinRewardType kind)
    {
        // A kind that is not in the list gives -1, so next is 0: without diamonds the walk begins
        // at the first kind.
        var next = rewardList.IndexOf(kind) + 1;
        if (next >= rewardList.Count)
        {
            ShowGetRewardEnd();
            return;
        }
        ShowGetRewardDic[rewardList[next]]();
        // The token step does not call back here, so the end is announced right after it has been
        // started.
        if (rewardList[next] == WinRewardType.EWRT_Tokens)
            ShowGetRewardEnd();
    }

    void ShowGetDiamond()
    {
        if (Diamonds < 1 || !WinRewardDic.TryGetValue(WinRewardType.EWRT_Diamond, out var place))
        {
            ShowGetRewardCallBack(WinRewardType.EWRT_Diamond);
            return;
        }
        place.Write("0");
        Pop(place, 2, () =>
        {
            Sparkle(place);
            // Counts to the amount without the bonus. The next kind does not wait for this count,
            // as the call below follows at once.
            place.JumpText?.ChangeTargetWithAnim(Diamonds - curLevelDiff, count => place.Write(count.ToString()), () => ShowDoubleDimandPs(place));
            ShowGetRewardCallBack(WinRewardType.EWRT_Diamond);
        });
    }

    /// <summary>Hard levels add diamonds.</summary>
    void ShowDoubleDimandPs(RewardItem place)
    {
        // With 5 diamonds and a difficulty of 2, the number has stopped at 3; the badge shows +2,
        // and the total of 5 is written when the badge has settled, 0.6 seconds later.
        if (curLevelDiff <= 0 || place.RewardTrans.Child("DB") is not { } badge)
            return;
        if (badge.Child("AddTxt")?.Get<Label>() is { } extra)
            extra.Text = $"+{curLevelDiff}";
        badge.Shown = true;
        badge.LocalScale = Vector3.Zero;
        Tweens.Line(badge).Wait(0.2).Then(badge.ScaleTo(1.1f, 0.2)).Then(badge.ScaleTo(0.9f, 0.1)).Then(badge.ScaleTo(1, 0.1)).Do(() =>
        {
            place.Write(Diamonds.ToString());
            if (place.RewardText is { } number)
                Tweens.Steps(number.Object, null, (1.5f, 0.3f), (0.9f, 0.1f), (1, 0.1f));
        });
    }

    void ShowGetGold()
    {
        if (!rewardList.Contains(WinRewardType.EWRT_Gold))
        {
            ShowGetRewardCallBack(WinRewardType.EWRT_Gold);
            return;
        }
        var place = WinRewardDic[WinRewardType.EWRT_Gold];
        place.Write("0");
        Pop(place, 2, () =>
        {
            // Doubled gold first counts to half: 100 of 200. SetGoldCount waits for the full 200,
            // so the combos start after PlayDoubleGolds has counted the rest. With a combo goal
            // there is no halfway stop.
            place.JumpText?.ChangeTargetWithAnim(IsDoubleGolds && !IsComboGoal ? Golds / 2 : Golds, SetGoldCount);
            ShowGetRewardCallBack(WinRewardType.EWRT_Gold);
        });
    }

    void ShowStar()
    {
        if (Star < 1)
        {
            ShowGetRewardCallBack(WinRewardType.EWRT_Star);
            return;
        }
        var place = WinRewardDic[WinRewardType.EWRT_Star];
        // A star has no number to count, so the next kind follows right after the pop.
        Pop(place, 2, () =>
        {
            Sparkle(place);
            ShowGetRewardCallBack(WinRewardType.EWRT_Star);
        });
    }

    void ShowKeyOrTicket()
    {
        if (Key <= 0 && Ticket <= 0)
            return;
        var place = WinRewardDic[WinRewardType.EWRT_KeyTickt];
        place.Write("0");
        // In a hurry it starts at its resting size and the peak is the same, so the pop is not
        // seen but its callback still runs.
        if (IsHurrying)
            place.RewardTrans.LocalScale = Vector3.One * FullSize;
        Pop(place, IsHurrying ? FullSize : 2.3f, () =>
        {
            Sparkle(place);
            place.Write((Ticket >= 1 ? Ticket : Key).ToString());   // the same kind as the picture
            ShowGetRewardCallBack(WinRewardType.EWRT_KeyTickt);
        });
    }

    void ShowGetTokens()
    {
        // Neither here nor after the count is the next step called; ShowGetRewardCallBack does
        // that itself.
        if (TokensCount < 1)
            return;
        var place = WinRewardDic[WinRewardType.EWRT_Tokens];
        place.Write("0");
        Pop(place, 2, () =>
        {
            Sparkle(place);
            place.JumpText?.ChangeTargetWithAnim(TokensCount, count => place.Write(count.ToString()));
        });
    }

    // The gold: dishes first, then combos, then tips

    void SetGoldCount(int count)
    {
        WriteGold(count);
        // Called for each number on the way, but the combos may start at the full amount and just
        // once.
        if (count != Golds || isTallied)
            return;
        isTallied = true;
        ShowCombo();
    }

    void WriteGold(int count)
    {
        if (WinRewardDic.TryGetValue(WinRewardType.EWRT_Gold, out var place))
            place.Write(count.ToString());
    }

    void CountGold(int target, Action? end = null)
    {
        // When the counter already aims at this number, as with no combo gold, there is nothing to
        // count, so the label is written and end runs at once; otherwise the chain could stop
        // here.
        if (IsHurrying || !WinRewardDic.TryGetValue(WinRewardType.EWRT_Gold, out var place) || place.JumpText is not { } number || number.CurrentTarget == target)
        {
            WriteGold(target);
            end?.Invoke();
        }
        else
        {
            number.ChangeTargetWithAnim(target, WriteGold, end);
        }
    }

    /// <summary>
    /// With a combo goal the tips step waits until the gold has taken the combos in. Otherwise the
    /// tips line starts as soon as the combo line is done, while the gold may still be counting.
    /// Golds of 100 and combos of 20 make the target 120.
    /// </summary>
    void ShowCombo() => CountLine("settletxt", "combocount", ComboGolds, () => CountGold(Golds + ComboGolds, IsComboGoal ? ShowTips : null), IsComboGoal ? null : ShowTips);

    void ShowTips()
    {
        if (isTipped)
            return;
        isTipped = true;
        // Tips are not listed for a combo goal; the picture changes instead and the way back
        // opens.
        if (IsComboGoal)
            CheckChangeNormalGlodIcon();
        else
            CountLine("tip", "tipscount", Tips, () => CountGold(FinalGolds, CheckChangeNormalGlodIcon), null);
    }

    /// <summary>A line pops up and counts; then the gold takes it in.</summary>
    void CountLine(string line, string number, int amount, Action counted, Action? after)
    {
        ShowLine(line, true);
        var label = body.Child($"Frame/combotip/{line}/{number}");
        // Nothing to count, a hurry or a missing counter leads to the final text at once; a
        // negative amount is written as +0. Finish runs on both ways, so the gold and the next
        // line do not depend on the animation.
        if (amount <= 0 || IsHurrying || label?.Get<JumpNumberText>() is not { } jump)
        {
            Write($"{line}/{number}", $"+{Math.Max(0, amount)}");
            Finish();
            return;
        }
        Write($"{line}/{number}", "0");
        Tweens.Steps(body.Child($"Frame/combotip/{line}")!, null, (1.3f, PopUp / animSpeed), (1, PopDown / animSpeed));
        jump.ChangeTargetWithAnim(amount, count => Write($"{line}/{number}", $"+{count}"), Finish);

        void Finish()
        {
            // The gold starts before the next line, so the line after may already raise the gold's
            // target again.
            counted();
            after?.Invoke();
        }
    }

    void ShowLine(string line, bool on)
    {
        if (body.Child($"Frame/combotip/{line}") is { } part)
            part.Shown = on;
    }

    void Write(string path, string text)
    {
        if (body.Child($"Frame/combotip/{path}")?.Get<Label>() is { } label)
            label.Text = text;
    }

    /// <summary>Gold of combos turns into the city's own.</summary>
    void CheckChangeNormalGlodIcon()
    {
        if (IsComboGoal && WinRewardDic.TryGetValue(WinRewardType.EWRT_Gold, out var place))
        {
            var icon = place.RewardTrans;
            // The picture is changed while it is at 0.2 of its size, so the swap is hardly seen;
            // then it grows back to 1.5.
            Tweens.Line(icon).Then(icon.ScaleTo(0.2f, PopUp / animSpeed)).Do(() => Paint(place, CityGold)).Then(icon.ScaleTo(FullSize, PopUp / animSpeed).Ease(Ease.OutBack));
        }
        // Without a combo goal this is the one thing done here; the way back does not wait for the
        // picture.
        ShowBack();
    }

    // The end

    public void ShowGetRewardEnd()
    {
        activityCouldClaim = true;
        // If the gold's chain was faster and the way back is open, the doubling is not started any
        // more.
        if (!showBackBtn)
            CheckShowDoubleCoins();
    }

    void CheckShowDoubleCoins()
    {
        if (rewardList.Contains(WinRewardType.EWRT_Gold))
            Sparkle(WinRewardDic[WinRewardType.EWRT_Gold]);
        // With nothing to double the reveal is over. Otherwise the badge comes after a second, or
        // at once in a hurry.
        if (!IsDoubleGolds || IsComboGoal || !rewardList.Contains(WinRewardType.EWRT_Gold))
            ShowBack();
        else if (IsHurrying)
            IsDoubleGoldShowImg();
        else
            After(1, nameof(IsDoubleGoldShowImg));
    }

    public void IsDoubleGoldShowImg()
    {
        if (WinRewardDic[WinRewardType.EWRT_Gold].RewardTrans.Child("Double") is { } badge)
            badge.Shown = true;
        clips?.Play("DoubleGolds", 1);
        PlayDoubleGolds();
    }

    public void PlayDoubleGolds()
    {
        var place = WinRewardDic[WinRewardType.EWRT_Gold];
        // In a hurry the full amount is set directly, which also starts the combos; else the count
        // goes on from the half.
        if (IsHurrying || place.JumpText is null)
            SetGoldCount(Golds);
        else
            place.JumpText.ChangeTargetWithAnim(Golds / 2, Golds, SetGoldCount);
        SetSpeed(1);
        // Opens the way back after a second, whether or not combos and tips are through; whichever
        // comes first wins.
        After(1, nameof(ShowBack));
    }

    /// <summary>The way back opens, once.</summary>
    public void ShowBack()
    {
        // The double-gold timer, the end of the tips and the end of the prizes can each lead here.
        if (showBackBtn)
            return;
        showBackBtn = true;
        BeginnerGuideManager.Instance?.CheckTutorial(ConfigureTable.TriggerType.FirstComboAnim);
        if (IsHurrying)
            SetClickClose();
        else
            After(0.8, nameof(SetClickClose));
    }

    public void SetClickClose()
    {
        // Close refuses to work until this is set.
        OpenPanelOver = true;
        SetSpeed(1);
        // The tap on the background has nothing left to hurry.
        Child("GameWin")?.Get<Button>()?.Click.Remove(OnBGClick);
        OpenAnimFinishCallback();
        if (back is null)
            return;
        back.Shown = true;
        if (back.Get<Button>() is not { } button)
            return;
        // Removed before it is added, so a repeated call does not leave Close attached twice.
        button.Click.Remove(Close);
        button.Click.Add(Close);
    }
}
