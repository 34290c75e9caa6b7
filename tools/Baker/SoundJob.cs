using Tobrellan.Baker.Sound;

namespace Tobrellan.Baker;

/// <summary>Makes the sounds that are due. They are files beside the packs, with a list of their own.</summary>
sealed class SoundJob(Kitchen kitchen, SoundChoice choice, Work work) : IProgress<double>
{
    // What the sounds are worth on the progress line, in steps of the pictures.
    const int Steps = 400;

    int reported = -1;

    public void Run()
    {
        var (content, output) = (Path.Combine(kitchen.Options.Content, "sound"), Path.Combine(kitchen.Options.Packs, "sound"));
        if (Directory.Exists(content))
            SoundStep.Run(content, output, kitchen.Packages.File(""), choice, this, kept: Path.Combine(kitchen.Options.Cache, "clips"));
    }

    public void Report(double share)
    {
        if (reported < 0)
            work.Expect(Steps);
        var steps = (int)(share * Steps);
        work.Done(steps - Math.Max(0, reported), "music");
        reported = steps;
    }
}
