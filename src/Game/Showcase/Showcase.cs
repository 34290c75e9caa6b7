/*
 * Opens its panel with a bounce on the first frame, sends the guest walking to x 2.6 and starts
 * the pan's tilting and the prawns' hopping. The close button shrinks and hides the panel, then a
 * timer shows it and runs the same opening again.
 */
namespace Tobrellan.Game;

/// <summary>Plays the engine's showcase: a guest walks in, prawns hop in the pan, the panel bounces in and out.</summary>
public sealed class Showcase : Component
{
    public Rig Newcomer = null!;
    public SceneObject Pan = null!;
    public SceneObject Ribbon = null!;
    public Button CloseBtn = null!;

    public override void OnCreate() => CloseBtn.Click.Add(Close);

    public override void OnFirstFrame()
    {
        Open();
        WalkIn();
        Pan.TurnTo(4f, 0.5).Ease(Ease.InOutSine).Loops(0, backAndForth: true);
        Pan.Child("Prawns")?.MoveLocalTo(new(0, 0.06f, 0), 0.12).Ease(Ease.OutQuad).Loops(0, backAndForth: true);
    }

    void Open()
    {
        Object.LocalScale = new(0.7f, 0.7f, 1);
        Tweens.Steps(Object, null, (1.04f, 0.2f), (1f, 0.1f));
        Ribbon.LocalScale = new(0.2f, 1, 1);
        Ribbon.ScaleTo(System.Numerics.Vector3.One, 0.25).Delay(0.08).Ease(Ease.OutBack);
    }

    void Close()
    {
        Tweens.Steps(Object, () => Object.Shown = false, (1.04f, 0.08f), (0.7f, 0.12f));
        // The shrink hides the panel after 0.08 + 0.12 = 0.2 s, so it stays out of sight for about
        // 1.3 s before this runs.
        After(1.5, () =>
        {
            Object.Shown = true;
            Open();
        });
    }

    void WalkIn()
    {
        var guest = Newcomer.Object;
        guest.MoveLocalTo(guest.LocalPosition with { X = 2.6f }, 3).Ease(Ease.Linear).OnDone(() => Newcomer.Play("wave", 3, () => Newcomer.Play("idle")));
    }
}
