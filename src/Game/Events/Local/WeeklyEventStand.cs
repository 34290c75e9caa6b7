namespace Tobrellan.Game;

/// <summary>A weekly event that has begun an hour ago, for stages, pictures and tests. Each event has its part in its own folder.</summary>
public static partial class WeeklyEventStand
{
    static string Start => DateText.Write(Global.GetServerTimeUtc().AddHours(-1));
    static string End => DateText.Write(Global.GetServerTimeUtc().AddHours(47));
}
