namespace Tobrellan.Game;

[Pending]
public partial class KhaoSoiMachineManager : Component
{
    public bool isOil;
    public bool isWater;
}
