namespace Tobrellan.Engine;

/// <summary>A running game reads packs that the index may no longer name. While any game holds the folder, the baker deletes nothing.</summary>
public static class PacksInUse
{
    const string FileName = ".in-use";

    /// <summary>Null where no baker works, and for the moment in which one tidies up.</summary>
    public static IDisposable? Hold(string folder) => Open(folder, FileMode.Open, FileShare.ReadWrite);

    /// <summary>Null while a game holds it.</summary>
    public static IDisposable? HoldAlone(string folder) => Open(folder, FileMode.OpenOrCreate, FileShare.None);

    static FileStream? Open(string folder, FileMode mode, FileShare share)
    {
        try
        {
            return new FileStream(Path.Combine(folder, FileName), mode, FileAccess.Read, share);
        }
        catch (Exception problem) when (problem is IOException or UnauthorizedAccessException)
        {
            return null;
        }
    }
}
