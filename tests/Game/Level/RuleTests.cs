/*
 * Runs the restaurant headless and checks who gets a dish, what it pays, and when a level closes,
 * is lost or is won. Tests enter a kitchen, fix what the guests order, wait with AwaitGuests until
 * enough of them have ordered, and hand dishes over with Serve, which skips the cooking. Where
 * cooking or burning is the subject, they tap the ingredient box instead and let the pan run.
 * Rules and counters are static state of the game, so MaxTime and the demands are set after the
 * level has been entered. Times are compared on the game's clock, within a small tolerance.
 */
using Tobrellan.Dev;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.DynamicBalancing;
using static Tobrellan.Dev.Cook;

namespace Tobrellan.Tests.Game.Level;

/// <summary>Who is served, when the restaurant closes, and what ends a level.</summary>
public partial class RuleTests : LevelTest
{
    const int Steak = 6010202, Corn = 6010203;
    const string Grill = "BeefSteakCookedPans", SteakBox = "BeefSteakIngredients#1";

    /// <summary>
    /// Gives the level 99 orders of the same dishes, so a test knows what a guest wants whichever
    /// order he draws. ToList makes a separate list for each entry, so a change to one order leaves
    /// the others alone.
    /// </summary>
    static void Order(params int[] dishes) => GameModeBase.LevelController!.Orders = [.. Enumerable.Range(0, 99).Select(_ => dishes.ToList())];

    /// <summary>
    /// The orders are replaced once the level is there, as LevelController is null-forgiven in
    /// Order. The caller owns the returned run and has to dispose it.
    /// </summary>
    static Headless EnterSteakHouse(params int[] order)
    {
        var run = Enter(LastLevelOf(2));
        PlayOn();
        Order(order);
        return run;
    }

    /// <summary>
    /// Counts seated guests who have finished showing their menu and are not yet ready to pay. It
    /// waits for at least that many at the same moment, for at most 60 seconds.
    /// </summary>
    static void AwaitGuests(Headless run, int count) =>
        run.Until(() => Guests.CurOnSeatCustomer.Count(guest => guest.IsShowMenuOver && !guest.IsCanGetPrice) >= count, 60, "guests who order");

    /// <summary>
    /// Puts a finished dish straight onto the steak plate, even corn, and passes it on from there.
    /// The icon comes back through the ref argument; null would mean that nobody took the dish, so
    /// a wrong order fails here and not in a later sum.
    /// </summary>
    static void Serve(int dish)
    {
        var plate = Place("BeefSteakPans");
        Kitchen.ProductManager.CreateProduct(dish, plate.Object, true);
        SceneObject? icon = null;
        Kitchen.AfterPassedCustomer(plate, ref icon, false, null, -1, false);
        Assert.That(icon, Is.Not.Null);
    }

    /// <summary>
    /// Holds the game's logic while the run itself goes on, so Clock.Now moves by the length of the
    /// pause. The tests add that length to the moments they expect.
    /// </summary>
    static void Pause(Headless run, double seconds)
    {
        Kitchen.GameLogicPauseClick(true);
        run.Seconds(seconds);
        Kitchen.GameLogicPauseClick(false);
    }

    /// <summary>
    /// One dish gives back a third of the patience: 0.1 becomes about 0.43, which earns no like and
    /// no tip, while 0.4 becomes about 0.73, which earns both.
    /// </summary>
    [TestCase(0.1f, false)]
    [TestCase(0.4f, true)]
    public void TheLeastPatientIsServedFirstAndPaysByThePatienceLeft(float share, bool likes)
    {
        using var run = EnterSteakHouse(Steak, Corn);
        AwaitGuests(run, 2);
        GameModeBase.IsTips = true;
        // The second guest in the list is made the impatient one, so being served first cannot
        // come from his place in the list.
        var (other, hurried) = (Guests.CurOnSeatCustomer[0], Guests.CurOnSeatCustomer[1]);
        hurried.Satisfaction = hurried.MaxSatisfaction * share;
        run.Frames(1);
        // Read after one frame, because patience may have moved in it; the gain of a third is
        // measured from this value.
        var before = hurried.Satisfaction / hurried.MaxSatisfaction;

        Serve(Steak);
        var left = hurried.Satisfaction / hurried.MaxSatisfaction;
        Assert.That((other.DemandList[0].IsOK, hurried.DemandList[0].IsOK), Is.EqualTo((false, true)));
        Assert.That(left, Is.EqualTo(before + (1 / 3f)).Within(0.001f));

        // The corn completes the order, and only then is it paid. The expected tip uses the
        // patience measured before this dish, with no frame run in between.
        Serve(Corn);
        var prices = CDManager.Data<DishInfoTable>().GetDishPrice(2, Steak) + CDManager.Data<DishInfoTable>().GetDishPrice(2, Corn);
        var tip = (int)MathF.Round(GameModeBase.LevelController!.TipsRate * left * prices);
        // Guards the comparison below: with a tip of zero the two cases would expect the same tip.
        Assert.That(tip, Is.GreaterThan(0));
        Assert.That((PlayerLevelData.CurEarnGolds, PlayerLevelData.CurTip, PlayerLevelData.CurGoodCount), Is.EqualTo((prices, likes ? tip : 0, likes ? 1 : 0)));
    }

