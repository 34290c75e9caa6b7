/*
 * Cuts the picture into parts, each a piece of the sprite's page with its place in the box, and
 * draws them. DrawParts, DrawEffect and Cover call Refresh first, which runs Cut only when a
 * setting or the box's size has changed, so parts and wedge last over many frames. Cut chooses by
 * mode: one part, or Slice, which passes its pieces to Tile when they repeat; AddPart takes in
 * each piece. Straight pictures are then moved into the picture's space part by part, while turned
 * ones leave that to the canvas's matrix.
 */
using System.Numerics;
using SkiaSharp;

namespace Tobrellan.Engine;

public sealed partial class Image
{
    const int MostTiles = 4096;

    /// <summary>A piece of the page and where it goes, in own units.</summary>
    readonly record struct Part(SKRect Source, SKRect Place);

    /// <summary>
    /// Only the first partCount entries count; later ones are left from an earlier cut.
    /// </summary>
    Part[] parts = [];
    int partCount;
    SKPath? wedge;          // of a round filling
    int seenSize = -1;
    bool cutAgain = true;
    FittedCopy? fitted;

    /// <summary>
    /// Picture units per page pixel, measured on the first part, so it may be read only when there
    /// is one. A piece 100 wide on the page, placed 50 wide under a matrix that doubles, gives 2 *
    /// 50 / 100 = 1.
    /// </summary>
    float Growth => Flat.Growth(Matrix) * parts[0].Place.Width / parts[0].Source.Width;

    void DrawParts(Pen pen, SKPaint paint)
    {
        if (sprite is { HasPixels: false })
            return;
        var bounds = Bounds;
        Refresh(bounds);
        if (wedge is not null)
            ClipToWedge(pen);
        if (Straight)
            DrawStraight(pen, bounds, paint);
        else
            DrawTurned(pen, bounds, paint);
        if (wedge is not null)
            Unclip(pen);
    }

    void DrawStraight(Pen pen, in SKRect bounds, SKPaint paint)
    {
        if (sprite is null)
        {
            pen.FillStraight(Flat.Move(Matrix, Filling(bounds)), paint);
        }
        else if (partCount == 1 && parts[0].Source == sprite.Source)
        {
            // Only a single part that takes in the sprite's whole source can use the fitted copy.
            // Shows is asked first, so that no copy is made for a hidden picture.
            var place = Flat.Move(Matrix, parts[0].Place);
            if (pen.Shows(place))
                pen.DrawStraight(sprite, place, Growth, paint, ref fitted);
        }
        else
        {
            for (var i = 0; i < partCount; i++)
                pen.DrawStraight(sprite, parts[i].Source, Flat.Move(Matrix, parts[i].Place), Growth, paint);
        }
    }

    void DrawTurned(Pen pen, in SKRect bounds, SKPaint paint)
    {
        pen.Use(Matrix);
        if (sprite is null)
            pen.Canvas.DrawRect(Filling(bounds), paint);
        // Without a sprite Cut adds no parts, so this loop does not run after the plain rectangle.
        for (var i = 0; i < partCount; i++)
            pen.Draw(sprite!, parts[i].Source, parts[i].Place, Growth, paint);
    }

    internal override void Cover(Pen pen)
    {
        // A filled picture is not reported: its parts may span the whole box while the wedge clips
        // most of it away.
        if (sprite is null || mode == ImageMode.Filled || !pen.Sees(Flat.Move(Matrix, Bounds)) || !sprite.HasPixels)
            return;
        Refresh(Bounds);
        for (var i = 0; i < partCount; i++)
            pen.Cover(sprite, parts[i].Source, Flat.Move(Matrix, parts[i].Place));
    }

    void DrawEffect(Pen pen, Effect effect, SKPaint paint)
    {
        if (sprite is { HasPixels: false })
            return;
        var bounds = Bounds;
        Refresh(bounds);
        if (wedge is not null)
            ClipToWedge(pen);
        pen.Use(Matrix);
        // One rectangle takes the whole effect, so it must hold all that is drawn. A filling is
        // neither joined with its parts nor given a margin, or it would show more than its share.
        var shown = Filling(bounds);
        // Shadows reach beyond the box.
        for (var i = 0; i < partCount && mode != ImageMode.Filled; i++)
            shown.Union(parts[i].Place);
        // The effect is told how many own units one sprite unit takes: a sprite 100 wide in a box
        // 200 wide gives 2.
        var margin = mode == ImageMode.Filled ? 0 : effect.Margin(sprite is null ? 1 : bounds.Width / sprite.Size.X);
        shown.Inflate(margin, margin);
        pen.Canvas.DrawRect(shown, effect.Wear(sprite, bounds, mode == ImageMode.Sliced && sprite is { Border.IsEmpty: false }, paint));
        if (wedge is not null)
            Unclip(pen);
    }

