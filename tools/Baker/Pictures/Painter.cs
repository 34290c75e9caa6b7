/*
 * Turns recipes into bitmaps and the numbers a sprite needs beside them. Place reads a layer's art
 * and works out the matrix from its units to the picture's; Sketch.Paint then settles shape, ink
 * and scale, lets Draw put the layers down and lets Trim cut the result. A Sketch keeps its art
 * open until Dispose, so that many squares can be painted from one reading. Measure and Outline
 * place the layers too, but stop before any pixels.
 */
using System.Numerics;
using SkiaSharp;
using Tobrellan.Engine;

namespace Tobrellan.Baker;

/// <summary>A painted picture with its clear edges cut off.</summary>
sealed record Painted(SKBitmap Pixels, SKRect Frame, Vector2 Size, Vector2 Pivot, Border Border) : IDisposable
{
    public void Dispose() => Pixels.Dispose();
}

/// <summary>Paints recipes.</summary>
sealed partial class Painter(Kitchen kitchen, PictureCache cache)
{
    // Bigger pictures are backdrops: soft enough for three quarters, and they would fill the memory.
    const float BigArea = 1_100_000;
    const float BigScale = 0.75f;

    /// <summary>
    /// Matrix leads from the art's units to the picture's, in which Visible and Ink are given. Ink
    /// takes in the art's whole canvas and its blur; Scale leaves out the flip.
    /// </summary>
    sealed record Placed(Layer Layer, Art Art, SKMatrix Matrix, SKRect Visible, SKRect Ink, float Scale);

    /// <summary>A recipe with its drawings read. Several threads may paint parts of it at once.</summary>
    public sealed class Sketch(Painter painter, Recipe recipe) : IDisposable
    {
        readonly Placed[] placed = [.. recipe.Layers.Select(painter.Place)];

        /// <summary>Paints the whole picture, or only a square of it for tiles.</summary>
        public Painted Paint(SKRect? part = null)
        {
            var shape = ShapeOf(recipe, placed);
            var pivot = PivotOf(recipe, shape);
            // A given size starts out centred on 0,0; this moves it until its pivot lies there.
            // With 200 by 100 and pivot "0 0" it runs from 0 to 200 across and from -100 to 0
            // down. The ink of a clipped picture is this shape, so it comes after.
            if (recipe.Size is not null && recipe.Pivot != "")
                shape.Offset(-pivot.X * shape.Width - shape.Left, (pivot.Y - 1) * shape.Height - shape.Top);

            var ink = part ?? (recipe.Clip != "" ? shape : Union(placed.Select(p => p.Ink)));
            if (recipe.Shadow != "")
                ink = Grown(ink, 80);
            // The recipe's own scale wins. Otherwise an untiled picture shrinks when its ink,
            // shadow room included, exceeds BigArea: 1200 by 1000 units become 900 by 750 pixels,
            // while 1100 by 1000 stay as they are.
            var scale = recipe.Scale > 0 ? recipe.Scale : recipe.Tiles is null && ink.Width * ink.Height > BigArea ? BigScale : 1;
            using var pixels = Draw(recipe, placed, shape, ink, scale);
            // A square keeps its clear edges, or it would no longer fit against its neighbours.
            return Trim(pixels, shape, ink, scale, pivot, BorderOf(recipe, placed), part is not null);
        }

        public void Dispose()
        {
            foreach (var layer in placed)
                layer.Art.Dispose();
        }
    }

    public Painted Paint(Recipe recipe)
    {
        using var sketch = new Sketch(this, recipe);
        return sketch.Paint();
    }

    /// <summary>The visible shape without painting it.</summary>
    public SKRect Measure(Recipe recipe)
    {
        var placed = recipe.Layers.Select(Place).ToArray();
        foreach (var layer in placed)
            layer.Art.Dispose();
        return Union(placed.Select(p => p.Visible));
    }

