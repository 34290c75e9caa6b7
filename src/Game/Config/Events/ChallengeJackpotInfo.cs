/*
 * Describes one row of challenge wheels: an id with two separate reward lists, for checkpoints and
 * for ads, which RestaurantChallengeJackpotInfoTable indexes by that id.
 */
namespace Tobrellan.Game.ConfigureTable;

public sealed class ChallengeRewardItem
{
    public int itemId { get; set; }
    public int num { get; set; }
    public int wt { get; set; }
}

/// <summary>The wheels of a restaurant challenge.</summary>
public sealed class ChallengeJackpotInfo
{
    public int id { get; set; }
    public List<ChallengeRewardItem> checkPointrewards { get; set; } = [];
    public List<ChallengeRewardItem> adRewards { get; set; } = [];
}
