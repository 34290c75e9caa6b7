using System.Text.Json;
using System.Text.Json.Nodes;
using Tobrellan.Game.CommonDefine;
using Tobrellan.Game.TobrellanApi;

namespace Tobrellan.Game;

/// <summary>The season that runs: when, with which stages. Points, rewards and tickets are in the files beside this one, the player's share in his record.</summary>
public partial class BattlePassActivity : Singleton<BattlePassActivity>
{
    public const int NoSeason = -1;

    const int LastPlainSeason = 40;
    const int MiniFrame = 9;
    const int ThemesWithoutBadge = (int)ActivityType.Parrot;
    const string SeasonFile = "BattlePassInfo";

    public readonly List<int> TutorialList = [4380, 4381, 4382, 4383];

    public int localEventId = NoSeason;
    public ActivityType currentType;
    public bool isMiniPass;
    public GetSeasonDataResult? SeasonRewardInfo;
    public List<NewSeasonStage>? seasonRewardList;
    public bool isInited;
    public bool showedNotice;

    /// <summary>Two tickets, a golden and a silver one. Older seasons and mini passes have a single one.</summary>
    public bool HasTwoTickets => localEventId > LastPlainSeason && !IsMiniPass();

    /// <summary>What the season's pictures and panels are called after.</summary>
    public string ThemePart => IsMiniPass() ? "mini" : $"{localEventId}";

    /// <summary>The avatar frame that comes with a ticket.</summary>
    public int Frame => IsMiniPass() ? MiniFrame : localEventId;

    // Announcing

    /// <summary>Without a text it goes on with the season of the save.</summary>
    public void initBattlePassInfo(string seasonEventInfoStr)
    {
        try
        {
            if (!TakeAnnouncement(seasonEventInfoStr))
                return;
        }
        catch (Exception problem) when (problem is JsonException or FormatException or OverflowException or InvalidOperationException)
        {
            DataAnalysis.RecordLogMessage($"seasonEventInfoStr  is not valid :  {seasonEventInfoStr}  in BattlePassActivity   initBattlePassInfo()  head");
            return;
        }
        if (TryGetSeasonRewardInfo(localEventId))
            InitBattlePassInfo();
        else if (ServerApiHttp.Instance != null)   // a save can be read before there is a net
            AskForSeason(localEventId);
    }

    public void SetActivityTypeAndLocalEventId(int eventID) => (localEventId, currentType) = (eventID, (ActivityType)eventID);

    bool TakeAnnouncement(string text)
    {
        if (string.IsNullOrEmpty(text))
        {
            GoOnWithSaved();
            return localEventId > 0;
        }
        var told = JsonNode.Parse(text)!.AsObject();
        Log.Info($"Season: {told["eventName"]}");
        var season = int.Parse($"{told["eventId"]}");
        // Seasons may lie differently in a newer game's calendar. Who is in the middle of one ends it, with its gifts as they were.
        if (CheckIfNotTimeOut() && PlayerRuntimeData.GetBattlePassDataInfoPhaseNum() != season)
        {
            GoOnWithSaved();
            return SeasonRewardInfo?.eventId != localEventId;
        }
        SetActivityTypeAndLocalEventId(season);
        isMiniPass = told["miniPass"]?.GetValue<bool>() ?? false;
        return localEventId != NoSeason;
    }

    void GoOnWithSaved()
    {
        if (PlayerRuntimeData.GetEventIdIfActive() is not NoSeason and var saved)
            (localEventId, currentType, isMiniPass) = (saved, (ActivityType)saved, PlayerRuntimeData.GetBattlePassIsMiniPass());
    }

    void AskForSeason(int season) => ServerApi.GetSeasonData(new() { eventId = season }, answer =>
    {
        // Another season may have been announced meanwhile.
        if (season != localEventId || !IsWhole(answer))
            return;
        SeasonRewardInfo = answer;
        InitBattlePassInfo();
        Save();
    }, static problem => Log.Info($"The season's stages did not come: {problem.ErrorMessage}"));

    /// <summary>Screens count on rising scores from 0 on and on a last stage behind the others.</summary>
    static bool IsWhole(GetSeasonDataResult season)
    {
        var stages = season.stages ?? [];
        var isWhole = season.endTime > season.startTime && stages.Count > 2 && stages[0].score == 0
            && !stages.Index().Any(one => one.Item.stage != one.Index || (one.Index > 0 && one.Item.score <= stages[one.Index - 1].score));
        if (!isWhole)
            Log.Error($"Season {season.eventId} is left out: its stages or times are in disorder");
        return isWhole;
    }

