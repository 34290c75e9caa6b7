/*
 * Opens and closes the yacht's task dialog and sets the order in which rows, gifts and bar come to
 * life. Open fills the list and the bar before the slide-in, and OpenAnimFinishCallback then
 * starts the paying or unfolding. Close stops what is pending and slides the girl out, after which
 * ReviveAnimFinishCallback hands over to whatever comes next. TaskInfoItem sets the two IsOpen
 * flags that decide this.
 */
namespace Tobrellan.Game;

/// <summary>Vez and the list of what is to be done on the yacht. It pays for finished tasks and unfolds those that follow.</summary>
public partial class TaskDialog : WinBase
{
    const double GirlSeconds = 0.7;

    public SceneObject DialogBgImg = null!, Content = null!, GirlAnim = null!, Mask = null!, AllDone = null!, Emblem = null!, Hint = null!;
    public ScrollBox ScrollComp = null!;

    Vector2 girlEndPos;

    /// <summary>The skins are offered once this dialog has gone.</summary>
    public bool IsOpenSkinPanel { get; set; }

    /// <summary>Despite its name: something else follows, so the menu stays away.</summary>
    public bool IsOpenHomeMenuPanel { get; set; }

    /// <summary>
    /// One screen width to the left: an end at 100 with a width of 1080 gives a start at -980.
    /// </summary>
    Vector2 girlStartPos => girlEndPos - new Vector2(Screen.Width, 0);

    static YachtTaskManager Tasks => YachtTaskManager.Instance;

    public override void Init()
    {
        base.Init();
        UseLayer(UIManager.EUIRootType.EURT_Medium);
        Object.ToBack();
        // Read before a tween has moved her, since both slides are worked out from it.
        girlEndPos = GirlAnim.Box!.Offset;
        CloseBtn!.Click.Add(Close);
    }

    public override void Open()
    {
        base.Open();
        Object.Shown = GirlAnim.Shown = true;
        HoldTaps(true);
        FalseTouch();
        EnableCloseButton(true);
        Content.Box!.Offset = default;
        UpdateTaskDialogInf();
        BtnEnable();
        UpdateProgressInfo();
        SetProgressSlider(0);

        Tweens.Kill(GirlAnim);
        GirlAnim.Box!.Offset = girlStartPos;
        GirlAnim.OffsetTo(girlEndPos, GirlSeconds).Ease(Ease.OutBack);
        PanelOpening();
        UIManager.ClosePanel("HomeMenuPanel");
        After(0.3, PlayOpenAnimation);
    }

    public override void OpenAnimFinishCallback()
    {
        base.OpenAnimFinishCallback();
        // Pay goes first. When a paid row has left, its callback unfolds the followers, so one
        // call is enough here.
        var isOwed = Tasks.GetTasksFromStatus(Yacht.Task.ETaskStatus.ETS_WaitFinish).Count > 0;
        Handle(isOwed ? Yacht.Task.ETaskStatus.ETS_WaitFinish : Yacht.Task.ETaskStatus.ETS_WaitUsable, 0.3f, 0);
        canShowGiftPs = true;
        ShowGiftStates();
    }

    /// <summary>No button hears anything until the dialog has come, or gone.</summary>
    public static void HoldTaps(bool hold) => TouchEventsManager.SetEventsEnable(TouchEventsType.OpenPanel, nameof(TaskDialog), !hold, true);

    /// <summary>
    /// Gifts follow the close button, so that none can be claimed while a task is being paid.
    /// </summary>
    public void EnableCloseButton(bool isEnable) => CloseBtn!.Enabled = canClickGiftBtn = isEnable;

    public override void Close()
    {
        if (!IsOpened)
            return;
        HoldTaps(true);
        base.Close();
        // A task caught in its wait keeps its status and is taken up at the next opening.
        Stop(nameof(DelayHandleTask));
        curLimitItem?.CloseBoard(true);
        EnableCloseButton(false);
        // IsOpenSkinPanel is cleared here, so a row that wants the skins must set it after calling
        // Close.
        Mask.Shown = IsOpenSkinPanel = canShowGiftPs = false;
        Tweens.Kill(GirlAnim);
        GirlAnim.OffsetTo(girlStartPos, GirlSeconds).Ease(Ease.InBack).OnDone(() =>
        {
            PlayReviveAnimation();
            ShowGiftStates();
            GirlAnim.Shown = false;
        });
    }

    public override void ReviveAnimFinishCallback()
    {
        MultiPanelCtrl.Instance.PanelBeClosed(this, true, IsOpenHomeMenuPanel);
        // Holds for one closing only.
        IsOpenHomeMenuPanel = false;
        HoldTaps(false);
        TrueTouch();
        if (IsOpenSkinPanel)
            UIManager.OpenPanel("HomeItemSkinDialog");
    }
}
