/*
 * Runs the checks that the arguments choose, prints their faults in order with the slowest checks,
 * and returns 0 only when there are none. Checks that need no game run as tasks beside the rest;
 * the others follow the bake one by one, since a process holds one game. All go through Try, which
 * times them and turns an exception into a fault, so one failure doesn't stop the others.
 */
using System.Diagnostics;
using Tobrellan.Baker;
using Tobrellan.Engine;

namespace Tobrellan.Dev;

/// <summary>Style and content; tells all errors at once, each with file and line, and what took the most time.</summary>
static class CheckVerb
{
    const int Slowest = 3;

    public static int Run(Arguments arguments)
    {
        Log.Quiet = true;
        var errors = new SortedSet<string>(StringComparer.Ordinal);
        var times = new List<(string Name, TimeSpan Time)>();
        var checks = Parts.Named<ICheck>("check", arguments.Word(0)).ToLookup(static check => check.NeedsGame);
        // ToArray starts the tasks at once; without it they would wait until something went
        // through the list.
        var beside = checks[false].Select(check => Task.Run(() => Try(check.GetType().Name, check.Run))).ToArray();
        // Before any other check: kitchens are held against the baked tables, and only the baker knows all pictures that templates name.
        Try("Bake", BakeOutlines);
        foreach (var check in checks[true])
            Try(check.GetType().Name, check.Run);
        // From here on no task writes any more, so errors and times can be read without the lock.
        Task.WaitAll(beside);

        foreach (var error in errors)
            Console.WriteLine(error);
        Console.WriteLine("slowest: " + string.Join(", ", times.OrderByDescending(static one => one.Time).Take(Slowest).Select(static one => $"{one.Name} {one.Time.TotalSeconds:0} s")));
        Console.WriteLine(errors.Count == 0 ? "style and content are fine" : $"{errors.Count} to mend");
        return errors.Count == 0 ? 0 : 1;

        void Try(string name, Action<Action<string>> run)
        {
            var clock = Stopwatch.StartNew();
            try
            {
                run(Report);
            }
            catch (Exception problem)
            {
                Report($"{PlaceOf(problem)}: {name} could not finish: {problem.GetType().Name}: {problem.Message.ReplaceLineEndings(" ")}");
            }
            lock (errors)
                times.Add((name, clock.Elapsed));
        }

        void Report(string error)
        {
            // Tasks report at the same time, so this lock guards both the errors and the times.
            // Cutting off the project's folder makes paths relative and lets equal faults fall
            // together.
            lock (errors)
                errors.Add(error.Replace(Project.Root + Path.DirectorySeparatorChar, ""));
        }
    }

    static void BakeOutlines(Action<string> report)
    {
        // A failed bake can hold many faults, and each is reported by itself. Any other exception
        // is left to Try.
        try
        {
            Bakery.EnsureReady();
        }
        catch (BakeException problem)
        {
            foreach (var fault in problem.Faults)
                report(fault.ToString());
        }
    }

    /// <summary>
    /// Takes the innermost frame with a known source line, passing over library code without one.
    /// If there is none, this file stands in, so that the fault still has a place.
    /// </summary>
    static string PlaceOf(Exception problem) =>
        new StackTrace(problem, true).GetFrames().FirstOrDefault(static frame => frame.GetFileLineNumber() > 0) is { } frame
            ? $"{Path.GetRelativePath(Project.Root, frame.GetFileName()!)}({frame.GetFileLineNumber()})"
            : "tools/Dev/CheckVerb.cs(1)";
}
