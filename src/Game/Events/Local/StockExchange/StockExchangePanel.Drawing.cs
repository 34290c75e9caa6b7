/*
 * Draws the price curve as a chain of arrows and plays new results onto it. SetHadLine rebuilds
 * the chain from the points already drawn, and DrawResults then adds the waiting ones, so
 * SetHadLine has to run first. WaysToFollow plans all scrolling ahead, which lets DrawResults
 * store the final positions before the first new arrow appears.
 */
using Tobrellan.Game.StockExchange;
using static Tobrellan.Game.DremloFile.DmSaveData;

namespace Tobrellan.Game;

// A row of the chart is worth 100. When the curve comes near an edge, chart and stored points move by four cells.
public sealed partial class StockExchangePanel
{
    const float UnitLength = 110.1f, UnitWidth = 114;
    const int UnitScore = 100, MaxScore = 3900;
    const int Step = 4, TopRow = 6, BottomRow = 1, LastColumn = 9;
    /// <summary>
    /// Near the ends of the price range the rows stay: a win to 3500 or more, or a loss to 400 or
    /// less, moves the chart sideways at most.
    /// </summary>
    const int HighestToFollow = 3499, LowestToFollow = 401;

    // From the template
    public SceneObject GroundPos = null!;      // carries the arrows
    public SceneObject Content = null!;        // the score axis
    public SceneObject ScoreItem = null!;      // a label of it
    public StockArrow StockArrowUp = null!, StockArrowDown = null!, StockArrowTrans = null!;

    readonly List<StockArrow> arrows = [];

    static List<InflectionPoint> Drawn => PlayerRuntimeData.GetExistingInflectionPointList() ?? [];
    static int DrawnScore => Drawn is [.., var last] ? last.PointScore : 0;

    /// <summary>Of two points that have left on the left, one is enough.</summary>
    public void CorrectExistingInflectionPointList()
    {
        for (var i = 0; i < Drawn.Count - 1; i++)
        {
            // An arrow from x = -1 ends at x = 0, so once the next point starts at 0 or further
            // left, nothing of this one reaches into the chart.
            if (Drawn[i].x < 0 && Drawn[i + 1].x <= 0)
                PlayerRuntimeData.RemoveExistingInflectionPointListWithIndex(i);
        }
    }

    /// <summary>The curve as it was left.</summary>
    public void SetHadLine()
    {
        // A scroll still running would go on moving the chart after its offset is set back.
        Tweens.Kill(GroundPos);
        Tweens.Kill(Content);
        foreach (var arrow in arrows)
            arrow.Object.Destroy();
        arrows.Clear();
        // Stored points already include earlier scrolls, so the chart starts again from zero.
        GroundPos.Box!.Offset = Vector2.Zero;
        foreach (var point in Drawn)
            Add(point).GenerationArrow();
        if (arrows is [.., var last])
            last.ShowLine(isAnimated: false);
        Score.Text = $"{DrawnScore}";
        PositioningLateralAxis();
    }

    StockArrow Add(InflectionPoint point)
    {
        if (arrows is [.., var before])
            before.HideArrow();
        // A loss at row 0 with a score of 0 cannot fall: GettargetPoint keeps its end on row 0, so
        // it gets the third kind.
        var kind = point.isUp ? StockArrowUp : point.y != 0 || point.PointScore > 0 ? StockArrowDown : StockArrowTrans;
        var arrow = kind.Object.Copy(GroundPos).Get<StockArrow>()!;
        arrow.Object.Shown = true;
        arrow.Object.Box!.Offset = new(point.x * UnitWidth, point.y * UnitLength);
        arrows.Add(arrow);
        return arrow;
    }

