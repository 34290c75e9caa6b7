namespace Tobrellan.Engine;

/// <summary>How far the baker has come.</summary>
public enum BakeStage
{
    Nothing,
    /// <summary>The title and the first city can be played.</summary>
    Playable,
    Everything,
}

/// <summary>All packs with their tables. The game reads this one file at its start; the baker replaces it whenever packs were added.</summary>
public sealed class PackIndex
{
    public const string FileName = "index";
    const int Version = 1;

    public BakeStage Stage { get; set; }

    public List<PackTable> Packs { get; } = [];

    /// <summary>Throws <see cref="InvalidDataException"/> or <see cref="IOException"/> when there is none or it is damaged.</summary>
    public static PackIndex Read(string folder)
    {
        var bytes = File.ReadAllBytes(Path.Combine(folder, FileName));
        if (bytes.Length < 8 || PackFile.Sum(bytes.AsSpan(4)) != BitConverter.ToUInt32(bytes))
            throw new InvalidDataException("wrong checksum");
        var from = new BinaryReader(new MemoryStream(bytes, 4, bytes.Length - 4));
        if (from.ReadInt32() != Version)
            throw new InvalidDataException("made by another version");
        var index = new PackIndex { Stage = (BakeStage)from.ReadInt32() };
        for (var count = from.ReadInt32(); count > 0; count--)
            index.Packs.Add(PackTable.Read(from));
        return index;
    }

    /// <summary>How far the baker came, without reading the whole index. What is missing or damaged counts as nothing.</summary>
    public static BakeStage StageIn(string folder)
    {
        try
        {
            using var from = new BinaryReader(File.OpenRead(Path.Combine(folder, FileName)));
            from.ReadInt32();   // the checksum
            return from.ReadInt32() == Version ? (BakeStage)from.ReadInt32() : BakeStage.Nothing;
        }
        catch (IOException)
        {
            return BakeStage.Nothing;
        }
    }

    public void Write(string folder)
    {
        var buffer = new MemoryStream();
        var to = new BinaryWriter(buffer);
        to.Write(0);
        to.Write(Version);
        to.Write((int)Stage);
        to.Write(Packs.Count);
        foreach (var pack in Packs)
            pack.Write(to);
        var bytes = buffer.ToArray();
        BitConverter.TryWriteBytes(bytes, PackFile.Sum(bytes.AsSpan(4)));

        var path = Path.Combine(folder, FileName);
        File.WriteAllBytes($"{path}.{Environment.ProcessId}.new", bytes);
        File.Move($"{path}.{Environment.ProcessId}.new", path, overwrite: true);
    }
}
