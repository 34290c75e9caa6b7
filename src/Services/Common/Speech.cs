namespace Tobrellan.Services;

/// <summary>The same words in several languages, by the codes that the game names them with for mail: "de", "jp", "zh-yue".</summary>
public static class Speech
{
    public static string In(this Dictionary<string, string> words, string? language) =>
        words.GetValueOrDefault(language ?? "") ?? words.GetValueOrDefault(language?.Split('-')[0] ?? "") ?? words.GetValueOrDefault("en", "");
}
