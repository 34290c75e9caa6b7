using Tobrellan.Baker;

namespace Tobrellan.Tests.Game;

/// <summary>Whichever test of the game runs first finds the packs up to date.</summary>
[SetUpFixture]
public class Baked
{
    [OneTimeSetUp]
    public void Bake() => Bakery.EnsureReady();
}
