/*
 * Reveals the prizes as a chain of callbacks. OpenAnimEnd begins with the boosters, if there are
 * any, and goes on to the diamonds; each kind then calls ShowGetRewardCallBack, which finds the
 * next one in rewardList and its method in ShowGetRewardDic. ShowGetRewardEnd leads on to the
 * doubling of the gold or straight to ShowBack, and SetClickClose lets the player leave. The gold
 * tally runs beside this chain and ends in ShowBack too, so showBackBtn lets only the first
 * arrival through.
 */
using Tobrellan.Game.ConfigureTable;
using Action = System.Action;

namespace Tobrellan.Game;

// One kind of prize after the other pops up and counts; then the way back opens.
public partial class GameWinPanel
{
    /// <summary>
    /// The scale at which a prize comes to rest, after a peak of 2 or more.
    /// </summary>
    const float FullSize = 1.5f;
    /// <summary>
    /// Seconds at normal speed; they are divided by animSpeed where they are used.
    /// </summary>
    const float PopUp = 0.2f, PopDown = 0.1f;

    public bool _isShowPropRewardPanel;

    bool isRevealing;

    public void OpenAnimEnd()
    {
        if (isRevealing)
            return;
        isRevealing = true;
        if (WinPropRewardDic.Count == 0)
            ShowGetDiamond();
        else
            GetAndAddGetPropRewardFucDic();
    }

    // Boosters have a page of their own, before the others.

    void GetAndAddGetPropRewardFucDic()
    {
        _isShowPropRewardPanel = true;
        (RewardArea.Shown, PropRewardArea.Shown) = (false, true);
        var index = 0;
        foreach (var count in propRewardDic.Values)
            ShowGetProp(index++, count);
        // With three boosters the last starts after 0.3 * 2 = 0.6 seconds at speed 1, so the page
        // turns after 1.6. The extra second does not shrink with animSpeed.
        After(GetPropShowDelayTime(index - 1) + 1, SwitchRewardArea);
    }

    /// <summary>
    /// Each booster starts when the one before it has settled. The floor of 0 covers an index of
    /// -1, which an empty list would give.
    /// </summary>
    public float GetPropShowDelayTime(int index) => (PopUp + PopDown) / animSpeed * Math.Max(index, 0);

    void ShowGetProp(int index, int count)
    {
        var place = WinPropRewardDic[index];
        place.RewardText.Text = "0";
        After(GetPropShowDelayTime(index), () => Pop(place, 2, () =>
        {
            Sparkle(place);
            place.RewardText.Text = $"{count}";
            // Only the last booster asks for the guide, when all of them are in view.
            if (index == WinPropRewardDic.Count - 1)
                CheckGameWinPanelShowRewardBeginner();
        }));
    }

    void SwitchRewardArea()
    {
        // The flag is cleared on the first pass, so a second call cannot start the diamonds again.
        if (!_isShowPropRewardPanel)
            return;
        _isShowPropRewardPanel = false;
        // If boosters are the only prizes, their page stays in view. The chain still runs on
        // through ShowGetDiamond, since that is how the end is reached.
        if (rewardList.Count > 0)
            (RewardArea.Shown, PropRewardArea.Shown) = (true, false);
        ShowGetDiamond();
    }

    // The kinds

    void Pop(RewardItem place, float peak, Action done, Action? atPeak = null)
    {
        // Grows to the peak, runs atPeak there, settles at FullSize and only then runs done, which
        // carries the chain on.
        var thing = place.RewardTrans;
        thing.ScaleTo(peak, PopUp / animSpeed).OnDone(() =>
        {
            atPeak?.Invoke();
            thing.ScaleTo(FullSize, PopDown / animSpeed).OnDone(done);
        });
    }

    static void Sparkle(RewardItem place) => place.RewardTrans.Child("ItemPs")!.Shown = true;

    /// <summary>
    /// A kind can have a place without being among this win's prizes, so both are checked. Use
    /// place only when the answer is true.
    /// </summary>
    bool IsShown(WinRewardType kind, out RewardItem place) => WinRewardDic.TryGetValue(kind, out place) && rewardList.Contains(kind);

