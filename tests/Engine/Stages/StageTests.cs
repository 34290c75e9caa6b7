/*
 * Runs each stage as a test case of its own, once to its end and again with Esc pressed part of
 * the way through. Play drives a headless run frame by frame, counts the frames, and can cut a
 * stage short by throwing from the frame callback. The full run gives the length from which the
 * moments for Esc are taken.
 */
using Tobrellan.Dev;
using Tobrellan.Engine;

namespace Tobrellan.Tests.Engine;

/// <summary>Plays every stage of the game as the stage browser does, only faster.</summary>
public class StageTests : EngineTest
{
    static IEnumerable<TestCaseData> Stages()
    {
        System.Reflection.Assembly.Load("Tobrellan.Game");
        return Stage.All().Select(stage => new TestCaseData(stage) { TestName = stage.Name });
    }

    static IEnumerable<TestCaseData> StagesOfTheWholeGame() => Stages().Where(static data => ((Stage)data.Arguments[0]!).Name is not ("Showcase/Showcase" or "Config/Texts/Language"))
        .Select(static data => data.SetName($"{data.TestName}, Esc"));

    [TestCaseSource(nameof(Stages))]
    public void EachStagePlaysToItsEnd(Stage stage)
    {
        Tobrellan.Baker.Bakery.EnsureReady();
        using var run = Headless.Start();
        foreach (var line in stage.Begin(run))
            Assert.DoesNotThrow(() => line.Run(), line.Name);
    }

    // Also while something is paid, counted or given
    [TestCaseSource(nameof(StagesOfTheWholeGame))]
    public void EscAtAnyMomentLeavesTheGameInOrder(Stage stage)
    {
        Tobrellan.Baker.Bakery.EnsureReady();
        var (frames, _) = Play(stage, until: int.MaxValue);
        // Quarters of the full length: of 200 frames, Esc comes at 50, 100 and 150.
        for (var moment = 1; moment <= 3; moment++)
            Assert.That(Play(stage, until: frames * moment / 4).Disorder, Is.Null, $"Esc in frame {frames * moment / 4} of {frames}");
    }

    // Where the stage is cut short, Esc is pressed, and the game comes to rest.
    static (int Frames, string? Disorder) Play(Stage stage, int until)
    {
        var frames = 0;
        using var run = Headless.Start(nextFrame: () =>
        {
            Loop.Frame(1 / 60.0);
            // Compares before counting up, so the frame is finished first and the count then
            // stands one past until. The frames after Esc can't throw again.
            if (frames++ == until)
                throw new OperationCanceledException();
        });
        try
        {
            // Checks are left out, as only the playing matters here.
            foreach (var line in stage.Begin(run).Where(static line => !line.IsCheck))
                line.Run();
            return (frames, null);
        }
        catch (OperationCanceledException)
        {
            run.Key(Key.Escape);
            run.Seconds(15);
            return (frames, Monkey.Disorder());
        }
    }
}
