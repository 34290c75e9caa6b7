using System.Diagnostics.CodeAnalysis;

namespace Tobrellan.Engine;

/// <summary>
/// The player's files. A file is always whole: the old one or the new one, whenever the process ends.
/// Paths without a root lie in <see cref="Data"/>.
/// </summary>
public static class Files
{
    const string Previous = "~", First = ".first", Next = ".new", Unreadable = ".bad", Leaving = ".old";

    const FileShare Shared = FileShare.ReadWrite | FileShare.Delete;

    static readonly TimeSpan patience = TimeSpan.FromSeconds(10);
    static readonly TimeSpan savingPatience = TimeSpan.FromSeconds(0.5);   // the game stands still while it saves
    static readonly Dictionary<string, int> notOnDisk = [];   // a power cut may still empty these; the value tells which write it was
    static readonly HashSet<string> shut = [];
    static readonly Lock gate = new();
    static string? data, passing;
    static Task flushing = Task.CompletedTask;
    static (string Path, int Write, bool IsKept) onItsWay;
    static readonly HashSet<string> arrived = [];   // replaced meanwhile, but kept as "path.old"
    static int writes;

    /// <summary>Where everything that the player owns lies. Until the host names a folder, one that goes with the process.</summary>
    public static string Data => data ??= MakePassing();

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

    public static bool Exists(string path) => File.Exists(Settled(path));

    /// <summary>The file is there, but the last <see cref="Load"/> could not open it. It may be healthy: nothing is written over it.</summary>
    public static bool IsShut(string path)
    {
        lock (gate)
            return shut.Contains(Full(path));
    }

    /// <summary>
    /// Replaces the file at once and keeps the one before it as "path~"; with <paramref name="keepSpare"/> a copy that lies there
    /// already stays instead. Another thread brings it to the disk. Until then the spare stays too, so that a power cut leaves one
    /// of them whole. False, with an error in the log, when it could not.
    /// </summary>
    public static bool Write(string path, ReadOnlySpan<byte> bytes, bool keepSpare = false)
    {
        path = Settled(path);
        try
        {
            lock (gate)
            {
                if (shut.Contains(path))
                    throw new IOException("it could not be read, and would be lost");
                Directory.CreateDirectory(Path.GetDirectoryName(path)!);
                var isFirst = !File.Exists(path);
                var draft = path + (isFirst ? First : Next);
                File.WriteAllBytes(draft, bytes);
                var old = isFirst ? null : PlaceOfOld(path, keepSpare);
                Insist(draft, savingPatience, () =>
                {
                    if (File.Exists(path))
                        File.Replace(draft, path, old);
                    else
                        File.Move(draft, path);
                });
                if (passing is null || !path.StartsWith(passing, StringComparison.Ordinal))
                {
                    notOnDisk[path] = ++writes;
                    flushing = flushing.ContinueWith(_ => BringToDisk(path), TaskScheduler.Default);
                }
            }
            return true;
        }
        catch (Exception problem) when (IsFileProblem(problem))
        {
            Log.Error($"{path} could not be written: {problem.Message}");
            return false;
        }
    }

    // Windows replaces a file in two steps. Between them its place is empty, and a process that ends there leaves the new file beside it.
    static string Settled(string path)
    {
        path = Full(path);
        if (File.Exists(path) || !File.Exists(path + Next))
            return path;
        try
        {
            lock (gate)
                if (!File.Exists(path) && File.Exists(path + Next))
                    File.Move(path + Next, path);
        }
        catch (Exception problem) when (IsFileProblem(problem))
        {
            Log.Error($"{path + Next} could not take its place: {problem.Message}");
        }
        return path;
    }

    // Only what is on the disk becomes the spare. What is on its way there may do so later, however fast new files follow.
    static string? PlaceOfOld(string path, bool keepSpare)
    {
        if (keepSpare && File.Exists(path + Previous))
            return null;
        if (!notOnDisk.TryGetValue(path, out var write))
            return path + Previous;
        if (arrived.Remove(path))
            TakeAsSpare(path);
        if (onItsWay.Path != path || onItsWay.Write != write)
            return null;
        onItsWay.IsKept = true;
        return path + Leaving;
    }

    static void TakeAsSpare(string path)
    {
        try
        {
            MoveOver(path + Leaving, path + Previous, savingPatience);
        }
        catch (FileNotFoundException)
        {
            // Another game in the same folder has tidied up.
        }
    }