    /// <summary>The label of the last score stands beside the end of the curve.</summary>
    public void PositioningLateralAxis()
    {
        while (Content.Count <= MaxScore / UnitScore)
        {
            var label = ScoreItem.Copy(Content);
            var row = Content.Count - 1;
            label.Shown = true;
            label.Box!.Offset = new(0, row * UnitLength);
            label.Get<Label>()!.Text = $"{row * UnitScore}";
        }
        // With a score of 1000 and an end in row 6 the axis moves by 6 - 10 = -4 rows, which
        // brings the label of row 10 to row 6.
        Content.Box!.Offset = new(0, Drawn is [.., var last] ? (StockExchangeManager.GettargetPoint(last).y - (last.PointScore / (float)UnitScore)) * UnitLength : 0);
    }

    // New results, one after the other

    IEnumerator<Wait> DrawResults()
    {
        if (Exchange.GetWaitDrawList() is not { Count: > 0 } waiting)
            yield break;
        var before = DrawnScore;
        // Clones keep the places from before the shift below, which fit the chart until it
        // scrolls.
        List<InflectionPoint> results = waiting.ConvertAll(static point => point.Clone());
        var ways = WaysToFollow(results);
        // In one save: who leaves now sees them drawn next time.
        Exchange.RefreshExistingInflectionPointList();
        Exchange.ClearWaitDrawList();
        // The stored points take the sum of all ways at once, so the next SetHadLine shows the
        // curve where the scrolls will have left it: (-4, -4) and (0, 4) make a shift of (-4, 0).
        Exchange.UpdateExistingInflection((int)ways.Sum(static way => way.X), (int)ways.Sum(static way => way.Y));
        PlayerRuntimeData.ReMoveUnUseExistingInflectionPoint();
        TouchMask.Shown = true;
        var shown = before;
        foreach (var (place, result) in results.Index())
        {
            var arrow = Add(result);
            arrow.DoArrowAni();
            arrow.ShowLine(isAnimated: true);
            Count(shown, result.PointScore);
            shown = result.PointScore;
            RichAniCtr.PlaySpineAnim(result.isUp ? "Happy" : "Surprised");
            yield return Wait.Seconds(1);
            if (ways[place] != Vector2.Zero)
                yield return Wait.For(Scroll(ways[place]));
        }
        RichAniCtr.PlaySpineAnim("Idle", isLoop: true);
        if (Exchange.CheckChangeStage(before))
            InitTabs(NowScore, isAnimated: true);
        yield return Wait.Seconds(0.5);
        TouchMask.Shown = false;
        CheckAutoSell(NowScore);
    }

    /// <summary>Cells by which the chart moves behind each result.</summary>
    static Vector2[] WaysToFollow(List<InflectionPoint> results)
    {
        // Each result is judged where earlier scrolls have put it. A win at (8, 4) with a score of
        // 1200 ends at (9, 6) and gives (-4, -4); the next win ends at (10, 8), which is now (6,
        // 4), and gives no scroll.
        var moved = Vector2.Zero;
        return [.. results.Select(result =>
        {
            var end = StockExchangeManager.GettargetPoint(result);
            var (x, y) = (end.x + moved.X, end.y + moved.Y);
            var way = new Vector2(x >= LastColumn ? -Step : 0,
                result.isUp && y >= TopRow && result.PointScore <= HighestToFollow ? -Step : !result.isUp && y <= BottomRow && result.PointScore >= LowestToFollow ? Step : 0);
            moved += way;
            return way;
        })];
    }

    Tween Scroll(Vector2 cells)
    {
        var way = cells * new Vector2(UnitWidth, UnitLength);
        Content.OffsetYTo(Content.Box!.Offset.Y + way.Y, 1);
        return GroundPos.OffsetTo(GroundPos.Box!.Offset + way, 1);
    }

    /// <summary>
    /// The 0.8 seconds fit into the second that DrawResults waits after each result, so one count
    /// ends before the next begins.
    /// </summary>
    void Count(int from, int to) => Tweens.Value(from, to, 0.8, now => Score.Text = $"{now}").Owner(Score);
}
