/*
 * Plays the way from the score last seen to the present one. InitData reads both states into last
 * and now, and InitContentPostion picks the path: no movement, a bar within one stage, a bar that
 * fills and starts anew, or the last box's bar. A new stage ends in ShowNewItemUnLockEffect, which
 * moves the padlock and refreshes the rows, so these must exist by then. Seen stores the present
 * score as the last one, so that the same progress is not played twice.
 */
using static Tobrellan.Game.BattlePassActivity;

namespace Tobrellan.Game;

// What was won since the screen was last seen: the bar fills, stages unlock, the list glides on.
public abstract partial class PassScreen
{
    const string UnlockLock = "BattlePassUnlockAnim";

    // From the template
    public SceneObject LV = null!, LV2 = null!;     // the next stage, or the last box
    public Label NextLevel = null!, CurExp = null!;
    public Slider CurExpLoadBar = null!;
    public SceneObject Handle = null!;              // sparks at the bar's end while it moves
    public SceneObject flyItem = null!;
    public SceneObject doubleIcon = null!, tripleIcon = null!;
    public ItemUnlockAnimPanelCtrl ItemUnlockAnimPanelCtrl = null!;

    /// <summary>
    /// Both stay as InitData read them while the animations run, even after the pass has stored a
    /// new last score.
    /// </summary>
    BattlePassPlayBaseInfo now, last;
    bool isShowUnLockEffect;

    /// <summary>
    /// Zero when all stages fit, so that the list's offset never turns positive.
    /// </summary>
    float HiddenWidth => Math.Max(0, Content.Width - ScrollComp.Object.Box!.Width);

    /// <summary>A stage went by without its animation: the box may be due already.</summary>
    void CheckFixUnlockFinalBoxState()
    {
        // Differing levels mean that the unlock animation is still to come, and that one opens the
        // box itself.
        if (Pass.CheckBattlePassFinalBoxState() || !Pass.IsOverFinalLevelScore() || Pass.GetBattlePassLevelAndCurExp(true).nextLevel != Pass.GetBattlePassLevelAndCurExp(false).nextLevel)
            return;
        Pass.UnlockBattlePassFinalBoxState();
        Pass.UpdateLastSumScore();
    }

    void InitData()
    {
        // Nothing moves below a lesson.
        if (TeachesNow)
            Pass.UpdateLastSumScore();
        // Must run before the two states are read, since it can change the last seen score.
        CheckFixUnlockFinalBoxState();
        (last, now) = (Pass.GetBattlePassLevelAndCurExp(true), Pass.GetBattlePassLevelAndCurExp(false));
    }

    public bool CheckNeedShowEnterAni() => now.nextLevel != last.nextLevel || now.curExp != last.curExp;

    /// <summary>
    /// Offsets run from 0 down to -HiddenWidth. With a pitch of 100, 1000 hidden and 30 stages,
    /// index 5 gives -500, and index 28 gives -1000 instead of -2800. A negative index gives 0.
    /// </summary>
    public float GetContentPosxByIndex(int index) => Math.Max(-HiddenWidth, -Pitch * Math.Clamp(index, 0, Math.Max(0, MaxLevel - 2)));

    // The lesson ends with the first stage's gift, however far the player is by then.
    void PlaceAt(int nextLevel) => Content.Offset = new(GetContentPosxByIndex(IsDue(Lesson) ? 0 : nextLevel - 2), Content.Offset.Y);

    Tween Glide(float x, float seconds, Ease ease)
    {
        // Ends an earlier glide, or two would pull at the same offset.
        Tweens.Kill(Content);
        return Tweens.To(Content, static box => box.Offset.X, static (box, at) => box.Offset = box.Offset with { X = at }, x, seconds).Ease(ease);
    }

