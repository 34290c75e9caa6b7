namespace Tobrellan.Game;

/// <summary>The long fire under the skewers. Lids cover what has no skewer yet.</summary>
public class BeachBarbecueStoveManager : MovingPart
{
    // From the scene
    public SceneObject gaizi_1 = null!;
    public SceneObject gaizi_2 = null!;

    public override void OnFirstFrame() => Motion?.Tells = static () => MachineMotion.Stage.Working;

    public void Cover(bool second, bool third) => (gaizi_1.Shown, gaizi_2.Shown) = (second, third);
}