    void Write(WinRewardType kind, int count)
    {
        if (WinRewardDic.TryGetValue(kind, out var place))
            place.RewardText.Text = $"{count}";
    }

    void SetDiamondCount(int count) => Write(WinRewardType.EWRT_Diamond, count);
    void SetKeyOrStarCount(int count) => Write(WinRewardType.EWRT_KeyTickt, count);
    void SetTokensCount(int count) => Write(WinRewardType.EWRT_Tokens, count);

    void ShowGetRewardCallBack(WinRewardType kind)
    {
        // A kind that is not in the list has index -1, so next is 0 and the chain starts at the
        // first prize. ShowGetDiamond relies on this when no diamonds were won.
        var next = rewardList.IndexOf(kind) + 1;
        if (next < rewardList.Count)
            ShowGetRewardDic[rewardList[next]]();
        // ShowGetTokens never calls back here, so the end is reached as the tokens start, without
        // waiting for them.
        if (next >= rewardList.Count || rewardList[next] == WinRewardType.EWRT_Tokens)
            ShowGetRewardEnd();
    }

    /// <summary>What a hard level adds is told apart from its second star on.</summary>
    int DiamondBonus => GameModeBase.LevelInfo?.subLvl > 1 ? Math.Clamp(curLevelDiff, 0, Diamonds) : 0;

    void ShowGetDiamond()
    {
        // Without diamonds on show there is no count to wait for, so the piggy bank is fed here
        // and the chain moves on.
        if (Diamonds < 1 || !IsShown(WinRewardType.EWRT_Diamond, out var place))
        {
            ActivityForPiggyBankRefresh();
            ShowGetRewardCallBack(WinRewardType.EWRT_Diamond);
            return;
        }
        SetDiamondCount(0);
        Pop(place, 2, () =>
        {
            Sparkle(place);
            // Stops short of the bonus: of 5 diamonds with a bonus of 2 it counts to 3, and
            // ShowDoubleDimandPs then shows +2 and writes 5. The next prize does not wait for this
            // count.
            place.JumpText.ChangeTargetWithAnim(Diamonds - DiamondBonus, SetDiamondCount, ShowDoubleDimandPs);
            ShowGetRewardCallBack(WinRewardType.EWRT_Diamond);
        }, Kind == LevelType.LT_Tournament && Diamonds == 1 ? ShowVideoBtn : null);
    }

    /// <summary>The bonus pops up beside the number and melts into it.</summary>
    void ShowDoubleDimandPs()
    {
        ActivityForPiggyBankRefresh();
        if (DiamondBonus == 0)
            return;
        var place = WinRewardDic[WinRewardType.EWRT_Diamond];
        var badge = place.RewardTrans.Child("DB")!;
        var (added, seal, number) = (badge.Child("AddTxt")!, badge.Child("Seal")!, place.RewardText.Object);
        added.Get<Label>()!.Text = seal.GetBelow<Label>(true)!.Text = $"+{DiamondBonus}";
        added.LocalScale = seal.LocalScale = Vector3.Zero;
        badge.Shown = true;
        Tweens.Line(added).Wait(0.2).Then(added.ScaleTo(1.1f, 0.2)).Then(added.ScaleTo(0.9f, 0.1)).Then(added.ScaleTo(1, 0.1)).Do(() =>
        {
            added.Get<Label>()!.FadeTo(0, 0.3);
            added.ScaleTo(0, 0.8);
            seal.ScaleTo(1, 0.3).Ease(Ease.OutBack);
            // The full sum replaces the smaller number at its largest size, and then the number
            // settles.
            number.ScaleTo(1.6f, 0.3).OnDone(() =>
            {
                SetDiamondCount(Diamonds);
                Tweens.Steps(number, null, (0.8f, 0.1f), (1, 0.1f));
            });
        });
    }

