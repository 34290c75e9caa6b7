/*
 * Answers what a stage gives on a track, whether the player owns the track and whether the gift is
 * taken. Stage data comes from seasonRewardList, where a stage's number is also its index; what
 * was taken is asked of PlayerRuntimeData. RewardOf, Owns and IsTaken are the base on which
 * WaitingGifts and the last box rest. FindSpecialGifts fills specialGiftArray from the stages, so
 * InitBattlePassInfo calls it after setting them.
 */
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.TobrellanApi;
using static Tobrellan.Game.DremloFile.DmSaveData;

namespace Tobrellan.Game;

/// <summary>The rewards of a stage: for everybody, or behind a ticket. Plain is the single ticket's.</summary>
public enum PassTrack
{
    Free,
    Plain,
    Silver,
    Golden,
}

// What the stages give, and what was taken.
public partial class BattlePassActivity
{
    const string BoxIcon = "Assets/CommonPanel/Texture/Common/Textures/Box";
    const int FirstSeasonWithOwnGifts = 7;
    /// <summary>
    /// Closes specialGiftArray only. The box itself is found as the highest stage in the season's
    /// data, so the two have to agree.
    /// </summary>
    const int FinalStage = 41;

    /// <summary>One paid reward in a list. A box has an icon and no item.</summary>
    public readonly record struct RewardInfo(string iconPath, int itemID, int count);

    /// <summary>Stages whose paid reward stays with the player for good; the last entry is the box.</summary>
    public int[] specialGiftArray = [1, 3, 5, FinalStage];
    public List<RewardInfo> curLevelTicksList = [];

    public static bool IsPet(int kind) => kind == 14;
    public static bool IsForHome(int kind) => kind is 15 or 51;
    public static bool IsSpecial(int kind) => BoosterInfoTable.IsAvatar(kind) || IsPet(kind) || IsForHome(kind);

    // By track

    /// <summary>The best track of this season: the golden one, or the only one.</summary>
    public PassTrack BestTrack => HasTwoTickets ? PassTrack.Golden : PassTrack.Plain;

    public static SeasonStageReward? RewardOf(NewSeasonStage? stage, PassTrack track) => track switch
    {
        PassTrack.Free => stage?.freeReward,
        PassTrack.Plain => stage?.ticketReward,
        PassTrack.Silver => stage?.silverPremiumReward,
        _ => stage?.goldenPremiumReward,
    };

    /// <summary>
    /// Free is settled before the inner switch, whose last arm would otherwise ask for the golden
    /// ticket.
    /// </summary>
    public bool Owns(PassTrack track) => track == PassTrack.Free || GetBattlePassDataTicksState(track switch
    {
        PassTrack.Plain => NewBattlePassState.NotPurchased,
        PassTrack.Silver => NewBattlePassState.PurchaseSilver,
        _ => NewBattlePassState.PurchaseGolden,
    });

    /// <summary>
    /// With two tickets the flags are (golden, paid): Free asks (false, false), Silver (false,
    /// true) and Golden (true, true), so free gifts go through the silver lookup.
    /// </summary>
    public bool IsTaken(int stage, PassTrack track) => HasTwoTickets
        ? CheckBattlePassRewardIsReceivedNew(stage, track == PassTrack.Golden, track != PassTrack.Free)
        : CheckBattlePassRewardIsReceived(stage, track != PassTrack.Free);

    /// <summary>
    /// Must pass the same flags as IsTaken, or a gift would be marked in one place and looked for
    /// in another.
    /// </summary>
    public void Take(int stage, PassTrack track)
    {
        if (HasTwoTickets)
            GetBattlePassRewardIsReceovedNew(stage, track == PassTrack.Golden, track != PassTrack.Free);
        else
            GetBattlePassRewardIsReceived(stage, track != PassTrack.Free);
    }

    // The player's record
    public bool CheckBattlePassRewardIsReceived(int id, bool isPayReward) =>
        HasTwoTickets ? CheckBattlePassSilverRewardIsReceived(id, isPayReward) : PlayerRuntimeData.CheckBattlePassRewardIsReceived(id, isPayReward);

    public bool CheckBattlePassGoldenRewardIsReceived(int id, bool isPayReward) => PlayerRuntimeData.CheckBattlePassGoldenRewardIsReceived(id, isPayReward);
    public bool CheckBattlePassSilverRewardIsReceived(int id, bool isPayReward) => PlayerRuntimeData.CheckBattlePassSilverRewardIsReceived(id, isPayReward);

    public bool CheckBattlePassRewardIsReceivedNew(int id, bool isGolden, bool isPayReward) =>
        isGolden ? CheckBattlePassGoldenRewardIsReceived(id, isPayReward) : CheckBattlePassSilverRewardIsReceived(id, isPayReward);

    public void GetBattlePassRewardIsReceived(int id, bool isPayReward)
    {
        PlayerRuntimeData.GetBattlePassRewardIsReceived(id, isPayReward);
        NotifyBattlePassCanGetReward();
    }

    public void GetBattlePassRewardIsReceovedNew(int id, bool isGolden, bool isPayReward)
    {
        PlayerRuntimeData.GetBattlePassRewardIsReceivedNew(id, isGolden, isPayReward);
        NotifyBattlePassCanGetReward();
    }

    public bool CheckIsHaveRewardWait2Get()
    {
        if (!CheckIfNotTimeOutAndInited())
            return false;
        return WaitingGifts().Any();
    }

