/*
 * Plays the way out of the win panel, from the tap on the back button to the city. Close starts
 * PlayReviveAnimation, which shrinks the buttons and plays a clip that ends in StarFlyEnd; then
 * the tally lines shrink and PlayReviveStepEnd sends the prizes off. When the heroine has walked
 * out, GameWinPanelAllDone picks the lucky wheel, the anniversary turntable or the plain return.
 * BeginCloseAnim and hasStarLeft keep a stage from running twice.
 */
using Tobrellan.Game.Anniversary2nd;
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.DmJackpotLuckyWheel;
using Tobrellan.Game.GameAds;

namespace Tobrellan.Game;

// The prizes fly to their counters, the heroine leaves, and the city opens.
public partial class GameWinPanel
{
    const float ShrinkSeconds = 0.4f;

    static readonly WinRewardType[] flightOrder =
        [WinRewardType.EWRT_Gold, WinRewardType.EWRT_Diamond, WinRewardType.EWRT_KeyTickt, WinRewardType.EWRT_Star, WinRewardType.EWRT_Tokens];

    bool hasStarLeft;

    public override void Close()
    {
        // SetClickClose sets this once the reveal is through; a call before that is ignored.
        if (!OpenPanelOver)
            return;
        base.Close();
        VoiceManager.PlayGameWin(false);
        PlayReviveAnimation();
        PlayerLevelData.GameWinOrFailReset();
        // The gold may still be counting when the player taps, so the lines get their final
        // amounts before they shrink.
        SettleTally();
    }

    public override void PlayReviveAnimation()
    {
        if (BeginCloseAnim)
            return;
        BeginCloseAnim = true;
        IsSkipAnim = false;
        OnBGClick();
        Video_Ads.Enabled = Back.Enabled = false;
        // The button may still be growing from ShowBackButton, and two scale tweens would pull
        // against each other.
        Tweens.Kill(Back.Object);
        Back.ScaleTo(1, 0.2).OnDone(() => Shrink(Back.Object));
        if (Video_Ads.Object.Shown)
            Shrink(Video_Ads.Object);
        // The doubling may still be waiting for its delay, and its badge must not pop up on a
        // panel that is leaving.
        Cancel(nameof(IsDoubleGoldShowImg));
        if (MoreThan.Shown)
            Shrink(MoreThan);
        Clips.Play("GameWinPanelHideStar", 1, StarFlyEnd);
    }

    Tween Shrink(SceneObject thing) => thing.ScaleTo(0, ShrinkSeconds / animSpeed).Ease(Ease.InBack);

    public void StarFlyEnd()
    {
        if (hasStarLeft)
            return;
        hasStarLeft = true;
        Clips.Speed = 1;
        PlayReviveStepOne();
    }

    void PlayReviveStepOne()
    {
        if (UIManager.OpenPanel("PlayerInfoPanel") is PlayerInfoPanel bar)
            WindBack(bar);
        ShowCounters();
        // The video line goes first when it is shown; otherwise the frame around the back button
        // takes its turn.
        var first = LineOf(VideoCount).Shown ? LineOf(VideoCount) : Back.Object.Parent!;
        Tweens.Line(this).Then(Shrink(first)).Then(Shrink(LineOf(TipsCount))).Then(Shrink(LineOf(ComboCount))).With(Shrink(LineOf(ServedCount))).Do(PlayReviveStepEnd);
    }

    /// <summary>The counters begin at what the player had before, and run up when the prizes arrive.</summary>
    void WindBack(PlayerInfoPanel bar)
    {
        (PlayerRuntimeData.ChangeGoldsNum, PlayerRuntimeData.ChangeGoldsCity, PlayerRuntimeData.ChangeDiamonsNum) = (FinalGolds, PropIcon.OwnGoldCity, Diamonds + adDiamonds);
        Global.IsJumpGoldNumber = Global.IsJumpDiamondNumber = false;
        // The seen amounts count the prizes as already added: with 1200 seen and 200 won, the
        // counter starts at 1000. The floor of 0 keeps a smaller seen amount from showing as
        // negative.
        bar.SetGoldsTxt(Math.Max(0, PlayerInfoPanel.SeenGolds - FinalGolds));
        bar.SetDiamondsTxt(Math.Max(0, PlayerInfoPanel.SeenDiamonds - Diamonds - adDiamonds));
        bar.SetStarTxt(Math.Max(0, PlayerRuntimeData.PlayerGetTotalStars() - Star));
    }

