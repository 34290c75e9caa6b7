/*
 * Answers that no puzzle event is active, with -1 for both ids.
 */
namespace Tobrellan.Game;

[Pending]
public partial class PuzzleActivityManager : Singleton<PuzzleActivityManager>
{
    public bool CheckActivityIsActive() => false;
    public int GetFrameId() => -1;
    public int GetAvatarId() => -1;
}
