namespace Tobrellan.Game.ConfigureTable;

public sealed class RestaurantChallengeJackpotInfoTable : ConfigTable<ChallengeJackpotInfo>
{
    public List<ChallengeJackpotInfo> RestaurantChallengeJackpotInfo { get => Rows; set => Rows = value; }
}
