/*
 * Takes the win panel away in fixed steps: the stars fly, the counters open, the lines shrink, the
 * prizes fly, the heroine leaves, and the next screen comes. Close starts it, and each step calls
 * the next through an animation's end callback or directly when there is nothing to animate.
 * BeginCloseAnim lets the sequence start once and also makes the counting still under way jump to
 * its end. GameWinPanelAllDone chooses between the lucky wheel, the anniversary turntable and the
 * city.
 */
using Tobrellan.Game.Anniversary2nd;
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.DmJackpotLuckyWheel;
using Tobrellan.Game.GameAds;

namespace Tobrellan.Game;

// The prizes fly to their counters, the heroine leaves, and the city opens.
public partial class GameWinPanel
{
    /// <summary>
    /// Divided by animSpeed in Shrink: at speed 2 it lasts 0.2 seconds.
    /// </summary>
    const float ShrinkSeconds = 0.4f;

    public override void Close()
    {
        // SetClickClose sets this at the end of the reveal, so the panel cannot be closed while
        // the prizes are still being shown.
        if (!OpenPanelOver)
            return;
        base.Close();
        VoiceManager.PlayGameWin(false);
        PlayReviveAnimation();
        PlayerLevelData.GameWinOrFailReset();
        // A count that was cut short may have left a smaller number on the label.
        WriteGold(FinalGolds);
    }

    public override void PlayReviveAnimation()
    {
        if (BeginCloseAnim)
            return;
        // From here IsHurrying is true, so the gold and the lines are written at their final
        // values instead of counting up.
        BeginCloseAnim = true;
        IsSkipAnim = false;
        OnBGClick();
        // The double-gold badge may still be waiting for its second; it must not appear on a panel
        // that is leaving.
        Cancel(nameof(IsDoubleGoldShowImg));
        if (back is not null)
        {
            // Its running tweens are stopped and its button switched off before it shrinks, so
            // neither works against the shrinking.
            Tweens.Kill(back);
            if (back.Get<Button>() is { } button)
                button.Usable = false;
            Shrink(back);
        }
        Play("GameWinPanelHideStar", StarFlyEnd);
    }

    Tween Shrink(SceneObject thing) => thing.ScaleTo(0, ShrinkSeconds / animSpeed).Ease(Ease.InBack);

    public void StarFlyEnd()
    {
        // The rest runs at normal speed, even when the reveal was hurried.
        SetSpeed(1);
        PlayReviveStepOne();
    }

    void PlayReviveStepOne()
    {
        // Opened here because PlayReviveStepEnd looks it up by name as the place the prizes fly
        // to.
        UIManager.OpenPanel("PlayerInfoPanel", null, null, false, true);
        ShowCounters();
        if (body.Child("Frame/combotip") is { Shown: true } lines)
            Shrink(lines).OnDone(PlayReviveStepEnd);
        else
            PlayReviveStepEnd();
    }

    /// <summary>Only the counters that get something.</summary>
    void ShowCounters()
    {
        if (HiddenTopUI._instance.Live() is not { } bar)
            return;
        // Without tokens the bar works out what to show from the amounts; with tokens the list is
        // put together by hand below.
        if (TokensCount <= 0)
        {
            bar.RewardsHidden(FinalGolds, Diamonds, Ticket, 0, Star);
            return;
        }
        // On an event map, gold, tickets and stars get no counter; diamonds and tokens still do.
        var isEvent = GameModeBase.LevelInfo?.levelType == (int)LevelType.LT_ActivityMap;
        var kinds = new List<HiddenTopUI.HUDType>();
        if (!isEvent && FinalGolds > 0)
            kinds.Add(HiddenTopUI.HUDType.Gold);
        if (Diamonds > 0)
            kinds.Add(HiddenTopUI.HUDType.Diamond);
        if (!isEvent && Ticket > 0)
            kinds.Add(HiddenTopUI.HUDType.Ticket);
        if (!isEvent && Star > 0)
            kinds.Add(HiddenTopUI.HUDType.Star);
        // The counter starts from the amount before this win: with 12 owned and 5 of them just
        // won, it starts at 7.
        bar.ChoseImgIncludeSpecial(new RewardItemInfo(TokensID, PropManager.GetPropCount(TokensID) - TokensCount), [.. kinds]);
    }

