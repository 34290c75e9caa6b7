/*
 * Carries one flag on a component, off until it is set.
 */
namespace Tobrellan.Game;

[Pending]
public partial class SoundPlayTime : Component
{
    public bool loopCheck;
}
