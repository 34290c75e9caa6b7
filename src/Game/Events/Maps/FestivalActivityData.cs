/*
 * Answers what festival runs, which restaurants it has and whether its time has come. Each answer
 * is read afresh from the record in PlayerRuntimeData, and the setters pass changes on to it.
 * Without a record the festival and map ids are -1, and the methods built on them must cope with
 * that value. StreetOf turns a festival into its restaurants, and the index in that array is the
 * place by which the pass and tutorial code choose texts and products.
 */
using static Tobrellan.Game.DremloFile.DmSaveData;

namespace Tobrellan.Game;

/// <summary>
/// What runs on the event map. Festivals 0 to 4 have one restaurant, 5 to 16 are streets of four. All progress lies in the
/// player's record; this keeps only what the schedule says and what the map has shown in this run.
/// </summary>
public partial class FestivalActivityData : Singleton<FestivalActivityData>
{
    /// <summary>
    /// The city of an event map is its festival plus 71, so festival 9 is city 80. Both festival
    /// bounds are inclusive.
    /// </summary>
    public const int GeneralMapCityIdMask = 71, FirstGeneralMap = 5, LastGeneralMap = 16;

    /// <summary>
    /// Festivals 0 to 4 have restaurants 701 to 705, found by adding the festival to this id.
    /// </summary>
    const int firstSingle = 701;

    // In the order of the street, and whose kitchen each one looks like.
    static readonly Dictionary<int, (int[] Restaurants, int[] Looks)> streets = new()
    {
        [5] = ([706, 707, 708, 709], [706, 8, 708, 22]),
        [6] = ([710, 711, 712, 713], [703, 28, 20, 12]),
        [7] = ([714, 715, 716, 717], [714, 32, 23, 706]),
        [8] = ([718, 719, 720, 721], [34, 30, 29, 8]),
        [9] = ([726, 727, 728, 729], [726, 727, 728, 729]),
        [10] = ([730, 731, 732, 733], [730, 41, 28, 733]),
        [11] = ([734, 735, 736, 737], [734, 735, 701, 737]),
        [12] = ([738, 739, 740, 741], [738, 708, 714, 706]),
        [13] = ([742, 743, 744, 745], [702, 705, 9, 733]),
        [14] = ([746, 747, 748, 749], [706, 747, 703, 22]),
        [15] = ([750, 751, 752, 753], [750, 751, 13, 35]),
        [16] = ([754, 755, 756, 757], [703, 47, 730, 28]),
    };

    // What the map has shown in this run
    public bool showFestivalYachtShopNotice = true;
    /// <summary>
    /// Has to be true for CheckShowFestivalNoticeDialog to allow the notice.
    /// </summary>
    public bool showFestivalNotice = true;
    public int buyKeyRestaurantId = -1;   // its pass was just bought, and the map has not celebrated yet
    /// <summary>
    /// Kept here and not in the record, so it starts as false in each run.
    /// </summary>
    public bool activityRestaurantUnlockImagePanelTag;
    /// <summary>
    /// Switches the messages of ActDebugLog on or off.
    /// </summary>
    public bool isCanDebug = true;

    // The record
    public ActivityMapInfoNew? mapTableInfo => PlayerRuntimeData.GetActivityMapInfo();
    public ActivityMapInfoNew? GetActivityMapInfo() => mapTableInfo;
    public ActivityRestaurantInfoNew? GetActivityRestaurantInfo(int restaurantId) => PlayerRuntimeData.GetActivityRestaurantInfo(restaurantId);
    /// <summary>
    /// Null means that there is no map record; an empty list means that the record has no
    /// restaurants yet. That empty list is new and not stored, so adding to it changes nothing.
    /// </summary>
    public List<ActivityRestaurantInfoNew>? GetAllActivityRestaurantInfo() => mapTableInfo is { } map ? map.ListRestaurantInfo ?? [] : null;
    /// <summary>
    /// -1 stands for no festival, since 0 is a real one.
    /// </summary>
    public int GetFestivalID() => mapTableInfo?.EventID ?? -1;
    public int GetActivityMapID() => mapTableInfo?.MapID ?? -1;
    /// <summary>
    /// A mapID of -1 stands for the current map, but there still has to be a record.
    /// </summary>
    public bool CheckActivityMapIDIsRight(int mapID) => mapTableInfo is { } map && (mapID == -1 || mapID == map.MapID);

    public void CreateActivityRestaurantInfo(int mapId, int[] restaurantIds) => PlayerRuntimeData.CreateActivityRestaurantInfo(mapId, restaurantIds);

    // Cities
    public int GetFestivalMapCityType() => GetFestivalID() + GeneralMapCityIdMask;
    /// <summary>
    /// The reverse of GetFestivalMapCityType: city 80 gives festival 9. The result is not checked,
    /// so a usual city can give a negative number.
    /// </summary>
    public static int GetEventIdByCityId(int cityId) => cityId - GeneralMapCityIdMask;

