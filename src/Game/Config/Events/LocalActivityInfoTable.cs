/*
 * Holds the weekly schedules and finds one by scanning for the first row with its id, or gives
 * null.
 */
namespace Tobrellan.Game.ConfigureTable;

public sealed class LocalActivityInfoTable : ConfigTable<LocalActivityInfo>
{
    public List<LocalActivityInfo> LocalActivityInfo { get => Rows; set => Rows = value; }

    public LocalActivityInfo? GetActivityInfo(int id) => Rows.Find(activity => activity.id == id);
}
