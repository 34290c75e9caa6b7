/*
 * Checks each kitchen file in two stages: first its text and its values against the tables, then
 * the kitchen as the game builds it with one, two and three machines. The second stage runs only
 * when the first finds nothing. Each stage starts its own headless game and closes it before the
 * next one starts.
 */
using Tobrellan.Baker.Tables;
using Tobrellan.Engine;
using Tobrellan.Game;

namespace Tobrellan.Dev;

/// <summary>Kitchen files: each in itself, against the tables of its restaurant, and as it stands on the table.</summary>
sealed class KitchenCheck : ICheck
{
    public static string Content => Path.Combine(Project.Root, "content");

    public void Run(Action<string> report)
    {
        foreach (var path in RestaurantFolders.All(Content).Select(folder => Path.Combine(folder, RestaurantFolders.Kitchen)).Where(File.Exists))
            FaultsOf(path).ForEach(report);
    }

    public static List<string> FaultsOf(string path)
    {
        KitchenFile file;
        using (Headless.Start())
        {
            Game.ConfigureTable.CDManager.LoadConfig();
            file = KitchenFile.Parse(File.ReadAllText(path), Path.GetRelativePath(Content, path));
            if ((file.Errors.Count > 0 ? file.Errors : file.AgainstTables()) is { Count: > 0 } faults)
                return faults;
        }
        // The running game knows only the region, so its faults name kitchens/{region}.xml. That
        // is swapped for the real path, after which faults that recur with another number of
        // machines fall together.
        var (known, own) = ($"kitchens/{file.region}.xml", Path.GetRelativePath(Content, path));
        return [.. Enumerable.Range(1, 3).SelectMany(machines => TapFaults(file, machines)).Select(fault => fault.Replace(known, own)).Distinct()];
    }

    static List<string> TapFaults(KitchenFile file, int machines)
    {
        using var run = Headless.Start(fps: 10);
        try
        {
            KitchenTrial.Enter(run, file.region, machines);
            return [.. ((Game.Kitchen)GameLogicManager.InScene!).TapAreas.Faults()];
        }
        catch (Exception problem) when (problem is InvalidOperationException or TimeoutException)
        {
            // A kitchen that can't be entered counts as a fault of its file, so the other machine
            // counts are still tried.
            return [$"{file.Source}: {problem.Message}"];
        }
    }
}
