using Tobrellan.Game.CommonDefine;
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

// Points come with won levels and open stages; behind the last one they fill a box.
public partial class BattlePassActivity
{
    const int MiniBoxMaxScore = 50;

    /// <summary>How the gifts of the western map call them.</summary>
    public const int WesternPoints = 101903;

    /// <summary>How far the player is: points within the stage, and the next stage. With all reached that is the last one.</summary>
    public record struct BattlePassPlayBaseInfo(int curScore, int curExp, int curMaxExp, int nextLevel, bool isMax)
    {
        /// <summary>The highest stage that is reached.</summary>
        public readonly int Reached => Math.Max(0, nextLevel - 1);
        public readonly float Share => curMaxExp > 0 ? Math.Clamp((float)curExp / curMaxExp, 0, 1) : 1;
    }

    public BattlePassPlayBaseInfo baseInfo, tempBaseInfo;
    public int openTripleScoreLevel = 27;
    public bool isFirstLevel;     // the level that is played counts as a first win
    public int localAddScore;     // won since the hub's button last told of it
    public int lastSumScore, lastFinalBoxScore;   // what a pass screen showed last

    /// <summary>Points that fill the last box.</summary>
    public int FinalBoxMaxScore => IsMiniPass() ? MiniBoxMaxScore : Common.BattlePassFinalBoxMaxScore;

    public static bool IsWesternMap => PlayerRuntimeData.PlayerSelectedWorld == (int)Common.EActivityCityType.Westworld;

    // Winning them

    /// <summary>What a win brings now. The rest of the time doubles for a first play; hard levels add to that.</summary>
    public int GetBattlePassWinScore(int levelID, int levelType)
    {
        if (!CheckIfActivityNotTimeOut())
            return 0;
        var score = CheckIsGetTripleScore() ? 3 : PlayerRuntimeData.CheckWinDoubleState() ? 2 : 1;
        if (PlayerRuntimeData.CheckBattlePassIsFirstWin(levelID))
            score *= 2;
        return score + (levelType is (int)LevelType.LT_Challenge or (int)LevelType.LT_StockExchanege ? 2 : CDManager.Data<LevelInfoTable>().GetLevelInfo(levelID)?.diff switch
        {
            1 => 2,
            2 => 3,
            _ => 0,
        });
    }

    /// <summary>What a win of this level brings where the player is. On the western map the points lie among the level's gifts.</summary>
    public int PointsOf(LevelInfo level)
    {
        if (!IsWesternMap)
            return GetBattlePassWinScore(level.id, level.levelType);
        if (!CheckIfActivityNotTimeOut())
            return 0;
        return PackSale.ContentsOf(level.checkPointReward).Concat(PackSale.ContentsOf(level.generalReward)).Where(static goods => goods.Id == WesternPoints).Sum(static goods => goods.Count);
    }

    public virtual void CheckActivityScore(int addScore)
    {
        if (!CheckIfActivityNotTimeOut())
            return;
        localAddScore += addScore;
        CheckAddActivityScore(addScore);
    }

    public void CheckAddActivityScore(int addScore)
    {
        if (!CheckIfActivityNotTimeOut())
            return;
        AddBattlePassScore(addScore);
        NotifyBattlePassCanGetReward();
    }

    public void AddBattlePassScore(int addScore) => PlayerRuntimeData.AddBattlePassScore(addScore);
    public void NotifyBattlePassCanGetReward() => RedPointEventSystem.Instance.NotifySubject(ESubjectType.ENET_BattlePassCanGetReward);
    public void RestLocalAddScore() => localAddScore = 0;
    public int GetSumScore() => PlayerRuntimeData.GetBattlePassScore();
    public void UpdateLastSumScore() => lastSumScore = GetSumScore();
    public void UpdateLastFinalBoxScore() => lastFinalBoxScore = GetBattlePassFinalBoxScore();

    // First plays

    public bool CheckBattlePassIsFirstWin(int levelID) => CheckIfActivityNotTimeOut() && PlayerRuntimeData.CheckBattlePassIsFirstWin(levelID);

