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

    [TestCaseSource(nameof(Stages))]
    public void EachStagePlaysToItsEnd(Stage stage)
    {
        Tobrellan.Baker.Bakery.EnsureReady();
        using var run = Headless.Start();
        foreach (var line in stage.Begin(run))
            Assert.DoesNotThrow(() => line.Run(), line.Name);
    }
}
