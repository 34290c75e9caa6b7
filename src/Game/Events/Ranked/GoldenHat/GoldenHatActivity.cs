/*
 * Keeps the golden hat's rules: the tries of a level, the points for a win and the boxes for wins
 * on the first try. BeginPlayRestaurantLevel has Store count a try; after a win,
 * ActProcessDataAfterWin counts a first try, turns the tries into points, stores the sum and sends
 * it if there is a network. Tries, score, wins and taken boxes lie in Store under Type, while
 * LevelPlayedCount and TempFirstWinCount only carry figures over to what is shown. On the map, the
 * status decides what a click opens.
 */
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.DmEventsDataFileManager;
using Tobrellan.Game.DmNetwork;

namespace Tobrellan.Game;

/// <summary>The golden hat: the fewer tries a won level took, the more points. Wins on the first try also fill five boxes.</summary>
public partial class GoldenHatActivity : EventActivityBaseManager<GoldenHatActivity>, IEventActivity
{
    public const int FirstWinTxtKeyID = 200531;

    /// <summary>
    /// FaultOf reports any answer with another number of stages.
    /// </summary>
    internal const int StageCount = 5;

    const string Board = "ScoreRankDialog";
    const int SeventhLevel = 10010071;

    public override ActivityEventType eventType { get; set; } = ActivityEventType.goldenhat;

    /// <summary>What a won level brings, by its tries.</summary>
    public List<int> FailCountGetScore = [100, 70, 50, 30];
    /// <summary>
    /// One text per try, at index tries - 1. Three are enough, since the warning comes only below
    /// the fourth try.
    /// </summary>
    public int[] LevelRemindTxtKeys = [200549, 200550, 200551];

    /// <summary>Tries of the level just won; 0 once the hub has shown the points.</summary>
    public int LevelPlayedCount;

    /// <summary>Wins on the first try, as the board showed them last.</summary>
    public int TempFirstWinCount;
    public List<int> GoldenStagesHats = [];
    public List<Dictionary<string, int>> GoldenStagesHeartRewards = [];

    const int Type = (int)ActivityEventType.goldenhat;

    /// <summary>
    /// 0 when no level is loaded.
    /// </summary>
    static int CurrentLevel => PlayerRuntimeData.LevelInfo?.id ?? 0;

    public string GetActivityName() => "GoldenHat";

    public override void ClearActTempData()
    {
        LevelPlayedCount = TempFirstWinCount = 0;
        base.ClearActTempData();
    }

    public override void LocalInitOver()
    {
        base.LocalInitOver();
        TempFirstWinCount = GetActivityFirstWinCount();
    }

    public override void ServerInitOver()
    {
        // LastSelfRank is to hold the rank from the first answer; a second run would overwrite it
        // with a newer one.
        if (HavenServerInit)
            return;
        HavenServerInit = true;
        LastSelfRank = SelfRank;
    }

    protected override EventInfo NewRecord()
    {
        var record = base.NewRecord();
        // The lists are copied, so a record keeps its own, but the reward dictionaries inside them
        // are shared with the fields.
        record.StageHeartRewardsInfo = new() { stageFirstWin = [.. GoldenStagesHats], stageHeartRewards = [.. GoldenStagesHeartRewards] };
        return record;
    }

    // Tries

    public void BeginPlayRestaurantLevel()
    {
        // Cleared even when the event is not active, so the tries of an earlier win are not shown
        // for this level.
        LevelPlayedCount = 0;
        if (EActivityStatus == EventActivityStatus.IsAcitve)
            Store.BeginPlayRestaurantLevel(Type, CurrentLevel);
    }

    /// <summary>A level that was never begun counts as tried once.</summary>
    public int GetPlayerRestaurantPlayedCount(int levelID) => Math.Max(1, Store.GetRestaurantLevelPlayedCount(Type, levelID));

    /// <summary>
    /// One try gives 100, two 70, three 50. Whatever lies outside 1 to 4, such as 0 or 7, gets the
    /// last entry, 30.
    /// </summary>
    public int GetScoreNum(int playedCount) => FailCountGetScore[playedCount >= 1 && playedCount <= FailCountGetScore.Count ? playedCount - 1 : ^1];

    /// <summary>
    /// The text ids must follow one another: try 1 reads 200531, try 4 reads 200534.
    /// </summary>
    public virtual string GetPlayerCountTxt(int playedcount) => LanguageManager.Instance.GetText(FirstWinTxtKeyID - 1 + playedcount);
    /// <summary>
    /// Holds for 1 to 3 tries only; a fourth would reach past the end of the array.
    /// </summary>
    public virtual string GetGoldenHatFailLevelRemindTxt(int PlayedCount) => LanguageManager.Instance.GetText(LevelRemindTxtKeys[PlayedCount - 1]);

    /// <summary>Levels of the weekly events bring no hats.</summary>
    public static bool CountsHere => Entry.CountsHere();

    /// <summary>Giving up now costs points.</summary>
    public virtual bool CheckNeedOpenDiscontinueRemindPanel() =>
        CountsHere && EActivityStatus == EventActivityStatus.IsAcitve && GetPlayerRestaurantPlayedCount(CurrentLevel) < FailCountGetScore.Count;

