using System.Security.Cryptography;
using System.Text.Json;
using System.Text.Json.Serialization;
using Tobrellan.Engine;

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
    readonly string? kept;
    readonly Dictionary<string, ClipRow> rows;

    public ClipList(string folder, string? kept = null)
    {
        (this.folder, this.kept) = (folder, kept);
        rows = Read(ListFile).ToDictionary(row => row.Path);
        if (!File.Exists(ListFile))
            Save();   // whoever opens the folder during its first bake finds a list, not a fault
    }

    string ListFile => Path.Combine(folder, "clips.json");

    string ClipFile(string clip) => Path.Combine(folder, clip + ".opus");

    public bool IsMade(Piece piece) => rows.GetValueOrDefault(piece.Path) is { } row && row.Stamp == piece.Stamp && IsWhole(ClipFile(piece.Path), row);

    /// <summary>Takes the clip over if any checkout has made it before.</summary>
    public bool TakeKept(Piece piece)
    {
        if (kept is null || Read(KeptFile(piece, ".json")) is not [var row] || !IsWhole(KeptFile(piece, ".opus"), row))
            return false;
        WholeFile.Write(ClipFile(piece.Path), Files.ReadShared(KeptFile(piece, ".opus")));
        rows[piece.Path] = row with { Path = piece.Path };
        return true;
    }

    /// <summary>Lists the music to come, and drops what is no longer wanted.</summary>
    public void Expect(IReadOnlyCollection<Piece> pieces)
    {
        foreach (var old in rows.Keys.Except(pieces.Select(piece => piece.Path)).ToList())
        {
            rows.Remove(old);
            if (File.Exists(ClipFile(old)))   // music may have been listed and never made, not even its folder
                File.Delete(ClipFile(old));
        }
        foreach (var piece in pieces.OfType<MusicPiece>().Where(piece => !File.Exists(ClipFile(piece.Path))))
            rows[piece.Path] = new ClipRow(piece.Path, Math.Round(piece.Score.Seconds, 3), piece.Loop, piece.Variations);
    }

    public void Keep(Piece piece, Samples clip, int bits)
    {
        var coded = OpusFile.Write(clip, bits, piece.Loop);
        var row = new ClipRow(piece.Path, Math.Round(clip.Seconds, 3), piece.Loop, piece.Variations,
            Math.Round(Loudness.Of(clip), 1), Math.Round(Decibel.FromGain(clip.Peak()), 1), piece.Stamp, SumOf(coded));
        WholeFile.Write(ClipFile(piece.Path), coded);
        if (kept is not null)
        {
            WholeFile.Write(KeptFile(piece, ".opus"), coded);
            WholeFile.Write(KeptFile(piece, ".json"), JsonSerializer.SerializeToUtf8Bytes<ClipRow[]>([row], format));
        }
        lock (gate)
            rows[piece.Path] = row;
    }

    public void Save()
    {
        lock (gate)
        {
            var lines = rows.Values.OrderBy(row => row.Path, StringComparer.Ordinal).Select(row => "  " + JsonSerializer.Serialize(row, format));
            WholeFile.Write(ListFile, System.Text.Encoding.UTF8.GetBytes($"[\n{string.Join(",\n", lines)}\n]\n"));
        }
    }

    string KeptFile(Piece piece, string ending) => Path.Combine(kept!, piece.Stamp + ending);

    static bool IsWhole(string file, ClipRow row) => File.Exists(file) && SumOf(Files.ReadShared(file)) == row.Sum;

    static string SumOf(byte[] bytes) => Convert.ToHexStringLower(SHA256.HashData(bytes), 0, 8);

    static ClipRow[] Read(string file)
    {
        try
        {
            return File.Exists(file) ? JsonSerializer.Deserialize<ClipRow[]>(Files.ReadShared(file), format)! : [];
        }
        catch (JsonException)
        {
            return [];      // all is made anew
        }
    }
}
