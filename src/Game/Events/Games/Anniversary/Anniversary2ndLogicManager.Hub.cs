using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game.Anniversary2nd;

// What the rest of the game knows of it.
public partial class Anniversary2ndLogicManager
{
    public static readonly HubEntry Entry = new(HubEntries.Anniversary, static () => Instance.CheckActivityAct() || Instance.CheckCanClaim(), static () => HubEntries.Until(Instance.GetActivityEndTime()), HubEntry.Opens("Anniversary2ndPanel"))
    {
        Icon = "Assets/Activity/2ndAnniversary/2ndAnniversaryEnter.prefab",
        Outlasts = true,
        Owes = new(204139, static () => Now > End, static () => Instance.TakeWhatWaits()),
        Dot = (RedPoint.ERedPointEventType.ERPET_AnniversaryBtn, ESubjectType.ENET_AnniversaryNotice, static () => Instance.CheckCanClaim()),
        Lesson = new(4126),
        WinLevel = static _ => Instance.TryForPiece(),
        Won = (EProp.EP_Puzzle, static _ => Instance.TakePiece()),
        TakeGift = static pieces =>
        {
            if (Instance.CheckActivityAct())
                Instance.AddAnniversaryPuzzlesNums(pieces);
        },
        Message = (RemoteConfigManager.Anniversary2nd, static value => Instance.InitAnniversaryInfo(value)),
    };

    void TryForPiece()
    {
        if (!CheckActivityAct())
            return;
        AddVectorCount();
        if (!CheckPuzzleIsLimit() && CheckAddAnniversaryPuzzlesNum())
        {
            AddAnniversaryPuzzlesNum();
            puzzleRewardState = PuzzleRewardState.canReward;
            return;
        }
        AddInvalidCount();
        puzzleRewardState = PuzzleRewardState.noReward;
    }

    int TakePiece()
    {
        var isWon = puzzleRewardState == PuzzleRewardState.canReward;
        if (isWon)
        {
            ClearInvalidCount();
            if (!CheckActivityAct() && !CheckCanClaim())
                return 0;
        }
        puzzleRewardState = PuzzleRewardState.none;
        return isWon ? 1 : 0;
    }
}
