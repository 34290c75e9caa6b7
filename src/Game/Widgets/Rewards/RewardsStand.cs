namespace Tobrellan.Game;

/// <summary>For stages and tests that come by a reward.</summary>
public static class RewardsStand
{
    /// <summary>Taps until the rewards have left.</summary>
    public static void TapAway(Headless run)
    {
        run.Until(IsShown, 5, "the rewards");
        for (var taps = 0; IsShown() && taps < 30; taps++)
        {
            run.Tap(Screen.Size / 2);
            run.Seconds(0.4);
        }
    }

    static bool IsShown() => UIManager.CheckPanelOpeningByName("RewardsPanel");
}
