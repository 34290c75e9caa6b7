/*
 * Takes a level's result without acting on it, and lists no rewards for a win.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

[Pending]
public partial class RestaurantChallengeActivity : Singleton<RestaurantChallengeActivity>
{
    public void SetProgress(bool isWin) { }
    public List<BonusItem> GetLevelWinRewards() => [];
}
