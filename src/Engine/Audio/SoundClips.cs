using System.Text.Json;

namespace Tobrellan.Engine;

/// <summary>All sounds that the baker made, by path.</summary>
public static class SoundClips
{
    static readonly Dictionary<string, SoundClip> clips = [];

    /// <summary>Where the files of the clips lie.</summary>
    public static string Folder { get; private set; } = "";

    sealed record Row(string Path, double Seconds, bool Loop);

    /// <summary>Reads the list of clips in a folder. A bad one is logged, and the game is silent.</summary>
    public static void Open(string folder)
    {
        Folder = folder;
        clips.Clear();
        var file = System.IO.Path.Combine(folder, "clips.json");
        try
        {
            var rows = JsonSerializer.Deserialize<Row[]>(Files.ReadShared(file), JsonSerializerOptions.Web)!;
            foreach (var row in rows)
                clips[row.Path] = new SoundClip(row.Path, row.Seconds) { Loops = row.Loop };
        }
        catch (Exception error) when (error is IOException or JsonException or UnauthorizedAccessException)
        {
            Log.Warn($"No sounds: {file} cannot be read ({error.Message})");
        }
        SortTakes();
    }

    /// <summary>"Musics/Home.mp3" finds the clip "Musics/Home"; null if there is none.</summary>
    public static SoundClip? Find(string path)
    {
        if (clips.TryGetValue(path, out var clip))
            return clip;
        return System.IO.Path.GetExtension(path) is { Length: > 0 } ending ? clips.GetValueOrDefault(path[..^ending.Length]) : null;
    }

    // "PutBread~2" is another take of "PutBread".
    static void SortTakes()
    {
        foreach (var (path, clip) in clips.Where(pair => pair.Key.Contains('~')).ToList())
        {
            clips.Remove(path);
            clips.GetValueOrDefault(path[..path.LastIndexOf('~')])?.AddTake(clip);
        }
    }
}
