/*
 * Brings a restaurant into full swing with a bot and then checks what a pause and the cook time
 * booster do to all its machines. Both tests start from EnterBusy, which returns only when food is
 * cooking and a clock is partly filled. Rings and Cooking then read the state from the objects
 * below "Places", so they need an entered kitchen.
 */
using Tobrellan.Dev;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Tests.Game.Level;

namespace Tobrellan.Tests.Game.Restaurants;

/// <summary>What all machines of a restaurant have in common, seen in the middle of a busy level.</summary>
public class KitchenClockTests : LevelTest
{
    // Of the events' restaurants those with machines of their own
    static int[] Regions => [.. Enumerable.Range(18, 16), 701, 702, 704, 705, 706, 708, 710, 714, 726, 727, 730, 733, 734, 737, 738, 747, 750];

    [TestCaseSource(nameof(Regions))]
    public void APauseHoldsEveryClock(int region)
    {
        using var run = EnterBusy(region);
        Kitchen.GameLogicPauseClick(true);
        run.Seconds(0.5);
        // Taken half a second into the pause, so that whatever still settles after the click is
        // over.
        var before = Rings();
        run.Seconds(10);
        Assert.That(Rings(), Is.EqualTo(before));
        Kitchen.GameLogicPauseClick(false);
        run.Seconds(0.5);
        // Shows that the clocks do move without the pause. Otherwise rings that stand still anyway
        // would pass the check above.
        Assert.That(Rings(), Is.Not.EqualTo(before));
    }

    [Test]
    public void TheCookTimeBoosterEndsWhatRunsWithoutANoise([Range(18, 33)] int region)
    {
        using var run = EnterBusy(region);
        // Listed before the booster is used, so the check looks at the places that were cooking
        // then and not at later ones.
        var cooking = Cooking();
        PropManager.UseProp((int)EProp.EP_PropSpeed, BoostUsedLocation.LEVEL_HUD, 1, Force: true);
        run.Frames(2);
        Assert.That(cooking.Where(place => place.Working).Select(place => place.Object.Path), Is.Empty);

        Dictionary<string, int> begun = [];
        for (var frame = 0; frame < 180; frame++)
        {
            run.Frames(1);
            // A sound counts only while its position is below one and a half frames, so a long one
            // is not counted for its whole length.
            foreach (var sound in Sounds.Active.ToArray().Where(sound => sound.Position < Clock.Delta * 1.5))
                begun[sound.Clip.Name] = begun.GetValueOrDefault(sound.Clip.Name) + 1;
        }
        // More than 12 starts of one clip in 180 frames, over one in 15 frames on average, is the
        // noise that the test forbids.
        Assert.That(begun.Where(sound => sound.Value > 12), Is.Empty);
    }

    static Headless EnterBusy(int region)
    {
        var run = EnterKitchen(region, machines: 2);
        var bot = new LevelBot(run, 1, 0.9f);
        bot.Play(14);
        run.Until(() =>
        {
            bot.Play(0.5);
            // A fill strictly between 0 and 1 belongs to a clock on its way, which the pause test
            // needs to see a difference.
            return Cooking().Count > 0 && Rings().Exists(ring => ring is > 0 and < 1);
        }, 30, "food on the fire");
        return run;
    }

    static List<float> Rings()
    {
        List<Image> images = [];
        World.Find("Places")!.AllBelow(images);
        return [.. images.Where(image => image.Mode == ImageMode.Filled && image.IsActive).Select(image => image.Fill)];
    }

    // Places with a clock of their own may wait for a cold griddle.
    static List<DmProductContainer> Cooking()
    {
        List<DmProductContainer> places = [];
        World.Find("Places")!.AllBelow(places);
        return places.FindAll(place => place is { Working: true, ctrProduct: true });
    }
}
