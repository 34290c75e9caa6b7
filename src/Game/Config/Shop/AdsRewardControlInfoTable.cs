/*
 * Looks up what ads may pay by restaurant id, with -1 for a restaurant that has no row.
 */
namespace Tobrellan.Game.ConfigureTable;

public sealed class AdsRewardControlInfoTable : ConfigTable<Adsrewardcontrolinfo>
{
    /// <summary>
    /// GetRestaurantIDList hands out this very list, so its next call changes what an earlier
    /// caller still holds.
    /// </summary>
    readonly List<int> restaurants = [];

    public List<Adsrewardcontrolinfo> AdsRewardControlInfo { get => Rows; set => Rows = value; }

    public int GetDailyLimitByRestaurantID(int id) => First(row => row.id == id, row => row.dailyLimit, -1);
    public int GetSingleGoldCoinByRestaurantID(int id) => First(row => row.id == id, row => row.singleGoldCoin, -1);
    public int GetTotalPrizePoolByRestaurantID(int id) => First(row => row.id == id, row => row.totalPrizePool, -1);

    /// <summary>One list for all callers, filled anew each time.</summary>
    public List<int> GetRestaurantIDList()
    {
        // Without this the ids of earlier calls would stay and pile up.
        restaurants.Clear();
        foreach (var row in Rows)
            restaurants.Add(row.id);
        return restaurants;
    }
}
