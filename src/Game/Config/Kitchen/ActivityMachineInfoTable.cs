/*
 * Holds event restaurants' machines, with the same row type as normal machines.
 */
namespace Tobrellan.Game.ConfigureTable;

public sealed class ActivityMachineInfoTable : ConfigTable<MachineInfo>
{
    public List<MachineInfo> ActivityMachineInfo { get => Rows; set => Rows = value; }
}
