namespace Tobrellan.Game;

/// <summary>
/// Shrinks something while a control is pressed and lets it spring back. On maps the ground stays where it is meanwhile.
/// </summary>
public abstract class PressScale : Component, IPress
{
    const string LockKey = "BtnAni";

    public List<string> activateSceneName = ["Home", "City", "ActivityMap"];

    protected virtual float Shrunk => 0.9f;
    protected virtual float Swollen => 1.1f;

    /// <summary>The control that is pressed; looked for at the first press.</summary>
    protected abstract Control? Watched { get; }

    bool isHeld;

    public virtual void OnPress(PointerData pointer)
    {
        Find();
        if (!IsUsable)
            return;
        isHeld = true;
        ForEachTarget(Shrunk, static (target, scale) => target.ScaleTo(scale, 0.3));
        if (CheckActive())
            TouchEventsManager.SetMoveable(TouchEventsType.OpenPanel, LockKey, false);
    }

    public virtual void OnRelease(PointerData pointer)
    {
        isHeld = false;
        TouchEventsManager.SetMoveable(TouchEventsType.OpenPanel, LockKey, true);
        if (IsUsable)
            ForEachTarget(Swollen, static (target, scale) => target.ScaleTo(scale, 0.3).OnDone(() => target.ScaleTo(1, 0.1)));
    }

    // Hidden under the finger, it would come back small.
    public override void OnHide()
    {
        if (!isHeld)
            return;
        isHeld = false;
        TouchEventsManager.SetMoveable(TouchEventsType.OpenPanel, LockKey, true);
        ForEachTarget(1, static (target, scale) =>
        {
            Tweens.Kill(target);
            target.LocalScale = new Vector3(scale);
        });
    }

    /// <summary>A press holds the ground of this scene.</summary>
    public bool CheckActive() => activateSceneName.Exists(Scenes.Active.Name.Contains);

    protected abstract void Find();

    protected virtual void ForEachTarget(float scale, Action<SceneObject, float> act) => act(Object, scale);

    bool IsUsable => Watched.Live() is { Enabled: true, Usable: true };
}
