/*
 * Follows a booster that is new to the player from the tap on its button, through the panel that
 * explains it, to the level panel.
 */
using Tobrellan.Engine;
using Tobrellan.Game;

namespace Tobrellan.Tests.Game.Map;

public class BoosterTests : MapTest
{
    const int Lollipop = 100101;

    [Test]
    public void ANewBoosterTellsWhatItIsGoodForAndThenOpensItsLevel()
    {
        PlayerStand.Start(Run, reached: 5);
        EnterMap();
        var before = PropManager.GetPropCount(Lollipop);
        TapWhenItCan("PropBtn");
        Run.Seconds(1);
        Assert.That(World.Find("SelectBtnShowPropPanel/Bottom/TextBG/DialogTxt")?.Get<Label>()?.Text, Does.StartWith("Lollipops"));
        // The three lollipops are already the player's while the explanation is still on the
        // screen.
        Assert.That((PropManager.GetPropCount(Lollipop) - before, IsOpen(LevelPanel)), Is.EqualTo((3, false)));
        // No further tap is made, so the explanation has to give way to the level by itself.
        Run.Until(() => IsOpen(LevelPanel), 4, "its level");
        Assert.That(World.Find("SelectBtnShowPropPanel"), Is.Null);
    }
}
