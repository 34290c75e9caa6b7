using SkiaSharp;

namespace Tobrellan.Engine;

// Name, size, pivot and border are known long before the pixels. Until those have come, a sprite draws nothing.
public sealed partial class Sprite
{
    static readonly SpritePage clear = new ImagePage(SKImage.FromPixelCopy(new SKImageInfo(1, 1, SKColorType.Rgba8888, SKAlphaType.Premul), new byte[4]));

    /// <summary>Asks for the pixels, and answers with a sprite that has them as soon as there is one.</summary>
    internal Func<Sprite?>? Coming { get; set; }

    /// <summary>Asking brings them nearer. Whoever keeps something made of Source, Frame or Page makes it anew when this changes.</summary>
    internal bool HasPixels => Settled().Coming is null;

    internal static Sprite WithoutPixels(PackedSprite outline, Func<Sprite?> coming) => new()
    {
        Name = outline.Name,
        Size = outline.Size,
        Pivot = outline.Pivot,
        Border = outline.Border,
        Source = SKRect.Create(1, 1),
        Frame = SKRect.Create(outline.Size.X, outline.Size.Y),
        Page = clear,
        Coming = coming,
    };

    Sprite Settled()
    {
        if (Coming?.Invoke() is { HasPixels: true } whole)
            (source, frame, page, Coming) = (whole.source, whole.frame, whole.page, null);
        return this;
    }
}
