namespace Tobrellan.Game.ConfigureTable;

public sealed class ActivityInfoTable : ConfigTable<ActivityInfo>
{
    public List<ActivityInfo> ActivityInfo { get => Rows; set => Rows = value; }
}
