/*
 * Tries the buttons, the folding part and the red dot of the menu on the map. The button test taps
 * its way through the bar and the menu, closes what opened and demands after each button that all
 * is free, so one button cannot spoil the next. The ticket test changes the player's data directly
 * and reads the dot, without any taps. Both rely on the quiet map that CityTest provides.
 */
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.RedPoint;

namespace Tobrellan.Tests.Game.Ui;

public class MenuTests : CityTest
{
    const string Unfold = Menu + "RightPanel/FlexibleBtn";

    [Test]
    public void EveryButtonAnswersAndLeavesAllFree([Values(5, 0)] int hearts)
    {
        // The call adds its argument, so the difference is passed: with 5 hearts and a goal of 0,
        // that is -5.
        PlayerRuntimeData.PlayerEnergy(hearts - PlayerRuntimeData.PlayerEnergy(), false);
        var menu = World.First<MenuPanel>()!;
        var buttons = new List<Button>();
        Bar.BGImg!.AllBelow(buttons);
        menu.Object.AllBelow(buttons);
        // Stars only count, and so does gold while no advert offers any. Ship and globe lead off the map.
        buttons.RemoveAll(button => button.Name is "StarBGImg" or "GoldsBGImg" || button == menu.FlexibleBtn || button == menu.ShipBtn || button == menu.WorldBtn);
        // Without this, an empty list would let the loop pass with nothing tested.
        Assert.That(buttons, Has.Count.GreaterThan(10));

        foreach (var button in buttons)
        {
            // AutoCloseFlexible ends each round, so the folding part has to be opened again before
            // a button inside it can be tapped.
            if (button.Object.Parent == menu.Flexible && !menu.IsFlexible)
                TapAndWait(Unfold);
            TapAndWait(button.Object.Path);
            // A button has answered if the hint that the guild is locked shows, or if exactly one
            // panel is counted.
            Assert.That(menu.guildUnlockCan?.Object.Shown == true || Queue.GetPanelShowListCount() == 1, $"{button.Name} did nothing");
            if (Queue.GetPanelShowListCount() > 0)
                Run.Key(Key.Escape);
            Run.Seconds(1.5);
            // This panel may come up once the first one has closed. It is closed by its own
            // button, or it would still block the map at the check below.
            if (UIManager.CheckPanelOpeningByName("RewardAdPanel"))
                TapAndWait("RewardAdPanel/BG/CloseBtn");
            menu.AutoCloseFlexible();
            Run.Seconds(0.3);
            AssertAllIsFree();
        }
        Assert.That(Scenes.Active.Name, Is.EqualTo(PlayerStand.Map));
    }

    void TapAndWait(string path)
    {
        Run.Tap(path);
        Run.Seconds(1);
    }

    [Test]
    public void TheMenuFoldsByItselfAfterAMinute()
    {
        var menu = World.First<MenuPanel>()!;
        Run.Tap(Unfold);
        Run.Seconds(0.1);
        Run.Tap(Unfold);
        Assert.That(menu.IsFlexible, "a tap while it still unfolds counts for nothing");
        Run.Seconds(61);
        Assert.That(menu.IsFlexible, Is.False);
    }

    [Test]
    public void TicketsLightTheYachtOnceTheyPayForItsNextJob()
    {
        var dot = World.Find(Menu + "LeftPanel/ShipBtn/RedPoint")!.Get<RedPointNode>()!.RedPoint!;
        // Taking away the present number leaves exactly zero, whatever the new player was given.
        PlayerRuntimeData.PlayerTickets(-PlayerRuntimeData.PlayerTickets(), false);
        Assert.That(dot.Shown, Is.False);
        PlayerRuntimeData.PlayerTickets(3, false);
        Assert.That(dot.Shown);

        // Marks the cheap jobs as done, so that the next one needs at least 6. The tickets then go
        // 3, 5, 10: five are still too few, ten are enough, and the -10 below brings them back to
        // zero.
        PlayerRuntimeData.SaveDataRef!.CompletedTaskIDs = [.. CDManager.Data<TaskInfoTable>().TaskInfo.Where(task => task.targets[0].stars < 6).Select(task => task.id)];
        PlayerRuntimeData.PlayerTickets(2, false);
        Assert.That(dot.Shown, Is.False, "the next one costs more than five");
        PlayerRuntimeData.PlayerTickets(5, false);
        Assert.That(dot.Shown);
        PlayerRuntimeData.PlayerTickets(-10, false);

        // A second city opens the slot machine too; its spins are used up.
        PlayerRuntimeData.MakeWorldInfoIfNull(2);
        PlayerRuntimeData.SaveDataRef.SlotMachineFreeTimes = 0;
        PlayerRuntimeData.WatchSlotMachineAdv(false);
        // The fields above were written directly, so the dot is told by hand to look again.
        RedPointEventSystem.Instance.NotifySubject(ESubjectType.ENET_YachtTickets);
        Assert.That(dot.Shown, Is.False);

        PlayerRuntimeData.SaveDataRef.SlotMachineFreeTimes = 1;
        RedPointEventSystem.Instance.NotifySubject(ESubjectType.ENET_SlotMachineFreeTimes);
        Assert.That(dot.Shown, "a spin is free");
    }
}
