using Tobrellan.Baker.Tables;

namespace Tobrellan.Dev;

/// <summary>Tables, texts and restaurants: whatever a row names has to exist.</summary>
sealed class TablesCheck : ICheck
{
    public void Run(Action<string> report)
    {
        foreach (var fault in TableStep.Check(Path.Combine(Project.Root, "content")))
            report((fault with { File = Path.GetRelativePath(Project.Root, fault.File) }).ToString());
    }
}
