/*
 * Starts a challenge, writes its progress straight into the save, and replaces the singleton, so
 * that the next load reads both from there.
 */
namespace Tobrellan.Game;

public static partial class WeeklyEventStand
{
    public static void BeginChallenge(int region, int progress = 0)
    {
        RestaurantChallengeActivity.Instance.CreateNewActivityInfo(region, End);
        PlayerRuntimeData.SetChallengeProgress(progress);
        RestaurantChallengeActivity.Instance = new();
    }
}
