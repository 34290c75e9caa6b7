using SkiaSharp;

namespace Tobrellan.Engine;

/// <summary>The canvas being drawn on, and what it is set to. Changes it only when something must.</summary>
sealed partial class Pen(Sight sight)
{
    readonly Stack<DrawGroup> cuts = [];
    SKMatrix whole;
    SKMatrix view;
    SKRect seen;                // in the picture's space
    float scale;                // device pixels in one unit of the picture
    bool isUpright;             // no camera is turned
    bool atView;
    DrawGroup? clipped;
    int saved;
    int level;                  // saves that belong to the camera and its clips

    public SKCanvas Canvas { get; private set; } = null!;

    public void Begin(SKCanvas canvas, in SKMatrix matrix)
    {
        Canvas = canvas;
        whole = matrix;
        clipped = null;
        Sight.Begin(whole.MapRect(SKRect.Create(Screen.Width, Screen.Height)));
        saved = canvas.Save();
    }

    public void End()
    {
        Cut(null);
        Canvas.RestoreToCount(saved);
        Canvas = null!;
    }

    /// <summary>Somebody else has changed the canvas's space.</summary>
    public void Forget() => atView = false;

    /// <summary>Goes on with another camera.</summary>
    public void Look(Camera camera)
    {
        Cut(null);
        Canvas.RestoreToCount(saved);
        saved = Canvas.Save();
        Canvas.SetMatrix(in whole);
        if (camera.View != Area.Whole)
            Canvas.ClipRect(camera.Frame);
        Measure(camera, whole);
        atView = false;
        level = Canvas.SaveCount;
    }

    /// <summary>Takes the camera's view and leaves the canvas alone.</summary>
    public void Measure(Camera camera, in SKMatrix window)
    {
        view = window.PreConcat(camera.Look());
        scale = Flat.Growth(view);
        isUpright = Flat.IsStraight(view);
        seen = view.TryInvert(out var back) ? back.MapRect(window.MapRect(camera.Frame)) : SKRect.Empty;
    }

    /// <summary>A picture broke off in the middle.</summary>
    public void Recover()
    {
        Canvas.RestoreToCount(level);
        atView = false;
    }

    /// <summary>Cuts what follows by the group's clips.</summary>
    public void Cut(DrawGroup? group)
    {
        if (ReferenceEquals(group, clipped))
            return;
        while (cuts.Count > 0 && !IsWithin(group, cuts.Peek()))
            cuts.Pop().Clip!.End(this);
        CutDownTo(group);
        clipped = group;
        atView = false;
        level = Canvas.SaveCount;
    }

    /// <summary>Whether any of it lies in the view.</summary>
    public bool Sees(in SKRect place) =>
        place.Left < seen.Right && place.Right > seen.Left && place.Top < seen.Bottom && place.Bottom > seen.Top;

    /// <summary>The canvas takes the picture's space: 100 a world unit, y down.</summary>
    public void UseView()
    {
        if (atView)
            return;
        Canvas.SetMatrix(in view);
        atView = true;
    }

    /// <summary>The canvas takes the space of one object.</summary>
    public void Use(in SKMatrix flat)
    {
        Canvas.SetMatrix(view.PreConcat(flat));
        atView = false;
    }

    /// <summary>A whole sprite in a rectangle of the present space; growth is how large a pixel of its page becomes in the picture's space.</summary>
    public void Draw(Sprite sprite, in SKRect place, float growth, SKPaint paint) => Draw(sprite, sprite.Source, place, growth, paint);

    /// <summary>A piece of the sprite's page.</summary>
    public void Draw(Sprite sprite, in SKRect source, in SKRect place, float growth, SKPaint paint)
    {
        var image = Page(sprite.Page, growth, out var part);
        if (part == 1)
            Canvas.DrawImage(image, source, place, Paints.Smooth, paint);
        else
            Canvas.DrawImage(image, Flat.Shrink(source, part), place, Paints.Smooth, paint);
    }

    public void DrawLighter(Visual visual, float alpha)
    {
        var place = visual.Matrix.MapRect(visual.Bounds);
        if (place.IsEmpty)
        {
            visual.Paint(this, alpha);
            return;
        }

        // Shadows and moving limbs reach beyond the bounds.
        place.Inflate(40 + place.Width / 4, 40 + place.Height / 4);
        UseView();
        var before = Canvas.SaveLayer(place, Paints.Lighter);
        visual.Paint(this, alpha);
        Canvas.RestoreToCount(before);
        atView = false;
    }

    /// <summary>The pixels for those who draw many at once: a smaller page when they are much shrunk.</summary>
    public SKImage Pixels(Sprite sprite, float growth, out SKRect source)
    {
        var image = Page(sprite.Page, growth, out var part);
        source = Flat.Shrink(sprite.Source, part);
        return image;
    }

    SKImage Page(SpritePage page, float growth, out float part)
    {
        var shrink = growth * scale;
        part = 1;
        if (shrink >= 0.5f)
            return page.Image;
        var times = 1;
        for (; shrink < 0.25f && times < 6; times++)
            shrink *= 2;
        part = 1f / (1 << times);
        return page.Half(times);
    }

    static bool IsWithin(DrawGroup? group, DrawGroup cut)
    {
        for (; group is not null; group = group.Above?.Clipped)
        {
            if (ReferenceEquals(group, cut))
                return true;
        }
        return false;
    }

    void CutDownTo(DrawGroup? group)
    {
        if (group is null || (cuts.Count > 0 && ReferenceEquals(cuts.Peek(), group)))
            return;
        CutDownTo(group.Above?.Clipped);
        Use(Flat.Of(group.Clip!.Object));
        group.Clip.Begin(this);
        cuts.Push(group);
    }
}
