/*
 * Shows the manager's tasks as sorted rows and its chests with a progress bar, and hands out their
 * rewards. Opening brings the day up to date first, then builds the rows, then the bar, which
 * takes its total from the rows' list. Claims from rows and chests meet in DailyTaskCompleted,
 * which gives the reward, plays an animation and redraws from its callback. curLimitItem tracks
 * the chest whose contents board is open, so that one chest's board replaces another's.
 */
using Tobrellan.Game.ConfigureTable;
using static Tobrellan.Game.ConfigureTable.EDailyTaskStatus;

namespace Tobrellan.Game;

/// <summary>The day's tasks as order slips on a board, and its chests on a cake stand.</summary>
public partial class DailyTaskDialog : WinBase
{
    const string Row = "Assets/CommonPanel/Prefab/DailyTask/DailyTaskItem";

    // From the template
    public Fader Scenery = null!;
    public ScrollList taskItemsSL = null!;
    public Countdown leftTimeText = null!;
    public Label progressText = null!;
    public Slider progressSlider = null!;
    public SceneObject FlyTargetImgTrans = null!;
    public List<DailyChest> Chests = [];

    /// <summary>
    /// The order on the screen: the row indices given to FillRow and the search in PointOut refer
    /// to this list, which ShowRows replaces whole.
    /// </summary>
    public List<DailyTaskData> itemDatas = [];

    DailyChest? curLimitItem;   // whose contents are shown

    static DailyTaskManager Tasks => DailyTaskManager.Instance;

    public override void Init()
    {
        base.Init();
        UseLayer(UIManager.EUIRootType.EURT_Medium);
        CloseBtn!.Click.Add(Close);
        for (var i = 0; i < Chests.Count; i++)
        {
            // A copy for each turn: the handlers would otherwise share i and see Chests.Count
            // after the loop.
            var number = i + 1;
            Chests[i].GiftBtn.Click.Add(() => OnClickGiftBtn(number));
        }
    }

    public override void Open()
    {
        base.Open();
        // Both may change which tasks the day holds, so they come before the rows are built.
        Tasks.Update();
        Tasks.TakeEventsIn();
        Object.ToFront();
        PlayOpenAnimation();
        Scenery.Alpha = 0;
        Scenery.FadeTo(1, 0.25);
        RefreshDailyTaskItems();
        RefreshProgress(false);
        // Past midnight it stands at 0: the new day begins when the dialog has closed.
        leftTimeText.Ask(static () => Tasks.GetLeftTime().TotalSeconds, static left => $"{left / 3600:00}:{left / 60 % 60:00}:{left % 60:00}");
        Tasks.InitGotoType();
        Tasks.RedNotice_RefreshNextDayTask = false;
    }

    public override void Close()
    {
        if (!IsOpened || IsAnimationing)
            return;
        CloseBoard();
        base.Close();
        PlayReviveAnimation();
        Scenery.FadeTo(0, 0.3);
        RedPointEventSystem.Instance.NotifySubject(ESubjectType.ENET_DailyTasksCanGetReward);
    }

    public override void ReviveAnimFinishCallback()
    {
        Tasks.Update();
        base.ReviveAnimFinishCallback();
    }

    public SceneObject GetFLyTargetPos() => FlyTargetImgTrans;

    public void RefreshDailyTaskPanel()
    {
        if (!IsOpened)
            return;
        ShowRows(taskItemsSL.GetCurAnchoredPositionIndex());
        RefreshProgress(false);
    }

    // The rows

    public void RefreshDailyTaskItems() => ShowRows(-1);

    void ShowRows(float scrolledTo)
    {
        // Nearest to completion first: 4 of 5 gives 0.8, an untouched task 0, and a claimed one a
        // negative share, such as -1/5, so it falls to the end. The cast avoids whole-number
        // division.
        itemDatas = [.. Tasks.DailyTaskDatas.Values.OrderByDescending(static task => task.Progress / (float)task.Target)];
        taskItemsSL.InitScrollList(AssetsManager.Load<SceneObject>(Row + ".prefab"), itemDatas.Count, FillRow, scrolledTo);
        taskItemsSL.UpdateRectItems(true);
    }

    /// <summary>A new task is sorted behind all that were begun, where nobody would see it.</summary>
    public void PointOut(DailyTaskData task)
    {
        if (!IsOpened || itemDatas.IndexOf(task) is not (>= 0 and var index))
            return;
        // Position 1 is the top and 0 the bottom: with 5 rows, index 3 gives 1 - 3/4 = 0.25.
        // Math.Max keeps a single row from dividing by zero.
        taskItemsSL.GetScrollRect()!.Position = new(0, 1 - (float)index / Math.Max(1, itemDatas.Count - 1));
        // The rows around the new position must be filled before one is looked up by its task id.
        taskItemsSL.UpdateRectItems(true);
        var rows = new List<DailyTaskItem>();
        Object.AllBelow(rows);
        if (rows.Find(row => row.dailyTaskId == task.Id) is { } slip)
            Tweens.Steps(slip.Object, null, (0.85f, 0.15f), (1.04f, 0.3f), (1, 0.2f));
    }

