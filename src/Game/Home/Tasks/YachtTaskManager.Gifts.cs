using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

// Tasks are counted in groups, with up to three gifts on the way through each.
public partial class YachtTaskManager
{
    public const int GiftAhead = 0, GiftReady = 1, GiftTaken = -1;

    static YachtRewardsPhaseInfoTable Groups => CDManager.Data<YachtRewardsPhaseInfoTable>();
    static List<int> Received => PlayerRuntimeData.GetReceivedYachtGiftIDs() ?? [];

    public YachtRewardsPhaseInfo? CurrentGroup => Groups.GetGroupInfos(GetCurrentGroupID(), isGroup: true);

    int TasksBeforeGroup => Groups.GetMaxTaskCountByGroupID(GetCurrentGroupID() - 1);

    /// <summary>The first with a gift that is not taken yet.</summary>
    public int GetCurrentGroupID() => Groups.CheckBeforeGroupGiftNotReceive(Received);

    public List<int>? GetStageGiftEnable() => CurrentGroup?.Stage.ConvertAll(stage =>
        GetCompletedTaskCount() < stage.TasksCount ? GiftAhead : Received.Contains(stage.stageID) ? GiftTaken : GiftReady);

    /// <summary>Only notes it; the caller grants what is in it.</summary>
    public void ReceiveStageGift(int id)
    {
        if (Received.Contains(id))
        {
            Log.Warn($"The yacht's gift {id} has been taken before");
            return;
        }
        Received.Add(id);
        PlayerRuntimeData.PlayerNeedSave = true;
    }

    /// <summary>How many tasks the group has, and after how many of them each gift comes.</summary>
    public int GetProgressGiftsInfo(out List<int> stageTaskCounts)
    {
        var before = TasksBeforeGroup;
        stageTaskCounts = CurrentGroup?.Stage.ConvertAll(stage => stage.TasksCount - before) ?? [];
        return Groups.GetCurrentGroupTaskCount(GetCurrentGroupID());
    }

    /// <summary>0 to 1, in whole hundredths.</summary>
    public float GetProgressInCurrentGroup()
    {
        var (done, all) = (GetCompletedTaskCount() - TasksBeforeGroup, GetProgressGiftsInfo(out _));
        return done >= all ? 1 : Math.Max(0, MathF.Round((float)done / all * 100) / 100);
    }
}
