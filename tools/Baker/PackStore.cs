using System.Collections.Concurrent;
using Tobrellan.Engine;

namespace Tobrellan.Baker;

/// <summary>The folder with the packs and its index. Running games see new packs as soon as the index names them.</summary>
sealed class PackStore
{
    static readonly TimeSpan betweenSaves = TimeSpan.FromSeconds(1);

    // Another baker may be about to name it in the index.
    static readonly TimeSpan keptWhenNew = TimeSpan.FromMinutes(1);

    readonly Kitchen kitchen;
    readonly string folder;
    readonly Dictionary<string, Job> jobs;
    readonly ConcurrentDictionary<string, PackTable> packs;
    readonly Lock gate = new();
    DateTime saved = DateTime.UtcNow;

    public BakeStage Stage => StageOf([.. jobs.Keys.Select(name => packs[name])]);

    /// <summary>Packs that no longer fit, and damaged ones, count as missing. Those for later are only checked by a bake that would make them.</summary>
    public PackStore(Kitchen kitchen, Job[] jobs)
    {
        (this.kitchen, folder) = (kitchen, kitchen.Options.Packs);
        this.jobs = jobs.ToDictionary(job => job.Name);
        var checksAll = kitchen.Options.Until == BakeStage.Everything;
        packs = new(PackIndex.ReadOrEmpty(folder).Packs.AsParallel().Where(pack => Fits(pack) && IsGood(pack)).ToDictionary(pack => pack.Name));

        bool IsGood(PackTable pack) => !pack.IsThere
            || (pack.Later && !checksAll ? File.Exists(Path.Combine(folder, pack.File)) : PackFile.IsWhole(folder, pack));
    }

    /// <summary>Whether neither pack nor outline fit the job. Also true for a new version of a pack that the game still uses.</summary>
    public bool IsOutdated(Job job) => !packs.ContainsKey(job.Name);

    public bool IsToPaint(Job job) => job.Outline is not null && LacksPixels(job.Name);

    public void Outline(Job job)
    {
        var table = TableOf(job);
        job.Outline!(table);
        packs.TryAdd(job.Name, table);   // it may be painted by now
    }

    public void Make(Job job)
    {
        var table = TableOf(job);
        table.File = FileOf(job);
        using var writer = new PackWriter(folder, table);
        var faults = kitchen.Faults.Count;
        job.Make(writer);
        // Made again next time, or a fault would be told only once.
        if (kitchen.Faults.Count > faults)
            table.Key = "";
        writer.Finish();
        packs[job.Name] = table;
        if (job.Outline is not null && (DateTime.UtcNow - saved > betweenSaves || WantedPacks.Read(folder).Contains(job.Name)))
            Save();
    }

    /// <summary>Writes the index for this state of the content, if it says anything new.</summary>
    public void Publish(string stamp)
    {
        using var turn = OneAtATime.Wait(Path.Combine(folder, ".index.lock"));
        var before = PackIndex.ReadOrEmpty(folder);
        var index = new PackIndex { Stage = Stage, Stamp = stamp };
        index.Packs.AddRange(jobs.Keys.Select(name => packs[name]));
        if (before.Stamp != stamp || !before.Packs.Select(Version).SequenceEqual(index.Packs.Select(Version)) || before.Stage != index.Stage)
            index.Write(folder);

        static (string, string, string, bool, string) Version(PackTable pack) => (pack.Name, pack.Key, pack.File, pack.Later, string.Join(' ', pack.Labels));
    }

    /// <summary>Puts the packs made so far in the place of their outlines. The index may be another baker's, for newer content.</summary>
    public void Save()
    {
        lock (gate)
        {
            using var turn = OneAtATime.Wait(Path.Combine(folder, ".index.lock"));
            var index = PackIndex.ReadOrEmpty(folder);
            var changed = false;
            for (var i = 0; i < index.Packs.Count; i++)
            {
                var listed = index.Packs[i];
                if (listed.IsThere && Fits(listed) && LacksPixels(listed.Name) && PackFile.IsWhole(folder, listed))
                    packs[listed.Name] = listed;
                else if (!listed.IsThere && (Fits(listed) || listed.Key == "") && !LacksPixels(listed.Name))
                    (index.Packs[i], changed) = (packs[listed.Name], true);
            }
            index.Stage = StageOf(index.Packs);
            if (changed)
                index.Write(folder);
            NativeHeap.GiveBack();   // or the pictures of each folder would leave their room behind
            saved = DateTime.UtcNow;
        }
    }

    public void DeleteOld()
    {
        using var alone = PacksInUse.HoldAlone(folder);
        if (alone is null)
            return;
        var used = PackIndex.ReadOrEmpty(folder).Packs.Select(pack => pack.File).ToHashSet();
        foreach (var file in new DirectoryInfo(folder).EnumerateFiles("*.pack*"))
            if (!used.Contains(file.Name) && file.LastWriteTimeUtc < DateTime.UtcNow - keptWhenNew)
                file.Delete();
    }

    bool Fits(PackTable pack) =>
        jobs.TryGetValue(pack.Name, out var job) && pack.Key == job.Key && pack.Later == job.Later && pack.Labels.SequenceEqual(job.Labels);

    bool LacksPixels(string name) => !packs.TryGetValue(name, out var pack) || !pack.IsThere;

    static string FileOf(Job job) => $"{job.Name.Replace('/', '.')}-{job.Key[..8]}.pack";

    static PackTable TableOf(Job job) => new() { Name = job.Name, Key = job.Key, Labels = job.Labels, Needs = job.Needs, Later = job.Later };

    static BakeStage StageOf(List<PackTable> tables) =>
        tables.TrueForAll(pack => pack.IsThere) ? BakeStage.Everything
        : tables.TrueForAll(pack => pack.IsThere || pack.Later) ? BakeStage.Playable
        : BakeStage.Outlines;
}
