namespace Tobrellan.Game.GuildSystem;

/// <summary>
/// Keeps the player's own row in sight: while it is scrolled out of a list, a copy stands at the edge behind which it lies.
/// Bind it on the list's object, and tell it the own place each time the list is filled.
/// </summary>
public sealed class PinnedRow : Component
{
    ScrollBox? scroll;
    int place = -1, count;

    public SceneObject? Above, Below;   // the two copies
    public float Pitch = 126;           // from row to row, in canvas units

    /// <param name="place">Counted from the top; -1 hides both copies.</param>
    public void Pin(int place, int count)
    {
        (this.place, this.count) = (place, count);
        Show();
    }

    public override void OnCreate() => scroll = Get<ScrollBox>();

    public override void OnFrame() => Show();

    void Show()
    {
        var (above, below) = Sides();
        if (Above.Live() is { } high && high.Shown != above)
            high.Shown = above;
        if (Below.Live() is { } low && low.Shown != below)
            low.Shown = below;
    }

    (bool Above, bool Below) Sides()
    {
        if (place < 0 || scroll is null)
            return (false, false);
        var seen = Object.Box!.Size.Y;
        var hidden = Math.Max(0, count * Pitch - seen);
        var top = (1 - scroll.Position.Y) * hidden;
        var own = place * Pitch;
        return (own + Pitch / 2 < top, own + Pitch / 2 > top + seen);
    }
}
