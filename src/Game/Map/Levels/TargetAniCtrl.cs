/*
 * Offers one public method whose empty body changes nothing.
 */
namespace Tobrellan.Game;

[Pending]
public partial class TargetAniCtrl : Component
{
    public void arriveTargetPoint_StartShipAni() { }
}
