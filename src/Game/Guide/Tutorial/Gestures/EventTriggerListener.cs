namespace Tobrellan.Game;

/// <summary>Tells of clicks on its object, beside the control that acts on them.</summary>
public class EventTriggerListener : Component, IClick
{
    public delegate void UIDelegate(SceneObject go);

    public event UIDelegate? onPointerClick;

    public static EventTriggerListener? GetListener(SceneObject go, bool isForeAdds) =>
        go.Get<EventTriggerListener>() ?? (isForeAdds ? go.Add<EventTriggerListener>() : null);

    public void OnClick(PointerData pointer) => onPointerClick?.Invoke(Object);
}
