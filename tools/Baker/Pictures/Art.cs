/*
 * Gives drawings, ready pictures and writing one form with a size, an origin and a way to be
 * drawn. A constructor sets exactly one of svg, image and written, and Draw and Dispose go by
 * which one is there. An SVG is parsed only when it is first drawn, or at once if its text does
 * not tell its size. Its text is changed before parsing, and its model once more before it becomes
 * a picture.
 */
using System.Numerics;
using System.Text.RegularExpressions;
using System.Xml;
using SkiaSharp;
using Svg.Model.Services;
using Svg.Skia;

namespace Tobrellan.Baker;

/// <summary>Something to draw: a drawing or a ready picture, with what is known of its shape. Units are canvas units, y down.</summary>
sealed partial class Art : IDisposable
{
    readonly Lazy<SKPicture>? svg;
    readonly SKImage? image;
    readonly SKPicture? written;

    public Vector2 Size { get; }
    public Vector2 Origin { get; }
    public DrawingNotes Notes { get; }

    /// <summary>The shape without room for shadows.</summary>
    public SKRect Visible => Notes.Pad is [var left, var top, var right, var bottom]
        ? new SKRect(left, top, Size.X - right, Size.Y - bottom)
        : new SKRect(0, 0, Size.X, Size.Y);

    /// <summary>
    /// For a ready picture, swap and cut have no effect and Origin stays zero.
    /// </summary>
    public Art(string file, string swap, DrawingNotes notes, Vector2 cut = default)
    {
        Notes = notes;
        if (Path.GetExtension(file) != ".svg")
        {
            image = SKImage.FromEncodedData(file) ?? throw new InvalidDataException("cannot be read as a picture");
            Size = new Vector2(image.Width, image.Height);
            return;
        }
        var text = File.ReadAllText(file);
        // With a cut of 200 by 80, {w-10} becomes 190 and {h} becomes 80. Without a cut the
        // placeholders stay as they are.
        if (cut != default)
            text = Side().Replace(text, side => $"{(side.Groups[1].Value == "w" ? cut.X : cut.Y) + (side.Groups[2].Success ? int.Parse(side.Groups[2].Value) : 0)}");
        Origin = Drawings.OriginOf(text);
        // Reading a drawing takes long, and its shape is mostly in its first line.
        svg = new(() => Read(swap == "" ? text : Ramps.Recolour(text, Ramps.PairsIn(swap)), file));
        // If the text tells no size, the drawing is read right here, and its faults come from the
        // constructor instead of the first Draw.
        Size = Drawings.SizeOf(text) ?? new Vector2(svg.Value.CullRect.Width, svg.Value.CullRect.Height);
    }

    public Art(Writing writing, string fontFile)
    {
        using var recorder = new SKPictureRecorder();
        // The bounds are only generous: how much room the writing takes is known after it is
        // drawn.
        var room = writing.Draw(recorder.BeginRecording(new SKRect(-10000, -10000, 10000, 10000)), fontFile);
        written = recorder.EndRecording();
        Size = new Vector2(room.Width, room.Height);
        // Where the writing's own zero point lies, seen from its top left corner: a room from -3,
        // -20 gives 3, 20.
        Origin = new Vector2(-room.Left, -room.Top);
        Notes = new DrawingNotes(Origin);
    }

    // SKSvg does the same, but makes the picture before Veils as well.
    static SKPicture Read(string text, string file)
    {
        try
        {
            var skia = new SkiaModel(new SKSvgSettings());
            if (SvgSceneRuntime.CreateModel(SvgService.FromSvg(Blurs.Apart(text)), new DrawingLoader(skia)) is not { } model)
                throw new BakeException([new Fault(file, 0, "no drawing in it")]);
            // Must come before ToSKPicture, which records the model as it is then.
            Veils.Spare(model);
            return skia.ToSKPicture(model)!;
        }
        catch (XmlException problem)
        {
            throw new BakeException([new Fault(file, problem.LineNumber, problem.Message)]);
        }
    }

    /// <summary>
    /// Puts the top left corner at the canvas's zero point. The scale is not applied here, it only
    /// chooses the sampling of ready pictures; the canvas must already have it.
    /// </summary>
    public void Draw(SKCanvas canvas, float scale)
    {
        if (svg?.Value is { } picture)
        {
            canvas.Save();
            // A drawing's area need not begin at zero: one that starts at -5 is moved by 5.
            canvas.Translate(-picture.CullRect.Left, -picture.CullRect.Top);
            canvas.DrawPicture(picture);
            canvas.Restore();
        }
        else if (written is not null)
        {
            canvas.Save();
            canvas.Translate(Origin.X, Origin.Y);
            canvas.DrawPicture(written);
            canvas.Restore();
        }
        else if (image is not null)
        {
            // Much smaller than drawn, a picture needs its in-between sizes or it flickers.
            var sampling = scale < 0.6f ? new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear) : new SKSamplingOptions(SKCubicResampler.Mitchell);
            canvas.DrawImage(image, 0, 0, sampling);
        }
    }

    public void Dispose()
    {
        written?.Dispose();
        // Asking for the value of a drawing that was never used would parse it just to throw it
        // away.
        if (svg is { IsValueCreated: true })
            svg.Value.Dispose();
        image?.Dispose();
    }

    /// <summary>
    /// Takes whole numbers with a sign only; {w+2.5} does not match and stays in the text.
    /// </summary>
    [GeneratedRegex(@"\{([wh])([-+]\d+)?\}")]
    private static partial Regex Side();
}
