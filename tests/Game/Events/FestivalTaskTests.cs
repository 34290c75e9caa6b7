/*
 * Follows the daily festival tasks from the draw of the day to their payment. Most tests begin a
 * festival with HallStand and then either load the day's tasks or put in a single one by hand, so
 * that its progress is known. Tasks are kept by id in ActivityTaskDatas, and their state has to
 * survive both a reload and a killed game. Done tasks whose reward was not fetched are paid once
 * the day is over, and a new season clears the stars and the final reward.
 */
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.GameAds;
using Tobrellan.Tests.Game.Map;

namespace Tobrellan.Tests.Game.Events;

/// <summary>The daily tasks of the Christmas festival.</summary>
public class FestivalTaskTests : MapTest
{
    const int Stars = (int)EProp.EP_PropFestivalTaskScore;

    static ActivityTaskManager Tasks => ActivityTaskManager.Instance;

    [Test]
    public void EveryDayHasThreeTasksAndTheyCountUntilTheyAreDone()
    {
        PlayerStand.Start(Run, reached: 25);
        HallStand.BeginFestival(0, 12);
        Tasks.Load();
        var today = Tasks.ActivityTaskDatas.Keys.ToList();
        Assert.That((today.Count, today[0]), Is.EqualTo((3, 10001)));

        var task = Tasks.ActivityTaskDatas.Values.Last();
        // Two more than needed finish the task at once. A finished task takes no further progress,
        // so the next call returns false.
        Tasks.CheckActivityTask(task.Type, task.Target + 2);
        Assert.That((task.Status, Tasks.CheckActivityTask(task.Type, 1)), Is.EqualTo((EActivityTaskStatus.EDTS_WaitReward, false)));
        // Loading again on the same day must neither draw new tasks nor forget what was done.
        Tasks.Load();
        Assert.That(Tasks.ActivityTaskDatas.Keys, Is.EqualTo(today));
        Assert.That(Tasks.ActivityTaskDatas[task.Id].Status, Is.EqualTo(EActivityTaskStatus.EDTS_WaitReward));

        Run.Travel(TimeSpan.FromDays(1));
        Run.Seconds(1);
        Tasks.RuntimeUpdate();
        Assert.That(Tasks.ActivityTaskDatas.Keys, Has.Count.EqualTo(3).And.Not.EqualTo(today));

        // The last of the new tasks is the third row of the panel. It gets just its target, so the
        // filled part must be as wide as the bar around it.
        var done = Tasks.ActivityTaskDatas.Values.Last();
        Tasks.CheckActivityTask(done.Type, done.Target);
        UIManager.OpenPanel("ChristmasTaskPanel");
        Run.Seconds(1);
        var row = World.Find("ChristmasTaskPanel/BG/Task3")!.Get<FestivalActivityTaskItem>()!;
        Assert.That((row.progressImg.Filled!.Width / row.progressImg.Filled.Object.Parent!.Box!.Width, row.receiveBtn.Object.Shown), Is.EqualTo((1, true)));
    }

    /// <summary>
    /// After one day the festival still runs, and only the task's snack is paid, as the player can
    /// fetch the chest. After 20 days the chest is paid too.
    /// </summary>
    [TestCase(1, 0)]
    [TestCase(20, 1, Description = "the festival is over, and nobody can reach its chest any more")]
    public void WhatWasDoneAndNotFetchedIsPaid(int days, int chests)
    {
        const int Videos = 10003, Snack = 100201, OfTheChest = 100504;
        PlayerStand.EnterMap(Run, "en", 25);
        HallStand.BeginFestival(0, 12);
        Tasks.Load();
        Tasks.ClearData();
        // Put in with its one video already seen, so it is done but not fetched. Save hands it to
        // the game that comes back.
        Tasks.AddActivityTaskDatas(new(Videos, 1, 0));
        Tasks.Save();
        PropManager.AddProp(Stars, ActivityTaskManager.StarsForChest - 5, false);   // the task brings the last ones
        var (snacks, gifts) = (Owned(Snack), Owned(OfTheChest));
        Run.Frames(1);
        KillAndComeBack(TimeSpan.FromDays(days));
        Run.Seconds(1);
        Assert.That((Owned(Snack) - snacks, Owned(OfTheChest) - gifts), Is.EqualTo((1, chests)));
    }

