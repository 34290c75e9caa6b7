/*
 * Exchanges the race's data with the server: the run and its times, the player's group, his score,
 * his fruit and the claim of his reward. TakeEventData must have set eventId and the times before
 * the other requests make sense, since they name the run by it. Answers with a group end in
 * TakeGroup, which rebuilds the lists of runners. Score, fruit and claim are also kept in the
 * player's save, so the race can go on from there when an answer fails to come.
 */
using Tobrellan.Game.CommonDefine;
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.TobrellanApi;
using Action = System.Action;

namespace Tobrellan.Game;

// What the server tells of the race, and what it is told.
public partial class FruitRunActivity
{
    const string Busy = "BusynessDialog";
    const int BestRanks = 3;
    /// <summary>
    /// After a failed request the next one may go out once this has passed, instead of after the
    /// full interval.
    /// </summary>
    static readonly TimeSpan pauseAfterError = TimeSpan.FromSeconds(30);

    public List<Dictionary<string, int>?>? activeTempRewardsList;   // as announced, by place
    public List<Dictionary<string, int>?>? userRewardsList;         // only when there is something to claim
    /// <summary>
    /// Moved back on an error, so it is not always the true time of the last answer; see the error
    /// branch of GetEventUserData.
    /// </summary>
    public DateTime lastTimeOfGetDataFromSever;
    public TimeSpan updateUserDataTnterval = TimeSpan.FromMinutes(5);

    // The run

    public void SeverInitGetEventData() => ServerApi.GetFruitRunData(new() { eventName = FRUITRUN_EVENT_NAME, eventId = -1 }, TakeEventData, null);

    internal void TakeEventData(GetEventDataResult data)
    {
        // The start has to lie before the end, while the results may come in the same second as
        // the end. Times of 100, 200 and 200 pass, and 100, 100 and 200 do not.
        if (data.startTime >= data.endTime || data.endTime > data.resultTime)
        {
            // Warns once for each such run, because eventId takes its number right after. The
            // number -1 gives no warning.
            if (data.eventId != -1 && data.eventId != eventId)
                Log.Warn($"Run {data.eventId} of {FRUITRUN_EVENT_NAME} has its times in the wrong order, so it is not shown");
            eventId = data.eventId;
            EActivityStatus = FruitRunActivityStatus.None;
            return;
        }
        eventId = data.eventId;
        (startTime, endTime, settlementTime) = (Common.ConvertIntDateTime(data.startTime), Common.ConvertIntDateTime(data.endTime), Common.ConvertIntDateTime(data.resultTime));
        settlementDuration = TimeSpan.FromSeconds(data.resultDuration);
        // Read from the old record before a new one can replace it; a missing or unreadable text
        // gives the default time.
        receivedTime = DateText.Read(GetLocalActivityInfo()?.receivedTime) ?? default;
        activeTempRewardsList = RewardFilter(data.rewards);
        (minKeysToShow, minKeysToJoin) = (data.minKeysToShow, data.minKeysToJoin);
        if (CheckIsQualified())
        {
            // A new run must not inherit the group, rewards or status of the one before, so these
            // are emptied before the record is written. For the same run only the times are
            // brought up to date.
            if (CheckNeedCreateNewActivityData())
            {
                (receivedTime, serverEventStatus, userRewardsList) = (default, null, null);
                playerDataList = [];
                previousPlayerDataTempList = [];
                CreatNewFruitRunInfo();
            }
            else
                UpdateLocalInfoTimeData();
            // Set only for a player whose keys suffice; for others the flag keeps its value.
            HavenServerInit = true;
        }
        CheckActivityStatus();
        RefreshCityMapActIconBtn();
    }

    /// <summary>
    /// A moved end counts as a new run even under the same number, and the record starts afresh. If
    /// only the start, the results or the duration move, the record stays.
    /// </summary>
    public bool CheckNeedCreateNewActivityData() =>
        GetLocalActivityInfo() is not { } info || info.eventId != eventId || DateText.Read(info.endTime) != endTime;

    public void UpdateLocalInfoTimeData() =>
        PlayerRuntimeData.UpdateFruitRunTimeInfo(DateText.Write(startTime), DateText.Write(endTime), DateText.Write(settlementTime), $"{settlementDuration:c}");

    public void CreatNewFruitRunInfo() => PlayerRuntimeData.SetFruitRunInfo(new()
    {
        eventId = eventId,
        startTime = DateText.Write(startTime),
        endTime = DateText.Write(endTime),
        settlementTime = DateText.Write(settlementTime),
        receivedTime = DateText.Write(receivedTime),
        settlementDuration = $"{settlementDuration:c}",
        previousPlayerDataList = [],
    });

    /// <summary>Leaves out the avatars and frames that the player has.</summary>
    public List<Dictionary<string, int>?>? RewardFilter(IEnumerable<Dictionary<string, int>?>? list) =>
        list is null ? null : [.. list.Select(static rewards => rewards?.Where(static reward => !IsOwned(reward.Key)).ToDictionary())];

