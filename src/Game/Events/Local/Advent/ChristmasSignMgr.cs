/*
 * Keeps the rules of the advent calendar over the saved record: which day it is, which doors may
 * open and what they give. Dates, tickets and claims live in PlayerRuntimeData and are read on
 * each call, so there is no copy to keep in step. OpenDoor is the way for a single tap, while
 * TakeWhatWaits empties the remaining doors when a later calendar arrives. Rows and days count
 * from 0, but claims are written with the row counted from 1. What changes tickets or claims by
 * hand should be followed by NotifyDot.
 */
using System.Text.Json;
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game.ChristmasSign;

/// <summary>
/// The advent calendar: two rows of 24 doors, each row bought with a ticket. A door opens on its day or later; who comes on the day
/// itself finds something more behind it.
/// </summary>
public partial class ChristmasSignMgr : Singleton<ChristmasSignMgr>
{
    public const int Days = 24;

    const int Rows = 2;

    public static DmSaveData.ChristmasSignData? ChristmasSignData => PlayerRuntimeData.SaveDataRef?.ChristmasSignData;

    static ChristmasAdventCalendarInfoTable Table => CDManager.Data<ChristmasAdventCalendarInfoTable>();
    static DateTime Now => Global.GetServerTimeUtc();

    // Dates

    public static DateTime? SignStart => DateText.Read(ChristmasSignData?.ChristmasSignStartDate);
    public static DateTime? EventEnd => DateText.Read(ChristmasSignData?.ChristmasActivityEndDate);
    /// <summary>
    /// Without a readable end date the calendar counts as not ended.
    /// </summary>
    public static bool HasEnded => EventEnd is { } end && Now >= end;

    /// <summary>Only a later calendar takes the place of the one that runs.</summary>
    public static void SetConfig(string parametersDic)
    {
        try
        {
            var message = RemoteValue.Parse(parametersDic);
            var (start, signStart, end) = (message.Date("startDate"), message.Date("signstartDate"), message.Date("endTime"));
            if (!PlayerRuntimeData.CheckRefreshChristmasSignDataInfo(signStart))
                return;
            // The old record has to be paid out before the next line replaces it, because its
            // tickets and claims tell which gifts are still owed.
            LateGifts.Pay(Entry.Owes!);
            PlayerRuntimeData.CreatNewChristmasSignDataInfo(DateText.Write(signStart), DateText.Write(start), DateText.Write(end));
        }
        catch (JsonException problem)
        {
            DataAnalysis.RecordLogMessage($"The advent calendar's dates are not valid ({problem.Message}): {parametersDic}");
        }
    }

    /// <summary>From 0, and on beyond the last door. Before the first day -1.</summary>
    public float GetCurSignDay() => SignStart is { } start && start < Now ? (float)Math.Floor((Now - start).TotalDays) : -1;

    public bool CheckIsOpenAct()
    {
        if (ChristmasSignData is not { } record)
            return false;
        // A bought door that is still closed keeps the event open past its end. Otherwise the
        // activity's own start counts, not the first door's, so tickets can be sold before day 0.
        return CheckCanClaim() || (DateText.Read(record.ChristmasActivityStartDate) is { } start && EventEnd is { } end && start < Now && Now <= end);
    }

    // Doors

    public bool CheckCanClaim() => ChristmasSignData?.ChristmasSignIsBuy is not null && SignStart < Now && CheckHaveRewardCanGet();

    public bool CheckHaveRewardCanGet()
    {
        for (var row = 0; row < Rows; row++)
        {
            if (CheckChristmasSignTicketStatus(row) && HasDoorLeft(row))
                return true;
        }
        return false;
    }

    /// <summary>Of those that open today.</summary>
    public bool HasDoorLeft(int row)
    {
        // Before the start the last day is -1 and the loop does not run; long after the end it
        // stays at 23, so the loop never asks for a door that does not exist.
        var last = Math.Min((int)GetCurSignDay(), Days - 1);
        for (var day = 0; day <= last; day++)
        {
            if (!IsClaimed(row, day))
                return true;
        }
        return false;
    }

