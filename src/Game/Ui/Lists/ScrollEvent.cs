namespace Tobrellan.Game;

/// <summary>A scroll box that tells of drags.</summary>
public class ScrollEvent : ScrollBox
{
    public Action? actOnBeginDrag, actOnDrag, actOnEndDrag;

    /// <summary>The wheel turns on although the list stands at its first row: the mouse's way to pull.</summary>
    public Action? actOnWheelPastStart;

    public override void OnDragBegin(PointerData pointer)
    {
        base.OnDragBegin(pointer);
        actOnBeginDrag?.Invoke();
    }

    public override void OnDrag(PointerData pointer)
    {
        base.OnDrag(pointer);
        actOnDrag?.Invoke();
    }

    public override void OnDragEnd(PointerData pointer)
    {
        base.OnDragEnd(pointer);
        actOnEndDrag?.Invoke();
    }

    public override void OnWheel(float notches)
    {
        var isAtStart = notches > 0 && !Dragging && Content.Offset.Y <= 0;
        base.OnWheel(notches);
        if (isAtStart)
            actOnWheelPastStart?.Invoke();
    }
}
