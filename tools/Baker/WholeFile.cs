using Tobrellan.Engine;

namespace Tobrellan.Baker;

/// <summary>A file that several processes may write and read: a reader sees the old one or the new one, never half of it.</summary>
static class WholeFile
{
    public static void Write(string path, ReadOnlySpan<byte> bytes)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        var draft = $"{path}.{Environment.ProcessId}.{Environment.CurrentManagedThreadId}.new";
        try
        {
            File.WriteAllBytes(draft, bytes);
            Files.MoveOver(draft, path);
        }
        catch (IOException)
        {
            File.Delete(draft);   // a full disk needs the room
            throw;
        }
    }
}
