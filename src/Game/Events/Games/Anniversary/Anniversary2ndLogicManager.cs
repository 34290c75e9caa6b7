using System.Text.Json;

namespace Tobrellan.Game.Anniversary2nd;

/// <summary>The anniversary: won levels bring pieces of a picture, a full quarter a gift, and every fifth win a wheel.</summary>
public partial class Anniversary2ndLogicManager : Singleton<Anniversary2ndLogicManager>
{
    const int WinsToTurntable = 5;
    const int FirstTreasure = 8170001;

    // Wins without a piece that come before one is certain, from so many owned pieces on
    static readonly (int Owned, int DryWins)[] guarantee = [(39, 4), (24, 3), (13, 2), (6, 1), (0, 0)];

    public readonly int giftBoxNum = 4;
    public readonly float totalNumberOfPuzzles = 55;

    /// <summary>What the level just won has brought; the win panel asks.</summary>
    public PuzzleRewardState puzzleRewardState = PuzzleRewardState.noReward;

    /// <summary>Pieces that the hub has not told yet.</summary>
    public int enterBtnFraction { get; private set; }

    static DateTime? Start => DateText.Read(PlayerRuntimeData.GetAnniversaryStartTime());
    static DateTime? End => DateText.Read(PlayerRuntimeData.GetAnniversaryEndTime());
    static DateTime Now => Global.GetServerTimeUtc();

    // Its time

    /// <summary>Only a later anniversary takes the place of the one that runs.</summary>
    public void InitAnniversaryInfo(string parametersDic)
    {
        try
        {
            var message = RemoteValue.Parse(parametersDic);
            var (start, end) = (message.Date("startTime"), message.Date("endTime"));
            if (PlayerRuntimeData.CheckRefreshAnniversary2ndDataInfo(start))
            {
                LateGifts.Pay(Entry.Owes!);
                PlayerRuntimeData.CreatNewAnniversary2ndDataInfo(DateText.Write(start), DateText.Write(end));
            }
        }
        catch (JsonException problem)
        {
            DataAnalysis.RecordLogMessage($"parametersDic  is not valid :  {parametersDic} InitAnniversaryInfo: {problem.Message}");
        }
    }

    public bool CheckActivityAct() => Start < Now && Now <= End;

    /// <summary>Gifts that were reached in time can be taken afterwards. The pieces may still have to land.</summary>
    public bool CheckCanClaim() => Start < Now && WonGifts.Count > 0;

    public string GetAcitvityStartTime() => PlayerRuntimeData.GetAnniversaryStartTime() ?? "";
    public string GetActivityEndTime() => PlayerRuntimeData.GetAnniversaryEndTime() ?? "";
    public TimeSpan TimeLeft => End - Now ?? TimeSpan.Zero;

    // Pieces, from 0. Won ones wait until the player has seen them come

    public List<int>? GetAnniversaryExistingID() => PlayerRuntimeData.GetAnniversaryExistingID();
    public List<int>? GetToBeUnLockPuzzlesId() => PlayerRuntimeData.GetToBeUnLockPuzzlesId();
    public List<int>? GetUnLockPuzzlesId() => PlayerRuntimeData.GetAnniversaryUnLockID();
    public int GetPuzzleUnLockNum() => PlayerRuntimeData.GetAnniversaryPuzzlesUnLockNum();
    public float PlayerProgress() => GetPuzzleUnLockNum() / totalNumberOfPuzzles;
    public bool RefershPuzzleNumGetNewNum() => PlayerRuntimeData.RefershLastTimeAnniversaryPuzzlesNum();
    public bool CheckPuzzleIsLimit() => GetAnniversaryExistingID()?.Count >= totalNumberOfPuzzles;

    public int MakeRandomIndex()
    {
        if (GetAnniversaryExistingID() is not { } owned)
            return -1;
        List<int> missing = [.. Enumerable.Range(0, (int)totalNumberOfPuzzles).Except(owned)];
        return missing.Count == 0 ? -1 : missing[Rand.Int(0, missing.Count)];
    }

