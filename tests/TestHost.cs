using Tobrellan.Services;

namespace Tobrellan.Tests;

[SetUpFixture]
public class TestHost
{
    [OneTimeSetUp]
    public void StartServices() => LocalServices.Start();
}
