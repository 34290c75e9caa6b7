using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.GuildSystem;
using static Tobrellan.Game.DremloFile.DmSaveData;

namespace Tobrellan.Game;

// Whatever a piece or a box holds is the player's as soon as it is claimed. The panel shows it afterwards.
public partial class PuzzleActivityManager
{
    public int GetAvatarId() => Prize(PlayerRuntimeData.GetPuzzleActivityAvatarId());
    public int GetFrameId() => Prize(PlayerRuntimeData.GetPuzzleActivityFrameId());
    public bool CheckIsClaimedAvatarReward() => CheckActivityIsActive() && PlayerRuntimeData.CheckIsClaimedPuzzleAvatarReward();
    public bool CheckIsClaimedFrameReward() => CheckActivityIsActive() && PlayerRuntimeData.CheckIsClaimedPuzzleFrameReward();

    public List<BonusItem> GetBoxRewardByBoxId(int boxId) =>
        PlayerRuntimeData.GetRewardsByBoxId(boxId)?.ConvertAll(static reward => new BonusItem { itemId = reward.id, param = reward.Amount }) ?? [];

    public static List<Goods> TaskRewards(PuzzleTaskItem task) =>
        Gift.Sum(CDManager.Data<DailyBonusInfoTable>().GetBonusItemsByTreasureID(task.RewardId)?.Select(static item => new Goods(item.itemId, item.param)) ?? []);

    /// <summary>What a piece hides besides.</summary>
    public static List<Goods> EasterEgg(PuzzleTaskItem task) => Gift.Sum(task.SpecialRewards?.Select(static reward => new Goods(reward.id, reward.Amount)) ?? []);

    public List<Goods> BoxRewards(int boxId) => Gift.Sum(GetBoxRewardByBoxId(boxId).Select(static item => new Goods(item.itemId, item.param)));

    public bool ClaimPuzzle(PuzzleTaskItem task)
    {
        if (!CheckPuzzleIsWaitClaim(task.PuzzleIndex))
            return false;
        SetPuzzleIsClaimed(task.PuzzleIndex);
        Gift.Grant(Gift.Sum([.. TaskRewards(task), .. EasterEgg(task)]), startsEnergy: true);
        return true;
    }

    public bool ClaimBox(int boxId)
    {
        if (!CheckChestIsWaitClaim(boxId))
            return false;
        SetBoxIsClaimed(boxId);
        Gift.Grant(BoxRewards(boxId), startsEnergy: true);
        return true;
    }

    /// <summary>The avatar and the frame of a whole picture, each once.</summary>
    public List<Goods> ClaimFinalRewards()
    {
        List<Goods> prizes = [];
        if (!IsComplete)
            return prizes;
        if (GetAvatarId() is not -1 and var avatar && !CheckIsClaimedAvatarReward())
        {
            PlayerRuntimeData.SetIsClaimedPuzzleAvatarReward();
            prizes.Add(new(avatar, 1));
        }
        if (GetFrameId() is not -1 and var frame && !CheckIsClaimedFrameReward())
        {
            PlayerRuntimeData.SetIsClaimedPuzzleFrameReward();
            prizes.Add(new(frame, 1));
        }
        if (prizes.Count == 0)
            return prizes;
        Gift.Grant(prizes, startsEnergy: true);
        GuildManager.Instance.ServerPuzzleAllClear(GetPuzzleActivityEventTypeString());
        return prizes;
    }

    int Prize(int id) => id > 0 && CheckActivityIsActive() ? id : -1;
}