    public bool AddAnniversaryPuzzlesNum()
    {
        if (CheckPuzzleIsLimit())
            return true;
        if (!PlayerRuntimeData.AddAnniversaryPuzzlesNum(MakeRandomIndex()))
            return false;
        enterBtnFraction++;
        return true;
    }

    public void AddAnniversaryPuzzlesNums(int addNum)
    {
        while (addNum-- > 0 && !CheckPuzzleIsLimit() && AddAnniversaryPuzzlesNum()) { }
    }

    public void RefershEnterBtnFraction() => enterBtnFraction = 0;

    // Luck

    /// <summary>Two wins of nine bring a piece, and dry spells stay short.</summary>
    public bool CheckAddAnniversaryPuzzlesNum() => Rand.Int(1, 10) > 7 || CheckIsMinimumGuaranteeLevel();

    public bool CheckIsMinimumGuaranteeLevel()
    {
        var owned = GetAnniversaryExistingID()?.Count ?? 0;
        return GetInvalidLevelCount() >= Array.Find(guarantee, step => owned >= step.Owned).DryWins;
    }

    public int GetInvalidLevelCount() => PlayerRuntimeData.GetAnniversaryInvalidCountNum();
    public bool AddInvalidCount() => PlayerRuntimeData.SetAnniversaryInvalidLevelCountState(false);
    public bool ClearInvalidCount() => PlayerRuntimeData.SetAnniversaryInvalidLevelCountState(true);

    // The wheel

    public bool AddVectorCount() => PlayerRuntimeData.CheckAnniversaryVectorCountIsLimit(WinsToTurntable) || PlayerRuntimeData.SetAnniversaryVectorCountState(false);
    public bool ClearVectorCount() => PlayerRuntimeData.SetAnniversaryVectorCountState(true);
    public bool CheckTurnTableCanOpen() => CheckActivityAct() && !CheckPuzzleIsLimit() && PlayerRuntimeData.CheckAnniversaryVectorCountIsLimit(WinsToTurntable);

    // Gifts, from 0: one for each quarter. On the board its pieces land first

    public List<int>? GetReceivedGiftBoxList() => PlayerRuntimeData.GetAnniversaryReceivedGiftBoxIds();
    public List<int> GetNotClaimedGiftBoxList() => GetReceivedGiftBoxList() is { } taken ? [.. Enumerable.Range(0, giftBoxNum).Except(taken)] : [];
    public List<int>? GetAvailableGiftBoxList() => GetPuzzleUnLockNum() < 0 ? null : GetNotClaimedGiftBoxList().FindAll(box => PiecesFor(box) <= GetPuzzleUnLockNum());
    List<int> WonGifts => GetNotClaimedGiftBoxList().FindAll(box => PiecesFor(box) <= GetAnniversaryExistingID()?.Count);
    public bool GetTreasureChest(int index) => PlayerRuntimeData.GetAnniversaryTreasureChest(index);

    List<Goods> TakeWhatWaits()
    {
        var won = WonGifts;
        won.ForEach(box => GetTreasureChest(box));
        return [.. won.SelectMany(static box => PackSale.ContentsOf(TreasureOf(box)))];
    }

    public static int TreasureOf(int box) => FirstTreasure + box;

    /// <summary>How many pieces open a gift.</summary>
    public int PiecesFor(int box) => (int)MathF.Ceiling(totalNumberOfPuzzles * (box + 1) / giftBoxNum);

    // The end

    public bool CheckIsPlayedEnding() => PlayerRuntimeData.CheckAnniversaryIfPlayedEnding();
    public void SetEndingPlayingState(bool state) => PlayerRuntimeData.SetAnniversaryPlayEndingState(state);

    [DebugCommand("Anniversary: begin")]
    public static void Begin() => PlayerRuntimeData.CreatNewAnniversary2ndDataInfo(DateText.Write(Now.AddHours(-1)), DateText.Write(Now.AddDays(20)));

    [DebugCommand("Anniversary: ten more pieces")]
    public static void AddTen() => Instance.AddAnniversaryPuzzlesNums(10);
}