    [TestCase(17010021, 7)]
    [TestCase(10010041, 0)]
    public void DishesCountInTheFestivalsRestaurant(int level, int counted)
    {
        const int FestiveKitchen = 10005;
        PlayerStand.Start(Run, reached: 25);
        HallStand.BeginFestival(0, 12);
        Tasks.Load();
        Tasks.AddActivityTaskDatas(new(FestiveKitchen, 0, 0));
        Dev.Level.Enter(Run, level);
        // Seven dishes are entered by hand and the check after a win is called directly, so no
        // level is played. They count for the first level and not for the second, which lies
        // outside the festival's restaurant.
        GameLogicManager.InScene!.offerDishNum = 7;
        GameLogicManager.InScene.GameWinCheckTask();
        Assert.That(Tasks.ActivityTaskDatas[FestiveKitchen].Progress, Is.EqualTo(counted));
    }

    [Test]
    public void TheTaskOfVideosPlaysOneAndShowsWhatItBrought()
    {
        const int Videos = 10003;
        PlayerStand.EnterMap(Run, "en", 25);
        HallStand.BeginFestival(0, 12);
        // The only task is the one added here, so it must stand in the first row.
        Tasks.ClearData();
        Tasks.AddActivityTaskDatas(new(Videos, 0, 0));
        UIManager.OpenPanel("ChristmasTaskPanel");
        Run.Seconds(1);
        Run.Tap("ChristmasTaskPanel/BG/Task1/PlayBtn");
        Run.Until(() => AdScreen.IsPlaying, 5, "the video");
        // The panel is away during the video and has to come back by itself, with the reward ready
        // to fetch.
        Run.Until(() => IsOpen("ChristmasTaskPanel"), 90, "the tasks again");
        Assert.That(World.Find("ChristmasTaskPanel/BG/Task1")!.Get<FestivalActivityTaskItem>()!.receiveBtn.Object.Shown, Is.True);
    }

    [Test]
    public void ADayWithOneTaskIsSaved()
    {
        PlayerStand.Start(Run, reached: 25);
        var table = CDManager.Data<ActivityTaskInfoTable>();
        var only = table.DateTaskInfoDic[1][0];
        // Leaves the first day a single task. Sign-in tasks go for every day, since one would
        // otherwise join it.
        table.ActivityTaskInfo.RemoveAll(task => task != only && (task.days == 1 || task.completeType == (int)EActivityTaskType.SignIn));
        // The table also keeps its tasks by day, and that directory has to match the shortened
        // list.
        table.MakeDirectory();
        HallStand.BeginFestival(0, 12);
        Tasks.Load();
        Assert.That(Tasks.ActivityTaskDatas.Keys, Is.EqualTo(new[] { only.id }));
        Run.Seconds(0.1);
        KillAndComeBack();
        Assert.That(Tasks.ActivityTaskDatas.Keys, Is.EqualTo(new[] { only.id }));
    }

    [Test]
    public void EverySeasonBeginsOnItsFirstDay()
    {
        string Season() => $$"""{"startDate": "{{DateText.Write(Global.GetServerTimeUtc())}}", "endDate": "{{DateText.Write(Global.GetServerTimeUtc().AddDays(26))}}"}""";
        PlayerStand.Start(Run, reached: 25);
        Tasks.Load();
        Assert.That(Tasks.ActivityTaskDatas, Is.Empty, "without a festival");
        foreach (var year in (int[])[1, 2])
        {
            Run.Travel(TimeSpan.FromDays(365));
            HallStand.BeginFestival(0, 12);
            // Kept in a variable because Season reads the clock: the second message must have the
            // very same dates to count as the same season.
            var season = Season();
            FestivalActivityTaskData.Instance.TaskInitialzed(season);
            Tasks.Load();
            var table = CDManager.Data<ActivityTaskInfoTable>();
            // Of the three tasks one belongs to no particular day and is left out. The other two
            // must be those of day 1, in the second year as in the first.
            Assert.That(Tasks.ActivityTaskDatas.Keys.Select(table.GetDays).Where(static day => day > 0), Is.EqualTo(new[] { 1, 1 }), $"year {year}");
            // In the second year this shows the clearing: the first ended with 100 stars and the
            // final reward received.
            Assert.That((Tasks.GetFinalRewardReceivedStatus(), Owned(Stars)), Is.EqualTo((false, 0)));

            PropManager.AddProp(Stars, 100, true);
            Tasks.SetFinialRewardIsReceived();
            FestivalActivityTaskData.Instance.TaskInitialzed(season);
            Assert.That((Tasks.GetFinalRewardReceivedStatus(), Owned(Stars)), Is.EqualTo((true, 100)), "the same season");
        }
    }
}
