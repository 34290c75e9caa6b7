using System.Text.Json;
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>
/// The cooking challenge: the levels of one restaurant in their order, each week of another one. A loss leads back to the last
/// checkpoint that was won.
/// </summary>
public partial class RestaurantChallengeActivity : Singleton<RestaurantChallengeActivity>
{
    public const int ACTIVITY_ID = 2;   // in the table of weekly events
    public const string PANEL_NAME = "RestaurantChallengePanel";

    const int FinalTreasure = 8101004;
    const int Spins = 2;   // at a checkpoint: a free one, and one for an ad

    public static readonly List<int> ENABLED_REGION_LIST = [14, 16, 18, 32, 33, 34, 35, 37, 39, 42, 8, 10, 9, 38, 40, 43, 36, 20, 11, 5, 6, 12, 19, 21, 22, 23, 25, 28, 31, 41];

    /// <summary>The city level that was chosen before a panel with challenge levels opened.</summary>
    public LevelInfo? LevelInfoBeforeOpenPanel;

    public List<LevelInfo> LevelList = [];
    public bool _isNeedAutoShow;     // a challenge level has ended since the panel last opened
    public bool _isNeedUnLockAnim;   // and was won

    bool _isHasLoad, _finalRewards;
    DremloFile.DmSaveData.TableItem? source;   // the save that all of this was read from

    public int RestaurantID { get; private set; }
    public int Progress { get; set; }

    static RestaurantChallengeData? Record => PlayerRuntimeData.GetLocalChallengeData();

    public void LoadLocalSave()
    {
        if (_isHasLoad && source == PlayerRuntimeData.SaveDataRef)
            return;
        _isHasLoad = false;
        if (Record is not { RegionID: not 0 } record)
        {
            (RestaurantID, Progress, LevelList) = (0, 0, []);
            return;
        }
        (RestaurantID, Progress, _finalRewards) = (record.RegionID, record.Progress, record.FinalReward);
        LevelList = CDManager.Data<RestaurantChallengeLevelInfoTable>().GetLevelsByShopType(RestaurantID) ?? [];
        (_isHasLoad, source) = (true, PlayerRuntimeData.SaveDataRef);
    }

    // Its time

    public bool CheckActivityIsActive()
    {
        LoadLocalSave();
        return DateText.Read(PlayerRuntimeData.GetLocalChallengeEndTime()) > Global.GetServerTimeUtc() || LocalizedActivityManager.Instance.CheckActiveVezChallenge();
    }

    public TimeSpan GetActivityLeftTime() => (DateText.Read(PlayerRuntimeData.GetLocalChallengeEndTime()) ?? default) - Global.GetServerTimeUtc();

    public void CreateNewActivityInfo(int region, string endTime)
    {
        CreateNewDataInfo(region, ActiveMode.Local, endTime);
        Reload();
    }

    public void CreateNewDataInfo(int newRegion, ActiveMode mode, string endTime) =>
        PlayerRuntimeData.CreateNewChallengeData(new() { RegionID = newRegion, EndTime = endTime, ActiveMode = mode });

    void Reload()
    {
        _isHasLoad = false;
        LoadLocalSave();
    }

    /// <summary>A challenge that a message brings: "regionId", "startTime" and "endTime".</summary>
    public void ParsingMessage(string msg)
    {
        try
        {
            using var message = JsonDocument.Parse(msg);
            var region = int.Parse($"{message.RootElement.GetProperty("regionId")}");
            var (start, end) = (DateText.Read($"{message.RootElement.GetProperty("startTime")}"), DateText.Read($"{message.RootElement.GetProperty("endTime")}"));
            if (start is null || end is null)
                throw new FormatException("no dates");
            if (Global.GetServerTimeUtc() < start)
                return;
            var endText = DateText.Write(end.Value);
            if (CheckNeedCreateNewActivity(region, ActiveMode.DDNA, endText))
                CreateNewDataInfo(region, ActiveMode.DDNA, endText);
            Reload();
        }
        catch (Exception problem) when (problem is JsonException or KeyNotFoundException or FormatException or OverflowException or InvalidOperationException)
        {
            Log.Info($"a challenge that cannot be read is left out: {problem.Message}");
        }
    }

    public bool CheckNeedCreateNewActivity(int newRegion, ActiveMode mode, string endTime) =>
        Record is not { } record || DateText.Read(record.EndTime) is not { } end || Global.GetServerTimeUtc() > end || (record.ActiveMode != mode && record.HistoryRecord == 0);

