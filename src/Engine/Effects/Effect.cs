/*
 * Turns named values, a sprite and a box into an SKPaint whose shader draws the picture with the
 * effect. For ties the effect to one visual first, since paint, scroll and sprite are state of
 * that one wearer. Wear is then called for drawing: it takes over the tint, moves the scroll on
 * and calls Build only if something the shader depends on has changed. Build hands the values to
 * the kind's program by name, and Edges works out how the page maps to the box. The paint stays
 * the effect's own and is reused by the next Wear.
 */
using SkiaSharp;

namespace Tobrellan.Engine;

/// <summary>An effect as one picture wears it, with its own values.</summary>
public sealed class Effect
{
    readonly EffectKind? kind;
    readonly Dictionary<string, EffectValue> values = [];
    readonly SKPaint paint = new();
    SKPaint? basis;             // whose tint the paint has taken
    Sprite? sprite;
    SKRect box;
    bool sliced;
    bool isOld = true;
    SKPoint scroll;
    /// <summary>
    /// Below zero until the first Scroll, so that the first step counts as no time passed.
    /// </summary>
    double seen = -1;
    Visual? wearer;

    internal Effect(string name, EffectKind? kind)
    {
        Name = name;
        this.kind = kind;
        foreach (var (key, first) in kind?.Values ?? [])
            values[key] = first;
    }

    public string Name { get; }

    /// <summary>A number, colour, place or picture by its name. Those that the effect does not know are kept and change nothing.</summary>
    public EffectValue this[string name]
    {
        get => values.GetValueOrDefault(name);
        set
        {
            // Setting the same value again costs no new shader. A name not yet held is stored even
            // when its value is the default.
            if (values.TryGetValue(name, out var last) && last == value)
                return;
            values[name] = value;
            isOld = true;
        }
    }

    /// <summary>Another one of the same kind with the same values.</summary>
    public Effect Copy()
    {
        // The wearer and the scroll are not taken along: the copy is free for another picture and
        // starts its movement at zero.
        var copy = new Effect(Name, kind);
        foreach (var (name, value) in values)
            copy.values[name] = value;
        return copy;
    }

    internal Effect For(Visual picture)
    {
        // The recursion ends after one step, because a fresh copy has no wearer yet.
        if (wearer is not null && !ReferenceEquals(wearer, picture))
            return Copy().For(picture);
        wearer = picture;
        return this;
    }

    /// <summary>What to draw a picture with that fills the box; the canvas stands in the box's own units.</summary>
    internal SKPaint Wear(Sprite? picture, in SKRect whole, bool borders, SKPaint tinted)
    {
        // Compared by reference: colour and filter are read again only when a different paint
        // object comes in.
        if (!ReferenceEquals(basis, tinted))
        {
            basis = tinted;
            paint.Color = tinted.Color;
            paint.ColorFilter = tinted.ColorFilter;
        }
        if (kind is { Scrolls: true })
            Scroll();
        if (isOld || !ReferenceEquals(sprite, picture) || box != whole || sliced != borders)
        {
            (sprite, box, sliced, isOld) = (picture, whole, borders, false);
            // The old shader is released only after the paint holds the new one.
            var last = paint.Shader;
            paint.Shader = Build();
            last?.Dispose();
        }
        return paint;
    }

    /// <summary>So far, in own units, it draws past the picture's edges.</summary>
    internal float Margin(float pixel) =>
        kind is { Margin: > 0 } ? kind.Margin * MathF.Max(values.GetValueOrDefault("_LineWidth"), 0) * pixel + pixel : 0;

    // Speeds may change at any time, so the way is summed up, not worked out from the clock.
    void Scroll()
    {
        var passed = seen < 0 ? 0 : (float)(Clock.Now - seen);
        seen = Clock.Now;
        float across = this["_Speed"], up = this["_BoxFlowSpeed"];
        if (passed <= 0 || (across == 0 && up == 0))
            return;
        // Only the fraction is kept, as the scrolling programs repeat after 1. From 0.9, a speed
        // of 0.5 over 0.4 s gives 1.1, which becomes 0.1; a negative speed leaves a negative
        // fraction.
        scroll = new SKPoint((scroll.X + across * passed) % 1, (scroll.Y + up * passed) % 1);
        isOld = true;
    }

    SKShader Build()
    {
        // Without a kind, as for an unknown name, the picture is drawn plainly from its page, or
        // white if there is no sprite.
        if (kind is null)
            return sprite?.Page.Image.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, Paints.Smooth, Fit()) ?? SKShader.CreateColor(SKColors.White);
        var program = kind.Program;
        var uniforms = new SKRuntimeEffectUniforms(program);
        var children = new SKRuntimeEffectChildren(program);
        var place = sprite?.PlaceOn(box) ?? box;
        var source = sprite?.Source ?? new SKRect(0, 0, 1, 1);
        var edges = sliced && sprite is not null ? Edges.Of(sprite, box) : new Edges(source, place);

