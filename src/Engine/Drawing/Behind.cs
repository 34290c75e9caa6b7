using SkiaSharp;

namespace Tobrellan.Engine;

/// <summary>
/// What lies behind a dense veil, such as the sky of an open panel, as one still picture: without a graphics card a whole
/// city in every frame takes longer than the panel itself, and through the veil nobody sees whether it moves.
/// </summary>
sealed class Behind
{
    const int RestFrames = 30;      // so long a panel that opens is busy with itself

    Visual? veil;
    SKMatrix window, look;
    int rested;
    SKImage? image;

    /// <summary>The veil's place in the draw order; -1 without one. Whatever comes or goes behind it moves it.</summary>
    public int Place { get; private set; } = -1;

    /// <summary>This frame's picture is to be kept.</summary>
    public bool IsDue => Place > 0 && image is null && rested > RestFrames;

    /// <summary>Null while all is drawn anew.</summary>
    public SKImage? Image => image;

    public void Watch(ReadOnlySpan<Sorted> items, in SKMatrix window, Camera main)
    {
        var place = Screen.FitsStillPictures ? FindVeil(items) : -1;
        var look = main.Look();
        if (place == Place && (place < 0 || (ReferenceEquals(items[place].Picture, veil) && window == this.window && look == this.look)))
        {
            rested++;
            return;
        }
        image?.Dispose();
        image = null;
        rested = 0;
        (Place, veil, this.window, this.look) = (place, place < 0 ? null : items[place].Picture, window, look);
    }

    /// <summary>All behind the veil has been drawn, and nothing else.</summary>
    public void Keep(SKCanvas canvas)
    {
        image = canvas.Surface?.Snapshot();
        if (image is null)
            rested = int.MinValue;      // a canvas that gives no pictures: no second try behind this veil
    }

    static int FindVeil(ReadOnlySpan<Sorted> items)
    {
        for (var i = items.Length - 1; i >= 0; i--)
        {
            if (items[i].Picture is { IsVeil: true, Enabled: true } && items[i].Group is { Alpha: >= 1, Clipped: null })
                return i;
        }
        return -1;
    }
}
