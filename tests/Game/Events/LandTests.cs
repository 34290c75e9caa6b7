using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Tests.Game.Map;

namespace Tobrellan.Tests.Game.Events;

/// <summary>The lands of the festivals with one restaurant: the path, the pass, and the levels that repeat.</summary>
public class LandTests : MapTest
{
    const int CandyLand = 4, Last = 45;
    const string LevelButtons = "UICanvas/Medium/LevelSelectPanel/BG/LevelSelectInfo/";

    static FestivalActivityData Festival => FestivalActivityData.Instance;
    static ActivitySceneManager Land => ActivitySceneManager.instance!;
    static FestivalMapVipBubble Bubble => ((FestivalMapSceneManager)Land).MapVipBubble!;

    void Visit(int festival, int won = 0)
    {
        PlayerStand.Start(Run, reached: 25);
        StreetStand.Begin(festival);
        StreetStand.Win(won);
        StreetStand.Enter(Run);
    }

    [Test]
    public void EveryFestivalHasItsLand([Range(0, 4)] int festival)
    {
        Visit(festival);
        Assert.That(Land.levelBtns.Values.Count(button => button.Object.Shown), Is.EqualTo(Festival.GetActivityRestaurantLevels(-1).Count));
        Assert.That(Land.levelBtns[1].IsSelectedLevel());
    }

    [Test]
    public void ALevelLeadsToItsKitchenAndBackToTheNextOne()
    {
        Visit(CandyLand);
        Run.Tap(LevelButtons + "Btns/Activity/PlayBtn");
        MapStand.WaitForGuests(Run);
        Assert.That(Scenes.Active.Name, Is.EqualTo("GameScene705"));
        MapStand.Win(Run);
        Global.JumpToLastSelectCity(false);
        Run.Until(() => ActivitySceneManager.instance.Live() is not null && !Global.IsJumpingScene, 20, "the land");
        Run.Seconds(1.5);
        Assert.That((PlayerRuntimeData.PlayerSelectedLevel, IsOpen(LevelPanel), Bubble.Object.Parent), Is.EqualTo((2, true, Land.levelBtns[1].Object)));
    }
}
