using Tobrellan.Engine;

namespace Tobrellan.Dev;

/// <summary>Rigs and clips: mistakes in their files, and events that nobody would hear.</summary>
sealed class ClipCheck : ICheck
{
    public void Run(Action<string> report)
    {
        foreach (var error in ClipFiles.CheckAll())
            report(error.ToString());
    }
}
