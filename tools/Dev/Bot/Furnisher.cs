/*
 * Plays a visit to the yacht as one polling loop. Visit asks Next for a button about every 0.4
 * seconds, taps it and ends once a map scene is live. Next looks first at what may cover the
 * screen, then at the task list, then at the way out. Null from it means wait, or that it has
 * already pressed a key or tapped by itself. hasLooked turns the loop from furnishing to leaving.
 */
using Tobrellan.Engine;
using Tobrellan.Game;

namespace Tobrellan.Dev;

/// <summary>A player aboard the yacht: spends his tickets, takes the gifts and leaves, by taps alone.</summary>
public sealed class Furnisher(Headless run)
{
    const string Menu = "HomeMenuPanel/LeftSideBarPanel/";
    const double Patience = 40;   // seconds without a task or a gift
    const int TasksForAVisit = 2, FirstLevel = 13;

    /// <summary>
    /// Nothing sets it back, so an instance is good for one visit; a second one would head for the
    /// exit.
    /// </summary>
    bool hasLooked;   // at the list, and found nothing more to do

    public static bool IsAboard => HomeSceneManager.instance.Live() is not null && !Global.IsJumpingScene;

    // The way back may lead to an event's map.
    static bool IsOnMap => MainSceneManager.Instance != null || GeneralMapSceneManagerBase.instance.Live() is not null || ActivitySceneManager.instance.Live() is not null;

    /// <summary>
    /// With one city to select, a passed level of 13 is not enough and 14 is; two tasks must also
    /// be within reach of the tickets.
    /// </summary>
    public static bool IsWorthAVisit =>
        (PlayerRuntimeData.CanSelectWorld() > 1 || PlayerRuntimeData.PlayerPassedMaxLevel() > FirstLevel) && Tasks.TasksWithinReach(PlayerRuntimeData.PlayerTickets()) >= TasksForAVisit;

    // Gifts may have piled up.
    static (int Tasks, int Diamonds) Progress => (Tasks.GetCompletedTaskCount(), PlayerRuntimeData.PlayerDiamons());

    static YachtTaskManager Tasks => YachtTaskManager.Instance;

    public void Visit()
    {
        var (done, since) = (Progress, Clock.Now);
        while (!IsOnMap)
        {
            // A finished task or a changed diamond count restarts the clock, so a long visit may
            // last while it gets on.
            if (Progress != done)
                (done, since) = (Progress, Clock.Now);
            if (Clock.Now - since > Patience)
                throw new TimeoutException($"Furnishing ends here: {Traveller.Look()}; on top {MultiPanelCtrl.Instance.TopPanel?.Name}, next {Next()?.Name}, tasks {string.Join(' ', Tasks.PlayerTasks!.Values.Select(task => task.Status))}; touch {(UiInput.Enabled ? "on" : "off")}");
            // Next comes last in the test because it may press or tap by itself, which has to wait
            // for the scene and for input.
            if (IsAboard && UiInput.Enabled && Next() is { } button)
                run.Tap(Headless.PlaceOf(button));
            run.Seconds(0.4);
        }
    }

    SceneObject? Next()
    {
        if (World.First<StoreSheet>() is { } question)   // lies above all panels
            return Hit(question.CancelBtn.Object);
        if (World.First<SignInSheet>() is { IsOpened: true } signIn)
            return Hit(signIn.CancelBtn.Object);
        if (MultiPanelCtrl.Instance.TopPanel is CommonSmallDialog message)
        {
            if (Hit(message.CloseBtnnew?.Object) is { } shut)
                return shut;
            run.Key(Key.Escape);
            return null;
        }
        if ((CrossOf<NotificationsSetPanel>() ?? CrossOf<SlotMachineDialog>()) is { } cross)
            return cross;
        // With no skin chosen yet, the count of finished tasks picks one: 7 tasks and 3 skins give
        // index 1. With one chosen, the purchase follows.
        if (World.First<HomeItemSkinDialog>() is { IsOpened: true } sheet)
            return Hit(sheet.SelectSkinIndex < 1 ? sheet.SkinItems[Tasks.GetCompletedTaskCount() % sheet.SkinItems.Count].Object : sheet.PurchaseSkinBtn.Object);
        // While its close button cannot be hit, the list's rows are left alone and the steps below
        // decide.
        if (World.First<TaskDialog>() is { IsOpened: true } list && Hit(list.CloseBtn!.Object) is not null)
            return InList(list);
        return Hit(World.Find(Menu + "ExitHomeBtn")) is { } exit
            ? (hasLooked ? null : Hit(World.Find(Menu + "HomeTaskBtn"))) ?? exit
            : CrossOnTop() ?? WayOut();
    }

    // Of a panel that was open before the visit began: the shop, the slot machine. A lesson may open another one below it.
    static SceneObject? CrossOnTop() =>
        Hit(MultiPanelCtrl.Instance.TopPanel?.CloseBtn?.Object) ?? UIManager.WinDic.Values.Select(panel => panel.Live() is { IsOpened: true } open ? Hit(open.CloseBtn?.Object) : null).FirstOrDefault(cross => cross is not null);

    SceneObject? InList(TaskDialog list)
    {
        var isBusy = Tasks.PlayerTasks!.Values.Any(task => task.Status is Game.Yacht.Task.ETaskStatus.ETS_WaitFinish or Game.Yacht.Task.ETaskStatus.ETS_WaitUsable);
        if (isBusy || !list.canClickGiftBtn)
            return null;
        if (list.mGiftBtns.Find(gift => gift.Object.Shown && gift.State == YachtTaskManager.GiftReady) is { } ready)
            return Hit(ready.Object);
        var rows = new List<TaskInfoItem>();
        list.Content.AllBelow(rows);
        // The last row that the tickets pay for: with 3 tickets and rows at 2, 3 and 5 it is the
        // one at 3.
        if (rows.FindLast(row => int.Parse(row.NeedStarTxt.Text) <= PlayerRuntimeData.PlayerTickets()) is { } row)
            return Hit(row.DoBtn.Object);
        hasLooked = true;
        return list.CloseBtn!.Object;
    }

    // Rewards, badges, talks and new rooms go with a tap anywhere.
    SceneObject? WayOut()
    {
        if (World.First<TaskDialog>() is { IsOpened: true } && Global.Instance.Live()?.IsHaveRewardPanel() != true && MultiPanelCtrl.Instance.GetPanelShowListCount() < 2)
            return null;
        // Tapped here, with null as the answer, so that Visit does not tap a second time in the
        // same round.
        run.Tap(Screen.Width / 2, 60);
        return null;
    }

    static SceneObject? CrossOf<T>() where T : WinBase => World.First<T>() is { IsOpened: true } panel ? Hit(panel.CloseBtn?.Object) : null;

    static SceneObject? Hit(SceneObject? button) => button is not null && Traveller.CanBeHit(button) ? button : null;
}
