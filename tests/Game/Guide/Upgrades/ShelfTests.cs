/*
 * Drives the upgrade shelves of a whole headless game by taps on cards and panels, with a few
 * direct calls where timing matters. Begin starts a fresh run for each test, and Shelves enters
 * the map when needed and opens a restaurant's panel. The tests then pay, wait or watch a video
 * and compare purse, stars, levels and pending deliveries. Waits after taps are part of the
 * helpers, since panels need game time to react.
 */
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.GameAds;

namespace Tobrellan.Tests.Game.Guide;

/// <summary>Upgrades in the whole game, by taps.</summary>
public class ShelfTests : GameTest
{
    const string Dialog = "EnterUpgradePanel", Box = "InstallRestaurantSlotPanel";
    const int SteakPlates = 2000201;

    Headless run = null!;

    static (int Gold, int Diamonds) Purse => (PlayerRuntimeData.PlayerGolds(), PlayerRuntimeData.PlayerDiamons());

    static bool IsOpen(string panel) => UIManager.CheckPanelOpeningByName(panel);

    [SetUp]
    public void Begin()
    {
        run = Headless.Start(fps: 30);
        ShareTables();
    }

    [TearDown]
    public void End() => run.Dispose();

    /// <summary>
    /// The map is entered only while the game is not initialised, so a later call in the same run
    /// ignores the reached level and just opens the panel.
    /// </summary>
    DeviceUpgradePanel Shelves(int restaurant, int reached, UIParam? param = null)
    {
        if (!Global.GameInitialized)
            PlayerStand.EnterMap(run, "en", reached);
        var shelves = (DeviceUpgradePanel)UIManager.OpenPanel($"DeviceUpgradePanel_{restaurant}", param)!;
        run.Seconds(1);
        return shelves;
    }

    // A new run has a new folder; it gets the files of the one before.
    void StartAgain(DateTime when)
    {
        run.Dispose();
        // The bytes are held in memory and the paths kept relative, because Files.Data names
        // another folder once the next run has started.
        var files = Directory.GetFiles(Files.Data, "*", SearchOption.AllDirectories).ToDictionary(path => Path.GetRelativePath(Files.Data, path), File.ReadAllBytes);
        run = Headless.Start(fps: 30, utc: when);
        foreach (var (path, bytes) in files)
            Files.Write(path, bytes);
        // Comes after the writing, so that the folder is taken into use with the old files already
        // in it.
        Files.UseFolder(Files.Data);
    }

    void Tap(UpgradableObject card) => Tap(Headless.PlaceOf(card.UObject!));
    void Tap(string path) => Tap(Headless.PlaceOf($"UICanvas/Top/{path}"));

    void Tap(System.Numerics.Vector2 point)
    {
        run.Tap(point);
        run.Seconds(1);
    }

    /// <summary>
    /// Waits one second longer than the video lasts, so that the reward has been handled on return.
    /// </summary>
    void Watch(string button)
    {
        Tap(button);
        run.Seconds(AdScreen.Seconds + 1);
    }

    /// <summary>
    /// A star is lit when its effect has a strength of exactly 0.
    /// </summary>
    static int LitStars(UpgradableObject card) => card.StarImgs.Count(star => star.Effect!["_Strength"] == 0);

    [Test]
    public void PlatesBoughtWithADiamondStandInTheNextLevel()
    {
        var plates = Shelves(1, 2).DeviceObjList[0];
        // One gold short of the price, so the mixed button takes all the gold and one diamond for
        // the missing piece.
        PlayerRuntimeData.PlayerGolds(plates.CostGold - 1, false, 1, EExpendTargetType.Undefined, 0, 0);
        var diamonds = Purse.Diamonds;
        Tap(plates);
        Tap($"{Dialog}/BG/Update/PayMixed");
        run.Seconds(1);
        Assert.That((Purse, LitStars(plates)), Is.EqualTo(((0, diamonds - 1), 2)));

        // The second half checks that the bought level reaches the kitchen, where the plates now
        // have four places.
        Dev.Level.Enter(run, 10010021);
        var kitchen = (Kitchen)GameLogicManager.InScene!;
        Assert.That(kitchen.Spots(kitchen.File.PlatesOf(1)!).Count(), Is.EqualTo(4));
    }

