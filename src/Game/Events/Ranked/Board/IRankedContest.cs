using Tobrellan.Game.DmEventsDataFileManager;
using Tobrellan.Game.TobrellanApi;

namespace Tobrellan.Game;

/// <summary>A ranked event, as its board sees it.</summary>
public interface IRankedContest
{
    /// <summary>The player's group, the best first.</summary>
    List<UserEventsGroup> RankedGroup { get; }

    int GetSelfScore();
    int GetLastUserRank();
    void SetLastUserRank(int rank);
    List<ResultRewards>? GetCurrentRewardsList(int Rank);
    int GetCurrentRewardsListLength();

    int GetActivityID();
    long GetEndTime();
    long GetEndtimeRemainTime();
    bool CheckNeedShowNotice();
    void CheckActivityStatus();
    EventActivityStatus GetActivityStatus();
    void SetHavenShownIntroducePanel();
    void RefreshCityMapActIconBtn();

    /// <summary>How the player stands. With the first argument he joins.</summary>
    void GetEventUserData(bool isNeedAutoJoin = false, Action? callback = null, Action? failCallback = null);
}
