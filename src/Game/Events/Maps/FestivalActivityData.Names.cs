/*
 * Builds the names and asset paths of a festival's panels and templates from the running
 * festival's id, and chooses by festival or city what the top bar, the win panel and the guest
 * list show. Own puts the festival's prefix before a name, and PathOf adds the festival's folder
 * and the extension. Nothing is stored here, so a name asked for after the festival has changed
 * belongs to the new one.
 */
namespace Tobrellan.Game;

// Names and places of panels and templates, and what the top bar shows.
public partial class FestivalActivityData
{
    const string panel = "ActivityMap_{0}_";

    /// <summary>
    /// A restaurantId of -1 leaves the number out: in festival 3, HelpPanel becomes
    /// ActivityMap_3_HelpPanel, while RepeatPanel for restaurant 12 becomes
    /// ActivityMap_3_RepeatPanel12.
    /// </summary>
    string Own(string name, int restaurantId = -1) => string.Format(panel, GetFestivalID()) + name + (restaurantId == -1 ? "" : restaurantId);
    string PathOf(string name) => $"{GetActivityMapFolderPath()}{name}.prefab";

    public string GetActivityMapFolderPath() => $"Assets/Activity/ActivityMap/Event{GetFestivalID()}/Prefabs/";
    public string GetActivityMapCommonFolderPath() => "Assets/Activity/GeneralMapCommon/Prefabs/";

    // Panels
    public string GetIntroducePanelName() => Own("IntroducePanel");
    public string GetHelpPanelName() => Own("HelpPanel");
    public string GetRepeatPanelName(int restaurantId) => Own("RepeatPanel", restaurantId);
    public string GetCityVipHelpName() => "ActivityMap_Common_CityVipHelp";
    public string GetGemHelpName() => "ActivityMap_Common_GemHelp";
    public string GetCollectVipKeyHelpName() => "ActivityMap_Common_CollectVipKeyHelp";

    /// <summary>All streets share one panel for each place in them; -1 is the panel of a festival with one restaurant.</summary>
    public string GetVipPanelName(int restaurantId) =>
        restaurantId == -1 ? Own("VipPanel") : $"ActivityMap_Common_VipPanel{GetActivityRestaurantIndex(restaurantId) + 1}";

    // Templates
    public string GetMapRestaurantVipBubblePrefabName(int restaurantId) => Own("RestaurantVipBubble", restaurantId);
    public string GetRestaurantVipBubblePrefabPath(int restaurantId) => PathOf(GetMapRestaurantVipBubblePrefabName(restaurantId));
    public string GetActivityGameWinAnimPrefabName(int restaurantId) => Own("GameWinAnim", restaurantId);
    public string GetGameWinAnimPrefabPath(int restaurantId) => PathOf(GetActivityGameWinAnimPrefabName(restaurantId));
    public string GetActivityGameWinVipBubblePrefabName(int restaurantId) => Own("GameWinVipBubble", restaurantId);
    public string GetGameWinVipBubblePrefabPath(int restaurantId) => PathOf(GetActivityGameWinVipBubblePrefabName(restaurantId));

    // Places on the win panel
    public Vector3 GetActivityCongredionParentPos() => new(0, GetFestivalID() is 0 or 1 ? 54 : -20, 0);
    /// <summary>
    /// The id -1, when no festival runs, also lies below FirstGeneralMap and gives 300.
    /// </summary>
    public Vector3 GetActivityBasePsTransPos() => new(0, GetFestivalID() < FirstGeneralMap ? 300 : 400, 0);

    // The top bar and the buttons at the side
    public bool CheckShowMultiHUD_ActivityScene(int city) => city is not (73 or 75);
    public bool CheckShowMultiHUD_LuckyWheelPanel() => GetFestivalID() is 1 or 3 && CheckActiveIsNormalTime();
    public bool CheckShowMultiHUDAddImage() => CheckShowMultiHUD_LuckyWheelPanel();
    /// <summary>
    /// Both ends are shut out: worlds 71 and 75 hide the button, 70 and 76 show it.
    /// </summary>
    public bool NeedShowExchangeBtn_FestivalActivityPanelNew() => PlayerRuntimeData.PlayerSelectedWorld is < 71 or > 75;

    // Guests
    public List<string> GetActivityCustomerName()
    {
        // Outside the festival's normal time, or without its asset bundles, the list is empty and
        // not null, so a caller can loop over it directly.
        if (!CheckActiveIsNormalTime() || !AssetsManager.IsExistActivityMapABs())
            return [];
        // Guests 9, 10 and 11 have an everyday counterpart in ChangeSkinCustomerCorrespondence;
        // for 7 and 8 that method returns an empty string. A new name here needs a row there if it
        // is to replace somebody.
        return GetFestivalID() switch
        {
            9 => ["character_activity_8", "character_activity_9", "character_activity_10", "character_activity_11"],
            4 => ["character_activity_7"],
            _ => [],
        };
    }

    /// <summary>The everyday guest who stays away for a dressed-up one.</summary>
    public string ChangeSkinCustomerCorrespondence(string CustomerPrefabName) => CustomerPrefabName switch
    {
        "character_activity_9" => "character_hi_2",
        "character_activity_10" => "character_common_14",
        "character_activity_11" => "character_common_2",
        _ => "",
    };
}
