using System.Diagnostics.CodeAnalysis;

namespace Tobrellan.Engine;

/// <summary>
/// The player's files. A file is always whole: the old one or the new one, whenever the process ends.
/// Paths without a root lie in <see cref="Data"/>.
/// </summary>
public static class Files
{
    const string Previous = "~", Unfinished = ".new", Unreadable = ".bad";

    static readonly HashSet<string> notOnDisk = [];
    static readonly Lock gate = new();
    static string? data, passing;

    /// <summary>Where everything that the player owns lies. Until the host names a folder, one that goes with the process.</summary>
    public static string Data => data ??= MakePassing();

    /// <summary>What came with the game. Read it through <see cref="Assets"/>.</summary>
    public static string Packed => Assets.PacksFolder;

    /// <summary>For files that may be gone at the next start.</summary>
    public static string Temp => Directory.CreateDirectory(Path.Combine(Data, "temp")).FullName;

    /// <summary>From now on this is the folder of the player's files.</summary>
    public static void UseFolder(string folder)
    {
        ForceToDisk();
        data = Directory.CreateDirectory(folder).FullName;
        Prefs.Reload();
    }

    public static string Full(string path) => Path.IsPathRooted(path) ? path : Path.Combine(Data, path);

    public static bool Exists(string path) => File.Exists(Full(path));

    /// <summary>Replaces the file at once and keeps the one before it as "path~". False, with an error in the log, when it could not.</summary>
    public static bool Write(string path, ReadOnlySpan<byte> bytes)
    {
        path = Full(path);
        try
        {
            lock (gate)
            {
                Directory.CreateDirectory(Path.GetDirectoryName(path)!);
                File.WriteAllBytes(path + Unfinished, bytes);
                if (File.Exists(path))
                    File.Replace(path + Unfinished, path, path + Previous);
                else
                    File.Move(path + Unfinished, path);
                notOnDisk.Add(path);
            }
            return true;
        }
        catch (Exception problem) when (IsFileProblem(problem))
        {
            Log.Error($"{path} could not be written: {problem.Message}");
            return false;
        }
    }

    /// <summary>The file's bytes; null when there is none or it cannot be read.</summary>
    public static byte[]? Read(string path)
    {
        path = Full(path);
        try
        {
            return File.Exists(path) ? File.ReadAllBytes(path) : null;
        }
        catch (Exception problem) when (IsFileProblem(problem))
        {
            Log.Error($"{path} could not be read: {problem.Message}");
            return null;
        }
    }

    /// <summary>
    /// Reads a file through its parser, which answers null or throws when the bytes make no sense. Then the previous
    /// copy takes its place, and the unreadable file is kept as "path.bad". Null when nothing readable is left.
    /// </summary>
    public static T? Load<T>(string path, Func<byte[], T?> parse) where T : class
    {
        path = Full(path);
        if (TryParse(path, parse, out var value))
            return value;
        if (File.Exists(path))
            SetAside(path);
        if (!TryParse(path + Previous, parse, out value))
            return null;

        Log.Warn($"{path}: the copy before it is used");
        if (Read(path + Previous) is { } bytes && !File.Exists(path))
            Write(path, bytes);
        return value;
    }

    /// <summary>Deletes the file and its previous copy, or what was deleted would come back.</summary>
    public static void Delete(string path)
    {
        path = Full(path);
        lock (gate)
        {
            notOnDisk.Remove(path);
            foreach (var ending in (ReadOnlySpan<string>)[Previous, Unfinished, Unreadable, ""])
                if (File.Exists(path + ending))
                    File.Delete(path + ending);
        }
    }

    /// <summary>Makes sure that a power cut finds everything written. Slow: only when the game pauses or ends.</summary>
    public static void ForceToDisk()
    {
        lock (gate)
        {
            foreach (var path in notOnDisk)
            {
                try
                {
                    using var file = new FileStream(path, FileMode.Open, FileAccess.ReadWrite, FileShare.ReadWrite | FileShare.Delete);
                    file.Flush(flushToDisk: true);
                }
                catch (Exception problem) when (IsFileProblem(problem))
                {
                    Log.Warn($"{path} may not be on the disk yet: {problem.Message}");
                }
            }
            notOnDisk.Clear();
        }
    }

    static bool TryParse<T>(string path, Func<byte[], T?> parse, [NotNullWhen(true)] out T? value) where T : class
    {
        value = null;
        if (Read(path) is not { } bytes)
            return false;
        try
        {
            value = parse(bytes);
            if (value is null)
                Log.Warn($"{path} makes no sense");
        }
        catch (Exception problem)
        {
            Log.Warn($"{path} makes no sense: {problem.Message}");
        }
        return value is not null;
    }

    static void SetAside(string path)
    {
        try
        {
            File.Move(path, path + Unreadable, true);
        }
        catch (Exception problem) when (IsFileProblem(problem))
        {
            Log.Error($"{path} could not be set aside: {problem.Message}");
        }
    }

    internal static bool IsFileProblem(Exception problem) => problem is IOException or UnauthorizedAccessException;

    /// <summary>Each headless run begins with a new player; a folder that the host named stays as it is.</summary>
    internal static void Reset()
    {
        if (passing is null || data != passing)
            return;
        notOnDisk.Clear();
        data = null;
        RemovePassing();
        Prefs.Reload();
    }

    static string MakePassing()
    {
        if (passing is null)
            AppDomain.CurrentDomain.ProcessExit += static (_, _) => RemovePassing();
        return passing = Directory.CreateTempSubdirectory("tobrellan-").FullName;
    }

    static void RemovePassing()
    {
        try
        {
            if (Directory.Exists(passing))
                Directory.Delete(passing, true);
        }
        catch (Exception problem) when (IsFileProblem(problem))
        {
            Log.Info($"{passing} stays: {problem.Message}");
        }
    }
}
