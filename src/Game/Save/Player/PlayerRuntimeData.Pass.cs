/*
 * Keeps the player's season pass: its dates, score, tickets, claimed rewards and window of double
 * wins. There are two records, a plain one with a single ticket and a newer one with a golden and
 * a silver track, and the season number decides which one CreatNewBattlePassDataInfo fills. Shared
 * questions go to Pass, which prefers the newer record; methods for a single ticket go to
 * SingleTicketPass, and those for tracks to NewPass. CheckRefreshBattlePassDataInfo tells whether
 * a new season has to be created before the rest is used.
 */
using static Tobrellan.Game.DremloFile.DmSaveData;

namespace Tobrellan.Game;

// The season pass. The newer record answers whenever there is one.
public static partial class PlayerRuntimeData
{
    public const int BattlePass_MaxActiveWinDoubleTimes = 4;   // a season
    public const int BattlePass_ActiveDoubleRewardSec = 4;   // hours, in spite of the name

    /// <summary>
    /// The last season number that goes into the plain record; 41 is the first for the newer one.
    /// </summary>
    const int LastPlainSeason = 40;

    // What the pass answers when there is no date.
    static readonly DateTime noPassDate = new(1970, 1, 1, 8, 0, 0);

    /// <summary>
    /// The newer record derives from the plain one, so the shared fields are read alike from both.
    /// While the newer one exists, the plain one is not consulted here.
    /// </summary>
    static BattlePassPlayerData? Pass => Read(save => save.NewBattlePassPlayerData ?? save.BattlePassPlayerData);
    static NewBattlePassPlayerData? NewPass => Read(save => save.NewBattlePassPlayerData);

    // A mini pass has a single ticket too, but lies in the newer record.
    static BattlePassPlayerData? SingleTicketPass => NewPass is { isMiniPass: true } mini ? mini : Read(save => save.BattlePassPlayerData);

    // The season
    public static int GetBattlePassDataEventType() => Pass?.eventType ?? 0;
    public static int GetBattlePassDataInfoPhaseNum() => Pass?.phaseNum ?? 0;
    public static int GetBattlePassPhaseNum() => GetBattlePassDataInfoPhaseNum();
    public static string GetBattlePassDataInfoEndTime() => Pass?.endtime ?? "";
    public static DateTime GetBattlePassEndTime() => DateText.Read(Pass?.endtime) ?? noPassDate;
    public static DateTime GetBattlePassStartTime() => DateText.Read(Pass?.startTime) ?? noPassDate;
    public static bool GetBattlePassIsMiniPass() => Pass?.isMiniPass == true;
    /// <summary>
    /// Gives the season's number, or -1 without a pass, after its end, or when the end cannot be
    /// read, since a comparison with null is false. It goes by the device's clock, while the
    /// double-win window goes by the server's.
    /// </summary>
    public static int GetEventIdIfActive() => Pass is { } pass && DateText.Read(pass.endtime) > Clock.DeviceUtc ? pass.phaseNum : -1;

    /// <summary>
    /// True means that the saved season must be replaced: there is none, it is of another event
    /// type, its end is unreadable, or it ends before the running one. An equal or later saved end
    /// keeps the player's progress.
    /// </summary>
    public static bool CheckRefreshBattlePassDataInfo(int eventId, DateTime _endTime)
    {
        if (Pass is not { } pass || eventId != pass.eventType || DateText.Read(pass.endtime) is not { } saved)
            return true;
        Log.Info($"The saved season ends at {saved}");
        Log.Info($"The running season ends at {_endTime}");
        return saved < _endTime;
    }

    /// <summary>
    /// The record is replaced as a whole, so score, tickets and claims of the season before are
    /// gone.
    /// </summary>
    public static void CreatNewBattlePassDataInfo(string _startTime, string _endtime, string? _rewardEndtime, int _phaseNum, int _eventType, bool _isMiniPass) => Write(save =>
    {
        // The chained assignment puts the same object into the save and into the local variable,
        // so the fields set below land in the save. Just the newer type has the golden and silver
        // lists.
        BattlePassPlayerData pass = _phaseNum > LastPlainSeason
            ? save.NewBattlePassPlayerData = new() { GoldenRewardGetList = [], SilverRewardGetList = [] }
            : save.BattlePassPlayerData = new();
        pass.startTime = _startTime;
        pass.endtime = _endtime;
        pass.phaseNum = _phaseNum;
        pass.eventType = _eventType;
        pass.isMiniPass = _isMiniPass;
        pass.winDoubleLeftTime = "";
        pass.payRewardGetList = [];
        pass.freeRewardGetList = [];
        pass.passedLevelIDLIst = [];
    });

