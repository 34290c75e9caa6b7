namespace Tobrellan.Game.ConfigureTable;

public sealed class LevelInfoTable : ConfigTable<LevelInfo>
{
    public List<LevelInfo> LevelInfo { get => Rows; set => Rows = value; }
}
