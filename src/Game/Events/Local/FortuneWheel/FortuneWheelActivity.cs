/*
 * Keeps the period in which the packs are sold and counts how often each was bought. A message
 * reaches CheckActivity, which sets the limit, starts a new period or keeps the running one, and
 * loads the saved record into the fields. The questions are answered from those fields, so
 * LoadSaveDataRef has to run before them. A purchase is counted in the saved record and in
 * packBuyTimes alike, and CheckAndHideEnter takes the button away when no pack is left to buy.
 */
using System.Text.Json;
using Tobrellan.Game.ConfigureTable;
using static Tobrellan.Game.DremloFile.DmSaveData;
using Action = System.Action;

namespace Tobrellan.Game;

/// <summary>Three packs whose contents the player turns out of wheels before he buys them. Each can be bought a few times in a period.</summary>
public partial class FortuneWheelActivity : Singleton<FortuneWheelActivity>
{
    public const string FORTUNE_WHEEL_PANEL_NAME = "FortuneWheelPanel";

    /// <summary>
    /// Returned as a count for an index outside the table, since a byte cannot be -1.
    /// </summary>
    const byte NoSuchPack = 255;

    public DateTime startDate, endDate;
    /// <summary>
    /// Holds the counts of the first, second and third pack in that order; null until a record is
    /// loaded.
    /// </summary>
    public List<byte>? packBuyTimes;
    /// <summary>
    /// While true, LoadSaveDataRef returns at once, so it must be set to false before a changed
    /// record can be read.
    /// </summary>
    public bool isGetSaveData;
    public Action? hideEnter;

    /// <summary>
    /// The limit for each pack. It is 0 until a message or Begin sets it, and then no pack can be
    /// bought.
    /// </summary>
    int _maxTimes;

    /// <summary>The panel has not yet opened by itself since the last message.</summary>
    public bool IsNeedAutoShow { get; set; }

    public List<FortuneWheelPackInfo> FortuneWheelPackList => CDManager.Data<FortuneWheelPackInfoTable>().FortuneWheelPackInfo;

    // The period

    public void CheckActivity(string messageStr)
    {
        try
        {
            var message = RemoteValue.Parse(messageStr);
            // The message's values are read before a field changes, so one that fails to parse
            // leaves the running period as it was.
            var (title, start, end) = (message.Text("title"), message.Date("startDate"), message.Date("endDate"));
            _maxTimes = message.Int("isJustOnce");
            IsNeedAutoShow = true;
            // If the running period ends on day 10, the same title ending on day 12 starts a new
            // one, and ending on day 8 keeps the old record with its dates and counts.
            if (CheckNeedCreateNewInfo(title, end))
                CreateNewFortuneWheelPackInfo(title, start, end);
            isGetSaveData = false;
            LoadSaveDataRef();
        }
        catch (JsonException problem)
        {
            Log.Warn($"The news of the fortune wheel makes no sense: {problem.Message}");
        }
    }

    /// <summary>The same title with an earlier end goes on with the period that runs.</summary>
    public bool CheckNeedCreateNewInfo(string title, DateTime endTime) =>
        PlayerRuntimeData.GetFortuneWheelPackData() is not { } period || endTime > (DateText.Read(period.EndTime) ?? default) || title != period.Title;

    public void CreateNewFortuneWheelPackInfo(string title, DateTime startTime, DateTime endTime) =>
        PlayerRuntimeData.CreateNewFortuneWheelInfo(new FortuneWheelPackData { Title = title, StartTime = DateText.Write(startTime), EndTime = DateText.Write(endTime) });

    public void LoadSaveDataRef()
    {
        // Without a record or a readable start the fields stay as they are and the flag stays
        // false, so a later call tries again.
        if (isGetSaveData || PlayerRuntimeData.GetFortuneWheelPackData() is not { } period || DateText.Read(period.StartTime) is not { } start)
            return;
        packBuyTimes = [period.FirstPack, period.SecondPack, period.ThirdPack];
        (startDate, endDate) = (start, DateText.Read(period.EndTime) ?? default);
        isGetSaveData = true;
    }

    /// <summary>
    /// Both ends of the period belong to it. With a limit of 1, counts of 1, 1, 0 keep the event
    /// active, while 1, 1, 1 end it early.
    /// </summary>
    public bool CheckActivityActive() =>
        Global.GetServerTimeUtc() is var now && startDate <= now && now <= endDate && packBuyTimes?.Exists(times => times < _maxTimes) == true;

    /// <summary>
    /// Negative once the end has passed.
    /// </summary>
    public TimeSpan GetActivityLeftTime() => endDate - Global.GetServerTimeUtc();

    // The packs

    public FortuneWheelPackInfo? GetFortuneWheelPackInfoByIndex(byte index) => FortuneWheelPackList.ElementAtOrDefault(index);

    /// <summary>
    /// The index is checked first, so the 255 for an unknown pack is not taken for a count.
    /// </summary>
    public bool GetPackCanBuy(byte index) => IsPack(index) && GetFortuneWheelPackBuyTimes(index) < _maxTimes;

    /// <summary>
    /// Gives 0 for a known pack while no record is loaded.
    /// </summary>
    public byte GetFortuneWheelPackBuyTimes(byte index) => IsPack(index) ? packBuyTimes?.ElementAtOrDefault(index) ?? 0 : NoSuchPack;

    /// <summary>
    /// One purchase of three reads "(1/3)". A negative or too large index gives empty text, as does
    /// a record not yet loaded.
    /// </summary>
    public string GetCanBuyTimesStr(int index) => index >= 0 && index < packBuyTimes?.Count ? $"({packBuyTimes[index]}/{_maxTimes})" : "";

    /// <summary>Counts a purchase. Whoever calls it grants the goods in the same frame.</summary>
    public void SetFortuneWheelPackInfoByInfo(byte index)
    {
        if (!IsPack(index))
            return;
        // The saved count and the loaded one rise together, because the record is not read again
        // after a purchase.
        PlayerRuntimeData.SetFortunePackState(index);
        if (index < packBuyTimes?.Count)
            packBuyTimes[index]++;
    }

    bool IsPack(byte index) => index < FortuneWheelPackList.Count;

    // The hub's button

    public void SetHideEnterAction(Action? hide) => hideEnter = hide;

    public void CheckAndHideEnter()
    {
        // Looks at the counts and not at the time; without loaded counts the button stays.
        if (packBuyTimes?.TrueForAll(times => times >= _maxTimes) == true)
            hideEnter?.Invoke();
    }

    /// <summary>
    /// Writes a record without asking CheckNeedCreateNewInfo, so it replaces a running period
    /// whatever its end. The limit becomes 1 and the flag is cleared to make the load below read
    /// the new record; the hub is refreshed last, when the fields are ready.
    /// </summary>
    [DebugCommand("Fortune wheel: begin anew, for so many days")]
    public void Begin(int days)
    {
        var now = Global.GetServerTimeUtc();
        CreateNewFortuneWheelPackInfo($"test {DateText.Write(now)}", now, now.AddDays(days));
        (_maxTimes, isGetSaveData) = (1, false);
        LoadSaveDataRef();
        ActivityPanelNew.OnMap?.RefreshInfo();
    }
}
