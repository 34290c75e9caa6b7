using Tobrellan.Baker.Sound;

namespace Tobrellan.Baker;

/// <summary>Makes the sounds that are due. They are files beside the packs, with a list of their own.</summary>
sealed class SoundJob(Kitchen kitchen, SoundChoice choice, Work work) : IProgress<double>
{
    // What the sounds are worth on the progress line, in steps of the pictures.
    const int Steps = 400;

    int reported;

    public void Run()
    {
        work.Expect(Steps);
        var (content, output) = (Path.Combine(kitchen.Options.Content, "sound"), Path.Combine(kitchen.Options.Packs, "sound"));
        if (Directory.Exists(content))
            SoundStep.Run(content, output, kitchen.Packages.File(""), choice, this, kept: Path.Combine(kitchen.Options.Cache, "clips"));
        Report(1);
    }

    public void Report(double share)
    {
        var steps = (int)(share * Steps);
        work.Done(steps - reported, "music");
        reported = steps;
    }
}
