/*
 * Stores in Prefs how the player came to the game, read from the JSON that Attribution holds.
 * Initialize sets the user id and the link handler, starts a timer and hands any data to
 * onConversionDataSuccess, which parses it for Remember. GetConversionDataDone turns true once
 * data has been handled, or after five seconds if none came, so a start that waits for it is not
 * held up for good.
 */
using System.Text.Json;

namespace Tobrellan.Game;

/// <summary>Learns from where a player found the game.</summary>
public class AppsFlyerMonoBehaviour : Component
{
    const float LongestWait = 5;

    static AppsFlyerMonoBehaviour? _instance;

    /// <summary>The start may go on.</summary>
    public bool GetConversionDataDone;

    /// <summary>
    /// Keeps the known instance while it lives, otherwise looks for one in the world, and throws if
    /// there is none.
    /// </summary>
    public static AppsFlyerMonoBehaviour Instance =>
        _instance = _instance.Live() ?? World.First<AppsFlyerMonoBehaviour>() ?? throw new InvalidOperationException("AppsFlyerMonoBehaviour does not Exist.");

    public override void OnCreate() => _instance = _instance.Live() ?? this;

    public void Initialize()
    {
        Attribution.CustomerUserId = Global.FBPFmanager.GetLocalPlayFabID() ?? "";
        Attribution.DeepLinkHandler = DeepLinkHelper.OnDeepLink;
        CDoTween.Common.delayCallLinkObj(Object, LongestWait, () => GetConversionDataDone = true);
        if (Attribution.ConversionData is { } data)
            onConversionDataSuccess(data);
    }

    public void onConversionDataSuccess(string conversionData)
    {
        try
        {
            Remember(JsonSerializer.Deserialize<Dictionary<string, JsonElement>>(conversionData) ?? []);
        }
        catch (JsonException problem)
        {
            onConversionDataFail(problem.Message);
        }
        // Also reached after unreadable JSON, since the catch only logs it.
        GetConversionDataDone = true;
    }

    static void Remember(Dictionary<string, JsonElement> data)
    {
        // A missing key gives a default JsonElement, whose text is empty, so without a status
        // nothing is stored.
        if (data.GetValueOrDefault("af_status").ToString() is not { Length: > 0 } status)
            return;
        Prefs.Set("attributionStatus", status);
        // Only "Non-organic" writes a channel, "Unknown" if the data names none. With another
        // status a channel stored earlier stays.
        if (status == "Non-organic")
            Prefs.Set("attributionChannel", data.TryGetValue("af_channel", out var channel) ? channel.ToString() : "Unknown");
    }

    public void onConversionDataFail(string error) => Log.Info($"No word of where the game was found: {error}");
}
