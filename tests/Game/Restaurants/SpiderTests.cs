/*
 * Lets the spider of an event level drop down, taps its button and checks that one booster is
 * gained and that the spider climbs away.
 */
using Tobrellan.Engine;
using Tobrellan.Game;

namespace Tobrellan.Tests.Game.Restaurants;

public class SpiderTests : RestaurantTest
{
    const int Gift = 100101;

    [Test]
    public void TheSpiderBringsABoosterToWhoeverTapsIt()
    {
        OpenLevel(17292201, upgrades: 0);
        // A level without a spider of its own gets one from the prefab.
        var spider = World.First<HallowenSpiderCtrl>() ?? AssetsManager.LoadInstance("Assets/Activity/ActivityMap/Event9/Prefabs/MapPrefab/HallowenSpider.prefab", World.Tagged("UICanvas")!.Child("Bottom"))!.Get<HallowenSpiderCtrl>()!;
        Run.Frames(2);
        // With a single entry in the weights the reward is certain to be Gift.
        spider.RewardsWeightDic = new() { [Gift] = 1 };
        // One call may leave spiderNum at 0, so it is repeated until a spider is down.
        while (spider.spiderNum == 0)
            spider.DropDown();
        Run.Seconds(2);
        // A picture is taken only if SPIDER names a file for it.
        if (Environment.GetEnvironmentVariable("SPIDER") is { } picture)
            Run.Shot(picture, 0.5f);
        var before = PropManager.GetPropCount(Gift);
        Run.Tap(Headless.PlaceOf(spider.ElementsTrans.Child("button")!));
        Assert.That((spider.status, PropManager.GetPropCount(Gift) - before), Is.EqualTo((HallowenSpiderCtrl.SpiderStatus.ClimbUp, 1)));
        Run.Seconds(2);
        Assert.That(spider.status, Is.EqualTo(HallowenSpiderCtrl.SpiderStatus.None));
    }
}
