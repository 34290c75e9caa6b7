using SkiaSharp;

namespace Tobrellan.Engine;

/// <summary>
/// A large still picture, such as a kitchen's wall, once more in exactly the pixels it covers in the window.
/// Drawing that takes half the time of shrinking the original in every frame.
/// </summary>
sealed class FittedCopy
{
    const int Fewest = 60_000;          // pixels of the window; smaller pictures are cheap as they are
    const int Most = 6_000_000;
    const int Large = 400_000;          // these may keep to whole pixels while they move
    const int StillFrames = 5;
    const long Kept = 20_000_000;       // pixels of all copies; beyond that, those that were not drawn for longest go

    static readonly HashSet<FittedCopy> made = [];
    static long newestFrame = -1;       // one new copy a frame: its first drawing is dear

    SKRect last;
    int still;
    long lastFrame;
    SKSizeI size;
    Task<SKImage>? making;
    SKImage? image;

    public static bool Suits(in SKRect pixels, float shrink) =>
        shrink is < 0.99f or > 1.01f && pixels.Width * pixels.Height is > Fewest and < Most;

    /// <summary>The copy for this place in the window, or null while the picture changes or the copy is being made.</summary>
    public SKImage? For(Sprite sprite, in SKRect place)
    {
        var wanted = SKRectI.Round(place).Size;
        var moves = place != last;
        still = moves ? 0 : still + 1;
        (last, lastFrame) = (place, Clock.Frame);
        if (moves && place.Width * place.Height < Large)
            return null;
        if (image is not null && Fits(size, wanted))
            return image;
        if (still < StillFrames)
            return null;
        if (making is null)
            Begin(sprite, wanted);
        if (!making!.IsCompleted || newestFrame == Clock.Frame)
            return null;
        newestFrame = Clock.Frame;
        if (making.IsCompletedSuccessfully)
            image = making.GetAwaiter().GetResult();
        else
            still = int.MinValue;       // no memory for it: the original serves
        making = null;
        return Fits(size, wanted) ? image : null;
    }

    // As it moves, its edges are rounded now to one side and now to the other.
    static bool Fits(SKSizeI one, SKSizeI other) => Math.Abs(one.Width - other.Width) <= 1 && Math.Abs(one.Height - other.Height) <= 1;

    // The shader keeps the pixels when their page is freed meanwhile.
    void Begin(Sprite sprite, SKSizeI wanted)
    {
        Drop();
        MakeRoom();
        made.Add(this);
        size = wanted;
        var source = sprite.Source;
        var fit = SKMatrix.CreateScale(wanted.Width / source.Width, wanted.Height / source.Height)
            .PreConcat(SKMatrix.CreateTranslation(-source.Left, -source.Top));
        var shader = sprite.Page.Image.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, new SKSamplingOptions(SKCubicResampler.Mitchell), fit);
        making = Task.Run(() => Make(shader, wanted));
    }

    static void MakeRoom()
    {
        while (made.Sum(static copy => (long)copy.size.Width * copy.size.Height) > Kept
            && made.MinBy(static copy => copy.lastFrame) is { } oldest && oldest.lastFrame < Clock.Frame - 1)
            oldest.Drop();
    }

    /// <summary>
    /// When a scene ends; what is still seen makes a new one. The collector does not feel these pixels, and would let
    /// those of many scenes pile up.
    /// </summary>
    public static void DropAll()
    {
        foreach (var copy in made.ToArray())
            copy.Drop();
    }

    public void Drop()
    {
        made.Remove(this);
        making?.ContinueWith(static late => late.GetAwaiter().GetResult().Dispose(), TaskContinuationOptions.OnlyOnRanToCompletion);
        making = null;
        image?.Dispose();
        image = null;
    }

    static SKImage Make(SKShader shader, SKSizeI size)
    {
        using (shader)
        {
            var info = new SKImageInfo(size.Width, size.Height, SKColorType.Rgba8888, SKAlphaType.Premul);
            using var bitmap = new SKBitmap(info);
            using var canvas = new SKCanvas(bitmap);
            using var paint = new SKPaint { Shader = shader, BlendMode = SKBlendMode.Src };
            canvas.DrawPaint(paint);
            // Nothing shines through most of them; that saves reading what lies below.
            if (IsOpaque(bitmap.GetPixelSpan()))
                info = info with { AlphaType = SKAlphaType.Opaque };
            return SKImage.FromPixelCopy(info, bitmap.GetPixels(), bitmap.RowBytes);
        }
    }

    static bool IsOpaque(ReadOnlySpan<byte> pixels)
    {
        for (var i = 3; i < pixels.Length; i += 4)
        {
            if (pixels[i] != 255)
                return false;
        }
        return true;
    }
}
