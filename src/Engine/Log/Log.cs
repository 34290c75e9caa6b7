using System.Text;

namespace Tobrellan.Engine;

public enum LogLevel
{
    Info,
    Warn,
    Error,
}

public readonly record struct LogEntry(LogLevel Level, string Text);

/// <summary>The game's log: to the console, to a file and to whoever listens.</summary>
public static class Log
{
    static readonly Lock gate = new();
    static FileStream? file;
    static bool toldOfFile;

    /// <summary>Silences the console, never the file or a listener.</summary>
    public static bool Quiet { get; set; }

    /// <summary>Hears every entry, on the thread that wrote it.</summary>
    public static event Action<LogEntry>? Written;

    public static void Info(string text) => Write(LogLevel.Info, text);

    public static void Warn(string text) => Write(LogLevel.Warn, text);

    public static void Error(string text) => Write(LogLevel.Error, text);

    /// <summary>Sends everything to this file too, from now on. What the disk does not take is left out.</summary>
    public static void ToFile(string path)
    {
        lock (gate)
        {
            file?.Dispose();
            file = null;
            try
            {
                Directory.CreateDirectory(Path.GetDirectoryName(path)!);
                file = new FileStream(path, FileMode.Create, FileAccess.Write, FileShare.ReadWrite, bufferSize: 0);
            }
            catch (Exception problem) when (Files.IsFileProblem(problem))
            {
                TellOfFile(problem);
            }
        }
    }

    static void Append(string line)
    {
        try
        {
            file?.Write(Encoding.UTF8.GetBytes(line + Environment.NewLine));
        }
        catch (Exception problem) when (Files.IsFileProblem(problem))
        {
            TellOfFile(problem);
        }
    }

    static void TellOfFile(Exception problem)
    {
        if (!toldOfFile)
            Console.Error.WriteLine($"The log file cannot be written: {problem.Message}");
        toldOfFile = true;
    }

    static void Write(LogLevel level, string text)
    {
        lock (gate)
        {
            if (file is not null)
                Append($"{DateTime.UtcNow:HH:mm:ss.fff} {level,-5} {text}");
            if (!Quiet)
                (level == LogLevel.Info ? Console.Out : Console.Error).WriteLine(level == LogLevel.Info ? text : $"{level}: {text}");
        }
        Written?.Invoke(new LogEntry(level, text));
    }
}
