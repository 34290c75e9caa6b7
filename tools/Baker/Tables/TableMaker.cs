/*
 * Reads the source files under content and gathers their rows in one TableSet. Sources finds and
 * orders the files, KindOf tells from the path how each is read, and Make sends them through Read,
 * adds the lessons, tells the texts to the translations and sorts. Files with broken JSON or
 * unknown names are reported and do not stop the rest.
 */
using System.Text.Json;
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Baker.Tables;

/// <summary>Makes the rows of all tables out of what authors wrote in tables, texts and restaurants.</summary>
sealed class TableMaker(string content, Action<string, int, string> report)
{
    readonly TableSet set = new();
    readonly Purses purses = new(content);

    static readonly string[] folders = ["tables", "texts", "restaurants", "ui", Translations.Folder];

    /// <summary>Whether a path in content is read here, and by nobody else.</summary>
    public static bool IsSource(string path) => KindOf(path) is not null;

    // A feature or a restaurant keeps its words in a texts.json, and its rows in a folder "tables", beside its other files.
    static string? KindOf(string path) => path.Split('/', '\\') switch
    {
        ["restaurants" or "ui", .., LessonFile.Name] => "lessons",
        [var top, ..] when !folders.Contains(top) || !path.EndsWith(".json", StringComparison.Ordinal) => null,
        [Translations.Folder, _] => Translations.Folder,
        ["tables", ..] or [.., "tables", _] => "tables",
        ["texts", ..] or [.., "texts.json"] => "texts",
        ["restaurants", _, RestaurantFolders.Numbers] => "restaurants",
        _ => null,
    };

    /// <summary>
    /// Folders that do not exist are skipped. The ordinal order makes the rows come out alike on
    /// each machine, whatever its language or file system.
    /// </summary>
    public static IEnumerable<string> Sources(string content) =>
        folders.Select(folder => Path.Combine(content, folder))
            .Where(Directory.Exists)
            .SelectMany(folder => Directory.GetFiles(folder, "*", SearchOption.AllDirectories))
            .Where(path => IsSource(Path.GetRelativePath(content, path)))
            .Order(StringComparer.Ordinal);

    public TableSet Make()
    {
        // Lesson files are set apart because LessonMaker gets the set after the other files have
        // been read into it.
        var sources = Sources(content).ToLookup(path => Path.GetFileName(path) == LessonFile.Name);
        foreach (var path in sources[false])
            try
            {
                Read(new SourceFile(path), KindOf(Path.GetRelativePath(content, path))!);
            }
            catch (JsonException problem)
            {
                // The line number of a JsonException starts at 0, so 11 becomes 12. The message is
                // cut before the path inside the JSON.
                report(path, (int)(problem.LineNumber ?? 0) + 1, problem.Message.Split(" Path:")[0]);
            }
        new LessonMaker(set, [.. sources[true].Select(path => new LessonFile(path, report).Read())]).Add();
        // This waits until the texts and the translation files are all read, whichever came first.
        set.Rows<MultiLanguageInfo>().ForEach(text => set.Translations.Tell(text));
        // Only the table named LevelInfo is sorted; the other level tables keep the order in which
        // they were read.
        Sort<LevelInfo>(level => level.id);
        Sort<MultiLanguageInfo>(text => text.id);
        return set;
    }

    void Read(SourceFile file, string folder)
    {
        switch (folder)
        {
            case "tables":
                ReadTable(file);
                break;
            case "texts":
                ReadTexts(file);
                break;
            case Translations.Folder:
                set.Translations.Read(file);
                break;
            default:
                // Only restaurants arrive here, since Make keeps the lesson files away from Read.
                new RestaurantMaker(set, file, content, purses).Add();
                break;
        }
    }

    void ReadTable(SourceFile file)
    {
        var name = Path.GetFileNameWithoutExtension(file.Path);
        if (!set.Tables.ContainsKey(name))
        {
            report(file.Path, 0, $"there is no table {name}");
            return;
        }
        foreach (var (row, line) in file.Rows(set.RowOf(name)))
            set.Add(name, row, file.Path, line);
    }

    void ReadTexts(SourceFile file)
    {
        foreach (var (name, text, line) in file.Entries<MultiLanguageInfo>())
            if (int.TryParse(name, out var id))
            {
                // The number is the key of the entry in the JSON and has to be copied into the
                // row.
                text.id = id;
                set.Add(nameof(MultiLanguageInfo), text, file.Path, line);
            }
            else
            {
                report(file.Path, line, $"\"{name}\" is no number of a text");
            }
    }

    void Sort<T>(Func<T, int> id) => set.Rows<T>().Sort((one, other) => id(one).CompareTo(id(other)));
}
