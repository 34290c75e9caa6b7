/*
 * Passes what happens in a level on to the running events, the guild and the offers.
 * InitAdditionalActivity starts the entries of HubEntries that count for this level, and
 * CheckActivityScore later calls their win or loss step with this manager, so points gathered in
 * its fields are there to be read. CheckShowActivityPropIcon asks the entries what a win brought.
 * Festival tokens, tournament points, the gift offer and the guild message are settled by methods
 * that do not depend on one another.
 */
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.GuildSystem;
using Tobrellan.Game.GuildTournamentSystem;

namespace Tobrellan.Game;

// What the level gives to running events, and their icons on the win panel.
public partial class GameLogicManager
{
    public int battlePassScore;
    public int rainbowRushScore;

    public void InitAdditionalActivity()
    {
        foreach (var entry in HubEntries.Everything)
            if (entry.BeginLevel is { } begin && entry.CountsHere())
                begin(this);
        if (!CheckIsAddBattlePassScore() || GameModeBase.LevelInfo is not { } level)
            return;
        var pass = BattlePassActivity.Instance;
        battlePassScore = pass.PointsOf(level);
        // Cleared before the early return, so a true left by an earlier level does not last into a
        // western map.
        pass.isFirstLevel = false;
        if (BattlePassActivity.IsWesternMap)
            return;
        // Asked before the next line passes this level to the list update, or the level might no
        // longer count as a first win.
        pass.isFirstLevel = pass.CheckBattlePassIsFirstWin(level.id);
        pass.CheckUpdateBattlePassFirstWinList(level.id);
    }

    public bool CheckIsAddBattlePassScore() => FestivalActivityData.Instance.CheckActivityMapIsCanAddBattlePassScore();

    public bool CheckIsAddAdditionalScore() => !CommonDefine.Common.CheckIsActivityWorld(PlayerRuntimeData.PlayerSelectedWorld);

    public void CheckActivityScore(bool isWin)
    {
        // An entry may answer to a win, a loss or both; one without a step for this outcome is
        // passed over.
        foreach (var entry in HubEntries.Everything)
            if ((isWin ? entry.WinLevel : entry.LoseLevel) is { } end && entry.CountsHere())
                end(this);
        if (!CheckIsAddAdditionalScore() || GameModeBase.LevelInfo is not { levelType: (int)LevelType.LT_Normal })
            return;
        WatchAdsGetGoldActivity.Instance.SetFailedCount(isWin);
        if (!isWin)
            PlayerRuntimeData.SetPlayerLastFailedLevel(GameModeBase.CurLevelTableID);
    }

    public void AddRainbowRushScore(int score) => rainbowRushScore += score;

    public void FruitActivityHandle(int comboCount)
    {
        if (comboCount < GameModeBase.DemandComboMakeFurit)
            return;
        // Raised before it is shown, so the target includes this fruit.
        ShowTarget(++PlayerLevelData.CurFurintCount);
        // Activity types 1, 2 and 6 report condition 11, 12 and 13; for other types the 0 fails
        // the pattern and nothing is reported.
        if (GameModeBase.CurActivityType switch { 1 => 11, 2 => 12, 6 => 13, _ => 0 } is not 0 and var condition)
            PlayerRuntimeData.OnEventHandler(EAchievementEventType.EAET_Activity, condition, 1);
    }

    public void MaxComboActivityHandle(int comboCount) { }

    // Tokens of a won level

    public void GetIngotTokensByGameWin() => ActivityFlipCardDataMgr.Instance.PayLevelIngots();

    public void GetFestivalTokensByGameWin(out int tokenID, out int tokensCount)
    {
        (tokenID, tokensCount) = (-1, 0);
        var festival = FestivalActivityData.Instance;
        if (!festival.CheckCanGetTokens_NormaModelGameWin())
            return;
        tokenID = festival.GetActivityCurrency();
        // Before the map opens or after its time is out the count stays 0, though the token id is
        // still handed back.
        if (!festival.CheckIfMapNotYetTime() && !festival.CheckIfMapTimeOut())
            tokensCount = PlayerRuntimeData.CheckNeedAddFestivalTokenGivenByNormalLevelNum(CDManager.Data<LevelInfoTable>().GetRewardFestivalTokens(GameModeBase.CurLevelTableID));
        PlayerRuntimeData.SetFestivalTokenGivenByNormalLevel(tokensCount, true);
        PropManager.AddProp(tokenID, tokensCount, false);
    }

