/*
 * Enters the kitchens that ship, one per run and without a screen, works them by taps and reads
 * back what lies on their places. Regions finds them in the content folder, so a new kitchen file
 * joins the tests that use it as their source. Most tests go through Cook, which taps things by
 * name, while some hand touch data straight to the kitchen or call its operations. They all read
 * the Kitchen of the current run, so a run has to be entered first.
 */
using Tobrellan.Dev;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.DmTouch;
using static Tobrellan.Dev.Cook;

namespace Tobrellan.Tests.Game.Level;

/// <summary>The kitchens that ship, worked by touches.</summary>
public class KitchenTests : LevelTest
{
    /// <summary>
    /// The file's name has to be the region's number, as in 56.xml; another name directly in that
    /// folder would make int.Parse throw.
    /// </summary>
    static IEnumerable<int> Regions() =>
        new ContentNames(Templates.Folder!).All.Where(name => Path.GetDirectoryName(name) == "kitchens").Select(path => int.Parse(Path.GetFileNameWithoutExtension(path))).Order();

    [Test]
    public void EveryFileFitsItsTables() =>
        Assert.That(Regions().Select(KitchenFile.Of).SelectMany(file => file!.Errors.Concat(file.AgainstTables())), Is.Empty);

    [Test]
    public void EveryDishIsMadeAndServedByTaps([ValueSource(nameof(Regions))] int region, [Values(1, 2, 3)] int machines)
    {
        using var run = EnterKitchen(region, machines);
        // A menu that came out nearly empty would let the next line pass with little tested.
        Assert.That(Menu(region), Has.Count.GreaterThan(5));
        new Cook(run).ServeAll(Menu(region));
    }

    [Test]
    public void TenMinutesOfWildTapsDoNoHarm([ValueSource(nameof(Regions))] int region)
    {
        // The remainder spreads one, two and three machines over the regions: 13 gets two and 56
        // gets three. With the region as seed, a failure can be played again.
        using var run = EnterKitchen(region, machines: 1 + (region % 3), seed: region, fps: 20);
        KitchenTrial.TapWildly(run, region);
    }

    [Test]
    public void TapAreasAreSound([ValueSource(nameof(Regions))] int region, [Values(1, 2, 3)] int machines)
    {
        using var run = EnterKitchen(region, machines);
        Assert.That(Kitchen.TapAreas.Faults(), Is.Empty);
    }

    [TestCase(13)]
    [TestCase(752)]
    public void CherriesLieBeforeThreeScoops(int region)
    {
        const int cherries = 12;
        using var run = EnterKitchen(region);
        // Ids are cut to their last two digits and sorted, so the dish is found by its exact foods
        // in whatever order the table lists them.
        var dish = Menu(region).Find(id => CDManager.Data<DishInfoTable>().GetIngredients(id).Select(food => food % 100).Order().SequenceEqual([8, 9, 10, cherries, 14]));
        List<DmProduct> foods = [];
        Kitchen.ProductManager.CreateMenu(dish, new SceneObject("Bubble")).AllBelow(foods);
        // The picture with the highest order is drawn in front of the others.
        Assert.That(foods.MaxBy(food => food.Get<SceneSprite>()!.Order)!.IngredientGameID, Is.EqualTo(cherries));
    }

    [TestCase(-0.3f, -0.5f)]
    [TestCase(0.3f, 0.3f)]
    [TestCase(-1.6f, 2.2f)]
    public void ATapOnTheOvenTakesItsOneCake(float x, float y)
    {
        using var run = EnterKitchen(1);
        new Cook(run).Tap("CakeIngredients#1");
        run.Until(() => !Place("CakeCookedPlates").Working, 30);
        // Only one cake is baked, but there are two places. A tap anywhere near the middle between
        // them has to take it, whichever place it lies on.
        var middle = (Kitchen.Target("CakeCookedPlates#1")!.Position + Kitchen.Target("CakeCookedPlates#2")!.Position) / 2;
        run.Tap(Camera.Main.ToScreen(middle + new System.Numerics.Vector3(x, y, 0)));
        run.Seconds(0.3);
        Assert.That(On("CakeProductPlates"), Is.EqualTo("1"));
    }