    /// <summary>
    /// Row 0 reads the first list and any other row the second. A missing record, a missing list or
    /// one too short for the day counts as not claimed.
    /// </summary>
    public static bool IsClaimed(int row, int day) =>
        (row == 0 ? ChristmasSignData?.ChristmasSignIsGetReward1 : ChristmasSignData?.ChristmasSignIsGetReward2)?.ElementAtOrDefault(day) == true;

    /// <summary>What lies behind a door today. The first is the day's gift.</summary>
    public List<Goods> GiftOf(int row, int day)
    {
        var key = row * 2;
        List<Goods> gift = [];
        if (Table.GetChristmasAdventRewardItemByIndex(key, day) is { } main)
            gift.Add(new(main.id, main.number));
        // The extra depends on the moment of asking: for day 4 it is there while the current day
        // is 4 and gone on day 5. GiftOf therefore has to be asked when the door opens, not
        // earlier.
        if ((int)GetCurSignDay() == day && Table.GetExRewardItemByMainGroup(key, day) is { } extra)
            gift.Add(new(extra.id, extra.number));
        return gift;
    }

    /// <summary>The player has it, saved, before any door moves. Empty for a door that does not open.</summary>
    public List<Goods> OpenDoor(int row, int day)
    {
        // Refuses without a ticket, a second time, ahead of its day, or when the table holds
        // nothing for the door. In the last case the door is not marked as claimed.
        if (!CheckChristmasSignTicketStatus(row) || IsClaimed(row, day) || day > (int)GetCurSignDay() || GiftOf(row, day) is not { Count: > 0 } gift)
            return [];
        // Claims count rows from 1, tickets from 0, hence the one added here.
        GetChristmasSignReward(row + 1, day);
        PackSale.Grant(gift);
        // The record gets 1 for the first row and 3 for the second, with days from 1 to 24.
        DataAnalysis.RecordChristmasSignGetReward((row * 2) + 1, day + 1);
        NotifyDot();
        return gift;
    }

    /// <summary>
    /// Marks the doors as claimed and hands their gifts back without granting them; that is left to
    /// the caller. A second call finds them claimed and returns an empty list. Rows without a
    /// ticket are passed over.
    /// </summary>
    List<Goods> TakeWhatWaits()
    {
        List<Goods> waiting = [];
        for (var row = 0; row < Rows; row++)
        {
            for (var day = 0; day < Days && day <= (int)GetCurSignDay() && CheckChristmasSignTicketStatus(row); day++)
            {
                if (IsClaimed(row, day))
                    continue;
                waiting.AddRange(GiftOf(row, day));
                GetChristmasSignReward(row + 1, day);
            }
        }
        return waiting;
    }

    public static void GetChristmasSignReward(int groupIndex, int index) => PlayerRuntimeData.GetChristmasSignReward(groupIndex, index);

    // Tickets

    public static void BuyChristmasSignTicket(int groupIndex)
    {
        PlayerRuntimeData.BuyChristmasSignTicket(groupIndex);
        NotifyDot();
    }

    public static bool CheckChristmasSignTicketStatus(int groupIndex) => PlayerRuntimeData.CheckChristmasSignTicketStatus(groupIndex);

    public static void NotifyDot() => RedPointEventSystem.Instance.NotifySubject(ESubjectType.ENET_ChristmasSignRed);

    /// <summary>
    /// The second taken off puts the start just before now: day 1 gives the current day 0, day 10
    /// gives 9, and day 0 starts almost a day ahead and gives -1. The activity itself starts at
    /// least a day back, so that tickets are on sale even for day 0. The end comes 25 days after
    /// the start.
    /// </summary>
    [DebugCommand("Advent calendar: begin anew, on this day from 1 (0: tomorrow)")]
    public static void Begin(int day)
    {
        var start = Now.AddDays(1 - day).AddSeconds(-1);
        PlayerRuntimeData.CreatNewChristmasSignDataInfo(DateText.Write(start), DateText.Write(Now.AddDays(-day - 1)), DateText.Write(start.AddDays(Days + 1)));
        NotifyDot();
        ActivityPanelNew.OnMap?.RefreshInfo();
    }
}
