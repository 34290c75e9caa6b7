using Tobrellan.Baker.Sound;

namespace Tobrellan.Baker.Tables;

/// <summary>The tables for tools that only want to know whether they are right.</summary>
public static class TableStep
{
    /// <summary>Everything wrong in tables, texts and restaurants, and the texts that code and templates miss. Nothing is baked for it.</summary>
    public static IReadOnlyList<Fault> Check(string content)
    {
        var faults = new List<Fault>();
        void Report(string file, int line, string text) => faults.Add(new Fault(file, line, text));
        var tables = new TableMaker(content, Report).Make();
        if (faults.Count > 0)
            return faults;   // what a file that was left out holds would be missed everywhere

        new TableCheck(tables, Assets(content), Report).Run();
        var written = tables.All<Game.ConfigureTable.MultiLanguageInfo>().Select(text => text.id).ToHashSet();
        foreach (var (file, line, text) in TextUses.In(Path.Combine(Path.GetDirectoryName(content)!, "src", "Game"), "*.cs").Concat(TextUses.In(content, "*.xml")))
            if (!written.Contains(text))
                Report(file, line, $"there is no text {text}");
        foreach (var lacks in tables.Translations.Missing.SelectMany(language => language.Value, (language, text) => (English: text.Key, Text: text.Value, Language: language.Key)).GroupBy(lack => lack.English))
        {
            var (file, line) = tables.OriginOf(lacks.First().Text);
            Report(file, line, $"\"{lacks.Key}\" lacks a line in {string.Join(", ", lacks.Select(lack => $"{Translations.Folder}/{lack.Language}.json"))}");
        }
        foreach (var (english, file, line) in tables.Translations.LeftOver)
            Report(file, line, $"no text says \"{english}\" any more");
        return [.. faults.Distinct()];
    }

    /// <summary>Every step of every lesson, and where it is written.</summary>
    public static IEnumerable<(Game.ConfigureTable.TutorialInfo Step, string File, int Line)> Lessons(string content)
    {
        var tables = new TableMaker(content, (_, _, _) => { }).Make();
        return tables.All<Game.ConfigureTable.TutorialInfo>().Select(step => (step, tables.OriginOf(step).File, tables.OriginOf(step).Line));
    }

    /// <summary>What a language lacks: English, Chinese and the file, in the order in which they are written.</summary>
    public static IEnumerable<(string English, string Chinese, string File)> Untranslated(string content, string language)
    {
        var tables = new TableMaker(content, (_, _, _) => { }).Make();
        return tables.Translations.Missing[language].Select(text => (text.Key, text.Value.zh ?? "", Path.GetRelativePath(content, tables.OriginOf(text.Value).File)));
    }

    // Their own checks tell what is wrong in them.
    static HashSet<string> Assets(string content)
    {
        var assets = PicturePlan.Paths(new Kitchen(BakeOptions.For(Path.GetDirectoryName(content)!)));
        var sounds = Path.Combine(content, "sound", "effects.json");
        if (File.Exists(sounds))
            assets.UnionWith(new Cookbook(sounds).Recipes.Keys);
        foreach (var template in new Engine.ContentNames(content).All)
            assets.Add(Path.ChangeExtension(template, null));
        return assets;
    }
}
