using System.Globalization;

namespace Tobrellan.Game;

/// <summary>Dates as the player's record holds them: "12/31/2026 18:05:00", on every machine.</summary>
public static class DateText
{
    /// <summary>Stands for a day that was never set.</summary>
    public const string Unset = "00/00/0000 00:00:00";

    public static string Write(DateTime date) => date.ToString("MM/dd/yyyy HH:mm:ss", CultureInfo.InvariantCulture);

    /// <summary>Null for what is missing, unset or no date.</summary>
    public static DateTime? Read(string? text) => DateTime.TryParse(text, CultureInfo.InvariantCulture, out var date) ? date : null;

    /// <summary>The marks of offers and ads: whole seconds since year 1.</summary>
    public static double Seconds(DateTime date) => date.Ticks / TimeSpan.TicksPerSecond;
}
