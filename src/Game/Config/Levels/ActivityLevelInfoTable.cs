namespace Tobrellan.Game.ConfigureTable;

public sealed class ActivityLevelInfoTable : ConfigTable<LevelInfo>
{
    public List<LevelInfo> ActivityLevelInfo { get => Rows; set => Rows = value; }
}
