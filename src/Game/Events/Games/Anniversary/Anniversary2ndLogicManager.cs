namespace Tobrellan.Game.Anniversary2nd;

[Pending]
public partial class Anniversary2ndLogicManager : Singleton<Anniversary2ndLogicManager>
{
    public PuzzleRewardState puzzleRewardState = PuzzleRewardState.noReward;

    public void InitAnniversaryInfo(string parametersDic) { }
    public bool CheckActivityAct() => false;
    public bool CheckCanClaim() => false;
    public bool CheckTurnTableCanOpen() => false;
    public bool CheckPuzzleIsLimit() => false;
    public bool CheckAddAnniversaryPuzzlesNum() => false;
    public bool AddAnniversaryPuzzlesNum() => false;
    public void AddAnniversaryPuzzlesNums(int addNum) { }
    public void AddVectorCount() { }
    public void AddInvalidCount() { }
    public void ClearInvalidCount() { }

    // What the hub asks
    public string GetActivityEndTime() => "";
}
