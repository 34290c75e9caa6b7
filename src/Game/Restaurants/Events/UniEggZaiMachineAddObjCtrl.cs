/*
 * Accepts a machine animation state, which its empty body ignores.
 */
namespace Tobrellan.Game;

[Pending]
public partial class UniEggZaiMachineAddObjCtrl : Component
{
    public void SetMachineAnim(int state) { }
}
