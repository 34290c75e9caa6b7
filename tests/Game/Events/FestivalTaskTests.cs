using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Tests.Game.Map;

namespace Tobrellan.Tests.Game.Events;

/// <summary>The daily tasks of the Christmas festival.</summary>
public class FestivalTaskTests : MapTest
{
    static ActivityTaskManager Tasks => ActivityTaskManager.Instance;

    [Test]
    public void EveryDayHasThreeTasksAndTheyCountUntilTheyAreDone()
    {
        PlayerStand.Start(Run, reached: 25);
        HallStand.BeginFestival(0, 20);
        Tasks.Load();
        var today = Tasks.ActivityTaskDatas.Keys.ToList();
        Assert.That((today.Count, today[0]), Is.EqualTo((3, 10001)));

        var task = Tasks.ActivityTaskDatas.Values.Last();
        Tasks.CheckActivityTask(task.Type, task.Target + 2);
        Assert.That((task.Status, Tasks.CheckActivityTask(task.Type, 1)), Is.EqualTo((EActivityTaskStatus.EDTS_WaitReward, false)));
        Tasks.Load();
        Assert.That(Tasks.ActivityTaskDatas.Keys, Is.EqualTo(today));
        Assert.That(Tasks.ActivityTaskDatas[task.Id].Status, Is.EqualTo(EActivityTaskStatus.EDTS_WaitReward));

        Run.Travel(TimeSpan.FromDays(1));
        Run.Seconds(1);
        Tasks.RuntimeUpdate();
        Assert.That(Tasks.ActivityTaskDatas.Keys, Has.Count.EqualTo(3).And.Not.EqualTo(today));

        UIManager.OpenPanel("ChristmasTaskPanel");
        Run.Seconds(1);
    }
}
