using Tobrellan.Baker;
using Tobrellan.Engine;

namespace Tobrellan.Dev;

/// <summary>Opens every template and scene: names, values and references must be right.</summary>
sealed class TemplateCheck : ICheck
{
    public void Run(Action<string> report)
    {
        BakeAll();
        foreach (var error in Templates.CheckAll())
            report(error.ToString());
    }

    // Templates name pictures, and only the baker knows them all.
    static void BakeAll()
    {
        try
        {
            Bakery.Bake(BakeOptions.For(Project.Root));
        }
        catch (BakeException)
        {
            // PicturesCheck and SoundCheck tell these faults.
        }
    }
}
