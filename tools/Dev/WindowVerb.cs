using System.Diagnostics;
using SkiaSharp;
using Tobrellan.Baker;

namespace Tobrellan.Dev;

/// <summary>Starts the game as a player would, looks at the screen and closes the window again.</summary>
static class WindowVerb
{
    public static int Run(Arguments arguments)
    {
        var seconds = arguments.Number("seconds", 5);
        Bakery.EnsureReady(new ProgressLine());
        using var screen = VirtualScreen.Start(1600, 900);
        var data = Directory.CreateTempSubdirectory("tobrellan-data");
        using var game = StartGame(screen.Name, data.FullName);
        var ended = game.WaitForExit(TimeSpan.FromSeconds(seconds));
        using var picture = screen.Picture();
        if (arguments.Word(0) is { } path)
            Save(picture, path);
        if (ended)
            return Fail($"the game ended by itself with code {game.ExitCode}");

        Close(game);
        if (!game.WaitForExit(TimeSpan.FromSeconds(20)))
        {
            game.Kill(true);
            return Fail("the game did not end when asked to");
        }
        if (game.ExitCode != 0)
            return Fail($"the game ended with code {game.ExitCode}");

        var colours = CountColours(picture);
        if (colours < 50)
            return Fail($"the window shows only {colours} colours");
        Console.WriteLine($"the window shows {colours} colours and closes well");
        return 0;
    }

    static int Fail(string reason)
    {
        Console.WriteLine($"window: {reason}");
        return 1;
    }

    static Process StartGame(string display, string data)
    {
        var start = new ProcessStartInfo("dotnet", [Project.Game, "--data", data]) { WorkingDirectory = Project.Root };
        start.Environment["DISPLAY"] = display;
        start.Environment["SDL_VIDEO_DRIVER"] = "x11";
        return Process.Start(start)!;
    }

    static void Close(Process game) => Process.Start("kill", [$"{game.Id}"]).WaitForExit();

    static int CountColours(SKBitmap picture)
    {
        var seen = new HashSet<SKColor>();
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
