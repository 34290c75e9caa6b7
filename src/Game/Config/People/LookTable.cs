namespace Tobrellan.Game.ConfigureTable;

/// <summary>
/// Avatars or frames. What the player does not own is still on offer while an event that gives it runs.
/// </summary>
public abstract class LookTable<TRow> : ConfigTable<TRow> where TRow : class
{
    /// <summary>Filled anew and handed out by several questions: copy what you keep.</summary>
    public List<TRow> tempList = [];

    /// <summary>The item that a player must own (-1: none), and the events that give it.</summary>
    protected abstract (int Item, List<int> Events, List<string> Parameters) Source(TRow row);

    protected virtual bool HasItem(int item) => PropManager.GetPropCount(item) > 0;

    protected List<TRow> Refill(Predicate<TRow>? fits = null)
    {
        tempList.Clear();
        foreach (var row in Rows)
            if (fits?.Invoke(row) ?? true)
                tempList.Add(row);
        return tempList;
    }

    protected bool IsOwned(TRow row) => Source(row).Item is var item && (item == -1 || HasItem(item));

    /// <summary>What is owned, then what is on offer.</summary>
    protected List<TRow> OwnedAndOffered() => [.. Rows.Where(IsOwned), .. Rows.Where(row => !IsOwned(row) && CheckOutTypeIsActive(row))];

    protected List<TRow> OutOfReach() => Rows.FindAll(row => !IsOwned(row) && !CheckOutTypeIsActive(row));

    /// <summary>Whether an event that gives it is running.</summary>
    public bool CheckOutTypeIsActive(TRow headImageInfo)
    {
        var (item, events, parameters) = Source(headImageInfo);
        if (item == -1 || (events.Contains((int)OutputType.BattlePass) && !BattlePassActivity.Instance.Gives(item)))
            return false;
        foreach (var output in events)
            if (events.IndexOf(output) is var first && first < parameters.Count && CheckOutputType(output, parameters[first]))
                return true;
        return false;
    }

    /// <summary>Whether an event runs and gives the avatar or frame of that number now.</summary>
    public bool CheckOutputType(int outputType, string param)
    {
        if (!int.TryParse(param, out var wanted))
            return false;
        return (OutputType)outputType switch
        {
            OutputType.BattlePass => BattlePassActivity.Instance.CheckIfNotTimeOut() && BattlePassActivity.Instance.localEventId == wanted,
            OutputType.MixGiftPack => MixGiftPackMgr.Instance.CheckActivityIsActive() && IsGiven(OfMixGiftPack, wanted),
            OutputType.PuzzleActivity => PuzzleActivityManager.Instance.CheckActivityIsActive() && IsGiven(OfPuzzle, wanted),
            OutputType.Keys or OutputType.City => true,
            _ => false,
        };
    }

    static bool IsGiven(int given, int wanted) => given != -1 && given == wanted;

    protected abstract int OfMixGiftPack { get; }
    protected abstract int OfPuzzle { get; }
}
