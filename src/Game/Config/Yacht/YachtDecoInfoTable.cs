namespace Tobrellan.Game.ConfigureTable;

public sealed class YachtDecoInfoTable : ConfigTable<YachtDecoInfo>
{
    public List<YachtDecoInfo> YachtDecoInfo { get => Rows; set => Rows = value; }
}
