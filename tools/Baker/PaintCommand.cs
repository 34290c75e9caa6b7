using System.Collections.Concurrent;
using System.Runtime.InteropServices;
using Tobrellan.Engine;

namespace Tobrellan.Baker;

/// <summary>
/// Paints for a baker in a process of its own: the threads of one process would wait for each other's drawings. It reads the
/// bake's options and then errands, a line each, puts the pictures into the cache and answers each errand.
/// </summary>
static class PaintCommand
{
    public static int Run()
    {
        // Ctrl+C reaches every process of a console: the baker has the say.
        using var interrupted = PosixSignalRegistration.Create(PosixSignal.SIGINT, static signal => signal.Cancel = true);
        using var lines = new BlockingCollection<string>();
        new Thread(() => Listen(lines)) { IsBackground = true }.Start();
        Thread.CurrentThread.Priority = ThreadPriority.BelowNormal;

        var kitchen = new Kitchen(PaintProcess.Read<BakeOptions>(lines.Take()));
        using var answers = new StreamWriter(Console.OpenStandardOutput()) { AutoFlush = true };
        while (true)
        {
            var known = kitchen.Faults.Count;
            var isKept = true;
            try
            {
                kitchen.Painter.Paint(PaintProcess.Read<Errand>(lines.Take()));
            }
            catch (Exception problem) when (Files.IsFileProblem(problem))
            {
                isKept = false;     // the baker tries it as well, and tells why not
            }
            answers.WriteLine(PaintProcess.Write(new PaintProcess.Answer([.. kitchen.Faults.Skip(known)], isKept)));
        }
    }

    // However the baker ended, nobody paints on for it.
    static void Listen(BlockingCollection<string> lines)
    {
        using var from = new StreamReader(Console.OpenStandardInput());
        while (from.ReadLine() is { } line)
            lines.Add(line);
        Environment.Exit(0);
    }
}
