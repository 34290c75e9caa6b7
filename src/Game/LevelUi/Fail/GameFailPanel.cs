/*
 * Shows the lost level's panel, brings the heroine in from the left and takes both away again on
 * the way to the city. Init finds the parts and wires the buttons; Open places the heroine outside
 * and starts a chain of tweens that runs through Arrived to OpenAnimFinishCallback. Close starts
 * the opposite chain, through PlayReviveAnimation and Leave, and the city opens at its end.
 * IsOpened guards both chains, as the panel may be closed while it is still coming in.
 * sIsSelectLevelUIOpened is true from Open until Close or destruction.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>After a lost level: what it asks for once more, with the way back in and the way home.</summary>
public partial class GameFailPanel : WinBase
{
    const float Enters = 0.3f, Leaves = 0.6f;

    // From the template
    public LevelSelectFillInfo LevelSelectFillinfo = null!;

    public SceneObject GirlRoot = null!;
    public SceneObject GirlAnim = null!;
    public SceneObject mHeartBroken = null!;
    public Vector3 mManFinishedPosition, mManStartPos;
    public LevelInfo? CurLevelInfo;

    public override void Init()
    {
        base.Init();
        Object.SetParent(World.Tagged("UICanvas")?.Child("Bottom"));
        mBaseBg!.Get<Button>()!.Click.Add(DelayCloseLimitItem);
        GirlRoot = LevelSelectFillinfo.Child("VezAndTip/Fail")!;
        GirlAnim = GirlRoot.Child("GirlAnim")!;
        mHeartBroken = GirlAnim.Child("HeartBroken")!;
        // A challenge level is replaced by the activity's current one. This stands ahead of
        // LevelSelectFillinfo.Init, so whatever is read from PlayerRuntimeData.LevelInfo there is
        // already the challenge's.
        if (GameModeBase.LevelInfo?.levelType == (int)LevelType.LT_Challenge && RestaurantChallengeActivity.Instance.GetCurrentLevelInfo() is { } challenge)
        {
            PlayerRuntimeData.LevelInfo = CurLevelInfo = challenge;
            Log.Info($"The challenge plays level {challenge.lvl} again");
        }
        LevelSelectFillinfo.Init(true, this);
        // Read while she still stands where the template put her; Open then moves her away, and
        // the entrance brings her back to this point.
        mManFinishedPosition = GirlAnim.LocalPosition;
        CloseBtn = LevelSelectFillinfo.GetCloseBtn();
        CloseBtn?.Click.Add(OnClickExit);
        InitAds();
    }

    public override void Open()
    {
        base.Open();
        PlayerRuntimeData.sIsSelectLevelUIOpened = true;
        (GirlRoot.Shown, mHeartBroken.Shown) = (true, false);
        GirlAnim.LocalPosition = mManStartPos = Wings.LeftOf(mManFinishedPosition);
        PlayOpenAnimation();
        CheckComboFailTutorial();
        VoiceManager.PlayGameSceneBgGradualoff(1.5f);
    }

    public override void PlayOpenAnimation()
    {
        Object.Shown = true;
        PanelOpening();
        LowerAdLabel();
        BgFadeIn(Enters);
        mPanelImg!.FadeTo(0.87f, 0.2);
        VoiceManager.PlayGameLoss(true);
        // The frame takes 0.3 seconds and the heroine's slide one more, so Arrived runs about 1.3
        // seconds after Open.
        mBaseBg!.ScaleTo(1, Enters).Ease(Ease.OutBack).OnDone(() =>
        {
            OpenPanelOver = true;
            // If the panel was closed during the first 0.3 seconds, she must not start inwards
            // against the slide that takes her out.
            if (IsOpened)
                GirlAnim.MoveLocalTo(mManFinishedPosition, 1).OnDone(Arrived);
        });
    }

    void Arrived()
    {
        // The tip is for normal levels, and it gives way to the tutorial, which would cover the
        // same panel.
        if (GameModeBase.LevelInfo?.levelType == (int)LevelType.LT_Normal && LevelSelectFillinfo.NeedShowTip && gameFailPanelTutorial is null)
        {
            var tip = GirlRoot.Child("Tip")!;
            tip.Shown = true;
            tip.Get<LimitItemAni>()!.ShowBtnAni();
        }
        GirlAnim.Get<VezAnimCtrl>()!.PlayVezAnim("shibai_xunhuan", true);
        mHeartBroken.Shown = !PropManager.IsUseSuperHeart;
        if (IsNeedClickBG)
            SetBasetBtnInteractable();
        OpenAnimFinishCallback();
    }

    public override void OpenAnimFinishCallback()
    {
        base.OpenAnimFinishCallback();
        HiddenTopUI._instance.Live()?.ActiveEventSystem();   // no counter moves, and the player may be about to tap
        LevelSelectFillinfo.ResponsePanelOpenAnimFinish();
        // The hint goes after four seconds, or sooner by a tap on the background, which calls the
        // same method.
        After(4, nameof(DelayCloseLimitItem));
    }

    public void DelayCloseLimitItem()
    {
        // Found by name in the whole scene; having none is fine, so both callers may come in turn.
        if (World.Find("LimitItem") is { } hint)
            hint.Shown = false;
    }

    public void OnClickExit()
    {
        // With a second finger down the tap is ignored. Unlike ReturnBtnClick, this way out also
        // clears the debug activity.
        if (Touches.All.Count > 1)
            return;
        VoiceManager.PlayTouch(true);
        PlayerRuntimeData.DebugActivityType = 0;
        PlayerRuntimeData.DebugActivityEnable = false;
        Close();
    }

    public void ReturnBtnClick()
    {
        VoiceManager.PlayTouch(true);
        Close();
    }

    public override void OnBackKey()
    {
        // While the overlay is visible the back key does nothing, so the steps cannot be left
        // halfway by it.
        if (gameFailPanelTutorial is not { Shown: true })
            base.OnBackKey();
    }

    public override void Close()
    {
        // A panel that is not open has nothing to reset and no animation to play.
        if (!IsOpened)
            return;
        base.Close();
        PlayerRuntimeData.sIsSelectLevelUIOpened = false;
        PlayerLevelData.GameWinOrFailReset();
        VoiceManager.PlayGameLoss(false);
        PlayReviveAnimation();
    }

    // Playing again takes it along with the scene.
    public override void OnDestroy()
    {
        base.OnDestroy();
        // When Close has not run, the flag would otherwise stay true after the panel is gone.
        if (IsOpened)
            PlayerRuntimeData.sIsSelectLevelUIOpened = false;
    }

    public override void PlayReviveAnimation()
    {
        // Taps are refused from the first moment of leaving, since the panel stays visible for
        // about 1.2 seconds more.
        bgCanvasGroup!.TakesTaps = false;
        RaiseAdLabel();
        GirlRoot.Child("Tip")!.Shown = false;
        // Stops an unfinished entrance, which would pull her the other way during the slide out.
        Tweens.Kill(GirlAnim);
        GirlAnim.MoveLocalTo(mManStartPos, Leaves).Ease(Ease.InQuad).OnDone(Leave);
    }

    void Leave()
    {
        GirlAnim.Shown = false;
        BgFadeOut(Leaves);
        // The city is asked for once the frame has shrunk to nothing; the panel itself is hidden
        // last, when the callbacks are through.
        mBaseBg!.ScaleTo(0, Leaves).Ease(Ease.InBack).OnDone(() =>
        {
            Global.JumpToLastSelectCity(false);
            MultiPanelCtrl.Instance.PanelBeOpened(this);   // it may have been left before the heroine was in
            ReviveAnimFinishCallback();
            Object.Shown = false;
        });
    }
}
