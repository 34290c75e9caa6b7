using Tobrellan.Baker;
using Tobrellan.Engine;

namespace Tobrellan.Dev;

/// <summary>Style and content; tells all errors at once, each with file and line.</summary>
static class CheckVerb
{
    public static int Run(Arguments arguments)
    {
        Log.Quiet = true;
        var errors = new SortedSet<string>(StringComparer.Ordinal);
        BakeOutlines(errors);
        var only = arguments.Word(0) ?? "";
        foreach (var check in Parts.All<ICheck>().Where(check => check.GetType().Name.StartsWith(only, StringComparison.OrdinalIgnoreCase)))
            check.Run(error => errors.Add(error));

        foreach (var error in errors)
            Console.WriteLine(error);
        Console.WriteLine(errors.Count == 0 ? "style and content are fine" : $"{errors.Count} to mend");
        return errors.Count == 0 ? 0 : 1;
    }

    // Before any check: kitchens are held against the baked tables, and only the baker knows all pictures that templates name.
    static void BakeOutlines(SortedSet<string> errors)
    {
        try
        {
            Bakery.EnsureReady();
        }
        catch (BakeException problem)
        {
            errors.UnionWith(problem.Faults.Select(fault => fault.ToString()));
        }
    }
}
