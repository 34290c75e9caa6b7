namespace Tobrellan.Game.ConfigureTable;

public sealed class AchievementInfoTable : ConfigTable<AchievementInfo>
{
    public List<AchievementInfo> AchievementInfo { get => Rows; set => Rows = value; }
}
