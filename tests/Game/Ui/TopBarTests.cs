using Tobrellan.Engine;
using Tobrellan.Game;

namespace Tobrellan.Tests.Game.Ui;

public class TopBarTests : PanelTest
{
    PlayerInfoPanel bar = null!;

    [SetUp]
    public void OpenBar()
    {
        bar = (PlayerInfoPanel)UIManager.OpenPanel("PlayerInfoPanel")!;
        Run.Seconds(1);
    }

    [Test]
    public void CountersFollowThePanelOnTop()
    {
        var energyPlace = Place("PowerBGImg");
        var goldPlace = Place("GoldsBGImg");
        bar.hiddenTopUI!.PanelNameToHidde2("FacebookFriendDialog");
        Run.Seconds(1);
        Assert.That(Place("PowerBGImg"), Is.EqualTo(goldPlace));
        Assert.That(Place("DiamonsBGImg").Y, Is.EqualTo(300).Within(1));

        bar.hiddenTopUI.PanelNameToHidde2("City");
        Run.Seconds(1);
        Assert.That((Place("PowerBGImg"), Place("GoldsBGImg")), Is.EqualTo((energyPlace, goldPlace)));
        Assert.That(UIManager.CheckPanelOpeningByName("MenuPanel"));
        Assert.That(Panel("MenuPanel").Child("LeftPanel")!.Box!.Offset.X, Is.EqualTo(0).Within(1));
    }

    System.Numerics.Vector2 Place(string counter) => bar.BGImg!.Child(counter)!.Box!.Offset;

    // A million is written short and not counted; what was spent of it must show all the same.
    [TestCase(12480, 5000, "17480")]
    [TestCase(1200000, -900000, "300000")]
    public void GoldThatChangesIsCounted(int before, int change, string shown)
    {
        PlayerRuntimeData.PlayerGolds(before, false, 1, EExpendTargetType.Undefined, 0, 0);
        bar.SetGoldsTxt(before);
        PlayerRuntimeData.PlayerGolds(before + change, false, 1, EExpendTargetType.Undefined, 0, 0);
        PlayerRuntimeData.ChangeGoldsNum = change;
        Global.BeginJumpNum(RewardType.Gold);
        Run.Seconds(1.5);
        Assert.That(bar.GoldsTxt!.Text, Is.EqualTo(shown));
        Assert.That(PlayerRuntimeData.ChangeGoldsNum, Is.Zero);
    }

    [Test]
    public void FiveDiamondsFlyAndTellOnceThatTheyAreThere()
    {
        var calls = 0;
        AnimationHelp.ShowSingleItemFlyAnim(100401, 9, UIManager.getCanvasPartByIndex(UIManager.EUIRootType.EURT_Top)!, () => calls++);
        var icons = new List<RewardFlyItem>();
        World.All(icons);
        Assert.That(icons, Has.Count.EqualTo(5));
        Run.Seconds(1.2);
        Assert.That(calls, Is.Zero, "the last one is still on its way");
        Run.Seconds(3);
        World.All(icons = []);
        Assert.That((calls, icons.Count), Is.EqualTo((1, 0)));
    }

    [Test]
    public void WhatWaitsOnTheMapFliesWhenItIsTouched()
    {
        var icon = AnimationHelp.GetLevelRewardFlyItem(null, default, false, false, false)!;
        icon.FillInfo(RewardType.Diamond, 0, bar.DiamonsImg!.Object, 0.7f, 0, true, true, false, false, 0.3f, false, Ease.OutQuad);
        Run.Seconds(2);
        Assert.That(AnimationHelp.WaitingFlyItems, Has.Count.EqualTo(1));
        Run.Tap("MapCanvas/MainCity/MainCityLongBg/RewardFlyItem(Clone)");
        Assert.That(AnimationHelp.WaitingFlyItems, Is.Empty);
        Run.Seconds(3);
        Assert.That(icon == null);
    }

    [Test]
    public void TheMenuFoldsByItselfAfterAMinute()
    {
        UIManager.OpenPanel("MenuPanel");
        Run.Seconds(1);
        var menu = World.First<MenuPanel>()!;
        Run.Tap("UICanvas/Bottom/MenuPanel/RightPanel/FlexibleBtn");
        Run.Seconds(0.1);
        Run.Tap("UICanvas/Bottom/MenuPanel/RightPanel/FlexibleBtn");
        Assert.That(menu.IsFlexible, "a tap while it still unfolds counts for nothing");
        Run.Seconds(61);
        Assert.That(menu.IsFlexible, Is.False);
    }

    // With one city two tickets are enough, later five.
    [TestCase(1, true)]
    [TestCase(2, false)]
    public void ThreeTicketsLightTheYachtInTheFirstCity(int cities, bool isOn)
    {
        Tobrellan.Game.GameAds.HouseAds.SoldOut = true;   // else a spin of the slot machine is free
        UIManager.OpenPanel("MenuPanel");
        Run.Seconds(1);
        var save = PlayerRuntimeData.SaveDataRef!;
        save.SlotMachineFreeTimes = 0;
        if (cities > 1)
            PlayerRuntimeData.MakeWorldInfoIfNull(2);
        PlayerRuntimeData.PlayerTickets(3, false);
        Assert.That(RedPointEventUtil.CheckNoticState(Tobrellan.Game.RedPoint.ERedPointEventType.ERPET_YachtTask), Is.False);
        Assert.That(RedPointEventUtil.CheckNoticState(Tobrellan.Game.RedPoint.ERedPointEventType.ERPET_ShipBtn), Is.EqualTo(isOn));
    }
}
