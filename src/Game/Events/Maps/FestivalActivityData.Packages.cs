/*
 * Lists the asset labels that a street or a single restaurant needs, without loading anything
 * itself. GetActivityAssetBundleName combines what GetFestivalMapAssetLabels gives for one or two
 * streets, and GetRestaurantAssetBundleName does the same job for one restaurant's scenes.
 */
namespace Tobrellan.Game;

// Which content must be there before a map or a kitchen is entered.
public partial class FestivalActivityData
{
    const string kitchen = HotUpdaterConfigHelper.GameScenePreName, scene = CommonDefine.Common.GameScenePreName;

    public List<string> GetActivityAssetBundleName()
    {
        ActDebugLog("its packs are fetched");
        var festival = GetFestivalID();
        if (festival == -1)
            ActDebugLog("no festival runs, so there is nothing to fetch");
        if (!IsStreet(festival))
            return [];
        var labels = GetFestivalMapAssetLabels(festival);
        // While this street's own bundles are incomplete, the next street's labels are asked for
        // with them; after the last street comes the first.
        return AssetsManager.IsExistABs(labels) ? labels : [.. labels, .. GetFestivalMapAssetLabels(festival == LastGeneralMap ? FirstGeneralMap : festival + 1)];
    }

    public List<string> GetFestivalMapAssetLabels(int festivalId)
    {
        festivalId = festivalId > LastGeneralMap ? FirstGeneralMap : festivalId;
        return
        [
            $"ActivityMapEvent{festivalId}_res",
            .. GetActivityRestaurantIdArray(festivalId).Select(restaurant => $"{kitchen}{restaurant}"),
            .. GetActivityRestaurantResIdArray(festivalId).Select(looks => $"{kitchen}{looks}_res"),
        ];
    }

    public List<string> GetRestaurantAssetBundleName(int restaurantId)
    {
        if (restaurantId <= 0)
            return [];
        var (restaurants, looks) = StreetOf(-1);
        // A restaurant may borrow the looks of another: 12 with looks 5 needs both scenes, 12 with
        // looks 12 only its own. The two arrays are matched by position.
        return [$"{scene}{restaurantId}", .. looks.Where((_, place) => restaurants[place] == restaurantId && looks[place] != restaurantId).Select(other => $"{scene}{other}")];
    }
}
