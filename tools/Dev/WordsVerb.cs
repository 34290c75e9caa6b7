/*
 * Lists the texts that a language lacks, grouped under the file they come from, as JSON members
 * with the English text as key and the Chinese one as value.
 */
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
        var (language, content) = (arguments.Need(0, "the language"), Path.Combine(Project.Root, "content"));
        // Checked first, so that a mistyped language does not pass for one with nothing left to
        // translate.
        if (!File.Exists(Path.Combine(content, "languages", $"{language}.json")))
            throw new UsageException($"there is no language \"{language}\" to translate to");
        foreach (var file in TableStep.Untranslated(content, language).GroupBy(text => text.File))
        {
            Console.WriteLine($"// {file.Key}");
            foreach (var (english, chinese, _) in file)
                Console.WriteLine($"{JsonSerializer.Serialize(english, readable)}: {JsonSerializer.Serialize(chinese, readable)},");
        }
        return 0;
    }
}