        void Tell(string name, params float[] numbers)
        {
            // Names the program does not declare are skipped. A single number goes in as a float,
            // several as an array.
            if (program.Uniforms.Contains(name))
                uniforms[name] = numbers.Length == 1 ? numbers[0] : numbers;
        }

        Tell("box", box.Left, box.Top, box.Width, box.Height);
        Tell("fromX", edges.FromX);
        Tell("fromY", edges.FromY);
        Tell("toX", edges.ToX);
        Tell("toY", edges.ToY);
        // Box units per sprite pixel: a sprite 100 wide in a box of 200 gives 2, and no sprite
        // gives 1.
        Tell("pixel", box.Width / (sprite?.Size.X ?? box.Width));
        Tell("scroll", scroll.X, scroll.Y);
        var second = values.GetValueOrDefault("_SecondTex").Sprite;
        var other = second?.Source ?? new SKRect(0, 0, 1, 1);
        Tell("secondSource", other.Left, other.Top, other.Width, other.Height);
        // Goes through the kind's names, not the stored ones, so extra values never reach the
        // program. The constructor has stored each of these names, so the lookup finds them.
        foreach (var (name, _) in kind.Values)
        {
            var numbers = values[name].Numbers;
            Tell(name, numbers.X, numbers.Y, numbers.Z, numbers.W);
        }
        children["page"] = PageOf(sprite);
        children["secondPage"] = PageOf(second);
        return program.ToShader(uniforms, children);
    }

    /// <summary>
    /// Has no matrix, unlike Fit, because the programs work out page coordinates themselves.
    /// </summary>
    static SKShader PageOf(Sprite? picture) =>
        picture?.Page.Image.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, Paints.Smooth) ?? SKShader.CreateColor(SKColors.White);

    SKMatrix Fit()
    {
        var place = sprite!.PlaceOn(box);
        var source = sprite.Source;
        // Works from the last matrix to the first: the source's corner moves to zero, is scaled to
        // the place's size and then moved there.
        return SKMatrix.CreateTranslation(place.Left, place.Top)
            .PreConcat(SKMatrix.CreateScale(place.Width / source.Width, place.Height / source.Height))
            .PreConcat(SKMatrix.CreateTranslation(-source.Left, -source.Top));
    }

    /// <summary>Where the outer edges and the borders of a picture lie on its page and in its box.</summary>
    readonly record struct Edges(float[] FromX, float[] FromY, float[] ToX, float[] ToY)
    {
        /// <summary>
        /// Without borders the inner edges fall on the outer ones, so the middle span covers the
        /// whole picture.
        /// </summary>
        public Edges(in SKRect source, in SKRect place) : this(
            [source.Left, source.Left, source.Right, source.Right], [source.Top, source.Top, source.Bottom, source.Bottom],
            [place.Left, place.Left, place.Right, place.Right], [place.Top, place.Top, place.Bottom, place.Bottom])
        { }

        public static Edges Of(Sprite sprite, in SKRect box)
        {
            var border = sprite.Border;
            var (frame, source) = (sprite.Frame, sprite.Source);
            // Page pixels per sprite pixel. With a source 45 wide for a frame 90 wide this is 0.5;
            // a left border of 20 with 5 trimmed off then ends (20 - 5) * 0.5 = 7.5 into the
            // source.
            float across = source.Width / frame.Width, down = source.Height / frame.Height;
            var toX = Sliced(box.Left, box.Right, border.Left, border.Right);
            var toY = Sliced(box.Top, box.Bottom, border.Top, border.Bottom);
            // Trimmed edges belong to the border.
            toX[0] += frame.Left;
            toX[3] -= sprite.Size.X - frame.Right;
            toY[0] += frame.Top;
            toY[3] -= sprite.Size.Y - frame.Bottom;
            return new Edges(
                [source.Left, source.Left + (border.Left - frame.Left) * across, source.Right - (border.Right - sprite.Size.X + frame.Right) * across, source.Right],
                [source.Top, source.Top + (border.Top - frame.Top) * down, source.Bottom - (border.Bottom - sprite.Size.Y + frame.Bottom) * down, source.Bottom],
                toX, toY);
        }

        static float[] Sliced(float low, float high, float before, float behind)
        {
            // Borders too big for the box shrink together: 20 and 40 in a box from 0 to 30 give
            // 0.5, so the edges are 0, 10, 10, 30. The 0.001 avoids a division by zero when there
            // are no borders.
            var shrink = MathF.Min(1, (high - low) / MathF.Max(before + behind, 0.001f));
            return [low, low + before * shrink, high - behind * shrink, high];
        }
    }
}
