/*
 * Checks the pictures of the foods, the shine of a newly bought grill and the sounds of taps and
 * finished cooking. The first test only loads assets, while the others open a level through
 * RestaurantTest and work in its Run, which the base class disposes. The sound test reads a small
 * script of acts, one after the other, and each act has to start a sound in its own frame.
 */
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Tests.Game.Restaurants;

/// <summary>What the kitchens of Los Angeles show and sound like.</summary>
public class KitchenLookTests : RestaurantTest
{
    [Test]
    public void EveryFoodHasItsPictures([Values(1, 2, 3)] int region)
    {
        foreach (var number in KitchenFile.Of(region)!.Foods.SelectMany(food => food.n))
        {
            var food = Assets.Load<SceneObject>($"kitchens/{region}/food-{number}")!.Get<DmProduct>()!;
            // A gap in the list of normal pictures fails for any food, whether it is cooked or
            // not.
            Assert.That(food.NormalSprites, Has.None.Null, $"food {number}");
            // Only food that is cooked in a pan has to look different while it cooks, when it is
            // done and when it is burnt. The first picture of each state is compared.
            if (KitchenFile.Of(region)!.FireOf(number) is { Kind: PlaceKind.pan })
                Assert.That(new[] { food.WorkingSprites[0], food.NormalSprites[0], food.BurnedSprites[0] }, Is.Unique, $"food {number}");
        }
    }

    [Test]
    public void ANewGrillShinesUntilMeatLiesOnIt()
    {
        const int lambGrill = 2000205;
        var from = CDManager.Data<MachineInfoTable>().GetDeviceMinUsaleLevel(lambGrill);
        // The level follows from the first one in which the grill can be used: a value of 5 would
        // give 10020051.
        OpenLevel(10020001 + (10 * from));
        Run.Seconds(0.6);
        // The new grill shines together with the meat that belongs on it, while the beef grill
        // next to it does not.
        Assert.That((Shines("LambChopGrilledPans 1"), Shines("BeefSteakIngredients 4"), Shines("BeefGrilledPans 1")), Is.EqualTo((true, true, false)));
        Assert.That((Place("LambChopCookedPans 1 cover").Shown, Place("SaladMechine 1 cover").Shown), Is.EqualTo((false, true)));
        Tap("BeefSteakIngredients 4");
        // One piece of meat on the grill ends the shine of both.
        Assert.That((Shines("LambChopGrilledPans 1"), Shines("BeefSteakIngredients 4")), Is.EqualTo((false, false)));
        Assert.That(Place("LambChopGrilledPans 1").Child("Look1/Part1")!.Get<SceneSprite>()!.Layer, Is.EqualTo("DmContainerLayer"));

        // A place shines as long as a NewDeviceAnimHandle can be found on it.
        static bool Shines(string place) => Place(place).GetBelow<NewDeviceAnimHandle>() is not null;
    }

    // A number is the dish that the guests want from then on; "!" taps twice, "~" waits until the place is done, "*" until it is burnt.
    [TestCase(1, "CakeIngredients 1, ~CakeCookedPlates 1, CakeCookedPlates 1, CakeIngredients 2, CakeIngredients 3, 6010104, CakeProductPlates 1, 6010101, DrinkSlots 1")]
    [TestCase(2, "BeefSteakIngredients 1, ~BeefSteakCookedPans 1, BeefSteakCookedPans 1, BeefSteakIngredients 2, BeefSteakIngredients 3, SaladMechine 1, ~SaladSlots 1, 6010210, SaladSlots 1, "
        + "BeefSteakIngredients 4, *LambChopCookedPans 1, !LambChopCookedPans 1")]
    [TestCase(3, "SeaFoodIngFishSlotObjs 1, ~RoastShrimpMachineSlots 1, RoastShrimpMachineSlots 1, SeaFoodIngFishSlotObjs 4, ~RoastFishMachineSlots 1, RoastFishMachineSlots 1, "
        + "SeaFoodIngFishSlotObjs 7, ~DessertSlotObjs 1, SeaFoodIngFishSlotObjs 8, 6010301, DrinkSlotObjs 1")]
    public void EveryActionSoundsInItsOwnFrame(int region, string acts)
    {
        Open(region);
        foreach (var act in acts.Split(", "))
        {
            if (int.TryParse(act, out var dish))
            {
                Order(dish);
                Run.Seconds(7);
                // Ordered again because guests may have sat down during the seven seconds with
                // wishes of their own.
                Order(dish);
                continue;
            }
            // Only the name loses its mark. The branches below still read the mark from act.
            var place = act.TrimStart('!', '~', '*');
            if (act[0] == '~')
                Run.Until(Food(place).GetProdectIsCompleted, 20, act);
            else if (act[0] == '*')
                Run.Until(Food(place).ProductIsBurned, 40, act);
            else
                Press(place, twice: act[0] == '!');
            var age = act[0] is '~' or '*' ? 0 : Clock.Delta;   // the finger goes up a frame after it came down
            // The position of a sound tells when it began, so an older one that still plays does
            // not count. Clips whose names start with "custer" are left out, or they could hide a
            // silent act.
            Assert.That(Sounds.Active.ToArray().Where(sound => Math.Abs(sound.Position - age) < 0.001 && !sound.Clip.Name.StartsWith("custer")), Is.Not.Empty, act);
            // Long enough that the next tap on the same place is not taken for a double one.
            Run.Seconds(0.3);
        }
    }

    void Press(string place, bool twice)
    {
        if (twice)
        {
            // The first of two taps, with a gap of 0.08 seconds that is short enough for a double
            // tap.
            Run.Tap(PointOf(place));
            Run.Seconds(0.08);
        }
        Run.Tap(PointOf(place));
    }
}
