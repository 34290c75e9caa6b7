using Tobrellan.Engine;

namespace Tobrellan.Dev;

/// <summary>Opens every template and scene: names, values and references must be right.</summary>
sealed class TemplateCheck : ICheck
{
    public void Run(Action<string> report)
    {
        foreach (var error in Templates.CheckAll())
            report(error.ToString());
    }
}
