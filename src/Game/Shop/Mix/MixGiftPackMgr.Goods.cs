/*
 * Chooses the goods for each place of the mix gift pack and remembers them, so later calls give
 * the same item. GoodsOf looks in the save first; otherwise a normal place tries Favourite and
 * then Plain, and another place goes to CheckSpecialRewardsByPos. The order of calls matters: a
 * remembered item is closed to later normal places through IsTaken, and the liked list shrinks as
 * it is used.
 */
using Tobrellan.Game.ConfigureTable;
using static Tobrellan.Game.PlayerRuntimeData;

namespace Tobrellan.Game;

// What lies in each place. It is chosen once in a campaign.
public partial class MixGiftPackMgr
{
    const int TimedBoosterPlace = 3, FramePlace = 6, AvatarPlace = 7;

    /// <summary>The goods of a place: those of last time, else new ones that are remembered. Takes from the favourites what it uses up.</summary>
    public MixGiftPackRewards? GoodsOf(int pos, bool isNormal, List<int> liked)
    {
        if (GetMixGiftPackRewardsItem().Find(item => item.ItemPos == pos) is { } stored)
        {
            liked.Remove(stored.PropId);
            // Only the id and place are remembered; the amount is looked up again, and an item the
            // table lacks counts as 1, as One gives it.
            return new(stored.PropId, AmountOf(pos, stored.PropId) ?? 1);
        }
        var goods = isNormal ? Favourite(pos, liked) ?? Plain(pos) : CheckSpecialRewardsByPos(pos);
        // A place that found nothing is not remembered, so the next call tries again.
        if (goods is not null)
            AddMixGiftPackItems(new(goods.Id, pos));
        return goods;
    }

    /// <summary>
    /// In the booster place the first liked prop that CheckSpecialRewards knows wins: 100206 and
    /// 100202 map to -1 and 100902, so 100902 is given. With no match the table's goods stand in.
    /// </summary>
    public MixGiftPackRewards? CheckSpecialRewardsByPos(int pos) => pos switch
    {
        2 or 10 or 11 => Table.GetMixGiftRewardsByPos(pos),
        TimedBoosterPlace => One(LikedProps().Select(CheckSpecialRewards).FirstOrDefault(static id => id > 0)) ?? Table.GetMixGiftRewardsByPos(pos),
        FramePlace => One(Frame()) ?? Alternate(pos),
        AvatarPlace => One(Avatar()) ?? Alternate(pos),
        _ => null,
    };

    /// <summary>An hour of the same booster without end.</summary>
    public int CheckSpecialRewards(int rewardsId) => rewardsId switch
    {
        100201 => 101102,
        100202 => 100902,
        100203 => 101002,
        100204 => 101202,
        _ => -1,
    };

    public static List<int> LikedProps() => GetPlayerLikedProps()?.ConvertAll(static prop => prop.PropId) ?? [];

    static MixGiftPackRewards? One(int id) => id > 0 ? new(id, 1) : null;

    /// <summary>
    /// 0 means there was nothing to pick, and One turns it into null.
    /// </summary>
    static int Any(List<int> ids) => ids.Count > 0 ? ids[Rand.Int(0, ids.Count)] : 0;

    /// <summary>
    /// The basic goods are searched before the alternates, so they win when both hold the id; null
    /// means the place has no positive amount of it.
    /// </summary>
    static int? AmountOf(int pos, int id) =>
        (Table.GetMixGiftAlternateRewardsByPos(pos) ?? []).Prepend(Table.GetMixGiftRewardsByPos(pos)).FirstOrDefault(goods => goods?.Id == id && goods.Amount > 0)?.Amount;

    bool IsTaken(int id) => GetMixGiftPackRewardsItem().Exists(item => item.PropId == id);

    MixGiftPackRewards? Alternate(int pos) => Table.GetMixGiftAlternateRewardsByPos(pos)?.Find(goods => goods.Amount > 0 && !IsTaken(goods.Id));

    MixGiftPackRewards? Plain(int pos) => Table.GetMixGiftRewardsByPos(pos) is { Amount: > 0 } basic && !IsTaken(basic.Id) ? basic : Alternate(pos);

    // The last favourite that is left is never offered.
    MixGiftPackRewards? Favourite(int pos, List<int> liked)
    {
        while (liked.Count > 0)
        {
            var id = Any(liked);
            liked.Remove(id);
            // The id is gone from the caller's list even when it is rejected here. A list of one
            // gives null, and GoodsOf turns to Plain.
            if (liked.Count > 0 && !IsTaken(id) && AmountOf(pos, id) is { } amount)
                return new(id, amount);
        }
        return null;
    }

    static int Frame()
    {
        // The remembered frame is given until the player owns it; the next pick is then stored, so
        // further calls agree on it.
        if (!PropManager.HaveProp(GetMixGiftPackFrameId()))
            return GetMixGiftPackFrameId();
        var other = Any([.. CDManager.Data<FrameInfoTable>().GetAllHaveNotFrames().Where(static frame => frame.OutputType.Count > 0).Select(static frame => frame.FrameId)]);
        if (other > 0)
            SetMixGiftPackFrameId(other);
        return other;
    }

    int Avatar()
    {
        if (GetMixGiftPackAvatarId() is > 0 and var stored && !PropManager.HaveProp(stored))
            return stored;
        var start = DateText.Read(GetStartTime()) ?? default;
        // Year and month as one number: March 2031 gives 203103, and only heads with a lower
        // SellEndTime, such as 203102, enter the draw.
        var month = (start.Year * 100) + start.Month;
        var lacking = CDManager.Data<HeadImageInfoTable>().GetAllNotHaveHeadImages();
        return Any([.. lacking.Where(head => head.OutputType.Count > 0 && head.SellEndTime < month).Select(static head => head.itemID)]);
    }
}
