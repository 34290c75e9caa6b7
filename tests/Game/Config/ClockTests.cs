/*
 * Runs the game without a screen to check two timing rules: server time stays right when an answer
 * arrives just after a pause, and a countdown reports its end once.
 */
using Tobrellan.Engine;
using Tobrellan.Game;

namespace Tobrellan.Tests.Game.Config;

public class ClockTests
{
    [Test]
    public void AnAnswerThatComesRightAfterASleepDoesNotCountTheSleepTwice()
    {
        using var run = Headless.Start();
        PlayerStand.Start(run);
        Loop.Pause(true);
        Loop.Frame(90_000);
        Loop.Pause(false);
        // Posted right after the 90-second pause; adding the pause to this fresh time would miss
        // by far more than two seconds.
        Loop.Post(() => Global.SetServerTimeUtc(Clock.DeviceUtc));
        run.Seconds(1);
        Assert.That(Global.GetServerTimeUtc(), Is.EqualTo(Clock.DeviceUtc).Within(TimeSpan.FromSeconds(2)));
    }

    [Test]
    public void ACountdownTellsOnceThatItsTimeIsUp()
    {
        using var run = Headless.Start();
        var (countdown, told) = (new SceneObject("Time").Add<Countdown>(), 0);
        countdown.Over.Add(() =>
        {
            // The handler asks again at once, and the limit of 100 ends the test even if each
            // question were answered.
            if (++told < 100)
                countdown.Ask(() => 0);
        });
        countdown.Ask(() => 0);
        run.Frames(3);
        Assert.That(told, Is.EqualTo(1));
    }
}