    /// <summary>
    /// Five dishes count 1 to 5 and score 5 once the combo has run out. Nine count to 8, which is
    /// full and scores 8 at once; the ninth starts again at 1 and, left alone, adds nothing.
    /// </summary>
    [TestCase(5, "1 2 3 4 5", 0, 5)]
    [TestCase(9, "1 2 3 4 5 6 7 8 1", 1, 8)]
    public void QuickDishesMakeAComboThatNoPauseBreaks(int dishes, string lengths, int full, int score)
    {
        // Three guests with three steaks each can take the nine dishes of the longer case.
        using var run = EnterSteakHouse(Steak, Steak, Steak);
        AwaitGuests(run, 3);
        var (told, fulls, combo) = (new List<int>(), 0, CDManager.ExtraHandle<ComboInfoTable>());
        combo.NoticeComboCount += told.Add;
        combo.NoticeMaxCombo += () => fulls++;
        for (var dish = 1; dish <= dishes; dish++)
        {
            Serve(Steak);
            run.Seconds(0.5);
            // Twenty seconds is far longer than the ten that end a combo below, yet the fourth
            // dish has to be told as 4.
            if (dish == 3)
                Pause(run, 20);
        }
        Assert.That((string.Join(' ', told), fulls, PlayerLevelData.CurComboScore), Is.EqualTo((lengths, full, full * 8)));
        Assert.That(World.First<Customer>()!.Object.Scene.Roots.Any(root => root.Below("correctScale")?.Get<Image>()?.Sprite is not null), "a label with its picture");
        // Without another dish the open combo runs out in this time and its length is scored.
        run.Seconds(10);
        Assert.That(PlayerLevelData.CurComboScore, Is.EqualTo(score));
    }

    /// <summary>
    /// A level of 60 seconds with a pause of 30 ends 90 seconds after its start, and the sign comes
    /// two seconds earlier, at 88.
    /// </summary>
    [Test]
    public void APauseMovesTheSignTheEndAndTheFire()
    {
        using var run = EnterSteakHouse(Steak);
        var (began, machines) = (GameInstance.StartTime, CDManager.Data<MachineInfoTable>());
        GameModeBase.MaxTime = 60;
        run.Seconds(18);
        // Worked out before the steak goes on: cooking time at level 1, the time until it burns,
        // and the 30 seconds of the pause. This holds only if the pause begins before the smoke,
        // which is why it comes 8 seconds after the tap.
        var burnt = Clock.Now + machines.GetDeviceProductTime(2000202, 1) + machines.GetDeviceOvercookTime(2000202) + 30;
        new Cook(run).Tap(SteakBox);
        run.Seconds(8);
        Pause(run, 30);
        run.Until(() => PlayerLevelData.CurBurnedCount > 0, 60, "smoke");
        Assert.That(Clock.Now, Is.EqualTo(burnt).Within(0.1));
        // The waits follow the order of events. A condition already true ends its wait at once, so
        // a sign that came before the smoke would be measured too late.
        run.Until(() => Kitchen.animaClosed is { Shown: true }, 60, "the sign");
        Assert.That(Clock.Now - began, Is.EqualTo(88).Within(0.1));
        run.Until(() => GameInstance.LevelCurrentStatus != EGameStatus.EGSRunning, 60, "the end");
        Assert.That(Clock.Now - began, Is.EqualTo(90).Within(0.1));
    }

