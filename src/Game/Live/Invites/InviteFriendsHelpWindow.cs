/*
 * Plays the help page: Open scales the steps up from nothing in list order and then sets Light
 * turning, while Close kills both animations and puts scale and angle back.
 */
namespace Tobrellan.Game.DremloCooking.Activity.InviteFriends;

/// <summary>Share, wait, collect: three steps that appear one after another.</summary>
public class InviteFriendsHelpWindow : Component
{
    // From the template
    public List<SceneObject> Steps = [];   // with the arrows between them
    public SceneObject Light = null!;
    public Button HelpCloseButton = null!;

    Line? sequence;

    public void SetCloseAction(Action action) => HelpCloseButton.Click.Add(action);

    public void Open()
    {
        // Resets first, so that opening again starts from zero scale and not on top of a running
        // sequence.
        Close();
        sequence = Tweens.Line(Object);
        foreach (var step in Steps)
            sequence.Then(step.ScaleTo(1, 0.3).Ease(Ease.OutBack));
        sequence.OnDone(() => Light.TurnBy(-360, 8).Ease(Ease.Linear).Loops(0));
    }

    public void Close()
    {
        sequence?.Kill();
        sequence = null;
        Tweens.Kill(Light);
        Light.LocalAngles = Vector3.Zero;
        foreach (var step in Steps)
            step.LocalScale = Vector3.Zero;
    }
}
