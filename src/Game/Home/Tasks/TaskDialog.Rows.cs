/*
 * Builds the task rows, pays the finished ones, unfolds the tasks that follow and runs the
 * optional video row. UpdateTaskDialogInf makes the list afresh when the dialog opens. From then
 * on DelayHandleTask drives a chain: Complete pays a row, DelayDestroyItem lets it leave, and the
 * callback there asks for Reveal at the freed place. The task rows are held in rows, while the
 * video row is kept apart in mAdsTaskItem and matters to the layout only while it is shown.
 */
using Tobrellan.Game.GameAds;
using static Tobrellan.Game.Yacht.Task;

namespace Tobrellan.Game;

// The rows: tasks come and go, and a video may be offered below them.
public partial class TaskDialog
{
    const string RowPath = "Assets/CommonPanel/Prefab/Home/TaskItem.prefab";
    const string AdRowPath = "Assets/CommonPanel/Prefab/Home/TaskItemAd.prefab";
    const string AdRowName = "5555";
    const float EmblemY = -196, WideEmblemY = -84, WideEmblem = 1.9f;
    const float DoneY = -176, DoneBelowVideoY = -290;

    readonly List<TaskInfoItem> rows = [];
    SceneObject? mAdsTaskItem;

    public void UpdateTaskDialogInf()
    {
        Tasks.AddFirstTasks();
        rows.ForEach(static row => row.Object.Destroy());
        rows.Clear();
        mAdsTaskItem.Live()?.Destroy();
        // Each row goes in at index 0 and pushes the earlier ones down, so usable tasks end up
        // before those that wait for their pay.
        foreach (var task in Tasks.GetTasksFromStatus(ETaskStatus.ETS_WaitFinish).Concat(Tasks.GetTasksFromStatus(ETaskStatus.ETS_Usable)))
            AddNewTaskItem(task.ID, task.GetFinishedTargetCount(), isAnimation: false, 0, 0);
        AddAdsTaskItem(isAnimation: false);
        // Set before PlaceEmblem, which reads it to decide whether the emblem and the hint are
        // shown.
        AllDone.Shown = Tasks.CheckTasksAllClear();
        PlaceEmblem(0);
    }

    /// <summary>The ship below the list grows where a single task leaves room, and gives way to the finished one.</summary>
    void PlaceEmblem(double seconds)
    {
        var hasVideo = mAdsTaskItem.Live() is { Shown: true };
        // One task without a video counts 1 and gets the emblem at scale 1.9; with a video it
        // counts 2, and the emblem goes back to scale 1 and down to -196.
        var isWide = rows.Count + (hasVideo ? 1 : 0) < 2;
        Emblem.Shown = Hint.Shown = !AllDone.Shown;
        AllDone.Box!.Offset = new(0, hasVideo ? DoneBelowVideoY : DoneY);
        Tweens.Kill(Emblem);
        Emblem.OffsetYTo(isWide ? WideEmblemY : EmblemY, seconds);
        Emblem.ScaleTo(isWide ? WideEmblem : 1, seconds);
    }

    public void AddNewTaskItem(int TaskID, int InitProg, bool isAnimation, float delay, int idx)
    {
        // Without the prefab the task gets no row, but its status is untouched.
        if (AssetsManager.LoadInstance(RowPath, Content)?.Get<TaskInfoItem>() is not { } row)
            return;
        (row.Object.Name, row.Object.Index) = ($"Task_{TaskID}", idx);
        row.Show(this, TaskID, InitProg);
        rows.Add(row);
        if (isAnimation)
            row.Appear();
    }

    /// <summary>Nothing new is begun while a task waits for its pay.</summary>
    public void BtnEnable() => LetRowsAct(Tasks.GetTasksFromStatus(ETaskStatus.ETS_WaitFinish).Count == 0);

    public void LetRowsAct(bool may) => rows.ForEach(row => row.DoBtn.Enabled = may);

    /// <summary>
    /// Runs under a name so that Close can stop it during its wait.
    /// </summary>
    void Handle(ETaskStatus status, float seconds, int place) => Run(DelayHandleTask(status, seconds, place), nameof(DelayHandleTask));

    public IEnumerator<Wait> DelayHandleTask(ETaskStatus Status, float sec, int Idx)
    {
        yield return Wait.Seconds(sec);
        // Asked after the wait, so that a status changed in the meantime counts.
        var tasks = Tasks.GetTasksFromStatus(Status);
        if (Status == ETaskStatus.ETS_WaitFinish)
            rows.FindAll(row => tasks.Exists(task => task.ID == row.TaskID)).ForEach(Complete);
        else if (Status == ETaskStatus.ETS_WaitUsable)
            Reveal(tasks, Idx);
    }

