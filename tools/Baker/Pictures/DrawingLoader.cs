using ShimSkiaSharp;
using Svg.Model;
using Svg.Skia;

namespace Tobrellan.Baker;

/// <summary>
/// The usual loader for what stands in a drawing, but for its fonts: the usual one would search the whole drawing for them once
/// more at each blurred shape.
/// </summary>
sealed class DrawingLoader(SkiaModel skia) : ISvgAssetLoader
{
    readonly SkiaSvgAssetLoader usual = new(skia);

    public bool EnableSvgFonts => usual.EnableSvgFonts;

    public SKImage LoadImage(Stream stream) => usual.LoadImage(stream);

    public List<TypefaceSpan> FindTypefaces(string? text, SKPaint paintPreferredTypeface) => usual.FindTypefaces(text, paintPreferredTypeface);

    public SKFontMetrics GetFontMetrics(SKPaint paint) => usual.GetFontMetrics(paint);

    public float MeasureText(string? text, SKPaint paint, ref SKRect bounds) => usual.MeasureText(text, paint, ref bounds);

    public SKPath? GetTextPath(string? text, SKPaint paint, float x, float y) => usual.GetTextPath(text, paint, x, y);
}
