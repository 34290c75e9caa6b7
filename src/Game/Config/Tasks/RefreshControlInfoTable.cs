namespace Tobrellan.Game.ConfigureTable;

public sealed class RefreshControlInfoTable : ConfigTable<RefreshControlInfo>
{
    public List<RefreshControlInfo> RefreshControlInfo { get => Rows; set => Rows = value; }
}
