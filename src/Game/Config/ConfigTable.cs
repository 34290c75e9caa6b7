namespace Tobrellan.Game.ConfigureTable;

/// <summary>What becomes of a row whose id another row has already.</summary>
public enum Repeats
{
    KeepFirst,
    KeepFirstAndLog,
    KeepLast,
    Fail,
}

/// <summary>A table of design data. The registry reads it, then runs both steps below.</summary>
public abstract class ConfigTable
{
    internal abstract void Read(ReadOnlySpan<byte> json);

    public virtual void Init()
    {
    }

    public virtual void MakeDirectory()
    {
    }
}

/// <summary>A table with rows of one kind, and the manners that all tables share.</summary>
public abstract class ConfigTable<TRow> : ConfigTable where TRow : class
{
    /// <summary>In file order. Each table shows them under its own name too.</summary>
    protected List<TRow> Rows { get; set; } = [];

    internal override void Read(ReadOnlySpan<byte> json) => Rows = TableJson.Read<TRow>(json, GetType().Name[..^"Table".Length]);

    /// <summary>Puts rows into an index, on top of what it holds.</summary>
    protected static void Index<TKey>(Dictionary<TKey, TRow> index, List<TRow> rows, Func<TRow, TKey> key, Repeats repeats) where TKey : notnull
    {
        index.EnsureCapacity(index.Count + rows.Count);
        foreach (var row in rows)
            Add(index, row, key(row), repeats);
    }

    /// <summary>Whether the row is in the index now.</summary>
    protected static bool Add<TKey>(Dictionary<TKey, TRow> index, TRow row, TKey key, Repeats repeats) where TKey : notnull
    {
        if (index.TryAdd(key, row))
            return true;

        switch (repeats)
        {
            case Repeats.KeepLast:
                index[key] = row;
                return true;
            case Repeats.KeepFirstAndLog:
                Log.Error(" Same Key: " + key);
                return false;
            case Repeats.Fail:
                throw new InvalidDataException($"{typeof(TRow).Name} {key} stands in the table twice");
            default:
                return false;
        }
    }

    protected static T Get<T>(Dictionary<int, TRow> index, int id, Func<TRow, T> value, T missing) =>
        index.TryGetValue(id, out var row) ? value(row) : missing;

    /// <summary>The first row that fits, as a value.</summary>
    protected T First<T>(Predicate<TRow> fits, Func<TRow, T> value, T missing) =>
        Rows.Find(fits) is { } row ? value(row) : missing;

    /// <summary>The entry of a level, counted from 1; beyond the ends the nearest one.</summary>
    protected static int AtLevel(List<int> list, int level) => list.Count == 0 ? -1 : list[Math.Clamp(level, 1, list.Count) - 1];
}
