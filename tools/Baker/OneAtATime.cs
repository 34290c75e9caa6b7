namespace Tobrellan.Baker;

/// <summary>Lets one process at a time do a piece of work.</summary>
static class OneAtATime
{
    public static IDisposable Wait(string lockFile)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(lockFile)!);
        while (true)
        {
            try
            {
                return new FileStream(lockFile, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
            }
            catch (IOException) when (File.Exists(lockFile))
            {
                Thread.Sleep(50);
            }
        }
    }
}
