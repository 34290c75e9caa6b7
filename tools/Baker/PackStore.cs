using Tobrellan.Engine;

namespace Tobrellan.Baker;

/// <summary>The folder with the packs and its index. Running games see new packs as soon as the index names them.</summary>
sealed class PackStore
{
    static readonly TimeSpan betweenSaves = TimeSpan.FromSeconds(1);

    readonly string folder;
    readonly Job[] jobs;
    readonly Dictionary<string, PackTable> packs;
    readonly Lock gate = new();
    DateTime saved = DateTime.UtcNow;
    bool changed;

    public BakeStage Stage => jobs.All(IsThere) ? BakeStage.Everything : jobs.All(job => job.Later || IsThere(job)) ? BakeStage.Playable : BakeStage.Nothing;

    public PackStore(string folder, Job[] jobs)
    {
        this.folder = folder;
        this.jobs = jobs;
        var index = ReadIndex();
        packs = index.Packs.Where(pack => File.Exists(Path.Combine(folder, pack.File))).ToDictionary(pack => pack.Name);
        changed = packs.Count != index.Packs.Count || packs.Count != jobs.Length || index.Stage != Stage;
    }

    /// <summary>Whether the job's pack has to be made. Also true for a new version of a pack that the game still uses.</summary>
    public bool IsOutdated(Job job) => !packs.TryGetValue(job.Name, out var pack) || pack.Key != job.Key || !pack.Labels.SequenceEqual(job.Labels);

    public void Make(Job job)
    {
        var table = new PackTable { Name = job.Name, Key = job.Key, Labels = job.Labels, File = $"{job.Name.Replace('/', '.')}-{job.Key[..8]}.pack" };
        using var writer = new PackWriter(folder, table);
        job.Make(writer);
        writer.Finish();
        lock (gate)
        {
            packs[job.Name] = table;
            changed = true;
            if (DateTime.UtcNow - saved > betweenSaves)
                Save();
        }
    }

    /// <summary>Writes the index. Packs still to come stand in it with their labels only.</summary>
    public void Save()
    {
        lock (gate)
        {
            if (!changed)
                return;
            using var turn = OneAtATime.Wait(Path.Combine(folder, ".index.lock"));
            // Another process may have made some of the packs meanwhile.
            foreach (var other in ReadIndex().Packs)
                if (jobs.FirstOrDefault(job => job.Name == other.Name) is { } job && IsOutdated(job) && other.Key == job.Key && other.IsThere)
                    packs[other.Name] = other;

            var index = new PackIndex { Stage = Stage };
            foreach (var job in jobs)
                index.Packs.Add(packs.GetValueOrDefault(job.Name) ?? new PackTable { Name = job.Name, Labels = job.Labels });
            index.Write(folder);
            changed = false;
            saved = DateTime.UtcNow;
        }
    }

    public void DeleteOld(TimeSpan keptFor)
    {
        var used = packs.Values.Select(pack => pack.File).ToHashSet();
        foreach (var file in new DirectoryInfo(folder).EnumerateFiles("*.pack*"))
            if (!used.Contains(file.Name) && file.LastWriteTimeUtc < DateTime.UtcNow - keptFor)
                file.Delete();
    }

    bool IsThere(Job job) => packs.ContainsKey(job.Name);

    PackIndex ReadIndex()
    {
        try
        {
            return PackIndex.Read(folder);
        }
        catch (Exception problem) when (problem is IOException or InvalidDataException)
        {
            // None yet, or damaged: the packs are made anew from what the cache holds.
            return new PackIndex();
        }
    }
}
