using System.Text.Json;

namespace Tobrellan.Game.DremloFile;

/// <summary>The player's save: the record as JSON text, enciphered whole.</summary>
public sealed partial class DmSaveData : DmFileReadResultBase
{
    public TableItem SaveDataItem = Fresh();

    public override void Parse(object Data)
    {
        if (Data is not TextReader reader)
            return;
        var json = Rijandel.RijndaelDecrypt(reader.ReadToEnd(), Settings.Key) ?? throw new InvalidDataException("the text cannot be deciphered");
        SaveDataItem = JsonSerializer.Deserialize(json, SaveJson.Default.TableItem) ?? throw new InvalidDataException("there is no record in it");
    }

    public override void Packet(object Stream)
    {
        if (Stream is TextWriter writer)
            writer.Write(Rijandel.RijndaelEncrypt(JsonSerializer.Serialize(SaveDataItem, SaveJson.Default.TableItem), Settings.Key));
    }
}
