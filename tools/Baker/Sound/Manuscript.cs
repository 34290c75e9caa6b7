using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.RegularExpressions;

namespace Tobrellan.Baker.Sound;

/// <summary>Reads what authors write, and finds the line with a mistake.</summary>
static partial class Manuscript
{
    public static readonly JsonSerializerOptions Format = new()
    {
        PropertyNamingPolicy = JsonNamingPolicy.CamelCase,
        UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow,
        ReadCommentHandling = JsonCommentHandling.Skip,
        Converters = { new LongText(), new JsonStringEnumConverter(JsonNamingPolicy.CamelCase) },
    };

    public static T Read<T>(string path)
    {
        try
        {
            return JsonSerializer.Deserialize<T>(File.ReadAllText(path), Format)!;
        }
        catch (JsonException error)
        {
            throw new BakeException([new Fault(path, (int)(error.LineNumber ?? -1) + 1, error.Message)]);
        }
    }

    /// <summary>The line is the one that holds what the message quotes: "..." or all after its last colon.</summary>
    public static BakeException Fault(string path, Exception error)
    {
        var quoted = Quoted().Match(error.Message).Groups[1].Value;
        var line = quoted == "" ? -1 : Array.FindIndex(File.ReadAllLines(path), text => text.Contains(quoted));
        return new BakeException([new Fault(path, line + 1, error.Message)]);
    }

    [GeneratedRegex("""(?:"|.*: )([^"]+)"?$""")]
    private static partial Regex Quoted();
}
