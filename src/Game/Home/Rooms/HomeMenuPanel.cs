/*
 * Runs the two columns of buttons beside the yacht. Init registers the buttons that belong to
 * features, Open refreshes the notices and slides the columns in, and Close slides them out while
 * the panel itself stays shown. ShipIsTop decides which opening slide is used. Between Open and
 * Close a loop can keep the shop bubble up to date, and a new task waits in mShowableNewTask until
 * the left column has arrived.
 */
using Tobrellan.Game.ConfigureTable;
using static Tobrellan.Game.CommonDefine.Common;

namespace Tobrellan.Game;

/// <summary>The buttons at both sides of the yacht. It never closes: it only slides out of the way.</summary>
public partial class HomeMenuPanel : WinBase
{
    /// <summary>
    /// How far a column moves sideways to be out of the way: left to -400, right to 400.
    /// </summary>
    const float Away = 400;
    const int MiniGames = 6, SlotMachine = 7;   // features
    const int LastAnnouncedTask = 4001999, FirstItem = 7000001;

    public SceneObject LeftSideBarPanel = null!, RightPanel = null!, tigerTaskBtn = null!, tigerTaskFreeObj = null!;
    public SceneObject _shopBubbleGO = null!, mNewTaskShowItem = null!, mLevelNotice = null!, mMiniNotice = null!;
    public Button ExitHomeBtn = null!, HomeTaskBtn = null!, mMiniGameBtn = null!, ShopBtn = null!;
    public Image mNewTaskIcon = null!;
    public int mShowableNewTask;

    /// <summary>
    /// No finger at all passes too, so going back by key works.
    /// </summary>
    static bool IsOneFinger => Touches.All.Count <= 1;
    static HomeSceneManager? Home => HomeSceneManager.instance.Live();

    public override void Init()
    {
        base.Init();
        UseLayer(UIManager.EUIRootType.EURT_Medium);
        SetShipIsTop(false);
        // Cleared first, so that buttons of an earlier panel do not stay registered beside these.
        UnOpenFuncManager.ClearFunc(EPanelType.HomeMenuPanel);
        UnOpenFuncManager.AddFunc(EPanelType.HomeMenuPanel, mMiniGameBtn.Object, MiniGames);
        UnOpenFuncManager.AddFunc(EPanelType.HomeMenuPanel, tigerTaskBtn, SlotMachine);
        RefreshBtnState();
        RefreshTierBtn();
        After(3, CheckTigerTaskFreeState);
    }

    void RefreshBtnState()
    {
        foreach (var (id, button) in UnOpenFuncManager.GetFunc(EPanelType.HomeMenuPanel))
        {
            // A normal feature is recorded as open, one with FuncLock keeps its button as it is,
            // and in other states the button is hidden.
            var state = UnOpenFuncManager.IsUnlock(id, PlayerRuntimeData.CanSelectWorld(), PlayerRuntimeData.PlayerPassedMaxLevel());
            if (state == EUnOpenState.Normal)
                UnOpenFuncManager.AddFuncOpen(id);
            else if (state != EUnOpenState.FuncLock)
                button.Shown = false;
        }
    }

    public override void Open()
    {
        base.Open();
        Object.Shown = HomeTaskBtn.Enabled = true;
        TouchEventsManager.SetMoveable(TouchEventsType.OpenPanel, Object.Name, true);   // the yacht behind it can be dragged
        // Removes an announcement left from before; a waiting task is shown again once the slide
        // is done.
        OnNewTaskShowEnd();
        mLevelNotice.Shown = PlayerRuntimeData.IsShowNotice(EGameNoticeType.EGNT_Home);
        mMiniNotice.Shown = PlayerRuntimeData.IsShowNotice(EGameNoticeType.EGNT_MiniGameSlotMachine) || PlayerRuntimeData.IsShowNotice(EGameNoticeType.EGNT_MiniGameDollMachine);
        RedPointEventSystem.Instance.NotifySubject(ESubjectType.ENET_YachtTickets);   // other tasks are open now
        PlayOpenAnimation();
    }

    /// <summary>
    /// Does not call the base, unlike Open. The task button is enabled again here because its own
    /// press switched it off.
    /// </summary>
    public override void Close()
    {
        HomeTaskBtn.Enabled = true;
        Stop(nameof(CheckBubbleActive));
        PlayReviveAnimation();
    }

    public override void OnDestroy()
    {
        base.OnDestroy();
        UnOpenFuncManager.ClearFunc(EPanelType.HomeMenuPanel);
    }

    // Slides

    public override void PlayOpenAnimation()
    {
        // Over the whole ship neither the bubble loop nor the announcement of a task is started.
        if (ShipIsTop)
        {
            SpecialOpen();
            return;
        }
        Slide(LeftSideBarPanel, -Away, 0, 0.2).OnDone(ShowNewTask);
        Slide(RightPanel, Away, 0, 0.2);
        // Opening twice without closing would otherwise leave two loops running.
        Stop(nameof(CheckBubbleActive));
        Run(CheckBubbleActive(), nameof(CheckBubbleActive));
    }

