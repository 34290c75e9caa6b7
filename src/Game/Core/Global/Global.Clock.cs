namespace Tobrellan.Game;

// The game's date. It starts from the device's clock and then goes its own way, so that changing that clock wins nothing.
public partial class Global
{
    public static DateTime ServerTimeUtc;
    public static double lastTime;   // when it was that late

    public static void SetServerTimeUtc(DateTime dt)
    {
        ServerTimeUtc = dt;
        lastTime = Clock.RealNow;
        PlayerRuntimeData.InitLiveTime();
    }

    // Not by the latest step's time: an answer may come after a sleep and before the first step, and the sleep would count twice.
    public static DateTime GetServerTimeUtc() => ServerTimeUtc.AddSeconds(Clock.RealNow - lastTime);

    /// <summary>Whole seconds since 1970.</summary>
    public static long GetServerUTcTimeStamp() => (GetServerTimeUtc().Ticks - DateTime.UnixEpoch.Ticks) / TimeSpan.TicksPerSecond;

    /// <summary>Without summer time.</summary>
    public static TimeSpan GetTimeZoneOffset() => Clock.ZoneOffset;

    /// <summary>The clock of daily rewards, events and energy.</summary>
    public static DateTime GetLocalTime() => GetServerTimeUtc() + GetTimeZoneOffset();

    /// <summary>The number of the player's day.</summary>
    public static int GetLocalDay() => (int)(GetLocalTime().Ticks / TimeSpan.TicksPerDay);
}
