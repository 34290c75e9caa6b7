/*
 * Brings a headless run into the middle of a ranked event or past its end, and offers debug
 * commands on the same managers. Join tries the events in turn until one is active; Finish builds
 * on Join and travels beyond the end. In both, the run goes on for a second after a request, so
 * that the answer can arrive before the next step reads the state.
 */
namespace Tobrellan.Game;

/// <summary>A player who takes part in the ranked event that runs, for pictures and tests.</summary>
public static class ContestStand
{
    const int FarCity = 4;   // with keys enough for all of them

    /// <summary>He joined when it began, and has won a little since.</summary>
    public static void Join(Headless run)
    {
        PlayerRuntimeData.PlayerLocalName("Mia", false);
        run.Seconds(1);
        // The chain stops at the first event that he gets into, so no later one is joined or given
        // a score.
        if (!Join(run, GoldenHatActivity.Instance, 870) && !Join(run, TournamentActivity.Instance, 14))
            Join(run, RainbowRushActivity.Instance, 640);
    }

    /// <summary>He has won, and the results are in.</summary>
    public static void Finish(Headless run)
    {
        Join(run);
        var joined = EventStateManager.Instance.EventActivityList.OfType<IRankedContest>().FirstOrDefault(static contest => contest.GetActivityStatus() == EventActivityStatus.IsAcitve);
        if (joined is null)
            return;
        // With 3600 seconds left this travels two hours.
        run.Travel(TimeSpan.FromSeconds(joined.GetEndtimeRemainTime()) + TimeSpan.FromHours(1));
        joined.GetEventUserData();
        run.Seconds(1);
    }

    [DebugCommand("Contests: ask the server again")]
    public static void AskAgain() => EventStateManager.Instance.CheckEventState();

    [DebugCommand("Contests: forget all of them")]
    public static void Forget() => EventStateManager.Instance.ClearActivitySaveAndTempData();

    [DebugCommand("Golden hat: win points")]
    public static void WinPoints(int points)
    {
        var hat = GoldenHatActivity.Instance;
        hat.TempSelfScore += points;
        hat.UpdateUserEventScore();
    }

    static bool Join<T>(Headless run, EventActivityBaseManager<T> contest, int score) where T : class, new()
    {
        contest.SeverInitGetEventData();
        run.Seconds(1);
        // An event with time left that he doesn't qualify for gets a second try from the far city.
        if (contest.GetEndtimeRemainTime() > 0 && !contest.CheckIfIsQualified())
        {
            PlayerStand.Travel(FarCity, level: 20);
            contest.SeverInitGetEventData();
            run.Seconds(1);
        }
        contest.GetEventUserData(true);
        run.Seconds(1);
        if (contest.EActivityStatus != EventActivityStatus.IsAcitve)
            return false;
        run.Travel(TimeSpan.FromHours(20));
        PlayerStand.HearTheNews();
        (contest.TempSelfScore, contest.LastSelfRank) = (score, 25);
        // Asked only after score and last rank are set: on the board, a place better than 25 then
        // counts as a rise.
        contest.GetEventUserData();
        run.Seconds(1);
        return true;
    }
}
