/*
 * Reports no progress, tokens or asset bundles for event restaurants; only GetEventIdByCityId
 * computes its answer.
 */
namespace Tobrellan.Game;

[Pending]
public partial class FestivalActivityData : Singleton<FestivalActivityData>
{
    public int unlockActivityRestaurantCount;
    public int GetActivityRestaurantLastPassedMaxLevel(int shopID) => 0;
    public int GetActivityRestaurantPreSelectMaxLevel(int shopID) => 0;
    public int GetFestivalTokenGivenByNormalLevelUpperLimit() => 0;
    public int GetRepeatLevelCount() => 0;
    public bool CheckIfMapTimeOut() => false;
    public bool CheckIsActivityCurrency(int id) => false;
    public List<string> GetActivityAssetBundleName() => [];
    public List<string> GetRestaurantAssetBundleName(int restaurantId) => [];
    /// <summary>
    /// City 72 gives event 1 and city 71 gives 0; lower ids turn negative, as no range is checked.
    /// </summary>
    public static int GetEventIdByCityId(int cityId) => cityId - 71;
}
