using System.Diagnostics;
using Tobrellan.Engine;

namespace Tobrellan.Desktop;

/// <summary>
/// In a checkout the game's packs are baked from its content: before the start what the title and the first city need,
/// the rest and later changes beside the running game. A published game has its packs and no baker.
/// </summary>
sealed class Bakehouse : IDisposable
{
    static readonly string? baker = FindBaker();

    Process? atWork;

    /// <summary>Returns when the game can start. False: something is missing, and the console says what.</summary>
    public static bool MakeReady()
    {
        if (baker == null || Assets.Stage != BakeStage.Nothing)
            return true;

        using var first = Process.Start("dotnet", [baker, "first"]);
        first.WaitForExit();
        return first.ExitCode == 0;
    }

    /// <summary>The game takes new packs over as they come.</summary>
    public void BakeOn()
    {
        if (baker == null)
            return;
        atWork = Process.Start(new ProcessStartInfo("dotnet", [baker, "beside"]) { RedirectStandardOutput = true });
        atWork!.OutputDataReceived += static (_, _) => { };
        atWork.BeginOutputReadLine();
    }

    public void Dispose()
    {
        if (atWork is { HasExited: false })
            atWork.Kill(entireProcessTree: true);   // what it has made stays; the next start goes on from there
        atWork?.Dispose();
    }

    // tools/Baker is built with the game, into the same kind of folder.
    static string? FindBaker()
    {
        var own = AppContext.BaseDirectory;
        var at = own.LastIndexOf(Path.Combine("src", "Desktop", "bin"), StringComparison.Ordinal);
        if (at < 0)
            return null;
        var path = Path.Combine(own[..at], "tools", "Baker", own[(at + "src/Desktop/".Length)..], "Tobrellan.Baker.dll");
        return File.Exists(path) ? path : null;
    }
}
