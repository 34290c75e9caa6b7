/*
 * Turns a locale such as "de-AT" into a language or a date text. Both ways in cut it into parts
 * with Split and look these up in fixed tables, which match case exactly; nothing changes after
 * start.
 */
using System.Globalization;

namespace Tobrellan.Engine;

/// <summary>The little that the game needs to know of countries; the runtime's own tables would need a system library.</summary>
static class Locales
{
    /// <summary>
    /// "zh" is missing here because LanguageOf sends it to ScriptOf.
    /// </summary>
    static readonly Dictionary<string, SystemLanguage> languages = new()
    {
        ["ar"] = SystemLanguage.Arabic,
        ["de"] = SystemLanguage.German,
        ["en"] = SystemLanguage.English,
        ["es"] = SystemLanguage.Spanish,
        ["fr"] = SystemLanguage.French,
        ["id"] = SystemLanguage.Indonesian,
        ["it"] = SystemLanguage.Italian,
        ["ja"] = SystemLanguage.Japanese,
        ["ko"] = SystemLanguage.Korean,
        ["pt"] = SystemLanguage.Portuguese,
        ["ru"] = SystemLanguage.Russian,
        ["th"] = SystemLanguage.Thai,
        ["tr"] = SystemLanguage.Turkish,
    };

    // By country, else by language.
    static readonly Dictionary<string, string> days = new()
    {
        ["US"] = "M/d/yyyy",
        ["CA"] = "yyyy-MM-dd",
        ["CH"] = "dd.MM.yyyy",
        ["NL"] = "d-M-yyyy",
        ["SE"] = "yyyy-MM-dd",
        ["de"] = "dd.MM.yyyy",
        ["ja"] = "yyyy/MM/dd",
        ["ko"] = "yyyy. M. d.",
        ["ru"] = "dd.MM.yyyy",
        ["tr"] = "d.MM.yyyy",
        ["zh"] = "yyyy/M/d",
    };

    public static SystemLanguage LanguageOf(string locale)
    {
        // Split yields at least one part, so the first and last always exist.
        var parts = Split(locale);
        // A language that the table lacks gives Unknown, the enum's zero value.
        return parts[0] == "zh" ? ScriptOf(parts) : languages.GetValueOrDefault(parts[0]);
    }

    public static string DateText(DateTime day, string locale)
    {
        var parts = Split(locale);
        // "de-CH" finds "CH"; "de-AT" falls back to "de"; "fr-FR" finds neither and gets the last
        // form.
        var form = days.GetValueOrDefault(parts[^1]) ?? days.GetValueOrDefault(parts[0]) ?? "dd/MM/yyyy";
        // In a form "/" means the culture's own separator; the invariant culture keeps it a slash.
        return day.ToString(form, CultureInfo.InvariantCulture);
    }

    /// <summary>
    /// A named script outranks the country: "zh-Hant-CN" is traditional.
    /// </summary>
    static SystemLanguage ScriptOf(string[] parts) =>
        parts.Contains("Hans") ? SystemLanguage.ChineseSimplified
        : parts.Contains("Hant") ? SystemLanguage.ChineseTraditional
        : parts[^1] switch
        {
            "CN" or "SG" => SystemLanguage.ChineseSimplified,
            "TW" or "HK" or "MO" => SystemLanguage.ChineseTraditional,
            _ => SystemLanguage.Chinese,
        };

    // "zh_TW.UTF-8" is an older way to write "zh-TW".
    static string[] Split(string locale) => locale.Split('.')[0].Split('-', '_');
}