    // Levels

    public LevelInfo? GetCurrentLevelInfo()
    {
        LoadLocalSave();
        return GetLevelInfoByLvl(Progress + 1);
    }

    public LevelInfo? GetLevelInfoByLvl(int level) => LevelList.Find(info => info.lvl == level);
    public bool IsCheckPointLevel(int levelId) => GetLevelInfoByLvl(levelId) is { checkPoint: true };
    public bool CheckHaveLevel() => Progress < LevelList.Count;
    public bool HasWonAll => LevelList.Count > 0 && !CheckHaveLevel();

    /// <summary>Where a loss leads: the last checkpoint that was won, or the start.</summary>
    public int GetCheckPointLevelID() => LevelList.FindLast(level => level.checkPoint && level.lvl <= Progress)?.lvl ?? 0;

    public void SetProgress(bool isWin)
    {
        LoadLocalSave();
        (_isNeedAutoShow, _isNeedUnLockAnim) = (true, isWin);
        Progress = isWin ? Math.Min(Progress + 1, LevelList.Count) : GetCheckPointLevelID();
        PlayerRuntimeData.SetChallengeProgress(Progress);
        NotifyChallengeTurntableState();
    }

    /// <summary>Of the level just won. One that was won before pays nothing, unless it is the highest.</summary>
    public List<BonusItem> GetLevelWinRewards()
    {
        if (Progress < 1 || Progress > LevelList.Count || Progress < Record?.HistoryRecord)
            return [];
        if (CDManager.Data<DailyBonusInfoTable>().GetBonusItemsByTreasureID(LevelList[Progress - 1].generalReward) is not { } rewards)
            return [];
        PlayerRuntimeData.SetChallengeHistory(Progress);
        return rewards;
    }

    /// <summary>For all levels; null once it was claimed.</summary>
    public List<BonusItem>? GetFinalRewards() => _finalRewards ? null : CDManager.Data<DailyBonusInfoTable>().GetBonusItemsByTreasureID(FinalTreasure);

    public void SetFinalReward()
    {
        PlayerRuntimeData.SetChallengeFinalReward(true);
        _finalRewards = true;
    }

    // The wheels of the checkpoints

    public int GetCheckPointState(int checkpoint) => Record?.CheckPointState?.GetValueOrDefault(checkpoint) ?? 0;

    public bool CheckRedPoint()
    {
        LoadLocalSave();
        return LevelList.Exists(level => level.lvl <= Progress && level.checkPoint && GetCheckPointState(level.lvl) < Spins);
    }

    public void NotifyChallengeTurntableState() => RedPointEventSystem.Instance.NotifySubject(ESubjectType.ENET_RestaurantChallenge);

    // Free spins that nobody took, and the gift for all levels
    List<Goods> TakeWhatWaits()
    {
        LoadLocalSave();
        List<Goods> waiting = [];
        foreach (var level in LevelList.Where(level => level.lvl <= Progress && level.checkPoint && GetCheckPointState(level.lvl) == 0))
        {
            if (CDManager.Data<RestaurantChallengeJackpotInfoTable>().GetJackpotRewadsById(level.checkPointReward, isCheckPoint: true) is not { Count: > 0 } pool)
                continue;
            var prize = pool[PrizeDraw.Draw(pool, static prize => prize.wt)];
            PlayerRuntimeData.SetChallengeCheckPoint(level.lvl);
            waiting.Add(new(prize.itemId, prize.num));
        }
        if (!HasWonAll || GetFinalRewards() is not { } rewards)
            return waiting;
        SetFinalReward();
        waiting.AddRange(rewards.ConvertAll(static item => new Goods(item.itemId, item.param)));
        return waiting;
    }

    // What opens by itself

    public bool CheckNeedShowMainPanel() => CheckActivityIsActive() && _isNeedAutoShow;
    public void OnShowRestaurantChallengePanel() => _isNeedAutoShow = false;
    public void SetPlayUnLockAnim(bool value) => _isNeedUnLockAnim = value;
    public bool IsNeedUnlockAnim() => _isNeedUnLockAnim && CheckHaveLevel();
    public bool CheckNeedShowJackpot() => CheckNeedShowMainPanel() && GameModeBase.GameWin && IsCheckPointLevel(Progress);
    public bool CheckCanUnlockActivity() => false;
}