    /// <summary>The sprite as it will be, but for its pixels.</summary>
    public PackedSprite Outline(Recipe recipe)
    {
        var placed = recipe.Layers.Select(Place).ToArray();
        foreach (var layer in placed)
            layer.Art.Dispose();
        // BorderOf may still read Size, Visible and Notes of art that is disposed by now, so Art
        // has to keep them readable after Dispose.
        var shape = ShapeOf(recipe, placed);
        return new PackedSprite(recipe.Name, PackedSprite.NoPage, default, default, new Vector2(shape.Width, shape.Height), PivotOf(recipe, shape), BorderOf(recipe, placed));
    }

    static SKRect ShapeOf(Recipe recipe, Placed[] placed) =>
        recipe.Size is { } size ? new SKRect(-size.X / 2, -size.Y / 2, size.X / 2, size.Y / 2) : Union(placed.Select(p => p.Visible));

    Placed Place(Layer layer)
    {
        var art = layer.Writing is { } writing ? new Art(writing, kitchen.Faces.Place(writing.Face))
            : layer.Ready != ""
            ? new Art(kitchen.Packages.File(layer.ReadyFile), "", new DrawingNotes())
            : new Art(layer.Drawing, layer.Swap, kitchen.Drawings.NotesOn(layer.Drawing), layer.Cut);
        var visible = art.Visible;
        // The first of Width, Height and Fit that is set decides, measured on the visible part.
        // Fit takes the smaller ratio: 100 by 100 around a visible 200 by 50 gives 0.5, not 2.
        var scale = layer.Width > 0 ? layer.Width / visible.Width
            : layer.Height > 0 ? layer.Height / visible.Height
            : layer.Fit != default ? Math.Min(layer.Fit.X / visible.Width, layer.Fit.Y / visible.Height)
            : 1;
        scale *= layer.Grow;

        var pivot = PivotOf(layer, art);
        var whole = new SKRect(0, 0, art.Size.X, art.Size.Y);
        if (layer.Stretch != default)
        {
            // The middle grows; shadows keep their room around the new shape.
            var more = new SKPoint(layer.Stretch.X - visible.Width, layer.Stretch.Y - visible.Height);
            // The pivot keeps its share of the visible part, so it must move before visible
            // changes. Visible from 10 to 110 stretched to 160 gains 60: a pivot at 60 goes to 90,
            // again the middle.
            pivot = new Vector2(pivot.X + more.X * (pivot.X - visible.Left) / visible.Width, pivot.Y + more.Y * (pivot.Y - visible.Top) / visible.Height);
            whole = new SKRect(0, 0, whole.Width + more.X, whole.Height + more.Y);
            visible = new SKRect(visible.Left, visible.Top, visible.Right + more.X, visible.Bottom + more.Y);
        }

        // Works from the last step to the first: pivot to 0,0, scale and flip, turn, At. With
        // pivot 50,50, scale 2, no turn and At 10,0 the art's point 60,50 lands on 30,0, or on
        // -10,0 when flipped.
        var matrix = SKMatrix.CreateTranslation(layer.At.X, layer.At.Y)
            .PreConcat(SKMatrix.CreateRotationDegrees(layer.Turn))
            .PreConcat(SKMatrix.CreateScale(layer.Flip ? -scale : scale, scale))
            .PreConcat(SKMatrix.CreateTranslation(-pivot.X, -pivot.Y));
        return new Placed(layer, art, matrix, matrix.MapRect(visible), Grown(matrix.MapRect(whole), layer.Blur * 3), scale);
    }

