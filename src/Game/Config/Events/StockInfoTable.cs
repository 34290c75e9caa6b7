/*
 * Holds the stock exchange stages in the base table's rows, under a named property.
 */
namespace Tobrellan.Game.ConfigureTable;

public sealed class StockInfoTable : ConfigTable<StockInfo>
{
    public List<StockInfo> StockInfo { get => Rows; set => Rows = value; }
}
