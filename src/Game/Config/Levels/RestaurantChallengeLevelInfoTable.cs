namespace Tobrellan.Game.ConfigureTable;

public sealed class RestaurantChallengeLevelInfoTable : ConfigTable<LevelInfo>
{
    public List<LevelInfo> RestaurantChallengeLevelInfo { get => Rows; set => Rows = value; }
}
