/*
 * Declares a parameterless pair of calls, open and close, for a component.
 */
namespace Tobrellan.Game;

[Pending]
public partial class ParticalAnimHandle : Component
{
    public void OpenPartical() { }
    public void ClosePartical() { }
}