    static SKBitmap Draw(Recipe recipe, Placed[] placed, SKRect shape, SKRect ink, float scale)
    {
        var pixels = new SKBitmap(new SKImageInfo((int)MathF.Ceiling(ink.Width * scale), (int)MathF.Ceiling(ink.Height * scale), SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(pixels);
        canvas.Scale(scale);
        canvas.Translate(-ink.Left, -ink.Top);
        if (recipe.Clip == "circle")
        {
            using var circle = new SKPathBuilder();
            circle.AddOval(shape);
            using var path = circle.Detach();
            canvas.ClipPath(path, SKClipOperation.Intersect, true);
        }
        else if (recipe.Clip != "")
            canvas.ClipRect(shape, SKClipOperation.Intersect, true);

        // All layers gather in one canvas layer, and the shadow is made when that is restored. It
        // falls from their joint outline, not from one layer onto the next.
        using var below = recipe.Shadow == "" ? null : new SKPaint { ImageFilter = Shadow(recipe.Shadow) };
        if (below is not null)
            canvas.SaveLayer(below);
        foreach (var layer in placed)
            Draw(canvas, layer, scale);
        if (below is not null)
            canvas.Restore();
        return pixels;
    }

    static void Draw(SKCanvas canvas, Placed placed, float scale)
    {
        var layer = placed.Layer;
        canvas.Save();
        canvas.Concat(placed.Matrix);
        using var filter = Filter(layer);
        // The canvas scales the blur along with the art, so it is divided first: Blur 6 at scale 2
        // is asked for as 3 and comes out as 6.
        using var blur = layer.Blur > 0 ? SKImageFilter.CreateBlur(layer.Blur / placed.Scale, layer.Blur / placed.Scale) : null;
        using var paint = new SKPaint { Color = SKColors.White.WithAlpha((byte)MathF.Round(layer.Alpha * 255)), ColorFilter = filter, ImageFilter = blur };
        if (layer.Sweep > 0)
            ClipSweep(canvas, placed.Art.Size, layer.Sweep);
        // Colour filter, blur and alpha act when this layer is restored, on art and Over together.
        // It also gives DrawOver a backdrop with nothing but this art in it.
        canvas.SaveLayer(paint);
        if (layer.Stretch == default)
            placed.Art.Draw(canvas, placed.Scale * scale);
        else
            DrawStretched(canvas, placed.Art, layer.Stretch, placed.Scale * scale);
        if (layer.Over != "")
            DrawOver(canvas, layer, placed.Art);
        canvas.Restore();
        canvas.Restore();
    }

    // Grill marks, glazes: painted only where the food is.
    static void DrawOver(SKCanvas canvas, Layer layer, Art below)
    {
        using var over = new Art(layer.Over, layer.OverSwap, new DrawingNotes());
        using var atop = new SKPaint { BlendMode = SKBlendMode.SrcATop };
        canvas.SaveLayer(atop);
        // With an origin below, the two origins are laid on each other without scaling. Otherwise
        // each axis is fitted for itself: 100 by 100 over 200 by 50 scales by 2 and 0.5.
        if (below.Origin != default)
            canvas.Translate(below.Origin.X - over.Origin.X, below.Origin.Y - over.Origin.Y);
        else
            canvas.Scale(below.Size.X / over.Size.X, below.Size.Y / over.Size.Y);
        over.Draw(canvas, 1);
        canvas.Restore();
    }

    static void DrawStretched(SKCanvas canvas, Art art, Vector2 shape, float scale)
    {
        using var whole = new SKBitmap(new SKImageInfo((int)MathF.Ceiling(art.Size.X * scale), (int)MathF.Ceiling(art.Size.Y * scale), SKColorType.Rgba8888, SKAlphaType.Premul));
        using (var own = new SKCanvas(whole))
        {
            own.Scale(scale);
            art.Draw(own, scale);
        }
        using var image = SKImage.FromBitmap(whole);
        // Insets from left, top, right and bottom. Without a slice one unit in the middle does the
        // stretching: a size of 100 gives 50 and 49.
        var slice = art.Notes.Slice ?? [art.Size.X / 2, art.Size.Y / 2, art.Size.X / 2 - 1, art.Size.Y / 2 - 1];
        var visible = art.Visible;
        // The clear edges are added to the new shape: size 120 with 100 visible, stretched to 160,
        // becomes 180. With insets of 30 the part from 30 to 90 then fills 30 to 150.
        var columns = Cuts(art.Size.X, shape.X + art.Size.X - visible.Width, slice[0], slice[2]);
        var rows = Cuts(art.Size.Y, shape.Y + art.Size.Y - visible.Height, slice[1], slice[3]);
        foreach (var (fromX, toX) in columns)
            foreach (var (fromY, toY) in rows)
                canvas.DrawImage(image, new SKRect(fromX.From * scale, fromY.From * scale, fromX.To * scale, fromY.To * scale),
                    new SKRect(toX.From, toY.From, toX.To, toY.To), new SKSamplingOptions(SKFilterMode.Linear));
    }

    // Both ends keep their size. Without ends all of it stretches.
    static ((float From, float To) Source, (float From, float To) Target)[] Cuts(float size, float newSize, float low, float high) =>
        low + high == 0
            ? [((0, size), (0, newSize))]
            : [((0, low), (0, low)), ((low, size - high), (low, newSize - high)), ((size - high, size), (newSize - high, newSize))];

    static void ClipSweep(SKCanvas canvas, Vector2 size, float share)
    {
        // The longer side as radius puts the arc beyond the corners, so only the straight edges
        // cut. From the top it runs clockwise: a share of 0.25 leaves the upper right quarter.
        var reach = MathF.Max(size.X, size.Y);
        using var wedge = new SKPathBuilder();
        wedge.MoveTo(size.X / 2, size.Y / 2);
        wedge.ArcTo(new SKRect(size.X / 2 - reach, size.Y / 2 - reach, size.X / 2 + reach, size.Y / 2 + reach), -90, 360 * share, false);
        wedge.Close();
        using var path = wedge.Detach();
        canvas.ClipPath(path, SKClipOperation.Intersect, true);
    }

    static SKColorFilter? Filter(Layer layer)
    {
        SKColorFilter? all = null;
        if (layer.Cook != "")
            Add(Cooking.Filter(layer.Cook));
        if (layer.Grey > 0)
            Add(Cooking.Filter($"{layer.Grey} #FFFFFF 1"));
        if (layer.Tint != "")
            Add(SKColorFilter.CreateBlendMode(SKColor.Parse(layer.Tint), SKBlendMode.Modulate));
        return all;

        // Each new filter takes the earlier ones' result, so the order above counts: cook, then
        // grey, then tint.
        void Add(SKColorFilter next) => all = all is null ? next : SKColorFilter.CreateCompose(next, all);
    }

    static SKImageFilter Shadow(string shadow)
    {
        // "0 4 6 #80000000" lays a half clear black shadow 4 units lower, blurred by 6 both ways.
        // Words stand exactly one space apart, for a second space would make an empty word.
        var words = shadow.Split(' ');
        return SKImageFilter.CreateDropShadow(float.Parse(words[0]), float.Parse(words[1]), float.Parse(words[2]), float.Parse(words[2]), SKColor.Parse(words[3]));
    }

    static Painted Trim(SKBitmap pixels, SKRect shape, SKRect ink, float scale, Vector2 pivot, Border border, bool keepAll)
    {
        var used = keepAll ? new SKRectI(0, 0, pixels.Width, pixels.Height) : UsedPart(pixels);
        var copy = new SKBitmap(new SKImageInfo(used.Width, used.Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using (var canvas = new SKCanvas(copy))
        using (var image = SKImage.FromBitmap(pixels))
            canvas.DrawImage(image, -used.Left, -used.Top, SKSamplingOptions.Default);
        // Pixels go back to units, counted from the shape's upper left corner. At scale 0.75 a
        // used left of 30 is 40 units; if the ink begins 10 left of the shape, the frame begins at
        // 30.
        var frame = new SKRect(used.Left / scale, used.Top / scale, used.Right / scale, used.Bottom / scale);
        frame.Offset(ink.Left - shape.Left, ink.Top - shape.Top);
        return new Painted(copy, frame, new Vector2(shape.Width, shape.Height), pivot, border);
    }

    /// <summary>
    /// Needs four bytes a pixel with alpha in the highest, as Rgba8888 has on little-endian
    /// machines. Right and bottom lie one past the last used pixel. A picture with none gives one
    /// pixel, so that Trim has something to copy.
    /// </summary>
    internal static unsafe SKRectI UsedPart(SKBitmap pixels, int leastAlpha = 2)
    {
        int left = pixels.Width, top = pixels.Height, right = 0, bottom = 0;
        for (var y = 0; y < pixels.Height; y++)
        {
            var row = (uint*)(pixels.GetPixels() + y * pixels.RowBytes);
            for (var x = 0; x < pixels.Width; x++)
            {
                if (row[x] >> 24 < leastAlpha)
                    continue;
                left = Math.Min(left, x);
                right = Math.Max(right, x + 1);
                top = Math.Min(top, y);
                bottom = y + 1;
            }
        }
        return right == 0 ? new SKRectI(0, 0, 1, 1) : new SKRectI(left, top, right, bottom);
    }

    // From the upper left corner of the file, in its own units.
    static Vector2 PivotOf(Layer layer, Art art)
    {
        var visible = art.Visible;
        switch (layer.Pivot.Split(' '))
        {
            case ["origin"]:
                return art.Origin;
            // Must come before the case of two words, which would try to read "foot" as a number.
            // "foot 4" lies 4 units above the lower edge.
            case ["foot", .. var lift]:
                return new Vector2(visible.MidX, visible.Bottom - (lift.Length > 0 ? float.Parse(lift[0]) : 0));
            case [var x, var y]:
                return new Vector2(visible.Left + visible.Width * float.Parse(x), visible.Bottom - visible.Height * float.Parse(y));
            case ["centre"]:
                return new Vector2(visible.MidX, visible.MidY);
            default:
                return art.Notes.Pivot ?? new Vector2(visible.MidX, visible.MidY);
        }
    }

    // As the engine counts: 0,0 is the lower left corner.
    static Vector2 PivotOf(Recipe recipe, SKRect shape) => recipe.Pivot.Split(' ') switch
    {
        [var x, var y] => new Vector2(float.Parse(x), float.Parse(y)),
        ["centre"] => new Vector2(0.5f),
        _ => new Vector2(-shape.Left / shape.Width, shape.Bottom / shape.Height),
    };

    static Border BorderOf(Recipe recipe, Placed[] placed)
    {
        if (recipe.Border is [var left, var top, var right, var bottom])
            return new Border(left, top, right, bottom);
        // Insets are taken over only from a single, unstretched layer whose notes have a slice;
        // several layers have no common one.
        if (placed is not [{ Layer.Stretch: var stretch, Art: { Notes.Slice: { } slice } art, Scale: var scale }] || stretch != default)
            return default;
        var visible = art.Visible;
        return new Border(
            Inner(slice[0], visible.Left), Inner(slice[1], visible.Top),
            Inner(slice[2], art.Size.X - visible.Right), Inner(slice[3], art.Size.Y - visible.Bottom));

        // A slice counts from the canvas, a border from the visible edge: inset 30 with 10 clear
        // at scale 0.5 gives 10. An inset of 0 stays 0 instead of turning negative.
        float Inner(float inset, float pad) => inset == 0 ? 0 : (inset - pad) * scale;
    }

    static SKRect Union(IEnumerable<SKRect> rects) => rects.Aggregate(SKRect.Union);

    static SKRect Grown(SKRect rect, float by) => new(rect.Left - by, rect.Top - by, rect.Right + by, rect.Bottom + by);
}
