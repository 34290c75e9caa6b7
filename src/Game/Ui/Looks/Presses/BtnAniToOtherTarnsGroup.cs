/*
 * Sends the scaling of PressScale to a whole list of objects, while one button decides whether a
 * press counts.
 */
namespace Tobrellan.Game;

/// <summary>Shrinks several objects while the button is pressed.</summary>
public class BtnAniToOtherTarnsGroup : PressScale
{
    public Button? btn;
    public List<SceneObject>? TargetTransformGroup;

    protected override Control? Watched => btn;

    protected override void Find() => btn = btn.Live() ?? Get<Button>();

    protected override void ForEachTarget(float scale, Action<SceneObject, float> act)
    {
        // A missing or empty list falls back to the button's own object, so that a press still
        // shows.
        if (TargetTransformGroup is { Count: > 0 } targets)
            targets.ForEach(target => act(target, scale));
        else
            act(Object, scale);
    }
}