    [Test]
    public void FoodLiesBetweenGlowAndDoor([ValueSource(nameof(Regions))] int region)
    {
        using var run = EnterKitchen(region);
        if (Kitchen.File.Foods.Find(food => Kitchen.File.FireOf(food.Number) is { Kind: PlaceKind.pan }) is not { } food)
            return;   // the pizzeria has no pans: its oven draws what it bakes
        var pan = Kitchen.Target(Kitchen.File.FireOf(food.Number)!.name)!;
        // The food is put straight on the pan, so the test needs no tap and no cooking time.
        Kitchen.MakeRestaurantProduct(pan, food.Number, false, false, false, false);
        run.Seconds(1);
        var pictures = new List<SceneSprite>();
        pan.Get<DmProductContainer>()!.GetIngredientGroup()!.AllBelow(pictures);
        // A pan of order 3 has its glow at 30, and the food's pictures must then lie from 31 to
        // 38.
        var glow = pan.Get<SceneSprite>()!.Order * 10;
        // The check for an empty list is needed because a rule for all items also holds when there
        // are none.
        Assert.That(pictures.Where(picture => picture.Enabled).Select(picture => picture.Order), Is.Not.Empty.And.All.InRange(glow + 1, glow + 8));
    }

    [Test]
    public void EveryTapIsAnsweredInItsFrame([ValueSource(nameof(Regions))] int region)
    {
        using var run = EnterKitchen(region, machines: 2, fps: 60);
        run.Seconds(10);
        var things = new List<TouchResponser>();
        World.All(things);
        var told = (Frame: 0L, Sounds: 0, Moves: false);
        // The added handler notes the state at the moment of the answer. A sound or movement that
        // began some frames later would not be in it.
        things.ForEach(thing => thing.GameTouchHandle.Add(_ => told = (Clock.Frame, VoiceManager.SoundsAskedFor, IsAnythingMoving(thing.Object.Root))));
        foreach (var thing in things)
        {
            var before = (Frame: Clock.Frame, Sounds: VoiceManager.SoundsAskedFor);
            run.Tap(PointOf(thing.Object));
            // The answer must come exactly one frame after the tap was asked for, with a new sound
            // and with something moving.
            Assert.That((told.Frame - before.Frame, told.Sounds > before.Sounds, told.Moves), Is.EqualTo((1L, true, true)), thing.Name);
            // The pause lets movements end, since one left over from this tap would count as an
            // answer to the next.
            run.Seconds(8);
        }
    }

    /// <summary>
    /// Walks the whole tree below the given object, so a movement of any child is enough.
    /// </summary>
    static bool IsAnythingMoving(SceneObject thing) => Tweens.IsOn(thing) || Enumerable.Range(0, thing.Count).Any(child => IsAnythingMoving(thing[child]));

    [Test]
    public void EveryFoodHasAPictureInEveryState([ValueSource(nameof(Regions))] int region, [Values(1, 2, 3)] int level)
    {
        var complaints = new List<string>();
        void Listen(LogEntry entry) => complaints.AddRange(entry.Text.Contains("no such") ? [entry.Text] : []);
        // Listens before the kitchen is entered, so complaints made while it loads are caught as
        // well.
        Log.Written += Listen;
        using var run = EnterKitchen(region, level);
        foreach (var row in Kitchen.File.Foods)
        {
            var holder = new SceneObject("plate").Add<IngredientGroup>().Object;
            // The id is made of region and food: food 5 of region 56 is 3000000 + 5600 + 5 =
            // 3005605.
            var food = Kitchen.ProductManager.MakeProduct(3000000 + (region * 100) + row.Number, holder, false, false)!.Get<DmProduct>()!;
            food.Init();
            (string, System.Action)[] states = [("raw", food.OnStartWork), ("done", () => food.OnCompletion(true)), ("burnt", () => food.OnBurn(true))];
            // Food that does not cook has neither a raw nor a burnt state; the range 1..2 leaves
            // only "done".
            foreach (var (state, show) in food.IsCanCountDown ? states : states[1..2])
            {
                show();
                // Food is seen either by its own picture or by its animation, so it is a complaint
                // only when both are missing.
                if (food.Get<SceneSprite>() is not { Enabled: true, Sprite: not null } && food.productAni?.Shown != true)
                    complaints.Add($"food {row.Number} is not seen {state}");
            }
            holder.Destroy();
        }
        // The event outlives this run, and a listener left on it would go on collecting in later
        // tests.
        Log.Written -= Listen;
        Assert.That(complaints, Is.Empty);
    }

