/*
 * Creates a local greenhouse event for a stage to start from, then sets its total and shown
 * scores.
 */
namespace Tobrellan.Game;

public static partial class WeeklyEventStand
{
    public static void BeginGreenHouse(int score = 0, int shown = 0)
    {
        PlayerRuntimeData.CreatNewGreenHouseDataInfo(Start, End, ActiveMode.Local);
        PlayerRuntimeData.SetGreenHouseTotalScore(score);
        PlayerRuntimeData.SetGreenHouseScoreBeforeOpen(shown);
    }
}
