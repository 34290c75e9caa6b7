/*
 * Unpacks a zip archive as a coroutine and then tells the listeners. Unzip takes the folder from
 * the archive's own path and hands each entry to UnzipFile, which skips it, makes a folder or
 * writes a file. The listeners sit in one static delegate, so they hear of every finished archive
 * until they are taken off. When an entry fails, the exception ends the coroutine: the archive is
 * neither deleted nor reported as complete.
 */
using System.IO.Compression;

namespace Tobrellan.Game;

public delegate void UnzipCompleteDelegate();

/// <summary>Unpacks an archive into its own folder, an entry a frame.</summary>
public static class ZipManager
{
    const int BlockSize = 2048;

    public static UnzipCompleteDelegate? UnzipCompleteCallback;

    public static void ListenUnzip(UnzipCompleteDelegate Listener) => UnzipCompleteCallback += Listener;

    public static void UnListenUnzip(UnzipCompleteDelegate Listener) => UnzipCompleteCallback -= Listener;

    public static IEnumerator<Wait> Unzip(string Path, bool IsDel)
    {
        // The path needs a forward slash: "a/b/c.zip" gives "a/b", while without one the index is
        // -1 and the cut throws.
        var folder = Path[..Path.LastIndexOf('/')];
        using (var archive = ZipFile.OpenRead(Path))
        {
            foreach (var entry in archive.Entries)
            {
                UnzipFile(entry, folder);
                yield return Wait.FrameEnd;
            }
        }
        // Comes after the using block, as the archive must be closed before its file can be
        // deleted.
        if (IsDel)
            File.Delete(Path);
        UnzipCompleteCallback?.Invoke();
    }

    /// <summary>Writes one entry. Names that lead out of the folder are left out.</summary>
    public static void UnzipFile(ZipArchiveEntry Zip, string DirPath)
    {
        if (Zip.FullName.Length == 0 || !StaysInside(DirPath, Zip.FullName))
            return;
        var target = DirPath + "/" + Zip.FullName;
        if (IsDirectory(target))
        {
            Directory.CreateDirectory(target);
            return;
        }
        try
        {
            // An archive need not list its folders before the files in them, so the parent is made
            // here; an existing one does no harm.
            Directory.CreateDirectory(Path.GetDirectoryName(target)!);
            using var from = Zip.Open();
            using var to = File.Create(target);
            from.CopyTo(to, BlockSize);
        }
        catch (Exception problem) when (problem is IOException or InvalidDataException)
        {
            throw new IOException($"{Zip.FullName} cannot be unpacked", problem);
        }
    }

    public static bool IsDirectory(string Path) => Path.EndsWith('/');

    /// <summary>
    /// The separator at the end keeps a neighbour out: for "a/b", the name "../bc/x" leads to
    /// "a/bc/x", which begins with "a/b" but not with "a/b/".
    /// </summary>
    static bool StaysInside(string folder, string name) =>
        !Path.IsPathRooted(name) && Path.GetFullPath(Path.Combine(folder, name)).StartsWith(Path.GetFullPath(folder) + Path.DirectorySeparatorChar, StringComparison.Ordinal);
}
