using Tobrellan.Game.GameAds;

namespace Tobrellan.Game;

/// <summary>A stage on which videos are watched.</summary>
public abstract class VideoStage : Stage
{
    protected static int Gold => PlayerRuntimeData.GetGoldsOfCity(1);
    protected static int Diamonds => PlayerRuntimeData.PlayerDiamons();

    protected static bool IsOpen(string panel) => World.Find(panel) is not null;

    protected void TapAndWait(string button, double seconds = 1.2)
    {
        Tap(button);
        Seconds(seconds);
    }

    /// <summary>Watches the video that is about to begin to its end, and waits for what follows.</summary>
    protected void Watch(double then = 1.6)
    {
        Until(() => AdScreen.IsPlaying, 3);
        Until(() => !AdScreen.IsPlaying);
        Seconds(then);
    }

    protected void CloseEarly()
    {
        Until(() => AdScreen.IsPlaying, 3);
        Seconds(1);
        TapAndWait("AdScreen(Clone)/CloseBtn", 0.5);
    }

    protected void TakeRewards()
    {
        RewardsStand.TapAway(Run);
        Seconds(2.5);
    }
}
