/*
 * Bakes the content, runs the game on a virtual screen for some seconds and judges what it sees.
 * The picture is taken while the game should still be running, and only then is the game asked to
 * close. The first problem found decides the message and exit code 1.
 */
using SkiaSharp;
using Tobrellan.Baker;

namespace Tobrellan.Dev;

/// <summary>Starts the game as a player would, looks at the screen and closes the window again.</summary>
static class WindowVerb
{
    const int FewColours = 50;

    public static int Run(Arguments arguments)
    {
        var seconds = arguments.Number("seconds", 5);
        if (BakeCommand.Run(Engine.BakeStage.Playable) != 0)
            return 1;
        using var screen = VirtualScreen.Start(1600, 900);
        // Declared after the screen and so disposed before it.
        using var game = new GameRun(screen);
        game.FirstPicture();
        // True means that the game ended within the time, which is a failure here.
        var endedEarly = game.Process.WaitForExit(TimeSpan.FromSeconds(seconds));
        using var picture = screen.Picture();
        // Saved before the verdict, so a failed run leaves its picture too.
        if (arguments.Word(0) is { } path)
            Save(picture, path);

        var colours = CountColours(picture);
        var problem = endedEarly ? $"the game ended by itself with code {game.Process.ExitCode}"
            : !game.Close() ? "the game did not end well when asked to"
            : game.Log.Contains(" Error ") ? "there are errors in the log"
            : colours < FewColours ? $"the window shows only {colours} colours"
            : null;
        if (problem != null)
            Console.WriteLine(game.Console);
        Console.WriteLine(problem == null ? $"the window shows {colours} colours and closes well" : $"window: {problem}");
        return problem == null ? 0 : 1;
    }

    static int CountColours(SKBitmap picture)
    {
        var seen = new HashSet<SKColor>();
        // Every third pixel both ways is enough: 160,200 of them at 1600 by 900.
        for (var y = 0; y < picture.Height; y += 3)
            for (var x = 0; x < picture.Width; x += 3)
                seen.Add(picture.GetPixel(x, y));
        return seen.Count;
    }

    static void Save(SKBitmap picture, string path)
    {
        using var file = File.Create(path);
        picture.Encode(file, SKEncodedImageFormat.Png, 90);
    }
}
