/*
 * Keeps the player's progress in the anniversary event in one save record, which
 * CreatNewAnniversary2ndDataInfo replaces as a whole when a new run begins. Pieces enter as
 * toBeUnlocked and are turned to unLocked together by RefershLastTimeAnniversaryPuzzlesNum. The
 * other members keep the received gift boxes and two counters that are raised or reset and
 * compared with a limit. Before the record exists, queries answer null, false or -1.
 */
using Tobrellan.Game.Anniversary2nd;
using static Tobrellan.Game.DremloFile.DmSaveData;

namespace Tobrellan.Game;

// The second anniversary: pieces of a picture, gift boxes and a turntable.
public static partial class PlayerRuntimeData
{
    static Anniversary2ndData? Anniversary => Read(save => save.Anniversary2ndData);

    // The event
    public static void CreatNewAnniversary2ndDataInfo(string startTime, string endTime) => WriteLater(save =>
        save.Anniversary2ndData = new() { ActivityStartDate = startTime, ActivityEndDate = endTime, PuzzleState = [], TreasureChestId = [] });

    /// <summary>
    /// True for a start earlier than the new one and also when no readable start is stored; an
    /// equal start keeps the running record.
    /// </summary>
    public static bool CheckRefreshAnniversary2ndDataInfo(DateTime newStartTime) =>
        DateText.Read(GetAnniversaryStartTime()) is not { } start || start < newStartTime;

    public static bool CheckAnniversary2ndSaveData() => Anniversary is not null;
    public static string? GetAnniversaryStartTime() => Anniversary?.ActivityStartDate;
    public static string? GetAnniversaryEndTime() => Anniversary?.ActivityEndDate;
    public static void SetAnniversaryPlayEndingState(bool state) => Write(_ => Anniversary, data => data.hasBeenPlayedEnding = state);
    public static bool CheckAnniversaryIfPlayedEnding() => Anniversary?.hasBeenPlayedEnding == true;

    // Pieces
    public static List<int>? GetAnniversaryExistingID() => Anniversary?.PuzzleState is { } pieces ? [.. pieces.Keys] : null;
    public static List<int>? GetAnniversaryUnLockID() => Pieces(PuzzleState.unLocked);
    public static List<int>? GetToBeUnLockPuzzlesId() => Pieces(PuzzleState.toBeUnlocked);
    /// <summary>
    /// Tells 0, a picture without unlocked pieces, from -1, no picture at all.
    /// </summary>
    public static int GetAnniversaryPuzzlesUnLockNum() => GetAnniversaryUnLockID()?.Count ?? -1;

    /// <summary>
    /// Builds a new list in each call. It is null without pieces data and empty when no piece has
    /// that state.
    /// </summary>
    static List<int>? Pieces(PuzzleState state) =>
        Anniversary?.PuzzleState is { } pieces ? [.. pieces.Where(piece => piece.Value == state).Select(piece => piece.Key)] : null;

    /// <summary>A piece that is there already keeps its state.</summary>
    public static bool AddAnniversaryPuzzlesNum(int index) => index != -1 && Write(_ => Anniversary, data =>
    {
        (data.PuzzleState ??= []).TryAdd(index, PuzzleState.toBeUnlocked);
        // Renewed even if the piece was there already and TryAdd changed nothing.
        data.LastTimeAddPuzzleData = DateText.Write(Global.GetServerTimeUtc());
    });

    /// <summary>
    /// Pieces hands over a finished list, so the dictionary is not being walked while its entries
    /// are written.
    /// </summary>
    public static bool RefershLastTimeAnniversaryPuzzlesNum() =>
        Write(_ => Anniversary?.PuzzleState, pieces => Pieces(PuzzleState.toBeUnlocked)!.ForEach(piece => pieces[piece] = PuzzleState.unLocked));

    // Gift boxes
    public static bool GetAnniversaryTreasureChest(int TreasureChestId) => Write(_ => Anniversary, data => (data.TreasureChestId ??= []).Add(TreasureChestId));
    /// <summary>
    /// Adding a box does not look for duplicates, so this is the question to ask before giving one
    /// out.
    /// </summary>
    public static bool CheckAnniversaryTreasureChestReceived(int TreasureChestId) => Anniversary?.TreasureChestId?.Contains(TreasureChestId) == true;
    /// <summary>
    /// This is the record's own list, unlike the copies returned for pieces; changing it changes
    /// the save data.
    /// </summary>
    public static List<int>? GetAnniversaryReceivedGiftBoxIds() => Anniversary?.TreasureChestId;

    // Wins towards the turntable, and wins that brought no piece
    public static bool SetAnniversaryVectorCountState(bool isReSet) => Write(_ => Anniversary, data => data.VectorCount = isReSet ? 0 : data.VectorCount + 1);

    public static bool SetAnniversaryInvalidLevelCountState(bool isReSet) =>
        Write(_ => Anniversary, data => data.InvalidLevelCount = isReSet ? 0 : data.InvalidLevelCount + 1);

    /// <summary>
    /// Without a record the comparison is with null and gives false.
    /// </summary>
    public static bool CheckAnniversaryVectorCountIsLimit(int Limit) => Anniversary?.VectorCount >= Limit;
    /// <summary>
    /// Three answers: with a limit of 3, a count of 2 gives 0 and a count of 3 gives 1, while -1
    /// means there is no record.
    /// </summary>
    public static int CheckAnniversaryInvalidLevelCountIsLimit(int Limit) => Anniversary is not { } data ? -1 : data.InvalidLevelCount >= Limit ? 1 : 0;
    public static int GetAnniversaryVectorCountNum() => Anniversary?.VectorCount ?? -1;
    public static int GetAnniversaryInvalidCountNum() => Anniversary?.InvalidLevelCount ?? -1;
}
