/*
 * Fills two scroll lists with the player's current step in each achievement group, split by page.
 * Open builds both through SetupAchievementItem, which takes its rows from StepsReached; the lists
 * then call Fill for their visible rows. Each row is given AchievementCompleted as its callback
 * and calls it after its claim, once it has slid out of view. That call either swaps one entry in
 * place or builds both lists anew. Rows find their data by index, so the data lists have to match
 * what the scroll lists were set up with.
 */
using Tobrellan.Game.ConfigureTable;
using static Tobrellan.Game.ConfigureTable.EAchievementRuntimeStatus;

namespace Tobrellan.Game;

/// <summary>The achievements on two pages, a row for each group of them: the step that the player is at.</summary>
public partial class AchievementDialog : WinBase
{
    const string Row = "Assets/CommonPanel/Prefab/Achievement/AchievementItem.prefab";
    const int KitchenTab = 1;
    const int LessonPanel = 3;

    public sealed record AchievementItemData(int Id, EAchievementRuntimeStatus Status, int GroupNum, int Level);

    // From the template
    public Toggle KitchenToggle = null!, ActivityToggle = null!;
    public ScrollList KitchenSL = null!, ActivitySL = null!;
    public SceneObject KitchenDot = null!, ActivityDot = null!;
    public Label mCount = null!;

    public List<AchievementItemData> kitchenItemDatas = [];
    public List<AchievementItemData> activityItemDatas = [];

    static AchievementInfoTable Table => CDManager.Data<AchievementInfoTable>();

    public override void Init()
    {
        base.Init();
        UseLayer(UIManager.EUIRootType.EURT_Top);
        Object.ToBack();
        CloseBtn!.Click.Add(Close);
        KitchenToggle.Changed.Add(isOn => KitchenSL.Object.Shown = isOn);
        ActivityToggle.Changed.Add(isOn => ActivitySL.Object.Shown = isOn);
    }

    public override void Open()
    {
        base.Open();
        VoiceManager.PlayOpenDialogSpecial(true);
        PlayOpenAnimation();
        // Has to come before the page is chosen: it sets the two dots that the choice reads.
        SetupAchievementItem();
        (ActivityDot.Shown && !KitchenDot.Shown ? ActivityToggle : KitchenToggle).IsOn = true;
        BeginnerGuideManager.Instance.CheckTutorial(TriggerType.EnterPanel, LessonPanel);
    }

    public override void Close()
    {
        base.Close();
        YachtItemManager.Instance.OnListenLeaveUsingYachtItem();
        PlayReviveAnimation();
        // A row may still be sliding when the panel closes, so its hold on touches is lifted here.
        AchievementItem.LetTouch(true);
    }

    void SetupAchievementItem()
    {
        var rows = StepsReached();
        kitchenItemDatas = rows.FindAll(static row => IsOfKitchen(row.Id));
        activityItemDatas = rows.FindAll(static row => !IsOfKitchen(row.Id));
        var template = AssetsManager.Load<SceneObject>(Row);
        KitchenSL.InitScrollList(template, kitchenItemDatas.Count, UpdateKitchenItem, -1);
        ActivitySL.InitScrollList(template, activityItemDatas.Count, (index, row) => Fill(activityItemDatas, index, row), -1);
        UpdateAhchievementSchedule();
    }

    /// <summary>Of each group the first step that can be claimed, else the first that runs, else the last.</summary>
    static List<AchievementItemData> StepsReached()
    {
        // The order of the three parts is the priority, as DistinctBy keeps the first step it
        // meets of a group. With level 1 completed, level 2 waiting and level 3 running, the group
        // shows level 2. Completed steps run from the highest level down, so a finished group
        // shows its last.
        var steps = Steps(PlayerRuntimeData.WaitNotifications.Keys, EARS_WaitNotification).OrderBy(static step => step.Level)
            .Concat(Steps(PlayerRuntimeData.Runnings?.Keys.ToList() ?? [], EARS_Running).OrderBy(static step => step.Level))
            .Concat(Steps(PlayerRuntimeData.Completeds, EARS_Completed).OrderByDescending(static step => step.Level));
        return [.. steps.DistinctBy(static step => step.GroupNum)
            .OrderBy(static step => step.Status switch { EARS_WaitNotification => 0, EARS_Running => 1, _ => 2 })
            .ThenBy(static step => step.GroupNum)];

        // Ids for which the table has no conditions are dropped here, so they never get a row.
        static IEnumerable<AchievementItemData> Steps(IEnumerable<int> ids, EAchievementRuntimeStatus status) => ids
            .Where(static id => Table.GetCompleteCondition(id) is { Count: > 0 })
            .Select(id => new AchievementItemData(id, status, Table.GetGroupNumber(id), Table.GetLevel(id)));
    }

    static bool IsOfKitchen(int id) => Table.GetActype(id) == KitchenTab;

    public void UpdateKitchenItem(int scrollListIdx, SceneObject row) => Fill(kitchenItemDatas, scrollListIdx, row);

    void Fill(List<AchievementItemData> rows, int index, SceneObject row)
    {
        // An index beyond the data leaves the row as it is.
        if (rows.ElementAtOrDefault(index) is { } step)
            row.Get<AchievementItem>()!.Setup(step.Id, (int)step.Status, index, AchievementCompleted);
    }

    /// <summary>The group's next step takes the claimed one's place; a group that is finished goes to the end.</summary>
    public void AchievementCompleted(int achiID, int idx)
    {
        var (rows, list) = IsOfKitchen(achiID) ? (kitchenItemDatas, KitchenSL) : (activityItemDatas, ActivitySL);
        var next = StepsReached().Find(step => step.GroupNum == Table.GetGroupNumber(achiID));
        // The swap needs an unfinished next step and a row that still holds the claimed id. If the
        // group is finished or unknown, or the list has changed meanwhile, everything is rebuilt
        // and sorted again.
        if (next is not { Status: not EARS_Completed } || rows.ElementAtOrDefault(idx)?.Id != achiID)
        {
            SetupAchievementItem();
            return;
        }
        // The new step keeps the old place even where sorting would move it: a running step may
        // stand above a waiting one until the next rebuild.
        rows[idx] = next;
        list.RefreshViewItem();
        UpdateAhchievementSchedule();
    }

    void UpdateAhchievementSchedule()
    {
        mCount.Text = $"{PlayerRuntimeData.Completeds.Count}/{Table.GetAllAchievementCount()}";
        KitchenDot.Shown = kitchenItemDatas.Exists(static row => row.Status == EARS_WaitNotification);
        ActivityDot.Shown = activityItemDatas.Exists(static row => row.Status == EARS_WaitNotification);
    }
}
