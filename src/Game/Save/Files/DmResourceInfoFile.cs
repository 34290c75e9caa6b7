/*
 * Reads and writes as DmListFile does, logging itself as "Resource".
 */
namespace Tobrellan.Game.DremloFile;

public sealed class DmResourceInfoFile : DmListFile
{
    protected override string Kind => "Resource";
}
