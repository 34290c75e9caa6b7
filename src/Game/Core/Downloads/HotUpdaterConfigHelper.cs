/*
 * Turns the player's progress into the asset labels that have to be present, and builds the
 * addresses they come from. GetCurProgressAllAssetKey asks the widest question: it calls
 * GetCityAssetKeys for the cities in reach, which adds the shared extras to city 1, and
 * GetHomeLabels for the yacht's second and third floor. Nothing is cached here; progress and
 * CityInfoTable are read on each call, so the answer can grow once a level is passed.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>Which labels belong to what, and where content comes from.</summary>
public static class HotUpdaterConfigHelper
{
    public const string DefaultPackageName = "DefaultPackage";
    public const string AllAssetLabel = "default";
    public const string CityLabel = "Label_City_";
    public const string HomeLabel = "Label_Home_";
    public const string NecessaryAssetKey = "Local";
    public const string ExtendLabel = "Label_Extend";
    public const string GuildLabel = "Label_Guild";
    public const string GameScenePreName = "Label_GameScene_";
    public const string GameScene1Name = "GameScene1";
    public const string YachtSceneLabel = "Label_Home";
    public const string GameWorldMapName = "Label_WorldMap";
    public const string GameStartupScene = "StartUp";
    public const string GameLoadingScene = "Loading";
    public const string HomeItemTag = "HomeItem";
    public const string ConfigLabel = "Label_Config";
    public const int ExtendAssetsMinLevel = 10010051;   // passing it unlocks what is beside the cities
    public const int Yacht1ResCount = 10;
    public const int Yacht2ResCount = 20;
    public const int Yacht3ResCount = 28;
    public const int YachtRtCount = 25;
    public const int YachtResMaxCount = 25;
    public const int DownloadingMaxNum = 10;   // at the same time
    public const int FailedTryAgain = 5;
    public const int TimeOut = 20;             // seconds for a file
    /// <summary>
    /// Floors 2 and 3 both come with this city. Floor 1 comes with city 1, by way of
    /// GetExtendAssetLabels.
    /// </summary>
    public const int Home2MinCityId = 2;

    // Addresses. The main one has no room for what follows a "+".

    public static string GetReleasePath() => Address("contentHost", "Production", Platform.AppVersion.Split('+')[0]);
    public static string GetDebugPath() => Address("contentHost", "Development", Platform.AppVersion.Split('+')[0]);
    public static string GetReleaseFallbackPath() => Address("contentFallbackHost", "Production", Platform.AppVersion);
    public static string GetDebugFallbackPath() => Address("contentFallbackHost", "Development", Platform.AppVersion);
    public static string GetRemotePath() => GetReleasePath();
    public static string GetRemoteFallbackPath() => GetReleaseFallbackPath();

    /// <summary>
    /// The host argument is the key of a setting, not a server's name. With an app version of
    /// 1.2.3+45 the main address ends in 1.2.3 and the fallback in 1.2.3+45, so the content has to
    /// lie under both names.
    /// </summary>
    static string Address(string host, string kind, string version) => $"https://{Settings.Text(host)}/Android/{kind}/{version}";

    // Labels

    public static string GetCityLabelName(int cityId) => CityLabel + cityId;

    /// <summary>A floor's own label and those of its rooms.</summary>
    public static List<string> GetHomeLabels(int HomeId)
    {
        // Floor 1 has no number of its own, so its rooms are Label_Home_1 to Label_Home_10. Floor
        // 2 is Label_Home_2, with rooms Label_Home_2_11 to Label_Home_2_20.
        var floor = HomeId == (int)HomeType.Home_1 ? YachtSceneLabel : $"{YachtSceneLabel}_{HomeId}";
        // Room numbers run on from floor to floor, so floor 3 begins after Yacht2ResCount and has
        // rooms 21 to 28. The pair (1, 0) gives a count of 0, which leaves the activity floor with
        // its own label alone. An id without a case of its own gets rooms 1 to 10.
        var (first, last) = HomeId switch
        {
            (int)HomeType.Home_2 => (Yacht1ResCount + 1, Yacht2ResCount),
            (int)HomeType.Home_3 => (Yacht2ResCount + 1, Yacht3ResCount),
            (int)HomeType.Home_Activity => (1, 0),
            _ => (1, Yacht1ResCount),
        };
        return [floor, .. Enumerable.Range(first, last - first + 1).Select(item => $"{floor}_{item}")];
    }

    public static List<string> GetFestivalActivityAssetLabels() => FestivalActivityData.Instance.GetActivityAssetBundleName();

    public static List<string> GetExtendAssetLabels(bool includeFestivalActivity) =>
    [
        .. includeFestivalActivity ? GetFestivalActivityAssetLabels() : [],
        .. GetHomeLabels((int)HomeType.Home_Activity),
        .. GetHomeLabels((int)HomeType.Home_1),
        ExtendLabel,
    ];

    /// <summary>A city with its first restaurant, or with all of them.</summary>
    public static List<string> GetCityAssetKeys(int cityId, bool allAsset)
    {
        var cities = CDManager.Data<CityInfoTable>();
        // Both ends count: first 4 and last 6 give three scenes. When all are asked for, a last id
        // more than one below the first makes the count negative, and Enumerable.Range throws.
        var (first, last) = (cities.GetFirstRestauantID(cityId), cities.GetLastRestauantID(cityId));
        // Only city 1 carries the extras, and for its short list only once ExtendAssetsMinLevel is
        // passed.
        string[] beside = cityId == 1 && (allAsset || IsExtendNeeded) ? [.. GetExtendAssetLabels(true)] : [];
        return allAsset
            ? [GetCityLabelName(cityId), .. Enumerable.Range(first, last - first + 1).Select(GameScene), .. beside]
            : [GetCityLabelName(cityId), .. beside, GameScene(first)];
    }

    /// <summary>All that the player can reach by now.</summary>
    public static List<string> GetCurProgressAllAssetKey()
    {
        List<string> labels = [NecessaryAssetKey];
        var cities = PlayerRuntimeData.CanSelectWorld();
        // Before that level is passed, or with no world to choose, the Local label is the whole
        // answer.
        if (cities < 1 || !IsExtendNeeded)
            return labels;
        // The cap holds for cities only; the floors below go by the uncapped number. With 3 cities
        // in reach and a cap of 5, the list holds cities 1 to 3 and then floors 2 and 3.
        for (var city = 1; city <= Math.Min(cities, CommonDefine.UnLockDefine.UnLockedMaxCityID); city++)
            labels.AddRange(GetCityAssetKeys(city, true));
        if (cities >= Home2MinCityId)
            labels.AddRange([.. GetHomeLabels((int)HomeType.Home_2), .. GetHomeLabels((int)HomeType.Home_3)]);
        return labels;
    }

    public static List<string> GetGameStartAllAssetKey() => GetCurProgressAllAssetKey();

    static bool IsExtendNeeded => PlayerRuntimeData.CheckHavePassedLevelByLevelUID(ExtendAssetsMinLevel);

    static string GameScene(int restaurant) => GameScenePreName + restaurant;
}
