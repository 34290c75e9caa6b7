using Tobrellan.Engine;
using Tobrellan.Services;

namespace Tobrellan.Dev;

// The world around the game: its days, its services, its disk.
sealed partial class Monkey
{
    // Parts of addresses; the empty one is in all.
    static readonly string[] services = ["", "", "", "store.", "accounts.", "/mail", "/team/", "/message/", "Event", "config", "/script"];
    static readonly int[] strikes = [1, 1, 3, 10, int.MaxValue];

    static readonly string[] writings = ["Mia", "a", " ", "12", "<b>Salty</b> </color>", "Ще одна 🍳👩‍🍳 皿", "{0} %s \\ \" '", new('W', 300)];

    (string Address, NetFault Fault, int Times)? trouble;
    Reach reach = Reach.Local;
    bool hasSeenTrouble;
    readonly HashSet<string> halfWritten = [];

    /// <summary>Somewhere in the run of any row, often shortly before it begins or ends.</summary>
    DateTime ChooseDay()
    {
        var run = OneOf(Calendar.Rows).Next(Headless.FirstDay.AddDays(chance.Int(0, 700)));
        return chance.Int(0, 5) switch
        {
            0 => run.Start.AddMinutes(-chance.Int(1, 20)),
            1 => run.End.AddMinutes(-chance.Int(1, 20)),
            _ => run.Start.AddHours(chance.Float(0, run.Row.Days * 24)),
        };
    }

    // While whatever is open stays open: to the end of something that runs, or a little before it.
    void LetTimePass()
    {
        var (now, runs) = (Clock.DeviceUtc, Calendar.At(Clock.DeviceUtc));
        var seconds = runs.Count > 0 && chance.Int(0, 3) > 0 ? (OneOf(runs).End - now).TotalSeconds + chance.Int(-5, 5) : OneOf(absences);
        Tell($"lets {seconds:0} s pass");
        run.Travel(TimeSpan.FromSeconds(Math.Max(1, seconds)));
        heartsAreDueUntil = Clock.Now + 1;
    }

    void ChangeServices()
    {
        trouble = chance.Int(0, 2) == 0 ? null : (OneOf(services), OneOf(Enum.GetValues<NetFault>()), OneOf(strikes));
        Tell($"has {trouble?.ToString() ?? "no trouble"} with the services");
        StrikeServices();
    }

    void StrikeServices()
    {
        Faults.Clear();
        if (trouble is not var (address, fault, times))
            return;
        Faults.Set(address, fault, times);
        hasSeenTrouble = true;
    }

    void Write()
    {
        var text = OneOf(writings);
        Tell($"writes \"{text}\"");
        run.Type(text);
        if (chance.Int(0, 2) == 0)
            run.Key(Key.Enter);
    }

    // The old file has been put aside, and the new one was not whole yet.
    void BreakOffWriting()
    {
        string[] files = [.. Directory.EnumerateFiles(Files.Data, "*", SearchOption.AllDirectories).Where(file => File.Exists(file + "~")).Order(StringComparer.Ordinal)];
        if (files.Length == 0 || Game.DremloFile.DmFileManager.IsOnTrial)
            return;
        Files.ForceToDisk();
        var file = OneOf(files);
        var bytes = File.ReadAllBytes(file);
        File.WriteAllBytes(file + ".new", bytes[..(bytes.Length / 2)]);
        File.Move(file, file + "~", overwrite: true);
        halfWritten.Add(file);
    }
}
