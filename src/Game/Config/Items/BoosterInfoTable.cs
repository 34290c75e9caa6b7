namespace Tobrellan.Game.ConfigureTable;

public sealed class BoosterInfoTable : ConfigTable<BoosterInfo>
{
    public List<BoosterInfo> BoosterInfo { get => Rows; set => Rows = value; }
}
