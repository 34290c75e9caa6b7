using System.Diagnostics;
using System.Globalization;
using System.Text;
using System.Text.RegularExpressions;

namespace Tobrellan.Dev;

/// <summary>The real game on a virtual screen, as a new player starts it.</summary>
sealed partial class GameRun : IDisposable
{
    readonly DirectoryInfo data = Directory.CreateTempSubdirectory("tobrellan-player-");

    readonly StringBuilder console = new();

    public GameRun(VirtualScreen screen)
    {
        var start = new ProcessStartInfo("dotnet", [Project.Game, "--data", data.FullName])
        {
            WorkingDirectory = Project.Root,
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        };
        start.Environment["DISPLAY"] = screen.Name;
        start.Environment["SDL_VIDEO_DRIVER"] = "x11";
        Process = Process.Start(start)!;
        Process.OutputDataReceived += Keep;
        Process.ErrorDataReceived += Keep;
        Process.BeginOutputReadLine();
        Process.BeginErrorReadLine();
    }

    public Process Process { get; }

    /// <summary>What stood on the console, for when something went wrong.</summary>
    public string Console
    {
        get
        {
            lock (console)
                return console.ToString();
        }
    }

    /// <summary>What the game has noted so far.</summary>
    public string Log
    {
        get
        {
            var path = Path.Combine(data.FullName, "log.txt");
            if (!File.Exists(path))
                return "";
            using var reader = new StreamReader(new FileStream(path, FileMode.Open, FileAccess.Read, FileShare.ReadWrite));
            return reader.ReadToEnd();
        }
    }

    /// <summary>Milliseconds from the start until the game showed something; null when it did not.</summary>
    public double? FirstPicture()
    {
        for (var clock = Stopwatch.StartNew(); clock.Elapsed.TotalMinutes < 5 && !Process.HasExited; Thread.Sleep(20))
            if (Shown().Match(Log) is { Success: true } line)
                return double.Parse(line.Groups[1].Value, CultureInfo.InvariantCulture);
        return null;
    }

    /// <summary>Ends the game as the system does. False when it does not end, or badly.</summary>
    public bool Close()
    {
        using var kill = Process.Start("kill", [$"{Process.Id}"]);
        kill.WaitForExit();
        return Process.WaitForExit(TimeSpan.FromSeconds(20)) && Process.ExitCode == 0;
    }

    void Keep(object sender, DataReceivedEventArgs line)
    {
        lock (console)
            console.AppendLine(line.Data);
    }

    public void Dispose()
    {
        if (!Process.HasExited)
        {
            Process.Kill(entireProcessTree: true);
            Process.WaitForExit();
        }
        Process.Dispose();
        data.Delete(recursive: true);
    }

    [GeneratedRegex(@"First picture after (\d+) ms")]
    private static partial Regex Shown();
}