    public void SpecialOpen()
    {
        Slide(LeftSideBarPanel, -Away, 0, 0.5);
        // The right column starts from wherever it stands, while the left one always comes in from
        // outside.
        Slide(RightPanel, null, 0, 0.2);
        Fold(false);
    }

    public override void PlayReviveAnimation() => SlideOut(0.2);

    public void SpecialRevive() => SlideOut(0.5);

    void SlideOut(double seconds)
    {
        Slide(LeftSideBarPanel, null, -Away, seconds);
        Slide(RightPanel, null, Away, seconds);
        Fold(false);
    }

    /// <summary>
    /// Without a start the column goes on from its present offset, so a slide can be reversed
    /// halfway; with one it jumps there first. The old tween is killed before that, or it would
    /// keep moving the column.
    /// </summary>
    static Tween Slide(SceneObject column, float? from, float to, double seconds)
    {
        Tweens.Kill(column);
        column.Box!.Offset = column.Box.Offset with { X = from ?? column.Box.Offset.X };
        return column.OffsetXTo(to, seconds).Ease(Ease.InOutBack);
    }

    // News

    IEnumerator<Wait> CheckBubbleActive()
    {
        // Has no end of its own and runs until it is stopped by name, as Close does.
        while (true)
        {
            ShowShopBubble();
            yield return Wait.Seconds(2);
        }
    }

    /// <summary>
    /// A button that is hidden, itself or by a parent, gets no free mark.
    /// </summary>
    public void CheckTigerTaskFreeState() => tigerTaskFreeObj.Shown = tigerTaskBtn.ShownInTree && SlotMachineDialog.NextPullIsFree;

    /// <summary>In the first room the task button shows what comes next.</summary>
    public void OnNewTaskUsable(int TaskID)
    {
        // Both limits must hold: a task up to 4001999 whose first parameter is at least 7000001. A
        // later task replaces one still waiting, and 0 means that none waits.
        if (TaskID <= LastAnnouncedTask && CDManager.Data<TaskInfoTable>().GetTaskParam(TaskID, 1) >= FirstItem)
            mShowableNewTask = TaskID;
    }

    void ShowNewTask()
    {
        if (mShowableNewTask == 0)
            return;
        // Read before the field is reset, and reset before the delay, so the same task is not
        // announced again by another opening.
        var item = CDManager.Data<TaskInfoTable>().GetTaskParam(mShowableNewTask, 1);
        mShowableNewTask = 0;
        After(0.3, () =>
        {
            mNewTaskIcon.Sprite = YachtItem.IconOf(item, 1);
            mNewTaskShowItem.Shown = true;
            VoiceManager.PlayRemaindSound(true);
            // The end of the clip hides the item again.
            HomeTaskBtn.Get<ClipPlayer>()!.Play("NewMainTaskShow", done: OnNewTaskShowEnd);
        });
    }

    public void OnNewTaskShowEnd() => mNewTaskShowItem.Shown = false;

    // Buttons

    public void OnExitHomeBtnClick()
    {
        if (!IsOneFinger)
            return;
        VoiceManager.PlayTouch(true);
        Global.JumpToLastSelectCity(true);
    }

    public void OnHomeTaskBtnClick()
    {
        // Prevents a second press from opening the dialog twice; Open or Close enables the button
        // again.
        HomeTaskBtn.Enabled = false;
        OnNewTaskShowEnd();
        UIManager.OpenPanel("TaskDialog");
        VoiceManager.PlayTouch(true);
    }

    public void OnMiniGameBtnClick()
    {
        VoiceManager.PlayTouch(true);
        UIManager.OpenPanel("MiniGameDialog");
    }

    public void OnTigerTaskBtnClick()
    {
        PlayerRuntimeData.SetShowFlag(EGameNoticeType.EGNT_MiniGameSlotMachine, 0, 0);
        VoiceManager.PlayTouch(true);
        UIManager.OpenPanel("SlotMachineDialog");
    }

    public void OnShopBtnClick()
    {
        // When the network check returns true the shop stays closed and no visit is recorded.
        if (!IsOneFinger || OpenCommNetErrorDialog())
            return;
        DataAnalysis.RecordShopEntered(EShopEnterSource.BUTTON_STORE, "GAME_STORE");
        // The bundles are selected before the panel opens, so it does not first appear with
        // something else.
        UIManager.GetPanelByName<ShopPanel>("ShopPanel")?.ShowBundles();
        UIManager.OpenPanel("ShopPanel");
        VoiceManager.PlayTouch(true);
    }
}
