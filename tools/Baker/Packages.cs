using System.ComponentModel;
using System.Diagnostics;

namespace Tobrellan.Baker;

/// <summary>Ready pictures and fonts from npm. They are fetched when somebody first asks for a file, and only if they are not there.</summary>
public sealed class Packages(string folder)
{
    const string Stamp = "node_modules/.installed";

    readonly Lazy<string> modules = new(() => Install(folder));

    string LockFile => Path.Combine(folder, "package-lock.json");

    /// <summary>Starts fetching, so that it runs beside other work.</summary>
    public void Fetch() => _ = Task.Run(() => modules.Value);

    /// <summary>The place of a package's file. Waits for the packages.</summary>
    public string File(string path) => Path.Combine(modules.Value, path);

    /// <summary>Changes with the versions of the packages. Fetches nothing.</summary>
    public string Version => System.IO.File.Exists(LockFile) ? Kitchen.KeyOf(System.IO.File.ReadAllText(LockFile)) : "";

    static string Install(string folder)
    {
        var modules = Path.Combine(folder, "node_modules");
        var stamp = Path.Combine(folder, Stamp);
        var wanted = System.IO.File.ReadAllText(Path.Combine(folder, "package-lock.json"));
        if (System.IO.File.Exists(stamp) && System.IO.File.ReadAllText(stamp) == wanted)
            return modules;

        using var one = OneAtATime.Wait(Path.Combine(folder, ".packages.lock"));
        if (System.IO.File.Exists(stamp) && System.IO.File.ReadAllText(stamp) == wanted)
            return modules;
        RunNpm(folder);
        System.IO.File.WriteAllText(stamp, wanted);
        return modules;
    }

    static void RunNpm(string folder)
    {
        var start = OperatingSystem.IsWindows() ? new ProcessStartInfo("cmd", ["/c", "npm", "ci"]) : new ProcessStartInfo("npm", ["ci"]);
        foreach (var argument in (string[])["--no-audit", "--no-fund", "--ignore-scripts", "--loglevel=error"])
            start.ArgumentList.Add(argument);
        start.WorkingDirectory = folder;
        start.RedirectStandardError = start.RedirectStandardOutput = true;
        try
        {
            using var npm = Process.Start(start)!;
            var output = npm.StandardOutput.ReadToEndAsync();
            var problems = npm.StandardError.ReadToEnd();
            npm.WaitForExit();
            if (npm.ExitCode == 0)
                return;
            throw IsUnknownCommand(npm.ExitCode, problems) ? NoNpm() : new BakeException([new Fault("npm ci", 0, (problems + output.Result).Trim())]);
        }
        catch (Win32Exception)
        {
            throw NoNpm();
        }
    }

    static bool IsUnknownCommand(int code, string problems) => OperatingSystem.IsWindows() && code == 1 && problems.Contains("'npm'");

    static BakeException NoNpm() =>
        new([new Fault("npm", 0, "not found. The game's pictures and fonts come from npm packages: install Node.js 20 or newer and start again.")]);
}
