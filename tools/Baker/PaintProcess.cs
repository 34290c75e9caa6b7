using System.ComponentModel;
using System.Diagnostics;
using System.Runtime.InteropServices;
using System.Text;
using System.Text.Json;

namespace Tobrellan.Baker;

/// <summary>The baker's side of a <see cref="PaintCommand"/>: starts it with the first errand, and once more when somebody has ended it.</summary>
sealed class PaintProcess(Kitchen kitchen) : IDisposable
{
    /// <summary>What authors have to mend, and whether the rest is in the cache.</summary>
    public sealed record Answer(Fault[] Faults, bool IsKept);

    const int Starts = 2;

    static readonly JsonSerializerOptions format = new() { IncludeFields = true };

    Process? process;
    int started;

    /// <summary>0 while none runs.</summary>
    public int Id => process?.Id ?? 0;

    /// <summary>Returns when the pictures are in the cache, or their faults in the kitchen. False: no process could do it.</summary>
    public bool Paint(Errand errand)
    {
        while (process is not null || started < Starts && Start())
        {
            if (Ask(errand) is { } answer)
            {
                foreach (var fault in answer.Faults)
                    kitchen.Report(fault.File, fault.Line, fault.Text);
                return answer.IsKept;
            }
            process!.WaitForExit();
            Console.Error.WriteLine($"bake: a painter has ended with code {process.ExitCode}; {errand.Recipe.Folder}/{errand.Recipe.Name} is painted again");
            Dispose();
        }
        return false;
    }

    // Null when it ends meanwhile.
    Answer? Ask(Errand errand)
    {
        try
        {
            Tell(errand);
            return process!.StandardOutput.ReadLine() is { } line ? Read<Answer>(line) : null;
        }
        catch (IOException)
        {
            return null;
        }
    }

    bool Start()
    {
        started++;
        var dotnet = Path.Combine(RuntimeEnvironment.GetRuntimeDirectory(), "..", "..", "..", OperatingSystem.IsWindows() ? "dotnet.exe" : "dotnet");
        try
        {
            process = Process.Start(new ProcessStartInfo(Path.GetFullPath(dotnet), [typeof(PaintCommand).Assembly.Location, "paint"])
            {
                RedirectStandardInput = true,
                RedirectStandardOutput = true,
            })!;
            Tell(kitchen.Options);
            return true;
        }
        catch (Exception problem) when (problem is Win32Exception or IOException)
        {
            return false;
        }
    }

    // Past the writer, which would try once more to get rid of what nobody has read.
    void Tell<T>(T message) => process!.StandardInput.BaseStream.Write(Encoding.UTF8.GetBytes(Write(message) + '\n'));

    public void Dispose()
    {
        process?.StandardInput.BaseStream.Dispose();   // it ends with its input
        process?.WaitForExit();
        process?.Dispose();
        process = null;
    }

    public static string Write<T>(T message) => JsonSerializer.Serialize(message, format);

    public static T Read<T>(string line) => JsonSerializer.Deserialize<T>(line, format)!;
}
