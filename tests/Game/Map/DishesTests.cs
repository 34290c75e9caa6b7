/*
 * Tests the dialog of four dishes that follows a building's opening: one dish is free, the others
 * cost videos, or diamonds when there are no videos. Open shows the dialog with a prize and a
 * Waiter to call back, and Lift taps a dish and sits through any video that starts. The tests then
 * compare the price labels, receivedNum and what the player owns. HouseAds.SoldOut decides between
 * the two ways of paying, and it matters whether it is set before or after Open.
 */
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.GameAds;

namespace Tobrellan.Tests.Game.Map;

/// <summary>The four dishes after a building's opening.</summary>
public class DishesTests : MapTest
{
    const string Name = "UnlockBuildingAdsDialog";
    const int Prize = 100203;   // none of the other dishes holds it

    Waiter waiter = null!;

    /// <summary>
    /// Stands in for the building: the dialog gets this object and the name of GoOn, and Told
    /// counts the calls, so a second one would be noticed.
    /// </summary>
    sealed class Waiter : Component
    {
        public int Told;

        public void GoOn() => Told++;
    }

    static UnlockBuildingAdsDialog Dialog => UIManager.GetExistencePanelByName<UnlockBuildingAdsDialog>(Name)!;

    static string Cost(int dish) => World.Find($"{Name}/BG/Dish{dish}/DoBtn/content/txt")!.Get<Label>()!.Text;

    /// <summary>
    /// NUnit runs the base class's SetUp first, so Run is already there.
    /// </summary>
    [SetUp]
    public void Enter() => PlayerStand.EnterMap(Run, "en", 11);

    void Open()
    {
        waiter = new SceneObject("Building").Add<Waiter>();
        UIManager.OpenPanel(Name, new UIParam().SetSingParam("id", Prize).SetSingParam("count", 2).SetSingParam("buildingType", 2)
            .SetSingParam("callback_obj", waiter.Object).SetSingParam("callback", nameof(Waiter.GoOn)));
        Run.Seconds(1);
    }

    void Lift(int dish)
    {
        Run.Tap($"{Name}/BG/Dish{dish}/DoBtn");
        // A video is watched to its end with a little to spare; without one, 0.2 s is enough for
        // the tap to work.
        Run.Seconds(AdScreen.IsPlaying ? AdScreen.Seconds + 0.2 : 0.2);
    }

    [Test]
    public void TheFirstIsFreeAndTheOthersCostOneTwoAndThreeVideos()
    {
        var before = Owned(Prize);
        Open();
        Lift(3);
        Assert.That(Owned(Prize), Is.EqualTo(before + 2), "whichever is lifted first");
        Run.Tap($"{Name}/BG/Dish1/DoBtn");
        Run.Seconds(1);
        // A second into the video Escape closes it, which must leave the count at 0.
        Run.Key(Key.Escape);
        Run.Seconds(0.2);
        Assert.That((Dialog.IsOpened, Cost(1)), Is.EqualTo((true, "0/1")), "a video closed early counts for nothing");

        // The price follows the order of lifting and not the dish: dish 1 comes second and costs
        // one video, dish 4 costs two and dish 2 three. For dish 4 the label reads 0/2, then 1/2,
        // then Tasted.
        foreach (var (dish, videos) in new[] { (1, 1), (4, 2), (2, 3) })
        {
            for (var seen = 0; seen < videos; seen++)
            {
                Assert.That(Cost(dish), Is.EqualTo($"{seen}/{videos}"));
                Lift(dish);
            }
            Assert.That((Cost(dish), Dialog.receivedNum), Is.EqualTo(("Tasted", videos + 1)));
        }
    }

    [Test]
    public void WithoutVideosTheyCostOneTwoAndThreeDiamonds()
    {
        HouseAds.SoldOut = true;
        Open();
        Lift(1);
        foreach (var price in new[] { 1, 2, 3 })
        {
            // The purse is set to one diamond too few, so the tap must change neither receivedNum
            // nor the purse. With price 1 that is 0 diamonds and one dish received.
            PlayerRuntimeData.PlayerDiamons(price - 1, false, EExpendTargetType.Undefined, 0, 0);
            Lift(price + 1);
            Assert.That((Dialog.receivedNum, PlayerRuntimeData.PlayerDiamons()), Is.EqualTo((price, price - 1)), "one short");
            UIManager.ClosePanel("ShopPanel");
            Run.Seconds(1.5);
            PlayerRuntimeData.PlayerDiamons(price, false, EExpendTargetType.Undefined, 0, 0);
            // Read before the lift, because a treat of diamonds refills the purse that the price
            // has just emptied.
            var treat = Dialog.rewardInfosList[price];
            Lift(price + 1);
            Assert.That(Dialog.receivedNum, Is.EqualTo(price + 1));
            Assert.That(PlayerRuntimeData.PlayerDiamons(), Is.EqualTo(treat.itemID == (int)EProp.EP_PropDiamonds ? treat.itemCount : 0));
        }
    }

    [Test]
    public void ButtonsWaitWhileNoVideoIsReady()
    {
        Open();
        Lift(1);
        // Videos run out after the dialog has opened, so the button shows that it is loading
        // instead of asking for diamonds.
        HouseAds.SoldOut = true;
        Lift(2);
        Assert.That(Cost(2), Is.EqualTo("Loading..."));
        HouseAds.SoldOut = false;
        Run.Seconds(1);
        Lift(2);
        Assert.That(Dialog.receivedNum, Is.EqualTo(2));
    }

    [Test]
    public void ClosingAtOnceGivesTheFreeDishForEveryBuildingOfAVisit()
    {
        var before = Owned(Prize);
        for (var building = 1; building <= 2; building++)
        {
            Open();
            Assert.That(Cost(1), Is.EqualTo("Free"));
            Run.Tap(Name + "/BG/ExitBtn");
            // Escape follows straight on the exit button, and the two together may still pay and
            // call back only once. Each round has a new Waiter, so Told is 1 again while the prize
            // grows by 2, then 4.
            Run.Key(Key.Escape);
            Run.Seconds(1.5);
            Assert.That((Owned(Prize), waiter.Told, MapIsFree), Is.EqualTo((before + 2 * building, 1, true)));
        }
    }

    [Test]
    public void TheFreeDishIsThePlayersBeforeItsLidIsLifted()
    {
        var before = Owned(Prize);
        Open();
        // No lid has been lifted, so the prize can only survive if it was given and saved when the
        // dialog opened.
        KillAndComeBack();
        Assert.That(Owned(Prize), Is.EqualTo(before + 2));
    }

    [Test]
    public void WithTooFewTreatsTheBuildingGoesOnAtOnce()
    {
        ExpectLog("rewards for");
        CDManager.Data<AdsRewardTypeInfoTable>().GetRewardListByAdsType(5)!.Clear();
        Open();
        // With its list of treats empty the dialog doesn't stay open, but the building must still
        // get its one call.
        Assert.That((IsOpen(Name), waiter.Told, MapIsFree), Is.EqualTo((false, 1, true)));
    }
}
