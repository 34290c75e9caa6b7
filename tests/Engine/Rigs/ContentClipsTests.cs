using Tobrellan.Baker;
using Tobrellan.Engine;

namespace Tobrellan.Tests.Engine.Rigs;

public class ContentClipsTests : EngineTest
{
    [OneTimeSetUp]
    public void Bake() => Bakery.EnsureReady();

    // A clip whose event finds nobody leaves a screen waiting for ever.
    [Test]
    public void EveryClipOfTheGameCanBeReadAndItsEventsFindSomebody() => Assert.That(ClipFiles.CheckAll(), Is.Empty);
}
