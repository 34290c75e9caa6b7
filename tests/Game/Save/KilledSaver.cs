using System.Diagnostics;
using Tobrellan.Engine;
using Tobrellan.Game.DremloFile;

namespace Tobrellan.Tests.Game.Save;

/// <summary>A process of its own that saves a player again and again, until somebody kills it. Forgotten, it ends by itself.</summary>
static class KilledSaver
{
    public const string Order = "save-without-end";

    /// <summary>What the process does: the diamonds count the saves, and the yacht's gold always equals them.</summary>
    public static void Run(string folder)
    {
        Log.Quiet = true;
        Files.UseFolder(folder);
        var files = DmFileManager.Instance;
        files.Read("*.save");
        var player = ((DmSaveData)files.GetReadResultFromName(DmFileManager.SaveFile)!).SaveDataItem;
        player.FriendGifts = Enumerable.Range(0, 2000).ToDictionary(friend => $"friend {friend}", _ => "01/05/2026 12:00:00");
        for (var left = 50_000; left > 0; left--)
        {
            player.YachtGolds = ++player.PlayerDiamons;
            files.Write(DmFileManager.SaveFile);
            Console.WriteLine(player.PlayerDiamons);
        }
    }

    /// <summary>Kills it after so long, and reads what it left.</summary>
    public static void Check(string folder, int milliseconds)
    {
        using var saver = Process.Start(new ProcessStartInfo("dotnet", [typeof(KilledSaver).Assembly.Location, Order, folder]) { RedirectStandardOutput = true })!;
        var last = 0;
        var clock = new Stopwatch();
        while (!clock.IsRunning || clock.ElapsedMilliseconds < milliseconds)
        {
            last = int.Parse(saver.StandardOutput.ReadLine()!);
            if (!clock.IsRunning)
                clock.Start();
        }
        saver.Kill();
        saver.WaitForExit();

        var read = new DmSaveData();
        Assert.That(new DmSaveFile().Read(Path.Combine(folder, DmFileManager.SaveFile), read), Is.True);
        Assert.That(read.SaveDataItem.PlayerDiamons, Is.GreaterThanOrEqualTo(last), "what was saved is there");
        Assert.That(read.SaveDataItem.YachtGolds, Is.EqualTo(read.SaveDataItem.PlayerDiamons), "all of it, from one moment");
        Assert.That(read.SaveDataItem.FriendGifts, Has.Count.EqualTo(2000));
    }
}
