namespace Tobrellan.Game.ConfigureTable;

public sealed class MachineInfoTable : ConfigTable<MachineInfo>
{
    public List<MachineInfo> MachineInfo { get => Rows; set => Rows = value; }
}
