using Tobrellan.Baker.Sound;

namespace Tobrellan.Dev;

/// <summary>Reads every tune, track and effect as the baker does.</summary>
sealed class SoundCheck : ICheck
{
    public void Run(Action<string> report)
    {
        foreach (var fault in SoundStep.Check(Path.Combine(Project.Root, "content", "sound")))
            report((fault with { File = Path.GetRelativePath(Project.Root, fault.File) }).ToString());
    }
}
