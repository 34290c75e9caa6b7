/*
 * Checks one restaurant, draws it, or both, and turns the outcome into printed lines and an exit
 * code. Without --look, the content check, play and the upgrade trial follow each other, each only
 * if no fault was found before; with it, these are skipped. A picture is drawn whenever a file is
 * named, even after faults. Every step adds to one list of faults, and so does the log, which is
 * listened to from before the first check.
 */
using System.Reflection;
using Tobrellan.Baker;
using Tobrellan.Baker.Tables;
using Tobrellan.Engine;

namespace Tobrellan.Dev;

/// <summary>All that an author asks of one restaurant: is its content right, does it play, and how does it look.</summary>
static class KitchenVerb
{
    // What the game puts up with, and a finished kitchen does not have
    static readonly string[] complaints = ["no such", " has no "];

    public static int Run(Arguments arguments)
    {
        // The folder is looked up only once the number parses, and past this point both region and
        // path are set.
        if (!int.TryParse(arguments.Need(0, "the restaurant's number"), out var region)
            || RestaurantFolders.FileOf(KitchenCheck.Content, region, RestaurantFolders.Kitchen) is not { } path)
            throw new UsageException($"content/restaurants has no kitchen {arguments.Word(0)}");
        var look = arguments.Text("look");
        if (look is not (null or "all" or "1" or "2" or "3") || (look is not null && arguments.Word(1) is null))
            throw new UsageException("--look is all, 1, 2 or 3, and needs the picture's file");

        Assembly.Load("Tobrellan.Game");
        Bakery.EnsureReady();
        var faults = new List<string>();
        Log.Quiet = true;
        // Errors count whatever they say; entries of other levels count only if they contain one
        // of the complaints.
        Log.Written += entry => faults.AddRange(entry.Level == LogLevel.Error || Array.Exists(complaints, entry.Text.Contains) ? [entry.Text] : []);
        if (look is null)
            faults.AddRange(KitchenCheck.FaultsOf(path));
        if (look is null && faults.Count == 0)
            Play(region, faults);
        if (look is null && faults.Count == 0 && !Game.CommonDefine.Common.CheckIsActivityRegion(region))
            faults.AddRange(new UpgradeTrial(region).Faults());   // events sell no upgrades
        // Without --look, a named file gets the whole sheet, at 0.4 like "all"; a single view is
        // larger, at 0.7.
        if (arguments.Word(1) is { } file)
            Try("drawing", faults, () => Draw(region, look, Path.GetFullPath(file), (float)arguments.Number("scale", look is null or "all" ? 0.4 : 0.7)));

        // The same complaint can come from several runs, so it is printed and counted once.
        foreach (var fault in faults.Distinct())
            Console.WriteLine(fault);
        Console.WriteLine(faults.Count > 0 ? $"kitchen {region}: {faults.Distinct().Count()} to mend" : look is null ? $"kitchen {region} is fine" : $"kitchen {region} is drawn");
        return faults.Count == 0 ? 0 : 1;
    }

    /// <summary>
    /// Each level gets a fresh run, and a failure while serving is noted without keeping the next
    /// level from its turn. The lookalikes need a kitchen in scene, so they are compared before the
    /// third run ends.
    /// </summary>
    static void Play(int region, List<string> faults)
    {
        for (var machines = 1; machines <= 3; machines++)
        {
            using var run = Headless.Start(fps: 30);
            KitchenTrial.Enter(run, region, machines);
            Try($"every dish at level {machines}", faults, () => new Cook(run).ServeAll(Cook.Menu(region)));
            if (machines == 3)
                faults.AddRange(Lookalikes.InKitchen());
        }
        // The region is the seed and also picks the level: region 7 plays at 1 + 7 % 3 = 2.
        using var wild = Headless.Start(seed: region, fps: 20);
        KitchenTrial.Enter(wild, region, 1 + (region % 3));
        Try("after wild taps", faults, () => KitchenTrial.TapWildly(wild, region));
    }

    static void Draw(int region, string? look, string file, float scale)
    {
        Bakery.PaintAhead($"Label_GameScene_{region}");
        var sheet = new KitchenSheet(region, scale);
        // Only "1", "2" and "3" parse; null and "all" fall through to the whole sheet.
        if (int.TryParse(look, out var machines))
            sheet.SaveOne(machines, file);
        else
            sheet.Save(file);
    }

    /// <summary>
    /// Turns a stuck or timed-out game into a fault, so that the remaining steps still run. Other
    /// exceptions go on to the caller.
    /// </summary>
    static void Try(string what, List<string> faults, Action work)
    {
        try
        {
            work();
        }
        catch (Exception problem) when (problem is InvalidOperationException or TimeoutException)
        {
            faults.Add($"{what}: {problem.Message}");
        }
    }
}