    // Festivals and their restaurants
    public static bool IsStreet(int festival) => festival is >= FirstGeneralMap and <= LastGeneralMap;
    /// <summary>
    /// True for streets alone; the festivals 0 to 4 fail this test although they have restaurants.
    /// </summary>
    public bool CheckFestivalIdIsLegal(int FestivalId) => IsStreet(FestivalId);
    public bool CheckIsGeneralMapActivity(int festivalId) => IsStreet(festivalId);

    /// <summary>
    /// Without an argument it means the running festival.
    /// </summary>
    public int[] GetActivityRestaurantIdArray(int festivalId = -1) => StreetOf(festivalId).Restaurants;
    public int[] GetActivityRestaurantResIdArray(int festivalId = -1) => StreetOf(festivalId).Looks;

    /// <summary>
    /// The place in the running festival from 0, or -1 for a restaurant that is not part of it. In
    /// festival 9, restaurant 728 gives 2.
    /// </summary>
    public int GetActivityRestaurantIndex(int restaurantId) => Array.IndexOf(GetActivityRestaurantIdArray(), restaurantId);
    /// <summary>
    /// A festival with one restaurant has an array of length one, so index 1 already gives -1
    /// there.
    /// </summary>
    public int GetActivityRestaurantIdByIndex(int index) => GetActivityRestaurantIdArray() is var all && index >= 0 && index < all.Length ? all[index] : -1;

    (int[] Restaurants, int[] Looks) StreetOf(int festival)
    {
        festival = festival == -1 ? GetFestivalID() : festival;
        // The arrays are copied, so a caller that changes its result does not change the shared
        // table.
        if (streets.TryGetValue(festival, out var street))
            return ([.. street.Restaurants], [.. street.Looks]);
        // Festival 3 gives 704. An unknown festival gives an array holding -1, so the result has
        // at least one entry and callers may read the first.
        var only = festival is >= 0 and < FirstGeneralMap ? firstSingle + festival : -1;
        return ([only], [only]);
    }

    // Times
    public DateTime GetFestivalStartTime() => DateText.Read(mapTableInfo?.StartTime) ?? default;
    /// <summary>
    /// A missing or unreadable end becomes the earliest date, which makes the map count as over.
    /// </summary>
    public DateTime GetFestivalEndTime() => DateText.Read(mapTableInfo?.EndTime) ?? default;
    /// <summary>
    /// In seconds, and negative once the end has passed.
    /// </summary>
    public double GetFestivalLeftTime() => (GetFestivalEndTime() - Global.GetServerTimeUtc()).TotalSeconds;
    public bool CheckIfMapTimeOut() => GetFestivalEndTime() < Global.GetServerTimeUtc();

    /// <summary>
    /// A start that CheckIsNormalDateTime refuses counts as not yet come. Without a start the
    /// answer is false, and it is left to the end time to close the map.
    /// </summary>
    public bool CheckIfMapNotYetTime() =>
        mapTableInfo?.StartTime is { } start && (!CommonDefine.Common.CheckIsNormalDateTime(start) || GetFestivalStartTime() > Global.GetServerTimeUtc());

    /// <summary>
    /// False without a record: the start does not object then, but the missing end counts as
    /// passed.
    /// </summary>
    public bool CheckActiveIsNormalTime() => !CheckIfMapNotYetTime() && !CheckIfMapTimeOut();
    public bool CheckShowFestivalNoticeDialog() => showFestivalNotice && !CheckIfMapTimeOut() && CheckHaveOpenRestaurant();

    // The map's own marks
    public bool GetIsPlayedActivityBuildUnlockAnim(int restaurantId) => GetActivityRestaurantInfo(restaurantId)?.IsPlayedBuildUnlockAnim ?? true;
    public void SetIsPlayedActivityBuildUnlockAnim(int restaurantId) => PlayerRuntimeData.SetIsPlayedActivityBuildUnlockAnim(restaurantId);
    /// <summary>
    /// -1 means that there is no record, as distinct from a count of 0.
    /// </summary>
    public int GetNewRestaurantTipCount() => mapTableInfo?.NewRestauramtTipCount ?? -1;
    public void SetNewRestauramtTipCount(int count) => PlayerRuntimeData.SetNewRestauramtTipCount(count);
    public bool GetactivityRestaurantUnlockImagePanelState() => activityRestaurantUnlockImagePanelTag;
    public void SetactivityRestaurantUnlockImagePanelState(bool state) => activityRestaurantUnlockImagePanelTag = state;

    public void ActDebugLog(string logstr)
    {
        if (isCanDebug)
            Log.Info($"Event map: {logstr}");
    }
}
