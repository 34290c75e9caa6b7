/*
 * Appends contents one after another to a temporary file, then the table that says where each
 * lies, then a footer. Add and Put must come before Finish, which writes table and footer and
 * moves the file to its final name. Dispose deletes the temporary file if Finish did not succeed.
 */
using K4os.Compression.LZ4;

namespace Tobrellan.Engine;

/// <summary>Writes a pack beside its place; it appears under its name only when it is whole.</summary>
public sealed class PackWriter : IDisposable
{
    readonly string path;
    readonly FileStream file;
    bool done;

    public PackTable Table { get; }

    public PackWriter(string folder, PackTable table)
    {
        Table = table;
        path = Path.Combine(folder, table.File);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        file = new FileStream($"{path}.{Environment.ProcessId}.new", FileMode.Create, FileAccess.Write, FileShare.None, 1 << 16);
    }

    /// <summary>Adds a file by its path in content. Sounds, fonts and coded pictures stay as they are: <paramref name="pack"/> false.</summary>
    public void Add(string contentPath, ReadOnlySpan<byte> bytes, bool pack = true, string note = "") =>
        Table.Files.Add(new PackedFile(contentPath, note, Put(bytes, pack)));

    public PackedBytes Put(ReadOnlySpan<byte> bytes, bool pack)
    {
        var at = file.Position;
        if (pack && bytes.Length > 0)
        {
            var target = new byte[LZ4Codec.MaximumOutputSize(bytes.Length)];
            var length = LZ4Codec.Encode(bytes, target, LZ4Level.L03_HC);
            // Packed bytes are kept only if smaller: 100 that become 60 give Length 60 and Size
            // 100; otherwise they are stored plain, with both 100.
            if (length > 0 && length < bytes.Length)
                return Write(at, target.AsSpan(0, length), bytes.Length);
        }
        return Write(at, bytes, bytes.Length);
    }

    PackedBytes Write(long at, ReadOnlySpan<byte> bytes, int size)
    {
        file.Write(bytes);
        // The sum covers the bytes as stored, packed or not.
        return new PackedBytes(at, bytes.Length, size, PackFile.Sum(bytes));
    }

    public void Finish()
    {
        var buffer = new MemoryStream();
        Table.Write(new BinaryWriter(buffer));
        var table = buffer.ToArray();
        var at = file.Position;
        file.Write(table);
        file.Write(PackFile.Footer(at, table));
        // Flushes the buffer and ends the exclusive hold before the move.
        file.Dispose();
        Files.MoveOver(file.Name, path);
        // Set last, so a failed move still leaves the deleting to Dispose.
        done = true;
    }

    public void Dispose()
    {
        file.Dispose();
        if (!done)
            File.Delete(file.Name);
    }
}
