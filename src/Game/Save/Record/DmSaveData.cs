using System.Buffers;
using System.Buffers.Text;
using System.Text;
using System.Text.Json;

namespace Tobrellan.Game.DremloFile;

/// <summary>The player's save: the record as JSON text, enciphered whole.</summary>
public sealed partial class DmSaveData : DmFileReadResultBase
{
    const int Block = 16;   // of the cipher

    // Saves are frequent, and buffers of this size are dear to throw away.
    static readonly ArrayBufferWriter<byte> json = new();
    static byte[] packed = [];

    public TableItem SaveDataItem = Fresh();

    public override void Parse(object Data)
    {
        if (Data is not TextReader reader)
            return;
        var text = Rijandel.RijndaelDecrypt(reader.ReadToEnd(), Settings.Key) ?? throw new InvalidDataException("the text cannot be deciphered");
        SaveDataItem = MakeSound(JsonSerializer.Deserialize(text, SaveJson.Default.TableItem));
    }

    public override void Packet(object Stream)
    {
        if (Stream is TextWriter writer)
            writer.Write(Encoding.ASCII.GetString(Pack()));
    }

    /// <summary>What the file holds. Good until the next call.</summary>
    internal ReadOnlySpan<byte> Pack()
    {
        json.ResetWrittenCount();
        using (var writer = new Utf8JsonWriter(json, new() { Indented = true }))
            JsonSerializer.Serialize(writer, SaveDataItem, SaveJson.Default.TableItem);

        var length = (json.WrittenCount / Block * Block) + Block;
        if (packed.Length < Base64.GetMaxEncodedToUtf8Length(length))
            packed = new byte[Base64.GetMaxEncodedToUtf8Length(length) * 2];
        Rijandel.Encrypt(json.WrittenSpan, packed, Settings.Key);
        Base64.EncodeToUtf8InPlace(packed, length, out length);
        return packed.AsSpan(0, length);
    }
}