    void SetContentPosition(bool showEnter)
    {
        if (!showEnter)
        {
            PlaceAt(now.nextLevel);
            ScrollComp.Enabled = true;
            return;
        }
        // Scrolling is enabled at the glide's end, so that a drag does not work against it.
        After(0.7, () => Glide(GetContentPosxByIndex(now.nextLevel - 2), 1, Ease.OutCubic).OnDone(() => ScrollComp.Enabled = true));
    }

    void InitContentPostion()
    {
        if (Pass.CheckBattlePassFinalBoxState())
        {
            InitFinalBoxSlider();
            return;
        }
        if (!CheckNeedShowEnterAni())
        {
            SetContentPosition(showEnter: false);
            Seen();
        }
        else if (last.nextLevel >= now.nextLevel)
        {
            ShowSliderChange(changeLv: false);
        }
        else
        {
            // From a share of 0.6 to one of 0.25 in a later stage, the bar runs from 0.6 to 1,
            // drops to 0 and runs to 0.25. It fills up once, however many stages were gained.
            RunBar(last.Share, 1, last.curMaxExp, () =>
            {
                CurExpLoadBar.Value = 0;
                ShowSliderChange(changeLv: true);
            });
        }
    }

    void ShowSliderChange(bool changeLv)
    {
        // At the last stage the second run of the bar is left out. The score then counts as seen
        // only when ShowFinalRewardUnLockEffect stores it.
        if (now.nextLevel == MaxLevel && changeLv)
        {
            Unlock();
            return;
        }
        // With a new stage the list stays put here, because the unlock effect moves it later.
        if (changeLv)
            CDoTween.Common.DynamicChangeValue(NextLevel, last.nextLevel, now.nextLevel, 0.5f);
        else
            After(0.1, () => SetContentPosition(showEnter: true));
        RunBar(changeLv ? 0 : last.Share, now.Share, now.curMaxExp, () =>
        {
            Seen();
            FreshTreasureAnimation();
            if (changeLv)
                Unlock();
        });
    }

    void Unlock()
    {
        // The bar takes a second, and the screen may have been closed by then.
        if (IsOpened)
            Run(ShowNewItemUnLockEffect(), nameof(ShowNewItemUnLockEffect));
    }

    void Seen()
    {
        ShowProgress(now);
        Pass.UpdateLastSumScore();
    }

    void ShowProgress(BattlePassPlayBaseInfo info)
    {
        var isBoxOpen = Pass.CheckBattlePassFinalBoxState();
        (LV.Shown, LV2.Shown, Handle.Shown, flyItem.Shown) = (!isBoxOpen, isBoxOpen, false, false);
        if (isBoxOpen)
        {
            // Draws the box score last seen, not the present one; RestFinalBoxSlider therefore
            // updates it first.
            ShowBar(Pass.lastFinalBoxScore / (float)Pass.FinalBoxMaxScore, Pass.FinalBoxMaxScore);
            return;
        }
        NextLevel.Text = $"{info.nextLevel}";
        CurExpLoadBar.Value = info.Share;
        CurExp.Text = $"{info.curExp} / {info.curMaxExp}";
    }

    void ShowBar(float share, int full)
    {
        CurExpLoadBar.Value = share;
        // Rounds, because the product can fall just short of the whole number, and a bare cast
        // would then lose a point.
        CurExp.Text = $"{(int)MathF.Round(share * full)} / {full}";
    }

    void RunBar(float from, float to, int full, Action done)
    {
        Handle.Shown = true;
        Pulse(LV.Shown ? LV : LV2);
        VoiceManager.PlayEarnReward(true);
        var shown = -1;
        Tweens.Value(from, to, 1, share =>
        {
            CurExpLoadBar.Value = share;
            // The old number is read before the new one is stored, so the text is rebuilt only
            // when the whole number changes. Starting at -1 lets 0 through as well.
            if (shown == (shown = (int)(share * full)))
                return;
            CurExp.Text = $"{shown} / {full}";
        }).Owner(this).OnDone(() =>
        {
            Handle.Shown = false;
            done();
        });
    }

