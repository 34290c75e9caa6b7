/*
 * Checks how ingredients become a dish, how a plate keeps them and how a served dish flies to the
 * guest's wish. Plates are built and filled with the helpers of CookingTest. The flight tests
 * start the animation, advance the frames and then look at the dish's position.
 */
using Tobrellan.Engine;
using Tobrellan.Game;

namespace Tobrellan.Tests.Game.Cooking;

public class DishTests : CookingTest
{
    /// <summary>
    /// Steak alone is a dish, but corn alone is not. An ingredient that fits no dish turns the
    /// whole set into 0.
    /// </summary>
    [TestCase(new[] { 3000201 }, 6010202)]
    [TestCase(new[] { 3000202, 3000201 }, 6010203)]
    [TestCase(new[] { 3000201, 3000202 }, 6010203)]
    [TestCase(new[] { 3000202 }, 0)]
    [TestCase(new[] { 3000201, 3000202, 3000208 }, 0)]
    public void IngredientsMakeADishInAnyOrder(int[] foods, int dish) =>
        Assert.That(Menu.GetProductIDByIngredients([.. foods]), Is.EqualTo(dish));

    [Test]
    public void APlateHoldsEachIngredientOnce()
    {
        var plate = Place(Plates, isPlate: true);
        Lay(plate, Steak);
        Lay(plate, Corn);
        // The log line is announced before the second corn is added. The group refuses the
        // duplicate, so neither its food list nor its dish id changes.
        ExpectLog("Have Same Key: 3000202");
        plate.IngredientGroup!.AddIngredient2GroupDic(Menu.MakeProduct(3000202, plate.GetIngredientGroup()!, false, false)!);
        Assert.That(plate.GetIngredientFoodList(), Is.EqualTo(new[] { 3000201, 3000202 }));
        Assert.That(plate.GetIngredientGroupID(), Is.EqualTo(6010203));
    }

    [Test]
    public void ACopiedPlateKnowsItsOwnFood()
    {
        var plate = Place(Plates, isPlate: true);
        Lay(plate, Steak);
        Lay(plate, Corn);
        var copy = plate.GetIngredientGroup()!.Copy().Get<IngredientGroup>()!;
        Assert.That(copy.IngredientGroupDic.Keys, Is.EqualTo([3000201, 3000202]));
        // The copied group must point to the food beneath itself; pointing to the first plate's
        // food would tie the two plates together.
        Assert.That(copy.GetIIngredientByKey(3000201)!.Object.Parent, Is.SameAs(copy.Object));
    }

    [Test]
    public void AServedDishFliesToTheWish([Values(1, 2, 3, 4)] int seed, [Values(-9f, 0f, 9f)] float x)
    {
        Rand.Seed(seed);
        var plate = Place(Plates, isPlate: true);
        Lay(plate, Steak);
        var wish = new SceneObject("wish", new SceneObject("Menu")) { Position = new(x, 4, 0) };
        var dish = plate.IngredientGroup!;
        dish.ChangeIsCanPresent(true);
        dish.PresentProductToCusAnim(wish);
        // The plate is cleared during the flight. A dish marked as presentable survives this,
        // which is why ChangeIsCanPresent comes first.
        plate.DestroyCurrentProduct(false);
        Seconds(0.29);
        Assert.That((dish.Object.Position - wish.Position).Length(), Is.LessThan(1.2));
        Seconds(0.1);
        // The variable is never reassigned, so this relies on the component's own == treating a
        // destroyed object as null.
        Assert.That(dish == null, "it has arrived and is gone");
    }

    [Test]
    public void AFlightThroughTheMiddleOfTheSceneIsStraight()
    {
        var plate = Place(Plates, isPlate: true);
        plate.Object.Position = new(-3, -4, 0);
        Lay(plate, Steak);
        var dish = plate.IngredientGroup!;
        dish.PresentProductToCusAnim(new SceneObject("wish", new SceneObject("Menu")) { Position = new(3, 4, 0) });
        Seconds(0.15);
        Assert.That(dish.Object.Position.X * 4, Is.EqualTo(dish.Object.Position.Y * 3).Within(0.01));
    }
}
