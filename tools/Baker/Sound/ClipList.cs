using System.Text.Json;
using System.Text.Json.Serialization;

namespace Tobrellan.Baker.Sound;

/// <summary>The clips in a folder and their list, clips.json. The game may read both at any time.</summary>
sealed class ClipList
{
    static readonly JsonSerializerOptions format = new()
    {
        PropertyNamingPolicy = JsonNamingPolicy.CamelCase,
        DefaultIgnoreCondition = JsonIgnoreCondition.WhenWritingNull,
    };

    readonly Lock gate = new();
    readonly string folder;
    readonly Dictionary<string, ClipRow> rows;

    public ClipList(string folder)
    {
        this.folder = folder;
        Directory.CreateDirectory(folder);
        rows = Read(ListFile).ToDictionary(row => row.Path);
    }

    string ListFile => Path.Combine(folder, "clips.json");

    string ClipFile(string clip) => Path.Combine(folder, clip + ".opus");

    public bool IsMade(Piece piece) => rows.GetValueOrDefault(piece.Path)?.Stamp == piece.Stamp && File.Exists(ClipFile(piece.Path));

    /// <summary>Lists the music to come, and drops what is no longer wanted.</summary>
    public void Expect(IReadOnlyCollection<Piece> pieces)
    {
        foreach (var old in rows.Keys.Except(pieces.Select(piece => piece.Path)).ToList())
        {
            rows.Remove(old);
            File.Delete(ClipFile(old));
        }
        foreach (var piece in pieces.OfType<MusicPiece>().Where(piece => !File.Exists(ClipFile(piece.Path))))
            rows[piece.Path] = new ClipRow(piece.Path, Math.Round(piece.Score.Seconds, 3), piece.Loop, piece.Variations);
    }

    public void Keep(Piece piece, Samples clip, int bits)
    {
        var row = new ClipRow(piece.Path, Math.Round(clip.Seconds, 3), piece.Loop, piece.Variations,
            Math.Round(Loudness.Of(clip), 1), Math.Round(Decibel.FromGain(clip.Peak()), 1), piece.Stamp);
        Write(ClipFile(piece.Path), OpusFile.Write(clip, bits, piece.Loop));
        lock (gate)
            rows[piece.Path] = row;
    }

    public void Save()
    {
        lock (gate)
        {
            var lines = rows.Values.OrderBy(row => row.Path, StringComparer.Ordinal).Select(row => "  " + JsonSerializer.Serialize(row, format));
            Write(ListFile, System.Text.Encoding.UTF8.GetBytes($"[\n{string.Join(",\n", lines)}\n]\n"));
        }
    }

    /// <summary>A reader sees the old file or the new one, never half of it.</summary>
    static void Write(string file, byte[] bytes)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllBytes(file + ".new", bytes);
        File.Move(file + ".new", file, overwrite: true);
    }

    static ClipRow[] Read(string file)
    {
        try
        {
            return File.Exists(file) ? JsonSerializer.Deserialize<ClipRow[]>(File.ReadAllBytes(file), format)! : [];
        }
        catch (JsonException)
        {
            return [];      // all is made anew
        }
    }
}
