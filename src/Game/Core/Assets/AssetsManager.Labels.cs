/*
 * Builds the lists of content labels that must be present before a city, a restaurant or the game
 * can be opened. GetLabelsStartGame finds the player's place and asks GetLabelsCity, which joins
 * GetALabelsCity with the restaurant's own labels. Below that, GetCityLabels gives the least a
 * city needs and GetLastCityABNames the full set, and the two call each other on the way down to
 * city 1. Lists may hold a label more than once, because each restaurant brings its city's label
 * along.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

// The labels of places, as questions need them. Downloads take theirs from HotUpdaterConfigHelper.
public partial class AssetsManager
{
    public const int Yacht1ResCount = HotUpdaterConfigHelper.Yacht1ResCount;
    public const int Yacht2ResCount = HotUpdaterConfigHelper.Yacht2ResCount;
    public const int Yacht3ResCount = HotUpdaterConfigHelper.Yacht3ResCount;

    public static string MainABName => CommonDefine.Common.SystemName;

    public static string[] persistantLabels = ["Label_Config", "Label_Font", "Label_Materials"];
    public static string[] persistantGameLabels = ["Label_Common", "Label_CommonMapNpc"];
    public static string[] startGameNeedLabels =
        ["Label_Config", "Label_Common_Panel", "Label_Font", "Label_Materials", "Label_Common", "Label_CommonMapNpc", "Label_City_1", "Label_GameScene_1"];

    /// <summary>A restaurant and its city.</summary>
    public static List<string> GetGameSceneNameAndCityRT(int gameSceneId) =>
        [CommonDefine.Common.GameScenePreName + gameSceneId, GetCityLabelName(PlayerRuntimeData.GetCityFromRegion(gameSceneId))];

    /// <summary>
    /// Despite the name, the city's label is in the list too.
    /// </summary>
    public static List<string> GetGameSceneName(int gameSceneId) => GetGameSceneNameAndCityRT(gameSceneId);

    public static string GetCityLabelName(int cityId) => HotUpdaterConfigHelper.GetCityLabelName(cityId);

    public static List<string> GetHomeLabelsYatch(int homeId) => HotUpdaterConfigHelper.GetHomeLabels(homeId);

    public static List<string> GetFestivalActivityResName() => HotUpdaterConfigHelper.GetFestivalActivityAssetLabels();

    public static List<string> GetGeneralMapABNames() => [.. GetFestivalActivityResName()];

    public static List<string> GetExtendABNames(bool IncludeFestivalActivity) => HotUpdaterConfigHelper.GetExtendAssetLabels(IncludeFestivalActivity);

    /// <summary>
    /// The fixed labels come first, then those of the restaurant where the player's highest
    /// selectable level lies.
    /// </summary>
    public static List<string> GetLabelsStartGame()
    {
        var city = PlayerRuntimeData.CanSelectWorld();
        var level = PlayerRuntimeData.PlayerCanSelectedMaxLevel(city, false);
        List<string> labels = [CommonDefine.Common.SystemName, .. startGameNeedLabels, .. startGameNeedLabels];
        foreach (var label in GetLabelsCity(city, CDManager.Data<LevelInfoTable>().GetRestaurantFromMainLevel(city, level)))
        {
            // Keeps labels out that are already listed, such as Label_City_1 for a player still in
            // the first city.
            if (!labels.Contains(label))
                labels.Add(label);
        }
        return labels;
    }

    public static List<string> GetLabelsCity(int cityId, int gameSceneId) => [.. GetALabelsCity(cityId, true), .. GetGameSceneNameAndCityRT(gameSceneId)];

    /// <summary>
    /// With minRes, the extended packs are asked for only once the level ExtendAssetsMinLevel is
    /// passed, and the city comes with its least set; without it, both come in full.
    /// </summary>
    public static List<string> GetALabelsCity(int cityId, bool minRes)
    {
        // Only logged: the list is still built for a city out of range.
        if (cityId is < 1 or > CommonDefine.UnLockDefine.UnLockedMaxCityID)
            Log.Error($"There are no packs for city {cityId}");
        List<string> labels = [];
        if (!minRes || PlayerRuntimeData.CheckHavePassedLevelByLevelUID(HotUpdaterConfigHelper.ExtendAssetsMinLevel))
            labels.AddRange(GetExtendABNames(true));
        if (cityId > 1)
            labels.AddRange([.. GetHomeLabelsYatch(2), .. GetHomeLabelsYatch(3)]);
        labels.AddRange(minRes ? GetCityLabels(true, cityId) : GetLastCityABNames(cityId));
        return labels;
    }

    /// <summary>
    /// For later cities minRes makes no difference: city 3 gives its label, its first restaurant
    /// and all of cities 2 and 1. For city 1 it decides whether home 1 and restaurants 2 to 4 join
    /// restaurant 1.
    /// </summary>
    public static List<string> GetCityLabels(bool minRes, int cityId)
    {
        if (cityId > 1)
            return [GetCityLabelName(cityId), .. GetGameSceneNameAndCityRT(CDManager.Data<CityInfoTable>().GetFirstRestauantID(cityId)), .. GetLastCityABNames(cityId - 1)];
        List<string> labels = [GetCityLabelName(cityId), HotUpdaterConfigHelper.GameWorldMapName, .. GetGameSceneNameAndCityRT(1)];
        if (!minRes)
            labels.AddRange([.. GetHomeLabelsYatch(1), .. GetGameSceneNameAndCityRT(2), .. GetGameSceneNameAndCityRT(3), .. GetGameSceneNameAndCityRT(4)]);
        return labels;
    }

    /// <summary>The city and all those before it, whole.</summary>
    public static List<string> GetLastCityABNames(int cityID)
    {
        // Ends the recursion. Zero and negative ids also give the full set of city 1.
        if (cityID <= 1)
            return GetCityLabels(false, 1);
        var cities = CDManager.Data<CityInfoTable>();
        List<string> labels = [GetCityLabelName(cityID)];
        // The last restaurant is included: with 5 as first and 8 as last, four are added.
        for (var restaurant = cities.GetFirstRestauantID(cityID); restaurant <= cities.GetLastRestauantID(cityID); restaurant++)
            labels.AddRange(GetGameSceneNameAndCityRT(restaurant));
        return [.. labels, .. GetLastCityABNames(cityID - 1)];
    }
}
