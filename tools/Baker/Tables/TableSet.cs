using System.Collections;
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Baker.Tables;

/// <summary>All tables as rows, and where each row was written.</summary>
sealed class TableSet
{
    readonly Dictionary<object, (string File, int Line)> origins = new(ReferenceEqualityComparer.Instance);

    /// <summary>By the names of the kinds, without "Table".</summary>
    public SortedDictionary<string, IList> Tables { get; } = new(StringComparer.Ordinal);

    /// <summary>What the check minds, though the game can run with it.</summary>
    public List<(string File, int Line, string Text)> Doubts { get; } = [];

    public Translations Translations { get; } = new();

    public TableSet()
    {
        foreach (var kind in typeof(ConfigTable).Assembly.GetTypes())
            if (!kind.IsAbstract && kind.IsSubclassOf(typeof(ConfigTable)))
                Tables[kind.Name[..^"Table".Length]] = (IList)Activator.CreateInstance(typeof(List<>).MakeGenericType(RowOf(kind)))!;
    }

    static Type RowOf(Type table)
    {
        while (!table.IsGenericType)
            table = table.BaseType!;
        return table.GetGenericArguments()[0];
    }

    public Type RowOf(string table) => Tables[table].GetType().GetGenericArguments()[0];

    public List<T> Rows<T>(string? table = null) => (List<T>)Tables[table ?? typeof(T).Name];

    /// <summary>The rows of all tables that have this kind: those of the cities and those of the events.</summary>
    public IEnumerable<T> All<T>() => Tables.Values.OfType<List<T>>().SelectMany(rows => rows);

    public void Add(string table, object row, string file, int line)
    {
        Tables[table].Add(row);
        origins[row] = (file, line);
    }

    public (string File, int Line) OriginOf(object row) => origins.GetValueOrDefault(row, ("content/tables", 0));
}