    // Score
    public static int GetBattlePassScore() => Pass?.score ?? 0;
    public static int GetBattlePassFinalBoxScore() => Pass?.finalRewardScore ?? 0;
    public static bool CheckBattlePassFinalBoxUnLockedState() => Pass?.unLockFinalReward == true;
    public static void UnlockBattlePassFinalBoxState() => Write(_ => Pass, pass => pass.unLockFinalReward = true);

    /// <summary>
    /// Points go to one of two counters. Before the final box is unlocked they raise score;
    /// afterwards score stands still and finalRewardScore fills up to 50 for a mini pass or 100
    /// otherwise. At 95 of 100, 10 more points give 100 and the rest is lost.
    /// </summary>
    public static void AddBattlePassScore(int addScore) => WriteLater(_ => Pass, pass =>
    {
        if (pass.unLockFinalReward)
            pass.finalRewardScore = Math.Min(pass.finalRewardScore + addScore, BattlePassActivity.Instance.IsMiniPass() ? 50 : 100);
        else
            pass.score += addScore;
    });

    /// <summary>
    /// Returns the new score, 0, for the caller to show.
    /// </summary>
    public static int RestBattlePassFinalBoxScore()
    {
        WriteLater(_ => Pass, pass => pass.finalRewardScore = 0);
        return 0;
    }

    /// <summary>What a won level is worth: more for a first win, a hard level and in a window of double wins.</summary>
    public static int GetBattlePassWinScore(int levelID, bool isPass)
    {
        if (Pass is null)
            return 0;
        // Ask for the score before CheckUpdateBattlePassFirstWinList adds the level; afterwards
        // the same win would count as a repeat and give 1 in place of 2.
        var score = CheckBattlePassIsFirstWin(levelID) ? 2 : 1;
        // The window doubles the win alone, not the bonus for difficulty. A first win with diff 2
        // gives 2 + 3 = 5, and 4 + 3 = 7 in the window. A level missing from the table gets no
        // bonus.
        return (CheckWinDoubleState() ? score * 2 : score) + LevelTable.GetLevelInfo(levelID)?.diff switch
        {
            2 => 3,
            1 => 2,
            _ => 0,
        };
    }

    // Levels won this season
    public static bool CheckBattlePassIsFirstWin(int levelID) => Pass is { } pass && pass.passedLevelIDLIst?.Contains(levelID) != true;
    public static void CheckUpdateBattlePassFirstWinList(int levelID) => AddOnce(Pass is { } pass ? pass.passedLevelIDLIst ??= [] : null, levelID);
    public static bool CheckBattlePassLastLevelIsWin() => Pass?.lastLevelIsWin == true;
    public static void SetBattlePassLastLevelIsWin(bool isWin) => WriteLater(_ => Pass, pass => pass.lastLevelIsWin = isWin);

    /// <summary>
    /// Takes a win back, so that the next one counts as the first again. It saves just when the
    /// level was in the list.
    /// </summary>
    public static void CheckRemoveBattlePassFirstWinList(int levelID)
    {
        if (Pass?.passedLevelIDLIst?.Remove(levelID) == true)
            Save();
    }

    /// <summary>
    /// Removes the whole batch with one Write, where the overload for a single level would save
    /// after each.
    /// </summary>
    public static void CheckRemoveBattlePassFirstWinList(List<int>? levelIDs)
    {
        if (levelIDs is not null)
            Write(_ => Pass, pass => pass.passedLevelIDLIst?.RemoveAll(levelIDs.Contains));
    }

    // Tickets
    public static NewBattlePassState GetNewBattlePassDataTicksState() => NewPass?.NewTicksState ?? NewBattlePassState.NotPurchased;
    /// <summary>
    /// Sets the one ticket of a plain or mini pass; the tracks are bought through Buy.
    /// </summary>
    public static bool BuyBattlePassTicks() => Write(_ => SingleTicketPass, pass => pass.ticksState = true);
    public static bool BuyBattlePassGoldenTicks() => Buy(NewBattlePassState.PurchaseGolden);
    public static bool BuyBattlePassSilverTicks() => Buy(NewBattlePassState.PurchaseSilver);

    /// <summary>
    /// The state before the purchase decides: golden on NotPurchased gives PurchaseGolden, and
    /// silver after that gives PurchaseAll. Call it once per purchase, because a second call gives
    /// PurchaseAll whatever the track.
    /// </summary>
    static bool Buy(NewBattlePassState track) => Write(_ => NewPass, pass =>
        pass.NewTicksState = pass.NewTicksState == NewBattlePassState.NotPurchased ? track : NewBattlePassState.PurchaseAll);

