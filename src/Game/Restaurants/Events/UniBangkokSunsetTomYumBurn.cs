/*
 * Accepts a reset call whose empty body changes nothing.
 */
namespace Tobrellan.Game;

[Pending]
public partial class UniBangkokSunsetTomYumBurn : Component
{
    public void OnReset() { }
}
