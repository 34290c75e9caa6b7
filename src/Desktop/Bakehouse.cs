using System.Diagnostics;
using Tobrellan.Engine;

namespace Tobrellan.Desktop;

/// <summary>
/// In a checkout the game's packs are baked from its content: before the start what the title and the first two levels need,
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

        // Tables are read once, so an author's change has to be in the packs before that; and what is damaged is baked again.
        var packs = Path.Combine(checkout!, "packs");
        var stamp = PackIndex.StampOf(Path.Combine(checkout!, "content"), baker);
        if (PackIndex.ReadOrEmpty(packs).IsReady(packs, BakeStage.Playable, stamp))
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
        Assets.BakerIsAtWork = () => !atWork.HasExited;
    }

    public void Dispose()
    {
        Assets.BakerIsAtWork = null;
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
