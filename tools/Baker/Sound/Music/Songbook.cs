using System.Text.Json;
using System.Text.Json.Serialization;

namespace Tobrellan.Baker.Sound;

/// <summary>Everything that is written down about the music, from one folder.</summary>
public sealed class Songbook
{
    public static readonly JsonSerializerOptions Reading = new()
    {
        PropertyNamingPolicy = JsonNamingPolicy.CamelCase,
        UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow,
        ReadCommentHandling = JsonCommentHandling.Skip,
        Converters = { new LongText() },
    };

    public readonly Dictionary<string, Tune> Tunes = [];
    public readonly Dictionary<string, Instrument> Instruments;
    public readonly Dictionary<string, int> Drums;
    public readonly Dictionary<string, Groove> Grooves;
    public readonly Dictionary<string, Rule> Rules;
    public readonly Track[] Tracks;

    public Songbook(string folder)
    {
        Instruments = Read<Dictionary<string, Instrument>>(Path.Combine(folder, "instruments.json"));
        Drums = Read<Dictionary<string, int>>(Path.Combine(folder, "drums.json"));
        Grooves = Read<Dictionary<string, Groove>>(Path.Combine(folder, "grooves.json"));
        Rules = Read<Dictionary<string, Rule>>(Path.Combine(folder, "rules.json"));
        Tracks = Read<Track[]>(Path.Combine(folder, "tracks.json"));
        foreach (var file in Directory.GetFiles(Path.Combine(folder, "tunes"), "*.json").Order())
            Tunes[Path.GetFileNameWithoutExtension(file)] = Read<Tune>(file);
    }

    public Score Arrange(Track track)
    {
        try
        {
            return new Arranger(this, track).Arrange();
        }
        catch (Exception error) when (error is FormatException or KeyNotFoundException)
        {
            throw new InvalidDataException($"{track.Name} ({track.Tune}): {error.Message}", error);
        }
    }

    public static T Read<T>(string path)
    {
        try
        {
            return JsonSerializer.Deserialize<T>(File.ReadAllText(path), Reading)!;
        }
        catch (JsonException error)
        {
            throw new InvalidDataException($"{path}: {error.Message}", error);
        }
    }
}
