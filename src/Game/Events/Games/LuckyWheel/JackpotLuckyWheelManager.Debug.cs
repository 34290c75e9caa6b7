/*
 * Starts a test event with three wheels that ends in two days, and books the wanted wins. It goes
 * through Accept, as a sent event does, and then refreshes the panel on the map if there is one.
 */
namespace Tobrellan.Game.DmJackpotLuckyWheel;

// For the developer panel and the stages.
public static partial class JackpotLuckyWheelManager
{
    [DebugCommand("Jackpot wheel: begin anew, with so many wins in a row")]
    public static void Begin(int wins)
    {
        var end = Global.GetServerTimeUtc().AddDays(2);
        // Zero makes Accept read the end from the player's record before it compares.
        CurrentEndtimeTicks = 0;
        Accept(new() { endDate = DateText.Write(end), stages = [TestStage(1, 3, 60), TestStage(2, 5, 150), TestStage(3, 7, 500)] }, DateText.Seconds(end));
        // Counted only after Accept, which makes a new record for a later end; earlier wins would
        // go into the old one.
        for (var win = 0; win < wins; win++)
            PlayerRuntimeData.SetJackpotDataSequenWinTimes(true);
        ActivityPanelNew.OnMap?.RefreshInfo();
    }

    static StageInfo TestStage(int id, int wins, int diamonds) => new()
    {
        id = id,
        levelNeeded = wins,
        rewards = [Prize(Diamonds, diamonds), Prize(100101, 2), Prize(100501, 1), Prize(100402, 900), Prize(100103, 2), Prize(100201, 1), Prize(100301, 2), Prize(100203, 1)],
    };

    static RewardsInfo Prize(int item, int count) => new() { itemId = item, num = count, wt = 10 };
}
