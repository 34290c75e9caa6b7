/*
 * Checks how props are counted, bought, used and timed. PropManager is static, while its counts go
 * into the save that CookingTest makes new for each test. Tests therefore compare with the amount
 * held before, or set a known amount first. Timed boosters also need a row in the booster table.
 */
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Tests.Game.Cooking;

public class PropTests : CookingTest
{
    [Test]
    public void CountsNeverFallBelowNothing()
    {
        PropManager.AddProp(EProp.EP_PropCandy, 3, false);
        var held = PropManager.GetPropCount((int)EProp.EP_PropCandy);
        // Takes two more than are held; the count stops at 0 instead of becoming -2.
        PropManager.AddProp(EProp.EP_PropCandy, -held - 2, false);
        Assert.That((held >= 3, PropManager.GetPropCount((int)EProp.EP_PropCandy)), Is.EqualTo((true, 0)));
    }

    [Test]
    public void UsingSpendsAndWorksUntilTheLevelIsOver()
    {
        // Emptied first, so that the first use is refused for lack of stock. The second use spends
        // the one prop and switches its effect on.
        PropManager.CleanPropByID((int)EProp.EP_PropNoBurn);
        Assert.That(PropManager.UseProp((int)EProp.EP_PropNoBurn, BoostUsedLocation.LEVEL_HUD, 1, false), Is.False);
        PropManager.AddProp(EProp.EP_PropNoBurn, 1, false);
        Assert.That(PropManager.UseProp((int)EProp.EP_PropNoBurn, BoostUsedLocation.LEVEL_HUD, 1, false));
        Assert.That((PropManager.IsUseNoBurn, PropManager.GetPropStatus((int)EProp.EP_PropNoBurn), PropManager.GetPropCount((int)EProp.EP_PropNoBurn)), Is.EqualTo((true, true, 0)));
        // Init switches the effect off again; the spent prop does not come back.
        PropManager.Init();
        Assert.That(PropManager.IsUseNoBurn, Is.False);
    }

    [Test]
    public void GoldGoesToTheNewestCityAndDiamondsToTheirPurse()
    {
        var (gold, diamonds) = (PlayerRuntimeData.GetGoldsOfCity(1), PlayerRuntimeData.PlayerDiamons());
        // The two lists belong together by position: 50 gold and 7 diamonds. City 1 is the one the
        // setup created, so the gold is looked for there.
        PropManager.AddPropByRewardList([(int)EProp.EP_PropGolds, (int)EProp.EP_PropDiamonds], [50, 7]);
        Assert.That((PlayerRuntimeData.GetGoldsOfCity(1) - gold, PropManager.GetPropCount((int)EProp.EP_PropDiamonds) - diamonds), Is.EqualTo((50, 7)));
    }

    [Test]
    public void DiamondsBuyOnlyWhatTheyPayFor()
    {
        // Despite its name this call adds to the purse, here the difference to exactly 10. A price
        // of 11 is then refused without a change, and 10 is accepted and leaves 0.
        PropManager.GetPlayerDiamons(10 - PlayerRuntimeData.PlayerDiamons());
        var candies = PropManager.GetPropCount((int)EProp.EP_PropCandy);
        Assert.That(PropManager.BuyProp((int)EProp.EP_PropCandy, 3, 11, BoostBoughtLocation.LEVEL_HUD), Is.False);
        Assert.That(PropManager.BuyProp((int)EProp.EP_PropCandy, 3, 10, BoostBoughtLocation.LEVEL_HUD));
        Assert.That((PlayerRuntimeData.PlayerDiamons(), PropManager.GetPropCount((int)EProp.EP_PropCandy) - candies), Is.EqualTo((0, 3)));
    }

    [Test]
    public void TwoGiftsOfUnlimitedEnergyBothCount()
    {
        var save = PlayerRuntimeData.SaveDataRef!;
        PropManager.AddProp(EProp.EP_PropHeart15, 1, false);
        PropManager.AddProp(EProp.EP_PropHeart30, 1, false);
        Assert.That((PropManager.IsUseSuperHeart, PropManager.GetPropStatus((int)EProp.EP_PropHeart15)), Is.EqualTo((false, false)), "asking starts nothing");
        // Starting uses up what both gifts have saved: 15 + 30 minutes, which is 45 * 60 = 2700
        // seconds. The zeros add nothing.
        PropManager.SuperHeartCtl(true, 0, 0);
        Assert.That((PropManager.IsUseSuperHeart, save.SuperHeartTime), Is.EqualTo((true, 45 * 60)));
    }

    [Test]
    public void TimedBoostersAddUp()
    {
        var boosters = CDManager.Data<BoosterInfoTable>();
        var booster = new BoosterInfo { id = 100901, type = (int)EItemType.IT_InfiniteNoBurn, durationTime = 600 };
        // A row with the same id is removed before the new one is added, so the id stays unique.
        // MakeDirectory has to run again, because the list was replaced.
        boosters.BoosterInfo = [.. boosters.BoosterInfo.Where(prop => prop.id != booster.id), booster];
        boosters.MakeDirectory();
        PropManager.AddProp(booster.id, 1, false);
        var end = PropManager.GetInfinitePropEndTime((int)EProp.EP_PropNoBurn);
        PropManager.AddProp(booster.id, 2, false);
        Assert.That(PropManager.GetInfinitePropStatus((int)EProp.EP_PropNoBurn));
        // The second gift of two moves the end by 2 * 600 = 1200 seconds. It counts from the old
        // end and not from now, so the difference does not depend on the clock.
        Assert.That(PropManager.GetInfinitePropEndTime((int)EProp.EP_PropNoBurn) - end, Is.EqualTo(2d * booster.durationTime));
    }
}
