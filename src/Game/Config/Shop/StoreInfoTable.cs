namespace Tobrellan.Game.ConfigureTable;

public sealed class StoreInfoTable : ConfigTable<StoreInfo>
{
    public List<StoreInfo> StoreInfo { get => Rows; set => Rows = value; }
}
