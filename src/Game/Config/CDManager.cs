using System.Collections.Concurrent;

namespace Tobrellan.Game.ConfigureTable;

/// <summary>The registry of all tables: reads them when the game starts and hands them out by kind.</summary>
public static partial class CDManager
{
    public static string NamespaceName = "ConfigureTable";
    public static Dictionary<string, ConfigureData>? Configuries;
    public static Dictionary<string, object>? ExtraConfigHandles;

    public static bool IsLoaded { get; set; }

    /// <summary>The table of a kind. Null when its file could not be read or nothing is loaded yet, which few callers need to think of.</summary>
    public static T Data<T>() where T : ConfigTable => Configuries?.GetValueOrDefault(typeof(T).Name)?.GetTableDataRef<T>()!;

    /// <summary>An object beside the tables: the combo counter.</summary>
    public static T ExtraHandle<T>() where T : class => (ExtraConfigHandles?.GetValueOrDefault(typeof(T).Name) as T)!;

    public static bool IsConfigDataLoadComplete() => Configuries is { } tables && tables.Values.All(table => table.IsLoaded);

    /// <summary>False when a table is missing without which no level can be played, or the player's record would lose something.</summary>
    public static bool HasEssentials => Configuries is { } tables && Array.TrueForAll(TableKinds.Essential, tables.ContainsKey);

    /// <summary>The load at the start of the game. A table that cannot be read is left out.</summary>
    public static Task LoadConfig()
    {
        foreach (var table in ReadAll(LoadAllConfig()))
            Register(table);
        if (Configuries is not null)
            LoadAsyncEnd();
        return Task.CompletedTask;
    }

    /// <summary>Loads all tables anew; ends at the first that cannot be read.</summary>
    public static bool Load()
    {
        var tables = ReadAll(LoadAllConfig());
        if (tables.Length == 0 || !Array.TrueForAll(tables, Register))
            return false;
        LoadAsyncEnd();
        return true;
    }

    static readonly string[] longest = [nameof(LevelInfoTable), nameof(MultiLanguageInfoTable), nameof(ActivityLevelInfoTable)];

    // All cores read, the longest tables first; the indexes are built here, one after another.
    static ConfigureData[] ReadAll(List<string> files)
    {
        ConfigureData[] tables = [.. files.Select(file => new ConfigureData(Path.GetFileNameWithoutExtension(file)))];
        var inOrder = tables.OrderBy(static table => !longest.Contains(table.Name));
        Parallel.ForEach(Partitioner.Create(inOrder, EnumerablePartitionerOptions.NoBuffering), static table => ReadFile(table));
        return tables;
    }

    /// <summary>As at the start, a damaged table is left out: it must not take all that follow with it.</summary>
    public static void Reload()
    {
        Unload();
        LoadConfig();
    }

    public static void Unload()
    {
        IsLoaded = false;
        Configuries?.Clear();
    }

    /// <summary>Paths of all tables' files. With any there, the registry is empty afterwards.</summary>
    public static List<string> LoadAllConfig()
    {
        var files = Assets.WithLabel("Label_Config");
        Log.Info("Exists Configure " + files.Count);
        if (files.Count == 0)
            Log.Error("configure is null");
        else
            Configuries = [];
        return files;
    }

    public static bool LoadAysncPerTable(string data)
    {
        var table = new ConfigureData(Path.GetFileNameWithoutExtension(data));
        ReadFile(table);
        return Register(table);
    }

    static bool Register(ConfigureData table)
    {
        if (!table.IsLoaded || !BuildIndexes(table))
        {
            Log.Error("read file error");
            return false;
        }
        Configuries![table.Name] = table;
        return true;
    }

    public static void LoadAsyncEnd()
    {
        ExtraConfigHandles = new() { [nameof(ComboInfoTable)] = new ComboInfoTable() };
        ExpansionActivityTable();
        IsLoaded = true;
    }

    /// <summary>Replaces a single table. It comes without the rows of the events.</summary>
    public static bool LoadData(string tableName)
    {
        if (!Assets.Has($"Assets/ConfigureABData/{tableName}.bytes"))
        {
            Log.Error("configure is null");
            return false;
        }
        Configuries ??= [];
        return LoadAysncPerTable(tableName);
    }

    /// <summary>Reads a table and builds its indexes.</summary>
    public static bool ReadConfig(ref ConfigureData Data) => Data is not null && ReadFile(Data) && BuildIndexes(Data);

    static bool ReadFile(ConfigureData table)
    {
        if (TableKinds.Readers.TryGetValue(table.Name, out var read))
            return read(table);
        Log.Error($"{table.Name}: no such table");
        return false;
    }

    static bool BuildIndexes(ConfigureData table)
    {
        try
        {
            table.TableObject!.Init();
            table.TableObject.MakeDirectory();
            return true;
        }
        catch (Exception problem) when (problem is InvalidDataException or ArgumentException)
        {
            Log.Error($"{table.Name}: {problem.Message}");
            return false;
        }
    }

    /// <summary>Adds what belongs to events to the tables of the cities.</summary>
    public static void ExpansionActivityTable()
    {
        Merge<ActivityIngredientInfoTable>(events => Data<IngredientInfoTable>()?.AddActivityInfoTable(events.ActivityIngredientInfo));
        Merge<ActivityMachineInfoTable>(events => Data<MachineInfoTable>()?.AddActivityInfoTable(events.ActivityMachineInfo));
        Merge<ActivityDishInfoTable>(events => Data<DishInfoTable>()?.AddActivityInfoTable(events.ActivityDishInfo));
        Merge<ActivityDishGroupInfoTable>(events => Data<DishGroupInfoTable>()?.AddActivityInfoTable(events.ActivityDishGroupInfo));
        Merge<ActivityLevelInfoTable>(events => Data<LevelInfoTable>()?.AddActivityInfoTable(events.ActivityLevelInfo));
    }

    static void Merge<T>(System.Action<T> merge) where T : ConfigTable
    {
        if (Data<T>() is not { } events)
            return;
        try
        {
            merge(events);
        }
        catch (InvalidDataException problem)
        {
            Log.Error($"{typeof(T).Name}: {problem.Message}");
        }
    }
}
