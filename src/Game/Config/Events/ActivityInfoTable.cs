/*
 * Answers questions about single activities straight from the table's rows, keeping no index of
 * its own. Most getters go through Of, which reads one column of the row with the given id, or
 * gives that column's fallback, so an unknown id yields 0, "0", an empty string or null. The other
 * half of the class uses the same rows and the ids named here to decide what is open and for how
 * long.
 */
namespace Tobrellan.Game.ConfigureTable;

/// <summary>Local activities and gift offers, by id.</summary>
public sealed partial class ActivityInfoTable : ConfigTable<ActivityInfo>
{
    public const int contRankID = 100006;
    public const int contBeginnerID = 100008;

    /// <summary>
    /// These ids have rules of their own in isCurrentActivity and IsReadyFor: the three gifts take
    /// their end times from the player's data, while ads and winning goals wait for progress.
    /// </summary>
    const int winsOfDay = 100001;
    const int watchAds = 100009;
    const int noticeGift = 100011;
    const int exquisiteGift = 100012;
    const int legendaryGift = 100013;
    const int winningStreak = 100020;

    public List<ActivityInfo> ActivityInfo { get => Rows; set => Rows = value; }

    T Of<T>(int id, Func<ActivityInfo, T> value, T missing) => First(activity => activity.id == id, value, missing);

    // An activity
    public ActivityInfo? getActivity(int id) => Rows.Find(activity => activity.id == id);
    public ActivityInfo? GetActivity(int acID) => getActivity(acID);
    public int getGroupID(int id) => Of(id, activity => activity.groupId, 0);
    public int getIncentiveGroup(int id) => Of(id, activity => activity.rewardGroup, 0);
    public int getDiscountOff(int id) => Of(id, activity => activity.discountOff, 0);
    public int getPriority(int id) => Of(id, activity => activity.priority, 0);
    public int getActivityName(int id) => Of(id, activity => activity.textId, 0);
    public string getIconAddress(int id) => Of(id, activity => activity.icon, "");
    public int getActivityType(int id) => Of(id, activity => activity.type, 0);
    public int GetActivityDisplayType(int id) => Of(id, activity => activity.displayType, 0);
    public int getFestivalEvent(int id) => Of(id, activity => activity.isFestival, 0);
    public int getPointingAddress(int id) => Of(id, activity => activity.pointingAddress, 0);

    // When it opens
    public int getOpenType(int id) => Of(id, activity => activity.dateType, 0);
    public string getStartDay(int id) => Of(id, activity => activity.startDate, "0");
    public string getStartTime(int id) => Of(id, activity => activity.startTime, "");
    public string getEndDate(int id) => Of(id, activity => activity.endDate, "0");
    public string getEndTime(int id) => Of(id, activity => activity.endTime, "");

    // What it gives, by level from 1
    public List<int>? getRewardPackage(int id) => Of(id, activity => activity.rewards, null);
    /// <summary>
    /// Levels count from 1 and the list from 0, so level 3 reads index 2. A level below 1, one past
    /// the end of the list or an unknown id gives 0.
    /// </summary>
    public int getRewardPackageFromLevel(int id, int level) => getRewardPackage(id)?.ElementAtOrDefault(level - 1) ?? 0;

    // Several activities
    public int getIDFromType(int actType) => First(activity => activity.flag == 1 && activity.type == actType, activity => activity.id, 0);
    public List<ActivityInfo> GetAllActivity() => Rows.FindAll(activity => activity.flag == 1);

    /// <summary>Kinds whose progress is kept in the save: daily, ads, winning streak.</summary>
    public static bool isNeedLocalStore(int type) => type is 1 or 9 or 1000;
}
