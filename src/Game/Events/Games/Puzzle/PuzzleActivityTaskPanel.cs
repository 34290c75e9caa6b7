/*
 * Shows one window for two purposes: the task of a piece, opened by OpenTaskPanel, or the pieces
 * that a box waits for, opened by OpenBoxPanel. Both go through Fill, but only a task sets
 * _taskItem, on which going there and claiming depend. A task opens with the progress seen last,
 * and ShowProgress then grows the bar to the current one and settles the buttons again. A
 * successful claim sets _needShowUnlockAnim, which lets Leave hand the piece to Claimed.
 */
using Tobrellan.Game.ConfigureTable;
using static Tobrellan.Game.DremloFile.DmSaveData;

namespace Tobrellan.Game;

/// <summary>Tells of a piece's task, with the way there and the reward, or of the pieces that a box waits for.</summary>
public sealed class PuzzleActivityTaskPanel : InnerDialog
{
    const int PieceTitle = 400959, BoxTitle = 400961, BoxWords = 400962;
    const float GrowSeconds = 0.3f, TickSeconds = 0.7f;

    // From the template
    public Button BtnClose = null!, BtnGO = null!, BtnClaim = null!;
    public Slider ProgressSlider = null!;
    public Label TaskText = null!, ProgressText = null!, TitleText = null!;
    public RewardSlots PropBase = null!;
    public SceneObject ComplateTips = null!;
    public SceneObject AboveButton = null!, InPlaceOfButton = null!;   // where the rewards lie

    PuzzleTaskItem? _taskItem;
    bool _needShowUnlockAnim;

    static PuzzleActivityManager Puzzle => PuzzleActivityManager.Instance;

    /// <summary>A piece was claimed here, and the window has closed.</summary>
    public Action<PuzzleTaskItem>? Claimed { get; set; }

    public override void OnCreate()
    {
        BtnClose.Click.Add(Close);
        BtnGO.Click.Add(GoToTask);
        BtnClaim.Click.Add(ClaimBtnOnClick);
    }

    public void OpenTaskPanel(PuzzleTaskItem task)
    {
        _taskItem = task;
        _needShowUnlockAnim = false;
        Fill(string.Format(Text(PieceTitle), task.PuzzleIndex), string.Format(Text(task.DesTextId), task.TargetProgress), task.LastProgress, task.TargetProgress,
            PuzzleActivityManager.TaskRewards(task));
        ShowButtons(task.LastProgress);
        Appear();
        // Equal numbers need no growth, and the buttons are already right from the call above.
        if (task.LastProgress != task.CurrentProgress)
            Tweens.Call(GrowSeconds, () => ShowProgress(task), this);
    }

    public void OpenBoxPanel(int boxId)
    {
        // Without a task, GoToTask and ClaimBtnOnClick do nothing, and Leave does not call
        // Claimed.
        _taskItem = null;
        var pieces = Puzzle.GetBoxTargetTasksByBoxId(boxId);
        Fill(Text(BoxTitle), string.Format(Text(BoxWords), string.Join(", ", pieces)), Puzzle.GetComplateTaskNumWithList(pieces), pieces.Count, Puzzle.BoxRewards(boxId));
        BtnGO.Object.Shown = BtnClaim.Object.Shown = ComplateTips.Shown = false;
        PropBase.Object.SetParent(InPlaceOfButton);
        Appear();
    }

    void Fill(string title, string words, int progress, int target, List<Goods> rewards)
    {
        // A growth still pending from the piece shown before would otherwise write into this one's
        // bar.
        Tweens.Kill(this);
        (TitleText.Text, TaskText.Text) = (title, words);
        // The maximum has to be set before Write, which cuts the progress off at it.
        ProgressSlider.Max = target;
        Write(progress);
        RewardBubble.Fill(PropBase, rewards);
    }

    /// <summary>
    /// Takes a float because the growing bar passes through fractions. The text drops them and
    /// stops at the target: 2.9 of 5 reads 2/5, and 7 of 5 reads 5/5.
    /// </summary>
    void Write(float progress)
    {
        ProgressSlider.Value = Math.Min(progress, ProgressSlider.Max);
        ProgressText.Text = $"{(int)ProgressSlider.Value}/{(int)ProgressSlider.Max}";
    }

    /// <summary>
    /// With a target of 5, progress 3 offers the way there if the task has one. Progress 5 offers
    /// the claim while the piece waits for it, and the tick otherwise. The rewards take the
    /// button's place only when the task is unfinished and leads nowhere.
    /// </summary>
    void ShowButtons(int progress)
    {
        var isWaiting = Puzzle.CheckPuzzleIsWaitClaim(_taskItem!.PuzzleIndex);
        var isDone = progress >= _taskItem.TargetProgress;
        BtnGO.Object.Shown = !isDone && PuzzleActivityManager.LeadsAnywhere((PuzzleTaskType)_taskItem.CompleteType);
        BtnClaim.Object.Shown = isDone && isWaiting;
        ComplateTips.Shown = isDone && !isWaiting;
        PropBase.Object.SetParent(isDone || BtnGO.Object.Shown ? AboveButton : InPlaceOfButton);
    }

    /// <summary>The bar grows from what the player saw last.</summary>
    void ShowProgress(PuzzleTaskItem task) =>
        Tweens.Value(ProgressSlider.Value, Math.Min(task.CurrentProgress, ProgressSlider.Max), GrowSeconds, Write).Owner(this).OnDone(() =>
        {
            // Saved only when the growth is done, so that the next opening starts from this
            // progress.
            Puzzle.UpdateLastScore(task.Id);
            ShowButtons(task.CurrentProgress);
        });

    void GoToTask()
    {
        if (_taskItem is { } task && !CommonDefine.Common.RefuseAfterEnd(Puzzle.CheckActivityIsActive()))
            Puzzle.GoToTaskTarget((PuzzleTaskType)task.CompleteType);
    }

    void ClaimBtnOnClick()
    {
        // A refused claim leaves the window as it is, without sound or gift.
        if (_taskItem is not { } task || !Puzzle.ClaimPuzzle(task))
            return;
        VoiceManager.PlayEarnReward(true);
        _needShowUnlockAnim = true;
        // The piece no longer waits after its claim, so the tick replaces the button.
        ShowButtons(task.CurrentProgress);
        Gift.Show(PuzzleActivityManager.TaskRewards(task), PropBase.Object, 1, () => Tweens.Call(TickSeconds, Leave, this));
    }

    public void Close()
    {
        VoiceManager.PlayTouch(true);
        Leave();
    }

    void Leave() => Leave(() =>
    {
        if (_needShowUnlockAnim && _taskItem is { } task)
            Claimed?.Invoke(task);
        // Cleared so that a second Leave, say from the close button and then the pending call,
        // does not tell of the same claim again.
        _needShowUnlockAnim = false;
    });

    public override void OnHide() => Tweens.Kill(this);

    static string Text(int id) => LanguageManager.Instance.GetText(id);
}
