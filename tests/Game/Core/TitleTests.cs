using Tobrellan.Engine;
using Tobrellan.Game;

namespace Tobrellan.Tests.Game.Core;

public class TitleTests
{
    [Test]
    public void AFreshGameOffersToPlay()
    {
        using var run = Headless.Start();
        GameStart.Run();
        run.Until(() => Global.GameInitialized, 10);
        Assert.That(Global.Instance.PlayBtn!.Object.ShownInTree);
    }
}
