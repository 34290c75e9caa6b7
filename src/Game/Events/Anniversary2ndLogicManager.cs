/*
 * Answers every check of the anniversary puzzles with false and keeps no counts, so adding or
 * clearing changes no later answer.
 */
namespace Tobrellan.Game.Anniversary2nd;

[Pending]
public partial class Anniversary2ndLogicManager : Singleton<Anniversary2ndLogicManager>
{
    /// <summary>
    /// Holds the enum's or type's default until a caller sets it.
    /// </summary>
    public PuzzleRewardState puzzleRewardState;
    public bool CheckActivityAct() => false;
    public void AddVectorCount() { }
    public bool CheckPuzzleIsLimit() => false;
    public void AddInvalidCount() { }
    public void ClearInvalidCount() { }
    public bool CheckAddAnniversaryPuzzlesNum() => false;
    public void AddAnniversaryPuzzlesNum() { }
    public bool CheckCanClaim() => false;
}