    public void CheckShowActivityPropIcon(ref Dictionary<int, int> propRewardDic)
    {
        // Sources of the same item add up: 2 already in the dictionary and 3 from this entry make
        // 5. An entry that yields 0 adds no key, so it brings no icon.
        foreach (var entry in HubEntries.Everything)
            if (entry.Won is var (item, take) && take(this) is > 0 and var count)
                propRewardDic[(int)item] = propRewardDic.GetValueOrDefault((int)item) + count;
    }

    // Guild and offers

    public void GuildTournamentScoreHandle()
    {
        var tournament = GuildTournamentManager.Instance;
        if (!tournament.DataPlayerScore.isAllowUpload)
            return;
        (int Score, EDailyTaskType Task)? earned = tournament.ActivityAim switch
        {
            ActivityAim.Victory => (1, EDailyTaskType.EDTT_Guild_GetCrown),
            ActivityAim.Customer => (offerCustomerNum, EDailyTaskType.EDTT_Guild_GetCustomer),
            ActivityAim.Plate => (offerDishNum, EDailyTaskType.EDTT_Guild_GetPlate),
            _ => null,
        };
        // Another aim earns nothing, and then neither the scores nor the daily task are touched.
        if (earned is not var (score, task))
            return;
        PlayerRuntimeData.AddGuildTournamentPlayerCacheScore(score);
        PlayerRuntimeData.AddGuildTournamentPlayerActivityScore(score);
        tournament.ServerLineDataAcquisition(false);
        tournament.DataPlayer.PlayerScore += score;   // event maps have no button that shows it
        Report(task, score);
    }

    public void CheckNoticeGiftAct()
    {
        var level = GameModeBase.CurLevelTableID;
        if (PlayerRuntimeData.GetNoticeGiftEndTime() > 0)
        {
            if (level is 10020271 or 10020171)
                Global.Instance.Live()?.ClearShowDialogFlag(EBoughtGiftType.EBGT_Notice);
            return;
        }
        PlayerRuntimeData.GetNotictGiftDDNAInfo("EBGT_Notice", out var from, out var duration);
        // One missing value replaces both: a start level that comes with a duration of 0 is
        // dropped too, so the two defaults go together.
        if (from == 0 || duration == 0)
            (from, duration) = (10010071, 28800);
        if (level >= from)
            PlayerRuntimeData.SetNoticeGiftEndTime(duration);
    }

    /// <summary>Tells the guild that an event map is done.</summary>
    public void CheckServerChat()
    {
        var (map, level, restaurant) = (PlayerRuntimeData.PlayerSelectedWorld, PlayerRuntimeData.PlayerSelectedLevel, GameModeBase.ShopType);
        var festival = FestivalActivityData.Instance;
        var last = CDManager.Data<LevelInfoTable>().GetActivityRestaurantMaxNormalLevel(map, restaurant);
        switch (map)
        {
            case 72 when level == last:
                GuildManager.Instance.ServerChatMapValentineComplete(null, null);
                break;
            // Unlike the exact match on the other maps, an earlier level counts too, provided the
            // restaurant is passed.
            case westernMap when level <= last && festival.CheckActivityRestaurantIsPass(restaurant):
                GuildManager.Instance.ServerChatMapWildwestComplete(null, null);
                break;
            case 74 when level == last:
                GuildManager.Instance.ServerChatMapEasterComplete(null, null);
                break;
            case 75 when level == last:
                GuildManager.Instance.ServerChatMapCandyLandComplete(null, null);
                break;
            // These maps are announced when the last level of a restaurant is played and no
            // restaurant is left unpassed.
            case >= 76 and <= 87 when level == last && Array.TrueForAll([.. festival.GetActivityRestaurantIdArray(-1)], festival.CheckActivityRestaurantIsPass):
                GuildManager.Instance.ServerChatActivityMapComplete(0, null, null);
                break;
        }
    }
}
