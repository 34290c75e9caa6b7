/*
 * Plays the steak grill, whose steaks depend on a coal fire that the player feeds by tapping it.
 * The tests tap SteakDeceive, read the fire's state from SteakWorkMgr and compare it with what
 * happens to the steak on MachineList. Without coal the fire falls back to Cold by itself, so the
 * waits between taps matter.
 */
using Tobrellan.Dev;
using Tobrellan.Game;
using Tobrellan.Tests.Game.Level;
using static Tobrellan.Dev.Cook;
using static Tobrellan.Game.SteakWorkMgr;

namespace Tobrellan.Tests.Game.Restaurants;

public class SteakGrillTests : LevelTest
{
    const int steakGrill = 60;

    SteakWorkMgr Fire => Kitchen.Target("SteakDeceive")!.Get<SteakWorkMgr>()!;

    [Test]
    public void ASteakCooksOnlyWhileTheFireIsFed()
    {
        using var run = EnterKitchen(steakGrill);
        var cook = new Cook(run);
        cook.Tap("IngredientSlots#1");
        // Twenty seconds on a cold grill leave the steak unfinished, though two short feedings are
        // enough to finish it below.
        run.Seconds(20);
        Assert.That((Place("MachineList").Working, Fire.nowState), Is.EqualTo((true, WorkState.Cold)));

        cook.Tap("SteakDeceive");
        Assert.That(Fire.nowState, Is.EqualTo(WorkState.Work));
        run.Until(() => Fire.nowState == WorkState.Cold, 8);
        run.Seconds(30);
        Assert.That(Place("MachineList").ProductIsBurned(), Is.False, "a cold grill burns nothing");
        cook.Tap("SteakDeceive");
        run.Until(() => !Place("MachineList").Working, 8);
        cook.Tap("MachineList");
        run.Seconds(1);
        Assert.That((On("MachineList"), On("1.plates")), Is.EqualTo(("", "1")));
    }

    [Test]
    public void TooMuchCoalBurnsEverySteakForFiveSeconds()
    {
        using var run = EnterKitchen(steakGrill);
        var cook = new Cook(run);
        cook.Tap("IngredientSlots#1");
        run.Seconds(1);
        var states = new List<WorkState>();
        for (var tap = 0; tap < 3; tap++)
        {
            cook.Tap("SteakDeceive");
            // The state is noted right after each tap. Taps 0.6 seconds apart come before the fire
            // dies down, so it climbs one step each time: Work, SpeedWork, Burn.
            states.Add(Fire.nowState);
            run.Seconds(0.6);
        }
        Assert.That(states, Is.EqualTo([WorkState.Work, WorkState.SpeedWork, WorkState.Burn]));
        Assert.That((Place("MachineList").ProductIsBurned(), PlayerLevelData.CurBurnedCount), Is.EqualTo((true, 1)));
        // The fire leaves Burn one step down, not straight to Cold. The steak stays burned and has
        // to be thrown away.
        run.Until(() => Fire.nowState == WorkState.SpeedWork, 6);
        cook.TapTwice(Kitchen.Target("MachineList")!);
        Assert.That(On("MachineList"), Is.Empty);
    }
}
