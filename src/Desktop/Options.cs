/*
 * Reads the command line as pairs of name and value, starting from a default data folder.
 */
namespace Tobrellan.Desktop;

/// <summary>What the command line may say.</summary>
sealed record Options
{
    /// <summary>Folder of the player's files.</summary>
    public string Data { get; private init; } =
        Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), "Tobrellan");

    public static Options Read(string[] words)
    {
        var options = new Options();
        // Steps by two, so a last word without a value is ignored. An unknown name is skipped with
        // its value, and a repeated --data overrides the earlier one.
        for (var i = 0; i + 1 < words.Length; i += 2)
            options = words[i] switch
            {
                "--data" => options with { Data = Path.GetFullPath(words[i + 1]) },
                _ => options,
            };
        return options;
    }
}
