/*
 * Opens one panel at a time over the city map and checks that a single Escape closes it and leaves
 * the map scene active with nothing blocked.
 */
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Tests.Game.Ui;

namespace Tobrellan.Tests.Game.Guide;

public class EverydayPanelTests : CityTest
{
    [TestCase("DailyRewardPanel", "ForceDay=2")]
    [TestCase("CompensationGiftPanel", "ids=100401 100402; counts=5 200")]
    [TestCase("MailBoxPanel", "")]
    [TestCase("AchievementPanel", "")]
    [TestCase("AchievementShowDialog", "")]
    public void EscapeLeadsBackToAFreeMap(string panel, string parameters)
    {
        PlayerRuntimeData.OnEventHandler(EAchievementEventType.EAET_SaledDishes, 0, 2000);
        PanelStand.Open(panel, parameters);
        // Opening and closing each get time to play out before the next check.
        Run.Seconds(1);
        Run.Key(Key.Escape);
        Run.Seconds(2);
        Assert.That((IsSeen(panel), Scenes.Active.Name), Is.EqualTo((false, PlayerStand.Map)));
        AssertAllIsFree();
    }
}
