namespace Tobrellan.Game.ConfigureTable;

public sealed class HeadImageInfoTable : ConfigTable<HeadImageInfo>
{
    public List<HeadImageInfo> HeadImageInfo { get => Rows; set => Rows = value; }
}