    [Test]
    public void ASecondOfAKindLeavesTheDishAsItWas()
    {
        using var run = EnterKitchen(1);
        var plate = Place("CakeProductPlates");
        // ToList makes the three foods at once and in order; otherwise the plate would be read
        // before anything lay on it.
        var made = new[] { 1, 2, 2 }.Select(food => Kitchen.MakeRestaurantProduct(plate.Object, food, false, false, false, false)).ToList();
        // The second 2 is refused, and the plate keeps the dish of two foods that it had.
        Assert.That((made[2], plate.GetIngredientGroupID(), plate.GetIngredientGroup()!.Count), Is.EqualTo((false, 6010103, 2)));
    }

    [Test]
    public void TheBakeryTakesToppingsInTheirOrder()
    {
        using var run = EnterKitchen(1, machines: 2);
        var cook = new Cook(run);
        // Six places are asked for, more than are expected, so a place too many would be noticed
        // too.
        Assert.That(Enumerable.Range(1, 6).Count(place => Kitchen.Target($"CakeCookedPlates#{place}") is not null), Is.EqualTo(4));

        cook.Tap("CakeIngredients#1");
        run.Until(() => !Place("CakeCookedPlates").Working, 30);
        // The cherry is tapped while the cake is bare and must be refused. Once the cream is on,
        // the glaze is refused and the same cherry taken.
        cook.Tap("CakeCookedPlates#1", "CakeIngredients#3");
        Assert.That(On("CakeProductPlates"), Is.EqualTo("1"), "a cherry needs cream");
        cook.Tap("CakeIngredients#2", "CakeIngredients#4", "CakeIngredients#3");
        Assert.That(On("CakeProductPlates"), Is.EqualTo("1 2 3"), "no glaze on cream");
    }

    [Test]
    public void MeatballsTakeThreeTapsAndChivesNeedButter()
    {
        using var run = EnterKitchen(56, machines: 2);
        var cook = new Cook(run);
        cook.Tap("IngredientSlots#9", "IngredientSlots#5");
        run.Until(() => Place("3.pans").ProductNeedChangeSide, 30);
        // These two taps belong to the turning. The third comes when the pan has stopped working,
        // and it brings the meatballs to the plates.
        cook.Tap("3.pans", "3.pans");
        run.Until(() => !Place("3.pans").Working && !Place("2.pans").Working, 30);
        Assert.That(On("3.plates"), Is.Empty);
        cook.Tap("3.pans", "2.pans", "IngredientSlots#7");
        // One pan of meatballs fills both plates. The 5 has stayed alone, as the chives tapped
        // just before found no butter.
        Assert.That((On("3.plates#1"), On("3.plates#2"), On("2.plates")), Is.EqualTo(("9", "9", "5")));
        // Butter and chives both go to the first plate, and the second stays as it is.
        cook.Tap("IngredientSlots#6", "IngredientSlots#7");
        Assert.That((On("2.plates#1"), On("2.plates#2")), Is.EqualTo(("5 6 7", "5")));
    }

    /// <summary>The same orders are cooked twice: by taps, and by the operations that stand for them.</summary>
    [Test]
    public void NamedOperationsDoWhatTapsDo([Values(1, 2, 3, 29, 56)] int region)
    {
        var byTap = Work(region, tap => Kitchen.OnTouchHandle(tap));
        Assert.That(Work(region, CallByName), Is.EqualTo(byTap));
        // Two runs in which nothing happened would be equal too, so more than ten different states
        // are asked for.
        Assert.That(byTap.Distinct().Count(), Is.GreaterThan(10));
    }

    /// <summary>
    /// Plays 500 touches chosen by a seed and passes them to the given hand. Since the choice does
    /// not depend on the hand, two calls for one region meet the same touches and their lists can
    /// be compared turn by turn.
    /// </summary>
    static List<string> Work(int region, Action<DmTouchData> hand)
    {
        using var run = EnterKitchen(region, machines: 2, fps: 10);
        var (chance, seen) = (Rand.New(region), new List<string>());
        var (taps, places) = (Kitchen.File.Tappable().Select(Kitchen.File.TapOf).ToList(), new List<DmProductContainer>());
        World.All(places);
        for (var turn = 0; turn < 500; turn++)
        {
            var tap = taps[chance.Int(0, taps.Count)];
            // About one touch in six is a double tap, which throws food away.
            hand(chance.Int(0, 6) == 0 ? tap with { TType = ETouchCType.ETCDouble } : tap);
            run.Frames(3);
            // Notes the number of dishes made and what lies on each place, so a difference shows
            // in the turn where it arises.
            seen.Add($"{PlayerLevelData.CurProductCount} {string.Join(' ', places.Select(place => place.GetIngredientGroupID()))}");
        }
        return seen;
    }

