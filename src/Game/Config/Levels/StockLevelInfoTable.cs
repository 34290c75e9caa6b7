/*
 * Keeps the stock event's levels, stamped as LT_StockExchanege, with the lookups of
 * ShopLevelTable.
 */
namespace Tobrellan.Game.ConfigureTable;

public sealed class StockLevelInfoTable() : ShopLevelTable(LevelType.LT_StockExchanege)
{
    public List<LevelInfo> StockLevelInfo { get => Rows; set => Rows = value; }
}
