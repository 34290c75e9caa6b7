namespace Tobrellan.Game.ConfigureTable;

/// <summary>One table of the registry: its name and, once read, its contents.</summary>
public sealed class ConfigureData
{
    public static string ReadMethodName = "Read";
    public static string DirectoryMethodName = "MakeDirectory";
    public static string InitMethodName = "Init";
    public static string Suffix = ".bytes";

    public string Name = "";
    public bool IsLoaded;
    public ConfigTable? TableObject;

    public ConfigureData()
    {
    }

    public ConfigureData(string FName) => Name = FName;

    [Pending]
    public bool Read<T>() where T : ConfigTable, new() => false;

    public T? GetTableDataRef<T>() where T : ConfigTable => TableObject as T;
}
