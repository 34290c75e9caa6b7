namespace Tobrellan.Baker;

/// <summary>One atlas for each folder with drawings or recipes.</summary>
sealed class PicturePlan : IPlan
{
    public IEnumerable<Job> Plan(Kitchen kitchen)
    {
        var drawings = new Drawings(kitchen);
        var cache = new PictureCache(Path.Combine(kitchen.Options.Cache, "pictures"));
        var painter = new Painter(kitchen, drawings);
        return Folders(kitchen, drawings).SelectMany(pair => Jobs(kitchen, cache, painter, pair.Key, [.. pair.Value.Values]));
    }

    /// <summary>The paths of all pictures, without painting them.</summary>
    public static HashSet<string> Paths(Kitchen kitchen) =>
        [.. Folders(kitchen, new Drawings(kitchen)).Values.SelectMany(folder => folder.Values).Select(recipe => $"{recipe.Folder}/{recipe.Name}")];

    static SortedDictionary<string, Dictionary<string, Recipe>> Folders(Kitchen kitchen, Drawings drawings)
    {
        var ramps = Ramps.Read(kitchen);
        var cooking = Cooking.Read(kitchen);
        var folders = new SortedDictionary<string, Dictionary<string, Recipe>>(StringComparer.Ordinal);
        foreach (var folder in Directory.GetDirectories(kitchen.Options.Content, "*", SearchOption.AllDirectories).Prepend(kitchen.Options.Content))
        {
            var file = new RecipeFile(kitchen, drawings, ramps, cooking, folder);
            var plain = file.OnlyNamed ? [] : Directory.GetFiles(folder).Where(Drawings.IsDrawing).Order(StringComparer.Ordinal).Select(file.Plain);
            foreach (var recipe in plain.Concat(file.Recipes))
            {
                if (!folders.TryGetValue(recipe.Folder, out var all))
                    folders[recipe.Folder] = all = [];
                if (all.TryGetValue(recipe.Name, out var other) && other.Line > 0)
                    kitchen.Report(recipe.File, recipe.Line, $"{recipe.Folder}/{recipe.Name} is already made in {kitchen.ContentPath(other.File)}({other.Line})");
                all[recipe.Name] = recipe;
            }
        }
        foreach (var guest in Cast.Recipes(kitchen).GroupBy(recipe => recipe.Folder))
            folders[guest.Key] = guest.ToDictionary(recipe => recipe.Name);
        foreach (var city in new Rooms(kitchen, drawings, ramps).Recipes().GroupBy(recipe => recipe.Folder))
            folders[city.Key] = city.ToDictionary(recipe => recipe.Name);
        return folders;
    }

    static IEnumerable<Job> Jobs(Kitchen kitchen, PictureCache cache, Painter painter, string folder, Recipe[] recipes)
    {
        foreach (var big in recipes.Where(r => r.Tiles is not null))
            yield return TileJob.Make(kitchen, cache, painter, big);

        var pictures = recipes.Where(r => r.Tiles is null).Select(recipe => (Recipe: recipe, Key: recipe.Key(kitchen))).ToArray();
        if (pictures.Length == 0)
            yield break;
        yield return new Job
        {
            Name = folder,
            Key = Kitchen.KeyOf(pictures.Select(p => $"{p.Recipe.Name} {p.Key} {p.Recipe.Quality}").Append($"{AtlasWriter.Version}")),
            Labels = kitchen.Labels.Of($"{folder}/"),
            Later = pictures.All(p => p.Recipe.Later),
            Parts = () => [.. pictures.Where(p => !cache.Has(p.Key)).DistinctBy(p => p.Key).OrderByDescending(p => Weight(p.Recipe)).Select(p => (Action)(() => Paint(kitchen, cache, painter, p.Recipe, p.Key)))],
            Make = pack =>
            {
                var painted = pictures.Where(p => cache.Has(p.Key)).Select(p => (p.Recipe.Name, cache.Get(p.Key), p.Recipe.Quality)).ToArray();
                // With a fault in it the folder is baked, and the fault told, once more next time.
                if (painted.Length < pictures.Length)
                    pack.Table.Key = "";
                if (painted.Length > 0)
                    AtlasWriter.Write(pack, folder, painted);
                foreach (var (_, picture, _) in painted)
                    picture.Dispose();
            },
        };
    }

    static long Weight(Recipe recipe) => recipe.Layers.Sum(layer => layer.Drawing == "" ? 0 : new FileInfo(layer.Drawing).Length);

    static void Paint(Kitchen kitchen, PictureCache cache, Painter painter, Recipe recipe, string key)
    {
        try
        {
            using var picture = painter.Paint(recipe);
            cache.Put(key, picture);
        }
        catch (BakeException problem)
        {
            foreach (var fault in problem.Faults)
                kitchen.Report(fault.File, fault.Line, fault.Text);
        }
        catch (Exception problem) when (problem is InvalidDataException or IOException)
        {
            kitchen.Report(recipe.File, recipe.Line, $"{recipe.Name}: {problem.Message}");
        }
    }
}
