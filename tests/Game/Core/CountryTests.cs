/*
 * Checks how the country look-up fills the stored CountryCode and Country. Two tests start a
 * headless run, open the baked assets, prepare either a web answer or the device's locale, and let
 * the look-up run for at most 11 seconds before they read Prefs. The last one needs only the
 * tables and holds the guild countries against their names.
 */
using Tobrellan.Baker;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.GuildSystem;
using Tobrellan.Services;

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
        // The stored SE makes an overwrite visible: an answer without a country, without JSON or
        // with status 503 must leave it.
        Prefs.Set("CountryCode", "SE");
        Web.Register(Settings.Text("countryService"), _ => WebAnswer.Of(answer, status));
        var lookUp = BootStrap.QueryClientCountryCodeAsync();
        run.Until(() => lookUp.IsCompleted, 11);
        Assert.That((lookUp.IsCompletedSuccessfully, Prefs.Text("CountryCode")), Is.EqualTo((true, code)));
    }

    /// <summary>
    /// A code may be stored without a name: de_AT.UTF-8 gives AT and an empty Country, and en,
    /// which has no region, ends as US.
    /// </summary>
    [TestCase("es-MX", "MX", "MX")]
    [TestCase("sv_SE.UTF-8", "SE", "SE")]
    [TestCase("de_AT.UTF-8", "AT", "")]
    [TestCase("zh-Hant-TW", "TW", "")]
    [TestCase("en", "US", "US")]
    public void OnlyACountryWithGuildsHasAName(string locale, string code, string country)
    {
        using var run = Headless.Start();
        Assets.Open(Bakery.EnsureReady());
        Platform.Device.Locale = locale;
        var lookUp = BootStrap.QueryClientCountryCodeAsync();
        run.Until(() => lookUp.IsCompleted, 11);
        Assert.That((Prefs.Text("CountryCode"), Prefs.Text("Country")), Is.EqualTo((code, country)));
    }

    [Test]
    public void WhereverGuildsComeFromTheirCountryIsCalledByName()
    {
        ShareTables();
        LanguageManager.Instance.ChangeLanguageDic();
        Assert.That(NeighbourLists.Shipped.Countries.Select(country => GuildWords.Country(country.Code)), Has.None.Null.And.None.Empty);
    }
}