    // A won level

    public override void ActProcessDataAfterWin()
    {
        if (EActivityStatus != EventActivityStatus.IsAcitve)
            return;
        // Has to come before ComputGetScore, which clears the tries. After that the count reads as
        // 1, and every win would pass for a first try.
        ComputFirstWinCount();
        DailyTaskManager.Instance.CheckDailyTask(EDailyTaskType.EDTT_WinningGoldenHat, 1);
        TempSelfScore = Store.GetEventsSelfScore(Type) + ComputGetScore();
        // Stored before sending, so the points of a win without a network are not lost.
        Store.SetEventsSelfScore(Type, TempSelfScore, -1);
        if (CheckNetwork.Check())
            UpdateUserEventScore();
    }

    public void ComputFirstWinCount()
    {
        if (GetPlayerRestaurantPlayedCount(CurrentLevel) <= 1)
            Store.SetActivityFirstWinCount(Type, GetActivityFirstWinCount() + 1);
    }

    public int ComputGetScore()
    {
        // Capped at the last entry of the score list: six tries are kept as 4 and bring 30 points.
        // The panels need this range for their pictures.
        LevelPlayedCount = Math.Min(GetPlayerRestaurantPlayedCount(CurrentLevel), FailCountGetScore.Count);
        // The level is won, so its next play starts counting afresh.
        Store.ClearRestaurantLevelIDInDic(Type, CurrentLevel);
        return GetScoreNum(LevelPlayedCount);
    }

    // The boxes

    List<Goods> TakeBoxes()
    {
        // Gathers the rewards of all boxes that are full and not yet taken. It marks them as taken
        // on the way, so a second call returns nothing and the caller has to hand out what it
        // gets.
        List<Goods> waiting = [];
        // Pairs the wins a stage needs with its rewards; a missing list gives no pairs, and the
        // shorter one sets the end.
        foreach (var (stage, (need, rewards)) in (GetStageHeartFirstWinCount() ?? []).Zip(GetStageHeartRewards() ?? []).Index())
        {
            if (GetActivityFirstWinCount() < need || GetActivityFirstWinRewardStatus(stage))
                continue;
            SetActivityFirstWinRewardStatus(stage);
            // Keys that are not numbers are left out; an entry "12" with 3 becomes Goods(12, 3).
            waiting.AddRange(from item in rewards where int.TryParse(item.Key, out _) select new Goods(int.Parse(item.Key), item.Value));
        }
        return waiting;
    }
    public List<Dictionary<string, int>>? GetStageHeartRewards() => Store.GetStageHeartRewards(Type);
    public List<int>? GetStageHeartFirstWinCount() => Store.GetStageHeartFirstWinCount(Type);
    public int GetActivityFirstWinCount() => Store.GetActivityFirstWinCount(Type);
    public void SetActivityFirstWinRewardStatus(int stage) => Store.SetActivityFirstWinRewardStatus(Type, stage);
    public bool GetActivityFirstWinRewardStatus(int stage) => Store.GetActivityFirstWinRewardStatus(Type, stage);

    /// <summary>
    /// A stage without rewards gets an empty dictionary, so both lists stay equally long and share
    /// their index.
    /// </summary>
    public void SetCurrentGoldenHatStageInfo(List<TobrellanApi.Stage>? stages)
    {
        GoldenStagesHats = [.. (stages ?? []).Select(static stage => stage.hats)];
        GoldenStagesHeartRewards = [.. (stages ?? []).Select(static stage => stage.rewards ?? [])];
    }

    // On the map

    public override bool CheckPlayEnterAnimation() => EActivityStatus switch
    {
        EventActivityStatus.isWaitRegister or EventActivityStatus.IsAcitve or EventActivityStatus.IsCanGetReward or EventActivityStatus.IsJustShow => true,
        EventActivityStatus.IsPending => CanFetchResults,
        _ => false,
    };

    public override void CheckIfNeedAutoShowPanel()
    {
        if (EActivityStatus == EventActivityStatus.IsCanGetReward)
            MultiPanelCtrl.Instance.AddOneControlledAutoOpenData(Board, null, null, -1);
    }

    public override bool CheckNeedShowNotice() => base.CheckNeedShowNotice() && CheckIfIsQualified();

    /// <summary>
    /// A pending result is fetched first, with the board's name passed along. Statuses not listed
    /// here make the click do nothing.
    /// </summary>
    public override void ActivityUIIconBtnOnClick()
    {
        if (EActivityStatus == EventActivityStatus.isWaitRegister)
            UIManager.OpenPanel("GoldenHatIntroducePanel", new UIParam().SetSingParam("justForNotice", false));
        else if (EActivityStatus is EventActivityStatus.IsAcitve or EventActivityStatus.IsCanGetReward or EventActivityStatus.IsJustShow)
            UIManager.OpenPanel(Board);
        else if (EActivityStatus == EventActivityStatus.IsPending)
            FetchResults(Board);
    }
}
