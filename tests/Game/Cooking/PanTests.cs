/*
 * Checks the life of food on a grill: cooking, burning, turning, boosters and being thrown away.
 * Tests lay a steak with the helpers of CookingTest, let time pass close to a limit and compare
 * the flags on the food. Boosters are static switches in PropManager; for food already on the
 * grill a test sets the switch and then calls the matching Use method. Burnt and wasted food is
 * also counted in PlayerLevelData.
 */
using Tobrellan.Game;

namespace Tobrellan.Tests.Game.Cooking;

/// <summary>A steak takes 6 seconds and burns 13 seconds later.</summary>
public class PanTests : CookingTest
{
    [TestCase(5.9, false, false)]
    [TestCase(6.1, true, false)]
    [TestCase(18.9, true, false)]
    [TestCase(19.2, true, true)]
    public void MeatIsDoneAndThenBurns(double seconds, bool isDone, bool isBurnt)
    {
        var steak = Lay(Place(Grill), Steak);
        Seconds(seconds);
        Assert.That((steak.IsCompleted, steak.IsBurn, PlayerLevelData.CurBurnedCount), Is.EqualTo((isDone, isBurnt, isBurnt ? 1 : 0)));
    }

    [Test]
    public void APauseMovesBothEnds()
    {
        var grill = Place(Grill);
        var steak = Lay(grill, Steak);
        // The first round checks the end of cooking: 2 + 3.9 = 5.9 seconds, then 6.1. The second
        // goes on from there to 18.9 and 19.1, around the burning at 19. The flag thus also tells
        // whether the steak is already done before the last 0.2 seconds.
        foreach (var (left, isBurnt) in ((double, bool)[])[(3.9, false), (10.8, true)])
        {
            Seconds(2);
            // The place is told of the pause before the status changes, and of the return after
            // the status is running again. The 60 seconds between must move both limits.
            grill.HandleContainerPause();
            GameInstance.LevelCurrentStatus = EGameStatus.EGSPaused;
            Seconds(60);
            GameInstance.LevelCurrentStatus = EGameStatus.EGSRunning;
            grill.HandleContainerRRuning();
            Seconds(left);
            Assert.That((steak.IsCompleted, steak.IsBurn), Is.EqualTo((isBurnt, false)));
            Seconds(0.2);
            Assert.That((steak.IsCompleted, steak.IsBurn), Is.EqualTo((true, isBurnt)));
        }
    }

    [Test]
    public void FoodToBeTurnedCooksInHalvesAndBurnsOnlyAfterTheSecond()
    {
        var grill = Place(Grill);
        // The template is changed before Lay, because the steak is made from it. The menu is built
        // anew for each test, so the change does not last.
        Menu.Ingredients[0].Get<DmProduct>()!.IsNeedChangeSide = true;
        var steak = Lay(grill, Steak);
        Seconds(3.1);
        Assert.That((steak.IsCompleted, grill.ProductNeedChangeSide), Is.EqualTo((false, true)));

        // Longer than the 13 seconds in which finished meat would burn.
        Seconds(30);
        Assert.That(steak.IsBurn, Is.False, "half-done meat waits");

        // Turning starts the second half of 3 seconds, and burning is counted from the end of that
        // half.
        grill.ChangeProductSide();
        Seconds(3.1);
        Assert.That((steak.IsCompleted, grill.ProductNeedChangeSide), Is.EqualTo((true, false)));
        Seconds(13);
        Assert.That(steak.IsBurn);
    }

    [Test]
    public void TheCookTimePropFinishesAtOnceAndTheFoodStillBurns()
    {
        var grill = Place(Grill);
        var before = Lay(grill, Steak);
        Seconds(1);
        PropManager.IsUseCutDownCookTime = true;
        PropManager.UseCutDownCookTime();
        Frames(2);
        Assert.That(before.IsCompleted);

        // Food laid down while the switch is on is completed within Lay, with no frame in between.
        var after = Lay(Place(Grill), Steak);
        Assert.That(after.IsCompleted, "in the very same call");
        Seconds(13.2);
        Assert.That((before.IsBurn, after.IsBurn), Is.EqualTo((true, true)));
    }

