using System.Text;

namespace Tobrellan.Engine;

/// <summary>How a running game tells the baker beside it which packs it waits for, the most urgent first.</summary>
public static class WantedPacks
{
    const string FileName = ".wanted";

    // The game stands still for it.
    static readonly TimeSpan patience = TimeSpan.FromSeconds(0.1);

    public static void Write(string folder, IEnumerable<string> names)
    {
        var path = Path.Combine(folder, FileName);
        try
        {
            File.WriteAllLines($"{path}.{Environment.ProcessId}.new", names);
            Files.MoveOver($"{path}.{Environment.ProcessId}.new", path, patience);
        }
        catch (Exception problem) when (Files.IsFileProblem(problem))
        {
            Log.Info($"{path} cannot be written, so the baker keeps its own order ({problem.Message})");
        }
    }

    public static string[] Read(string folder)
    {
        var path = Path.Combine(folder, FileName);
        try
        {
            return File.Exists(path) ? Encoding.UTF8.GetString(Files.ReadShared(path)).Split(Environment.NewLine, StringSplitOptions.RemoveEmptyEntries) : [];
        }
        catch (Exception problem) when (Files.IsFileProblem(problem))
        {
            return [];      // it is being replaced
        }
    }
}
