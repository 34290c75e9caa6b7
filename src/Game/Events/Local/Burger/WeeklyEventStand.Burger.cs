/*
 * Sets up a burger event that ends 47 hours from server time, stores both scores, then swaps in a
 * new manager and calls GetSavaDataRef on it.
 */
namespace Tobrellan.Game;

public static partial class WeeklyEventStand
{
    public static void BeginBurger(int score = 0, int shown = 0)
    {
        DuvedeDevivDataMgr.Instance.CreateNewActivityInfo(Global.GetServerTimeUtc().AddHours(47));
        PlayerRuntimeData.SetBQTotalScore(score);
        PlayerRuntimeData.SetBQLastScore(shown);
        DuvedeDevivDataMgr.Instance = new();
        DuvedeDevivDataMgr.Instance.GetSavaDataRef();
    }
}