    [Test]
    public void TheNoBurnPropSavesWhatIsNotBurntYet()
    {
        var (saved, lost) = (Place(Grill), Place(Grill));
        var burnt = Lay(lost, Steak);
        // The first steak is 20 seconds old when the prop is used and burnt at 19. The second is
        // 10 seconds old, so it is done but can still be saved.
        Seconds(10);
        var done = Lay(saved, Steak);
        Seconds(10);
        PropManager.IsUseNoBurn = true;
        PropManager.UseNoBurn();
        Seconds(60);
        Assert.That((done.IsBurn, burnt.IsBurn), Is.EqualTo((false, true)));
    }

    [Test]
    public void ALostLevelThatGoesOnGivesFoodAboutToBurnMoreTime()
    {
        var (late, early) = (Place(Grill), Place(Grill));
        var almostBurnt = Lay(late, Steak);
        Seconds(5);
        var justDone = Lay(early, Steak);
        // The first steak is now 18 seconds old, with 1 second left. The extra 0.14 * 13 = 1.82
        // gives 2.82 seconds, which lies between the checks at 2.7 and 3.1. The second steak, laid
        // 5 seconds later, is still far from burning.
        Seconds(13);
        late.UsePropReturnGame();
        early.UsePropReturnGame();
        Seconds(2.7);
        Assert.That(almostBurnt.IsBurn, Is.False, "1 s was left and 14 % of 13 s came on top");
        Seconds(0.4);
        Assert.That((almostBurnt.IsBurn, justDone.IsBurn), Is.EqualTo((true, false)));
    }

    [Test]
    public void FoodPutDownReadyNeverCooksAfterAnotherPieceWasTakenAway()
    {
        var grill = Place(Grill);
        Lay(grill, Steak);
        Seconds(1);
        grill.DestroyCurrentProduct(false);
        var corn = Lay(grill, Corn);
        // The flag is cleared by hand so that a timer left over from the steak would show by
        // setting it again. Ten seconds are more than the steak would have needed.
        corn.IsCompleted = false;
        Seconds(10);
        Assert.That((corn.IsCompleted, grill.OvertimeStartTime), Is.EqualTo((false, 0d)));
    }

    [TestCase(true, false, false, 1)]
    [TestCase(false, false, false, 0)]
    [TestCase(true, true, false, 0)]
    [TestCase(true, false, true, 0)]
    public void OnlyWasteCounts(bool isDoubleTap, bool isFree, bool isServed, int waste)
    {
        var plate = Place(Plates, isPlate: true);
        Lay(plate, Corn);
        PropManager.IsCanTrash = isFree;
        plate.IngredientGroup!.ChangeIsCanPresent(isServed);
        // The group is fetched before the plate is cleared, since the empty plate no longer leads
        // to it. A served dish outlives the clearing and is not counted as waste.
        var dish = plate.GetIngredientGroup();
        plate.DestroyCurrentProduct(isDoubleTap);
        Assert.That((plate.IsEmpty(), PlayerLevelData.CurAbandonCount, dish != null), Is.EqualTo((true, waste, isServed)));
    }

    [Test]
    public void BurntFoodIsThrownAwayWithADoubleTapOnly()
    {
        var grill = Place(Grill);
        var tap = grill.Get<Tobrellan.Game.DmTouch.TouchResponser>()!;
        Lay(grill, Steak);
        Seconds(19.2);
        // The double tap is switched on by the burning and off again when the food is gone, so the
        // next food does not inherit it.
        Assert.That(tap.IsResponseDT);
        grill.DestroyCurrentProduct(true);
        Assert.That(tap.IsResponseDT, Is.False);
    }

    [Test]
    public void GoneFoodHearsNoBooster()
    {
        for (var i = 0; i < 3; i++)
        {
            var grill = Place(Grill);
            Lay(grill, Steak);
            Frames(2);
            grill.Object.Destroy();
            Frames(1);
        }
        // There is no assertion: the test passes if these calls throw nothing after the grills and
        // their steaks were destroyed while cooking.
        PropManager.UseNoBurn();
        PropManager.UseCutDownCookTime();
    }
}
