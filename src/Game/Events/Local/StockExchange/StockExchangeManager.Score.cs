using Tobrellan.Game.ConfigureTable;
using static Tobrellan.Game.DremloFile.DmSaveData;

namespace Tobrellan.Game.StockExchange;

// A point of the chart is where the arrow of a result begins; the arrow ends where the next point is. A row is worth 100.
public partial class StockExchangeManager
{
    public const int WinScore = 200, LossScore = 100;

    const int Ceiling = 3900;   // from here on wins count no more

    static List<StockInfo> Stages => CDManager.Data<StockInfoTable>().StockInfo;

    public void InGameWin()
    {
        if (PlayerRuntimeData.GetStockExchangeNowScore() is < 0 or >= Ceiling)
            return;
        PlayerRuntimeData.SetStockExchangeNowScore(WinScore);
        CalculateTargetPoint(true);
    }

    public virtual void InGameFail()
    {
        if (PlayerRuntimeData.GetStockExchangeNowScore() < 0)
            return;
        PlayerRuntimeData.SetStockExchangeNowScore(-LossScore);
        CalculateTargetPoint(false);
    }

    public void CalculateTargetPoint(bool isWin)
    {
        var last = GetLastPoint();
        var point = last == InflectionPoint.zero ? new InflectionPoint(0, 0) : GettargetPoint(last);
        (point.isUp, point.PointScore) = (isWin, PlayerRuntimeData.GetStockExchangeNowScore());
        PlayerRuntimeData.AddPointIntoWaitDrawInflectionPointList(point);
        RedPointEventSystem.Instance.NotifySubject(ESubjectType.ENET_StockExchange);
    }

    public InflectionPoint GetLastPoint() =>
        GetWaitDrawList() is [.., var waiting] ? waiting : PlayerRuntimeData.GetExistingInflectionPointListLastPoint() ?? InflectionPoint.zero;

    /// <summary>Where the arrow of a point ends.</summary>
    public static InflectionPoint GettargetPoint(InflectionPoint scourePoint) =>
        new(scourePoint.x + 1, scourePoint.isUp ? scourePoint.y + 2 : Math.Max(0, scourePoint.y - 1)) { isUp = scourePoint.isUp };

    public List<InflectionPoint>? GetWaitDrawList() => PlayerRuntimeData.GetWaitDrawInflectionPointList();
    public void RefreshExistingInflectionPointList() => PlayerRuntimeData.RefreshExistingInflectionPointList();
    public void ClearWaitDrawList() => PlayerRuntimeData.ClearWaitDrawInflectionPointList();
    public void UpdateExistingInflection(int moveX, int moveY) => PlayerRuntimeData.MoveExistingInflectionPointList(moveX, moveY);

    // Stages

    /// <summary>The place of the stage that a score has reached, or -1.</summary>
    public static int StageOf(int score) => Stages.FindLastIndex(stage => stage.minStageScore <= score);

    public bool CheckChangeStage(int LastScore) => StageOf(PlayerRuntimeData.GetStockExchangeNowScore()) != StageOf(LastScore);

    /// <summary>What the shares bring at a stage.</summary>
    public static List<Goods> GiftOf(int stage) => Gift.Sum(Stages[stage].items.Select(static item => new Goods(item.itemId, item.param)));

    // Shares at the last stage sell by themselves, also when nobody looks. The others were the player's to sell.
    List<Goods> TakeTheLastStage()
    {
        var last = Stages.Count - 1;
        if (last < 0 || StageOf(PlayerRuntimeData.GetStockExchangeNowScore()) != last)
            return [];
        ReSetStockExchangeInfo(rePlay: false);
        return GiftOf(last);
    }

    /// <summary>Ends a run, for this week or to begin another one.</summary>
    public void ReSetStockExchangeInfo(bool rePlay)
    {
        PlayerRuntimeData.ClearExistingInflectionPointList();
        ClearWaitDrawList();
        PlayerRuntimeData.ClearStockExchangeNowScore();
        PlayerRuntimeData.SetStockExchangeActivityEnd(!rePlay);
    }
}
