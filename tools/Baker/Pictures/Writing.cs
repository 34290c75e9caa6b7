using System.Numerics;
using SkiaSharp;

namespace Tobrellan.Baker;

/// <summary>A word in a picture: the game's logo, signs and badges. Texts that are translated belong in labels.</summary>
sealed record Writing
{
    public required string Text { get; init; }
    public required string Face { get; init; }
    public float Size { get; init; } = 60;

    /// <summary>One colour, or several from top to bottom of the letters.</summary>
    public string Colour { get; init; } = "#FFFFFF";
    public string Outline { get; init; } = "";
    public float OutlineWidth { get; init; }
    public float Spacing { get; init; }

    /// <summary>Bent like a bow: the last letter's turn in degrees, how far it sinks, and how far the letters step up and down in turn.</summary>
    public Vector3 Bow { get; init; }

    /// <summary>Draws the word around 0,0: the middle of its length, on the base line. Returns the room that it takes.</summary>
    public SKRect Draw(SKCanvas canvas, string fontFile)
    {
        using var face = SKTypeface.FromFile(fontFile);
        using var font = new SKFont(face, Size) { Subpixel = true, Hinting = SKFontHinting.None };
        string[] letters = [.. Text.EnumerateRunes().Select(rune => rune.ToString())];
        float[] widths = [.. letters.Select(letter => font.MeasureText(letter) + Spacing)];
        var length = widths.Sum();
        var room = SKRect.Empty;
        var x = -length / 2;
        for (var i = 0; i < letters.Length; i++)
        {
            var middle = x + widths[i] / 2;
            var share = letters.Length < 2 ? 0 : 2f * i / (letters.Length - 1) - 1;
            var step = i % 2 == 0 ? Bow.Z : -Bow.Z;
            var place = SKMatrix.CreateTranslation(middle, share * share * Bow.Y + step).PreConcat(SKMatrix.CreateRotationDegrees(share * Bow.X));
            room.Union(Draw(canvas, letters[i], font, place));
            x += widths[i];
        }
        return room;
    }

    SKRect Draw(SKCanvas canvas, string letter, SKFont font, SKMatrix place)
    {
        using var shape = font.GetTextPath(letter, new SKPoint(-font.MeasureText(letter) / 2, 0));
        canvas.Save();
        canvas.Concat(place);
        if (OutlineWidth > 0)
        {
            using var edge = new SKPaint
            {
                Color = SKColor.Parse(Outline),
                IsAntialias = true,
                Style = SKPaintStyle.Stroke,
                StrokeWidth = OutlineWidth,
                StrokeJoin = SKStrokeJoin.Round,
            };
            canvas.DrawPath(shape, edge);
        }
        using var fill = new SKPaint { IsAntialias = true };
        SKColor[] colours = [.. Colour.Split(' ').Select(SKColor.Parse)];
        if (colours.Length == 1)
            fill.Color = colours[0];
        else
            fill.Shader = SKShader.CreateLinearGradient(new SKPoint(0, -Size * 0.72f), new SKPoint(0, 0), colours, SKShaderTileMode.Clamp);
        canvas.DrawPath(shape, fill);
        canvas.Restore();
        return place.MapRect(SKRect.Inflate(shape.Bounds, OutlineWidth / 2, OutlineWidth / 2));
    }
}