    void PlayReviveStepEnd()
    {
        SetSpeed(1);
        var bar = UIManager.GetPanelByName<PlayerInfoPanel>("PlayerInfoPanel");
        // Fixes the order of the start points; kinds without a place are left out, so the list may
        // be shorter than this one.
        WinRewardType[] order = [WinRewardType.EWRT_Gold, WinRewardType.EWRT_Diamond, WinRewardType.EWRT_KeyTickt, WinRewardType.EWRT_Star, WinRewardType.EWRT_Tokens];
        var places = new List<Vector3>();
        foreach (var kind in order)
        {
            if (WinRewardDic.TryGetValue(kind, out var place))
                places.Add(SendOff(place));
        }
        var props = new List<Vector3>();
        // Goes by number, so the keys must run from 0 without gaps. The reveal numbers them in the
        // order of propRewardDic, whose keys are passed along below.
        for (var i = 0; i < WinPropRewardDic.Count; i++)
            props.Add(SendOff(WinPropRewardDic[i]));
        // Without the bar nothing flies, but the frame and the heroine still leave, so the panel
        // comes to its end.
        if (bar.Live() is not null && bar!.GetTargetTransform() is { } targets)
        {
            AnimationHelp.ShowLevelRewardsAnim(bar.Object, targets, places, FinalGolds, Diamonds, Star, 0, Ticket, false, true, TokensID, TokensCount, false);
            AnimationHelp.ShowLevelPropRewardsAnim(bar.Object, props, [.. propRewardDic.Keys], false, true, true);
        }
        if (body.Child("Frame") is { } frame)
            Shrink(frame);
        if (heroine is null)
            GameWinPanelAllDone();
        else
            heroine.MoveLocalTo(mGirlStartPos, 1).OnDone(GameWinPanelAllDone);
    }

    static Vector3 SendOff(RewardItem place)
    {
        var thing = place.RewardTrans;
        if (thing.Shown)
        {
            Tweens.Kill(thing);
            thing.ScaleTo(0.7f, 0.2).OnDone(() => thing.Shown = false);
        }
        // The position is read at once while the picture is still shrinking; scaling does not move
        // it. Hidden pictures give their position too.
        return thing.Position;
    }

    void GameWinPanelAllDone()
    {
        if (heroine is not null)
            heroine.Shown = false;
        body.Shown = false;
        var isEvent = GameModeBase.LevelInfo?.levelType == (int)LevelType.LT_ActivityMap;
        // The wheel comes before the turntable and is not offered on event maps. The turntable
        // also needs an advertisement that is ready; otherwise the city opens after 1.5 seconds.
        if (!isEvent && JackpotLuckyWheelManager.Instance.CheckIfCanDisplayLuckyWheel())
            OpenLuckyWheel();
        else if (Anniversary2ndLogicManager.Instance.CheckTurnTableCanOpen() && AdsManager.IsRewardedAdReady(AdPlacement.RewardedVideoSecondAnniversary))
            UIManager.OpenPanel("Anniversary2ndTurntable");
        else
            Tweens.Call(1.5, ReturnCity);
    }

    /// <summary>The wheel leads back to the city by itself.</summary>
    void OpenLuckyWheel()
    {
        // If the prefab or its controller is missing, the city opens directly, so the player is
        // not left without a screen.
        if (Assets.Load<SceneObject>("Assets/Activity/LuckyWheel")?.Copy(Object.Parent).Get<LuckyWheelCtrl>() is { } wheel)
            wheel.InitLuckyWheel();
        else
            ReturnCity();
    }

    static void ReturnCity() => Global.JumpToLastSelectCity(false);
}
