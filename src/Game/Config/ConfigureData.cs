/*
 * Turns the packed file of one table into a ConfigTable. Read loads the bytes by name, Unpack
 * undoes the layers, and the new table parses the JSON. The registry then runs Init and
 * MakeDirectory on TableObject, so IsLoaded means that the rows are read, not that the indexes are
 * built.
 */
using System.IO.Compression;
using System.Text.Json;

namespace Tobrellan.Game.ConfigureTable;

/// <summary>One table of the registry: its name and, once read, its contents.</summary>
public sealed class ConfigureData
{
    public static string ReadMethodName = "Read";
    public static string DirectoryMethodName = "MakeDirectory";
    public static string InitMethodName = "Init";
    public static string Suffix = ".bytes";

    public string Name = "";
    public bool IsLoaded;
    public ConfigTable? TableObject;

    public ConfigureData()
    {
    }

    public ConfigureData(string FName) => Name = FName;

    /// <summary>
    /// Null before a successful read, and also when the table is of another kind than T.
    /// </summary>
    public T? GetTableDataRef<T>() where T : ConfigTable => TableObject as T;

    /// <summary>Reads the table's file. A damaged one is logged and leaves the table out, nothing more.</summary>
    public bool Read<T>() where T : ConfigTable, new()
    {
        var path = $"Assets/ConfigureABData/{Name}{Suffix}";
        if (Assets.Load<byte[]>(path) is not { } file)
        {
            Log.Error("Don't exist " + path);
            return false;
        }

        try
        {
            var table = new T();
            table.Read(Unpack(file));
            // Set only after the whole file is parsed, so a failed read leaves both fields as they
            // were.
            TableObject = table;
            IsLoaded = true;
            return true;
        }
        catch (Exception problem) when (problem is IOException or InvalidDataException or FormatException or JsonException or System.Security.Cryptography.CryptographicException)
        {
            Log.Error($"Read file {path} error ({problem.Message})");
            return false;
        }
    }

    // Base64 around a cipher around Base64 around gzip around JSON.
    static ReadOnlySpan<byte> Unpack(byte[] file)
    {
        var packed = FromBase64(Rijandel.Decrypt(FromBase64(file), Settings.Key));
        // Eight times the packed size is only a starting capacity; the stream grows when the
        // contents need more.
        using var unzipped = new MemoryStream(packed.Length * 8);
        using (var zip = new GZipStream(new MemoryStream(packed, writable: false), CompressionMode.Decompress))
            zip.CopyTo(unzipped);
        // The buffer may be longer than what was written, so it is cut to Length; the span keeps
        // the array alive after the stream is disposed.
        return unzipped.GetBuffer().AsSpan(0, (int)unzipped.Length);
    }

    static byte[] FromBase64(byte[] text)
    {
        var bytes = new byte[System.Buffers.Text.Base64.GetMaxDecodedFromUtf8Length(text.Length)];
        if (System.Buffers.Text.Base64.DecodeFromUtf8(text, bytes, out _, out var length) != System.Buffers.OperationStatus.Done)
            throw new FormatException("no Base64");
        // The maximum counts padding as data: "TQ==" allows for 3 bytes but holds 1, so the spare
        // end is cut off.
        return bytes[..length];
    }
}
