/*
 * Writes a list of hashed resources into an app bundle, then patches the program's existing
 * signature to hold the hashes of that list and of Info.plist. Seal keeps this order because Vouch
 * needs the finished list. Vouch works on the whole program in memory: it finds the signature
 * through its load command, lets MakeRoom correct sizes and offsets if slots must be inserted,
 * fills the slots and hashes the program's pages last. A program without a signature ends in an
 * InvalidDataException.
 */
using System.Buffers.Binary;
using System.Security;
using System.Security.Cryptography;
using System.Text;

namespace Tobrellan.Baker;

/// <summary>
/// macOS calls a downloaded app damaged unless its program's signature vouches for all its files. The .NET SDK signs the program alone;
/// this adds the rest, without a certificate and on any machine.
/// </summary>
static class MacSeal
{
    /// <summary>
    /// PageSize and HashSize must agree with the signature already in the program: Vouch overwrites
    /// its page hashes in place and leaves the fields that describe them alone.
    /// </summary>
    const int PageSize = 4096, HashSize = 32, MachHeaderSize = 32;
    const uint SignatureCommand = 0x1D, SegmentCommand = 0x19, DirectoryMagic = 0xFADE0C02;

    // Counted back from the hashes of the program's pages.
    const int InfoSlot = 1, FilesSlot = 3;

    /// <param name="rules">The list of files as macOS reads it, with FILES for their lines.</param>
    public static int Seal(string app, string rules)
    {
        var contents = Path.Combine(app, "Contents");
        var list = Path.Combine(contents, "_CodeSignature", "CodeResources");
        Directory.CreateDirectory(Path.GetDirectoryName(list)!);
        File.WriteAllText(list, File.ReadAllText(rules).Replace("FILES", ListFiles(contents)));

        // The program must be named like the bundle: Foo.app holds Contents/MacOS/Foo.
        var program = Path.Combine(contents, "MacOS", Path.GetFileNameWithoutExtension(app));
        File.WriteAllBytes(program, Vouch(File.ReadAllBytes(program), HashOf(Path.Combine(contents, "Info.plist")), HashOf(list)));
        Console.WriteLine($"{app} is sealed");
        return 0;
    }

    static string ListFiles(string contents)
    {
        var lines = new StringBuilder();
        // Ordinal order gives the same list on any machine. Only Resources is listed, so neither
        // the program nor the list itself is in it.
        foreach (var file in Directory.GetFiles(Path.Combine(contents, "Resources"), "*", SearchOption.AllDirectories).Order(StringComparer.Ordinal))
        {
            // Names are relative to Contents, such as Resources/a.png, and escaped because they go
            // into XML.
            var name = SecurityElement.Escape(Path.GetRelativePath(contents, file).Replace('\\', '/'));
            lines.Append($"\n\t\t<key>{name}</key>\n\t\t<dict>\n\t\t\t<key>hash2</key>\n\t\t\t<data>{Convert.ToBase64String(HashOf(file))}</data>\n\t\t</dict>");
        }
        return lines.ToString();
    }

    static byte[] HashOf(string file)
    {
        using var stream = File.OpenRead(file);
        return SHA256.HashData(stream);
    }

    /// <summary>The program with a signature that has room for both hashes.</summary>
    static byte[] Vouch(byte[] program, byte[] info, byte[] files)
    {
        var start = (int)Little(program, FindCommand(program, SignatureCommand) + 8);
        var directory = start + FindDirectory(program, start);
        var hashes = directory + (int)Big(program, directory + 16);
        var slots = (int)Big(program, directory + 24);
        // With 2 slots there, 3 - 2 = 1 is missing and 32 bytes are added; with none, 96. A
        // program with 3 or more does not grow, so sealing it again only replaces hashes.
        var more = Math.Max(FilesSlot - slots, 0) * HashSize;

        // The new slots lie before the old ones, and all behind them moves.
        var first = hashes - slots * HashSize;
        byte[] whole = [.. program[..first], .. new byte[more], .. program[first..]];
        hashes += more;
        if (more > 0)
        {
            // The offsets start and directory still hold after the insertion, as it lies behind
            // both.
            MakeRoom(whole, start, directory, more);
            Big(whole, directory + 24, FilesSlot);
        }
        // Slots count backwards from the first page's hash: Info.plist ends right before it, the
        // list begins 96 bytes before it. What lies between them is left as it was, or zero if
        // new.
        info.CopyTo(whole, hashes - InfoSlot * HashSize);
        files.CopyTo(whole, hashes - FilesSlot * HashSize);

        // The sizes stand in the first page.
        for (var at = 0; at < start; at += PageSize, hashes += HashSize)
            SHA256.HashData(whole.AsSpan(at, Math.Min(PageSize, start - at)), whole.AsSpan(hashes, HashSize));
        return whole;
    }

    static void MakeRoom(byte[] program, int start, int directory, int more)
    {
        var command = FindCommand(program, SignatureCommand);
        // The signature's size stands both in its own command and, as part of the last segment, in
        // that segment's file size; both must grow alike.
        Little(program, command + 12, Little(program, command + 12) + (uint)more);
        var segment = FindCommand(program, SegmentCommand, "__LINKEDIT");
        Little(program, segment + 48, Little(program, segment + 48) + (uint)more);

        Big(program, start + 4, Big(program, start + 4) + (uint)more);
        for (var entry = start + 12; entry < start + 12 + 8 * Big(program, start + 8); entry += 8)
        {
            // Only blobs behind the directory have moved. The directory itself starts where it
            // did, so its entry stays.
            if (start + Big(program, entry + 4) > directory)
                Big(program, entry + 4, Big(program, entry + 4) + (uint)more);
        }
        Big(program, directory + 4, Big(program, directory + 4) + (uint)more);
        // The old slots and the page hashes moved back by the inserted bytes, so the offset to the
        // first page hash moves too.
        Big(program, directory + 16, Big(program, directory + 16) + (uint)more);
    }

    static int FindCommand(byte[] program, uint kind, string name = "")
    {
        var at = MachHeaderSize;
        // Each command tells its own length, which leads to the next one. The count stands in the
        // header.
        for (var left = Little(program, 16); left > 0; left--, at += (int)Little(program, at + 4))
        {
            // An empty name matches any command of the kind.
            if (Little(program, at) == kind && program.AsSpan(at + 8).StartsWith(Encoding.ASCII.GetBytes(name)))
                return at;
        }
        throw new InvalidDataException($"The Mac program has no command {kind:X} {name}");
    }

    static int FindDirectory(byte[] program, int start)
    {
        for (var entry = start + 12; entry < start + 12 + 8 * Big(program, start + 8); entry += 8)
        {
            var at = (int)Big(program, entry + 4);
            // The result counts from the start of the signature, not of the program; Vouch adds
            // start.
            if (Big(program, start + at) == DirectoryMagic)
                return at;
        }
        throw new InvalidDataException("The Mac program is not signed");
    }

    /// <summary>
    /// The header and load commands are little-endian, the signature is big-endian. With a value,
    /// these write into the array itself.
    /// </summary>
    static uint Little(byte[] bytes, int at) => BinaryPrimitives.ReadUInt32LittleEndian(bytes.AsSpan(at));
    static void Little(byte[] bytes, int at, uint value) => BinaryPrimitives.WriteUInt32LittleEndian(bytes.AsSpan(at), value);
    static uint Big(byte[] bytes, int at) => BinaryPrimitives.ReadUInt32BigEndian(bytes.AsSpan(at));
    static void Big(byte[] bytes, int at, uint value) => BinaryPrimitives.WriteUInt32BigEndian(bytes.AsSpan(at), value);
}