    public static bool GetBattlePassDataTicksState(NewBattlePassState purchaseState)
    {
        // A plain or mini pass has one ticket, so purchaseState plays no part in the answer.
        if (NewPass is not { isMiniPass: false } pass)
            return Pass?.ticksState == true;
        // Asking for PurchaseAll means "any ticket at all", not both. With silver bought,
        // PurchaseSilver and PurchaseAll answer true and PurchaseGolden false.
        return purchaseState switch
        {
            NewBattlePassState.PurchaseAll => pass.NewTicksState != NewBattlePassState.NotPurchased,
            NewBattlePassState.NotPurchased => false,
            _ => pass.NewTicksState == purchaseState || pass.NewTicksState == NewBattlePassState.PurchaseAll,
        };
    }

    // Rewards taken
    public static bool CheckBattlePassRewardIsReceived(int id, bool isPayReward) =>
        SingleTicketPass is { } pass && ClaimedOn(pass, isPayReward, isGolden: false).Contains(id);

    public static bool CheckBattlePassGoldenRewardIsReceived(int id, bool isPayReward) =>
        NewPass is { } pass && ClaimedOn(pass, isPayReward, isGolden: true).Contains(id);

    public static bool CheckBattlePassSilverRewardIsReceived(int id, bool isPayReward) =>
        NewPass is { } pass && ClaimedOn(pass, isPayReward, isGolden: false).Contains(id);

    /// <summary>Takes a tier's reward. False for a paid one that was taken before; a free one always answers true.</summary>
    public static bool GetBattlePassRewardIsReceived(int id, bool isPayReward) => Claim(SingleTicketPass, id, isPayReward, isGolden: false);
    public static bool GetBattlePassRewardIsReceivedNew(int id, bool isGolden, bool isPayReward) => Claim(NewPass, id, isPayReward, isGolden);

    /// <summary>
    /// AddOnce must stand first, so that a free reward is recorded too before its answer is forced
    /// to true. Without a pass even a free one gives false.
    /// </summary>
    static bool Claim(BattlePassPlayerData? pass, int id, bool isPayReward, bool isGolden) =>
        pass is not null && (AddOnce(ClaimedOn(pass, isPayReward, isGolden), id) || !isPayReward);

    /// <summary>
    /// Free rewards share one list whatever the track. A mini pass lies in the newer record and is
    /// asked with isGolden false, so its paid claims are in the silver list. A missing list is
    /// created in the record, which lets Claim add to the result directly.
    /// </summary>
    static List<int> ClaimedOn(BattlePassPlayerData pass, bool isPayReward, bool isGolden) => (isPayReward, pass) switch
    {
        (false, _) => pass.freeRewardGetList ??= [],
        (_, NewBattlePassPlayerData tracks) => isGolden ? tracks.GoldenRewardGetList ??= [] : tracks.SilverRewardGetList ??= [],
        _ => pass.payRewardGetList ??= [],
    };

    // The window in which wins count double
    public static bool CheckWinDoubleState() => DateText.Read(Pass?.winDoubleLeftTime) > Global.GetServerTimeUtc();
    public static DateTime GetWinDoubleLeftTime() => DateText.Read(Pass?.winDoubleLeftTime) ?? noPassDate;

    /// <summary>
    /// Opens a window of double wins if one is due; otherwise it changes nothing.
    /// </summary>
    public static void CheckActiveWinDouble()
    {
        var now = Global.GetServerTimeUtc();
        // winDoubleLeftTime is the end of the last window, and the next may open seven days after
        // it. Without a date the comparison with null is false, so the first window need not wait.
        if (Pass is not { } pass || now < DateText.Read(pass.winDoubleLeftTime)?.AddDays(7) || pass.winDoubleTimes >= BattlePass_MaxActiveWinDoubleTimes)
            return;
        // The window does not outlast the season: with 90 minutes left it gets 1.5 hours, with two
        // days left the full 4.
        var hours = Math.Clamp((GetBattlePassEndTime() - now).TotalHours, 0, BattlePass_ActiveDoubleRewardSec);
        pass.winDoubleLeftTime = DateText.Write(now.AddHours(hours));
        pass.winDoubleTimes++;
        // The fields were set directly and not through WriteLater, so the save has to be flagged
        // by hand.
        PlayerNeedSave = true;
    }

    /// <summary>
    /// Ends the window but leaves winDoubleTimes, so windows already used still count toward the
    /// season's limit. Without a stored time nothing is saved.
    /// </summary>
    public static void ResetWinDoubleLeftTime()
    {
        if (Pass is not { winDoubleLeftTime: not (null or "") } pass)
            return;
        pass.winDoubleLeftTime = "";
        Save();
    }
}