    /// <summary>
    /// Finds the operation that stands for a touch and calls it by reflection. It has to decide by
    /// itself what the kitchen would ignore, as the operation gets called directly.
    /// </summary>
    static void CallByName(DmTouchData tap)
    {
        var row = Kitchen.File.SpotOf(tap).Row;
        var twice = tap.TType == ETouchCType.ETCDouble;
        if (twice && row.@throw == "never")
            return;
        // The arms are tried from the top, so those for a certain kitchen must stay above the
        // general ones, which would take their rows. Rows of kind prop are left out of the former
        // and fall through to the operation that the row itself names.
        var name = (Kitchen, row.Kind, row.Line) switch
        {
            (OldKitchen, _, _) when twice => "DeleteProduct",
            (CupCakeGameLogicManager, PlaceKind.slot, _) => "MakeCupCakeFromIngredientID",
            (CupCakeGameLogicManager, PlaceKind.pan, _) => "MakeCakeFromCookedPlate",
            (CupCakeGameLogicManager, _, _) => "PassCupCake2Customer",
            (BeefSteakGameLogicManager, PlaceKind.slot, _) => "MakeBeefSteakFromIngredient",
            (BeefSteakGameLogicManager, PlaceKind.pan, var line) => line == 1 ? "MakeBeefSteakFromBeefCookedPan" : "MakeLambChopFromLambCookedPan",
            (BeefSteakGameLogicManager, not PlaceKind.prop, _) => "PassBeefSteak2Customer",
            (SeaFoodGameLogicManager, PlaceKind.slot, var line) => line == 1 ? "MakeSeaFoodFromIngredientID" : "MakeDessertFromDessertMachine",
            (SeaFoodGameLogicManager, PlaceKind.pan, _) => "MakeSeaFoodFromShrimpMachine",
            (SeaFoodGameLogicManager, not PlaceKind.prop, _) => "PassSeaFoodToCustomer",
            _ when twice => "DeletedProduct",
            (_, PlaceKind.prop, _) => row.@do,
            (CopenhagenrRestaurant3GameLogicManager, PlaceKind.pan, var line) => line == 1 ? "ClickMeatMicrowave" : line == 2 ? "ClickTataMicrowave" : "ClickMeatballsMachine",
            (_, PlaceKind.slot, _) => "SlotTouch",
            (_, PlaceKind.cup, _) => "PassDrink2Customer",
            (_, PlaceKind.plate, _) => "PassFood2Customer",
            _ => "DeviceContainerTouch",
        };
        // With two machines some places of a row may not be there, and a touch on them is passed
        // over.
        if (Kitchen.Target($"{row.name}#{Kitchen.File.SpotOf(tap).Index + 1}") is null)
            return;
        // GetMethod finds public methods only, and it throws if the name has overloads.
        var operation = Kitchen.GetType().GetMethod(name)!;
        // Arguments are chosen by type: an int gets the touch's number, an enum its kind of
        // object, and anything else the touch itself.
        operation.Invoke(Kitchen, [.. operation.GetParameters().Select(asked => asked.ParameterType == typeof(int) ? tap.Param : asked.ParameterType.IsEnum ? tap.TOType : (object)tap)]);
    }

    [Test]
    public void TapsOnWhatIsNotThereChangeNothing([Values(1, 56)] int region)
    {
        using var run = EnterKitchen(region);
        var sounds = VoiceManager.SoundsAskedFor;
        foreach (var tap in Kitchen.File.Tappable().Where(spot => spot.Row.Kind != PlaceKind.cup).Select(Kitchen.File.TapOf))
            foreach (var number in new[] { -1, 0, 77 })
            {
                Kitchen.OnTouchHandle(tap with { Param = number, annexParam = number });
                Kitchen.OnTouchHandle(tap with { Param = number, annexParam = number, ingredientGourp = number, TType = ETouchCType.ETCDouble });
            }
        Assert.That(VoiceManager.SoundsAskedFor, Is.EqualTo(sounds));
    }

