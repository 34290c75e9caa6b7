using NUnit.Framework;
using Tobrellan.Engine;
using Tobrellan.Game;

namespace Tobrellan.Tests.Game.Core;

public class JumpTests
{
    [Test]
    public void Look()
    {
        using var run = Headless.Start();
        GameStart.Run();
        run.Seconds(0.6);
        run.Shot("/tmp/core/p0.png", 0.5f);
        run.Until(() => Scenes.Active.Name == "StartUp", 10);
        for (var i = 1; i < 60 && !Global.GameInitialized; i++)
        {
            if (i % 4 == 0)
                run.Shot($"/tmp/core/p{i}.png", 0.25f);
            run.Frames(2);
        }
        TestContext.Out.WriteLine(Clock.Now);
        run.Shot("/tmp/core/q0.png", 0.25f);
        run.Seconds(0.25);
        run.Shot("/tmp/core/q1.png", 0.25f);
        run.Seconds(0.25);
        run.Shot("/tmp/core/q2.png", 0.25f);
    }
}
