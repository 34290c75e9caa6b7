/*
 * Passes drag and click events on to delegates that the panel sets. An event without a delegate is
 * dropped, so the panel sets only those it needs.
 */
namespace Tobrellan.Game;

/// <summary>Hands swipes and clicks on its area to the panel.</summary>
public class GeneralMap80CityVipHelpDrag : Component, IDrag, IClick
{
    public Action<PointerData>? onBeginDrag, onDrag, onEndDrag, onPointerClick;

    public void OnDragBegin(PointerData pointer) => onBeginDrag?.Invoke(pointer);
    public void OnDrag(PointerData pointer) => onDrag?.Invoke(pointer);
    public void OnDragEnd(PointerData pointer) => onEndDrag?.Invoke(pointer);
    public void OnClick(PointerData pointer) => onPointerClick?.Invoke(pointer);
}
