/*
 * Stores a speed range for a component; both ends are 0 until set.
 */
namespace Tobrellan.Game;

[Pending]
public partial class RandomSpeedAnimHandle : Component
{
    public float MaxSpeed;
    public float MinSpeed;
}
