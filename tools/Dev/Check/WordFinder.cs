/*
 * Works backwards from the English words on a label to the ids of the texts that may stand there,
 * and gives each in all languages. The constructor indexes plain texts, turns texts with blanks
 * into patterns, and looks through the tables for columns that hold text ids. InPlaceOf then looks
 * for an exact match before it tries the patterns. The tables must be loaded before one is made,
 * and labels must still be in English when they are looked up.
 */
using System.Collections;
using System.Reflection;
using System.Text.RegularExpressions;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Dev;

/// <summary>A text as each language says it.</summary>
sealed record Translations(int Id, Dictionary<LanguageType, string> Texts);

/// <summary>Finds out which text it is that code has written into a label, and which others may stand there at other times.</summary>
sealed partial class WordFinder
{
    const int Longest = 4;   // of the texts that a table shows in one place

    // Name things that are shown in quite different places.
    static readonly HashSet<string> mixed = ["ActivityInfo.textId", "BoosterInfo.textId", "StoreInfo.textId"];

    readonly Dictionary<LanguageType, Dictionary<int, string>> languages = CDManager.Data<MultiLanguageInfoTable>().LanguageDicByType;
    /// <summary>
    /// From the English words to their ids; several ids can share the same words. Texts without a
    /// letter are left out, as a bare number would tell nothing.
    /// </summary>
    readonly ILookup<string, int> ids;
    readonly List<(Regex Form, int Id)> forms = [];
    /// <summary>
    /// From a text's id to the longest texts of its column, which may take its place in the same
    /// label.
    /// </summary>
    readonly Dictionary<int, Translations[]> columns = [];

    public WordFinder()
    {
        var english = languages[LanguageType.English];
        ids = english.Where(text => text.Value.Any(char.IsLetter)).ToLookup(text => text.Value, text => text.Key);
        foreach (var (id, text) in english)
        {
            // "Level {0}" becomes a pattern that finds "Level 12" and keeps "12" as group b0. A
            // text that is only blanks is left out, since its pattern would fit almost any label.
            if (text.Contains("{0}") && Blank().Replace(text, "").Any(char.IsLetter))
                forms.Add((new Regex($"^{Regex.Replace(Regex.Escape(text), @"\\\{(\d)}", "(?<b$1>.+?)")}$", RegexOptions.Singleline), id));
        }
        foreach (var table in CDManager.Configuries!.Values)
            ReadColumns(table.TableObject);
    }

    public Translations Translations(int id) => new(id, languages.ToDictionary(static language => language.Key, language => language.Value.GetValueOrDefault(id, "")));

    /// <summary>What a label says, and the longest of what the same column of a table holds.</summary>
    public IEnumerable<Translations> InPlaceOf(string text)
    {
        if (!text.Any(char.IsLetter))
            return [];
        // When several ids share the words, each stands for itself, as it is unclear which column
        // is meant. A single id comes first, followed by the long texts of its column.
        if (ids.Contains(text))
            return ids[text].Count() > 1 ? ids[text].Select(Translations) : ids[text].SelectMany(id => columns.GetValueOrDefault(id, []).Prepend(Translations(id)));
        // What filled the English blanks is put into the translations too: "Level 12" tries each
        // language with "12". A blank for which the label gives no value gets "100".
        return from form in forms
               let match = form.Form.Match(text)
               where match.Success
               from own in columns.GetValueOrDefault(form.Id, []).Prepend(Translations(form.Id))
               select own with { Texts = own.Texts.ToDictionary(static one => one.Key, one => Blank().Replace(one.Value, blank => match.Groups[$"b{blank.Groups[1].Value}"] is { Success: true } filling ? filling.Value : "100")) };
    }

    void ReadColumns(ConfigTable? table)
    {
        // Only tables with at least two rows can show a choice of texts. The language table itself
        // is no use here.
        if (table is null or MultiLanguageInfoTable || table.GetType().GetProperty("Rows", BindingFlags.Instance | BindingFlags.NonPublic)?.GetValue(table) is not IList { Count: > 1 } rows)
            return;
        foreach (var property in rows[0]!.GetType().GetProperties().Where(property => property.PropertyType == typeof(int) && !mixed.Contains($"{rows[0]!.GetType().Name}.{property.Name}") && property.Name != "id"))
        {
            var texts = rows.Cast<object>().Select(row => (int)property.GetValue(row)!).Where(id => id > 0).Distinct().ToArray();
            // Nothing marks a column as texts, so it is judged by its numbers: at least two
            // different ones above zero, and each the id of an English text. Zero and below count
            // as no text.
            if (texts.Length < 2 || !Array.TrueForAll(texts, languages[LanguageType.English].ContainsKey))
                continue;
            // Takes the longest few of each language, because the longest in English may be short
            // in another. The ids are then joined without repeats, so the list can be longer than
            // Longest.
            Translations[] longest = [.. texts.SelectMany(id => Translations(id).Texts.Select(text => (id, text.Key, text.Value.Length)))
                .GroupBy(text => text.Key).SelectMany(language => language.OrderByDescending(text => text.Length).Take(Longest)).Select(text => text.id).Distinct().Select(Translations)];
            foreach (var id in texts)
                columns[id] = longest;
        }
    }

    [GeneratedRegex(@"\{(\d)[^}]*}")]
    private static partial Regex Blank();
}
