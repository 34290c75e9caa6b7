namespace Tobrellan.Game;

/// <summary>The sky and the ball take the pointer for the globe.</summary>
public sealed class GlobeInput : Component, IPress, IDrag
{
    public TheEarthCtrl Earth = null!;

    public void OnPress(PointerData pointer) => Earth.OnPointerDown();
    public void OnRelease(PointerData pointer) { }
    public void OnDragBegin(PointerData pointer) => Earth.OnPointerDown();
    public void OnDrag(PointerData pointer) => Earth.OnDrag();
    public void OnDragEnd(PointerData pointer) { }
}
