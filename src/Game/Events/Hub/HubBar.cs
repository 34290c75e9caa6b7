namespace Tobrellan.Game;

/// <summary>A rail at the map's side that is as long as its buttons. What does not fit is scrolled to.</summary>
public sealed class HubBar : Component
{
    const float Pitch = 204;
    const float Ends = 44;
    const float ArrowRoom = 30;

    public SceneObject Rail = null!;
    public SceneObject Viewport = null!;
    public MapCanvasUISlideCtrl Slide = null!;
    public SceneObject BackArrow = null!;

    int shown = -1;

    ScrollBox Scroll => Slide.SR;
    int Hidden => Math.Max(0, shown - Slide.LimitNum);

    public override void OnLateFrame()
    {
        Slide.CheckContentChildActiveNum();
        if (Slide.activeNum != shown)
            FitTo(Slide.activeNum);
        BackArrow.Shown = (1 - Scroll.Position.Y) * Hidden > 0.5f;   // a lesson may have scrolled on
    }

    /// <summary>Brings a button to the middle.</summary>
    public void ScrollTo(SceneObject button)
    {
        OnLateFrame();
        var content = Scroll.Content;
        Layout.Now(content.Object);
        Slide.Position(button.LocalPosition.Y - content.Low.Y);
    }

    /// <summary>The arrow: a mouse without a wheel gets there too.</summary>
    public void ScrollOn() => ScrollBy(-1);

    public void ScrollBack() => ScrollBy(1);

    void ScrollBy(int pages)
    {
        var goal = Math.Clamp(Scroll.Position.Y + pages * (Slide.LimitNum - 1f) / Math.Max(1, Hidden), 0, 1);
        Tweens.Kill(Scroll);
        Tweens.To(Scroll, box => box.Position.Y, (box, y) => box.Position = box.Position with { Y = y }, goal, 0.4).Ease(Ease.OutQuad);
    }

    public bool IsInView(SceneObject button) => Viewport.Box!.Holds(new Vector2(0, Viewport.FromWorldPoint(button.Position).Y));

    void FitTo(int count)
    {
        shown = count;
        var scrolls = count > Slide.LimitNum;
        var window = Math.Min(count, Slide.LimitNum) * Pitch;
        Rail.Shown = count > 0;
        Viewport.Get<Image>()!.TakesTaps = count > 0;
        Viewport.Box!.Height = window;
        Rail.Box!.Height = (window + Ends + (scrolls ? ArrowRoom : 0)) / Rail.LocalScale.Y;
        Scroll.Vertical = scrolls;
        if (!scrolls)
            Scroll.Position = Scroll.Position with { Y = 1 };
        Layout.Now(Object);
        Slide.CheckScrollRect(Scroll.Position);
    }
}
