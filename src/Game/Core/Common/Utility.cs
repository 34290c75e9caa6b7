/*
 * Gathers small helpers: device and settings lookups, version comparison, a weighted draw, and git
 * calls for the build machine. The git part runs in layers: RetrieveCommitShortHashFromGit cleans
 * the text that RunGitCommand returns, which in turn reads the process that StartGit opens.
 * Failures there reach the caller as exceptions.
 */
using System.Diagnostics;

namespace Tobrellan.Game;

/// <summary>Versions, the device and weighted chance.</summary>
public static class Utility
{
    public const string DeviceIdKeyChainKey = "UUID";
    public const string DeviceIdKey = "UUID";
    public const string DefaultService = "com.dremlo.tobrellan";

    public static string SharedAccessGroup => Settings.Text("keyGroup");

    public static string DeviceIdentifier => Platform.DeviceId;

    /// <summary>Whether the first three parts of the remote version are higher.</summary>
    public static bool CompareVersion(string? remoteVersion, string? localVersion)
    {
        if (string.IsNullOrEmpty(remoteVersion) || string.IsNullOrEmpty(localVersion))
            return false;
        var (remote, local) = (remoteVersion.Split('.', '+'), localVersion.Split('.', '+'));
        for (var i = 0; i < 3; i++)
        {
            // Parts are compared as numbers from the left, so 1.10.0 is higher than 1.9.5. The
            // first difference decides, and later parts are not even parsed; a missing or
            // unreadable part before that gives false.
            if (i >= remote.Length || i >= local.Length || !int.TryParse(remote[i], out var there) || !int.TryParse(local[i], out var here))
            {
                Log.Warn("A version could not be compared");
                return false;
            }
            if (there != here)
                return there > here;
        }
        // Three equal parts are not higher. What follows them, such as the 45 in 1.2.3+45, plays
        // no role.
        return false;
    }

    /// <summary>A key by weights that sum to 1. What rounding leaves over belongs to the last key that can be drawn.</summary>
    public static int RandomWithWeights(Dictionary<int, float> weights) => CommonDefine.Common.Draw(weights, 1);

    /// <summary>0: this system has no such level.</summary>
    public static int GetAndroidSdkLevel() => 0;

    public static string BuildNumber() => "";

    public static string RetrieveCommitShortHashFromPlist() => "";

    public static void UpdateBundleVersion() { }

    // For the machine that builds the game

    public static string RetrieveCommitShortHashFromGit()
    {
        // Git ends its output with a line break, which must not get into the hash.
        var hash = string.Concat(RunGitCommand("rev-parse --short=7 --verify HEAD").Where(sign => !char.IsWhiteSpace(sign)));
        Log.Info("Current Commit: " + hash);
        return hash;
    }

    public static string RunGitCommand(string gitCommand)
    {
        using var git = StartGit(gitCommand);
        // Errors are read alongside the output. Reading one stream to its end first could hang,
        // because git blocks once the pipe of the other is full.
        var errors = git.StandardError.ReadToEndAsync();
        var output = git.StandardOutput.ReadToEnd();
        git.WaitForExit();
        var error = errors.GetAwaiter().GetResult();
        // Failure is judged by the output, not by the exit code, so this suits only commands that
        // print something when they succeed.
        if (output is "" or "no-git" || output.Contains("fatal"))
            throw new InvalidOperationException($"Command: git {gitCommand} Failed\n{output}{error}");
        // Git also writes notes to the error stream when it succeeds, so with usable output they
        // only give a warning.
        if (error != "")
            Log.Warn("Git Error: " + error);
        return output;
    }

    static Process StartGit(string arguments)
    {
        try
        {
            var start = new ProcessStartInfo("git", arguments) { CreateNoWindow = true, RedirectStandardOutput = true, RedirectStandardError = true };
            return Process.Start(start)!;
        }
        catch (Exception)
        {
            Log.Error("Git is not set-up correctly, required to be on PATH, and to be a git project.");
            throw;
        }
    }
}
