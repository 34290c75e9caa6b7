namespace Tobrellan.Game;

/// <summary>A scroll box that tells of drags.</summary>
public class ScrollEvent : ScrollBox
{
    public Action? actOnBeginDrag, actOnDrag, actOnEndDrag;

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
}
