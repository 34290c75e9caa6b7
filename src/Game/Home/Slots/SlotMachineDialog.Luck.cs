/*
 * Decides what a pull brings and grants it before a reel moves. onPull takes the payment, has Draw
 * pick an outcome, turns that into symbols for the reels and into a prize, saves the prize and
 * only then starts the show. An outcome is either a place in scontCostRewardItems, counted from 0,
 * or one of two negative codes for a miss, which still pays yacht gold. Type, ItemID, ItemCount,
 * mTurnIdx and mIsReward carry the result on to the reels and the prize display.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

// What comes of a pull.
public sealed partial class SlotMachineDialog
{
    public const int ThreeDifferent = -2, TwoEqual = -3;
    public const int contYachtGoldID = 999;
    public const float contOneRate = 0.15f, contTwoRate = 0.6f;
    public const int NoLuckyMustWinNum = 10;
    public const int ThreeDiffYachtGoldNum = 30, TwoDiffYachtGoldNum = 50;
    /// <summary>
    /// Rand.Int leaves out its upper bound, so city gold runs from 50 to 199 and yacht gold from 50
    /// to 149.
    /// </summary>
    public const int contMinCityGolds = 50, contMaxCityGolds = 200, contMinYachtGolds = 50, contMaxYachtGolds = 150;
    public const int contMaxDiamonds = 200;

    const int Diamonds = 100401, CityGold = 100402, YachtGold = 100801;
    const int DiamondSymbol = 3;   // its place in the list

    /// <summary>
    /// The order is shared: a place here is also the row in scontRewardRaties and, plus one, the
    /// symbol sent to the reels. Moving an entry changes its odds and its symbol, and DiamondSymbol
    /// must still point at Diamonds.
    /// </summary>
    public static readonly int[] scontCostRewardItems = [100203, 100201, 100501, Diamonds, CityGold, 100202, 100101, 100103, contYachtGoldID];

    /// <summary>Which symbol wins, in running sums out of 100: for paid pulls, and for free ones.</summary>
    public static readonly int[,] scontRewardRaties = { { 11, 8 }, { 23, 11 }, { 25, 11 }, { 26, 11 }, { 49, 71 }, { 60, 76 }, { 76, 89 }, { 90, 89 }, { 100, 100 } };

    /// <summary>Draws since the last win.</summary>
    public static int NoLuckyIdx;

    public bool mWorking;
    public bool IsFree;
    public bool mIsReward;          // three of a kind
    public bool ISFirstYGold;       // the first pull of a save
    public RewardType Type;
    public int ItemID, ItemCount;

    /// <summary>The symbol that each reel is to show, from 1.</summary>
    public readonly int[] mTurnIdx = new int[3];

    static int GoldCity => Math.Min(16, PlayerRuntimeData.CanSelectWorld());

    [DebugCommand("Slot machine: always win symbol 1 to 9 (0: chance)")]
    public static void ForceSymbol(int symbol) => CommonDefine.Common.num = symbol;

    public void onPull()
    {
        if (mWorking)
            return;
        // Read before Pay clears mHasBuy and before ChangeBtnState works out the next price; it
        // picks the column of odds in CalcReward.
        IsFree = PullType == PaysNothing && !mHasBuy;
        // Must come before the new prize is stored, because it puts away the old one by Type and
        // ItemID.
        EndFountain();
        mWorking = true;
        DailyTaskManager.Instance.CheckDailyTask(EDailyTaskType.EDTT_PlaySlot, 1);
        ActivityTaskManager.Instance.CheckActivityTask(EActivityTaskType.PlaySlot, 1);
        Pay();
        ChangeBtnState();   // before the prize, which the button would give away

        var outcome = Draw();
        mIsReward = outcome >= 0;
        ChooseSymbols(outcome);
        (Type, ItemID, ItemCount) = PrizeOf(outcome);
        ISFirstYGold = false;
        SaveRewardInfo();
        StartReels();
    }

    int Draw()
    {
        // The first pull of a save skips both the forced symbol and the odds, and leaves
        // NoLuckyIdx alone. PrizeOf then sees ISFirstYGold and gives 10 diamonds instead of 200.
        if (PlayerRuntimeData.IsSlotFirstPlay() != 0)
            return CommonDefine.Common.num is >= 1 and <= SlotReel.Symbols and var forced ? forced - 1 : CalcReward();
        ISFirstYGold = true;
        PlayerRuntimeData.SlotPlayed(1);
        return DiamondSymbol;
    }

    /// <summary>0: three different symbols, 1: two equal ones, 2: three of a kind.</summary>
    public int RandomResult()
    {
        var result = Rand.Part switch { <= contOneRate => 0, <= contTwoRate => 1, _ => 2 };
        if (result == 2)
            NoLuckyIdx = 0;
        if (NoLuckyIdx >= NoLuckyMustWinNum)
        {
            NoLuckyIdx = 0;
            return 2;
        }
        // A rolled win passes here as well and leaves 1, while a forced win has returned with 0.
        // So nine misses after a rolled win bring the counter to 10, and the next draw wins
        // whatever the roll.
        NoLuckyIdx++;
        return result;
    }

    /// <summary>The place of the winning symbol in the list, or one of the two ways to miss.</summary>
    public int CalcReward()
    {
        if (RandomResult() is < 2 and var miss)
            return miss == 0 ? ThreeDifferent : TwoEqual;
        var lot = Rand.Int(0, 100);
        var symbol = 0;
        // Stops at the first running sum above the lot, at the latest at the closing 100. A paid
        // lot of 25 passes 11, 23 and 25 and takes place 3; a free lot of 11 goes on to 71, place
        // 4, since equal sums leave places 2 and 3 no share.
        while (lot >= scontRewardRaties[symbol, IsFree ? 1 : 0])
            symbol++;
        return symbol;
    }

    void ChooseSymbols(int outcome)
    {
        Array.Fill(mTurnIdx, outcome >= 0 ? outcome + 1 : AnySymbolBut());
        if (outcome == TwoEqual)
        {
            // Only the second or third reel changes, so the first is one of the pair: 4, 4, 4 may
            // become 4, 7, 4.
            mTurnIdx[Rand.Int(1, 3)] = AnySymbolBut(mTurnIdx[0]);
        }
        else if (outcome == ThreeDifferent)
        {
            mTurnIdx[1] = AnySymbolBut(mTurnIdx[0]);
            mTurnIdx[2] = AnySymbolBut(mTurnIdx[0], mTurnIdx[1]);
        }
    }

    static int AnySymbolBut(params int[] taken)
    {
        var others = Enumerable.Range(1, SlotReel.Symbols).Except(taken).ToList();
        return others[Rand.Int(0, others.Count)];
    }

    (RewardType Type, int Item, int Count) PrizeOf(int outcome) => (outcome < 0 ? outcome : scontCostRewardItems[outcome]) switch
    {
        TwoEqual => (RewardType.YGold, YachtGold, TwoDiffYachtGoldNum),
        ThreeDifferent => (RewardType.YGold, YachtGold, ThreeDiffYachtGoldNum),
        contYachtGoldID => (RewardType.YGold, YachtGold, Rand.Int(contMinYachtGolds, contMaxYachtGolds)),
        CityGold => (RewardType.Gold, CityGold, Rand.Int(contMinCityGolds, contMaxCityGolds)),
        Diamonds => (RewardType.Diamond, Diamonds, ISFirstYGold ? contExchangeDiamonds : contMaxDiamonds),
        var prop => (RewardType.Prop, prop, 1),
    };

    public void SaveRewardInfo()
    {
        switch (Type)
        {
            case RewardType.YGold:
                PlayerRuntimeData.YachtGolds(ItemCount, EExpendTargetType.Undefined, true);
                break;
            case RewardType.Gold:
                PropManager.AddCurrentCityGolds(ItemCount, GoldCity);
                break;
            case RewardType.Diamond:
                PlayerRuntimeData.PlayerDiamons(ItemCount, true, EExpendTargetType.Undefined, 0, 0);
                break;
            default:
                PropManager.AddProp(ItemID, 1, true);
                DailyTaskManager.Instance.CheckDailyTask(EDailyTaskType.EDTT_SlotRewardProp, 1);
                break;
        }
        PlayerRuntimeData.Save();
        SendDDnaEvent(Type, ItemCount);
    }

    public void SendDDnaEvent(RewardType rewardType, int count)
    {
        DataAnalysis.RecordSlotPlayed(pullCostType.ToString(), PullSlotCostAmount, rewardType == RewardType.Prop ? $"{rewardType}{ItemID}" : $"{rewardType}", count);
        (pullCostType, PullSlotCostAmount) = (SlotPullCostType.None, 0);
    }
}
