/*
 * Ties the anniversary to the hub, the level results and the remote message through Entry. A won
 * level first goes through TryForPiece, which decides on a piece and leaves the outcome in
 * puzzleRewardState; TakePiece then reads that state, reports it and clears it.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game.Anniversary2nd;

// What the rest of the game knows of it.
public partial class Anniversary2ndLogicManager
{
    const string Panel = "Anniversary2ndPanel";

    public static readonly HubEntry Entry = new(HubEntries.Anniversary, static () => Instance.CheckActivityAct() || Instance.CheckCanClaim(), static () => HubEntries.Until(Instance.GetActivityEndTime()), HubEntry.Opens(Panel))
    {
        Icon = "Assets/Activity/2ndAnniversary/2ndAnniversaryEnter.prefab",
        Outlasts = true,
        // Over, its board opens by itself until all is fetched. Only the next anniversary takes what is left.
        Owes = new(204139, static () => false, static () => Instance.TakeWhatWaits()),
        Arrivals = [new(Turn.Results, HubEntry.Queues(Panel, static () => Now > End && Instance.CheckCanClaim()))],
        Dot = (RedPoint.ERedPointEventType.ERPET_AnniversaryBtn, ESubjectType.ENET_AnniversaryNotice, static () => Instance.CheckCanClaim()),
        Lesson = new(4126),
        WinLevel = static _ => Instance.TryForPiece(),
        Won = (EProp.EP_Puzzle, static _ => Instance.TakePiece()),
        TakeGift = static pieces =>
        {
            // Pieces given as a gift count only while the anniversary runs.
            if (Instance.CheckActivityAct())
                Instance.AddAnniversaryPuzzlesNums(pieces);
        },
        Message = (RemoteConfigManager.Anniversary2nd, static value => Instance.InitAnniversaryInfo(value)),
    };

    void TryForPiece()
    {
        if (!CheckActivityAct())
            return;
        // Every win during the anniversary counts towards the wheel, with or without a piece.
        AddVectorCount();
        // A finished picture draws no more lots. With 13 pieces owned, two dry wins make the next
        // one certain.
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
            // A piece ends the dry spell, so the guarantee counts from zero again.
            ClearInvalidCount();
            if (!CheckActivityAct() && !CheckCanClaim())
                return 0;
        }
        // Cleared once told, so asking twice does not report the same piece twice.
        puzzleRewardState = PuzzleRewardState.none;
        return isWon ? 1 : 0;
    }
}
