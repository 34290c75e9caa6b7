/*
 * Answers questions about ad offers by their kind. Of takes one value from a matching row, or the
 * given substitute: -1 for numbers, null for lists.
 */
namespace Tobrellan.Game.ConfigureTable;

public sealed class AdsRewardTypeInfoTable : ConfigTable<Adsrewardtypeinfo>
{
    public List<Adsrewardtypeinfo> AdsRewardTypeInfo { get => Rows; set => Rows = value; }

    /// <summary>
    /// The caller picks the substitute, so a new question needs one that cannot be mistaken for a
    /// real value.
    /// </summary>
    T Of<T>(int type, Func<Adsrewardtypeinfo, T> value, T missing) => First(row => row.adsType == type, value, missing);

    public int GetRewardTypeByAdsType(int type) => Of(type, row => row.rewardType, -1);
    public int GetDisplayTimesByAdsType(int type) => Of(type, row => row.displayTimes, -1);
    public int GetProbabilityByAdsType(int type) => Of(type, row => row.probability, -1);
    public int GetDailyLimitByAdsType(int type) => Of(type, row => row.dailyLimit, -1);
    /// <summary>
    /// The row's own list: a change to it changes the table.
    /// </summary>
    public List<Adsreward>? GetRewardListByAdsType(int type) => Of(type, row => row.rewards, null);

    /// <summary>From the first row of the kind that has so many rewards.</summary>
    public Adsreward? GetRewardByAdsTypeAndIndex(int type, int index) => First(row => row.adsType == type && row.rewards.Count > index, row => row.rewards[index], null);
}
