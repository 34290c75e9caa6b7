/*
 * Carries one time value for its component, 0 unless set.
 */
namespace Tobrellan.Game;

[Pending]
public partial class DeleteEffect : Component
{
    public float _aliveTime;
}
