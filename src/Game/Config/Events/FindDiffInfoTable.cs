/*
 * Holds the picture rounds as a plain list, without an index by id.
 */
namespace Tobrellan.Game.ConfigureTable;

public sealed class FindDiffInfoTable : ConfigTable<FindDiffInfo>
{
    public List<FindDiffInfo> FindDiffInfo { get => Rows; set => Rows = value; }
}