    public void CheckUpdateBattlePassFirstWinList(int levelID)
    {
        if (CheckIfActivityNotTimeOut())
            PlayerRuntimeData.CheckUpdateBattlePassFirstWinList(levelID);
    }

    public void CheckRemoveBattlePassFirstWinList(int levelID) => CheckRemoveBattlePassFirstWinList([levelID]);

    public void CheckRemoveBattlePassFirstWinList(List<int> levelIDs)
    {
        if (CheckIfActivityNotTimeOut())
            PlayerRuntimeData.CheckRemoveBattlePassFirstWinList(levelIDs);
    }

    public void SetIsFirstLevel(bool isFirst) => isFirstLevel = isFirst;
    public bool CheckIsFirstLevel() => isFirstLevel;

    // Three points for each win, as long as no level is lost

    public bool CheckIsCanOpenTripleScore() => !IsMiniPass() && GetSeasonRewardInfoByID(openTripleScoreLevel) is { } stage && GetSumScore() >= stage.score;
    public bool CheckIsGetTripleScore() => CheckIsCanOpenTripleScore() && PlayerRuntimeData.CheckBattlePassLastLevelIsWin();

    /// <summary>Levels that bring no points do not break the row of wins either.</summary>
    public void SetLevelWinStates(bool isWin)
    {
        if (!Entry.CountsHere())
            return;
        PlayerRuntimeData.SetBattlePassLastLevelIsWin(isWin);
        if (isWin && CheckIsCanOpenTripleScore())
            PlayerRuntimeData.ResetWinDoubleLeftTime();
    }

    // Stages

    /// <param name="isLastBaseInfo">By the points that a pass screen showed last.</param>
    public BattlePassPlayBaseInfo GetBattlePassLevelAndCurExp(bool isLastBaseInfo)
    {
        var info = ProgressAt(isLastBaseInfo ? lastSumScore : GetSumScore());
        if (!isLastBaseInfo)
            baseInfo = info;
        return info;
    }

    BattlePassPlayBaseInfo ProgressAt(int points)
    {
        if (seasonRewardList is not { Count: > 0 } stages)
            return new(points, points, 0, 0, false);
        var next = stages.FindIndex(stage => stage.score > points);
        if (next < 0)
            next = stages.Count - 1;
        var floor = next > 0 ? stages[next - 1].score : 0;
        return new(points, Math.Min(points, stages[next].score) - floor, stages[next].score - floor, next, false);
    }

    public int GetBattlePassCurLevel() => GetBattlePassLevelAndCurExp(false).Reached;
    public int GetBattlePassPhaseNum() => CheckIfActivityNotTimeOut() ? PlayerRuntimeData.GetBattlePassDataInfoPhaseNum() : 0;

    // The last box

    public int GetFinalLevelScore() => GetSeasonRewardInfoByID(GetSeasonRewardInfoCount() - 2)?.score ?? int.MaxValue;
    public int GetUnLockFinalBoxScore() => GetFinalLevelScore();
    public bool IsOverFinalLevelScore() => GetSumScore() >= GetFinalLevelScore();
    public bool CheckBattlePassFinalBoxState() => PlayerRuntimeData.CheckBattlePassFinalBoxUnLockedState();
    public int GetBattlePassFinalBoxScore() => PlayerRuntimeData.GetBattlePassFinalBoxScore();
    public int RestBattlePassFinalBoxScore() => PlayerRuntimeData.RestBattlePassFinalBoxScore();

    /// <summary>All stages are reached: what is left over goes into the box.</summary>
    public void UnlockBattlePassFinalBoxState()
    {
        if (CheckBattlePassFinalBoxState())
            return;
        var left = GetSumScore() - GetFinalLevelScore();
        AddBattlePassScore(-left);
        PlayerRuntimeData.UnlockBattlePassFinalBoxState();
        if (left > 0)
            CheckAddActivityScore(left);
    }
}
