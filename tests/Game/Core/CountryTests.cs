using Tobrellan.Baker;
using Tobrellan.Engine;
using Tobrellan.Game;

namespace Tobrellan.Tests.Game.Core;

public class CountryTests : GameTest
{
    [TestCase("""{ "country": "France", "countryCode": "FR" }""", 200, "FR")]
    [TestCase("""{ "countryCode": "FR" }""", 200, "SE")]
    [TestCase("no JSON", 200, "SE")]
    [TestCase("", 503, "SE")]
    public void OnlyAWholeAnswerChangesTheCountry(string answer, int status, string code)
    {
        using var run = Headless.Start();
        Assets.Open(Bakery.EnsureReady());
        Prefs.Set("CountryCode", "SE");
        Web.Register(Settings.Text("countryService"), _ => WebAnswer.Of(answer, status));
        var lookUp = BootStrap.QueryClientCountryCodeAsync();
        run.Until(() => lookUp.IsCompleted, 11);
        Assert.That((lookUp.IsCompletedSuccessfully, Prefs.Text("CountryCode")), Is.EqualTo((true, code)));
    }
}
