namespace Tobrellan.Baker.Sound;

/// <summary>Everything that is written down about the music, from one folder.</summary>
public sealed class Songbook
{
    public readonly Dictionary<string, Tune> Tunes = [];
    public readonly Dictionary<string, Instrument> Instruments;
    public readonly Dictionary<string, int> Drums;
    public readonly Dictionary<string, Groove> Grooves;
    public readonly Dictionary<string, Rule> Rules;
    public readonly Track[] Tracks;

    readonly string folder;

    public Songbook(string folder)
    {
        this.folder = folder;
        Instruments = Manuscript.Read<Dictionary<string, Instrument>>(Path.Combine(folder, "instruments.json"));
        Drums = Manuscript.Read<Dictionary<string, int>>(Path.Combine(folder, "drums.json"));
        Grooves = Manuscript.Read<Dictionary<string, Groove>>(Path.Combine(folder, "grooves.json"));
        Rules = Manuscript.Read<Dictionary<string, Rule>>(Path.Combine(folder, "rules.json"));
        Tracks = Manuscript.Read<Track[]>(Path.Combine(folder, "tracks.json"));
        foreach (var file in Directory.GetFiles(Path.Combine(folder, "tunes"), "*.json").Order())
            Tunes[Path.GetFileNameWithoutExtension(file)] = Manuscript.Read<Tune>(file);
    }

    public Score Arrange(Track track)
    {
        if (!Tunes.ContainsKey(track.Tune))
            throw Manuscript.Fault(Path.Combine(folder, "tracks.json"), new KeyNotFoundException($"no tune is called \"{track.Tune}\""));
        try
        {
            return new Arranger(this, track).Arrange();
        }
        catch (Exception error) when (error is FormatException or KeyNotFoundException)
        {
            throw Manuscript.Fault(Path.Combine(folder, "tunes", track.Tune + ".json"), error);
        }
    }
}
