using Tobrellan.Baker.Tables;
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
        var content = Path.Combine(Project.Root, "content");
        foreach (var path in RestaurantFolders.All(content).Select(folder => Path.Combine(folder, RestaurantFolders.Kitchen)).Where(File.Exists))
        {
            var file = KitchenFile.Parse(File.ReadAllText(path), Path.GetRelativePath(content, path));
            (file.Errors.Count > 0 ? file.Errors : file.AgainstTables()).ForEach(report);
        }
    }
}
