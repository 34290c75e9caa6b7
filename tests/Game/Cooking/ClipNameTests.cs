using Tobrellan.Engine;
using Tobrellan.Game;

namespace Tobrellan.Tests.Game.Cooking;

/// <summary>Clips are asked for by the levels of food and device; all levels here are 1.</summary>
public class ClipNameTests : CookingTest
{
    sealed class Recorder : DmProductDBAnimHandle
    {
        public string? Asked { get; private set; }

        public override void PlayDrangonAnimation(string? aniname, int playtimes) => Asked = aniname;
    }

    [TestCase(2001606, 1, "work1_1", "done1", "burn1")]
    [TestCase(2071104, 1, "work3_1", "done3", "burn3")]
    [TestCase(2001506, 10, "work1", "done", "burn")]
    [TestCase(2001506, 9, "work1_1", "done1", "burn1")]
    [TestCase(2002104, 3, "prework1", "done1", "burn1")]
    [TestCase(2004505, 3, "Awork1_1", "Adone1", "burn1")]
    public void FoodAsksForItsClips(int device, int number, string work, string done, string burn)
    {
        var thing = new SceneObject("food");
        var food = thing.Add<DmProduct>();
        (food.DeviceID, food.OfDeviceID, food.IngredientGameID, food.IngredientLevel) = (device, device, number, 1);
        food.productAni = new SceneObject("ani", thing);
        var player = food.productAni.Add<Recorder>();

        food.PlayMakeProductDragonBonesAnim();
        Assert.That(player.Asked, Is.EqualTo(work));
        food.PlayProductWorkDoneDrangonBonesAnim();
        Assert.That(player.Asked, Is.EqualTo(done));
        food.PlayProductBurnDrangonBonesAnim();
        Assert.That(player.Asked, Is.EqualTo(burn));
    }

    [TestCase("work", "work2_3")]
    [TestCase("idle", "idle2")]
    [TestCase("done", "done2_3")]
    public void MachinesNameTheirClipsByTheLevelsOfFoodAndDevice(string what, string clip)
    {
        var machine = new SceneObject("rice cooker").Add<SimpleProductManager>();
        (machine.ingredientLevel, machine.deviceLv) = (2, 3);
        Assert.That(machine.FixAnimationName(what), Is.EqualTo(clip));
    }
}
