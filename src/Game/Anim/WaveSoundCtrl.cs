/*
 * Declares a switch for whether a component's sound may play.
 */
namespace Tobrellan.Game;

[Pending]
public partial class WaveSoundCtrl : Component
{
    public void SetBoolIsCanPlaySound(bool IsCan) { }
}
