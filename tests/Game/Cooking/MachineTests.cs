/*
 * Checks TimedRun, the timer behind working machines, and the stock of AutoProductManager. Start
 * builds a run of one 2-second step, lets the test adjust it and runs it on a bare component. The
 * callbacks write to a list, so a test advances the frames and then compares what was told and in
 * which state the run is.
 */
using Tobrellan.Engine;
using Tobrellan.Game;

namespace Tobrellan.Tests.Game.Cooking;

public class MachineTests : CookingTest
{
    sealed class Machine : Component;

    static (TimedRun Run, List<string> Told, Machine Owner) Start(Action<TimedRun>? setUp = null)
    {
        var told = new List<string>();
        var owner = new SceneObject("machine").Add<Machine>();
        var run = new TimedRun { StepTime = 2, Finished = () => told.Add("done"), StepDone = () => told.Add("step"), Burned = () => told.Add("burnt") };
        // The settings are changed before Go, so they already hold when the run begins.
        setUp?.Invoke(run);
        owner.Run(run.Go());
        return (run, told, owner);
    }

    /// <summary>
    /// The time needed is 2 seconds divided by the speed: 4 at 0.5 and about 1.33 at 1.5. At speed
    /// 0 the run makes no progress.
    /// </summary>
    [TestCase(1f, 1.9, "")]
    [TestCase(1f, 2.1, "done")]
    [TestCase(0.5f, 3.9, "")]
    [TestCase(0.5f, 4.1, "done")]
    [TestCase(1.5f, 1.4, "done")]
    [TestCase(0f, 60, "")]
    public void ARunGoesAsFastAsItsFire(float speed, double seconds, string told)
    {
        var run = Start(run => run.Speed = () => speed);
        Seconds(seconds);
        Assert.That(string.Join(" ", run.Told), Is.EqualTo(told));
    }

    [Test]
    public void StepsWaitForEachOther()
    {
        var (run, told, _) = Start(run => run.Steps = 3);
        Seconds(10);
        // After the first step the run waits for Next, however long that takes. The last step
        // tells done instead of step.
        Assert.That((run.Now, run.Step, told.Count), Is.EqualTo((TimedRun.State.Waiting, 1, 1)));
        run.Next();
        Seconds(2.1);
        run.Next();
        Seconds(2.1);
        Assert.That(told, Is.EqualTo(new[] { "step", "step", "done" }));
    }

    [Test]
    public void ItStandsStillWithTheLevel()
    {
        var (_, told, _) = Start();
        Seconds(1);
        GameInstance.LevelCurrentStatus = EGameStatus.EGSPaused;
        Seconds(10);
        GameInstance.LevelCurrentStatus = EGameStatus.EGSRunning;
        // 1 + 0.9 seconds stay below the 2 needed, and the next 0.2 go beyond them. The 10 paused
        // seconds must not count.
        Seconds(0.9);
        Assert.That(told, Is.Empty);
        Seconds(0.2);
        Assert.That(told, Is.EqualTo(new[] { "done" }));
    }

    [TestCase(2.5, "done", TimedRun.State.Done)]
    [TestCase(5.2, "done burnt", TimedRun.State.Burnt)]
    public void WhatIsDoneBurnsLater(double seconds, string told, TimedRun.State state)
    {
        // Burning is counted from the end of the work: 2 + 3 = 5 seconds, which lies between the
        // two cases.
        var run = Start(run => run.BurnTime = 3);
        Seconds(seconds);
        Assert.That((string.Join(" ", run.Told), run.Run.Now), Is.EqualTo((told, state)));
    }

    [Test]
    public void ItMayStartAgainFromItsOwnEnd()
    {
        var done = 0;
        var (run, _, owner) = Start(run => run.IdleWhenDone = true);
        run.Finished = () =>
        {
            // The run is started again from inside its own callback, so it must already be ready
            // for a new Go at that moment. Three runs of 2 seconds end at 2, 4 and 6, and after
            // the third it rests in Idle.
            if (++done < 3)
                owner.Run(run.Go());
        };
        Seconds(4.1);
        Assert.That(done, Is.EqualTo(2));
        Seconds(10);
        Assert.That((done, run.Now), Is.EqualTo((3, TimedRun.State.Idle)));
    }

    [TestCase(NoTime.Block, "", TimedRun.State.Working)]
    [TestCase(NoTime.Finish, "done", TimedRun.State.Done)]
    [TestCase(NoTime.Stop, "", TimedRun.State.Idle)]
    public void WithoutAWorkTimeItDoesAsItWasTold(NoTime what, string told, TimedRun.State state)
    {
        ExpectLog("machine worktime error");
        // A step time of -1 logs an error, and IfNoTime decides the rest: Block keeps working
        // without an end, Finish is done at once and Stop returns to Idle.
        var run = Start(run => (run.StepTime, run.IfNoTime) = (-1, what));
        Frames(3);
        Assert.That((string.Join(" ", run.Told), run.Run.Now), Is.EqualTo((told, state)));
    }

    [Test]
    public void TheCookTimePropEndsARunInTheNextFrame()
    {
        PropManager.IsUseCutDownCookTime = true;
        var early = Start();
        Frames(2);
        Assert.That(early.Told, Is.EqualTo(new[] { "done" }));

        PropManager.IsUseCutDownCookTime = false;
        // This run starts without the prop and gets it halfway, so the flag has to be read while
        // the run is going and not just at its start.
        var late = Start();
        Seconds(0.5);
        PropManager.IsUseCutDownCookTime = true;
        Frames(2);
        Assert.That(late.Told, Is.EqualTo(new[] { "done" }));
    }

    [Test]
    public void AStockedMachineHandsOutAllBeforeItRefills()
    {
        var machine = new SceneObject("rice").Add<AutoProductManager>();
        (machine.capacity, machine.normalWorkTime) = (2, 1);
        Seconds(1.2);
        // Both portions are ready after one work time of 1 second and the third request is
        // refused. A new stock is there 1.2 seconds after the last portion was taken, and a null
        // target is enough to take one.
        Assert.That((machine.AddSlotToTarget(null), machine.AddSlotToTarget(null), machine.AddSlotToTarget(null)), Is.EqualTo((true, true, false)));
        Seconds(1.2);
        Assert.That(machine.AddSlotToTarget(null));
    }
}
