using System.Numerics;
using SkiaSharp;

namespace Tobrellan.Engine;

public sealed partial class Sprite
{
    const int LargestSide = 2048, JpegQuality = 90;

    /// <summary>A sprite from a picture file's bytes: png, jpg, webp, gif, whatever its name says. Null when it is none, or wider or higher than 2048.</summary>
    public static Sprite? From(ReadOnlySpan<byte> bytes, string name = "")
    {
        using var data = SKData.CreateCopy(bytes);
        using var codec = SKCodec.Create(data);
        // The size is checked before a pixel is decoded: a small file can hold a huge picture.
        if (codec is null || codec.Info.Width > LargestSide || codec.Info.Height > LargestSide)
            return null;
        return SKImage.FromEncodedData(data)?.ToRasterImage(true) is { } image ? From(image, name) : null;
    }

    /// <summary>A sprite that shows a whole image.</summary>
    public static Sprite From(SKImage image, string name = "")
    {
        var whole = new SKRect(0, 0, image.Width, image.Height);
        return new Sprite { Name = name, Size = new Vector2(image.Width, image.Height), Source = whole, Frame = whole, Page = new ImagePage(image) };
    }

    /// <summary>The whole picture as a file, on white. Null while its pixels have not come.</summary>
    public byte[]? ToJpeg()
    {
        if (!HasPixels)
            return null;
        using var surface = SKSurface.Create(new SKImageInfo((int)Size.X, (int)Size.Y));
        surface.Canvas.Clear(SKColors.White);
        surface.Canvas.DrawImage(Page.Image, Source, PlaceOn(SKRect.Create(Size.X, Size.Y)), new SKSamplingOptions(SKFilterMode.Linear));
        using var picture = surface.Snapshot();
        using var coded = picture.Encode(SKEncodedImageFormat.Jpeg, JpegQuality);
        return coded.ToArray();
    }

    sealed class ImagePage(SKImage image) : SpritePage
    {
        public override SKImage Image => image;
    }
}
