/*
 * Tests the festival hall: buying a decoration, trying one on, stepping back with Esc and the
 * closing of the shop. Visit prepares the player, the festival, the owned decorations and the
 * roses, then enters and closes the shop, so that a test starts in the bare room. From there the
 * tests mix real taps with direct calls on Hall and its changeNode. Many of them end on
 * selectSkinID, which is -1 when nothing is being tried on. The shop's closing time is checked
 * without entering the hall.
 */
using System.Numerics;
using Tobrellan.Engine;
using Tobrellan.Game;

namespace Tobrellan.Tests.Game.Home;

public sealed class HallTests : YachtTest
{
    const int Valentine = 1, Sofa = 8, Roses = 101902, SofaPrice = 350, FirstGift = 8100359;
    const string Node = "ChangeDecorationNode/";

    static ActivityHomeManager Hall => ActivityHomeManager.instance!;
    /// <summary>
    /// Decorations are numbered from 1 but looked up from 0, so the sofa, number 8, is at index 7.
    /// </summary>
    static ActivityYachtItem TheSofa => Hall.roomManager.GetActivityYachtItemByIndex(Sofa - 1)!;

    /// <summary>
    /// The festival, decorations and roses are in place before the hall is entered, so it opens
    /// with them already counted.
    /// </summary>
    void Visit(int owned, int roses)
    {
        PlayerStand.Start(Run, reached: 25);
        HallStand.BeginFestival(Valentine);
        HallStand.Decorate(owned);
        PropManager.AddProp(Roses, roses, false);
        HallStand.Enter(Run);
        HallStand.CloseShop(Run);
    }

    [Test]
    public void TheEighthDecorationAndItsGiftAreSavedBeforeTheyAreShown()
    {
        Visit(owned: 7, roses: SofaPrice);
        var gifts = Watch(FirstGift);
        Hall.ShowSkinBuyNode(Sofa, Valentine, false);
        Run.Seconds(0.6);
        Run.Tap(Node + "ConfirmBtn");
        // Confirms a second time right after the tap. The roses equal the price, 350, so a single
        // payment must leave 0, and the gift must not come twice.
        Hall.changeNode.ConfirmCallBack();
        Run.Until(() => IsOpen("YachtDecoProgressDialog"), 3, "the collection");
        // Restarting while the collection is still on screen leaves just what had been saved by
        // then.
        Restart();

        Assert.That(gifts(), Is.All.EqualTo(1));
        Assert.That((Owned(Roses), ActivityYachtData.GetItemUseSkinIndexByID(Sofa)), Is.EqualTo((0, Valentine)));
        Assert.That(FestivalActivityData.Instance.GetActivityYachtDecoGetCount(), Is.EqualTo(8));
    }

    [Test]
    public void TheRosesCounterTellsWhereRosesComeFrom()
    {
        Visit(owned: 0, roses: 5);
        Run.Tap(Headless.PlaceOf(World.First<GeneralHud>()!.GetGeneralHudCurrencyTargetByItemID(Roses)!));
        Run.Seconds(1);
        Assert.That(IsOpen("ActivityCurrencyGetNavigation"));
    }

    [Test]
    public void NextYearTheCollectionGoesOn()
    {
        Visit(owned: 7, roses: SofaPrice);
        // Begins the same festival again with seven decorations owned, then adds the eighth
        // directly by its item ID. The count must reach 8, not start over at 1.
        HallStand.BeginFestival(Valentine);
        PropManager.AddProp(ActivityYachtData.GetSingleActivityYachtInfoListByActivityID(Valentine)![Sofa - 1].typeActivity.itemId, 1, false);
        Assert.That(FestivalActivityData.Instance.GetActivityYachtDecoGetCount(), Is.EqualTo(8));
    }

    [Test]
    public void WhatIsNotOwnedIsOnlyTriedOn()
    {
        Visit(owned: 0, roses: SofaPrice - 1);
        CameraHandle.Instance!.MoveToPos(TheSofa.ViewPoint, 0);
        Run.Seconds(0.3);
        // The screen point depends on the camera, so it is worked out after the camera has moved
        // to the sofa.
        var point = Camera.Main.ToScreen(TheSofa.Object.ToWorldPoint(new Vector3(TheSofa.Middle, 0)));
        Input.Push(new InputEvent(InputKind.TouchDown) { Point = point });
        // The 1.6 seconds make this a long press, which opens the sheet tapped below.
        Run.Seconds(1.6);
        Input.Push(new InputEvent(InputKind.TouchUp) { Point = point });
        Run.Frames(2);
        Run.Tap(Node + "Change/Content/Festival_1");
        Run.Seconds(0.5);
        // The look is on the sofa, yet the confirm button stays hidden because the skin is not
        // owned.
        Assert.That((TheSofa.selectSkinID, Hall.changeNode.confirmBtn.Object.Shown), Is.EqualTo((Valentine, false)));

        Run.Tap(Node + "CancelBtn");
        Run.Seconds(0.5);
        Hall.ShowSkinBuyNode(Sofa, Valentine, false);
        // With 349 roses against a price of 350 the purchase must take nothing, and cancelling at
        // once must still clear the sofa.
        Hall.changeNode.BuyYachtDeco();
        Hall.changeNode.CancelCallBack();   // before the camera has arrived
        Run.Seconds(2);
        Assert.That((TheSofa.selectSkinID, Owned(Roses)), Is.EqualTo((-1, SofaPrice - 1)));
    }

