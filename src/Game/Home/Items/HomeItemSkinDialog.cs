/*
 * Runs the sheet from opening to leaving. FillInfo must come before Open, as it finds the item and
 * stores the task that Open and Close work with. Open resets the state of the last visit, fills
 * the row of skins and slides the sheet up. Close restores the view, undoes the preview unless a
 * skin was taken, and slides the sheet down; Leave then hides it and gives touch back.
 */
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.GameAds;

namespace Tobrellan.Game;

/// <summary>
/// The sheet on which an item's look is chosen; the item tries each on. For a task the look is free, and leaving without one
/// gives the tickets back.
/// </summary>
public partial class HomeItemSkinDialog : WinBase
{
    /// <summary>
    /// Vertical offsets of the sheet when it is shown and when it is out of view.
    /// </summary>
    const float Up = -588, Down = -951;
    const float ClearOfSheet = 760;   // an item's middle, from the screen's lower edge
    const double SlideSeconds = 0.5;
    const int ItemNames = 303000, NamesInRoom = 40;

    public Button PurchaseSkinBtn = null!, ExitHomeItemSkinBtn = null!;
    public SceneObject HomeItemBg = null!;
    public UIText Title = null!;

    public YachtItem? CurYachtItem;
    public int CurYachtItemID;
    public bool IsTask;
    public int TaskID;
    public int Target;
    public bool IsSelectSkin;             // a skin was taken in this opening
    public bool isResetLastSkin = true;   // closing undoes the preview

    bool hasMovedView;

    static YachtDecoInfoTable Table => CDManager.Data<YachtDecoInfoTable>();

    public void FillInfo(int YachtItemId, bool IsTask = false, int TaskID = 0, int Target = 0, bool IsUpdate = false)
    {
        CurYachtItem = HomeSceneManager.instance.Live()?.GetYachtItemByItemID(YachtItemId);
        (CurYachtItemID, this.IsTask, this.TaskID) = (YachtItemId, IsTask, TaskID);
        // A task's target below 1 is only logged, and Target keeps its former value.
        if (IsTask && Target < 1)
            Log.Error(" Task's Target can't 0 or null");
        else if (IsTask)
            this.Target = Target;
    }

    public override void Init()
    {
        base.Init();
        UseLayer(UIManager.EUIRootType.EURT_Medium);
        PurchaseSkinBtn.Click.Add(OnPurchaseSkinBtnClick);
        ExitHomeItemSkinBtn.Click.Add(Close);
    }

    public override void Open()
    {
        // With no living item or no skins to offer, the sheet never opens. Close would then return
        // early, so the HUD buttons are enabled here.
        if (CurYachtItem.Live() is not { } item || Table.GetHomeItemSkinCount(item.ID) == 0)
        {
            Object.Shown = false;
            MultiPanelCtrl.Instance.SetHUDInfoBtnsEnable(true);
            return;
        }
        Object.Shown = true;
        base.Open();
        // Decided before InitSkinItem, because AddSlot picks the video tip or the price by it.
        // Videos need both a network and an ad that is ready.
        IsOnLine = DmNetwork.CheckNetwork.Check() && AdsManager.IsRewardedAdReady(AdPlacement.RewardedVideoYachtUnlockItem);
        (adsUpperLimitNum, adsCurrentWatchNum) = (AdvertisingData.Instance.GetMaxYachtDecoWatchCount(), 0);
        (isResetLastSkin, IsSelectSkin) = (true, false);
        // Each room has a block of 40 names: an item in room 2 whose ID ends in 005 gets 303000 +
        // 40 + 5 = 303045.
        Title.ChangeKey(ItemNames + (Table.GetRoomID(item.ID) - 1) * NamesInRoom + item.ID % 1000, true);
        InitSkinItem(item);
        // InitSkinItem has just selected the skin being worn. Clearing the index afterwards leaves
        // it marked but makes the player tap before anything can be taken.
        SelectSkinIndex = -1;
        ExitHomeItemSkinBtn.Object.Shown = !BeginnerGuideManager.IsTutorialOpening;
        ShowAdCount();
        // An item whose middle is less than 760 above the screen's lower edge would be covered, so
        // the view moves. The flag tells Close to move it back.
        hasMovedView = !IsTask && Camera.Main.ToScreen(item.Object.ToWorldPoint(new Vector3(item.Middle, 0))).Y < ClearOfSheet;
        if (hasMovedView)
            HomeSceneManager.instance.Live()?.LookAt(item, aboveSheet: true);
        PlayOpenAnimation();
    }

    public override void PlayOpenAnimation()
    {
        HomeTouchAction.CanShowArrowImg = false;
        FalseTouch();
        PanelOpening();
        Slide(Up, 1, BeginnerGuideManager.IsTutorialOpening ? 0 : SlideSeconds).OnDone(OpenAnimFinishCallback);
    }

    public override void OpenAnimFinishCallback()
    {
        HomeTouchAction.CanShowArrowImg = true;
        base.OpenAnimFinishCallback();
    }

    Tween Slide(float y, float alpha, double seconds)
    {
        Tweens.Kill(HomeItemBg, complete: true);
        var sheet = HomeItemBg.Get<Fader>()!;
        // Taps are refused as soon as the sheet starts to leave, not only once it has faded.
        sheet.TakesTaps = alpha > 0;
        Tweens.Kill(sheet);
        sheet.FadeTo(alpha, seconds).Ease(alpha > 0 ? Ease.OutCubic : Ease.InCubic);
        if (seconds == 0)
            HomeItemBg.Box!.Offset = new Vector2(0, y);   // a lesson looks for it in this very frame
        return HomeItemBg.OffsetYTo(y, seconds);
    }

    public override void OnBackKey()
    {
        // The exit button is hidden during a tutorial, and the back key must not offer a way round
        // that.
        if (ExitHomeItemSkinBtn.Object.Shown)
            Close();
    }

    public override void Close()
    {
        if (!IsOpened)
            return;
        base.Close();
        HideTips();
        // This has to come before ResetLastSkin, which clears IsTask.
        if ((IsTask || hasMovedView) && CurYachtItem.Live() is { } item)
            HomeSceneManager.instance.Live()?.LookAt(item, aboveSheet: false);
        if (isResetLastSkin)
            ResetLastSkin();
        CurYachtItem.Live()?.StopSelectAnima(isCancel: true);
        Slide(Down, 0, SlideSeconds).OnDone(Leave);
        Global.BeginJumpNum(RewardType.Ticket);
    }

    void Leave()
    {
        // The sheet may have been opened again while it slid down; hiding it now would close the
        // new visit.
        if (IsOpened)
            return;
        Object.Shown = false;
        CurYachtItemID = 0;
        TrueTouch();
        ReviveAnimFinishCallback();
        if (!IsSelectSkin)
            return;
        // Cleared so that one taken skin triggers the tutorial check once.
        IsSelectSkin = false;
        BeginnerGuideManager.Instance.CheckTutorial(TriggerType.FinishHomeTask, null, CurYachtItem?.Object);
    }

    void ResetLastSkin()
    {
        // The refund is worked out from TaskID and Target, so it must come before Target is set to
        // 0.
        if (IsTask)
            PlayerRuntimeData.PlayerTickets(CDManager.Data<TaskInfoTable>().GetTaskTargetUsableStar(TaskID, Target), true);
        (CommonDefine.Common.TicketCount, IsSelectSkin, IsTask, Target) = (0, false, false, 0);
        // An item that owns no skin yet goes back to its inactive state when the player leaves
        // without choosing.
        if (CurYachtItem.Live() is { } item && !item.HasSkinUnlocked())
            item.Deactivate();
    }
}
