/*
 * Builds the addresses of both services from the settings and translates languages into the codes
 * used in requests. The mail code follows the player's choice and falls back to "en"; the short
 * device code ignores that choice; the announcement code takes the choice, then the device's
 * language, then "en-US". The three sets are not interchangeable: Japanese is "jp" for mail but
 * "ja-JP" for announcements.
 */
namespace Tobrellan.Game.TobrellanApi;

/// <summary>Where the game's server is and how it names languages.</summary>
public static class ServerApiSettings
{
    public static string BaseUrl => Settings.Text("gameServer");

    public static string predictionUrl => Settings.Text("predictionService");

    /// <summary>
    /// Joined as they stand, so any slash between the two has to be part of one of them.
    /// </summary>
    public static string GetFullUrl(string apiCall) => BaseUrl + apiCall;

    public static string GetFullPredictionUrl(string token) => $"{predictionUrl}/{token}";

    /// <summary>
    /// With the path parts "7" and "a b" and the pairs x=1 and y=2, the call's address gets
    /// "/7/a%20b?x=1&amp;y=2" at its end. Escaping keeps a slash or an ampersand inside a value
    /// from splitting the address. A null list adds nothing, a null part adds a bare slash, and a
    /// null value leaves "name=".
    /// </summary>
    public static string GetFullUrlWithParams(string apiCall, List<string>? pathParams, OrderedDictionary<string, string>? queryParams)
    {
        var address = GetFullUrl(apiCall);
        foreach (var part in pathParams ?? [])
            address += "/" + Uri.EscapeDataString(part ?? "");
        // The first pair takes the question mark and later ones the ampersand; without pairs
        // neither appears.
        var sign = '?';
        foreach (var (name, value) in queryParams ?? [])
        {
            address += $"{sign}{Uri.EscapeDataString(name)}={Uri.EscapeDataString(value ?? "")}";
            sign = '&';
        }
        return address;
    }

    /// <summary>The language that the player chose, for mail and reviews.</summary>
    public static string GetMailLanguageCode() => LanguageManager.Instance.CurrentLanguage switch
    {
        LanguageType.ChineseSimplified => "zh",
        LanguageType.German => "de",
        LanguageType.Russian => "ru",
        LanguageType.Japanese => "jp",
        LanguageType.Korean => "kr",
        LanguageType.French => "fr",
        LanguageType.ChineseTraditional => "zh-yue",
        LanguageType.Spain => "es",
        LanguageType.Portuguese => "pt",
        LanguageType.Italian => "it",
        _ => "en",
    };

    /// <summary>The device's language in short.</summary>
    public static string GetLanguageCode() => LanguageManager.Get2LetterIsoCodeFromSystemLanguage() switch
    {
        "ZH" when Platform.Language == SystemLanguage.ChineseTraditional => "zh-yue",
        "BY" => "be",
        "IW" => "he",
        "IN" => "id",
        "NO" => "nn",
        "SH" => "sr",
        var other => other.ToLowerInvariant(),
    };

    /// <summary>For announcements: the language that the player chose, else the device's.</summary>
    public static string GetAnnouncementLanguageCode() => (Chosen ?? Platform.Language) switch
    {
        SystemLanguage.Arabic => "ar-AR",
        SystemLanguage.Chinese or SystemLanguage.ChineseSimplified => "zh-CN",
        SystemLanguage.ChineseTraditional => "zh-TW",
        SystemLanguage.French => "fr-FR",
        SystemLanguage.German => "de-DE",
        SystemLanguage.Indonesian => "id-ID",
        SystemLanguage.Italian => "it-IT",
        SystemLanguage.Japanese => "ja-JP",
        SystemLanguage.Korean => "ko-KR",
        SystemLanguage.Portuguese => "pt-PT",
        SystemLanguage.Russian => "ru-RU",
        SystemLanguage.Spanish => "es-ES",
        SystemLanguage.Thai => "th-TH",
        SystemLanguage.Turkish => "tr-TR",
        _ => "en-US",
    };

    /// <summary>
    /// Null means that no listed language was chosen, which sends GetAnnouncementLanguageCode to
    /// the device's language. English therefore needs its own arm: without it, a player who chose
    /// English on a German device would get "de-DE".
    /// </summary>
    static SystemLanguage? Chosen => (LanguageType)PlayerRuntimeData.PlayerLanguage() switch
    {
        LanguageType.ChineseSimplified => SystemLanguage.ChineseSimplified,
        LanguageType.English => SystemLanguage.English,
        LanguageType.German => SystemLanguage.German,
        LanguageType.Russian => SystemLanguage.Russian,
        LanguageType.Japanese => SystemLanguage.Japanese,
        LanguageType.Korean => SystemLanguage.Korean,
        LanguageType.French => SystemLanguage.French,
        LanguageType.ChineseTraditional => SystemLanguage.ChineseTraditional,
        LanguageType.Spain => SystemLanguage.Spanish,
        LanguageType.Portuguese => SystemLanguage.Portuguese,
        LanguageType.Italian => SystemLanguage.Italian,
        _ => null,
    };
}
