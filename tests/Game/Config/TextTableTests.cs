/*
 * Checks how texts are chosen by language and how a label shows them. SetTexts installs a small
 * text table in CDManager before each test, and Text switches the shared LanguageManager to a
 * language before it looks up an id. The label, tip and allocation tests call Text for that switch
 * and ignore its result.
 */
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Tests.Game.Config;

public class TextTableTests : GameTest
{
    [SetUp]
    public void SetTexts()
    {
        var texts = new MultiLanguageInfoTable
        {
            MultiLanguageInfo =
            [
                new() { id = 1, zh = "开始" },
                new() { id = 2, zh = "继续", en = "Go on", de = "" },
                new() { id = 401002, en = "Second tip" },
                new() { id = 401001, en = "First tip" },
                new() { id = 402000, en = "No tip" },
            ],
        };
        texts.MakeDirectory();
        // This replaces the whole set of tables, so the text table is the one configuration these
        // tests can find.
        CDManager.Configuries = new() { [nameof(MultiLanguageInfoTable)] = new ConfigureData { TableObject = texts, IsLoaded = true } };
    }

    static string Text(LanguageType language, int id)
    {
        LanguageManager.Instance.CurrentLanguage = language;
        // The language has to be set first, because the dictionary is rebuilt for the current one.
        LanguageManager.Instance.ChangeLanguageDic();
        return LanguageManager.Instance.GetText(id);
    }

    // One step back to another language, no more.
    [TestCase(1, LanguageType.English, "开始")]
    [TestCase(1, LanguageType.ChineseTraditional, "开始")]
    [TestCase(1, LanguageType.German, "")]
    [TestCase(2, LanguageType.French, "Go on")]
    [TestCase(2, LanguageType.German, "")]
    [TestCase(3, LanguageType.English, "")]
    public void MissingTextsFallBackOnce(int id, LanguageType language, string text) => Assert.That(Text(language, id), Is.EqualTo(text));

    [Test]
    public void TipsComeInOrder()
    {
        // The rows hold 401002 before 401001, so the expected order shows that the ids are sorted;
        // 402000 is left out.
        Text(LanguageType.English, 1);
        Assert.That(LanguageManager.Instance.GetTipsLanguageIdList(), Is.EqualTo(new[] { 401001, 401002 }));
    }

    [TestCase(false, "Go on")]
    [TestCase(true, "Go\u00A0on")]
    public void ALabelShowsItsTextFromTheBeginning(bool unbroken, string text)
    {
        Text(LanguageType.English, 2);
        // The label stays hidden until key and isNoPlace are set, so its first text already
        // follows both. With isNoPlace the space becomes a no-break space.
        var label = new SceneObject("hidden") { Shown = false };
        label.Add<Label>();
        var shown = label.Add<UIText>();
        (shown.Key, shown.isNoPlace) = (2, unbroken);
        label.Shown = true;
        Assert.That(label.Get<Label>()!.Text, Is.EqualTo(text));

        // Without isNow the visible text stays as it was; the next call, with isNow, replaces it.
        shown.ChangeKey(1, isNow: false);
        Assert.That(label.Get<Label>()!.Text, Is.EqualTo(text));
        shown.ChangeKey(1, isNow: true);
        Assert.That(label.Get<Label>()!.Text, Is.EqualTo("开始"));
    }

    [Test]
    public void LookingUpATextAllocatesNothing()
    {
        Text(LanguageType.English, 2);
        var manager = LanguageManager.Instance;
        // One call before measuring keeps one-time allocations of the first lookup out of the
        // count.
        manager.GetText(2);
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 1000; i++)
            manager.GetText(2);
        Assert.That(GC.GetAllocatedBytesForCurrentThread() - before, Is.Zero);
    }
}
