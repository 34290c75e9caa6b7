/*
 * Counts the portions in trays and boxes, refills them and sends them on. OpenStock registers a
 * place's Stock and, where the row refills itself, a timed run as its source; Restock starts the
 * idle runs of stocks that have run short, and their work is AddPortions. A tap comes in through
 * SendPortion. OpenStock has to run for a place before StockAt, AddPortions or SendPortion, which
 * look the stock up without a check.
 */
namespace Tobrellan.Game;

// Trays and boxes that count portions of one food.
public abstract partial class Kitchen
{
    public const string PortionsName = "Portions";

    readonly Dictionary<Spot, Stock> stocks = [];
    readonly List<Stock> reserves = [];
    readonly List<(Stock Stock, TimedRun Run, bool KeepsFull)> sources = [];

    protected Stock StockAt(Spot spot) => stocks[spot];

    /// <summary>For a picture of the kitchen at its fullest.</summary>
    public virtual void FillStocks()
    {
        foreach (var stock in stocks.Values.Concat(reserves))
            stock.Fill();
    }

    void OpenStock(Spot spot, int level)
    {
        var pictures = At(spot).Child(PortionsName);
        var stock = stocks[spot] = new([.. Enumerable.Range(0, pictures?.Count ?? 0).Select(index => pictures![index])], At(spot).Get<MultipleNumContainerCtrl>());
        stock.Capacity = Math.Max(1, Portions(spot.Row.device, level));
        stock.Clear();
        // Arranged only if the look has neither a "portions" entry nor a piece. Without a number
        // container there are as many pictures as portions fit, with one as many as the level,
        // capped at the pictures there are.
        if (pictures is not null && !File.Looks.Has(spot.Row.look, "portions") && File.Looks.Piece(spot.Row.look) is null)
            LayOut(pictures, Math.Min(At(spot).Get<MultipleNumContainerCtrl>() is null ? stock.Capacity : level, pictures.Count));
        if (!spot.Row.RefillsItself)
            return;
        var keepsFull = spot.Row.refill == "full";
        // A row with refill "full" gains one portion a run; another is filled up in one go.
        var run = NewRun(spot.Row.device, () => AddPortions(spot, keepsFull ? 1 : int.MaxValue));
        run.Dial = ClockOf(At(spot), spot.Row.look, spot.Row.device);
        sources.Add((stock, run, keepsFull));
    }

    /// <summary>What stands behind the portion on a plate and takes its place: one more for each level of the plate's device.</summary>
    protected Stock ReserveAt(Spot plate)
    {
        const float size = 0.7f;
        var pictures = At(plate).Child(PortionsName)!;
        for (var index = 0; index < pictures.Count; index++)
            pictures[index].LocalScale = new(size, size, 1);
        // One less than the table's count, as one portion lies on the plate itself: a count of 3
        // leaves 2 in reserve.
        var reserve = new Stock([.. Enumerable.Range(0, pictures.Count).Select(index => pictures[index])]) { Capacity = Portions(plate.Row.device, Level(plate.Row.device)) - 1 };
        reserve.Clear();
        reserves.Add(reserve);
        return reserve;
    }

    // In rows of up to three around the middle of the tray, the front row first.
    static void LayOut(SceneObject portions, int count)
    {
        const float size = 0.6f, apart = 0.46f, behind = 0.25f;
        // Both divisions round up, which evens out the rows: 4 portions give 2 rows of 2, not 3
        // and 1.
        var rows = (count + 2) / 3;
        var inRow = (count + rows - 1) / rows;
        for (var index = 0; index < count; index++)
        {
            var (row, place) = Math.DivRem(index, inRow);
            // The last index in this row, so that a short row is centred too: of 5 portions the
            // second row holds 2, at -0.23 and 0.23.
            var beside = Math.Min(inRow, count - (row * inRow)) - 1;
            portions[index].LocalPosition = new((place - (beside / 2f)) * apart, (row - ((rows - 1) / 2f)) * behind, row * 0.01f);
            portions[index].LocalScale = new(size, size, 1);
        }
    }

    // Asked again and again, so no request is lost on a busy machine.
    void Restock()
    {
        // A stock that is kept full asks as soon as one portion is missing, the others only when
        // empty.
        foreach (var (stock, run, keepsFull) in sources)
            if (run.Now == TimedRun.State.Idle && (keepsFull ? !stock.IsFull : stock.IsEmpty))
                Run(run.Go());
    }

    int AddPortions(int food, PlaceRow to, int most)
    {
        var spot = Walk(to).FirstOrDefault(spot => CanTake(spot, food), Spot.None);
        if (!spot.IsNone)
            AddPortions(spot, most);
        return spot.IsNone ? 0 : 1;
    }

    void AddPortions(Spot spot, int most)
    {
        if (most == 1)
            stocks[spot].Add();
        else
            stocks[spot].Fill();
        PlayElasticAnimation(At(spot));
        Laid(spot, spot.Row.FoodOf(spot.Index));
    }

    bool SendPortion(Spot from)
    {
        var (stock, food) = (stocks[from], from.Row.gives != 0 ? from.Row.gives : from.Row.FoodOf(from.Index));
        if (stock.IsEmpty || File.TargetOf(from.Row) is not { } to)
            return false;
        // Laid before the portion is taken, so a refusal leaves the stock as it was.
        if (Lay(food, to, from.Row.fill, counts: !File.Form.IsQuiet) == 0)
        {
            Refused(from, food);
            return false;
        }
        PutSound();
        PlayElasticAnimation(At(from));
        stock.Take();
        if (stock.IsEmpty)
            Emptied(from, 0, Left.Moved);
        return true;
    }
}