    [Test]
    public void WhatWasPaidBeforeQuittingComesInOneBox()
    {
        // Paying here only starts a delivery: the level stays 1 and the card shows its delivery
        // node until the box is opened.
        foreach (var card in Shelves(2, 11).DeviceObjList[..2])
        {
            Tap(card);
            Tap($"{Dialog}/BG/Update/Pay");
            Tap($"{Dialog}/BG/CloseBtn");
            Assert.That((card.ItemLevel, card.UObject!.Child("DeliveryNode")!.Shown), Is.EqualTo((1, true)));
        }
        // The new run begins an hour after the first day, by when both deliveries are over, and
        // they must share one box.
        StartAgain(Headless.FirstDay.AddHours(1));
        PlayerStand.Start(run);
        Global.JumpSceneAsync(PlayerStand.Map, false);
        run.Until(() => IsOpen(Box), 30, "the box");
        run.Seconds(1);
        Tap($"{Box}/BG/OpenBtn");
        run.Seconds(1);

        Assert.That(World.First<InstallRestaurantSlotPanel>()!.contentTrans.Count, Is.EqualTo(2));
        Assert.That((PlayerRuntimeData.PlayerDeviceLevel(2, 1), PlayerRuntimeData.PlayerDeviceLevel(2, 2)), Is.EqualTo((2, 2)));
        Assert.That(PlayerRuntimeData.GetDeviceDeliveryDic(), Is.Empty);
    }

    // The seconds are those that are left when the video ends.
    [TestCase(3601, 1800)]
    [TestCase(3600, -1)]
    public void AVideoHalvesALongDeliveryAndEndsAShortOne(int seconds, int left)
    {
        var plates = Shelves(2, 11).DeviceObjList[0];
        // The length hardly matters, since the loop below overwrites the end; a delivery must only
        // be running for the video button to be offered.
        PlayerRuntimeData.StartDeliveryRestaurantSlot(SteakPlates, 9000);
        Tap(plates);
        Tap($"{Dialog}/BG/Delivery/Buttons/Film");
        var before = PlayerRuntimeData.GetDeviceDeliveryDic()!;
        while (AdScreen.IsPlaying)
        {
            // The end is pushed ahead on each frame, so the time left is the same whenever the
            // video stops. This relies on the getter handing out the live dictionary. With 3601 s
            // left, half remains, about 1800; with 3600 s the delivery is finished and the box
            // opens.
            before[SteakPlates] = DateText.Write(Global.GetServerTimeUtc().AddSeconds(seconds + 1));
            run.Frames(1);
        }
        run.Seconds(0.5);
        // A running delivery may be 2 s off because the clock goes on, but -1, for no delivery,
        // must match exactly.
        Assert.That(PlayerRuntimeData.GetSingleRestaurantSlotIsDeliveryLeftSec(SteakPlates), Is.EqualTo(left).Within(left < 0 ? 0 : 2));
        Assert.That((IsOpen(Box), PlayerRuntimeData.PlayerDeviceLevel(2, 1)), Is.EqualTo(left < 0 ? (true, 2) : (false, 1)));
    }

    [Test]
    public void DiamondsHurryADeliveryOnce()
    {
        var plates = Shelves(2, 11).DeviceObjList[0];
        // Ten seconds more than one diamond buys, so the price rounds up to two. At a rate of 600
        // s, 610 s would cost 2.
        PlayerRuntimeData.StartDeliveryRestaurantSlot(SteakPlates, CDManager.Data<CityInfoTable>().GetTimeExchangeRate(1, 2) + 10);
        var diamonds = Purse.Diamonds;
        Tap(plates);
        var dialog = World.First<EnterUpgradePanel>()!;
        dialog.SpeedUpByDiamon();
        // Called again with no frame in between; a second charge would show in the diamonds below.
        dialog.SpeedUpByDiamon();
        run.Seconds(1);
        Tap($"{Box}/BG/CloseBtn");
        run.Seconds(1);
        Assert.That((Purse.Diamonds, LitStars(plates)), Is.EqualTo((diamonds - 2, 2)));
    }

