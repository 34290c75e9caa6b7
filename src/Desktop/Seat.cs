namespace Tobrellan.Desktop;

/// <summary>Two games at once would write over each other's saves. The system frees the seat even after a crash.</summary>
static class Seat
{
    public static IDisposable? TryTake(string path)
    {
        try
        {
            return new FileStream(path, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
        }
        catch (IOException)
        {
            return null;
        }
    }
}
