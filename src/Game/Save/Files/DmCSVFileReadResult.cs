/*
 * Throws NotImplementedException from Parse and Packet alike, whatever they are given.
 */
namespace Tobrellan.Game.DremloFile;

public sealed class DmCSVFileReadResult : DmFileReadResultBase
{
    public override void Parse(object Data) => throw new NotImplementedException();

    public override void Packet(object Stream) => throw new NotImplementedException();
}
