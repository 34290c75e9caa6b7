/*
 * Plays the top event on a state written by hand: map, player, event and standings first, then the
 * board, a won level and the leagues. Each step builds on the one before, so the 740 points
 * expected later rest on the 640 set in the first.
 */
namespace Tobrellan.Game;

/// <summary>The top event, as if somebody still ran it: the board, a climb, and the leagues.</summary>
public sealed class TopEventStage : Stage
{
    const int Event = 12, Own = 500;

    protected override void Play()
    {
        Step("look at the board", () =>
        {
            PlayerStand.EnterMap(Run, Language, 25);
            PlayerRuntimeData.PlayerGameID(Own);
            PlayerRuntimeData.SaveDataRef!.CookingLevel = 4;
            PlayerRuntimeData.SaveDataRef!.RunningTopData = new() { id = Event, actype = 2, progress = 640 };
            Global.ServerEvents = [new() { ID = Event, ActType = 2, Status = 1, EndDate = DateText.Write(Global.GetServerTimeUtc().AddHours(30)) }];
            // Chef i has 1500 - 70 * i points. Against the player's 640, chef 12 with 660 is ahead
            // and chef 13 with 590 is not, which makes the expected place 13.
            Global.MyEventRank = new() { EventID = Event, RankInf = [.. Enumerable.Range(1, 19).Select(static i => new DispRankInf { GameID = i, Name = $"Chef {i}", Count = 1500 - i * 70 }), new() { GameID = Own, Name = "You" }] };
            PlayerRuntimeData.SActMag.CheckCurrentServerEvent();
            UIManager.OpenPanel(nameof(ActivityRankPanel));
            Seconds(2);
        });
        Expect("place", static () => PlayerRuntimeData.SActMag.GetMyLocalRank(), 13);
        Step("win a level at the first try and climb", () =>
        {
            // The board is closed before the gain and opened after it, so that it is filled anew.
            UIManager.ClosePanel(nameof(ActivityRankPanel));
            PlayerRuntimeData.SActMag.IncScoreRankActivityProgress(25, 10010251);
            UIManager.OpenPanel(nameof(ActivityRankPanel));
            Seconds(4);
        });
        Expect("points", static () => PlayerRuntimeData.EventProgress(), 740);
        Step("look at the leagues", () =>
        {
            Run.Tap("ActivityRankPanel/BG/LeagueBtn");
            Seconds(0.5);
        });
    }
}
