using Tobrellan.Baker;

namespace Tobrellan.Dev;

/// <summary>The scripts that draw keep to one manner, and name what they import.</summary>
sealed class DrawingCheck : ICheck
{
    static readonly string folder = Path.Combine(Project.Root, "tools", "Art");

    public void Run(Action<string> report)
    {
        new Packages(folder).File("");
        Project.Run("node", [Path.Combine(folder, "tidy.js")], report);
    }

    /// <summary>Mends what needs no thought and tells the rest.</summary>
    public static void Mend()
    {
        new Packages(folder).File("");
        Project.Run("node", [Path.Combine(folder, "tidy.js"), "--mend"], Console.WriteLine);
    }
}