    /// <summary>
    /// A key that is not a number is not an item, so it stays in the reward. Only the entries
    /// inside a place are dropped, never the place itself, so the index from TierOf still finds the
    /// right one.
    /// </summary>
    static bool IsOwned(string prop) => int.TryParse(prop, out var id) && BoosterInfoTable.IsAvatar(CDManager.Data<BoosterInfoTable>().GetType(id)) && PropManager.HaveProp(id);

    // The player and his group

    public void GetEventUserData(bool isNeedAutoJoin, Action? onSucceed, Action? onErr, bool showBusyPanel)
    {
        // The status must be up to date here, because CheckNeedGetEventUserData decides by it.
        CheckActivityStatus();
        // When nothing needs fetching, onSucceed runs at once, before this method returns. Joining
        // always asks the server.
        if (!isNeedAutoJoin && !CheckNeedGetEventUserData())
        {
            onSucceed?.Invoke();
            return;
        }
        // Sends again a fruit whose report has not been confirmed.
        CheckNeedReportCharacterId();
        if (showBusyPanel)
            UIManager.OpenPanel(Busy);
        // eventId can change while the request is under way. An answer for another run than the
        // present one is not taken over, though the panel still closes and the callback still
        // runs.
        var run = eventId;
        ServerApi.GetFruitRunUserData(new() { autoJoin = isNeedAutoJoin, eventName = FRUITRUN_EVENT_NAME, eventId = run, userId = SelfPlayFabID, eventDetail = true }, data =>
        {
            lastTimeOfGetDataFromSever = Global.GetServerTimeUtc();
            if (run == eventId && !string.IsNullOrEmpty(data.userId) && data.groupUsers is not null)
                SetEventUserData(data);
            End(onSucceed);
        }, _ =>
        {
            // Set so that the interval runs out early: an error at 12:00:00 gives 11:55:30, and
            // five minutes from there is 12:00:30.
            lastTimeOfGetDataFromSever = Global.GetServerTimeUtc() - updateUserDataTnterval + pauseAfterError;
            End(onErr);
        });

        // The waiting panel closes before the callback, since that may open a panel of its own.
        void End(Action? next)
        {
            if (showBusyPanel)
                UIManager.ClosePanel(Busy);
            next?.Invoke();
        }
    }

    public bool CheckNeedGetEventUserData()
    {
        if (!CheckIsQualified())
            return false;
        if (GetLocalActivityInfo() is not { } info)
            return true;
        if (GetStartTimeRemainTime() >= 1)
            return false;
        // After the claim the group is needed only for looking back, so it is fetched once when
        // the list is empty and the time on show is not over.
        if (info.hasRecivedRewards)
            return GetJustShowRemainTime() > 0 && playerDataList.Count == 0;
        // While the results are being settled each call asks, as the answer may come at any
        // moment. With a reward ready to claim there is nothing new to learn. In other stages the
        // interval holds back repeated requests.
        return EActivityStatus switch
        {
            FruitRunActivityStatus.SettlementNotReward => true,
            FruitRunActivityStatus.IsCanGetReward => false,
            _ => Global.GetServerTimeUtc() - lastTimeOfGetDataFromSever > updateUserDataTnterval,
        };
    }

    public void SetEventUserData(GetEventUserDataResult result)
    {
        // Without details the last known status stays. Status and rewards are set before
        // TakeGroup, because CheckSelfData uses both to see whether there was nothing to win.
        if (result.eventDetail is { } detail)
            serverEventStatus = detail.eventStatus;
        userRewardsList = RewardFilter(result.rewards);
        if (GetLocalActivityInfo() is null)
            CreatNewFruitRunInfo();
        TakeGroup(result.groupUsers!);
        CheckActivityStatus();
        RefreshFruitRunEnterBtnState();
    }

    /// <summary>
    /// The order matters. The first step saves the player's track and score, the second builds the
    /// runners from them, the third copies those runners, and the last shortens the names in both
    /// lists.
    /// </summary>
    void TakeGroup(List<GroupUser> group)
    {
        CheckSelfData(group);
        TranslateUserData(group);
        ReadPreviousPlayerData();
        CheckIncrrectName();
    }

    // Metres

    /// <summary>The combos of a won level.</summary>
    public void AddSelfScore(int score)
    {
        // Metres count only while the race is running and after a fruit has been chosen; anything
        // else is ignored.
        if (score <= 0 || EActivityStatus != FruitRunActivityStatus.IsAcitve || !IsHaveCharacterId())
            return;
        var total = score + PlayerRuntimeData.GetFruitRunScore();
        // A sum that wraps past the largest int turns negative, and it must not overwrite the
        // saved score.
        if (total < 1)
            return;
        // Kept apart from the total, for TakeMetres in the hub entry to hand out and clear.
        PlayerRuntimeData.SetSelfAddationScore(score);
        PlayerRuntimeData.SetFruitRunScore(total);
        // The group may not be loaded yet. The save has the total then, and TranslateUserData
        // picks it up later.
        if (GetPlayerDataByUserId(SelfPlayFabID, previousData: false) is { } own)
            own.score = total;
        Rank(playerDataList);
        ReportMyScore(total);
    }