    [TestCase(2, "BeefSteakIngredients#1 SaladMechine", "BeefSteakCookedPans SaladSlots")]
    [TestCase(3, "SeaFoodIngFishSlotObjs#4 SeaFoodIngFishSlotObjs#7", "RoastFishMachineSlots DessertSlotObjs")]
    [TestCase(56, "IngredientSlots#5 IngredientSlots#9", "2.pans 3.pans")]
    public void APauseDelaysAllWorkAndTheCookTimePropEndsIt(int region, string taps, string places)
    {
        var usual = Work(_ => { });
        // Work must take longer than 1.5 seconds, because the pause and the prop come after one
        // second and need something unfinished to act on.
        Assert.That(usual, Is.All.GreaterThan(1.5));
        // A pause of ten seconds has to delay each place by just that much; the tolerance leaves
        // room for a few frames.
        Assert.That(Work(Pause), Is.EqualTo(usual.Select(seconds => seconds + 10)).Within(0.07));
        // The prop is used one second in, and all has to be done at almost the same moment.
        Assert.That(Work(_ => Boost(EProp.EP_PropSpeed)), Is.All.LessThan(1 + 0.07));

        // Seconds from the taps until each of the places has something done
        List<double> Work(Action<Headless> meanwhile)
        {
            using var run = EnterKitchen(region);
            var began = Clock.Now;
            foreach (var place in taps.Split(' '))
                Kitchen.OnTouchHandle(Kitchen.Target(place)!.Get<TouchResponser>()!.Tap(ETouchCType.ETCSingle));
            run.Seconds(1);
            meanwhile(run);
            var done = new Dictionary<string, double>();
            run.Until(() =>
            {
                // A place is done when it holds something and no longer works. TryAdd keeps the
                // first such moment, though the check runs again and again.
                foreach (var place in places.Split(' ').Where(place => !Place(place).Working && !Place(place).IsEmpty()))
                    done.TryAdd(place, Clock.Now - began);
                // Each case names two places, so a case with another number would never end this
                // wait in time.
                return done.Count == 2;
            }, 30);
            // The times follow the order of the names and not the order in which the places
            // finished, so two runs can be compared item by item.
            return [.. places.Split(' ').Select(place => done[place])];
        }

        static void Pause(Headless run)
        {
            Kitchen.GameLogicPauseClick(true);
            run.Seconds(10);
            Kitchen.GameLogicPauseClick(false);
        }
    }

    /// <summary>
    /// The prop is added before it is used, and the assert makes sure that it took effect, as a
    /// refused one would leave the test measuring nothing.
    /// </summary>
    static void Boost(EProp prop)
    {
        PropManager.AddProp((int)prop, 1, false);
        Assert.That(PropManager.UseProp((int)prop, BoostUsedLocation.LEVEL_START, 1, false));
    }

    [Test]
    public void SteadyFramesAllocateNothing([ValueSource(nameof(Regions))] int region)
    {
        using var run = EnterKitchen(region, machines: 3, fps: 60);
        // Food that burned during the measured frames would change the scene, so burning is
        // switched off.
        Boost(EProp.EP_PropNoBurn);
        // Count asks all seated guests each time, and Waits also refills their satisfaction, so
        // nobody loses patience before the last seat is taken.
        run.Until(() => Guests.CurOnSeatCustomer.Count(Waits) == Kitchen.Seats.Length, 200, "a full house");
        new Cook(run).Tap(Kitchen.File.Rows.Find(row => row.Kind == PlaceKind.slot)!.name);
        run.Seconds(1);
        var least = long.MaxValue;   // the clock's text changes once a second
        // A round is 20 frames, a third of a second at 60 per second, so some rounds pass without
        // a change of the clock's text. Only the lowest count has to be zero.
        for (var round = 0; round < 6; round++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            run.Frames(20);
            least = Math.Min(least, GC.GetAllocatedBytesForCurrentThread() - before);
        }
        Assert.That(least, Is.Zero);

        static bool Waits(Customer guest)
        {
            guest.Satisfaction = guest.MaxSatisfaction;
            return guest.IsShowMenuOver;
        }
    }
}