    void Complete(TaskInfoItem row)
    {
        // The final step comes first, so that the gifts and the progress read below take this task
        // into account.
        Tasks.TaskFinalStep(row.TaskID);
        row.PayReward();
        // Stays off until the row has left; the callback in DelayDestroyItem turns it on again.
        EnableCloseButton(false);
        UpdateProgressInfo();
        UpdateProgressSliderValue(false, false, Tasks.GetProgressInCurrentGroup(), null);
        Run(DelayDestroyItem(row.Object.Index, 0.1f));
    }

    public IEnumerator<Wait> DelayDestroyItem(int child, float delay)
    {
        // Fetched before the wait, because the index may belong to another row afterwards.
        var row = Content[child].Get<TaskInfoItem>();
        yield return Wait.Seconds(delay);
        var bar = UIManager.GetExistencePanelByName<HomePlayerInfo>("HomePlayerInfoPanel");
        bar?.ShowTheCityGlodHUD(true);
        row?.DisplayCompletedTask(() =>
        {
            // The index is read while the row still exists, since the new tasks unfold at its
            // place. A closed dialog unfolds nothing, and those tasks wait for the next opening.
            if (IsOpened)
                Handle(ETaskStatus.ETS_WaitUsable, 0.5f, row.Object.Index);
            // Must leave the list before PlaceEmblem counts the rows.
            rows.Remove(row);
            row.Object.Destroy();
            bar?.ShowTheCityGlodHUD(false);
            EnableCloseButton(true);
            AllDone.Shown = Tasks.CheckTasksAllClear();
            PlaceEmblem(0.3);
        });
    }

    void Reveal(List<Yacht.Task> tasks, int place)
    {
        foreach (var task in tasks)
        {
            // Marked usable now, so that a later pass does not unfold it a second time.
            task.Status = ETaskStatus.ETS_Usable;
            // Two tasks from place 1 take the indices 1 and 2.
            AddNewTaskItem(task.ID, task.GetFinishedTargetCount(), isAnimation: true, 0, place++);
        }
        if (mAdsTaskItem == null)
            AddAdsTaskItem(isAnimation: true);
        PlaceEmblem(0.3);
    }

    // The video

    public void AddAdsTaskItem(bool isAnimation)
    {
        if (!PlayerRuntimeData.CanDisplayAdsTask() || !PlayerRuntimeData.IsShowTaskBtnInMenu() || AssetsManager.LoadInstance(AdRowPath, Content) is not { } row)
            return;
        (mAdsTaskItem, row.Name, row.Shown) = (row, AdRowName, IsAdReady);
        // Without a ready ad the row exists but stays hidden, and no impression is recorded.
        if (row.Shown)
            DataAnalysis.RecordAdPlacementImpression(AdPlacement.RewardedVideoYachtTasks, AdType.REWARDED_VIDEO);
        row.Child("TaskItemBGImg/DoBtn")!.Get<Button>()!.Click.Add(AskForAd);
        if (!isAnimation)
            return;
        row.LocalScale = Vector3.Zero;
        row.ScaleTo(1, 0.8).Ease(Ease.InOutQuad);
    }

    static bool IsAdReady => AdsManager.IsRewardedAdReady(AdPlacement.RewardedVideoYachtTasks);

    void AskForAd()
    {
        VoiceManager.PlayTouch(true);
        // Lifted again by ShowAd when no ad is ready, by OnAdCompleted or by Close.
        Mask.Shown = true;
        After(IsAdReady ? 0.8 : 0, ShowAd);
    }

    void ShowAd()
    {
        // Asked again because readiness can change during the 0.8 seconds.
        if (!IsAdReady)
        {
            Mask.Shown = false;
            mAdsTaskItem.Live()?.Shown = false;
            return;
        }
        AdsManager.SetRewardAdsHandlers(OnAdCompleted, Close);
        AdsManager.ShowRewardedAd(AdPlacement.RewardedVideoYachtTasks);
    }

    void OnAdCompleted()
    {
        Mask.Shown = false;
        mAdsTaskItem.Live()?.Destroy();
        // The reward panel depends on CompleteAdsTask returning true, not on the ad alone.
        if (PlayerRuntimeData.CompleteAdsTask())
            Run(Global.ShowRewardPanel());
    }
}
