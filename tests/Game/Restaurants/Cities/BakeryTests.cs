/*
 * Plays the bakery's cake line and drink machine by tapping named places and reading what lies on
 * them. A test first opens a level with Open or OpenLesson, then moves game time forward itself
 * through Run; nothing cooks, pours or redraws between those calls. On gives the food numbers at a
 * place, and Food gives the slot behind it. Results also land in shared state such as
 * PlayerLevelData, ComboInfoTable and Guests, which is read after the taps.
 */
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Tests.Game.Restaurants;

public class BakeryTests : RestaurantTest
{
    const int Oven = 2, JuiceMachine = 3;
    /// <summary>
    /// Order takes these dish numbers, whereas On reports food numbers: a strawberry cake is
    /// 6010103 on the menu but 1 and 2 on its plate.
    /// </summary>
    const int Juice = 6010101, StrawberryCake = 6010103, PlainCake = 6010102;
    const int Lesson = 10010041;

    [Test]
    public void BatterIsBakedToppedAndSold()
    {
        Open(1);
        Tap("CakeIngredients 1");
        // One tap on the batter fills one tin, so the second must stay empty.
        Assert.That((On("CakeCookedPlates 1"), On("CakeCookedPlates 2")), Is.EqualTo((new[] { 1 }, Array.Empty<int>())));
        // Stops 0.9 seconds short so that the next tap meets a raw cake. With the 0.5 seconds
        // below, the waits still come to 0.4 less than CookTime(Oven), and the taps have to
        // account for the rest.
        Run.Seconds(CookTime(Oven) - 0.9);
        Tap("CakeCookedPlates 1");
        Assert.That(On("CakeProductPlates 1"), Is.Empty, "it was still baking");
        Run.Seconds(0.5);
        // The cake has to reach the plate before anything can go on top. Ingredient 2 joins it and
        // ingredient 4 then adds nothing, hence 1 and 2 only.
        foreach (var place in (string[])["CakeCookedPlates 1", "CakeIngredients 2", "CakeIngredients 4"])
            Tap(place);
        Assert.That((On("CakeCookedPlates 1"), On("CakeProductPlates 1")), Is.EqualTo((Array.Empty<int>(), new[] { 1, 2 })));

        // The guest's order has to exist before the plate is tapped, since a sale is what empties
        // the plate, raises the gold and starts the combo at 1.
        Order(StrawberryCake);
        Tap("CakeProductPlates 1");
        Assert.That(On("CakeProductPlates 1"), Is.Empty);
        Assert.That((PlayerLevelData.CurEarnGolds > 0, ComboInfoTable.CurCombo), Is.EqualTo((true, 1)));
    }

    [Test]
    public void APauseHoldsOvenAndJuiceButNotTheMusic()
    {
        Open(1);
        var (cake, glass) = (Food("CakeCookedPlates 1"), Food("DrinkSlots 1"));
        var stream = Place("Outlet1").Child("Stream")!;
        Order(Juice);
        // No tap starts the first juice; the glass fills by itself. Serving it sets off a refill,
        // so oven and spout are both busy when the pause comes.
        Run.Until(() => !glass.Working, CookTime(JuiceMachine), "the first juice");
        Tap("DrinkSlots 1");
        Tap("CakeIngredients 1");
        // Gets both machines a second into their work, so that the four values Seen collects lie
        // somewhere between start and end, where a change would show.
        Run.Seconds(1);
        (float, float, float, float) Seen() =>
            (cake.Object.GetBelow<DmProduct>()!.Clock_Load_Img!.Fill, glass.Object.GetBelow<FoodStages>()!.Glass!.Size.Y, stream.LocalScale.X, Guests.CurOnSeatCustomer[0].Satisfaction);

        var (left, music) = (cake.GetRemainWorkTime(), Sounds.Active.ToArray().Single(sound => sound.Clip.Name == "GameScene1"));
        Kitchen.GameLogicPauseClick(true);
        // Read after the pause click, so the ten seconds that follow are compared with a kitchen
        // already at rest.
        var (before, heard) = (Seen(), music.Position);
        Run.Seconds(10);
        Assert.That((Seen(), stream.ShownInTree), Is.EqualTo((before, true)));
        Assert.That(music.Position - heard, Is.EqualTo(10).Within(0.1));

        Kitchen.GameLogicPauseClick(false);
        // No time has run since the click, so the cake must have as much left as before the pause.
        // The clock picture is compared only after one more frame, which lets it redraw.
        Assert.That(cake.GetRemainWorkTime(), Is.EqualTo(left).Within(0.02));
        Run.Frames(1);
        Assert.That(Seen().Item1, Is.EqualTo(before.Item1).Within(0.01));
        Run.Until(() => !glass.Working, CookTime(JuiceMachine), "a full glass");
        Run.Seconds(0.1);
        Assert.That(stream.ShownInTree, Is.False);
    }

    [Test]
    public void EachSpoutRunsWhileItsGlassFills()
    {
        Open(1, upgrades: 3);
        // Three upgrades give three glasses, and the extra half second makes sure they are full
        // and the spouts are off.
        Run.Seconds(CookTime(JuiceMachine) + 0.5);
        Order(Juice);
        Assert.That(Spouts(), Is.EqualTo(new[] { false, false, false }));
        // The juice is tapped at glass 3, yet the refill begins at glass 1, under spout 1.
        Tap("DrinkSlots 3");
        Assert.That((Spouts(), Food("DrinkSlots 1").Working), Is.EqualTo((new[] { true, false, false }, true)));

        static bool[] Spouts() => [.. Enumerable.Range(1, 3).Select(spout => Place($"Outlet{spout}").ShownInTree)];
    }

    [Test]
    public void TheLessonBeginsWithReadyDishesAndPoursOnlyAfterwards()
    {
        OpenLesson(Lesson);
        Assert.That((Food("CakeProductPlates 1").GetIngredientGroupID(), Food("CakeProductPlates 2").GetIngredientGroupID()), Is.EqualTo((StrawberryCake, PlainCake)));
        // During the lesson glass 2 stays empty and its spout is off. Two frames after the lesson
        // is switched off, that glass is the one being filled.
        Assert.That((Food("DrinkSlots 1").GetProdectIsCompleted(), Food("DrinkSlots 2").IsEmpty(), Place("Outlet2").ShownInTree), Is.EqualTo((true, true, false)));
        BeginnerGuideManager.SetTutorialOpening(false);
        Run.Frames(2);
        Assert.That((Food("DrinkSlots 2").Working, Place("Outlet1").ShownInTree, Place("Outlet2").ShownInTree), Is.EqualTo((true, false, true)));
    }

    [Test]
    public void DrinksArePouredInTheLevelAfterALessonThatWasLeft()
    {
        OpenLesson(Lesson);
        GameInstance.LevelCurrentStatus = EGameStatus.EGSFinish;
        // Makes sure the lesson's mark is still set when the next level is entered; without it the
        // test would not show that a leftover lesson no longer holds back the juice.
        Assert.That(BeginnerGuideManager.IsSpecial);
        Assert.That(Dev.Level.Enter(Run, Lesson + 10));
        Run.Seconds(0.5);
        Assert.That(Food("DrinkSlots 1").Working);
    }
}
