/*
 * Writes events to the log and starts itself when the first one arrives. LogEvent hands over to
 * LogEventAsync, which awaits InitializeAsync while _isReady is false and then logs the event.
 */
namespace Tobrellan.Game;

/// <summary>A second analytics service, which the game does not use. Its events only reach the log.</summary>
public static class AnalyticsServiceUGS
{
    static bool _isReady;

    /// <summary>
    /// The task is let go: the caller doesn't wait, and an exception inside it doesn't reach the
    /// caller.
    /// </summary>
    public static void LogEvent(string eventName, Dictionary<string, object> parameters) => _ = LogEventAsync(eventName, parameters);

    public static async Task LogEventAsync(string eventName, Dictionary<string, object> parameters)
    {
        if (!_isReady)
            await InitializeAsync();
        // A "Transaction" still starts the service but is not logged.
        if (eventName != "Transaction")
            LogCustomEvent(eventName, parameters);
    }

    public static async Task InitializeAsync()
    {
        Log.Info($"The second analytics start in \"production\" for {Global.FBPFmanager.Live()?.GetLocalPlayFabID()}");
        await Next.Frame();
        _isReady = true;
    }

    public static void LogCustomEvent(string eventName, Dictionary<string, object> parameters) => Log.Info($"eventName is {eventName} {string.Join(' ', parameters)}");
}