    void ShowGetGold()
    {
        var place = WinRewardDic[WinRewardType.EWRT_Gold];
        SetGoldCount(0);
        Pop(place, 2, () =>
        {
            ShowVideoBtn();
            // Golds already includes the doubling, so a doubled 400 counts to 200 first and
            // PlayDoubleGolds does the rest. If Golds is 0, the SetGoldCount(0) above has already
            // started the tally, and counting again would disturb it.
            if (!isTallying)
                place.JumpText.ChangeTargetWithAnim(IsGoldDoubled ? Golds / 2 : Golds, SetGoldCount);
            ShowGetRewardCallBack(WinRewardType.EWRT_Gold);
        });
    }

    void ShowStar()
    {
        var place = WinRewardDic[WinRewardType.EWRT_Star];
        Pop(place, 2, () =>
        {
            Sparkle(place);
            ShowGetRewardCallBack(WinRewardType.EWRT_Star);
        });
    }

    void ShowKeyOrTicket()
    {
        var place = WinRewardDic[WinRewardType.EWRT_KeyTickt];
        // A player in a hurry gets the picture at its final size without the pop, and the chain
        // goes on at once.
        if (IsHurrying)
        {
            place.RewardTrans.LocalScale = new(FullSize);
            Arrived();
            return;
        }
        SetKeyOrStarCount(0);
        Pop(place, 2.3f, Arrived);

        void Arrived()
        {
            Sparkle(place);
            SetKeyOrStarCount(Ticket >= 1 ? Ticket : Key);   // the same kind as the picture
            ShowGetRewardCallBack(WinRewardType.EWRT_KeyTickt);
        }
    }

    void ShowGetTokens()
    {
        var place = WinRewardDic[WinRewardType.EWRT_Tokens];
        SetTokensCount(0);
        Pop(place, 2, () =>
        {
            Sparkle(place);
            place.JumpText.ChangeTargetWithAnim(TokensCount, SetTokensCount);
            // With boosters in the win, the last of them has this task instead.
            if (propRewardDic.Count == 0)
                CheckGameWinPanelShowRewardBeginner();
        });
    }

    void CheckGameWinPanelShowRewardBeginner()
    {
        if (Kind == LevelType.LT_Normal && TokensID == FestivalActivityData.Instance.GetActivityCurrency(1) && IsShown(WinRewardType.EWRT_Tokens, out var place))
            BeginnerGuideManager.Instance.CheckTutorial(TriggerType.GameWinPanelShowReward, null, place.RewardTrans);
    }

    // The end

    public void ShowGetRewardEnd()
    {
        // From here on OnVipClaimClick may pay out; before this it returns without doing anything.
        activityCouldClaim = true;
        if (IsShown(WinRewardType.EWRT_Gold, out var gold))
            Sparkle(gold);
        if (!showBackBtn)
            CheckShowDoubleCoins();
    }

    /// <summary>The way back opens, once.</summary>
    public void ShowBack()
    {
        if (showBackBtn)
            return;
        showBackBtn = true;
        BeginnerGuideManager.Instance.CheckTutorial(TriggerType.FirstComboAnim);
        if (IsHurrying)
            SetClickClose();
        else
            After(0.8, SetClickClose);
    }

    public void SetClickClose()
    {
        // Opens the gate in Close, so it has to be set before the back button can be tapped.
        OpenPanelOver = true;
        Clips.Speed = 1;
        WholePanel.Click.Remove(OnBGClick);
        OpenAnimFinishCallback();
        if (DuvedeDevivDataMgr.Instance.CheckActiveState())
            DuvedeDevivForGameWinInit(ShowBackButton);
        else
            ShowBackButton();
    }

    void ShowBackButton()
    {
        Back.Object.Shown = true;
        Back.Object.LocalScale = Vector3.Zero;
        Back.ScaleTo(1, 0.25).Ease(Ease.OutBack);
        // Cleared first, so that a second call leaves one Close on the button and not two.
        Back.Click.Clear();
        Back.Click.Add(Close);
    }
}