    [Test]
    public void EscGoesBackOneStepAndLeavesTheHallOnlyFromTheRoomItself()
    {
        Visit(owned: 7, roses: SofaPrice);
        // The preview, the sheet, the collection and the floors are opened in turn, and one Esc
        // has to close the one on top without leaving the hall.
        Hall.PreviewEventDecotation(isGuide: false);
        Run.Seconds(1);
        Escape();
        Assert.That((Hall.scenePreview.Object.Shown, TheSofa.selectSkinID), Is.EqualTo((false, -1)), "the preview");

        Hall.ShowSkinBuyNode(Sofa, Valentine, false);
        Run.Seconds(1);
        Escape();
        Assert.That((Hall.changeNode.Object.Shown, TheSofa.selectSkinID), Is.EqualTo((false, -1)), "the sheet");
        HallStand.CloseShop(Run);

        Hall.ShowSkinBuyNode(Sofa, Valentine, false);
        Run.Seconds(0.6);
        Run.Tap(Node + "ConfirmBtn");
        Run.Until(() => IsOpen("YachtDecoProgressDialog"), 3, "the collection");
        Escape();
        Run.Until(() => IsOpen("RewardsPanel"), 10, "the gift");
        TapAwayRewards("RewardsPanel");   // opens the box
        TapAwayRewards("RewardsPanel");
        Run.Until(() => IsOpen(ActivityHomeMenuPanel.ShopName!), 10, "the shop again");
        Run.Seconds(1);
        HallStand.CloseShop(Run);

        Hall.homeMenuPanel.OnFlexibleBtnClick();
        Run.Seconds(1);
        Escape();
        Assert.That(Hall.homeMenuPanel.IsFlexible, Is.False, "the floors");

        // Pressed without the helper, since this Esc is meant to leave and Escape insists on
        // staying.
        Run.Key(Key.Escape);
        Run.Until(() => Scenes.Active.Name == PlayerStand.Map, 10, "the city");

        void Escape()
        {
            Run.Key(Key.Escape);
            Run.Seconds(1);
            Assert.That(Scenes.Active.Name, Is.EqualTo(HallStand.Scene));
        }
    }

    /// <summary>
    /// Runs once for each value: the second item is opened in the buying sheet or in the changing
    /// sheet. Cancelling there must also have cleared the sofa, which was tried on first.
    /// </summary>
    [Test]
    public void WhatWasTriedOnGoesWhenAnotherItemIsChosen([Values] bool buys)
    {
        Visit(owned: 0, roses: 0);
        Hall.ShowSkinBuyNode(Sofa, Valentine, false);
        Run.Seconds(1);
        if (buys)
            Hall.ShowSkinBuyNode(Sofa - 1, Valentine, false);
        else
            Hall.ShowSkinChangeNode(Sofa - 1);
        Run.Seconds(1);
        Run.Tap(Node + "CancelBtn");
        Run.Seconds(2);
        Assert.That(TheSofa.selectSkinID, Is.EqualTo(-1));
    }

    /// <summary>
    /// Festivals 2 and 3 count as closed although 3 and 20 days remain. Festival 1 is open with 3
    /// days left; one day past its end, 31 owned decorations keep it open and 32 close it; 2.1 days
    /// past the end it is closed even with none owned.
    /// </summary>
    [TestCase(0, 3, 0, false)]
    [TestCase(2, 3, 0, true)]
    [TestCase(3, 20, 0, true)]
    [TestCase(1, -1, 31, false)]
    [TestCase(1, -1, 32, true)]
    [TestCase(1, -2.1, 0, true)]
    public void TheShopClosesTwoDaysAfterItsFestival(int festival, double daysLeft, int owned, bool isClosed)
    {
        PlayerStand.Start(Run, reached: 25);
        HallStand.BeginFestival(festival, daysLeft);
        HallStand.Decorate(owned);
        Assert.That(FestivalActivityData.Instance.CheckYachtDecoShopTimeOut(), Is.EqualTo(isClosed));
    }
}
