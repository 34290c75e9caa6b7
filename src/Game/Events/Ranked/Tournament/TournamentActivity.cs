/*
 * Keeps the tournament's state for the player: the pool of levels, the place in it, the level on
 * offer and the score. The pool is made from the run's end time, while place and score lie in
 * Store. GetTopRankActivityLevelInfo hands the board the next level, and ActProcessDataAfterWin
 * moves the place on, adds the points and offers the level after it. EActivityStatus decides what
 * the map shows and what a click on the icon opens.
 */
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.DmEventsDataFileManager;
using Tobrellan.Game.DmNetwork;

namespace Tobrellan.Game;

/// <summary>Points that the board still has to count up.</summary>
public enum ShowGetScoreAnimType
{
    None,
    One,
    Three,
}

/// <summary>The tournament: levels of restaurants that the player knows, one after another, for one point each or three.</summary>
public partial class TournamentActivity : EventActivityBaseManager<TournamentActivity>, IEventActivity
{
    const int Type = (int)ActivityEventType.tournament;
    const int CitiesToStartEarly = 8;
    const string Board = "StageClearEventDialog";

    public override ActivityEventType eventType { get; set; } = ActivityEventType.tournament;

    /// <summary>
    /// Set by a win and reset by the board, once it has taken the gain or when it is cleared.
    /// </summary>
    public ShowGetScoreAnimType IsNeedShowGetScore;
    public TournamentLevelGenerator? tournamentlevelGenerator;
    /// <summary>
    /// Stays the same object until a win or ClearActTempData, so reopening the board offers the
    /// same copy.
    /// </summary>
    public LevelInfo? currentLevelInfo;
    public LevelInfo? LevelInfoBeforeOpenPanel;   // the city's

    /// <summary>
    /// End time of the run that the present pool was made for.
    /// </summary>
    int seed;

    public static bool IsTournamentLevel => PlayerRuntimeData.LevelInfo?.levelType == (int)LevelType.LT_Tournament;

    public string GetActivityName() => "Champinons";

    public override void LocalInitOver()
    {
        base.LocalInitOver();
        TornamentLevelPoolInit();
    }

    public override void ServerInitOver()
    {
        // Only the first call sets LastSelfRank. A later one would wipe out the difference between
        // the old rank and the new.
        if (HavenServerInit)
            return;
        HavenServerInit = true;
        LastSelfRank = SelfRank;
    }

    public override void ClearActTempData()
    {
        currentLevelInfo = null;
        IsNeedShowGetScore = ShowGetScoreAnimType.None;
        base.ClearActTempData();
    }

    protected override EventInfo NewRecord()
    {
        var record = base.NewRecord();
        record.LevelPlayedCountDic = null;
        return record;
    }

    public void ClientSaveDataError() => ClearActLocalSaveData();

    // Its levels

    /// <summary>The pool follows from the run's end. It keeps the restaurants that the player had when it was made.</summary>
    public void TornamentLevelPoolInit()
    {
        if (tournamentlevelGenerator is not null && seed == (int)endTime)
            return;
        seed = (int)endTime;
        tournamentlevelGenerator = new(seed, GetCanRandomMaxShopID(), CDManager.Data<LevelInfoTable>().GetRegionLevelInfos());
    }

    public int GetCanRandomMaxShopID()
    {
        // The newest restaurant counts only once isPassedLevelInShopId holds for it. With 12 as
        // the newest and none passed there, the pool goes up to 11.
        var newest = PlayerRuntimeData.PlayerMaxRegion();
        return PlayerRuntimeData.isPassedLevelInShopId(newest) ? newest : newest - 1;
    }

    public int GetActivityPoolIdx() => Store.GetLevelPoolIndex(Type);

