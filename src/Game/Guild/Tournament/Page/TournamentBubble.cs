/*
 * Opens and shuts a small popup with tweens, while a routine looks for the next tap. The field
 * watch tells the state: Toggle opens when it is null and shuts otherwise. Hide skips the
 * animation.
 */
namespace Tobrellan.Game.GuildTournamentSystem;

/// <summary>Pops up beside what was tapped, and goes with the next tap anywhere.</summary>
public sealed class TournamentBubble : Component
{
    // From the template
    public Label? Words;
    public float ShutAlpha = 0.1f, ShutScale = 0.15f;   // seconds

    Routine? watch;

    public void Write(string text)
    {
        if (Words is not null)
            Words.Text = text;
    }

    public void Hide()
    {
        Stop(watch);
        watch = null;
        Tweens.Kill(Object);
        Object.Shown = false;
    }

    public void Toggle()
    {
        VoiceManager.PlayTouch(true);
        if (watch is null)
        {
            Object.Shown = true;
            watch = Run(Watch());
        }
        else
        {
            Stop(watch);
            Shut();
        }
    }

    /// <summary>
    /// Without this, a bubble hidden from outside would still count as open, and the next Toggle
    /// would shut it.
    /// </summary>
    public override void OnHide() => watch = null;

    IEnumerator<Wait> Watch()
    {
        var selected = UiInput.Selected;
        Tweens.Kill(Object);
        Object.LocalScale = new Vector3(0, 0, 1);
        Layout.Now(Object);
        Object.ScaleTo(Vector3.One, 0.2);
        Get<Fader>()!.Alpha = 0;
        Get<Fader>()!.FadeTo(1, 0.15);
        // Ends as soon as the selection differs from the one at the start.
        while (ReferenceEquals(UiInput.Selected, selected))
            yield return Wait.Frame;
        Shut();
    }

    void Shut()
    {
        // Cleared before the fade, so a Toggle during it opens the bubble again.
        watch = null;
        Tweens.Kill(Object);
        Get<Fader>()!.FadeTo(0, ShutAlpha).Delay(0.05);
        Object.ScaleTo(new Vector3(0, 0, 1), ShutScale).OnDone(() => Object.Shown = false);
    }
}
