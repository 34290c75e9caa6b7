namespace Tobrellan.Engine;

/// <summary>How a running game tells the baker beside it which packs it waits for, the most urgent first.</summary>
public static class WantedPacks
{
    const string FileName = ".wanted";

    public static void Write(string folder, IEnumerable<string> names)
    {
        var path = Path.Combine(folder, FileName);
        try
        {
            File.WriteAllLines($"{path}.{Environment.ProcessId}.new", names);
            File.Move($"{path}.{Environment.ProcessId}.new", path, overwrite: true);
        }
        catch (Exception problem) when (problem is IOException or UnauthorizedAccessException)
        {
            Log.Info($"{path} cannot be written, so the baker keeps its own order ({problem.Message})");
        }
    }

    public static string[] Read(string folder)
    {
        var path = Path.Combine(folder, FileName);
        try
        {
            return File.Exists(path) ? File.ReadAllLines(path) : [];
        }
        catch (IOException)
        {
            return [];      // it is being replaced
        }
    }
}
