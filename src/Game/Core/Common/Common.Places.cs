using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game.CommonDefine;

/// <summary>Cities, event maps and the yacht's floors: their scenes and rooms.</summary>
public static partial class Common
{
    const int FirstActivityWorld = 71;

    /// <summary>The rooms of each yacht floor, the lowest floor first.</summary>
    public static List<int[]> YachtFoolrList =
    [
        [1, 2, 3, 4, 5, 6, 7, 8, 9, 10],
        [11, 12, 13, 14, 15, 16, 17, 18, 19, 20],
        [21, 22, 23, 24, 25, 26, 27, 28],
    ];

    /// <summary>Text that opens the subject of an event's mail.</summary>
    public static Dictionary<string, int> ActNameStrToIdForMail = new()
    {
        ["tournament"] = 200444,
        ["goldenhat"] = 200530,
        ["fruitrun"] = 200717,
        ["rainbowrush"] = 201124,
        ["guildtournament"] = 215700,
    };

    public static string[] ActivityCityScenes =
    [
        "ActivityMap1_Christmas", "ActivityMap2_Valentine", "ActivityMap3_Westworld", "ActivityMap4_Easter", "ActivityMap5_CandyLand",
        "ActivityMap_Event5", "ActivityMap_Event6", "ActivityMap_Event7", "ActivityMap_Event8", "ActivityMap_Event9", "ActivityMap_Event10",
        "ActivityMap_Event11", "ActivityMap_Event12", "ActivityMap_Event13", "ActivityMap_Event14", "ActivityMap_Event15", "ActivityMap_Event16",
    ];

    /// <summary>Stand for no place at all.</summary>
    public static Vector3 InvalidVector3 = new(-10000, -10000, -10000);
    public static Vector2 InvalidVector2 = new(-10000, -10000);

    /// <summary>Tickets taken for a yacht task whose animation still runs. Whoever quits then gets them back.</summary>
    public static int TicketCount;

    /// <summary>What developers make the slot machine show; 0 lets it draw.</summary>
    public static int num;

    public static string SystemName = "android";
    public static string cityCommon = "Common";
    public static string[] CityResFileName =
    [
        "LA", "London", "HK", "Venice", "Japan", "Paris", "Hawaii", "Munich", "Bangkok", "Brazil", "Moscow", "NewDelhi", "Mexico", "Seoul", "Copenhagen", "NewYork",
    ];

    public static bool IsFirstSubLevelInShop(int levelID) => CDManager.Data<LevelInfoTable>().IsFirstLevelInRestaurant(levelID);

    public static string GetCitySceneName(int city, bool isLower = false) => Cased($"{(CityScenes)city}", isLower);

    public static string? GetCityResFileName(int city) =>
        city > CityResFileName.Length ? CityResFileName[0] : city < 1 ? null : CityResFileName[city - 1];

    /// <summary>Null for a world that is no event map.</summary>
    public static string? GetActivityMapName(int world, bool isLower = false) =>
        world - FirstActivityWorld is var index and >= 0 && index < ActivityCityScenes.Length ? Cased(ActivityCityScenes[index], isLower) : null;

    public static bool CheckIsActivityWorld(int world) => world > 69;

    public static bool CheckIsActivityRegion(int region) => region > 699;

    public static int[]? GetFloorRoomListByRoomId(int roomId) => GetFloorRoomListByFloorIndex(GetFloorIndexByRoomId(roomId));

    public static int[]? GetFloorRoomListByFloorIndex(int floorIndex) =>
        floorIndex >= 1 && floorIndex <= YachtFoolrList.Count ? YachtFoolrList[floorIndex - 1] : null;

    /// <summary>1 to 3; -1 when no floor has the room.</summary>
    public static int GetFloorIndexByRoomId(int roomId) =>
        YachtFoolrList.FindIndex(rooms => rooms.Contains(roomId)) is var index and >= 0 ? index + 1 : -1;

    static string Cased(string name, bool isLower) => isLower ? name.ToLowerInvariant() : name;
}
