/*
 * Tests the yacht's tasks from payment to reward. One test drives the task manager alone through
 * the whole table to check costs, gifts and rooms; others board with a given number of tasks done
 * and go through the list, the skin sheet and the rewards by taps. Paying and finishing are
 * separate steps, so tickets already taken must come back if the game ends between them. Task IDs
 * are turned into positions by Before, which makes the table's order part of these tests.
 */
using Tobrellan.Dev;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;
using static Tobrellan.Game.Yacht.Task.ETaskStatus;

namespace Tobrellan.Tests.Game.Home;

public class YachtTaskTests : YachtTest
{
    [Test]
    public void TheWholeTableCanBeDoneWithWhatTheLevelsPay()
    {
        PlayerStand.Start(Run);
        Tasks.AddFirstTasks();
        // A running total that starts with 0: spent[n] is the price of the first n tasks done, so
        // spent[Before(id)] is what the tasks ahead of that one cost.
        var (spent, gifts) = (new List<int> { 0 }, 0);
        // Takes the last waiting task and ends when none is waiting, so the table itself decides
        // how long this runs.
        while (Tasks.GetTasksFromStatus(ETS_WaitUsable) is [.., var task])
        {
            Tasks.OnTaskSubmit(task.ID);
            Assert.That(task.Status, Is.EqualTo(ETS_WaitFinish));
            Tasks.TaskFinalStep(task.ID);
            spent.Add(spent[^1] + Table.GetTaskAllTargetUsableStar(task.ID));
            // IndexOf gives -1 when no gift is ready, which ends the loop; several gifts ready
            // after one task are collected in turn.
            for (; Tasks.GetStageGiftEnable()!.IndexOf(YachtTaskManager.GiftReady) is >= 0 and var ready; gifts++)
                Tasks.ReceiveStageGift(Tasks.CurrentGroup!.Stage[ready].stageID);
            // Saving and loading after each task sends every stage of progress through its stored
            // form, so a loss on the way shows in the final checks.
            Tasks.Save();
            Tasks.Load();
        }
        Assert.That(Tasks.CheckTasksAllClear());
        Assert.That(Tasks.GetRuntimeTaskCount(), Is.Zero, "completed tasks have come back");
        Assert.That(PlayerRuntimeData.SaveDataRef!.YachtInfo.UnlockedRooms, Is.EqualTo(Enumerable.Range(1, 25)));
        Assert.That(gifts, Is.EqualTo(75));
        Assert.That(spent[Before(4002001)], Is.LessThanOrEqualTo(30), "the first room");
        Assert.That(spent[^1], Is.EqualTo(2120));
    }

    [Test]
    public void ATaskIsPaidChosenAndRewarded()
    {
        Board(() => Before(4004013));
        OpenList();
        Pay(4004013);
        Run.Seconds(0.6);
        Assert.That(World.Find("TicketBGImg/TicketImg")!.Count, Is.EqualTo(3), "tickets in flight");
        // The price is off the balance while the tickets are still flying: 50 - 7 = 43.
        Assert.That(Tickets, Is.EqualTo(43));
        Choose(2);
        Confirm();
        Assert.That(Item(7004012).mSpriteRenderer.Sprite!.Name, Is.EqualTo("plant_2"));
        AssertAllIsFree();

        // Read before the list is opened again, because that is where the reward is paid.
        var gold = PlayerRuntimeData.PlayerGolds();
        Run.Tap(Menu + "LeftSideBarPanel/HomeTaskBtn");
        Run.Seconds(0.8);
        Assert.That(World.Find("Task_4004013/TaskItemBGImg/ItemImgBg/ItemIcon")!.Get<Image>()!.Sprite!.Name, Does.EndWith("_2"), "the chosen look");
        Run.Seconds(3.7);
        Assert.That(PlayerRuntimeData.PlayerGolds() - gold, Is.EqualTo(90));
        Assert.That(World.Find("Task_4004013"), Is.Null);
        Assert.That(Tasks.GetTaskStatus(4005001), Is.EqualTo(ETS_Usable));
    }

