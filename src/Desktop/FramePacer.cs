namespace Tobrellan.Desktop;

/// <summary>
/// Spaces frames 1/60 s apart on every display and says how much time each stands for.
/// Times are nanoseconds of one steady clock.
/// </summary>
sealed class FramePacer
{
    public const long Period = 1_000_000_000 / 60;

    // Frames that come a little early or late count almost as even ones, and the difference
    // is made good over the next half second: sprites glide although the system wakes us unevenly.
    const long Jitter = 5_000_000;
    const int Smoothing = 32;

    long due, told, lastStart, meanGap;

    /// <summary>
    /// True while a display that shows 60 pictures a second sets the pace. A timer beside it
    /// would drift against it and drop a picture every few seconds.
    /// </summary>
    public bool DisplayLeads { get; private set; }

    public void Begin(long now, bool displayLeads)
    {
        DisplayLeads = displayLeads;
        meanGap = Period;
        Resume(now);
    }

    /// <summary>Goes on after a time without frames, which then belongs to no frame.</summary>
    public void Resume(long now)
    {
        told = lastStart = now - Period;
        due = now;
    }

    /// <summary>How long to wait before the next frame may start.</summary>
    public long WaitFor(long now) => Math.Max(0, due - now);

    /// <summary>Starts a frame and tells its length in seconds.</summary>
    public double Start(long now)
    {
        WatchDisplay(now);
        due = DisplayLeads ? now + Period * 3 / 4 : Math.Max(due + Period, now);

        var length = now - told;
        var drift = length - Period;
        if (Math.Abs(drift) < Jitter)
            length = Period + drift / Smoothing;
        told += length;
        return length / 1e9;
    }

    // Some drivers promise to wait for the display and do not.
    void WatchDisplay(long now)
    {
        meanGap += (Math.Min(now - lastStart, 2 * Period) - meanGap) / Smoothing;
        lastStart = now;
        if (meanGap < Period * 15 / 16)
            DisplayLeads = false;
    }
}
