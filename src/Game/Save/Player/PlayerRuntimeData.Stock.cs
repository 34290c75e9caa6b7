/*
 * Keeps the stock exchange event in the record: its dates and region, a score that can't fall
 * below 0, and two lists of points. New points wait in WaitDrawInflectionPointList until
 * RefreshExistingInflectionPointList appends them to the chart's own list. The chart can then be
 * shifted, and ReMoveUnUseExistingInflectionPoint clears out old points that are no longer needed.
 * Without an event the changes do nothing.
 */
using Tobrellan.Game.StockExchange;
using static Tobrellan.Game.DremloFile.DmSaveData;

namespace Tobrellan.Game;

// The stock exchange: a score that wins and losses move, and the chart of it.
public static partial class PlayerRuntimeData
{
    /// <summary>
    /// The clean-up starts at this many points and leaves at least the newest nine untouched.
    /// </summary>
    const int PointsKept = 10;

    static StockExchangeData? Stock => Read(save => save.StockExchangeData);

    // The event
    public static void CreatNewStockExchangeDataInfo(string startTime, string endTime, int reginId, ActiveMode activeMode) => Write(save => save.StockExchangeData = new()
    {
        StartDate = startTime,
        EndDate = endTime,
        RegionID = reginId,
        WaitDrawInflectionPointList = [],
        ExistingInflectionPointList = [],
        ActiveMode = activeMode,
    });

    public static bool StockExchangeDataSaveData() => Stock is not null;
    public static string? GetStockExchangeStartDate() => Stock?.StartDate;
    public static string? GetStockExchangeEndDate() => Stock?.EndDate;
    public static int GetStockExchangeRegionID() => Stock?.RegionID ?? -1;
    public static ActiveMode GetStockExchangeActiveMode() => Stock?.ActiveMode ?? ActiveMode.UnKnow;
    /// <summary>
    /// Without an event the answer is true, so a missing one counts as over.
    /// </summary>
    public static bool GetStockExchangeActivityEnd() => Stock?.ActivityEnd ?? true;
    public static void SetStockExchangeActivityEnd(bool isEnd) => Write(_ => Stock, stock => stock.ActivityEnd = isEnd);

    // The score
    public static int GetStockExchangeNowScore() => Stock?.NowScore ?? -1;
    /// <summary>
    /// Adds a change to the score and does not replace it. A loss stops at 0: 30 with a change of
    /// -50 gives 0.
    /// </summary>
    public static void SetStockExchangeNowScore(int changeScore) => Write(_ => Stock, stock => stock.NowScore = Math.Max(0, stock.NowScore + changeScore));
    public static void ClearStockExchangeNowScore() => Write(_ => Stock, stock => stock.NowScore = 0);

    // Points still to be drawn
    public static List<InflectionPoint>? GetWaitDrawInflectionPointList() => Stock?.WaitDrawInflectionPointList;

    public static void AddPointIntoWaitDrawInflectionPointList(InflectionPoint newPoint) =>
        Write(_ => Stock, stock => (stock.WaitDrawInflectionPointList ??= []).Add(newPoint));

    public static void ClearWaitDrawInflectionPointList() => Write(_ => Stock, stock => stock.WaitDrawInflectionPointList?.Clear());

    // Points on the chart
    public static List<InflectionPoint>? GetExistingInflectionPointList() => Stock?.ExistingInflectionPointList;

    /// <summary>
    /// Null means there is no event; an event whose chart is still empty answers the zero point.
    /// </summary>
    public static InflectionPoint? GetExistingInflectionPointListLastPoint() =>
        Stock is not { } stock ? null : stock.ExistingInflectionPointList is [.., var last] ? last : InflectionPoint.zero;

    /// <summary>
    /// The waiting points stay in their list. ClearWaitDrawInflectionPointList has to follow, or
    /// the next call appends them again.
    /// </summary>
    public static void RefreshExistingInflectionPointList() =>
        Write(_ => Stock, stock => (stock.ExistingInflectionPointList ??= []).AddRange(stock.WaitDrawInflectionPointList ?? []));

    public static void ClearExistingInflectionPointList() => Write(_ => Stock, stock => stock.ExistingInflectionPointList?.Clear());

    /// <summary>
    /// Shifting can make coordinates negative, and such points no longer count as on the chart.
    /// </summary>
    public static void MoveExistingInflectionPointList(int moveX, int moveY) =>
        Write(_ => GetExistingInflectionPointList(), points => points.ForEach(point => (point.x, point.y) = (point.x + moveX, point.y + moveY)));

    public static void RemoveExistingInflectionPointListWithIndex(int removeIndex)
    {
        // An index outside the list is ignored, without a save.
        if (GetExistingInflectionPointList() is { } points && removeIndex >= 0 && removeIndex < points.Count)
            Write(_ => points.RemoveAt(removeIndex));
    }

    /// <summary>Drops what has left the chart together with the line behind it, but never the newest points.</summary>
    public static void ReMoveUnUseExistingInflectionPoint()
    {
        if (GetExistingInflectionPointList() is not { Count: >= PointsKept } points)
            return;
        // Copies all but the newest nine: of 12 points, the first 3 are examined.
        var old = points.GetRange(0, points.Count - PointsKept + 1);
        points.RemoveRange(0, old.Count);
        // A point off the chart stays if the point its line leads to is still on it, or that line
        // would vanish too early. The survivors go back to the front in their old order.
        points.InsertRange(0, old.Where(point => IsOnChart(point) || IsOnChart(StockExchangeManager.GettargetPoint(point))));
        Save();
    }

    /// <summary>
    /// Only the lower edges count, with 0 still on the chart. There is no limit upwards.
    /// </summary>
    static bool IsOnChart(InflectionPoint point) => point is { x: >= 0, y: >= 0 };
}
