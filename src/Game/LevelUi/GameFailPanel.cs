/*
 * Shows the panel after a lost level and leads back to the city when it is closed. Init looks the
 * parts up by path and keeps null for those it does not find; many steps check for that and go on
 * without the part. Open runs into PlayOpenAnimation, then Arrived, then OpenAnimFinishCallback;
 * Close runs into PlayReviveAnimation, then Leave, then the jump to the city. Init must come
 * before Open, because it records where the heroine comes to rest.
 */
namespace Tobrellan.Game;

/// <summary>After a lost level: what it asks for once more, with the way back in and the way home.</summary>
public partial class GameFailPanel : WinBase
{
    const float Enters = 0.3f, Leaves = 0.6f;

    public LevelSelectFillInfo? LevelSelectFillinfo;
    public SceneObject? GirlAnim;
    public SceneObject? mHeartBroken;
    public Vector3 mManFinishedPosition, mManStartPos;

    public override void Init()
    {
        base.Init();
        Object.SetParent(World.Tagged("UICanvas")?.Child("Bottom"));
        Child("BG")?.Get<Button>()?.Click.Add(DelayCloseLimitItem);
        // Without this part there is no close button either, as CloseBtn is taken from it below.
        LevelSelectFillinfo = Child("BG/LevelSelectInfo")?.Get<LevelSelectFillInfo>();
        LevelSelectFillinfo?.Init(true, this);
        GirlAnim = Child("GirlAnim");
        mHeartBroken = GirlAnim?.Child("HeartBroken");
        // Her place in the prefab is where the entrance ends; it has to be read before Open moves
        // her.
        mManFinishedPosition = GirlAnim?.LocalPosition ?? default;
        CloseBtn = LevelSelectFillinfo?.GetCloseBtn();
        CloseBtn?.Click.Add(OnClickExit);
    }

    public override void Open()
    {
        base.Open();
        PlayerRuntimeData.sIsSelectLevelUIOpened = true;
        if (mHeartBroken is not null)
            mHeartBroken.Shown = false;
        // She starts one screen width to the left of her place: resting at X 200 on a screen 1080
        // wide, she starts at -880. The same point is kept for the way out.
        if (GirlAnim is not null)
            GirlAnim.LocalPosition = mManStartPos = mManFinishedPosition with { X = mManFinishedPosition.X - Screen.Width };
        PlayOpenAnimation();
        CheckComboFailTutorial();
        VoiceManager.PlayGameSceneBgGradualoff(1.5f);
    }

    public override void PlayOpenAnimation()
    {
        Object.Shown = true;
        PanelOpening();
        BgFadeIn(Enters);
        mPanelImg.Live()?.FadeTo(0.87f, 0.2);
        VoiceManager.PlayGameLoss(true);
        mBaseBg?.ScaleTo(1, Enters).Ease(Ease.OutBack).OnDone(() =>
        {
            // Set when the frame has reached full size, one second before the heroine has arrived.
            OpenPanelOver = true;
            // With no heroine there is no slide to wait for, so the end of the opening is called
            // directly.
            if (GirlAnim is null)
                Arrived();
            else
                GirlAnim.MoveLocalTo(mManFinishedPosition, 1).OnDone(Arrived);
        });
    }

    void Arrived()
    {
        GirlAnim?.Child("Rig")?.Get<Rig>()?.Play("shibai_xunhuan", 0);
        // The broken heart is left out while a super heart is in use.
        if (mHeartBroken is not null)
            mHeartBroken.Shown = !PropManager.IsUseSuperHeart;
        if (IsNeedClickBG)
            SetBasetBtnInteractable();
        OpenAnimFinishCallback();
    }

    public override void OpenAnimFinishCallback()
    {
        base.OpenAnimFinishCallback();
        LevelSelectFillinfo?.ResponsePanelOpenAnimFinish();
        // Counted from the end of the entrance, so the hint stays for four seconds after she has
        // arrived, unless the background is tapped first.
        After(4, nameof(DelayCloseLimitItem));
    }

    public void DelayCloseLimitItem()
    {
        // Looks through the scene by name and does nothing when there is no such hint.
        if (World.Find("LimitItem") is { } hint)
            hint.Shown = false;
    }

    public void OnClickExit()
    {
        // Ignores the tap while more than one finger is on the screen.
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

    public override void Close()
    {
        // Keeps the reset and the leaving animation from being started on a panel that is not
        // open.
        if (!IsOpened)
            return;
        base.Close();
        PlayerLevelData.GameWinOrFailReset();
        VoiceManager.PlayGameLoss(false);
        PlayReviveAnimation();
    }

    public override void PlayReviveAnimation()
    {
        // Without her the frame starts to shrink at once, so leaving takes 0.6 seconds instead of
        // 1.2.
        if (GirlAnim is null)
            Leave();
        else
            GirlAnim.MoveLocalTo(mManStartPos, Leaves).OnDone(Leave);
    }

    void Leave()
    {
        if (GirlAnim is not null)
            GirlAnim.Shown = false;
        BgFadeOut(Leaves);
        mPanelImg.Live()?.FadeTo(0, Leaves);
        // The jump waits for the end of the shrinking; the panel is hidden before it, and the
        // leaving callback comes last.
        mBaseBg?.ScaleTo(0, Leaves).Ease(Ease.InBack).OnDone(() =>
        {
            Object.Shown = false;
            Global.JumpToLastSelectCity(false);
            ReviveAnimFinishCallback();
        });
    }

    // Boosters for an advertisement, and a free one after two lost combo levels
    [Pending] public void OnAdsBtnClick(List<AdvertisingData.RewardInfo> rewards) { }
    [Pending] public void OnRewardedAdCompleted(List<AdvertisingData.RewardInfo> rewards) { }
    [Pending] public void OnRewardedAdSkipped(List<AdvertisingData.RewardInfo> rewards) { }
    [Pending] public void CheckComboFailTutorial() { }
}
