using System.Diagnostics;

namespace Tobrellan.Dev;

/// <summary>The folder that the tool works on, and its other programs.</summary>
static class Project
{
    public static readonly string Root = FindRoot();

    static string FindRoot()
    {
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder != null; folder = folder.Parent)
            if (File.Exists(Path.Combine(folder.FullName, "Tobrellan.slnx")))
                return folder.FullName;
        throw new InvalidOperationException("dev works inside the project only");
    }

    /// <summary>Path of the built game, for the verbs that start it.</summary>
    public static string Game => Path.Combine(Root, "src", "Desktop", "bin", "Debug", "net10.0", "Tobrellan.dll");

    /// <summary>Runs a program to its end and returns its exit code; each line goes to the reader.</summary>
    public static int Run(string program, string[] arguments, Action<string> line)
    {
        var start = new ProcessStartInfo(program, arguments)
        {
            WorkingDirectory = Root,
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        };
        using var process = Process.Start(start)!;
        process.ErrorDataReceived += (_, e) => Hand(e.Data);
        process.BeginErrorReadLine();
        while (process.StandardOutput.ReadLine() is { } text)
            Hand(text);
        process.WaitForExit();
        return process.ExitCode;

        void Hand(string? text)
        {
            if (text == null)
                return;
            lock (start)
                line(text);
        }
    }
}
