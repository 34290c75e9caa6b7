using System.Text.Encodings.Web;
using System.Text.Json;
using Tobrellan.Baker.Tables;

namespace Tobrellan.Dev;

/// <summary>Prints what is still to be translated, file by file.</summary>
static class WordsVerb
{
    static readonly JsonSerializerOptions readable = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    public static int Run(Arguments arguments)
    {
        var language = arguments.Need(0, "the language");
        foreach (var file in TableStep.Untranslated(Path.Combine(Project.Root, "content"), language).GroupBy(text => text.File))
        {
            Console.WriteLine($"// {file.Key}");
            foreach (var (english, chinese, _) in file)
                Console.WriteLine($"{JsonSerializer.Serialize(english, readable)}: {JsonSerializer.Serialize(chinese, readable)},");
        }
        return 0;
    }
}
