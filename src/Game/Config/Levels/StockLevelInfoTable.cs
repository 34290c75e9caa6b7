namespace Tobrellan.Game.ConfigureTable;

public sealed class StockLevelInfoTable : ConfigTable<LevelInfo>
{
    public List<LevelInfo> StockLevelInfo { get => Rows; set => Rows = value; }
}
