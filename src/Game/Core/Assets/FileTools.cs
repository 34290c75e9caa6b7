/*
 * Wraps reading, writing and UTF-8 conversion of whole files, without catching exceptions.
 */
using System.Text;

namespace Tobrellan.Game;

/// <summary>Whole files in one call. Errors reach the caller.</summary>
public static class FileTools
{
    /// <summary>
    /// Does nothing for null, an empty path or the path of an existing file; a folder that already
    /// exists is left as it is.
    /// </summary>
    public static void CreateDirectoryOrGet(string filePath)
    {
        if (!string.IsNullOrEmpty(filePath) && !File.Exists(filePath))
            Directory.CreateDirectory(filePath);
    }

    /// <summary>
    /// Replaces an existing file, whereas CreateFileString keeps the old content.
    /// </summary>
    public static void CreateFileBytes(string filePath, byte[] bytes) => File.WriteAllBytes(filePath, bytes);

    /// <summary>Adds the text to the file's end.</summary>
    public static void CreateFileString(string filePath, string str) => File.AppendAllText(filePath, str);

    public static byte[] ReadFileByte(string filePath) => File.ReadAllBytes(filePath);

    public static string ReadFileString(string filePath) => File.ReadAllText(filePath);

    public static byte[] StrToBytes(string str) => Encoding.UTF8.GetBytes(str);

    public static string BytesToStr(byte[] bytes) => Encoding.UTF8.GetString(bytes);
}
