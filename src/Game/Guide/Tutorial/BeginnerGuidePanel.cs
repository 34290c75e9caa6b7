using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>A step of a lesson on screen: the shade with its light, the hand, and Vez with her words.</summary>
public partial class BeginnerGuidePanel : WinBase
{
    const float Dark = 0.68f;
    const float SecondsBeforeClicks = 0.15f;
    const float SecondsToGlance = 0.5f;   // a player who is clicking away in the kitchen must not click the words away unread
    const string MapMask = "MainCity/BeginnerGuideMask";

    // From the template
    public GuideShade BGMaskImg = null!;
    public Button ClickWinBtn = null!;
    public SceneObject Animations = null!;
    public SceneObject sliderAnim = null!;
    public SceneObject LevelStarAnimPrefab = null!;

    public int CurrentID;
    public bool IsMapCanvas;
    public bool IsAutoClose;
    public bool HasPausedLevel;

    static BeginnerGuideManager Guide => BeginnerGuideManager.Instance;
    static TutorialInfoTable Steps => CDManager.Data<TutorialInfoTable>();
    static SceneObject? MainCameraMask => World.Tagged("MapCanvas")?.Child(MapMask);

    FinishCondition Finish => (FinishCondition)Steps.GetFinishCondition(CurrentID);

    public override void Init()
    {
        IsNeedClickBG = false;
        base.Init();
        Object.SetParent(World.Tagged("UICanvas")?.Child("Top"));
        ClickWinBtn.Click.Add(OnClickWinBtnClick);
        InitInputUI();
    }

    public override void Open()
    {
        if (!IsOpened)
        {
            BGMaskImg.Alpha = 0;
            PlayHideGirlAnim();
        }
        Object.Shown = true;
        base.Open();
        PlayerStatus.PlayerGS = PlayerStatus.EPlayerGameStatus.EPGS_Study;
        RefreshInfo();
    }

    public override void Close()
    {
        base.Close();
        PlayerStatus.PlayerGS = PlayerStatus.EPlayerGameStatus.EPGS_Idle;
        ResetAllGOActive();
        BringOthersBack();
        MainCameraMask?.Shown = false;
        Object.Shown = false;
        ReviveAnimFinishCallback();
    }

    // Every change of scene forgets all listeners.
    public override void OnShow() => MessageManager.Instance.RegisterMessage<bool>("GuideViewPanel", "SetTrigger", SetTrigger);

    public override void OnHide() => MessageManager.Instance.RemoveMessage<bool>("GuideViewPanel", "SetTrigger", SetTrigger);

    public void RefreshInfo()
    {
        ResetAllGOActive();
        CurrentID = Guide.CurrentID;
        Tweens.Kill(BGMaskImg);
        BGMaskImg.FadeTo(Steps.GetMask(CurrentID) == (int)MaskType.Mask ? Dark : 0, 0.25);
        CheckCircleAndHand();
        ShowExtra();
        ShowWords();
        CheckCityMapToUI();
        PauseLevel();

        ClickWinBtn.Usable = Finish == FinishCondition.ClickWin;
        After(ClickWinBtn.Usable ? SecondsToGlance : SecondsBeforeClicks, nameof(ActiveEvents));
        if (Finish == FinishCondition.AutoCloseWin)
            WaitForFood();
    }

    void ShowExtra()
    {
        var action = Steps.GetActionType(CurrentID);
        Animations.Shown = action is TriggerAction.Animation or TriggerAction.Slider;
        LevelStarAnimPrefab.Shown = action == TriggerAction.Animation;
        sliderAnim.Shown = action == TriggerAction.Slider;
        if (Steps.GetDialogueAssetPath(CurrentID).EndsWith("UI", StringComparison.Ordinal))
            AskName();
    }

    // The map has a camera of its own, below the panels: a click reaches it only through them, and there a mask spares the target.
    void CheckCityMapToUI()
    {
        IsMapCanvas = Guide.CurHighLightGo.Live() is { } target && LessonTarget.IsOnMap(target);
        MainCameraMask?.Shown = IsMapCanvas;
        BGMaskImg.TakesTaps = !IsMapCanvas || Finish == FinishCondition.ClickWin;
    }

    void PauseLevel()
    {
        if (Steps.GetPause(CurrentID) != 1 || GameInstance.LevelCurrentStatus != EGameStatus.EGSRunning || GameLogicManager.InScene is not { } level)
            return;
        level.GameLogicPauseClick(true);
        HasPausedLevel = true;
    }

    public void ActiveEvents()
    {
        if (BeginnerGuideManager.IsForceLock)
            Guide.SetEventsEnable(true);
    }

    public void OnClickWinBtnClick()
    {
        if (!BeginnerGuideManager.IsForceLock && !IsAutoClose)
            Guide.ClickWinBtnHandle();
    }

    /// <summary>A machine tells that the player has done what the step asked.</summary>
    public void SetTrigger(bool isDone)
    {
        if (isDone && BeginnerGuideManager.IsTutorialOpening && Finish == FinishCondition.WaitExternalTrigger)
            AutoCloseWin(0);
    }

    public void AutoCloseWin(double seconds)
    {
        IsAutoClose = true;
        After(seconds, nameof(AutoCloseWinEnd));
    }

    public void AutoCloseWinEnd()
    {
        IsAutoClose = false;
        Guide.ClickWinBtnHandle();
    }

    public void SetBGMaskImgColor(Color color) => BGMaskImg.Alpha = color.A;

    /// <summary>The shade stays until the next step, so that nothing flickers, and Vez too if she speaks then: the panel that comes may have a Vez of its own.</summary>
    public void EndStep()
    {
        ResetAllGOActive();
        if (!IsForVez(Steps.GetNextID(CurrentID)))
            PlayHideGirlAnim();
    }

    public void ResetAllGOActive()
    {
        CancelAll();
        IsAutoClose = false;
        PutOutLights();
        TextBG.Object.Shown = Bubble.Shown = UI.Shown = Animations.Shown = false;
    }
}
