/*
 * Declares a parameterless delayed play call on a component.
 */
namespace Tobrellan.Game;

[Pending]
public partial class TreeActionAni : Component
{
    public void DelayPlay() { }
}