    static void BringToDisk(string path)
    {
        try
        {
            int write;
            FileStream file;
            lock (gate)
            {
                if (!notOnDisk.TryGetValue(path, out write))
                    return;
                file = new FileStream(path, FileMode.Open, FileAccess.ReadWrite, Shared);
                onItsWay = (path, write, false);
            }
            using (file)
                file.Flush(flushToDisk: true);
            lock (gate)
            {
                if (onItsWay.IsKept)
                    arrived.Add(path);
                onItsWay = default;
                if (notOnDisk.GetValueOrDefault(path) != write)
                    return;
                notOnDisk.Remove(path);
                if (arrived.Remove(path))
                    File.Delete(path + Leaving);
            }
        }
        catch (Exception problem) when (IsFileProblem(problem))
        {
            Log.Warn($"{path} may not be on the disk yet: {problem.Message}");
        }
    }

    /// <summary>The file's bytes; null when there is none or it cannot be read.</summary>
    public static byte[]? Read(string path)
    {
        path = Settled(path);
        try
        {
            return File.Exists(path) ? ReadShared(path) : null;
        }
        catch (Exception problem) when (IsFileProblem(problem))
        {
            Log.Error($"{path} could not be read: {problem.Message}");
            return null;
        }
    }

    /// <summary>
    /// Reads a file through its parser, which answers null or throws when the bytes make no sense. Then the previous
    /// copy takes its place, and the unreadable file is kept as "path.bad". Null when nothing readable is left,
    /// and when the file cannot even be opened: see <see cref="IsShut"/>.
    /// </summary>
    public static T? Load<T>(string path, Func<byte[], T?> parse) where T : class
    {
        path = Full(path);
        var newest = Read(path);
        if (NoteShut(path, newest is null && File.Exists(path)))
            return null;
        if (TryParse(path, newest, parse, out var value))
            return value;
        if (newest is not null)
            SetAside(path);
        var spare = Read(path + Previous);
        if (!TryParse(path + Previous, spare, parse, out value))
            return null;

        Log.Warn($"{path}: the copy before it is used");
        if (!File.Exists(path))
            Write(path, spare);
        return value;
    }

    static bool NoteShut(string path, bool isShut)
    {
        lock (gate)
        {
            if (isShut)
                shut.Add(path);
            else
                shut.Remove(path);
        }
        return isShut;
    }

    /// <summary>Deletes the file and its previous copy, or what was deleted would come back.</summary>
    public static void Delete(string path)
    {
        path = Full(path);
        lock (gate)
        {
            notOnDisk.Remove(path);
            shut.Remove(path);
            foreach (var ending in (ReadOnlySpan<string>)[Previous, First, Next, Unreadable, Leaving, ""])
                if (File.Exists(path + ending))
                    File.Delete(path + ending);
        }
    }

    /// <summary>Deletes a folder with everything in it.</summary>
    public static void DeleteFolder(string path)
    {
        path = Full(path);
        if (!Directory.Exists(path))
            return;
        ForceToDisk();   // Windows keeps the place of a file that is still on its way
        Directory.Delete(path, recursive: true);
    }

    /// <summary>Waits until a power cut would find everything written. Slow: only when the game pauses or ends.</summary>
    public static void ForceToDisk()
    {
        Task last;
        lock (gate)
            last = flushing;
        last.GetAwaiter().GetResult();
    }

    /// <summary>Gives a finished file the place of another, even if somebody reads that one.</summary>
    public static void MoveOver(string draft, string path, TimeSpan? patience = null) =>
        Insist(draft, patience ?? Files.patience, () => File.Move(draft, path, overwrite: true));

    // Windows refuses to replace a file while a game, a baker or a virus scanner has it open.
    static void Insist(string draft, TimeSpan patience, Action place)
    {
        if (!SpinWait.SpinUntil(() => IsPlaced(draft, place), patience))
            place();   // tells why not
    }

    static bool IsPlaced(string draft, Action place)
    {
        try
        {
            place();
            return true;
        }
        catch (Exception problem) when (IsFileProblem(problem) && File.Exists(draft))
        {
            return false;
        }
    }

    /// <summary>Reads a file that another program may replace meanwhile.</summary>
    public static byte[] ReadShared(string path)
    {
        using var file = new FileStream(path, FileMode.Open, FileAccess.Read, Shared, bufferSize: 0);
        var bytes = new byte[file.Length];
        file.ReadExactly(bytes);
        return bytes;
    }

    static bool TryParse<T>(string path, byte[]? bytes, Func<byte[], T?> parse, [NotNullWhen(true)] out T? value) where T : class
    {
        value = null;
        if (bytes is null)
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
            File.Delete(path + Next);   // it may be half written, and would take the empty place
            File.Move(path, path + Unreadable, true);
        }
        catch (Exception problem) when (IsFileProblem(problem))
        {
            Log.Error($"{path} could not be set aside: {problem.Message}");
        }
    }

    public static bool IsFileProblem(Exception problem) => problem is IOException or UnauthorizedAccessException;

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
