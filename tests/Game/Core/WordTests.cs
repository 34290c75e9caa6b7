/*
 * Checks the small functions that turn values into text and back: player names, times, amounts,
 * versions and photo files. Most are plain calls with a value and the expected result; only the
 * times need the tables and a language loaded first.
 */
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;
using static Tobrellan.Game.CommonDefine.Common;

namespace Tobrellan.Tests.Game.Core;

public class WordTests : GameTest
{
    /// <summary>
    /// 0 is a valid name. 2 stands for empty or blank names, markers and a backslash at the end, 3
    /// for a name of 33 characters.
    /// </summary>
    [TestCase("Vez", 0)]
    [TestCase("", 2)]
    [TestCase("   ", 2)]
    [TestCase("a;tb3;b", 2)]
    [TestCase("end\\", 2)]
    [TestCase("123456789012345678901234567890123", 3)]
    public void NamesAreChecked(string name, int error) => Assert.That(SpecialWordManager.Check(name), Is.EqualTo(error));

    /// <summary>
    /// A sign becomes a number between semicolons, such as ;tb14; for the dot, and must come back
    /// unchanged.
    /// </summary>
    [TestCase("a.b", "a;tb14;b")]
    [TestCase("<b>'x'</b>", ";tb7;b;tb8;;tb6;x;tb6;;tb7;;tb3;b;tb8;")]
    public void SignsTravelAsMarkers(string name, string sent)
    {
        Assert.That(SpecialWordManager.ReplSpecialSign(name), Is.EqualTo(sent));
        Assert.That(SpecialWordManager.ReplTransferSign(sent), Is.EqualTo(name));
    }

    /// <summary>
    /// Neither an unknown number nor one too large for an integer may throw; the marker just
    /// disappears.
    /// </summary>
    [TestCase("a;tb15;b")]
    [TestCase("a;tb99999999999999999999;b")]
    public void MarkersOfOthersThatMeanNothingAreDropped(string sent) => Assert.That(SpecialWordManager.ReplTransferSign(sent), Is.EqualTo("ab"));

    /// <summary>
    /// The second text keeps the two largest units: 3725 seconds are 1h 2m 5s, and the 5s are left
    /// out. Negative times give empty texts.
    /// </summary>
    [TestCase(0, "00:00:00", "0m 0s")]
    [TestCase(3599, "00:59:59", "59m 59s")]
    [TestCase(3725, "01:02:05", "1h 2m")]
    [TestCase(86399, "23:59:59", "23h 59m")]
    [TestCase(1448, "00:24:08", "24分8秒", LanguageType.ChineseSimplified)]
    [TestCase(-1, "", "")]
    public void TimesRead(int seconds, string left, string twoUnits, LanguageType language = LanguageType.English)
    {
        CDManager.LoadConfig();
        LanguageManager.Instance.CurrentLanguage = language;
        // Comes after the language is set, since it loads the words for the current one.
        LanguageManager.Instance.ChangeLanguageDic();
        Assert.That((GetActivityRemainTimeTxt(seconds), GetFormatTimeFromSecond(seconds)), Is.EqualTo((left, twoUnits)));
    }

    /// <summary>
    /// The short form begins at 999999, and further decimals are cut off: 1299999 gives 1.2m, not
    /// 1.3m.
    /// </summary>
    [TestCase(999998, "999998")]
    [TestCase(999999, "1.0m")]
    [TestCase(1299999, "1.2m")]
    [TestCase(999999999, "999.9m")]
    public void LargeAmountsAreNeverRoundedUp(int amount, string text) => Assert.That(TransCurrentToMillionString(amount), Is.EqualTo(text));

    /// <summary>
    /// Parts compare as numbers, so 10 is newer than 9. What follows a plus does not count, and
    /// without a local version nothing is newer.
    /// </summary>
    [TestCase("1.2.10", "1.2.9", true)]
    [TestCase("1.3.0+5", "1.3.0", false)]
    [TestCase("2.0", "2.0", false)]
    [TestCase("2.0.0", "", false)]
    public void VersionsCompare(string remote, string local, bool newer) => Assert.That(Utility.CompareVersion(remote, local), Is.EqualTo(newer));

    /// <summary>
    /// The last part is the second of the day: 3600 is 01:00. An impossible month or a missing part
    /// gives null.
    /// </summary>
    [TestCase("2024-05-17-3600", "2024-05-17 01:00")]
    [TestCase("2024-13-17-3600", null)]
    [TestCase("2024-05-17", null)]
    [TestCase("Simulate", null)]
    public void ContentVersionsAreDates(string version, string? date) =>
        Assert.That(AssetUpdateHelper.GetVersionDateTime(version)?.ToString("yyyy-MM-dd HH:mm"), Is.EqualTo(date));

    /// <summary>
    /// Ids with a slash and empty ids get no file at all.
    /// </summary>
    [TestCase("../../prefs", null)]
    [TestCase("a/b", null)]
    [TestCase("", null)]
    [TestCase("4F2-a_9", "4F2-a_9.png")]
    public void APlayersIdOnlyNamesAPhoto(string id, string? file) => Assert.That(Path.GetFileName(PhotoFile(id)), Is.EqualTo(file));
}
