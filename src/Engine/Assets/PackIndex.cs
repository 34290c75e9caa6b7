using System.Security.Cryptography;
using System.Text;

namespace Tobrellan.Engine;

/// <summary>How far the baker has come.</summary>
public enum BakeStage
{
    Nothing,
    /// <summary>Tables, texts, fonts, sound effects and the shape of every picture: all but the pixels and the music.</summary>
    Outlines,
    /// <summary>The title and the first two levels can be played.</summary>
    Playable,
    Everything,
}

/// <summary>All packs with their tables. The game reads this one file at its start; the baker replaces it whenever packs were added.</summary>
public sealed class PackIndex
{
    public const string FileName = "index";
    const int Version = 2;

    public BakeStage Stage { get; set; }

    /// <summary>The <see cref="StampOf"/> that it was made for; empty when there were faults.</summary>
    public string Stamp { get; set; } = "";

    public List<PackTable> Packs { get; } = [];

    /// <summary>Throws <see cref="InvalidDataException"/> or <see cref="IOException"/> when there is none or it is damaged.</summary>
    public static PackIndex Read(string folder)
    {
        var bytes = Files.ReadShared(Path.Combine(folder, FileName));
        if (bytes.Length < 8 || PackFile.Sum(bytes.AsSpan(4)) != BitConverter.ToUInt32(bytes))
            throw new InvalidDataException("wrong checksum");
        var from = new BinaryReader(new MemoryStream(bytes, 4, bytes.Length - 4));
        if (from.ReadInt32() != Version)
            throw new InvalidDataException("made by another version");
        var index = new PackIndex { Stage = (BakeStage)from.ReadInt32(), Stamp = from.ReadString() };
        for (var count = from.ReadInt32(); count > 0; count--)
            index.Packs.Add(PackTable.Read(from));
        return index;
    }

    /// <summary>What is missing or damaged counts as nothing baked.</summary>
    public static PackIndex ReadOrEmpty(string folder)
    {
        try
        {
            return Read(folder);
        }
        catch (Exception problem) when (Files.IsFileProblem(problem) || problem is InvalidDataException)
        {
            return new PackIndex();
        }
    }

    /// <summary>Changes with every file of the content and with the baker's program. It reads none of them.</summary>
    public static string StampOf(string content, string baker)
    {
        var files = new DirectoryInfo(content).EnumerateFiles("*", SearchOption.AllDirectories)
            .Select(file => $"{file.FullName[content.Length..]} {file.Length} {file.LastWriteTimeUtc.Ticks}").Order(StringComparer.Ordinal);
        var all = string.Join('\n', files.Append($"{File.GetLastWriteTimeUtc(baker).Ticks}"));
        return Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(all)), 0, 12);
    }

    /// <summary>Whether it has come so far with this very content, no pack lacks anything, and what the game starts with is undamaged.</summary>
    public bool IsReady(string folder, BakeStage stage, string stamp) =>
        Stage >= stage && Stamp == stamp && Packs.TrueForAll(pack => pack.Key != "")
        && Packs.Where(pack => pack.IsThere && !pack.Later).AsParallel().All(pack => PackFile.IsWhole(folder, pack));

    public void Write(string folder)
    {
        var buffer = new MemoryStream();
        var to = new BinaryWriter(buffer);
        to.Write(0);
        to.Write(Version);
        to.Write((int)Stage);
        to.Write(Stamp);
        to.Write(Packs.Count);
        foreach (var pack in Packs)
            pack.Write(to);
        var bytes = buffer.ToArray();
        BitConverter.TryWriteBytes(bytes, PackFile.Sum(bytes.AsSpan(4)));

        var path = Path.Combine(folder, FileName);
        File.WriteAllBytes($"{path}.{Environment.ProcessId}.new", bytes);
        Files.MoveOver($"{path}.{Environment.ProcessId}.new", path);
    }
}