    static void Pulse(SceneObject badge) => Tweens.Line(badge).Then(badge.ScaleTo(1.2f, 0.5)).Then(badge.ScaleTo(1, 0.5));

    /// <summary>A star flies to the padlock on the rope, the list moves on, and the padlock stands before the next stages.</summary>
    IEnumerator<Wait> ShowNewItemUnLockEffect()
    {
        isShowUnLockEffect = true;
        // Map touches stay off until the same key turns them on at the end; the two calls belong
        // together.
        TouchEventsManager.SetEventsEnable(TouchEventsType.Map, UnlockLock, false, true);
        // Row indexes lie one below nextLevel: 1 means row 0. The clamp keeps both ends inside the
        // list.
        var (from, to) = (rows[Math.Clamp(last.nextLevel - 1, 0, rows.Count - 1)], rows[Math.Clamp(now.nextLevel - 1, 0, rows.Count - 1)]);
        var home = flyItem.LocalPosition;
        flyItem.Shown = true;
        flyItem.MoveTo(from.RightLockImageTrans.Position, 0.3);
        yield return Wait.Seconds(0.3);
        (flyItem.Shown, flyItem.LocalPosition) = (false, home);
        from.ShowHideLock();
        VoiceManager.PlayUnlockBuildSound(true);
        yield return Wait.Seconds(1.3);
        ItemUnlockAnimPanelCtrl.Show();
        yield return Wait.Seconds(0.6);
        SetContentPosition(showEnter: true);
        yield return Wait.Seconds(0.4);
        ItemUnlockAnimPanelCtrl.Hide();
        yield return Wait.Seconds(1.5);
        to.ShowUnLockEfect();
        yield return Wait.Seconds(0.7);
        // Relies on each row's ID being its index. From row 3 to 6, ropes 3 and 4 fill at once,
        // and rope 5 fills over half a second after the loop.
        for (var i = from.ID; i <= to.ID; i++)
        {
            rows[i].RefreshItemState();
            if (i < to.ID - 1)
                rows[i].SetSilderValue(1);
        }
        if (to.ID > 0)
            Tweens.Value(0f, 1f, 0.5, rows[to.ID - 1].SetSilderValue).Owner(this);
        yield return Wait.Seconds(0.5);
        if (now.nextLevel == MaxLevel)
            ShowFinalRewardUnLockEffect();
        isShowUnLockEffect = false;
        TouchEventsManager.SetEventsEnable(TouchEventsType.Map, UnlockLock, true, true);
        FreshTreasureAnimation();
    }

    // The last box

    void ShowFinalRewardUnLockEffect()
    {
        // The box must be unlocked before the slider is reset, since ShowProgress and the box's
        // caption both ask for that state.
        Pass.UnlockBattlePassFinalBoxState();
        Pass.UpdateLastSumScore();
        RestFinalBoxSlider();
        CDoTween.Common.ShowIconDOShake(LV2, null);
        TeachLastBox();
        // Drawn once more, because its padlock goes only when the box is unlocked, and the earlier
        // refresh came before that.
        rows[^1].RefreshItemState();
    }

    /// <summary>After the box was emptied or has just opened.</summary>
    public void RestFinalBoxSlider()
    {
        Pass.UpdateLastFinalBoxScore();
        ShowProgress(now);
        BoxItem.Refresh();
    }

    void InitFinalBoxSlider()
    {
        SetContentPosition(showEnter: false);
        var (before, score, full) = (Pass.lastFinalBoxScore, Pass.GetBattlePassFinalBoxScore(), Pass.FinalBoxMaxScore);
        // Nothing new was won, or the box was emptied since, so there is no rise to play.
        if (before >= score)
            RestFinalBoxSlider();
        else
            RunBar(before / (float)full, score / (float)full, full, RestFinalBoxSlider);
    }
}