    void FillRow(int index, SceneObject row) =>
        row.Get<DailyTaskItem>()!.Setup(itemDatas[index], index, DailyTaskCompleted, () => taskItemsSL.UpdateRectItems(true));

    // The bar and the chests

    public void RefreshProgress(bool animated)
    {
        var (claimed, total) = (Tasks.CompletedNum, itemDatas.Count);
        progressText.Text = claimed >= total ? "" : $"{claimed}/{total}";
        // A tween still running from an earlier refresh would overwrite the value set below.
        Tweens.Kill(progressSlider);
        progressSlider.Max = Math.Max(1, total);
        if (animated)
            Tweens.To(progressSlider, static bar => bar.Value, static (bar, value) => bar.Value = value, (float)claimed, 1).OnDone(PopReachedChests);
        else
            progressSlider.Value = claimed;

        // In an animated refresh the target icons stay as they were; PopReachedChests shows them
        // once the bar has arrived.
        for (var i = 0; i < Chests.Count; i++)
            Chests[i].Show(Tasks.TargetDatas.ElementAtOrDefault(i), markNow: !animated);
        if (Tasks.TargetDatas.FindLastIndex(static chest => chest.Status == EDTS_WaitReward) is >= 0 and var ready)
            showGiftDialog(ready, canClose: false);
    }

    void PopReachedChests()
    {
        foreach (var (chest, data) in Chests.Zip(Tasks.TargetDatas))
        {
            if (data.Target <= Tasks.CompletedNum)
                chest.PopMark();
        }
    }

    public void OnClickGiftBtn(int number)
    {
        if (Tasks.TargetDatas.ElementAtOrDefault(number - 1) is not { } chest)
            return;
        VoiceManager.PlayTouch(true);
        if (chest.Status != EDTS_WaitReward)
        {
            showGiftDialog(number - 1, canClose: true);
            return;
        }
        // The chest is marked as claimed before the reward is given, so a second tap finds it no
        // longer waiting.
        CloseBoard();
        Tasks.SetTargetItemCompleted(number - 1);
        DailyTargetCompleted(chest.Id, number);
        Chests[number - 1].Show(chest, markNow: true);
    }

    /// <summary>
    /// With canClose, a second call for the same chest shuts its board; without it the board is
    /// displayed again, so a refresh does not toggle a waiting chest's board shut.
    /// </summary>
    void showGiftDialog(int index, bool canClose)
    {
        var chest = Chests[index];
        if (curLimitItem == chest && canClose)
        {
            CloseBoard();
            return;
        }
        if (curLimitItem != chest)
            curLimitItem?.LimitItem.CloseSoonBoard(false);
        curLimitItem = chest;
        chest.Contents.Show(RewardOf(Tasks.TargetDatas[index].Id));
        chest.LimitItem.DisplayBoard(canClose);
        chest.LimitItem.SetCloseCallback(() => curLimitItem = null);
    }

    void CloseBoard() => curLimitItem?.LimitItem.CloseBoard(true);

    // Rewards

    public void DailyTargetCompleted(int id, int chestNumber) => DailyTaskCompleted(id, -chestNumber);

    /// <summary>Gives the reward of a task that was claimed in this row, or of the chest whose number is the index without its minus.</summary>
    public void DailyTaskCompleted(int id, int index)
    {
        if (RewardOf(id) is not { Count: > 0 } items)
            return;
        // The reward is given before the animation, so closing the dialog meanwhile costs only the
        // redraw in AfterReward.
        PlayerRuntimeData.GetBonusItem(CDManager.Data<DailyTaskInfoTable>().GetRewardID(id));

        // Row indices start at 0 and chest numbers at 1, so the sign tells them apart: chest 3
        // comes as -3 and turns back into index 2.
        var (ids, counts) = (items.ConvertAll(static item => item.itemId), items.ConvertAll(static item => item.param));
        if (index < 0)
            AnimationHelp.ShowChestRewardsAnim(ids, counts, -index - 1, () => AfterReward(ids, animated: false));
        else
            AnimationHelp.ShowRewardsPanelAnim(ids, counts, () => AfterReward(ids, animated: true), null);
    }

    // The rows move while the reward still covers them, not under the player's next tap.
    void AfterReward(List<int> ids, bool animated)
    {
        // The animation may end after the dialog was closed or destroyed.
        if (Object == null || !IsOpened)
            return;
        RefreshDailyTaskItems();
        RefreshProgress(animated);
        if (ids.Exists(static id => AnimationHelp.GetRewardType(id) == RewardType.Life))
            Tweens.Call(0, static () => HiddenTopUI._instance.Live()?.RewardsHidden(gold: 1, diamond: 1, ticket: 0, power: 1, star: 0)).Owner(this);
    }

    internal static List<BonusItem> RewardOf(int task) =>
        CDManager.Data<DailyBonusInfoTable>().GetBonusItemsByTreasureID(CDManager.Data<DailyTaskInfoTable>().GetRewardID(task)) ?? [];
}