    /// <summary>
    /// Sends the whole total and not the gain, so a report that gets lost is made good by the next
    /// one.
    /// </summary>
    public void ReportMyScore(int totleScore) =>
        ServerApi.UpdateFruitRunUserScore(new() { eventName = FRUITRUN_EVENT_NAME, eventId = eventId, userId = SelfPlayFabID, score = totleScore }, null, null);

    public int GetAddationScoreRecord() => PlayerRuntimeData.GetSelfAddationScore();
    public void ClearAddationScoreRecord() => PlayerRuntimeData.SetSelfAddationScore(0);

    // The fruit

    /// <param name="settled">The server has answered, or cannot be reached.</param>
    public void SetPlayerSelectIndex(int characterId, Action? settled = null)
    {
        // Both lists are changed, so that the race does not show the player's old fruit in the
        // earlier state.
        foreach (var own in playerDataList.Concat(previousPlayerDataTempList).Where(runner => runner.id == SelfPlayFabID))
            own.playerIndex = characterId;
        // The answer to the sign-up may have said that the server knows the fruit; it does not know this one.
        PlayerRuntimeData.SetReportPlayerIndexSucceed(false);
        PlayerRuntimeData.SetFruitRunCharacterId(characterId);
        // The choice is already saved as not reported, so if this fails,
        // CheckNeedReportCharacterId sends it again with a later request.
        ReportMyCharacterId(characterId, settled);
    }

    public void ReportMyCharacterId(int characterId, Action? settled = null)
    {
        var run = eventId;
        ServerApi.UpdateFruitRunCharacterId(new() { eventName = FRUITRUN_EVENT_NAME, eventId = run, userId = SelfPlayFabID, characterId = characterId }, answer =>
        {
            PlayerRuntimeData.SetReportPlayerIndexSucceed(true);
            // Whoever ran as this fruit has another one now.
            if (run == eventId && answer.groupUsers is { } group)
                TakeGroup(group);
            RedPointEventSystem.Instance.NotifySubject(ESubjectType.ENET_FruitRunCharacterId);
            settled?.Invoke();
        }, _ => settled?.Invoke());
    }

    public void CheckNeedReportCharacterId()
    {
        // A fruit of -1 means that none has been chosen, so there is nothing to report.
        if (GetLocalActivityInfo() is { characterId: not -1, reportPlayerIndexSucceed: false } info)
            ReportMyCharacterId(info.characterId);
    }

    // Rewards: the first three places have one each, all others share the fourth

    static int TierOf(int rank) => Math.Clamp(rank - 1, 0, BestRanks);

    public bool IfHasActiveTempRewards(int rank) => activeTempRewardsList?.Count >= rank && activeTempRewardsList.ElementAtOrDefault(TierOf(rank)) is not null;
    public Dictionary<string, int>? GetActiveTempRewardsByRank(int rank) => IfHasActiveTempRewards(rank) ? activeTempRewardsList![TierOf(rank)] : null;
    /// <summary>
    /// A reward left in the list is not enough; the status must also say that it can be claimed.
    /// </summary>
    public bool IfHasUserRewards(int rank) => GetActivityStatus() == FruitRunActivityStatus.IsCanGetReward && GetUserRewardsByRank(rank) is not null;
    public Dictionary<string, int>? GetUserRewardsByRank(int rank) => userRewardsList?.ElementAtOrDefault(TierOf(rank));

    public void ReciveRewards(Action? succee, Action? failed, bool showBusyPanel)
    {
        if (showBusyPanel)
            UIManager.OpenPanel(Busy);
        ServerApi.GrantFruitRunUserRewards(new() { eventName = FRUITRUN_EVENT_NAME, eventId = eventId, userId = SelfPlayFabID }, _ =>
        {
            // The save is marked before the status is worked out and the callback runs, so both
            // already see the reward as claimed.
            MarkReceived();
            CheckActivityStatus();
            RefreshFruitRunEnterBtnState();
            Free();
            succee?.Invoke();
            AskForRating();
        }, _ =>
        {
            // Nothing has been marked as received, so the player can try again.
            Free();
            failed?.Invoke();
        });

        void Free()
        {
            if (showBusyPanel)
                UIManager.ClosePanel(Busy);
        }
    }

    /// <summary>
    /// Keeps the time in the field for this session and as text in the save, from where
    /// TakeEventData reads it back.
    /// </summary>
    void MarkReceived()
    {
        receivedTime = Global.GetServerTimeUtc();
        PlayerRuntimeData.SetFruitRunRewardsRecivedState(true);
        PlayerRuntimeData.SetFruitRunReceivedTime(DateText.Write(receivedTime));
    }

    void AskForRating()
    {
        // Only ranks 1 to 3 lead to the question.
        if (GetSelfRank() <= BestRanks)
            RateDialog.AskWhenFree(DremloFile.DmSaveData.RateUsType.FruitRunPlayerRank);
    }
}
