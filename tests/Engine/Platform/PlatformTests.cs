/*
 * Checks what the engine keeps on the device and asks of it: preferences, secrets, locale, links
 * and the device id. Preferences reach their file when a frame runs, so a test runs one before
 * Reload reads them back. The locale and link tests first put a fresh Platform.Device in place,
 * and the link test reads from it which address was opened.
 */
using Tobrellan.Engine;

namespace Tobrellan.Tests.Engine;

public class PlatformTests : EngineTest
{
    [Test]
    public void PrefsComeBackAsTheyWereSet()
    {
        Prefs.Set("coins", 12);
        // A whole number set as a float must stay a float in the file, or Int below would return 1
        // and not its default 7.
        Prefs.Set("volume", 1f);
        Prefs.Set("name", "Vez \"🍋\"\n");
        Prefs.Set("gone", 1);
        Prefs.Delete("gone");
        Frames(1);
        Prefs.Reload();

        Assert.That(Prefs.Int("coins"), Is.EqualTo(12));
        Assert.That(Prefs.Float("volume"), Is.EqualTo(1f));
        Assert.That(Prefs.Text("name"), Is.EqualTo("Vez \"🍋\"\n"));
        Assert.That(Prefs.Has("gone"), Is.False);
        Assert.That(Prefs.Int("volume", 7), Is.EqualTo(7), "another kind counts as missing");
    }

    [Test]
    public void AHalfWrittenPrefsFileCostsOneFrameAtMost()
    {
        Prefs.Set("coins", 12);
        Frames(1);
        Prefs.Set("coins", 13);
        // The second write pushes 12 into the spare copy, which is what is left once prefs.json
        // breaks off.
        Frames(1);
        File.WriteAllText(Files.Full("prefs.json"), "{ \"coins\": 1");
        Prefs.Reload();

        ExpectLog("prefs.json");
        Assert.That(Prefs.Int("coins"), Is.EqualTo(12));
    }

    [Test]
    public void SecretsAreReadableOnlyWithTheirKeyAndName()
    {
        Secrets.Write("ticket", "open sesame");
        var folder = Files.Full("secrets");
        Assert.That(Secrets.Read("ticket"), Is.EqualTo("open sesame"));
        Assert.That(Directory.GetFiles(folder).Select(File.ReadAllText), Has.None.Contain("sesame"));
        if (!OperatingSystem.IsWindows())
            Assert.That(File.GetUnixFileMode(Path.Combine(folder, "key")), Is.EqualTo(UnixFileMode.UserRead | UnixFileMode.UserWrite));

        Secrets.Write("other", "x");
        // File names hold the secret's name as lower-case hex. The ticket's file was written with
        // the same key, so it is the tie to the name that must refuse it here.
        File.Copy(Directory.GetFiles(folder, Convert.ToHexStringLower("ticket"u8))[0], Directory.GetFiles(folder, Convert.ToHexStringLower("other"u8))[0], true);
        ExpectLog("\"other\"");
        Assert.That(Secrets.Read("other"), Is.Null, "a file under another's name opens nothing");

        Secrets.Delete("ticket");
        Assert.That(Secrets.Read("ticket"), Is.Null);
    }

    /// <summary>
    /// The fifth of February shows the order of day and month. An underscore and an encoding suffix
    /// are accepted, and an unknown language gets the day first.
    /// </summary>
    [TestCase("de-AT", SystemLanguage.German, "05.02.2026")]
    [TestCase("en-US", SystemLanguage.English, "2/5/2026")]
    [TestCase("en_GB.UTF-8", SystemLanguage.English, "05/02/2026")]
    [TestCase("zh-Hant-HK", SystemLanguage.ChineseTraditional, "2026/2/5")]
    [TestCase("zh-CN", SystemLanguage.ChineseSimplified, "2026/2/5")]
    [TestCase("zh", SystemLanguage.Chinese, "2026/2/5")]
    [TestCase("tlh", SystemLanguage.Unknown, "05/02/2026")]
    public void LanguageAndDatesFollowTheDevice(string locale, SystemLanguage language, string day)
    {
        Platform.Device = new() { Locale = locale };
        Assert.That(Platform.Language, Is.EqualTo(language));
        Assert.That(Platform.DateText(new DateTime(2026, 2, 5)), Is.EqualTo(day));
    }

    [TestCase("https://example.org/a b", "https://example.org/a%20b")]
    [TestCase("mailto:help@example.org", "mailto:help@example.org")]
    [TestCase("file:///etc/passwd", null)]
    [TestCase("calc.exe", null)]
    public void OnlyWebAndMailAddressesLeaveTheGame(string address, string? shown)
    {
        Platform.Device = new();
        // A null in the case means refused: OpenUrl returns false and Shown stays empty.
        Assert.That(Platform.OpenUrl(address), Is.EqualTo(shown != null));
        Assert.That(Platform.Device.Shown, Is.EqualTo(shown ?? ""));
    }

    [Test]
    public void TheDeviceKeepsItsId()
    {
        var id = Platform.DeviceId;
        Assert.That(id, Has.Length.EqualTo(32));
        Assert.That(Platform.DeviceId, Is.EqualTo(id));
    }
}
