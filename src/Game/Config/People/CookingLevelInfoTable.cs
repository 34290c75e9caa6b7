namespace Tobrellan.Game.ConfigureTable;

public sealed class CookingLevelInfoTable : ConfigTable<CookingLevelInfo>
{
    public List<CookingLevelInfo> CookingLevelInfo { get => Rows; set => Rows = value; }
}
