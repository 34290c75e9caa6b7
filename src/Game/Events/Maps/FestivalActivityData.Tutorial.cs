/*
 * Chooses the texts, lesson ids and hand position for the tutorials of an event map. Text ids
 * become words through LanguageManager, and the choice depends on the running festival or on a
 * restaurant's place in its street. SetTutorialRestaurantId has to run before the pass and unlock
 * texts are asked for, because both read tutorialRestaurantId. PlaceOf works from the fixed
 * tables, so it also knows the restaurants of festivals that are not running.
 */
namespace Tobrellan.Game;

// What the lessons of the event maps say and point at.
public partial class FestivalActivityData
{
    /// <summary>
    /// Shown for a restaurant that the running street does not have. The same id is also a regular
    /// page of streets 5 and 7.
    /// </summary>
    const int textForNone = 201086;

    // Help pages, by place in the street
    static readonly Dictionary<int, int[]> helpTexts = new()
    {
        [5] = [201086, 201087, 201088, 201089],
        [6] = [201132, 201133, 201134, 201135],
        [7] = [201151, 201152, 201153, 201086],
        [8] = [201208, 201209, 201210, 201211],
        [9] = [201166, 201167, 201168, 201169],
        [10] = [201220, 201221, 201242, 201243],
        [11] = [201216, 201217, 201218, 201219],
        [12] = [201307, 201308, 201309, 201310],
        [13] = [201330, 201331, 201332, 201333],
        [14] = [201347, 201348, 201349, 201346],
        [15] = [201378, 201379, 201380, 201381],
        [16] = [201391, 201392, 201393, 201394],
    };

    // The button in the city, and the first look at the map
    static readonly Dictionary<int, (int Button, int Map)> welcomes = new()
    {
        [9] = (400597, 400598),
        [10] = (400608, 400489),
        [11] = (400589, 400590),
        [12] = (400707, 400708),
        [13] = (400715, 400716),
        [14] = (400754, 400755),
        [15] = (400775, 400776),
        [16] = (400814, 400815),
    };

    // Of a street's second restaurant; the next two follow.
    static readonly Dictionary<int, int> unlockTexts = new()
    {
        [5] = 400521, [6] = 400555, [7] = 400559, [8] = 400599, [9] = 400602, [10] = 400605,
        [11] = 400610, [12] = 400727, [13] = 400730, [14] = 400756, [15] = 400777, [16] = 400816,
    };

    /// <summary>
    /// Tutorial ids that count as lessons about the pass; a shop visit is recorded for these and
    /// for no other id.
    /// </summary>
    static readonly int[] vipLessons = [2492, 2545, 2546, 2599, 2600, 2643, 2644, 2686, 2688, 2699];

    /// <summary>The restaurant that the lesson in progress is about.</summary>
    public int tutorialRestaurantId = -1;

    public void SetTutorialRestaurantId(int restaurantId) => tutorialRestaurantId = restaurantId;

    static string Text(int id) => LanguageManager.Instance.GetText(id);

    /// <summary>The festival of a restaurant and its place in the street, whatever runs now.</summary>
    public static (int Festival, int Place) PlaceOf(int restaurant)
    {
        // Restaurants 701 to 705 stand alone, so 703 gives festival 2, place 0. For 706 the
        // difference is 5, which is out of range, and the search goes on in the streets.
        if (restaurant - firstSingle is >= 0 and < FirstGeneralMap and var single)
            return (single, 0);
        foreach (var (festival, street) in streets)
        {
            // Places count from 0: 728 is the third of street 9 and gives (9, 2).
            if (Array.IndexOf(street.Restaurants, restaurant) is >= 0 and var place)
                return (festival, place);
        }
        return (-1, -1);
    }

    public string GetHelpPageRestaurantText(int restaurantId)
    {
        // Festivals with one restaurant have no help pages and get text 0, as does a player
        // without a map record.
        if (!helpTexts.TryGetValue(GetFestivalID(), out var texts))
            return Text(0);
        // Every street has four restaurants and four pages, so an index that was found fits the
        // array.
        if (GetActivityRestaurantIndex(restaurantId) is >= 0 and var index)
            return Text(texts[index]);
        ActDebugLog($"there is no restaurant {restaurantId}");
        return Text(textForNone);
    }

    /// <summary>
    /// The place in the running festival picks colour and text: in festival 9, restaurant 727 has
    /// index 1 and gets text 201074. A restaurant of another festival gives an empty string.
    /// </summary>
    public string GetVipTutorialFormatTxt() => GetActivityRestaurantIndex(tutorialRestaurantId) switch
    {
        0 => $"<color=#861D26>{Text(201072)}</color>",
        1 => $"<color=#A0430B>{Text(201074)}</color>",
        2 => $"<color=#394887>{Text(201073)}</color>",
        3 => $"<color=#2C6908>{Text(201075)}</color>",
        _ => "",
    };

    /// <summary>
    /// Festivals without an entry in welcomes, such as 5 to 8, use the pair 400488 and 400489.
    /// </summary>
    public string GetActivityEnterBtnTutorialFormatTxt() => Text(welcomes.GetValueOrDefault(GetFestivalID(), (400488, 400489)).Item1);
    public string GetEnterActivitySceneTutorialFormatTxt() => Text(welcomes.GetValueOrDefault(GetFestivalID(), (400488, 400489)).Item2);

    /// <summary>
    /// Restaurant 728 has place 2 in street 9, so its text is 400602 + 2 - 1 = 400603. Place 0 and
    /// an unknown restaurant give an empty string. Places above 0 exist in streets alone, and each
    /// street has a key in unlockTexts, so the lookup finds one.
    /// </summary>
    public string GetRestaurantUnlockTutorialFormatTxt() =>
        PlaceOf(tutorialRestaurantId) is (var festival, > 0 and var place) ? Text(unlockTexts[festival] + place - 1) : "";

    /// <summary>
    /// The streets share one lesson. Festival 0 and a missing record give -1.
    /// </summary>
    public int GetActivityEnterBtnTutorialId() => GetFestivalID() switch { 1 => 2, 2 => 5, 3 => 2594, 4 => 2634, >= FirstGeneralMap and <= LastGeneralMap => 2682, _ => -1 };

    /// <summary>The hand lies where the light has it, at every restaurant.</summary>
    public Vector2 GetHandOffsetPos() => default;

    public void CheckBeginner_EShopEnterSource(int beginnerId)
    {
        if (vipLessons.Contains(beginnerId))
            DataAnalysis.RecordShopEntered(EShopEnterSource.ACTIVITY_VIP_BEGINNER);
    }
}
