namespace Tobrellan.Game;

/// <summary>Keeps the street still while the player drags or presses something that lies above it.</summary>
public class ActivityMapUIDrag : Component, IPress
{
    const string Key = "Slide";

    public void OnPress(PointerData pointer) => TouchEventsManager.SetMoveable(TouchEventsType.Slide, Key, false);

    public void OnRelease(PointerData pointer) => TouchEventsManager.SetMoveable(TouchEventsType.Slide, Key, true);
}
