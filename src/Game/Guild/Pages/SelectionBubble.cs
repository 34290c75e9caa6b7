/*
 * Opens and shuts a small bubble with a scale and a fade. Open remembers the control that was
 * selected, and OnFrame shuts the bubble once the selection differs. Hiding the component skips
 * the animation.
 */
namespace Tobrellan.Game.GuildSystem;

/// <summary>A bubble that a control opens, and that goes as soon as another one is pressed.</summary>
public sealed class SelectionBubble : Component
{
    SceneObject? opener;

    public Fader? Fader;

    public bool IsOpen { get; private set; }

    /// <summary>Opens it, or closes it when it is open already.</summary>
    public void Toggle()
    {
        if (IsOpen)
            Shut();
        else
            Open();
    }

    public void Open()
    {
        if (Fader.Live() is not { } bubble)
            return;
        (IsOpen, opener) = (true, UiInput.Selected);
        // A closing that is still running would fight with the opening, so it is stopped before
        // the start values are set.
        Stop(bubble);
        bubble.Alpha = 0;
        bubble.Object.LocalScale = new Vector3(0, 0, 1);
        bubble.Object.Shown = true;
        Layout.Now(bubble.Object);
        bubble.ScaleTo(1, 0.2);
        bubble.FadeTo(1, 0.15);
    }

    public void Shut()
    {
        // Cleared before the fader is checked, so OnFrame does not call Shut again even when the
        // fader is gone.
        IsOpen = false;
        if (Fader.Live() is not { } bubble)
            return;
        Stop(bubble);
        bubble.FadeTo(0, 0.1).Delay(0.05);
        // The object is hidden only when it has shrunk, or the closing would not be seen.
        bubble.ScaleTo(new Vector3(0, 0, 1), 0.15).OnDone(() => bubble.Object.Shown = false);
    }

    public override void OnFrame()
    {
        if (IsOpen && UiInput.Selected != opener)
            Shut();
    }

    public override void OnHide()
    {
        IsOpen = false;
        if (Fader.Live() is { } bubble)
            bubble.Object.Shown = false;
    }

    static void Stop(Fader bubble)
    {
        Tweens.Kill(bubble);
        Tweens.Kill(bubble.Object);
    }
}
