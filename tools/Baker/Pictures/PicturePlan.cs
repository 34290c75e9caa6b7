/*
 * Gathers the recipes of all folders and turns them into jobs: one TileJob for a recipe with
 * tiles, one AtlasJob for the rest of each folder. Folders reads the content directories first,
 * then lays the cast, the rooms and the restaurants over them, and last lets SignPictures work on
 * the whole. Plan and Paths both start from its result, so a path is known without painting.
 */
namespace Tobrellan.Baker;

/// <summary>One atlas for each folder with drawings or recipes.</summary>
sealed class PicturePlan : IPlan
{
    public IEnumerable<Job> Plan(Kitchen kitchen)
    {
        Recipe[] all = [.. Folders(kitchen, kitchen.Drawings).Values.SelectMany(folder => folder.Values)];
        // Copies, not moves: the original stays in its own folder. Recipe.Key takes in neither
        // folder nor name, so both have the same key.
        var early = all.Where(recipe => kitchen.Labels.IsEarly(recipe.Folder, recipe.Name)).Select(Early);
        var recipes = early.Concat(all).ToLookup(recipe => recipe.Tiles is not null);   // a large folder that began last would keep one core busy alone
        AtlasJob[] atlases = [.. recipes[false].GroupBy(recipe => recipe.Folder).AsParallel().AsOrdered().Select(folder => new AtlasJob(kitchen, folder.Key, [.. folder]))];

        // Of equal pictures, the one that is baked first holds the pixels.
        var originals = new Dictionary<string, Recipe>();
        // One after another, as originals is shared and the order decides who holds the pixels.
        // False sorts before true, so atlases marked Later come last.
        foreach (var atlas in atlases.OrderBy(atlas => atlas.Later).ThenBy(atlas => atlas.Turn))
            atlas.FindEquals(originals);
        return [.. recipes[true].Select(big => TileJob.Make(kitchen, big)), .. atlases.Select(atlas => atlas.Job())];
    }

    // Its own folder will find it there, and need not paint it again.
    static Recipe Early(Recipe recipe) => recipe with { Folder = Labels.Early, Name = $"{recipe.Folder}/{recipe.Name}".Replace('/', '.') };

    /// <summary>The paths of all pictures, without painting them.</summary>
    public static HashSet<string> Paths(Kitchen kitchen) =>
        [.. Folders(kitchen, kitchen.Drawings).Values.SelectMany(folder => folder.Values).Select(recipe => $"{recipe.Folder}/{recipe.Name}")];

    static SortedDictionary<string, Dictionary<string, Recipe>> Folders(Kitchen kitchen, Drawings drawings)
    {
        // Runs beside the reading of the folders and is collected after the loop.
        var cast = Task.Run(() => Cast.Recipes(kitchen).ToLookup(recipe => recipe.Folder));
        var ramps = Ramps.Read(kitchen);
        var cooking = Cooking.Read(kitchen);
        var folders = new SortedDictionary<string, Dictionary<string, Recipe>>(StringComparer.Ordinal);
        foreach (var folder in Directory.GetDirectories(kitchen.Options.Content, "*", SearchOption.AllDirectories).Prepend(kitchen.Options.Content))
        {
            var file = new RecipeFile(kitchen, drawings, ramps, cooking, folder);
            var plain = file.OnlyNamed || Restaurant.HoldsDrawings(kitchen.ContentPath(folder)) ? [] : Directory.GetFiles(folder).Where(drawing => Drawings.IsDrawing(drawing) && !file.IsPart(drawing)).Order(StringComparer.Ordinal).Select(file.Plain);
            foreach (var recipe in plain.Concat(file.Recipes))
            {
                if (!folders.TryGetValue(recipe.Folder, out var all))
                    folders[recipe.Folder] = all = [];
                if (all.TryGetValue(recipe.Name, out var other) && other.Line > 0)
                    kitchen.Report(recipe.File, recipe.Line, $"{recipe.Folder}/{recipe.Name} is already made in {kitchen.ContentPath(other.File)}({other.Line})");
                all[recipe.Name] = recipe;
            }
        }
        // Replaces a folder of the same name as a whole; a name that comes twice within one folder
        // makes ToDictionary throw.
        foreach (var guest in cast.GetAwaiter().GetResult())
            folders[guest.Key] = guest.ToDictionary(recipe => recipe.Name);
        foreach (var city in new Rooms(kitchen, drawings, ramps).Recipes().GroupBy(recipe => recipe.Folder))
            folders[city.Key] = city.ToDictionary(recipe => recipe.Name);
        foreach (var restaurant in RestaurantPictures.All(kitchen, drawings, ramps, cooking).GroupBy(recipe => recipe.Folder))
            folders[restaurant.Key] = restaurant.ToDictionary(recipe => recipe.Name);
        SignPictures.Hang(folders);
        return folders;
    }
}