    void ClipToWedge(Pen pen)
    {
        // Save comes before Use, so that Restore takes back the matrix along with the clip. The
        // wedge is in own units and needs that matrix.
        pen.Canvas.Save();
        pen.Use(Matrix);
        pen.Canvas.ClipPath(wedge!, SKClipOperation.Intersect, antialias: true);
    }

    static void Unclip(Pen pen)
    {
        pen.Canvas.Restore();
        // Restore changed the canvas's matrix without the pen, so what the pen remembers of it no
        // longer holds.
        pen.Forget();
    }

    void Refresh(in SKRect bounds)
    {
        if (!cutAgain && seenSize == Box.SizeVersion)
            return;
        seenSize = Box.SizeVersion;
        cutAgain = false;
        Cut(bounds);
    }

    void Cut(in SKRect bounds)
    {
        partCount = 0;
        // The copy was fitted to the former sprite and size, so it goes with the old parts.
        fitted?.Drop();
        fitted = null;
        wedge?.Dispose();
        // The comparison relies on the two round ways standing first in FillWay. A full round
        // filling needs no wedge and is drawn as a whole box. This stands before the return below
        // because a plain rectangle is clipped too.
        wedge = mode == ImageMode.Filled && fillWay <= FillWay.Counterclockwise && fill < 1 ? Wedge(bounds) : null;
        if (sprite is null || bounds.Width <= 0 || bounds.Height <= 0)
            return;
        var whole = new SKRect(0, 0, sprite.Size.X, sprite.Size.Y);
        switch (mode)
        {
            case ImageMode.Filled when wedge is null:
                // Page and box are cut by the same share. Filled to the right by 0.25, a box 200
                // wide shows 50 of it, and a sprite 80 wide gives its first 20.
                var place = Filling(bounds);
                AddPart(Flat.Within(whole, bounds, place), place);
                break;
            case ImageMode.Tiled:
                Slice(bounds, tiled: true);
                break;
            case ImageMode.Sliced when !sprite.Border.IsEmpty:
                Slice(bounds, tiled: false);
                break;
            default:
                var outer = Outer();
                AddPart(outer, Flat.Within(bounds, whole, outer));
                break;
        }
    }

    // Shadows reach beyond the box.
    SKRect Outer() => SKRect.Union(new SKRect(0, 0, sprite!.Size.X, sprite.Size.Y), sprite.Frame);

    SKRect Filling(SKRect bounds)
    {
        // Each straight way keeps the edge it starts from: Left holds the right edge and moves the
        // left one. Round ways keep the whole box and leave the rest to the wedge.
        var (across, down) = (bounds.Width * fill, bounds.Height * fill);
        return mode != ImageMode.Filled ? bounds : fillWay switch
        {
            FillWay.Right => bounds with { Right = bounds.Left + across },
            FillWay.Left => bounds with { Left = bounds.Right - across },
            FillWay.Up => bounds with { Top = bounds.Bottom - down },
            FillWay.Down => bounds with { Bottom = bounds.Top + down },
            _ => bounds,
        };
    }

    // The middle, the way round, and back: as far out as needed to hold the box.
    SKPath Wedge(in SKRect bounds)
    {
        var middle = new SKPoint(bounds.MidX, bounds.MidY);
        // Width plus height is at least twice the distance from the middle to a corner, so the
        // straight lines between the points still pass outside the box.
        var reach = bounds.Width + bounds.Height;
        // Steps stay below 45 degrees: a fill of 0.5 gives 6 points and 5 steps of 36 degrees.
        var corners = 2 + (int)(fill * 8);
        var sweep = (fillWay == FillWay.Clockwise ? 1 : -1) * fill * MathF.Tau;
        var start = fillStart * MathF.PI / 180;
        using var builder = new SKPathBuilder();
        builder.MoveTo(middle);
        for (var i = 0; i < corners; i++)
        {
            // Sine goes to x and minus cosine to y, so that angle 0 points up and growing angles
            // run clockwise.
            var (sin, cos) = MathF.SinCos(start + sweep * i / (corners - 1));
            builder.LineTo(middle.X + sin * reach, middle.Y - cos * reach);
        }
        builder.Close();
        return builder.Detach();
    }

