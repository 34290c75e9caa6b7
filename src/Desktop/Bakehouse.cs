using System.Diagnostics;
using Tobrellan.Engine;

namespace Tobrellan.Desktop;

/// <summary>
/// In a checkout the game's packs are baked from its content: before the start what the title and the first city need,
/// the rest beside the running game. A published game has its packs and no baker.
/// </summary>
sealed class Bakehouse : IDisposable
{
    static readonly string? checkout = FindCheckout();
    static readonly string? baker = FindBaker();

    Process? atWork;

    /// <summary>Returns when the game can start. False: something is missing, and the console says what.</summary>
    public static bool MakeReady()
    {
        if (baker == null)
            return true;

        // Tables are read once, so an author's change has to be in the packs before that.
        var packs = Path.Combine(checkout!, "packs");
        var note = Path.Combine(packs, ".baked-for");
        var edited = LastEdit();
        if (PackIndex.StageIn(packs) != BakeStage.Nothing && File.Exists(note) && File.ReadAllText(note) == edited)
            return true;

        using var first = Process.Start("dotnet", [baker, "first"]);
        first.WaitForExit();
        if (first.ExitCode != 0)
            return false;
        File.WriteAllText(note, edited);
        return true;
    }

    // Folders count too: their time tells of files that were deleted or moved in.
    static string LastEdit() =>
        new DirectoryInfo(Path.Combine(checkout!, "content")).EnumerateFileSystemInfos("*", SearchOption.AllDirectories).Max(entry => entry.LastWriteTimeUtc).ToString("O");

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

    static string? FindCheckout()
    {
        var at = AppContext.BaseDirectory.LastIndexOf(Path.Combine("src", "Desktop", "bin"), StringComparison.Ordinal);
        return at < 0 ? null : AppContext.BaseDirectory[..at];
    }

    // tools/Baker is built with the game, into the same kind of folder.
    static string? FindBaker()
    {
        if (checkout == null)
            return null;
        var build = Path.GetRelativePath(Path.Combine(checkout, "src", "Desktop"), AppContext.BaseDirectory);
        var path = Path.Combine(checkout, "tools", "Baker", build, "Tobrellan.Baker.dll");
        return File.Exists(path) ? path : null;
    }
}
