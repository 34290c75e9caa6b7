namespace Tobrellan.Game.ConfigureTable;

public sealed class ActivityFlipCardInfoTable : ConfigTable<ActivityFlipCardInfo>
{
    public List<ActivityFlipCardInfo> ActivityFlipCardInfo { get => Rows; set => Rows = value; }
}
