using System.Text.Json;
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Baker.Tables;

/// <summary>What translators wrote: a file for each language, with English texts and their own beside them.</summary>
sealed class Translations
{
    public const string Folder = "languages";

    const int firstDish = 6_000_000, lastDish = 6_999_999;   // names of dishes are for authors

    // By the names of the table's columns.
    static readonly string[] languages = ["de", "ru", "jp", "kr", "fr", "BIG5", "es", "pt", "it"];

    readonly Dictionary<string, Dictionary<string, string>> words = languages.ToDictionary(language => language, _ => new Dictionary<string, string>());
    readonly Dictionary<(string Language, string English), (string File, int Line)> unasked = [];
    readonly HashSet<MultiLanguageInfo> told = new(ReferenceEqualityComparer.Instance);

    /// <summary>Texts that a language lacks, each once, in the order of the sources.</summary>
    public Dictionary<string, OrderedDictionary<string, MultiLanguageInfo>> Missing { get; } = languages.ToDictionary(language => language, _ => new OrderedDictionary<string, MultiLanguageInfo>());

    /// <summary>Translations of what no text says any more.</summary>
    public IEnumerable<(string English, string File, int Line)> LeftOver => unasked.Select(line => (line.Key.English, line.Value.File, line.Value.Line));

    public void Read(SourceFile file)
    {
        var language = Path.GetFileNameWithoutExtension(file.Path);
        if (!words.TryGetValue(language, out var own))
            throw new JsonException($"the languages are {string.Join(", ", languages)}");
        foreach (var (english, text, line) in file.Entries<string>())
        {
            if (!own.TryAdd(english, text))
                throw SourceFile.Mistake(line, $"\"{english}\" stands here twice");
            unasked.Add((language, english), (file.Path, line));
        }
    }

    /// <summary>Gives a text its other languages, unless it states them itself.</summary>
    /// <param name="set">How the words are set: lines, what is marked.</param>
    public void Tell(MultiLanguageInfo text, string? english = null, Func<string, string, string>? set = null)
    {
        english ??= text.en;
        if (string.IsNullOrWhiteSpace(english) || text.id is >= firstDish and <= lastDish || !told.Add(text))
            return;
        foreach (var language in languages)
        {
            unasked.Remove((language, english));
            var column = typeof(MultiLanguageInfo).GetProperty(language)!;
            if (column.GetValue(text) is not null)
                continue;
            if (words[language].GetValueOrDefault(english) is { Length: > 0 } own)
                column.SetValue(text, set?.Invoke(language, own) ?? own);
            else if (english.Any(char.IsLetter))
                Missing[language].TryAdd(english, text);
        }
    }
}
