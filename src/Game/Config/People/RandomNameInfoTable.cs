namespace Tobrellan.Game.ConfigureTable;

public sealed class RandomNameInfoTable : ConfigTable<RandomNameInfo>
{
    public List<RandomNameInfo> RandomNameInfo { get => Rows; set => Rows = value; }
}
