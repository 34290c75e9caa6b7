/*
 * Gathers the characters of every language text and of the JSON files in content/services, then
 * lets a label measure them in each font. A font that lacks one writes a complaint to the log, and
 * Missing turns these complaints into pairs of font and character. Run needs the headless game and
 * the loaded tables before it can collect texts or create the label.
 */
using System.Globalization;
using System.Text;
using System.Text.RegularExpressions;
using Tobrellan.Engine;
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Dev;

/// <summary>The fonts have every character that a text of any language needs, those of the services' letters and chats too.</summary>
sealed partial class GlyphCheck : ICheck
{
    static readonly string[] fonts = ["title", "text"];

    public void Run(Action<string> report)
    {
        using var run = Headless.Start();
        CDManager.LoadConfig();
        var texts = CDManager.Data<MultiLanguageInfoTable>().LanguageDicByType
            .SelectMany(language => language.Value, (language, text) => (Place: $"text {text.Key} in {language.Key}", Text: text.Value))
            .Concat(Directory.GetFiles(Path.Combine(Project.Root, "content", "services"), "*.json").Select(file => (Place: Path.GetRelativePath(Project.Root, file), Text: File.ReadAllText(file))))
            .ToList();
        // Line breaks and other control characters need no glyph. A fault names only the first
        // text that holds the character, however many do.
        foreach (var (font, character) in Missing(texts.SelectMany(static text => text.Text.EnumerateRunes()).Where(static rune => !Rune.IsControl(rune)).Distinct()))
            report($"{texts.Find(text => text.Text.Contains(character, StringComparison.Ordinal)).Place}: the font \"{font}\" has no \"{character}\"");
    }

    // The fonts themselves complain, once for each character.
    static List<(string Font, string Character)> Missing(IEnumerable<Rune> characters)
    {
        List<(string, string)> missing = [];
        Log.Written += Note;
        var label = new SceneObject("Words").Add<Label>();
        label.Text = string.Concat(characters);
        foreach (var font in fonts)
        {
            label.Font = font;
            // The width itself is not wanted: asking for it makes the label look up its glyphs in
            // the font just set.
            _ = label.PreferredWidth;
        }
        Log.Written -= Note;
        return missing;

        void Note(LogEntry entry)
        {
            // A complaint about font "title" and U+00E9 becomes ("title", "é"). Code points above
            // FFFF become a surrogate pair, hence a string and not a char.
            if (Complaint().Match(entry.Text) is { Success: true } match)
                missing.Add((match.Groups[1].Value, char.ConvertFromUtf32(int.Parse(match.Groups[2].Value, NumberStyles.HexNumber, CultureInfo.InvariantCulture))));
        }
    }

    [GeneratedRegex("""Font "(\w+)" has no glyph for U\+(\w+)""")]
    private static partial Regex Complaint();
}