    void Slice(in SKRect bounds, bool tiled)
    {
        var border = sprite!.Border;
        Vector2 size = sprite.Size;
        // In a box too small for its border the border shrinks.
        var shrinkX = MathF.Min(1, bounds.Width / MathF.Max(border.Left + border.Right, 0.001f));
        var shrinkY = MathF.Min(1, bounds.Height / MathF.Max(border.Top + border.Bottom, 0.001f));
        var outer = Outer();
        ReadOnlySpan<float> fromX = [outer.Left, border.Left, size.X - border.Right, outer.Right];
        ReadOnlySpan<float> fromY = [outer.Top, border.Top, size.Y - border.Bottom, outer.Bottom];
        // With borders of 30 and 30 in a box 40 wide, shrinkX is 40 / 60 and the inner cuts meet
        // near 20, which leaves the middle column no width.
        ReadOnlySpan<float> toX =
        [
            bounds.Left + outer.Left * shrinkX, bounds.Left + border.Left * shrinkX,
            bounds.Right - border.Right * shrinkX, bounds.Right + (outer.Right - size.X) * shrinkX,
        ];
        ReadOnlySpan<float> toY =
        [
            bounds.Top + outer.Top * shrinkY, bounds.Top + border.Top * shrinkY,
            bounds.Bottom - border.Bottom * shrinkY, bounds.Bottom + (outer.Bottom - size.Y) * shrinkY,
        ];
        for (var y = 0; y < 3; y++)
        {
            for (var x = 0; x < 3; x++)
            {
                var source = new SKRect(fromX[x], fromY[y], fromX[x + 1], fromY[y + 1]);
                var place = new SKRect(toX[x], toY[y], toX[x + 1], toY[y + 1]);
                // Corners appear once, edges repeat along their length only, and the middle
                // repeats both ways.
                if (tiled)
                    Tile(source, place, across: x == 1, up: y == 1);
                else
                    AddPart(source, place);
            }
        }
    }

    void Tile(in SKRect source, in SKRect place, bool across, bool up)
    {
        var width = across ? source.Width : place.Width;
        var height = up ? source.Height : place.Height;
        // Beyond the limit nothing of this piece is drawn: 100 by 50 tiles would be 5000. The
        // first two checks also keep the loops from standing still.
        if (width <= 0 || height <= 0 || place.Width / width * (place.Height / height) > MostTiles)
            return;
        // The slack of 0.01 keeps rounding from adding a sliver of a tile at the end.
        for (var bottom = place.Bottom; bottom > place.Top + 0.01f; bottom -= height)
        {
            for (var left = place.Left; left < place.Right - 0.01f; left += width)
            {
                var tile = new SKRect(left, bottom - height, left + width, bottom);
                // Tiles are cut at the top and right. Tiles 40 wide in a place 100 wide start at
                // 0, 40 and 80, and the last shows half its source.
                var seen = new SKRect(left, MathF.Max(tile.Top, place.Top), MathF.Min(tile.Right, place.Right), bottom);
                AddPart(Flat.Within(source, tile, seen), seen);
            }
        }
    }

    // Clear edges are not on the page, so a piece may shrink or vanish.
    void AddPart(in SKRect piece, in SKRect place)
    {
        // The piece is in sprite units. If it spans 0 to 100 and the frame 10 to 90, a place from
        // 0 to 200 shrinks to 20 to 180.
        var frame = sprite!.Frame;
        var kept = new SKRect(
            MathF.Max(piece.Left, frame.Left), MathF.Max(piece.Top, frame.Top),
            MathF.Min(piece.Right, frame.Right), MathF.Min(piece.Bottom, frame.Bottom));
        if (kept.Width <= 0 || kept.Height <= 0 || place.Width <= 0 || place.Height <= 0)
            return;
        // Room grows from 1 to 3 to 9, which just holds the nine pieces of a sliced picture.
        if (partCount == parts.Length)
            Array.Resize(ref parts, Math.Max(1, partCount * 3));
        parts[partCount++] = new Part(Flat.Within(sprite.Source, frame, kept), Flat.Within(place, piece, kept));
    }
}
