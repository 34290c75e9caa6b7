using Tobrellan.Baker.Sound;

namespace Tobrellan.Baker;

/// <summary>Makes the sounds that are due. They are files beside the packs, with a list of their own.</summary>
sealed class SoundJob(Kitchen kitchen, SoundChoice choice, Work work)
{
    // What the sounds are worth on the progress line, in steps of the pictures.
    const int Steps = 400;

    readonly string content = Path.Combine(kitchen.Options.Content, "sound");
    readonly string output = Path.Combine(kitchen.Options.Packs, "sound");
    readonly string kept = Path.Combine(kitchen.Options.Cache, "sound");

    bool IsNew => Directory.Exists(content) && !Directory.Exists(output) && !Directory.Exists(kept);

    /// <summary>On a fresh machine all sounds are due; the progress line counts them from the start.</summary>
    public void Announce()
    {
        if (IsNew)
            work.Expect(Steps);
    }

    public void Run()
    {
        if (!Directory.Exists(content))
            return;
        if (!Directory.Exists(output))
            Copy(kept, output);
        var reported = 0;
        var expected = IsNew;
        var made = SoundStep.Run(content, output, kitchen.Packages.File(""), choice, new Share(share =>
        {
            if (!expected)
                work.Expect(Steps);
            expected = true;
            var steps = (int)(share * Steps);
            work.Done(steps - reported, "sounds");
            reported = steps;
        }));
        if (made > 0)
            Copy(output, kept);
    }

    // Other work trees of the same checkout start with these.
    static void Copy(string from, string to)
    {
        if (!Directory.Exists(from))
            return;
        foreach (var file in Directory.GetFiles(from, "*", SearchOption.AllDirectories))
        {
            var target = Path.Combine(to, Path.GetRelativePath(from, file));
            if (File.Exists(target) && File.GetLastWriteTimeUtc(target) >= File.GetLastWriteTimeUtc(file))
                continue;
            Directory.CreateDirectory(Path.GetDirectoryName(target)!);
            File.Copy(file, $"{target}.{Environment.ProcessId}", overwrite: true);
            File.Move($"{target}.{Environment.ProcessId}", target, overwrite: true);
        }
    }

    sealed class Share(Action<double> report) : IProgress<double>
    {
        public void Report(double value) => report(value);
    }
}