    /// <summary>Only the counters that get something.</summary>
    void ShowCounters()
    {
        if (HiddenTopUI._instance.Live() is not { } bar)
            return;
        // When only the VIP pass brings diamonds, the 1 stands for "more than none", so that the
        // diamond counter appears.
        var diamonds = Diamonds < 1 && VipHaveDiamond() ? 1 : Diamonds;
        if (TokensCount <= 0)
        {
            bar.RewardsHidden(FinalGolds, diamonds, Ticket, 0, Star);
            return;
        }
        (HiddenTopUI.HUDType Kind, int Amount)[] counters = Kind == LevelType.LT_ActivityMap
            ? [(HiddenTopUI.HUDType.Diamond, diamonds)]
            : [(HiddenTopUI.HUDType.Gold, FinalGolds), (HiddenTopUI.HUDType.Diamond, diamonds), (HiddenTopUI.HUDType.Ticket, Ticket), (HiddenTopUI.HUDType.Star, Star)];
        // The token counter starts at what was owned before: 50 owned and 20 won gives 30. Its
        // kind is added without a test, because TokensCount is above 0 here.
        bar.ChoseImgIncludeSpecial(
            new RewardItemInfo(TokensID, Math.Max(0, PropManager.GetPropCount(TokensID) - TokensCount)),
            [.. counters.Where(counter => counter.Amount > 0).Select(counter => counter.Kind), HiddenTopUI.HUDType.Multifarious]);
    }

    void PlayReviveStepEnd()
    {
        Clips.Speed = 1;
        // This has to come before the flights, as a claim also raises the number of diamonds that
        // the counter runs up by.
        OnVipClaimClick();
        // Building these two lists also makes the pictures vanish, because SendOff does both; that
        // happens even when there is no info bar to fly to. Kinds without a place in WinRewardDic
        // are left out, so the list can be shorter than flightOrder.
        List<Vector3> places = [.. flightOrder.Where(WinRewardDic.ContainsKey).Select(kind => SendOff(WinRewardDic[kind]))];
        List<Vector3> props = [.. WinPropRewardDic.Values.Select(SendOff)];
        if (UIManager.GetPanelByName<PlayerInfoPanel>("PlayerInfoPanel") is { } bar && bar.GetTargetTransform() is { } targets)
        {
            AnimationHelp.ShowLevelRewardsAnim(bar.Object, targets, places, FinalGolds, Diamonds, Star, 0, Ticket, false, true, TokensID, TokensCount, false);
            AnimationHelp.ShowLevelPropRewardsAnim(bar.Object, props, [.. propRewardDic.Keys], false, true, true);
        }
        if (TokensCount > 0)
            After(1, static () => Global.BeginJumpNum(RewardType.Multifarious));   // this counter does not start by itself
        Frame.Get<Fader>()!.FadeTo(0, 0.4).Delay(0.3);
        Heroine.MoveLocalTo(mGirlStartPos, 1).Ease(Ease.InQuad).OnDone(GameWinPanelAllDone);
        tagPointMove?.Kill();
        tagPointMove = tagPointTrans.OffsetYTo(2000, 1).Ease(Ease.OutBack).Delay(0.2);
        luckyWheelHintIconCtrl.Live()?.GameWinPanelHideUI();
    }

    /// <summary>
    /// Returns where the flight starts, read before the picture begins to shrink. A hidden place
    /// still gives its position, so the list keeps one entry for each place.
    /// </summary>
    static Vector3 SendOff(RewardItem place)
    {
        var thing = place.RewardTrans;
        var start = place.RewardImg.Object.Position;
        if (thing.Shown)
        {
            Tweens.Kill(thing);
            thing.ScaleTo(0.7f, 0.2).OnDone(() => Vanish(thing));
        }
        return start;
    }

    // One by one, they would close ranks in their row.
    static void Vanish(SceneObject place) => place.Parent!.Shown = place.Shown = false;

    void GameWinPanelAllDone()
    {
        Heroine.Shown = Body.Shown = false;
        TellPiggyBank("Hide");
        // The turntable needs both its own permission and a ready ad, and its panel must really
        // open. If any of these fails, WaitForCounters takes over, so the player is not left on an
        // empty panel.
        if (JackpotLuckyWheelManager.CheckIfCanDisplayLuckyWheel() && Kind != LevelType.LT_ActivityMap)
            OpenLuckyWheel();
        else if (!Anniversary2ndLogicManager.Instance.CheckTurnTableCanOpen() || !AdsManager.IsRewardedAdReady(AdPlacement.RewardedVideoSecondAnniversary)
            || UIManager.OpenPanel("Anniversary2ndTurntable") is null)
            WaitForCounters();
    }

    /// <summary>They run up meanwhile. Who does not care taps on.</summary>
    void WaitForCounters()
    {
        After(1.5, nameof(ReturnCity));
        WholePanel.Click.Add(ReturnCity);
    }

    /// <summary>The wheel leads back to the city by itself.</summary>
    void OpenLuckyWheel()
    {
        if (EventWidget.Make<LuckyWheelCtrl>("Assets/Activity/LuckyWheel", Object.Parent!) is { } wheel)
            wheel.InitLuckyWheel();
        else
            ReturnCity();
    }

    public void ReturnCity()
    {
        // The timer and the tap both lead here. Whichever comes first calls off the other, so that
        // the jump happens once.
        Cancel(nameof(ReturnCity));
        WholePanel.Click.Clear();
        Global.JumpToLastSelectCity(false);
    }
}
