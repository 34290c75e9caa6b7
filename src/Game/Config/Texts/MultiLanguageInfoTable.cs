/*
 * Builds a dictionary of texts for each language, with the falling back already worked out, so
 * that finding a text later takes one lookup. MakeDirectory first indexes the rows by id and then
 * runs the columns over that index. LanguageManager fetches the dictionary of its language through
 * GetLanguageDic, which is empty until MakeDirectory has run.
 */
namespace Tobrellan.Game.ConfigureTable;

/// <summary>All texts in all languages.</summary>
public sealed class MultiLanguageInfoTable : ConfigTable<MultiLanguageInfo>
{
    // One step of falling back, no more: a text without English is empty in German.
    static readonly (LanguageType Language, Func<MultiLanguageInfo, string?> Text)[] columns =
    [
        (LanguageType.ChineseSimplified, text => text.zh),
        (LanguageType.English, text => text.en ?? text.zh),
        (LanguageType.German, text => text.de ?? text.en),
        (LanguageType.Russian, text => text.ru ?? text.en),
        (LanguageType.Japanese, text => text.jp ?? text.en),
        (LanguageType.Korean, text => text.kr ?? text.en),
        (LanguageType.French, text => text.fr ?? text.en),
        (LanguageType.ChineseTraditional, text => text.BIG5 ?? text.zh),
        (LanguageType.Spain, text => text.es ?? text.en),
        (LanguageType.Portuguese, text => text.pt ?? text.en),
        (LanguageType.Italian, text => text.it ?? text.en),
    ];

    public List<MultiLanguageInfo> MultiLanguageInfo { get => Rows; set => Rows = value; }
    public Dictionary<int, MultiLanguageInfo> MultiLanguageDic { get; set; } = [];
    public Dictionary<LanguageType, Dictionary<int, string>> LanguageDicByType { get; set; } = [];

    public override void MakeDirectory()
    {
        MultiLanguageDic.Clear();
        LanguageDicByType.Clear();
        // The first row with an id wins, and the log shows the Chinese text of the one left out.
        foreach (var text in Rows)
            if (!MultiLanguageDic.TryAdd(text.id, text))
                Log.Error($"{text.id}  {text.zh}");

        // The ids are unique by now, so the inner Add can't fail on them. The outer one needs each
        // language to stand once in columns.
        foreach (var (language, textOf) in columns)
        {
            var texts = new Dictionary<int, string>(MultiLanguageDic.Count);
            // Falling back looks for null alone: a German text that is "" stays empty even when
            // there is an English one.
            foreach (var (id, text) in MultiLanguageDic)
                texts.Add(id, textOf(text) ?? "");
            LanguageDicByType.Add(language, texts);
        }
    }

    /// <summary>
    /// Gives out the table's own dictionary, not a copy. After another MakeDirectory a caller still
    /// holds the old one until it asks again.
    /// </summary>
    public void GetLanguageDic(LanguageType Type, out Dictionary<int, string> OutLanguageDic) =>
        OutLanguageDic = LanguageDicByType.GetValueOrDefault(Type) ?? [];
}
