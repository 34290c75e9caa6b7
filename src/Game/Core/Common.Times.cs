namespace Tobrellan.Game.CommonDefine;

public static partial class Common
{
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
}
