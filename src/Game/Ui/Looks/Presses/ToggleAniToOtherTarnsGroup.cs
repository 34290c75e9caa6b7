/*
 * Sends the toggle's scaling to a list of objects, with the sizes that ToggleAni settles.
 */
namespace Tobrellan.Game;

/// <summary>Shrinks several objects while the toggle is pressed.</summary>
public class ToggleAniToOtherTarnsGroup : ToggleAni
{
    public List<SceneObject>? TargetTransformGroup;

    protected override void ForEachTarget(float scale, Action<SceneObject, float> act)
    {
        // Without any entry in the list the toggle's own object is scaled.
        if (TargetTransformGroup is { Count: > 0 } targets)
            targets.ForEach(target => act(target, scale));
        else
            act(Object, scale);
    }
}