    /// <summary>
    /// The task costs one ticket. Stopping before the confirmation must restore all 50, whether in
    /// flight, in the sheet, after Esc or by a cut-off; after confirming, 49 remain and the item is
    /// shown.
    /// </summary>
    [TestCase("in flight", 50)]
    [TestCase("choosing", 50)]
    [TestCase("cut off", 50)]
    [TestCase("declined", 50)]
    [TestCase("done", 49)]
    public void TicketsComeBackUnlessTheTaskIsDone(string when, int left)
    {
        Board(() => Before(4001004));
        OpenList();
        Pay(4001004);
        Run.Seconds(0.5);
        if (when != "in flight")
            Choose(3);
        if (when == "declined")
            Run.Key(Key.Escape);
        if (when == "done")
            Confirm();
        // The cut-off case stops at the same point as "choosing" but skips the orderly shutdown,
        // so the refund may not depend on code that runs on closing.
        Restart(isCutOff: when == "cut off");
        YachtStand.Enter(Run);
        Assert.That(Tickets, Is.EqualTo(left));
        Assert.That(Item(7001006).Object.Shown, Is.EqualTo(when == "done"));
        Assert.That(Tasks.GetTaskStatus(4001004) == ETS_WaitFinish, Is.EqualTo(when == "done"));
    }

    [Test]
    public void WithoutTicketsNothingIsTaken()
    {
        Board(() => Before(4001004), tickets: 0);
        OpenList();
        Pay(4001004);
        Run.Seconds(1);
        Assert.That(IsOpen("DianoNotEnoughDialog"));
        Run.Key(Key.Escape);
        Run.Seconds(1);
        Run.Tap("TaskDialog/BG/ExitTaskDigBtn");
        Run.Seconds(2);
        Assert.That(Tickets, Is.Zero);
        AssertAllIsFree();
    }

    // A new room, a repair, the mirror ball, rubbish with a talk, a new floor, the very end
    [TestCase(4001012, 4002003)]
    [TestCase(4005005, 4005006)]
    [TestCase(4005034, 4006001)]
    [TestCase(4009001, 4009006)]
    [TestCase(4011001, 4011002)]
    [TestCase(4025011, 4025012)]
    public void EveryKindOfTaskIsDoneByTapsAlone(int first, int last)
    {
        PlayerStand.Start(Run, reached: 12);
        // The end of a range is exclusive, so 1 is added to include the last task.
        var tasks = Table.TaskInfo[Before(first)..(Before(last) + 1)];
        YachtStand.Furnish(Before(first));
        // Collects the gifts due for the tasks furnished above, leaving those that the tapped
        // tasks will earn.
        foreach (var gift in CDManager.Data<YachtRewardsPhaseInfoTable>().YachtRewardsPhaseInfo.SelectMany(group => group.Stage).Where(stage => stage.TasksCount <= Before(first)))
            Tasks.ReceiveStageGift(gift.stageID);
        // Tops the balance up to exactly what these tasks cost, so paying twice for one would
        // leave a later one out of reach.
        PlayerRuntimeData.PlayerTickets(tasks.Sum(task => task.targets[0].stars) - Tickets, false);
        Global.JumpSceneToHome(-1);
        new Furnisher(Run).Visit();
        // Before counts from 0, so the last task at index n means n + 1 done; one task too many
        // fails as well.
        Assert.That(Tasks.GetCompletedTaskCount(), Is.EqualTo(Before(last) + 1));
        Assert.That(Tasks.GetStageGiftEnable(), Has.None.EqualTo(YachtTaskManager.GiftReady));
    }

    [Test]
    public void ASavedTaskThatNoLongerFitsTheTableCanStillBeDone()
    {
        PlayerStand.Start(Run);
        // Puts three progress entries straight into the save, then loads it; the task must still
        // accept a submission.
        PlayerRuntimeData.SaveDataRef!.ActivedTask!.TaskInfoNodes = [new() { ID = 4001001, Status = (int)ETS_Usable, TargetProgress = [1, 1, 1] }];
        Tasks.Load();
        Tasks.OnTaskSubmit(4001001);
        Assert.That(Tasks.GetTaskStatus(4001001), Is.EqualTo(ETS_WaitFinish));
    }
}
