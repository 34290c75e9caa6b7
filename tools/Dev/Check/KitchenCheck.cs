using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Dev;

/// <summary>Kitchen files: each in itself, and against the tables of its restaurant.</summary>
sealed class KitchenCheck : ICheck
{
    public void Run(Action<string> report)
    {
        if (CDManager.Configuries is null)
            CDManager.LoadConfig();
        foreach (var path in Directory.GetFiles(Path.Combine(Project.Root, "content", "kitchens"), "*.xml").Order(StringComparer.Ordinal))
        {
            var file = KitchenFile.Parse(File.ReadAllText(path), "kitchens/" + Path.GetFileName(path));
            (file.Errors.Count > 0 ? file.Errors : file.AgainstTables()).ForEach(report);
        }
    }
}
