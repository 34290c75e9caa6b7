using Tobrellan.Engine;

namespace Tobrellan.Dev;

/// <summary>Style and content; tells all errors at once, each with file and line.</summary>
static class CheckVerb
{
    public static int Run(Arguments arguments)
    {
        Log.Quiet = true;
        var errors = new SortedSet<string>(StringComparer.Ordinal);
        foreach (var check in Parts.All<ICheck>())
            check.Run(error => errors.Add(error));

        foreach (var error in errors)
            Console.WriteLine(error);
        Console.WriteLine(errors.Count == 0 ? "style and content are fine" : $"{errors.Count} to mend");
        return errors.Count == 0 ? 0 : 1;
    }
}