    /// <summary>The level that is next. Null while there is no pool.</summary>
    public LevelInfo? GetTopRankActivityLevelInfo()
    {
        // The end time may have changed since the last call, and the place below must be looked up
        // in the pool of the present run.
        TornamentLevelPoolInit();
        LevelPoolIdx = GetActivityPoolIdx();
        // A stored 0 is checked against the score: 0 points give place 0 again, while 8 points
        // give place 6.
        if (LevelPoolIdx == 0)
        {
            LevelPoolIdx = TournamentLevelGenerator.ComputePoolIdxFromScore(TempSelfScore);
            Store.SetLevelPoolIndex(Type, LevelPoolIdx);
        }
        OfferLevel(currentLevelInfo ?? tournamentlevelGenerator!.GenerateLevel(LevelPoolIdx));
        // The mark that IsTournamentLevel looks for. GenerateLevel returns a clone, so the level
        // in the table keeps its own type.
        if (currentLevelInfo is { } level)
            level.levelType = (int)LevelType.LT_Tournament;
        return currentLevelInfo;
    }

    void OfferLevel(LevelInfo? level)
    {
        currentLevelInfo = level;
        Store.SetCurrentLevelID(Type, level?.id ?? 0);
    }

    // A won level

    public override void ActProcessDataAfterWin()
    {
        if (EActivityStatus != EventActivityStatus.IsAcitve)
            return;
        // The place moves on before the run is compared, so it does so even for a win that brings
        // no points.
        LevelPoolIdx = GetActivityPoolIdx() + 1;
        Store.SetLevelPoolIndex(Type, LevelPoolIdx);
        if (CurrentEventSerilaNum != Store.GetCurrentEventSerialNum(Type))
            return;
        // A challenge is known by its time goal, which CreateChallengeLevel sets. Without a chosen
        // level the comparison is false and the win counts one point.
        var isChallenge = PlayerRuntimeData.LevelInfo?.goals.time >= 1;
        IsNeedShowGetScore = isChallenge ? ShowGetScoreAnimType.Three : ShowGetScoreAnimType.One;
        TempSelfScore = Store.GetEventsSelfScore(Type) + (isChallenge ? 3 : 1);
        // Stored before the sending, because UpdateUserEventScore reads the total from Store.
        // Without a network it waits there for a later sending.
        Store.SetEventsSelfScore(Type, TempSelfScore, CurrentEventSerilaNum);
        OfferLevel(tournamentlevelGenerator?.GenerateLevel(LevelPoolIdx));
        if (CheckNetwork.Check())
            UpdateUserEventScore();
        GetMySelfRankInUserGrops();
    }

    // On the map

    public string GetNowMySelfRank() => CheckNetwork.Check() && SelfRank != 0 ? $"{SelfRank}" : "";

    /// <summary>
    /// While the results are pending, the icon makes its entrance only if they can be fetched.
    /// </summary>
    public override bool CheckPlayEnterAnimation() => EActivityStatus switch
    {
        EventActivityStatus.NoQualify or EventActivityStatus.isWaitRegister or EventActivityStatus.IsAcitve or EventActivityStatus.IsCanGetReward or EventActivityStatus.IsJustShow => true,
        EventActivityStatus.IsPending => CanFetchResults,
        _ => false,
    };

    public override void CheckIfNeedAutoShowPanel()
    {
        // Opens by itself when a reward waits, or after a tournament game, when the tournament
        // level is still the chosen one.
        if (EActivityStatus == EventActivityStatus.IsCanGetReward || (EActivityStatus == EventActivityStatus.IsAcitve && IsTournamentLevel))
            MultiPanelCtrl.Instance.AddOneControlledAutoOpenData(Board, null, null, -1);
    }

    public override bool CheckNeedShowNotice() => base.CheckNeedShowNotice() && CheckIfIsQualified();

    public override void ActivityUIIconBtnOnClick() => UITopRankActBtnOnClick();

    public void UITopRankActBtnOnClick()
    {
        // Results that are pending have to be fetched first, so FetchResults is given the board's
        // name. Any status not listed here opens nothing.
        if (EActivityStatus is EventActivityStatus.IsAcitve or EventActivityStatus.IsCanGetReward or EventActivityStatus.IsJustShow)
            UIManager.OpenPanel(Board);
        else if (EActivityStatus is EventActivityStatus.NoQualify or EventActivityStatus.isWaitRegister)
            UIManager.OpenPanel("StageClearEventFirstPanel");
        else if (EActivityStatus == EventActivityStatus.IsPending)
            FetchResults(Board);
    }
}
