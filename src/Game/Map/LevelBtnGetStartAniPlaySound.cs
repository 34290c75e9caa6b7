/*
 * Gives a component a PlaySound call that has no effect.
 */
namespace Tobrellan.Game;

[Pending]
public partial class LevelBtnGetStartAniPlaySound : Component
{
    public void PlaySound() { }
}
