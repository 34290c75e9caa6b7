using Tobrellan.Engine;
using Tobrellan.Services;

namespace Tobrellan.Tests;

[SetUpFixture]
public class TestHost
{
    [OneTimeSetUp]
    public void StartServices()
    {
        LocalServices.Start();
        // Or each new event would open its panel in every older test. Who wants them says Calendar.UseShipped().
        Statics.OnReset(Calendar.UseNone);
    }

    // Before any test: packs that were opened earlier stay open, without their sounds.
    [OneTimeSetUp]
    public void Bake() => Tobrellan.Baker.Bakery.EnsureReady();
}
