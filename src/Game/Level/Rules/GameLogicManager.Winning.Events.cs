/*
 * Closes won levels of contests, challenges, the stock exchange and event maps. Each public method
 * gives out its own rewards, notes them in a WinSum and hands that to CloseWin, which reports the
 * win, resets the effects and shows the sum, so the sum has to be complete by then. Challenge and
 * map rewards go through Grant, item by item. For maps GrantTreasures first picks the treasures
 * and holds the currency from repeat levels to a limit.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

// What a won level of a contest, a challenge or an event map gives.
public partial class GameLogicManager
{
    /// <summary>
    /// The most activity currency that the repeat levels of one restaurant on a map give over all
    /// wins together.
    /// </summary>
    const int tokensInRepeatLevels = 2000;
    const int stockScore = 200;
    const int stockToken = 101910;
    const int westernMap = 73;

    public void TopRankingGameWinDone()
    {
        // A level without rewards counts as 0 diamonds.
        var sum = new WinSum { Diamonds = GameModeBase.LevelInfo?.rewards?.diamond ?? 0 };
        PlayerRuntimeData.PlayerDiamons(sum.Diamonds, true, EExpendTargetType.Undefined, 0, 0);
        CheckShowActivityPropIcon(ref sum.Props);
        GetIngotTokensByGameWin();
        GetFestivalTokensByGameWin(out sum.TokenId, out sum.Tokens);
        CloseWin(sum);
    }

    void CloseWin(WinSum sum)
    {
        Report(EDailyTaskType.EDTT_CompletedLevel);
        ReportPuzzle(PuzzleTaskType.CompleteLevel);
        PlayerRuntimeData.sLocalActMag.CountWin();
        ResetEffects();
        GiveHeartBack();
        DataAnalysis.RecordMissionCompleted();
        sum.Show();
    }

    public void RestaruantChallengeGameWinDone()
    {
        var sum = new WinSum();
        foreach (var item in RestaurantChallengeActivity.Instance.GetLevelWinRewards())
            Grant(item.itemId, item.param, sum);
        CheckShowActivityPropIcon(ref sum.Props);
        CloseWin(sum);
    }

    public void StockExchangeGameWinDone()
    {
        var sum = new WinSum { TokenId = stockToken, Tokens = stockScore };
        PropManager.AddProp(stockToken, stockScore, true);
        CheckShowActivityPropIcon(ref sum.Props);
        CloseWin(sum);
    }

    void Grant(int item, int count, WinSum sum)
    {
        // This only notes the diamonds for the sum; the player gets them through AddProp below,
        // like any other item.
        if (item == (int)EProp.EP_PropDiamonds)
            sum.Diamonds += count;
        CountTokens(item, count, sum);
        // Amounts of the same item add up, so 2 from one reward and 3 from another show as 5.
        if (CheckRewardIsProp(item) || item == (int)EProp.EP_PropGolds)
            sum.Props[item] = sum.Props.GetValueOrDefault(item) + count;
        PropManager.AddProp(item, count, true);
    }

    static void CountTokens(int item, int count, WinSum sum)
    {
        if (FestivalActivityData.Instance.CheckIsActivityCurrency(item))
            (sum.TokenId, sum.Tokens) = (item, sum.Tokens + count);
    }

    public void ActivityMapLevelGameWinDone()
    {
        var (map, level, restaurant) = (PlayerRuntimeData.PlayerSelectedWorld, PlayerRuntimeData.PlayerSelectedLevel, GameModeBase.ShopType);
        var festival = FestivalActivityData.Instance;
        festival.SetActivityLastEnteredLevel(level, restaurant);
        festival.SetActivityLastEnteredMaxLevel(level, restaurant);
        festival.SetActivityTargetLastLevel(0, restaurant);
        festival.SetActivityLastEnteredRestaurantId(restaurant);
        ReportMap(map, level);

        var sum = new WinSum();
        // The treasures depend on the repeat step and on the amount given so far, so they are
        // worked out before UpdateActivityRestaurantPassLevel books this win.
        GrantTreasures(map, level, restaurant, sum);
        CheckShowActivityPropIcon(ref sum.Props);
        // Replaces the tokens that GrantTreasures noted, since the battle pass score is what the
        // western map shows when there is one.
        if (map == westernMap && battlePassScore >= 1)
            (sum.TokenId, sum.Tokens) = (BattlePassActivity.WesternPoints, battlePassScore);
        GetIngotTokensByGameWin();
        festival.UpdateActivityRestaurantPassLevel(map, level, restaurant);
        CloseWin(sum);
        CheckServerChat();
    }

    static void ReportMap(int map, int level)
    {
        // Maps 76 to 87 share one task, and a map not listed gives null, so no task is reported
        // for it.
        EDailyTaskType? task = map switch
        {
            72 => EDailyTaskType.EDTT_Valentine_PassedLevel,
            westernMap => EDailyTaskType.EDTT_WestTown_PassedLevel,
            74 => EDailyTaskType.EDTT_Easter_PassedLevel,
            75 => EDailyTaskType.EDTT_CandyLand_PassedLevel,
            >= 76 and <= 87 => EDailyTaskType.EDTT_GeneralMap1_PassedLevel,
            _ => null,
        };
        if (task is { } passed)
            Report(passed);
        if (map == 72 && FestivalActivityData.Instance.GetActivityRestaurantIsRepeat(-1))
            Report(EDailyTaskType.EDTT_Valentine_CycleLevel);
        if (CDManager.Data<LevelInfoTable>().CheckLevelIsCheckPoint(map, level))
            ActivityTaskManager.Instance.CheckActivityTask(EActivityTaskType.ChristmasPassedCheckPoint, 1);
    }

    void GrantTreasures(int map, int level, int restaurant, WinSum sum)
    {
        var levels = CDManager.Data<LevelInfoTable>();
        var festival = FestivalActivityData.Instance;
        var isRepeat = levels.CheckIsRepeatLevel(map, level);
        var given = festival.GetRepeatLevelGetRewardCount(map, restaurant);
        // A repeat level gives the one treasure of its current step, any other level both its
        // checkpoint and its general reward. A treasure without items is passed over.
        foreach (var treasure in isRepeat ? RepeatTreasure(map, restaurant) : [levels.GetCheckPointReward(map, level), levels.GetGeneralReward(map, level)])
            foreach (var item in CDManager.Data<DailyBonusInfoTable>().GetBonusItemsByTreasureID(treasure) ?? [])
            {
                var count = item.param;
                if (isRepeat && festival.CheckIsActivityCurrency(item.itemId))
                {
                    // Cuts the amount to what the limit leaves: with 1950 given, an item of 100
                    // yields 50, and the next one 0. If more than the limit was given already, the
                    // lower bound keeps the amount at 0.
                    count = Math.Clamp(tokensInRepeatLevels - given, 0, count);
                    given += count;
                }
                if (item.itemId == BattlePassActivity.WesternPoints && map == westernMap)
                {
                    CountTokens(item.itemId, count, sum);   // the battle pass has them already
                    // Skips Grant, which would add the points a second time.
                    continue;
                }
                // Stored so that the limit holds across wins; an item cut down to 0 changes
                // nothing and is not stored.
                if (isRepeat && count > 0 && festival.CheckIsActivityCurrency(item.itemId))
                    festival.SetRepeatLevelGetRewardCount(map, given, restaurant);
                Grant(item.itemId, count, sum);
            }
    }

    static int[] RepeatTreasure(int map, int restaurant)
    {
        var levels = CDManager.Data<LevelInfoTable>().GetRepeatLevelList(map, restaurant);
        // Without repeat levels there is no treasure, and the loop in GrantTreasures gives
        // nothing.
        if (levels is not { Count: > 0 })
            return [];
        // The step is held within the list: with 4 levels, step 6 reads index 3, so the last
        // reward goes on repeating.
        return [levels[Math.Clamp(FestivalActivityData.Instance.GetActivityRepeatStepCount(restaurant), 0, levels.Count - 1)].generalReward];
    }
}
