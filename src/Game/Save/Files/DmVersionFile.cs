/*
 * Reads and writes as DmListFile does, logging itself as "version".
 */
namespace Tobrellan.Game.DremloFile;

public sealed class DmVersionFile : DmListFile
{
    protected override string Kind => "version";
}
