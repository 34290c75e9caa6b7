using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Tests.Game.Map;

namespace Tobrellan.Tests.Game.Events;

/// <summary>The streets of the event maps: in, into a kitchen, and back.</summary>
public class StreetTests : MapTest
{
    const string Panel = "UICanvas/Medium/LevelSelectPanel/BG/LevelSelectInfo/";

    static GeneralMapSceneManagerBase Street => GeneralMapSceneManagerBase.instance!;

    void Visit(int festival, int week = 1)
    {
        PlayerStand.Start(Run, reached: 25);
        StreetStand.Begin(festival, week);
        StreetStand.Enter(Run);
    }

    [Test]
    public void ABuildingLeadsToItsKitchenAndBack()
    {
        Visit(5);
        Assert.That(PlayerRuntimeData.PlayerSelectedLevel, Is.EqualTo(1));
        Run.Tap(Panel + "LevelSelectExitBtn");
        Run.Seconds(1);
        Run.Tap("MapCanvas/MainCity/Restaurants/Restaurant1/Level/Play");
        Run.Seconds(1);
        Run.Tap(Panel + "Btns/Activity/PlayBtn");
        MapStand.WaitForGuests(Run);
        Assert.That(Scenes.Active.Name, Is.EqualTo("GameScene706"));
        MapStand.Win(Run);
        Global.JumpToLastSelectCity(false);
        Run.Until(() => GeneralMapSceneManagerBase.instance.Live() is not null && !Global.IsJumpingScene, 20, "the street");
        Run.Seconds(1);
        Assert.That(Street.restaurantCtrls[0].levelSliderText.Text, Is.EqualTo("1/40"));
        Assert.That(PlayerRuntimeData.PlayerSelectedLevel, Is.EqualTo(2));
    }
}
