/*
 * Plays lessons that start on the map rather than in a kitchen. Each test enters the map, sets
 * what the pupil knows, switches lessons on and initialises the guide again by force before it
 * sets off the trigger. The lesson is then answered by taps or by Pupil, and the guide must have
 * closed.
 */
using Tobrellan.Dev;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Tests.Game.Map;

namespace Tobrellan.Tests.Game.Guide;

/// <summary>Lessons that a map gives by itself.</summary>
public class MapLessonTests : MapTest
{
    [TestCase(TriggerType.LevelUsable, "MenuPanel/LeftPanel/GuildBtn")]
    [TestCase(TriggerType.TicketCount, "MapCanvas/MainCity/MainCityLongBg/StarShipBtn")]
    public void VezLeadsToTheButton(TriggerType trigger, string button)
    {
        PlayerStand.EnterMap(Run, "en", 21);
        PlayerRuntimeData.PlayerTickets(20, false);
        Pupil.KnowAllBut(0);
        BeginnerGuideManager.GivesLessons = true;
        BeginnerGuideManager.Instance.Init(forceInit: true);
        BeginnerGuideManager.Instance.CheckTutorial(trigger);
        Run.Until(() => BeginnerGuideManager.Instance.AwaitsPlayer, 20, "the lesson");
        Run.Seconds(0.5);
        Run.Tap(button);
        Run.Seconds(3);
        Assert.That(BeginnerGuideManager.IsTutorialOpening, Is.False);
    }

    [Test]
    public void TheFirstBoosterIsVezsTreatAndOnlyOnce()
    {
        PlayerStand.EnterMap(Run, "en", 7);
        Pupil.KnowAllBut(0);
        BeginnerGuideManager.GivesLessons = true;
        BeginnerGuideManager.Instance.Init(forceInit: true);
        // Read before the panel opens, because the lesson gives 20 diamonds before it first awaits
        // the player. Buying the booster spends them again: 50 would become 70 and end at 50.
        var diamonds = PlayerRuntimeData.PlayerDiamons();
        UIManager.CheckOpenLevelPanel(7, false);
        Run.Until(() => BeginnerGuideManager.Instance.AwaitsPlayer, 20, "the lesson");
        Assert.That(PlayerRuntimeData.PlayerDiamons(), Is.EqualTo(diamonds + 20));
        var booster = World.First<SelectPanelItem>()!;
        var owned = PropManager.GetPropCount(booster.ItemID);

        while (Pupil.AwaitStep(Run) != 0)
            Pupil.Answer(Run);
        Run.Seconds(3);
        Assert.That((PlayerRuntimeData.PlayerDiamons(), PropManager.GetPropCount(booster.ItemID), booster.IsUsed), Is.EqualTo((diamonds, owned + 1, true)));
        // The same level panel is triggered once more, and this time no lesson may open.
        BeginnerGuideManager.Instance.CheckTutorial(TriggerType.SelectLevelPanle, 10010071);
        Assert.That(BeginnerGuideManager.IsTutorialOpening, Is.False);
    }
}
