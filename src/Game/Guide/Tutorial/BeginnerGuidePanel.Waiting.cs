namespace Tobrellan.Game;

// A step that waits lasts until the food that it points at is done, however long that takes, unless it says for how long.
public partial class BeginnerGuidePanel
{
    const double SecondsBetweenLooks = 0.1;
    const double SecondsToRead = 2;   // meanwhile food that is on its way begins to cook
    const double MostSeconds = 30;    // then it wants something that the lesson does not know of

    Spot watched;
    double waitsSince;

    void WaitForFood()
    {
        var tenths = Steps.GetFinishParameter(CurrentID);
        watched = Guide.CurHighLightGo.Live() is { } target && GameLogicManager.InScene is Kitchen kitchen ? kitchen.SpotOf(target) : Spot.None;
        if (tenths > 0 || watched.IsNone)
        {
            AutoCloseWin(tenths > 0 ? tenths / 10.0 : SecondsToRead);
            return;
        }
        (IsAutoClose, waitsSince) = (true, Clock.Now);
        WatchFood();
    }

    void WatchFood()
    {
        if (GameLogicManager.InScene is not Kitchen kitchen)
            return;
        if (Clock.Now < waitsSince + (kitchen.IsMaking(watched) ? MostSeconds : SecondsToRead))
            After(SecondsBetweenLooks, nameof(WatchFood));
        else
            AutoCloseWinEnd();
    }
}
