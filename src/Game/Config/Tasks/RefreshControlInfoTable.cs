/*
 * Tells a section's refresh time and count by the position of its row, so the order of the rows
 * matters. A section without a row gets -1 for the time but 0 for the count.
 */
namespace Tobrellan.Game.ConfigureTable;

public sealed class RefreshControlInfoTable : ConfigTable<RefreshControlInfo>
{
    public List<RefreshControlInfo> RefreshControlInfo { get => Rows; set => Rows = value; }

    // Sections count from 1.
    public int GetCdTime(int Section) => Section >= 1 && Section <= Rows.Count ? Rows[Section - 1].cdtime : -1;
    public int GetCount(int Section) => Section >= 1 && Section <= Rows.Count ? Rows[Section - 1].count : 0;
}
