/*
 * Checks that some event restaurants behave exactly like the model they follow. The test plays the
 * model once, then plays its twins with the same seeded taps and waits, and compares the lists of
 * snapshots. Play enters the kitchen, does the tapping and returns what the spots showed, so a
 * difference in content, order or timing fails the twin by its number.
 */
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Tests.Game.Level;
using static Tobrellan.Dev.Cook;

namespace Tobrellan.Tests.Game.Restaurants;

/// <summary>Event restaurants that follow another one.</summary>
public class TwinTests : LevelTest
{
    [TestCase(8, 707, 721)]
    [TestCase(9, 744)]
    [TestCase(12, 713)]
    [TestCase(13, 752)]
    [TestCase(20, 712)]
    [TestCase(21, 729)]
    [TestCase(22, 709, 749)]
    [TestCase(23, 716)]
    [TestCase(28, 711, 732, 757)]
    [TestCase(29, 720, 735)]
    [TestCase(30, 719)]
    [TestCase(32, 715)]
    [TestCase(34, 718)]
    [TestCase(35, 753)]
    [TestCase(36, 728)]
    [TestCase(41, 731)]
    [TestCase(47, 755)]
    [TestCase(701, 736)]
    [TestCase(702, 742)]
    [TestCase(703, 710, 748, 754)]
    [TestCase(704, 751)]
    [TestCase(708, 739)]
    [TestCase(714, 740)]
    [TestCase(717, 741, 746)]
    [TestCase(730, 756)]
    [TestCase(733, 745)]
    public void TwinsDoTheSameAfterTheSameTaps(int model, params int[] twins)
    {
        var expected = Play(model);
        // Two kitchens in which nothing happens would also be equal, so the thirty snapshots must
        // hold more than five different ones first.
        Assert.That(expected.Distinct().Count(), Is.GreaterThan(5));
        foreach (var twin in twins)
            Assert.That(Play(twin), Is.EqualTo(expected), $"restaurant {twin}");
    }

    // What lies where after every tenth tap. Nobody eats: guests differ from level to level.
    static List<string> Play(int region)
    {
        using var run = EnterKitchen(region, machines: 3, fps: 20);
        List<string> seen = [];
        // The fixed seed gives the same draws in each run. The tap also depends on things.Count,
        // so a twin with more or fewer tappable objects is tapped elsewhere.
        var chance = Rand.New(7);
        var things = Kitchen.File.Tappable().Select(spot => Kitchen.Target($"{spot.Row.name}#{spot.Index + 1}")).OfType<SceneObject>().ToList();
        // The wait is drawn after the body, so a snapshot shows the spots right after its tap,
        // before more frames run.
        for (var tap = 1; tap <= 300; tap++, run.Frames(chance.Int(2, 12)))
        {
            Guests.CurOnSeatCustomer.Clear();
            run.Tap(PointOf(things[chance.Int(0, things.Count)]));
            if (tap % 10 == 0)
                seen.Add(string.Join(", ", Kitchen.File.Rows.SelectMany(Kitchen.Spots).Select(spot => string.Join(' ', Kitchen.SeenIn(spot)))));
        }
        return seen;
    }
}
