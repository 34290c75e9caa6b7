/*
 * Passes drags to the nearest ScrollBox above it, which it looks for once, on creation, by
 * climbing the parents. Without one, drags do nothing.
 */
namespace Tobrellan.Game;

/// <summary>A field in a list: a drag on it moves the list.</summary>
public class ScrollViewInputField : InputField
{
    public ScrollBox? IScrollRect;

    public override void OnCreate()
    {
        base.OnCreate();
        for (var above = Object.Parent; above is not null && IScrollRect is null; above = above.Parent)
            IScrollRect = above.Get<ScrollBox>();
    }

    /// <summary>
    /// The base method is not called, so the field itself does not act on the drag.
    /// </summary>
    public override void OnDragBegin(PointerData pointer) => IScrollRect?.OnDragBegin(pointer);

    public override void OnDrag(PointerData pointer) => IScrollRect?.OnDrag(pointer);

    public override void OnDragEnd(PointerData pointer) => IScrollRect?.OnDragEnd(pointer);
}
