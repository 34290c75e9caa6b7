/*
 * Installs npm packages into a folder's node_modules and tells where their files are and which
 * versions they have. Versions come from package-lock.json alone, so asking for one never starts
 * an install. File and Fetch share one lazy install, so work begun in the background is waited
 * for, not repeated. Between processes, a lock file and a stamp see to the same.
 */
using System.ComponentModel;
using System.Diagnostics;
using System.Text.Json;

namespace Tobrellan.Baker;

/// <summary>Ready pictures and fonts from npm. They are fetched when somebody first asks for a file, and only if they are not there.</summary>
public sealed class Packages(string folder)
{
    const string Modules = "node_modules/";
    /// <summary>
    /// Holds the text of the package-lock.json that was installed last.
    /// </summary>
    const string Stamp = Modules + ".installed";

    /// <summary>
    /// Runs once, and a failure is kept: whoever asks later gets the same exception.
    /// </summary>
    readonly Lazy<string> modules = new(() => Install(folder));

    readonly Lazy<Dictionary<string, string>> versions = new(() => ReadVersions(Path.Combine(folder, "package-lock.json")));

    Task fetching = Task.CompletedTask;

    /// <summary>Starts fetching, so that it runs beside other work.</summary>
    public void Fetch()
    {
        // Without listed packages there is nothing to install, and without a lock file Install
        // would throw.
        if (versions.Value.Count > 0)
            fetching = Task.Run(() => modules.Value);
    }

    /// <summary>Ends a long bake early when they cannot be fetched.</summary>
    public void ThrowIfMissing()
    {
        // Does not wait: an install still running passes. Asking for the value throws the
        // install's own exception, not one wrapped by the task.
        if (fetching.IsFaulted)
            _ = modules.Value;
    }

    /// <summary>The place of a package's file. Waits for the packages.</summary>
    public string File(string path) => Path.Combine(modules.Value, path);

    /// <summary>The version of the package that a file belongs to. Fetches nothing.</summary>
    public string VersionOf(string path) =>
        versions.Value.FirstOrDefault(package => path.StartsWith(package.Key + "/", StringComparison.Ordinal)).Value ?? "";

    static Dictionary<string, string> ReadVersions(string lockFile)
    {
        var versions = new Dictionary<string, string>();
        // The full name is needed because the method File hides the class here.
        if (!System.IO.File.Exists(lockFile))
            return versions;
        using var json = JsonDocument.Parse(System.IO.File.ReadAllText(lockFile));
        foreach (var package in json.RootElement.GetProperty("packages").EnumerateObject())
            if (package.Name.StartsWith(Modules, StringComparison.Ordinal))
                versions[package.Name[Modules.Length..]] = package.Value.GetProperty("version").GetString()!;
        return versions;
    }

    static string Install(string folder)
    {
        var modules = Path.Combine(folder, "node_modules");
        var stamp = Path.Combine(folder, Stamp);
        var wanted = System.IO.File.ReadAllText(Path.Combine(folder, "package-lock.json"));
        if (System.IO.File.Exists(stamp) && System.IO.File.ReadAllText(stamp) == wanted)
            return modules;

        // The lock file lies beside node_modules, since npm ci deletes that folder.
        using var one = OneAtATime.Wait(Path.Combine(folder, ".packages.lock"));
        // Another process may have installed the same while this one waited.
        if (System.IO.File.Exists(stamp) && System.IO.File.ReadAllText(stamp) == wanted)
            return modules;
        RunNpm(folder);
        // Written only after npm has succeeded, so a failed or broken-off install is tried again.
        System.IO.File.WriteAllText(stamp, wanted);
        return modules;
    }

    static void RunNpm(string folder)
    {
        if (OperatingSystem.IsWindows() && !IsOnPath("npm.cmd"))
            throw NoNpm();
        // On Windows npm is a script, which needs the command line to run it.
        var start = OperatingSystem.IsWindows() ? new ProcessStartInfo("cmd", ["/c", "npm", "ci"]) : new ProcessStartInfo("npm", ["ci"]);
        foreach (var argument in (string[])["--no-audit", "--no-fund", "--ignore-scripts", "--loglevel=error"])
            start.ArgumentList.Add(argument);
        start.WorkingDirectory = folder;
        start.RedirectStandardError = start.RedirectStandardOutput = true;
        try
        {
            using var npm = Process.Start(start)!;
            // Both outputs are read at the same time, or npm could block on a full pipe while this
            // waits for the other.
            var output = npm.StandardOutput.ReadToEndAsync();
            var problems = npm.StandardError.ReadToEnd();
            npm.WaitForExit();
            if (npm.ExitCode == 0)
                return;
            throw new BakeException([new Fault("npm ci", 0, (problems + output.Result).Trim())]);
        }
        catch (Win32Exception)
        {
            // Outside Windows, a missing npm shows only here, when the start fails.
            throw NoNpm();
        }
    }

    // The command line would say so only in the user's language.
    static bool IsOnPath(string program) =>
        (Environment.GetEnvironmentVariable("PATH") ?? "").Split(Path.PathSeparator).Any(folder => System.IO.File.Exists(Path.Combine(folder.Trim('"'), program)));

    static BakeException NoNpm() =>
        new([new Fault("npm", 0, "not found. The game's pictures and fonts come from npm packages: install Node.js 20 or newer and start again.")]);
}