    [Test]
    public void APanCooksForTheTimeOfItsLevel([Values(1, 2, 3)] int level)
    {
        using var run = EnterKitchen(2, level);
        var began = Clock.Now;
        new Cook(run).Tap(SteakBox);
        // An idle pan would end this wait immediately, so the tap must already have set it to
        // work; the comparison with the table then fails if it had not.
        run.Until(() => !Place(Grill).Working, 30);
        Assert.That(Clock.Now - began, Is.EqualTo(CDManager.Data<MachineInfoTable>().MachineInfo.Single(row => row.id == 2000202).cookTime[level - 1]).Within(0.1));
    }

    [Test]
    public void BurntFoodEndsALevelThatForbidsItUnlessItIsForgiven()
    {
        using var run = EnterSteakHouse(Steak);
        var cook = new Cook(run);
        DynamicDifficulty.Instance.BasePoints = 50;
        (GameModeBase.IsCanBurned, GameModeBase.DemandGold, GameModeBase.DemandProduct, GameModeBase.DemandGood) = (false, 1, 0, 0);
        // One steak earns more than the single gold demanded, so the level can be lost only
        // through the burning.
        AwaitGuests(run, 1);
        Serve(Steak);
        BurnASteak();
        Assert.That(PlayerLevelData.CurEarnGolds, Is.GreaterThan(GameModeBase.DemandGold));

        PropManager.AddProp(EProp.EP_PropAddMoreChance, 1, false);
        Assert.That(PropManager.UseProp((int)EProp.EP_PropAddMoreChance, BoostUsedLocation.LEVEL_FAIL, 1, false));
        World.First<GameFailReasonPanel>()!.Object.Destroy();
        Kitchen.UsePropReturnGame();
        // The burnt steak has not been cleared from the grill yet. Three more seconds show that
        // the forgiven burn does not end the level a second time.
        run.Seconds(3);
        Assert.That(GameInstance.LevelCurrentStatus, Is.EqualTo(EGameStatus.EGSRunning));

        // Clears the grill first; otherwise ProductIsBurned would be true for the old steak and
        // the next wait would prove nothing.
        cook.TapTwice(Kitchen.Target(Grill)!);
        BurnASteak();
        run.Until(() => WaitFinishPanel.IsWork, 10, "the offer to go on");
        run.Seconds(1);
        LevelBot.Answer(run);
        run.Until(() => World.First<GameFailPanel>() is not null, 10, "the panel of a lost level");
        run.Seconds(5);
        Assert.That((GameModeBase.GameWin, DynamicDifficulty.Instance.ControlPoint), Is.EqualTo((false, 0.39f)).Within(0.001f));

        // Cooks a steak until it burns, then allows two frames for the level to react. It expects
        // the level to be held for the player's answer, not yet finished.
        void BurnASteak()
        {
            cook.Tap(SteakBox);
            run.Until(() => Place(Grill).ProductIsBurned(), 30, "smoke");
            run.Frames(2);
            Assert.That(GameInstance.LevelCurrentStatus, Is.EqualTo(EGameStatus.EGSWaitFinish));
        }
    }

    /// <summary>
    /// At full pace the guests are gone within the waiting time and the win follows at once. At a
    /// hundredth of it they are still there when the win is told, about three seconds after the
    /// end.
    /// </summary>
    [TestCase(1f, 0.3, 2.9)]
    [TestCase(0.01f, 2.9, 3.1)]
    public void AWinWaitsForTheLastGuestToLeaveButNotForLong(float pace, double least, double most)
    {
        using var run = EnterSteakHouse(Steak);
        AwaitGuests(run, 1);
        // This dish earns the gold demanded below. A further guest is then awaited, so that
        // somebody is still seated when the time is up.
        Serve(Steak);
        run.Seconds(3);
        AwaitGuests(run, 1);
        var stays = Guests.CurOnSeatCustomer.ToList();
        (GameModeBase.MaxTime, GameModeBase.DemandGold, GameModeBase.DemandProduct, GameModeBase.DemandGood) = (1, 1, 0, 0);
        run.Until(() => GameInstance.LevelCurrentStatus == EGameStatus.EGSFinish, 2, "the end");
        var (ended, emptied) = (Clock.Now, 0d);
        var told = false;
        Kitchen.MissionCompletedEvent += _ => told = true;
        run.Until(() =>
        {
            // Set again on each check, so that a guest who begins to walk later gets the pace too.
            // The sign keeps his direction and leaves a standing guest at zero.
            stays.ForEach(guest => guest.ChangeSpeed(Math.Sign(guest.Speed) * 12 * pace));
            // Keeps the first moment at which the scene was empty; zero means that it never was
            // before the win.
            emptied = emptied == 0 && GameInstance.IsSceneEmpty() ? Clock.Now : emptied;
            return told;
        }, 10, "the win");
        Assert.That(Clock.Now - ended, Is.InRange(least, most));
        Assert.That(emptied, pace == 1 ? Is.EqualTo(Clock.Now).Within(0.05) : Is.Zero);
        run.Until(() => World.First<GameWinPanel>() is not null, 0.1, "its panel");
    }

