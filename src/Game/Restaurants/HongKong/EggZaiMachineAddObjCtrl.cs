namespace Tobrellan.Game;

[Pending]
public partial class EggZaiMachineAddObjCtrl : Component
{
    public void SetMachineAnim(int state) { }
}
