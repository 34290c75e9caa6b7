namespace Tobrellan.Game;

/// <summary>
/// Writes the time that is left into the label on its object. It asks the clock each time, so it is right after the window
/// was minimised or the panel was closed.
/// </summary>
public sealed class Countdown : Component
{
    Func<double>? left;
    Func<int, string> write = CommonDefine.Common.GetFormatTimeFromSecond;
    Label? label;
    int shown = -1;
    bool isTelling;

    /// <summary>Once, when the time is up.</summary>
    public Signal Over { get; } = new();

    /// <summary>Counts to a moment of the game's own UTC clock.</summary>
    public void Until(DateTime end, Func<int, string>? write = null) => Ask(() => (end - Global.GetServerTimeUtc()).TotalSeconds, write);

    /// <summary>Shows the seconds that somebody else knows. The text is written anew only when it changes.</summary>
    public void Ask(Func<double> secondsLeft, Func<int, string>? write = null)
    {
        (left, shown) = (secondsLeft, -1);
        this.write = write ?? this.write;
        Show();
    }

    public void Stop() => left = null;

    public override void OnShow() => Show();

    public override void OnFrame() => Show();

    void Show()
    {
        if (left is null)
            return;
        var seconds = (int)Math.Ceiling(Math.Max(0, left()));
        if (seconds == shown)
            return;
        shown = seconds;
        label = label.Live() ?? Get<Label>();
        if (label is not null)
            label.Text = write(seconds);
        if (seconds > 0)
            return;
        left = null;
        // Whoever hears it and asks anew for a time that is up would be told again, without end.
        if (isTelling)
            return;
        isTelling = true;
        Over.Raise();
        isTelling = false;
    }
}
