/*
 * Holds animation handles and a pause flag per instance; its calls change neither.
 */
namespace Tobrellan.Game;

[Pending]
public partial class DrinkMachineSpineAniCtrl : Component
{
    public ProductSpineAnimHandle[] SpineAnimHandle = [];
    public bool IsPause;

    public void DrinkMachineDoSth(int count) { }
    public void ResetAll() { }
}