    /// <summary>Takes the stages from the last start. Only the first announcement does: any later one may bring news.</summary>
    public bool TryGetSeasonRewardInfo(int eventID)
    {
        if (SeasonRewardInfo is not null || BinarySave.Load<GetSeasonDataResult>(SeasonFile) is not { } saved || saved.eventId != eventID || !IsWhole(saved))
            return false;
        (SeasonRewardInfo, seasonRewardList) = (saved, saved.stages);
        var now = Global.GetServerTimeUtc();
        return Common.ConvertIntDateTime(saved.startTime) <= now && now < Common.ConvertIntDateTime(saved.endTime);
    }

    public void InitBattlePassInfo()
    {
        seasonRewardList = SeasonRewardInfo!.stages;
        FindSpecialGifts();
        var (start, end) = (Common.ConvertIntDateTime(SeasonRewardInfo.startTime), Common.ConvertIntDateTime(SeasonRewardInfo.endTime));
        // With only its end moved it is the season that the player has, or had.
        var isKnown = PlayerRuntimeData.GetBattlePassDataEventType() == localEventId && startTime < end && start < endTime;
        if (!isKnown && PlayerRuntimeData.CheckRefreshBattlePassDataInfo(localEventId, end))
            BeginSeason(start, end);
        if (!isInited)
            (lastSumScore, lastFinalBoxScore) = (GetSumScore(), GetBattlePassFinalBoxScore());
        isInited = true;
        if (UIManager.GetExistencePanelByName<ActivityPanelNew>("ActivityPanelNew") is { IsFirstOpen: false } hub)
            hub.RefreshBattlePassEnterBtn();
        FestivalActivityPanelNew.OnMap?.RefreshBattlePassEnterBtn();
        PlayerRuntimeData.InitLiveTime();
    }

    void BeginSeason(DateTime start, DateTime end)
    {
        LateGifts.Pay(Entry.Owes!);
        PlayerRuntimeData.CreatNewBattlePassDataInfo(DateText.Write(start), DateText.Write(end), null, SeasonRewardInfo!.eventId, (int)currentType, isMiniPass);
        (lastSumScore, lastFinalBoxScore, localAddScore, showedNotice) = (0, 0, 0, false);
        BeginnerGuideManager.Instance.ClearSpecifiedTutorial(TutorialList);
    }

    public void Save() => BinarySave.Save(SeasonRewardInfo, SeasonFile);

    // The stages
    public List<NewSeasonStage>? GetSeasonRewardList() => seasonRewardList;
    public int GetSeasonRewardInfoCount() => seasonRewardList?.Count ?? 0;
    public NewSeasonStage? GetSeasonRewardInfoByID(int index) => index >= 0 && index < GetSeasonRewardInfoCount() ? seasonRewardList![index] : null;
    public int GetSeasonRewardInfoMaxLevel() => seasonRewardList is { Count: > 0 } stages ? stages.Max(static stage => stage.stage) : -1;
    public int GetFinalBoxLv() => seasonRewardList is { Count: > 0 } stages ? stages[^1].stage : -1;

    // Which season
    public int GetBattlePassEventID() => localEventId;
    public ActivityType GetActivityType() => currentType != ActivityType.Normal ? currentType : (ActivityType)PlayerRuntimeData.GetBattlePassDataEventType();
    public bool IsMiniPass() => isMiniPass || (localEventId == NoSeason && PlayerRuntimeData.GetBattlePassIsMiniPass());
    public bool CheckCanShowBattlePassScoreIcon() => (int)currentType > ThemesWithoutBadge && CheckIfActivityNotTimeOut();

    // Its time
    public DateTime startTime => PlayerRuntimeData.GetBattlePassStartTime();
    public DateTime endTime => PlayerRuntimeData.GetBattlePassEndTime();
    public DateTime GetEndTimeTicks() => endTime;
    public bool CheckIfNotTimeOut() => Global.GetServerTimeUtc() is var now && startTime <= now && now < endTime;
    public bool CheckIfNotTimeOutAndInited() => CheckIfNotTimeOut() && isInited;
    public bool CheckIfActivityNotTimeOut() => isInited && Global.GetServerTimeUtc() < endTime;   // counts before the start too
    public bool CheckActivityInited() => isInited;
    public bool CheckActivityTimeOut() => Global.GetServerTimeUtc() > endTime;
    public bool CheckGetRewardTimeOut() => CheckActivityTimeOut();
    public virtual bool CheckActivityNotTimeOut() => Global.GetServerTimeUtc() <= endTime;
    public TimeSpan GetDistanceStartTimeSpan() => startTime - Global.GetServerTimeUtc();
    public TimeSpan GetActivityTimeSpan() => endTime - Global.GetServerTimeUtc();
    public TimeSpan GetGetRewardTimeSpant() => GetActivityTimeSpan();
    public double SecondsLeft() => GetActivityTimeSpan().TotalSeconds;

    public bool CheckNeedShowNotice()
    {
        if (showedNotice || GetDistanceStartTimeSpan() <= TimeSpan.Zero)
            return false;
        return showedNotice = true;
    }
}
