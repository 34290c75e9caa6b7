namespace Tobrellan.Game.CommonDefine;

/// <summary>Seconds and dates as texts.</summary>
public static partial class Common
{
    const int Day = 86400;
    const int Hour = 3600;
    const int Minute = 60;
    const int DaysLeftText = 200339;
    const int DaysAndHoursText = 205200, HoursAndMinutesText = 205201, MinutesAndSecondsText = 205202, SecondsText = 205203;
    const string WrongTime = "The time that is left lies below zero";

    /// <summary>A span for countdowns: the hours count all of it, past 24.</summary>
    public struct SStopWatch
    {
        public int mDays;
        public int mHours;
        public int mMinutes;
        public int mSeconds;
    }

    /// <summary>A span in days, with the hours within the day.</summary>
    public struct RefreshTimeTable
    {
        public int mDays;
        public int mHours;
        public int mMinutes;
        public int mSeconds;
    }

    public static bool IsSameDay(DateTime a, DateTime b) => a.Date == b.Date;

    public static SStopWatch GetStopWatchFromSec(int seconds) => new()
    {
        mDays = seconds / Day,
        mHours = seconds / Hour,
        mMinutes = seconds % Hour / Minute,
        mSeconds = seconds % Minute,
    };

    public static RefreshTimeTable GetRefreshTimeTable(int seconds) => new()
    {
        mDays = seconds / Day,
        mHours = seconds % Day / Hour,
        mMinutes = seconds % Hour / Minute,
        mSeconds = seconds % Minute,
    };

    /// <summary>What is left of an event: whole days, where a started one counts, or hours, minutes and seconds.</summary>
    public static string GetActivityRemainTimeTxt(int seconds)
    {
        if (!IsTime(seconds))
            return "";
        return seconds >= Day
            ? LanguageManager.Instance.GetText(DaysLeftText).Replace("{0}", $"{GetActivityRemainTimeDay(seconds)}")
            : $"{seconds / Hour:D2}:{seconds % Hour / Minute:D2}:{seconds % Minute:D2}";
    }

    /// <summary>A started day counts.</summary>
    public static int GetActivityRemainTimeDay(int seconds) => IsTime(seconds) ? seconds / Day + 1 : 1;

    /// <summary>The two largest units: "1d 0h", "1h 2m", "0m 59s".</summary>
    public static string GetFormatTimeFromSecond(int seconds) =>
        IsTime(seconds) ? TwoUnits(seconds / Day, seconds % Day / Hour, seconds % Hour / Minute, seconds % Minute) : "";

    public static string TwoUnits(int days, int hours, int minutes, int seconds) =>
        days >= 1 ? string.Format(LanguageManager.Instance.GetText(DaysAndHoursText), days, hours)
        : hours >= 1 ? string.Format(LanguageManager.Instance.GetText(HoursAndMinutesText), hours, minutes)
        : string.Format(LanguageManager.Instance.GetText(MinutesAndSecondsText), minutes, seconds);

    /// <summary>"36s".</summary>
    public static string InSeconds(string number) => string.Format(LanguageManager.Instance.GetText(SecondsText), number);

    public static DateTime ConvertIntDateTime(double seconds) => DateTime.UnixEpoch.AddSeconds(Math.Round(seconds));

    /// <summary>Calendar days from one date to the other.</summary>
    public static int GetDaysDifference(DateTime start, DateTime end) => (end.Date - start.Date).Days;

    public static bool CheckIsNormalDateTime(string date) => date != InvalidTimeStamp;

    public static bool CheckDateExceededUTCTime(DateTime date) => Global.GetServerTimeUtc() > date;

    public static double GetLeftSec(DateTime date) => Math.Max(0, (float)GetTimeSpan(date).TotalSeconds);

    /// <summary>Negative once the date has passed.</summary>
    public static TimeSpan GetTimeSpan(DateTime date) => date - Global.GetServerTimeUtc();

    static bool IsTime(int seconds)
    {
        if (seconds >= 0)
            return true;
        Log.Info(WrongTime);
        return false;
    }
}
