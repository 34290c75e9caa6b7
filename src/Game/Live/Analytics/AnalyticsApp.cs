namespace Tobrellan.Game;

/// <summary>What analytics, crash reports, pushes and remote settings share: whether they can run, and who plays.</summary>
public static class AnalyticsApp
{
    public const string Available = "available";

    /// <summary>Anything else than <see cref="Available"/> tries a device on which they cannot run.</summary>
    public static string Status = Available;

    public static string? CrashReportUserId;

    /// <summary>They go along with each request for the remote settings.</summary>
    public static Dictionary<string, string> UserProperties = [];

    public static void CheckDependencies(Action<string> answered) => Loop.Post(() => answered(Status));
}
