using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using K4os.Compression.LZ4;

namespace Tobrellan.Engine;

/// <summary>
/// A pack: the bytes of its files and pages, then its table, then a footer. What was put in first and unpacked
/// starts at 0, so a pack with a single font is a font file as well.
/// </summary>
public static class PackFile
{
    const ulong Mark = 0x314B_4341_5042_4F54; // "TOBPACK1"
    const int FooterLength = 24;

    /// <summary>Reads a pack's table. Throws <see cref="InvalidDataException"/> when the file is damaged.</summary>
    public static PackTable ReadTable(string path)
    {
        using var file = File.OpenHandle(path, share: FileShare.ReadWrite | FileShare.Delete);
        var length = RandomAccess.GetLength(file);
        var footer = new byte[FooterLength];
        if (length < FooterLength || RandomAccess.Read(file, footer, length - FooterLength) != FooterLength || BitConverter.ToUInt64(footer, 16) != Mark)
            throw new InvalidDataException("no pack, or cut off");
        var tableLength = BitConverter.ToInt32(footer, 8);
        if (tableLength < 0 || tableLength > length)
            throw new InvalidDataException("impossible table length");
        var table = new byte[tableLength];
        RandomAccess.Read(file, table, BitConverter.ToInt64(footer));
        if (Sum(table) != BitConverter.ToUInt32(footer, 12))
            throw new InvalidDataException("wrong checksum");
        return PackTable.Read(new BinaryReader(new MemoryStream(table)));
    }

    /// <summary>Whether the pack's file is there and every sum in it is right.</summary>
    public static bool IsWhole(string folder, PackTable pack)
    {
        var path = Path.Combine(folder, pack.File);
        try
        {
            ReadTable(path);
            using var file = File.OpenHandle(path, share: FileShare.ReadWrite | FileShare.Delete);
            var blobs = pack.Files.Select(one => one.Bytes).Concat(pack.Atlases.SelectMany(atlas => atlas.Pages).Select(page => page.Bytes));
            return blobs.All(blob => SumInPieces(file, blob) == blob.Sum);
        }
        catch (Exception problem) when (Files.IsFileProblem(problem) || problem is InvalidDataException)
        {
            return false;
        }
    }

    // A font is 27 MB: read in one piece, most of the time would go into fresh memory.
    static uint SumInPieces(Microsoft.Win32.SafeHandles.SafeFileHandle file, PackedBytes blob)
    {
        Span<byte> buffer = stackalloc byte[1 << 16];
        var sums = (A: 1u, B: 2u);
        for (var done = 0; done < blob.Length; done += buffer.Length)
        {
            var piece = buffer[..Math.Min(buffer.Length, blob.Length - done)];
            if (RandomAccess.Read(file, piece, blob.At + done) != piece.Length)
                throw new InvalidDataException("cut off");
            sums = Add(sums.A, sums.B, piece);
        }
        return BitOperations.Crc32C(sums.A, sums.B);
    }

    internal static byte[] Footer(long tableAt, byte[] table)
    {
        var footer = new byte[FooterLength];
        BitConverter.TryWriteBytes(footer, tableAt);
        BitConverter.TryWriteBytes(footer.AsSpan(8), table.Length);
        BitConverter.TryWriteBytes(footer.AsSpan(12), Sum(table));
        BitConverter.TryWriteBytes(footer.AsSpan(16), Mark);
        return footer;
    }

    /// <summary>Reads and unpacks one blob. Throws <see cref="InvalidDataException"/> when its bytes are not those that were written.</summary>
    public static unsafe void Read(string path, PackedBytes blob, Span<byte> target)
    {
        using var file = File.OpenHandle(path, share: FileShare.ReadWrite | FileShare.Delete);
        if (blob.Length == blob.Size)
        {
            ReadAll(file, target, blob);
            return;
        }

        var packed = NativeMemory.Alloc((nuint)blob.Length);
        try
        {
            var bytes = new Span<byte>(packed, blob.Length);
            ReadAll(file, bytes, blob);
            if (LZ4Codec.Decode(bytes, target) != blob.Size)
                throw new InvalidDataException("cannot be unpacked");
        }
        finally
        {
            NativeMemory.Free(packed);
        }
    }

    public static byte[] Read(string path, PackedBytes blob)
    {
        var bytes = new byte[blob.Size];
        Read(path, blob, bytes);
        return bytes;
    }

    static void ReadAll(Microsoft.Win32.SafeHandles.SafeFileHandle file, Span<byte> target, PackedBytes blob)
    {
        var done = 0;
        while (done < target.Length)
        {
            var count = RandomAccess.Read(file, target[done..], blob.At + done);
            if (count == 0)
                throw new InvalidDataException("cut off");
            done += count;
        }
        if (Sum(target) != blob.Sum)
            throw new InvalidDataException("wrong checksum");
    }

    public static uint Sum(ReadOnlySpan<byte> bytes)
    {
        var (a, b) = Add(1, 2, bytes);
        return BitOperations.Crc32C(a, b);
    }

    static (uint, uint) Add(uint a, uint b, ReadOnlySpan<byte> bytes)
    {
        var words = MemoryMarshal.Cast<byte, ulong>(bytes);
        // Two sums at a time keep the processor busy.
        for (var i = 0; i + 1 < words.Length; i += 2)
        {
            a = BitOperations.Crc32C(a, Unsafe.Add(ref MemoryMarshal.GetReference(words), i));
            b = BitOperations.Crc32C(b, Unsafe.Add(ref MemoryMarshal.GetReference(words), i + 1));
        }
        foreach (var rest in bytes[(words.Length / 2 * 16)..])
            a = BitOperations.Crc32C(a, rest);
        return (a, b);
    }
}
