namespace Tobrellan.Engine;

/// <summary>The game's clocks, in seconds. Compare a stamp only with the clock that it came from.</summary>
public static class Clock
{
    /// <summary>Length of a fixed step.</summary>
    public const float StepLength = 0.02f;

    /// <summary>Two moments this close count as one: 60 frames of 1/60 s are 1 s.</summary>
    public const double Tolerance = 1e-6;

    internal static double GameNow;
    internal static double StepNow;
    internal static float FrameDelta;
    internal static bool InStep;
    static double scale = 1;
    static Func<DateTime>? utcSource;
    static TimeSpan? zoneOffset;

    /// <summary>Game time. Stands still while the game is minimised and follows <see cref="Scale"/>.</summary>
    public static double Now => InStep ? StepNow : GameNow;

    /// <summary>Game time since the last frame; 0.02 inside OnStep.</summary>
    public static float Delta => InStep ? StepLength : FrameDelta;

    /// <summary>Speed of game time. A level pause never changes it.</summary>
    public static double Scale { get => scale; set => scale = Math.Max(0, value); }

    /// <summary>Time since the start, also while minimised; constant within a frame.</summary>
    public static double RealNow { get; internal set; }

    /// <summary>The real time at the latest fixed step.</summary>
    public static double RealStepNow { get; internal set; }

    /// <summary>How long the frame took in real time.</summary>
    public static float RealDelta { get; internal set; }

    /// <summary>How many frames have begun.</summary>
    public static long Frame { get; internal set; }

    public static DateTime DeviceUtc => utcSource?.Invoke() ?? DateTime.UtcNow;

    public static DateTime DeviceLocal => DateTime.SpecifyKind(
        zoneOffset is { } offset ? DeviceUtc + offset : TimeZoneInfo.ConvertTimeFromUtc(DeviceUtc, TimeZoneInfo.Local), DateTimeKind.Local);

    /// <summary>The zone's distance from UTC, without summer time.</summary>
    public static TimeSpan ZoneOffset => zoneOffset ?? TimeZoneInfo.Local.BaseUtcOffset;

    /// <summary>Headless runs and tests bring their own date and zone; null gives the device's back.</summary>
    public static void SetDevice(Func<DateTime>? utc, TimeSpan? zone = null) => (utcSource, zoneOffset) = (utc, zone);

    internal static void Reset()
    {
        GameNow = StepNow = RealNow = RealStepNow = 0;
        FrameDelta = RealDelta = 0;
        Frame = 0;
        InStep = false;
        scale = 1;
    }
}
