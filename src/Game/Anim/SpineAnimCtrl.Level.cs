/*
 * Adds a PlaySpineAnim of exactly two arguments. C# prefers it to the inherited overloads when
 * called with a string and a bool through SpineAnimCtrl, but not through the base type.
 */
namespace Tobrellan.Game;

public partial class SpineAnimCtrl
{
    [Pending]
    public void PlaySpineAnim(string name, bool loop) { }
}
