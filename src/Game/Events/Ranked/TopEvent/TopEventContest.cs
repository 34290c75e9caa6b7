/*
 * Adapts the old event manager to the interface that the contest board reads. Standings, event id
 * and time left are asked for at each call, rewards come from the tables under one fixed activity
 * id, and only the last seen rank is kept here.
 */
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.DmEventsDataFileManager;
using Tobrellan.Game.TobrellanApi;
using Action = System.Action;

namespace Tobrellan.Game;

/// <summary>Shows the top event to the board that all ranked events share.</summary>
sealed class TopEventContest : IRankedContest
{
    const int Activity = 100006;

    int seenRank;

    static ActivityManager Event => PlayerRuntimeData.SActMag;

    public List<UserEventsGroup> RankedGroup
    {
        get
        {
            // The returned place is not used. The call stays ahead of the read of MyEventRank, so
            // that any change it makes to the standings shows in the rows.
            Event.GetMyLocalRank();
            // Without standings the list is empty, not null. Other players keep their plain game
            // id, which RankItem parses to ask for the photo.
            return Global.MyEventRank is not { } ranks ? [] : ranks.RankInf.ConvertAll(static line => new UserEventsGroup
            {
                UserId = ActivityManager.IsPlayer(line) ? Global.FBPFmanager.GetLocalPlayFabID() : $"{line.GameID}",
                UserName = line.Name,
                Score = line.Count,
            });
        }
    }

    public List<ResultRewards>? GetCurrentRewardsList(int Rank) =>
        CDManager.Data<DailyBonusInfoTable>().GetBonusItemsByTreasureID(CDManager.Data<ActivityInfoTable>().getRewardPackageFromLevel(Activity, Rank))
            ?.ConvertAll(static item => new ResultRewards { id = item.itemId, num = item.param });

    public int GetCurrentRewardsListLength() => CDManager.Data<ActivityInfoTable>().getRewardPackage(Activity)?.Count ?? 0;
    public int GetSelfScore() => Math.Max(0, PlayerRuntimeData.EventProgress());
    public int GetLastUserRank() => seenRank;
    public void SetLastUserRank(int rank) => seenRank = rank;
    public int GetActivityID() => Event.GetCurrentServerEventID();
    public long GetEndTime() => EventStateManager.GetUtcTime() + GetEndtimeRemainTime();
    public long GetEndtimeRemainTime() => Event.GetCurrentServerEventRamainSecs();
    public EventActivityStatus GetActivityStatus() => GetActivityID() == 0 ? EventActivityStatus.None : EventActivityStatus.IsAcitve;

    // Nobody signs up for it, and no notice tells of it.
    public bool CheckNeedShowNotice() => false;
    public void CheckActivityStatus() { }
    public void SetHavenShownIntroducePanel() { }
    public void RefreshCityMapActIconBtn() { }
    /// <summary>
    /// There is nothing to fetch, so the callback runs at once, inside the call, and failCallback
    /// never does.
    /// </summary>
    public void GetEventUserData(bool isNeedAutoJoin = false, Action? callback = null, Action? failCallback = null) => callback?.Invoke();
}
