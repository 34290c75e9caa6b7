/*
 * Removes its own object when DestorySelf is called.
 */
namespace Tobrellan.Game;

public class MessageEnd : Component
{
    public void DestorySelf() => Object.Destroy();
}
