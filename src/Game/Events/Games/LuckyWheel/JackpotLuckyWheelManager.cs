using System.Text.Json;
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.TobrellanApi;

namespace Tobrellan.Game.DmJackpotLuckyWheel;

/// <summary>
/// The jackpot wheel. Enough levels won in a row let it turn once; then the next stage's wheel takes its place, and the third one
/// comes again until the event ends.
/// </summary>
public static partial class JackpotLuckyWheelManager
{
    public const int LuckyWheelEventID = 1;

    const int Diamonds = (int)EProp.EP_PropDiamonds;
    const int UsualNeed = 10;
    const string Wheels = "JackpotWheels";

    /// <summary>In seconds since year 1, as the record keeps it.</summary>
    public static double CurrentEndtimeTicks;

    public static JackpotInfo? CurrentJackpotLuckyWheelInfo;

    /// <summary>Who won the jackpot last, as the game's server tells.</summary>
    public static JackpotUser? LastGetJackpotUser;

    /// <summary>The event has not yet been shown in this run.</summary>
    public static bool isNeedShowNotice = true;

    /// <summary>From 1 to 3.</summary>
    public static int Stage => PlayerRuntimeData.GetJackpotLuckyWheelState() + 1;

    static StageInfo? StageOf(int id)
    {
        foreach (var stage in CurrentJackpotLuckyWheelInfo?.stages ?? [])
            if (stage.id == id)
                return stage;
        return null;
    }

    // The event

    /// <summary>A later end is a new event; an earlier one is old news.</summary>
    public static void DDNAInfoSetJackpotInfo(string text)
    {
        Log.Info($"The jackpot wheel's event: {text}");
        try
        {
            var info = JsonSerializer.Deserialize<JackpotInfo>(text, WireJson.Options) ?? throw new JsonException("It is empty");
            Accept(info, DateText.Seconds(RemoteValue.DateOf(info.endDate, nameof(info.endDate))));
        }
        catch (JsonException problem)
        {
            DataAnalysis.RecordLogMessage($"Jackpot is not valid :  {text} {nameof(JackpotLuckyWheelManager)} {nameof(DDNAInfoSetJackpotInfo)} ({problem.Message})");
        }
    }

    static void Accept(JackpotInfo info, double end)
    {
        if (CurrentEndtimeTicks == 0)
            CurrentEndtimeTicks = PlayerRuntimeData.GetJackPotDataInfoEndTimeTicks();
        if (CurrentEndtimeTicks > end)
            return;
        if (CurrentEndtimeTicks < end)
            LateGifts.Pay(Entry.Owes!);
        CurrentJackpotLuckyWheelInfo = info;
        Prefs.Set(Wheels, JsonSerializer.Serialize(info, WireJson.Options));
        if (CurrentEndtimeTicks < end)
        {
            CurrentEndtimeTicks = end;
            PlayerRuntimeData.CreatNewJackpotDataInfo(end);
        }
        if (LastGetJackpotUser is null)
            GetLastGetJackpotPlayerData();
    }

    public static bool CheckIfTimeOut() => CurrentEndtimeTicks < DateText.Seconds(Global.GetServerTimeUtc());
    public static double GetEndTimeTicks() => CurrentEndtimeTicks;
    public static int SecondsLeft() => (int)(CurrentEndtimeTicks - DateText.Seconds(Global.GetServerTimeUtc()));
    public static int GetEventID() => LuckyWheelEventID;
    public static string GetActivityName() => "LuckyWheel";
    public static bool CheckNeedShowNotice() => isNeedShowNotice && !CheckIfTimeOut();

    // The streak

    public static bool CountsHere => Entry.CountsHere();

    public static void RestaurantGameDoneProcess(bool isWined)
    {
        // A spin that was earned and broken off comes after the next win: no lost level takes it away.
        if (CheckIfTimeOut() || !CountsHere || (!isWined && CheckIfCanDisplayLuckyWheel()))
            return;
        PlayerRuntimeData.SetJackpotDataSequenWinTimes(isWined);
        if (isWined)
            GetLastGetJackpotPlayerData();
    }

    public static int GetHavenSequenWinTimes() => PlayerRuntimeData.GetJackpotDataSequenWinTimes();
    public static int GetNeedWinTotalCount() => StageOf(Stage)?.levelNeeded ?? UsualNeed;
    public static bool CheckIfCanDisplayLuckyWheel() => !CheckIfTimeOut() && StageOf(Stage) is { } stage && GetHavenSequenWinTimes() >= stage.levelNeeded;
    public static bool CheckNeedOpenDiscontinueRemindPanel() => !CheckIfTimeOut() && CountsHere && GetHavenSequenWinTimes() > 0;

    // It was won, and then the event was over: the wheel turns without the player. Nobody sends its prizes any more.
    static List<Goods> TakeSpin()
    {
        if (GetHavenSequenWinTimes() == 0)
            return [];
        CurrentJackpotLuckyWheelInfo ??= LastKnown();
        if (StageOf(Stage) is not { rewards: { Count: > 0 } prizes, levelNeeded: var wins } || GetHavenSequenWinTimes() < wins)
            return [];
        var won = prizes[PrizeDraw.Draw(prizes, static prize => prize.wt)];
        if (won.itemId == Diamonds)
            AfterGetJackpotRecordInfoToSever(won.num);
        PlayerRuntimeData.JackpotLuckyWheelDonePart();
        return [new(won.itemId, won.num)];
    }

    static JackpotInfo? LastKnown()
    {
        try
        {
            return JsonSerializer.Deserialize<JackpotInfo>(Prefs.Text(Wheels, "{}"), WireJson.Options);
        }
        catch (JsonException problem)
        {
            Log.Warn($"The last wheels in the preferences cannot be read: {problem.Message}");
            return null;
        }
    }

    // The prizes

    public static List<RewardsInfo>? GetRewardItemList(int luckwheelstate) => StageOf(luckwheelstate)?.rewards;
    public static int GetThJackPotBigRewardCount() => GetThJackPotBigRewardCount(Stage);
    public static int GetThJackPotBigRewardCount(int state) => GetRewardItemList(state)?.Find(static prize => prize.itemId == Diamonds).num ?? 0;

    // The last winner

    public static void GetLastGetJackpotPlayerData() =>
        ServerApi.GetJackpotData(new() { eventId = LuckyWheelEventID, userId = Global.FBPFmanager.GetLocalPlayFabID() }, static answer =>
        {
            if (answer.lastJackpotUser is null)
                return;
            LastGetJackpotUser = answer.lastJackpotUser;
            DownLoadJackpotPlayerPic(null);
        }, null);

    public static void DownLoadJackpotPlayerPic(Action<string>? action)
    {
        if (LastGetJackpotUser is { avatarUrl: { } picture, userId: { } id })
            Global.FBPFmanager.DownLoadSinglePlayerPic(picture, id, action);
    }

    public static void AfterGetJackpotRecordInfoToSever(int jackpot) => ServerApi.RecordJackpot(new()
    {
        userId = Global.FBPFmanager.GetLocalPlayFabID(),
        eventId = LuckyWheelEventID,
        stage = Stage,
        jackpot = jackpot,
    }, null, null);
}
