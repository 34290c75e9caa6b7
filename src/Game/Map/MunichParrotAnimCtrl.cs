/*
 * Holds a count, two times and a speed with their starting values.
 */
namespace Tobrellan.Game;

[Pending]
public partial class MunichParrotAnimCtrl : Component
{
    public int EndureNum = 5;
    public float DoAlphaTime = 1.5f;
    public float StayTime = 3;
    public float Speed = 1.5f;
}
