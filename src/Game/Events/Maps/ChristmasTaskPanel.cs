/*
 * Gives null as the target of a flight, which callers must expect.
 */
namespace Tobrellan.Game;

[Pending]
public partial class ChristmasTaskPanel : WinBase
{
    public SceneObject? GetFLyTargetPos() => null;
}
