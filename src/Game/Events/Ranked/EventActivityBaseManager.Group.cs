using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.DmEventsDataFileManager;
using Tobrellan.Game.TobrellanApi;

namespace Tobrellan.Game;

// The player's group, his place in it, and what each place is worth.
public abstract partial class EventActivityBaseManager<T>
{
    public List<UserEventsGroup> TempUserGroupList = [];
    public Dictionary<int, List<ResultRewards>> CurrentActRewardsDic = [];   // by rank
    public int SelfRank;
    public int LastSelfRank;   // as the player saw it last
    public int TempSelfScore;

    protected static string? Me => Global.FBPFmanager?.GetLocalPlayFabID();

    public int GetSelfScore() => TempSelfScore;
    public int GetLastUserRank() => LastSelfRank;
    public void SetLastUserRank(int rank) => LastSelfRank = rank;

    public List<UserEventsGroup> RankedGroup => Ranked(Store.GetEventUserGroup((int)eventType) ?? []);

    /// <summary>Best first. The player stands before others with his score; they keep their order.</summary>
    public static List<UserEventsGroup> Ranked(IEnumerable<UserEventsGroup> group) =>
        [.. group.OrderByDescending(static user => user.Score).ThenByDescending(static user => user.UserId == Me)];

    public virtual void SaveUserGroupWithSorted(List<GroupUser>? groupUserList)
    {
        TempUserGroupList = Ranked((groupUserList ?? []).Select(static user => new UserEventsGroup
        {
            UserId = user.userId,
            UserName = user.displayName,
            Score = user.currentScore,
            AvatarUrl = user.avatarUrl,
            AvatarFrame = user.avatarFrame,
        }));
        Store.SetEventUserGroup((int)eventType, TempUserGroupList);
        GetMySelfRankInUserGrops();
    }

    /// <summary>0 when he is in no group.</summary>
    public virtual int GetMySelfRankInUserGrops()
    {
        if (Record is not { UserEventsGroup: { } group } record)
            return 0;
        record.UserEventsGroup = Ranked(group);
        var rank = record.UserEventsGroup.FindIndex(static user => user.UserId == Me) + 1;
        if (rank > 0)
            SelfRank = rank;
        return rank;
    }

    /// <summary>Brings both scores to the higher one. True when the server has to be told.</summary>
    public bool CheckSelfScoreInSeverGroup(List<GroupUser>? groupUserList)
    {
        if (groupUserList?.Find(static user => user.userId == Me) is not { } own)
            return false;
        var isNews = own.currentScore < TempSelfScore;
        own.currentScore = TempSelfScore = Math.Max(own.currentScore, TempSelfScore);
        return isNews;
    }

    /// <summary>Each entry is the reward of the next rank. What cannot be had twice is left out for who has it.</summary>
    public virtual void SetCurrentRewardsDic(List<Dictionary<string, int>>? rewards)
    {
        CurrentActRewardsDic.Clear();
        foreach (var (place, reward) in (rewards ?? []).Index())
        {
            CurrentActRewardsDic[place + 1] = [.. from item in reward ?? []
                                                  where int.TryParse(item.Key, out _)
                                                  let id = int.Parse(item.Key)
                                                  where !BoosterInfoTable.IsAvatar(CDManager.Data<BoosterInfoTable>().GetType(id)) || !PropManager.HaveProp(id)
                                                  select new ResultRewards { id = id, num = item.Value }];
        }
    }

    public List<ResultRewards>? GetCurrentRewardsList(int Rank) => CurrentActRewardsDic.GetValueOrDefault(Rank);
    public int GetCurrentRewardsListLength() => CurrentActRewardsDic.Count;
}
