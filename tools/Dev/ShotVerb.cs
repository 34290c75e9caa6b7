/*
 * Sets the day and the log, starts a headless run, lets ShotScene bring up what was asked for, and
 * saves the last frame as a picture. The order matters: the occasion has to be settled before the
 * run starts, and waiting and the script come after the scene is up.
 */
using System.Reflection;
using Tobrellan.Baker;
using Tobrellan.Engine;
using Tobrellan.Game;

namespace Tobrellan.Dev;

/// <summary>Draws a scene, a panel or any other template, or a stage, without a window.</summary>
static class ShotVerb
{
    public static int Run(Arguments arguments)
    {
        var what = arguments.Need(0, "what to show");
        var path = Path.GetFullPath(arguments.Need(1, "the picture's file"));
        Assembly.Load("Tobrellan.Game");
        Bakery.EnsureReady();
        var errors = 0;
        Log.Quiet = true;
        // Hooked up after the bakery, so what that logs is not counted.
        Log.Written += entry =>
        {
            errors += entry.Level == LogLevel.Error ? 1 : 0;
            if (entry.Level == LogLevel.Error || arguments.Has("log"))
                Console.WriteLine(entry.Text);
        };
        Occasion.Take(arguments, isQuietOtherwise: true);
        using var run = Headless.Start((int)arguments.Number("seed", 1));
        try
        {
            // --lesson serves twice: its presence turns the lessons on before the scene is built,
            // and its number says how far to go in them.
            BeginnerGuideManager.GivesLessons = arguments.Has("lesson");
            new ShotScene(run, arguments).Show(what);
            Pupil.GoTo(run, (int)arguments.Number("lesson", 0));
            run.Seconds(arguments.Number("at", 1));
            Script.Play(run, arguments.Text("do") ?? "");
            if (arguments.Has("whole"))
                MapStand.ShowWhole(run);
        }
        catch (Exception problem) when (problem is StageException or FormatException or InvalidOperationException or TimeoutException)
        {
            // These failures end in one line and without the final picture; other exceptions pass
            // through.
            Console.WriteLine($"shot: {problem.Message}");
            return 1;
        }
        // The picture is written even when errors were logged; they show in the message and the
        // exit code.
        run.Shot(path, (float)arguments.Number("scale", 0.5));
        Console.WriteLine(errors == 0 ? $"{what} is in {path}" : $"{what} is in {path}, with {errors} errors in the log");
        return errors == 0 ? 0 : 1;
    }
}
