/*
 * Sends the scaling of PressScale to TargetTransform, or to its own object if that is missing; the
 * button only decides whether a press counts.
 */
namespace Tobrellan.Game;

/// <summary>Shrinks another object while the button is pressed.</summary>
public class BtnAniToOtherTarns : PressScale
{
    public Button? btn;
    public SceneObject? TargetTransform;

    protected override Control? Watched => btn;

    protected override void Find() => btn = btn.Live() ?? Get<Button>();

    protected override void ForEachTarget(float scale, Action<SceneObject, float> act) => act(TargetTransform.Live() ?? Object, scale);
}
