/*
 * Deals the cards into pools, draws prizes from them and counts what new deals have cost.
 * RefreshRewardList fills poolList and empties openDict; UserOpenCard then moves one id at a time
 * from a pool to openDict, whose size sets the price of the next card. A prize is thus drawn at
 * the click and not tied to a place beforehand. The methods that pay for a new deal only change
 * counters and diamonds, and the caller must deal afterwards.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

// The cards on the table, what they hide, and what a new deal costs.
public partial class ActivityFlipCardDataMgr
{
    public int CardCount => Table.GetCardCount();

    public ActivityFlipCardInfo? GetReward(int rewardId) => Table.InfoDic.GetValueOrDefault(rewardId);

    /// <summary>The last pool holds the best prizes.</summary>
    public bool IsSuper(int rewardId) => GetReward(rewardId)?.types == Table.GetPoolTypeKey(Table.GetPoolCount() - 1);

    // Turning cards over

    public bool HasRewardData() => data?.poolList?.Exists(static pool => pool.Count > 0) == true;
    /// <summary>
    /// Without a dictionary in the record this is a new one, so entries added to it would be lost;
    /// GetCardReward writes to the record instead.
    /// </summary>
    public Dictionary<int, int> OpenedCardDict() => data?.openDict ?? [];
    public int GetOpenCardCount() => OpenedCardDict().Count;
    public int GetCoinSpendCount() => Table.GetCoinSpendCount(GetOpenCardCount());
    public int GetUserCoinCount() => PropManager.GetPropCount(CoinId);
    public bool CouldOpenCard() => GetUserCoinCount() >= GetCoinSpendCount();

    /// <summary>Takes the coins, draws the prize, gives it to the player and saves. 0 if the card stays as it is.</summary>
    public int UserOpenCard(int index)
    {
        // Read before the draw, because the draw adds to openDict and so changes the price.
        var price = GetCoinSpendCount();
        // The draw stands last because it already takes a card out of its pool; a refused click
        // must not reach it.
        if (!CouldOpenCard() || OpenedCardDict().ContainsKey(index) || GetCardReward(index) is not (> 0 and var reward))
            return 0;
        PropManager.AddProp(CoinId, -price, false);
        foreach (var item in GetReward(reward)?.rewards ?? [])
            PropManager.AddProp(item.itemId, item.itemCount, false);
        PlayerRuntimeData.SaveFlipCardData();
        Global.BeginJumpNum(RewardType.Multifarious);
        // A reward above 0 comes only from an existing record, so data is not null here.
        DataAnalysis.RecordFlipCardOpen(data!.videoRefreshCount + data.diamRefreshCount, GetOpenCardCount(), GetCoinSpendCount(), reward, GetUserCoinCount());
        return reward;
    }

    /// <summary>
    /// Draws a pool by weight, then one of its cards with no regard to weight. The index only says
    /// where the result is noted. The caller saves.
    /// </summary>
    int GetCardReward(int index)
    {
        if (data is not { poolList: { } pools } record)
            return 0;
        var weights = Table.GetOpenPoolWeightList();
        // Weights are paired with pools before the empty ones go, so each pool keeps its own: if
        // the first of three is empty, the second and third still have the second and third
        // weights. A pool without a weight gets 0.
        List<(List<int> Cards, int Weight)> left = [.. pools.Select((pool, place) => (pool, weights.ElementAtOrDefault(place))).Where(static pool => pool.pool.Count > 0)];
        if (left.Count == 0)
            return 0;
        var cards = left[PrizeDraw.Draw(left, static pool => pool.Weight, zeroMayWin: false)].Cards;
        var drawn = Rand.Int(0, cards.Count);
        var reward = cards[drawn];
        // This is the record's own list, not a copy, so the card is gone from the deal.
        cards.RemoveAt(drawn);
        (record.openDict ??= [])[index] = reward;
        return reward;
    }

    // Dealing

    /// <summary>Deals and saves. What comes back is shown before the cards are shuffled; it does not tell where a prize lies.</summary>
    public List<int> RefreshRewardList()
    {
        if (data is not { } record)
            return [];
        record.openDict = [];
        record.poolList = [.. Enumerable.Range(0, Table.GetPoolCount()).Select(static pool => GetRandomRewardId(Table.GetPoolRewardList(pool), Table.GetPoolCardCount(pool), Table.GetPoolRepeat(pool)))];
        PlayerRuntimeData.SaveFlipCardData();
        // A separate list: shuffling it leaves the pools as they are.
        List<int> faces = [.. record.poolList.SelectMany(static pool => pool)];
        for (var place = 0; place < faces.Count; place++)
        {
            var other = Rand.Int(0, faces.Count);
            (faces[place], faces[other]) = (faces[other], faces[place]);
        }
        return faces;
    }

    /// <summary>A pool that is too small repeats its cards anyway.</summary>
    static List<int> GetRandomRewardId(List<ActivityFlipCardInfo> pool, int count, bool repeat)
    {
        // Three cards for five places must repeat; five cards for three places need not.
        repeat |= pool.Count < count;
        List<int> drawn = [];
        // Stops early when no card with a weight above 0 is left, so the result can be shorter
        // than count.
        while (drawn.Count < count && pool.Exists(static card => card.weights > 0))
        {
            var place = PrizeDraw.Draw(pool, static card => card.weights, zeroMayWin: false);
            drawn.Add(pool[place].id);
            // This shortens the list that the caller passed in.
            if (!repeat)
                pool.RemoveAt(place);
        }
        return drawn;
    }

    // A new deal before all cards are open: for diamonds, or for videos

    public int GetDiamSpendCount() => Table.GetDiamSpend(data?.diamRefreshCount ?? 0);
    public int GetVideoNeedCount() => Table.GetVideoLimit(data?.videoRefreshCount ?? 0);
    public int GetVideoLeftCount() => GetVideoNeedCount() - (data?.videoLookCount ?? 0);

    public void UserRefreshByDiam()
    {
        if (data is not { } record)
            return;
        // The counter decides the price, so the price is read before it rises. Whether the player
        // has enough diamonds is checked by the caller.
        var price = GetDiamSpendCount();
        record.diamRefreshCount++;
        PlayerRuntimeData.PlayerDiamons(-price, true, EExpendTargetType.FlipCard, 0, 1);
        Global.BeginJumpNum(RewardType.Diamond);
    }

    public void UserWatchVideo()
    {
        if (data is not { } record)
            return;
        // Never counts past the need: with two needed, a third video leaves it at 2.
        record.videoLookCount = Math.Min(record.videoLookCount + 1, GetVideoNeedCount());
        PlayerRuntimeData.SaveFlipCardData();
    }

    public void UserRefreshByVideo()
    {
        if (data is not { } record)
            return;
        // The videos are used up, and the raised counter below decides how many the next deal
        // needs.
        record.videoLookCount = 0;
        record.videoRefreshCount++;
        PlayerRuntimeData.SaveFlipCardData();
    }
}