    [Test]
    public void ADeliveryArrivesWhileTheWindowIsMinimised()
    {
        var plates = Shelves(2, 11).DeviceObjList[0];
        Tap(plates);
        Tap($"{Dialog}/BG/Update/Pay");
        Tap($"{Dialog}/BG/CloseBtn");
        Loop.Pause(true);
        // One long frame of 600 passes while the loop is paused, and the delivery runs out in it.
        // The card must show this soon after resuming, without the panel being opened again.
        Loop.Frame(600);
        Loop.Pause(false);
        run.Seconds(0.2);
        Assert.That(plates.UObject!.Child("InstallNode")!.Shown);
        Tap(plates);
        Assert.That((IsOpen(Box), IsOpen(Dialog)), Is.EqualTo((true, false)));
    }

    // Gifts of gold go to the newest city, but this one pays for an upgrade here.
    [TestCase(1)]
    [TestCase(2)]
    public void AVideoBringsTheGoldThatItPromises(int newestCity)
    {
        var plates = Shelves(1, 2).DeviceObjList[0];
        // With 2, a newer city exists than the one whose plates are upgraded, and the gold must
        // still land in the purse read here.
        PlayerRuntimeData.MakeWorldInfoIfNull(newestCity);
        Tap(plates);
        // The promise is read from the button's label before the video, as the dialog is closed
        // afterwards.
        var (gold, promised) = (Purse.Gold, int.Parse(World.First<EnterUpgradePanel>()!.adTxt.Text));
        Watch($"{Dialog}/BG/AdsLabel/AdsBtn");
        Assert.That((Purse.Gold - gold, IsOpen("RewardsPanel"), IsOpen(Dialog)), Is.EqualTo((promised, true, false)));
    }

    [Test]
    public void CardsTellWhatIsLockedWhatIsNewAndWhatIsBest()
    {
        PlayerStand.EnterMap(run, "en", 20);
        // Must come after entering the map and before the panel opens, which then plays the
        // unlocking of this ingredient.
        DeviceUpgradePanel.UnlockItemIDs.Add(3000203);
        var shelves = Shelves(2, 20, new UIParam().SetSingParam("openDevicePage", false));
        var (mushrooms, potatoes) = (shelves.IngredientObjList[2], shelves.IngredientObjList[4]);
        Assert.That(shelves.CurRecommendObj!.ItemLevel, Is.EqualTo(1));
        // Shelves has let one second pass, and the lock is still there; two more seconds take it
        // away.
        Assert.That(mushrooms.LockBtn.Shown, "it is still being unlocked");
        run.Seconds(2);
        Assert.That((mushrooms.LockBtn.Shown, LitStars(mushrooms)), Is.EqualTo((false, 1)));

        Tap(potatoes);
        // The player has reached level 20 and potatoes need 26, so the tap leads to the lock panel
        // instead of an upgrade.
        Assert.That(World.First<StoreLockItemPanel>()!.MinCanUseLevel, Is.EqualTo(26));
        Tap("StoreLockItemPanel/BG/CloseBtn");
        Tap(new System.Numerics.Vector2(60, Screen.Height / 2));
        Assert.That(shelves.IsOpened, Is.False);
        Shelves(2, 20, new UIParam().SetSingParam("openDevicePage", false));
        // On the second opening the lock is gone from the start, so the unlocking is not played
        // twice.
        Assert.That(mushrooms.LockBtn.Shown, Is.False);
    }
}
