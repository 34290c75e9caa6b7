namespace Tobrellan.Game.ConfigureTable;

public sealed class ActivityYachtDecoInfoTable : ConfigTable<ActivityYachtDecoInfo>
{
    public List<ActivityYachtDecoInfo> ActivityYachtDecoInfo { get => Rows; set => Rows = value; }
}
