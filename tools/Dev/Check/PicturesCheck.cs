using Tobrellan.Baker;

namespace Tobrellan.Dev;

/// <summary>Recipes of pictures, their drawings and colours, and the tables that the baker reads.</summary>
sealed class PicturesCheck : ICheck
{
    public void Run(Action<string> report)
    {
        foreach (var fault in Bakery.Check(BakeOptions.For(Project.Root)))
            report(fault.ToString());
    }
}
