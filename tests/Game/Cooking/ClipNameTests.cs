/*
 * Checks which animation clip food and machines choose. Food is loaded from the kitchen assets and
 * driven through its work calls, while a machine is built bare and asked for a name.
 */
using Tobrellan.Engine;
using Tobrellan.Game;

namespace Tobrellan.Tests.Game.Cooking;

public class ClipNameTests : CookingTest
{
    /// <summary>The radish cake turns a somersault for its second half; a steak has no clip for that.</summary>
    [TestCase(10, 9, "turned")]
    [TestCase(2, 1, "work")]
    public void TurnedFoodPlaysWhatItHas(int region, int number, string turned)
    {
        var food = Assets.Load<SceneObject>($"kitchens/{region}/food-{number}")!.Copy(null).Get<DmProduct>()!;
        var clips = food.productAni!.Get<ClipPlayer>()!;
        food.Init();
        food.OnStartWork();
        Assert.That(clips.Current, Is.EqualTo("work"));
        // The flag alone changes no clip; the next OnStartWork reads it. Food without a turned
        // clip plays work again.
        food.HaveChangeSide = true;
        food.OnStartWork();
        Assert.That(clips.Current, Is.EqualTo(turned));
        food.OnCompletion(true);
        Assert.That(clips.Current, Is.EqualTo("done"));
    }

    /// <summary>
    /// Work and done carry both levels, food first, as in work2_3; idle carries the food level
    /// alone.
    /// </summary>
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
