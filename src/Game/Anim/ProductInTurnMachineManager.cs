namespace Tobrellan.Game;

/// <summary>Fills several cups in turn.</summary>
[Pending]
public partial class ProductInTurnMachineManager : Component
{
    public bool isWorking;
    public void PlayPourWaterInTurnAni(List<SceneObject?> cups) { }
    public void PlayPourWaterInTurnAni(int index) { }
}
