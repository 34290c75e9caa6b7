/*
 * Switches the language inside the running game and reads the labels on the screen to see that
 * none is left behind. Translate swaps the text table for one with marked French, and AllIsFrench
 * gathers labels and looks for the mark. The first test goes through the open panel, the loading
 * screen, the map and a new panel, then restarts to see that the choice was kept. The second
 * covers which language is taken when the saved number is no usable choice.
 */
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Tests.Game.Config;

/// <summary>The whole game, with a French that puts "fr " before every English text.</summary>
public class LanguageTests : GameTest
{
    static void Translate()
    {
        var texts = CDManager.Data<MultiLanguageInfoTable>();
        var french = new MultiLanguageInfoTable { MultiLanguageInfo = texts.MultiLanguageInfo.ConvertAll(text => new MultiLanguageInfo { id = text.id, en = text.en, fr = "fr " + text.en }) };
        french.MakeDirectory();
        // Only the table object is replaced, so this must come after the tables are loaded and
        // before French is picked.
        CDManager.Configuries![nameof(MultiLanguageInfoTable)].TableObject = french;
    }

    // Names of languages and of the player, numbers and times are the same everywhere.
    static void AllIsFrench(string what, SceneObject? within = null)
    {
        var labels = new List<Label>();
        if (within is null)
            World.All(labels);
        else
            within.AllBelow(labels, hidden: false);
        // Language names are left out by their parent. Texts of three letters or fewer are passed
        // over, which spares numbers and short units.
        var words = labels.Where(label => label.Object.Parent?.Get<LanguageToggleItem>() is null).Select(label => label.Text)
            .Where(text => text.Count(char.IsLetter) > 3).ToList();
        // An empty list would pass the second half by itself, so it counts as a failure.
        Assert.That(words, Is.Not.Empty.And.All.StartsWith("fr "), what);
    }

    [Test]
    public void APickedLanguageIsEverywhereAtOnceAndStays()
    {
        using var run = Headless.Start();
        PlayerStand.EnterMap(run, "en", reached: 4);
        Translate();
        // Opens the map's menu, then the settings, then the list of languages, with a second for
        // each panel to appear.
        foreach (var way in (string[])["FlexibleBtn", "SettingBtn_5", "BG/Own/LanguageBtn"])
        {
            run.Tap(way);
            run.Seconds(1);
        }
        run.Tap("Content/French");
        AllIsFrench("the open panel", World.Find("LanguagePanel"));

        // The loading screen is short-lived, so it is awaited and read before the map is.
        run.Until(() => World.Find("TipsTxt") is not null, 5, "the loading screen");
        Assert.That(World.Find("TipsTxt")!.Get<Label>()!.Text, Does.StartWith("fr "));
        run.Until(() => World.Find("TipsTxt") is null && UiInput.Enabled, 20, "the map again");
        AllIsFrench("the map");
        UIManager.OpenPanel("SettingPanel");
        run.Seconds(1);
        AllIsFrench("a new panel", World.Find("SettingPanel"));

        Loop.Quit();
        Statics.Reset();
        // The device now says German, so French after the restart can come only from the saved
        // choice.
        Platform.Device.Locale = "de-DE";
        GameStart.Run();
        run.Until(() => Global.GameInitialized, 30, "the next start");
        Assert.That(LanguageManager.Instance.CurrentLanguage, Is.EqualTo(LanguageType.French));
        // City names are texts numbered from 310000, here 310000 + 16.
        Assert.That(LanguageManager.Instance.GetCityName(16), Is.Not.Empty.And.EqualTo(LanguageManager.Instance.GetText(310016)));
    }

    /// <summary>
    /// -1 and 11 are no usable choice, so the German device decides. A saved Korean wins over the
    /// device.
    /// </summary>
    [TestCase(-1, LanguageType.German, "Los Angeles")]
    [TestCase(11, LanguageType.German, "Los Angeles")]
    [TestCase((int)LanguageType.Korean, LanguageType.Korean, "로스앤젤레스")]
    public void WithoutASoundChoiceTheSystemDecides(int saved, LanguageType language, string firstCity)
    {
        using var run = Headless.Start();
        ShareTables();
        Platform.Device.Locale = "de-DE";
        PlayerRuntimeData.Load(false);
        PlayerRuntimeData.PlayerLanguage(saved);
        // The language is settled in this call, so locale and saved number have to be set before
        // it.
        LanguageManager.Instance.LoadLanguageConfig();
        Assert.That(LanguageManager.Instance.CurrentLanguage, Is.EqualTo(language));
        Assert.That(LanguageManager.Instance.GetCityName(1), Is.EqualTo(firstCity));
    }
}
