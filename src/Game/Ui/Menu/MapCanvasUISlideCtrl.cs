namespace Tobrellan.Game;

/// <summary>Watches a standing list at the map's side: an arrow hints at more below, and the map keeps still while it is dragged.</summary>
public class MapCanvasUISlideCtrl : Component, IDrag
{
    const float ArrowFrom = 0.3f;
    const string LockKey = "Slide";

    public ScrollBox SR = null!;
    public SceneObject? contentTrans;
    public Image? ArrowImg;
    public int LimitNum = 5;
    public int activeNum;

    SceneObject Content => contentTrans.Live() ?? SR.Content.Object;

    public override void OnCreate()
    {
        SR.Moved.Add(CheckScrollRect);
        After(0.1, Refresh);
    }

    public void CheckContentChildActiveNum()
    {
        activeNum = 0;
        for (var i = 0; i < Content.Count; i++)
            activeNum += Content[i].Shown ? 1 : 0;
    }

    /// <summary>The position is 1 at the top.</summary>
    public void CheckScrollRect(Vector2 position)
    {
        if (ArrowImg.Live() is { } arrow)
            arrow.Object.Shown = position.Y > ArrowFrom && activeNum > LimitNum;
    }

    /// <summary>Brings a place of the content to the middle.</summary>
    public void Position(float position)
    {
        Layout.Now(Content);
        var (window, whole) = (Content.Parent?.Box?.Height ?? 0, Content.Box!.Height);
        SR.Position = SR.Position with { Y = whole > window ? Math.Clamp((position - 0.5f * window) / (whole - window), 0, 1) : 1 };
    }

    public void OnDragBegin(PointerData pointer)
    {
        TouchEventsManager.SetMoveable(TouchEventsType.Slide, LockKey, false);
        CheckContentChildActiveNum();
    }

    public void OnDrag(PointerData pointer) => CheckScrollRect(SR.Position);

    public void OnDragEnd(PointerData pointer)
    {
        TouchEventsManager.SetMoveable(TouchEventsType.Slide, LockKey, true);
        Refresh();
    }

    void Refresh()
    {
        CheckContentChildActiveNum();
        CheckScrollRect(SR.Position);
    }
}
