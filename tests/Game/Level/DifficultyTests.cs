/*
 * Checks how the shared DynamicDifficulty moves its control point when levels are won and lost.
 * Each case replays a string of results on one level, after the set-up has given the player a new
 * save.
 */
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.DremloFile;
using Tobrellan.Game.DynamicBalancing;

namespace Tobrellan.Tests.Game.Level;

public class DifficultyTests : GameTest
{
    static LevelInfo third = null!;

    [SetUp]
    public void NewPlayer()
    {
        ShareTables();
        PlayerRuntimeData.SaveDataRef = new DmSaveData().SaveDataItem;
        PlayerRuntimeData.MakeWorldInfoIfNull(1);
        PlayerRuntimeData.LevelInfo = third = CDManager.Data<LevelInfoTable>().LevelInfo.Find(level => level.subLvl == 3)!;
    }

    /// <summary>
    /// The second win adds 0.06, from 0.31 to 0.37, and a loss after it takes 0.13 away, down to
    /// 0.24. Three losses end at 0.
    /// </summary>
    [TestCase("w", 0.31f)]
    [TestCase("ww", 0.37f)]
    [TestCase("wwl", 0.24f)]
    [TestCase("lll", 0f)]
    public void LevelsGetHarderForWhoWins(string results, float point)
    {
        foreach (var result in results)
            if (result == 'w')
                DynamicDifficulty.Instance.OnMissionCompletedEvent(third);
            else
                DynamicDifficulty.Instance.OnMissionFailedEvent(third);
        Assert.That(DynamicDifficulty.Instance.ControlPoint, Is.EqualTo(point).Within(0.0001f));
    }
}
