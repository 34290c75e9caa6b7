namespace Tobrellan.Game.ConfigureTable;

public sealed class ActivityGiftInfoTable : ConfigTable<Activitygiftinfo>
{
    public List<Activitygiftinfo> ActivityGiftInfo { get => Rows; set => Rows = value; }
}
