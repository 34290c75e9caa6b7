/*
 * Opens a window with a StageBrowser laid over it and runs it until it is closed. A name on the
 * command line chooses the first stage that contains it, whatever the case.
 */
using System.Reflection;
using Tobrellan.Baker;
using Tobrellan.Desktop;
using Tobrellan.Engine;

namespace Tobrellan.Dev;

/// <summary>Shows the stages in a window; their steps can be played one by one.</summary>
static class StagesVerb
{
    public static int Run(Arguments arguments)
    {
        Assembly.Load("Tobrellan.Game");
        var stages = Stage.All();
        // Checked before the bakery and the window, so that a wrong name is answered at once with
        // the names there are.
        if (arguments.Word(0) is { } name && stages.Find(stage => stage.Name.Contains(name, StringComparison.OrdinalIgnoreCase)) is null)
        {
            Console.WriteLine($"stages: there is no \"{name}\" among {string.Join(", ", stages.Select(stage => stage.Name))}");
            return 1;
        }

        Bakery.EnsureReady();
        Templates.FollowChanges = true;
        Log.Quiet = true;
        Log.Written += static entry =>
        {
            if (entry.Level != LogLevel.Info)
                Console.WriteLine(entry.Text);
        };
        var browser = new StageBrowser(stages);
        using var window = new GameWindow { Overlay = browser };
        if (!window.Open(null))
            return 1;
        // This only hands the first line to the player; it gets its turns from the window's
        // frames.
        browser.Open(arguments.Word(0) ?? "");
        window.Run();
        Console.WriteLine($"{stages.Count} stages");
        return 0;
    }
}
