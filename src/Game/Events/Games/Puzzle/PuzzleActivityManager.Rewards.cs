/*
 * Hands out what pieces, boxes and the whole picture hold, going by the saved state. The Take
 * methods check that something waits, mark it claimed and return its goods; the Claim methods also
 * grant them. A claimed piece can make boxes wait, and the avatar and frame wait once the boxes
 * are all claimed, so the order is pieces, boxes, final prizes. TakeWhatWaits keeps to it for
 * leftovers and returns the goods without granting them.
 */
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.GuildSystem;
using static Tobrellan.Game.DremloFile.DmSaveData;

namespace Tobrellan.Game;

// Whatever a piece or a box holds is the player's as soon as it is claimed. The panel shows it afterwards.
public partial class PuzzleActivityManager
{
    /// <summary>
    /// Gives -1 when the event is not running or has no such prize.
    /// </summary>
    public int GetAvatarId() => Prize(PlayerRuntimeData.GetPuzzleActivityAvatarId());
    public int GetFrameId() => Prize(PlayerRuntimeData.GetPuzzleActivityFrameId());
    public bool CheckIsClaimedAvatarReward() => CheckActivityIsActive() && PlayerRuntimeData.CheckIsClaimedPuzzleAvatarReward();
    public bool CheckIsClaimedFrameReward() => CheckActivityIsActive() && PlayerRuntimeData.CheckIsClaimedPuzzleFrameReward();

    public List<BonusItem> GetBoxRewardByBoxId(int boxId) =>
        PlayerRuntimeData.GetRewardsByBoxId(boxId)?.ConvertAll(static reward => new BonusItem { itemId = reward.id, param = reward.Amount }) ?? [];

    public static List<Goods> TaskRewards(PuzzleTaskItem task) => Gift.Sum(PackSale.ContentsOf(task.RewardId));

    /// <summary>What a piece hides besides.</summary>
    public static List<Goods> EasterEgg(PuzzleTaskItem task) => Gift.Sum(task.SpecialRewards?.Select(static reward => new Goods(reward.id, reward.Amount)) ?? []);

    public List<Goods> BoxRewards(int boxId) => Gift.Sum(GetBoxRewardByBoxId(boxId).Select(static item => new Goods(item.itemId, item.param)));

    public bool ClaimPuzzle(PuzzleTaskItem task) => Claim(Take(task));

    public bool ClaimBox(int boxId) => Claim(TakeBox(boxId));

    /// <summary>
    /// Null means there was nothing to claim. An empty list still counts as a claim, since the
    /// piece or box has been marked by then.
    /// </summary>
    static bool Claim(List<Goods>? won)
    {
        if (won is null)
            return false;
        Gift.Grant(won, startsEnergy: true);
        return true;
    }

    List<Goods>? Take(PuzzleTaskItem task)
    {
        if (!CheckPuzzleIsWaitClaim(task.PuzzleIndex))
            return null;
        // Marking the piece also checks the boxes, so a column or row it completes is waiting
        // before the goods are even granted.
        SetPuzzleIsClaimed(task.PuzzleIndex);
        return Gift.Sum([.. TaskRewards(task), .. EasterEgg(task)]);
    }

    List<Goods>? TakeBox(int boxId)
    {
        if (!CheckChestIsWaitClaim(boxId))
            return null;
        SetBoxIsClaimed(boxId);
        return BoxRewards(boxId);
    }

    /// <summary>
    /// Does not ask whether the event is running, so prizes earned late still wait. An id of 0 or
    /// less means the event has no such prize, and nothing waits for it.
    /// </summary>
    bool FinalPrizesWait => IsComplete
        && ((PlayerRuntimeData.GetPuzzleActivityAvatarId() > 0 && !PlayerRuntimeData.CheckIsClaimedPuzzleAvatarReward())
            || (PlayerRuntimeData.GetPuzzleActivityFrameId() > 0 && !PlayerRuntimeData.CheckIsClaimedPuzzleFrameReward()));

    /// <summary>The avatar and the frame of a whole picture, each once; also when the last piece falls just after the event's end.</summary>
    public List<Goods> ClaimFinalRewards()
    {
        var prizes = TakeFinalRewards();
        // The claimed marks are set by now, so a second call finds no prizes and returns an empty
        // list.
        Gift.Grant(prizes, startsEnergy: true);
        return prizes;
    }

    List<Goods> TakeFinalRewards()
    {
        List<Goods> prizes = [];
        if (!IsComplete)
            return prizes;
        if (PlayerRuntimeData.GetPuzzleActivityAvatarId() is > 0 and var avatar && !PlayerRuntimeData.CheckIsClaimedPuzzleAvatarReward())
        {
            PlayerRuntimeData.SetIsClaimedPuzzleAvatarReward();
            prizes.Add(PropManager.NewOrDiamonds(new(avatar, 1)));   // all pictures bring the same pair
        }
        if (PlayerRuntimeData.GetPuzzleActivityFrameId() is > 0 and var frame && !PlayerRuntimeData.CheckIsClaimedPuzzleFrameReward())
        {
            PlayerRuntimeData.SetIsClaimedPuzzleFrameReward();
            prizes.Add(PropManager.NewOrDiamonds(new(frame, 1)));
        }
        // The guild hears of a finished picture just when a prize was newly taken, not on later
        // calls.
        if (prizes.Count == 0)
            return prizes;
        GuildManager.Instance.ServerPuzzleAllClear(GetPuzzleActivityEventTypeString());
        return Gift.Sum(prizes);
    }

    // Pieces first: they may fill a row, and all rows the picture.
    List<Goods> TakeWhatWaits()
    {
        // The spread runs through all the pieces at once. Left lazy, the boxes below would be
        // checked before the pieces that fill them are claimed.
        List<Goods> waiting = [.. (PlayerRuntimeData.GetPuzzleTasks() ?? []).SelectMany(task => Take(task) ?? [])];
        waiting.AddRange(Enumerable.Range(0, BoxCount).SelectMany(box => TakeBox(box) ?? []));
        waiting.AddRange(TakeFinalRewards());
        return waiting;
    }

    int Prize(int id) => id > 0 && CheckActivityIsActive() ? id : -1;
}