    [Test]
    public void NobodyIsLetInWithoutASeatOrALook()
    {
        using var run = EnterSteakHouse(Steak);
        AwaitGuests(run, 4);
        // The first half asks for one more guest while four are seated, the second for a guest
        // when no look is left to choose from.
        Kitchen.TutorialCustomerCount = 99;
        Guests.IsOpenSpecialCustomerGuide = true;
        Kitchen.ImmediateGenerateNextCustomer();
        Assert.That(GameInstance.CustomerPresentCount, Is.EqualTo(4));

        Guests.IsOpenSpecialCustomerGuide = false;
        Guests.CanInsCustomerIndex.Clear();
        Assert.That(Guests.GenerateCustomer(Kitchen.InstanceShopType, -1), Is.Null);
    }

    /// <summary>Fifty guests later each look is in the scene once. The forgetful guest has come a single time, at his turn.</summary>
    [Test]
    public void GuestsComeAgainButNeverTwiceAtATime()
    {
        var level = CDManager.Data<LevelInfoTable>().GetLevelInfo(LastLevelOf(2))!;
        // The row belongs to the shared level table. Its values are kept here and put back in the
        // finally block, so a failed assertion cannot leak them into other tests.
        var usual = (level.specialCusProbability, level.specialCusWeight);
        (level.specialCusProbability, level.specialCusWeight) = (100, new() { ["48"] = 1 });
        try
        {
            using var run = EnterSteakHouse(Steak, Corn);
            var turn = Guests.waitingEnterSpecialCustomer!.Single().EnterSceneIndex;
            var (special, hidden) = (new HashSet<uint>(), new List<double>());
            run.Until(() =>
            {
                foreach (var guest in Guests.CurOnSeatCustomer)
                {
                    // The special guest stays fully patient until three changes of his order are
                    // noted. The others are held at 2 or less, so they leave soon and fifty pass
                    // within the limit.
                    guest.Satisfaction = guest.IsSpecialCustomer && hidden.Count < 3 ? guest.MaxSatisfaction : Math.Min(guest.Satisfaction, 2);
                    // Add is true only at the first sight of an ID, so the turn is checked once.
                    // IDs lie one below the turn: the guest of turn 5 has ID 4.
                    if (guest.IsSpecialCustomer && special.Add(guest.ID))
                        Assert.That(guest.ID + 1, Is.EqualTo(turn));
                    // An even count waits for the order to be hidden, an odd one for it to be
                    // shown. The times noted are therefore hidden, shown, hidden, which gives the
                    // gaps of 3 and 5 seconds below.
                    if (guest.IsSpecialCustomer && guest.DemandIsHide == (hidden.Count % 2 == 0))
                    {
                        hidden.Add(Clock.Now);
                        Assert.That(guest.EmptyPlateList.Count(cover => cover.Shown), Is.EqualTo(guest.DemandIsHide ? 2 : 0));
                    }
                }
                return GameInstance.CustomerKilledCount >= 50;
            }, 2000, "the fiftieth guest");

            var all = new List<Customer>();
            World.All(all);
            // Guests resting in the pool are counted as well, hidden ones included. One object for
            // each template and one for the special guest is the most allowed, so guests must be
            // reused.
            World.Find("ObjsPool")!.AllBelow(all, hidden: true);
            Assert.That(special, Has.Count.EqualTo(1));
            Assert.That((hidden[1] - hidden[0], hidden[2] - hidden[1]), Is.EqualTo((3, 5)).Within(0.05));
            Assert.That(all.Distinct().Count(), Is.LessThanOrEqualTo(Guests.CustomerTemplates.Count + 1));
        }
        finally
        {
            (level.specialCusProbability, level.specialCusWeight) = usual;
        }
    }
}