    IEnumerable<(int Stage, PassTrack Track, SeasonStageReward Gift)> WaitingGifts()
    {
        PassTrack[] tracks = HasTwoTickets ? [PassTrack.Free, PassTrack.Golden, PassTrack.Silver] : [PassTrack.Free, PassTrack.Plain];
        // The last stage is left out, since its box is filled by a score of its own: with stages 0
        // to 41 and level 41, reached is 40. Without stages it is at most -2 and the loop does not
        // run.
        var reached = Math.Min(GetBattlePassCurLevel(), GetSeasonRewardInfoMaxLevel() - 1);
        foreach (var track in tracks)
        {
            for (var id = 0; Owns(track) && id <= reached; id++)
            {
                if (RewardOf(GetSeasonRewardInfoByID(id), track) is { } gift && !IsTaken(id, track))
                    yield return (id, track, gift);
            }
        }
    }

    // The last box

    public bool CheckFinalBoxCanGetReward(NewBattlePassState purchaseState) => GetBattlePassDataTicksState(purchaseState) && GetBattlePassFinalBoxScore() >= FinalBoxMaxScore;

    /// <summary>First all that the ticket brings, from then on one of the free things each time.</summary>
    public List<StageRewardItem>? GetFinalRewardList() => CheckIfActivityNotTimeOut() ? LastBox : null;

    /// <summary>The same, also for a box that was full when the season ended.</summary>
    public List<StageRewardItem>? LastBox
    {
        get
        {
            // Without stages last is -1, so GetSeasonRewardInfoByID gives null and so does this.
            var last = GetSeasonRewardInfoMaxLevel();
            return RewardOf(GetSeasonRewardInfoByID(last), IsTaken(last, BestTrack) ? PassTrack.Free : BestTrack)?.rewards;
        }
    }

    public bool IsLastBoxFull => Owns(BestTrack) && GetBattlePassFinalBoxScore() >= FinalBoxMaxScore;

    /// <summary>The first time everything, later one thing by chance. Whoever calls it grants the goods in the same frame.</summary>
    public List<StageRewardItem> TakeLastBox()
    {
        // LastBox and IsTaken both change with Take, so contents and choice are fixed before it.
        // An empty box ends here, with its score kept.
        if (LastBox is not { Count: > 0 } contents)
            return [];
        var last = GetSeasonRewardInfoMaxLevel();
        // The first time this is the season's own list, not a copy, so a caller must not change
        // it.
        List<StageRewardItem> taken = IsTaken(last, BestTrack) ? [contents[Rand.Int(0, contents.Count)]] : contents;
        RestBattlePassFinalBoxScore();
        Take(last, BestTrack);
        return taken;
    }

    // Special gifts

    public int[] GetSpecialGiftList() => specialGiftArray;
    public int GetSpecialGiftStateByIndex(int index) => index < specialGiftArray.Length ? specialGiftArray[index] : -1;

    /// <summary>
    /// Gives the first special stage above curLv, which needs rising entries: with [1, 3, 5, 41]
    /// level 3 gives 5. Level 41 has none above it and gets the highest, 41. An empty array gives
    /// -1.
    /// </summary>
    public int GetCurTreasureIndex(int curLv)
    {
        foreach (var stage in specialGiftArray)
        {
            if (stage > curLv)
                return stage;
        }
        return specialGiftArray.DefaultIfEmpty(-1).Max();
    }

    public int GetCurTreasureAnimationIndex(int curLv) => Array.IndexOf(specialGiftArray, GetCurTreasureIndex(curLv));
    public int GetRewardAnimationIndex() => Array.FindIndex(specialGiftArray, stage => !CheckBattlePassGoldenRewardIsReceived(stage, true));

    void FindSpecialGifts()
    {
        if (localEventId < FirstSeasonWithOwnGifts)
            return;
        // Places that find no gift stay 0, which GetCurTreasureIndex passes over for levels from 0
        // on.
        specialGiftArray = new int[4];
        var found = 0;
        foreach (var stage in seasonRewardList ?? [])
        {
            // Only the first three stages count: special gifts at 4, 9, 20 and 33 give [4, 9, 20,
            // 41].
            if (found < 3 && RewardOf(stage, BestTrack)?.rewards?.Exists(static item => IsSpecial(item.type)) == true)
                specialGiftArray[found++] = stage.stage;
        }
        specialGiftArray[^1] = FinalStage;
    }

    /// <summary>The season's avatar.</summary>
    public int GetDynamicIconId()
    {
        foreach (var stage in seasonRewardList ?? [])
        {
            if (stage.goldenPremiumReward?.rewards is [{ } first, ..] && BoosterInfoTable.IsAvatar(first.type))
                return first.id;
        }
        return -1;
    }

    /// <summary>Whether the season that runs gives this for its ticket.</summary>
    public bool Gives(int item) => CheckIfNotTimeOutAndInited() && seasonRewardList!.Exists(stage => RewardOf(stage, BestTrack)?.rewards?.Exists(reward => reward.id == item) == true);

    public List<RewardInfo> GetCurLvTicksRewardList(int stage, bool isAll)
    {
        // One list is used again for each call, so the result of an earlier call changes with it.
        curLevelTicksList.Clear();
        foreach (var one in seasonRewardList ?? [])
        {
            // Stage 0 or isAll takes in the whole season; otherwise stage 5 brings the stages up
            // to and including 5.
            if ((stage != 0 && !isAll && one.stage > stage) || one.ticketReward is not { } paid)
                continue;
            // A type from 1 on is a box: type 2 becomes one entry with Box2.png and id -1. Below
            // that the items are listed, each needing a range with at least one number for its
            // count.
            if (paid.type >= 1)
                curLevelTicksList.Add(new($"{BoxIcon}{paid.type}.png", -1, 1));
            else
                curLevelTicksList.AddRange(paid.rewards?.Select(static item => new RewardInfo("", item.id, item.range![0])) ?? []);
        }
        return curLevelTicksList;
    }
}
