namespace Tobrellan.Game;

// The score climbs through stages. Each ends at a point of the table, which is the number of wins that the stage takes.
public partial class DuvedeDevivDataMgr
{
    /// <summary>What the main panel showed last.</summary>
    public int ScoreBeforeOpen;
    public int StageBeforeOpen;
    public int TotalNeedScore;
    public int FinalNeedScore;          // of the last stage
    public bool NeedPlayBurgerAnim;     // layers wait for the main panel
    public List<int> AnimList = [];

    int totalScore;

    public int TotalScore
    {
        get
        {
            GetSavaDataRef();
            return totalScore;
        }
    }

    public int PlayerAtStage => GetStageByScoreWithoutSelf(TotalScore);

    // Stages

    /// <summary>A finished stage counts as passed.</summary>
    public int GetStageByScoreWithoutSelf(int score) => StageOf(score, static (rest, point) => rest >= point);

    /// <summary>A score just at the end of a stage still belongs to it.</summary>
    public int GetStageByScore(int score) => StageOf(score, static (rest, point) => rest > point);

    int StageOf(int score, Func<int, int, bool> passes)
    {
        var stage = 1;
        foreach (var point in PointReceivedStateDic.Keys)
        {
            if (!passes(score, point))
                continue;
            score -= point;
            stage++;
        }
        return stage;
    }

    /// <summary>The score at the end of a stage.</summary>
    public int GetTargetScore(int stage) => stage <= 0 ? 0 : stage >= PointReceivedStateDic.Count ? TotalNeedScore : PointReceivedStateDic.Keys.Take(stage).Sum();

    public int GetStageByPoint(int point) => PointReceivedStateDic.IndexOf(point) is >= 0 and var place ? place + 1 : -1;
    public int GetStageOfThisPoint(int point) => GetStageByPoint(point);

    /// <summary>Wins that a stage takes; beyond the stages those of the last one.</summary>
    public int GetScoreByStage(int stage) => GetTargetWinTimesByStage(stage) is not -1 and var wins ? wins : PointReceivedStateDic.Keys.LastOrDefault();

    public int GetTargetWinTimesByStage(int stage) => stage >= 1 && stage <= PointReceivedStateDic.Count ? PointReceivedStateDic.GetAt(stage - 1).Key : -1;

    public int GetScoreByCheckPoint(int checkpoint) => PointReceivedStateDic.Keys.TakeWhile(point => point <= checkpoint).Sum();
    public bool CheckIsEnterFirstStage() => TotalScore > 1;
    public bool ScoreEqualsTotalScore() => TotalScore == TotalNeedScore;

    // Levels

    /// <summary>False while the event does not run.</summary>
    public bool SetCurrentScore(bool isWin)
    {
        if (!CheckActiveState())
            return false;
        var before = totalScore;
        if (isWin)
            CountWin();
        else
            ResetScoreAtCurrentStage();
        if (!PlayerRuntimeData.SetBQTotalScore(totalScore))
            return false;
        DataAnalysis.DuvedeDeviv(EventId, isWin ? "missionCompleted" : "missionFailed", before, totalScore, 0);
        NotifyDuvedeDevivCanGetReward();
        return true;
    }

    void CountWin()
    {
        totalScore = Math.Clamp(totalScore + 1, 0, TotalNeedScore);
        var stage = GetStageByScore(totalScore);
        if (totalScore != GetTargetScore(stage) || totalScore == ScoreBeforeOpen || AnimList.Contains(stage))
            return;
        AnimList.Add(stage);
        SetAnimState(true);
    }

    int ScoreAfterLoss => GetTargetScore(GetStageByScoreWithoutSelf(totalScore) - 1);

    public void ResetScoreAtCurrentStage() => totalScore = ScoreAfterLoss;

    public bool SetScoreBeforeOpen()
    {
        if (!PlayerRuntimeData.SetBQLastScore(totalScore))
            return false;
        ScoreBeforeOpen = totalScore;
        return true;
    }

    public bool ResetTotalScore()
    {
        if (!PlayerRuntimeData.SetBQTotalScore(0))
            return false;
        totalScore = 0;
        return true;
    }

    public bool SetAnimState(bool needplay)
    {
        if (!PlayerRuntimeData.SetBQAnimationState(needplay))
            return false;
        NeedPlayBurgerAnim = needplay;
        return true;
    }
}
