using Tobrellan.Baker;
using Tobrellan.Engine;
using Tobrellan.Game;

namespace Tobrellan.Dev;

/// <summary>What it costs the game's thread to save a player who has everything.</summary>
sealed class SaveFigures : IBenchFigure
{
    public IEnumerable<Figure> Measure()
    {
        Bakery.EnsureReady();
        using var run = Headless.Start();
        FinishedPlayer.Start(run);
        var frame = Timing.Of(static () => Loop.Frame(0), calls: 5);
        var saving = Timing.Of(static () =>
        {
            PlayerRuntimeData.Save();
            Loop.Frame(0);
        }, calls: 5);
        yield return new Figure("save of a finished player", saving - frame, "ms", 5);
    }
}
