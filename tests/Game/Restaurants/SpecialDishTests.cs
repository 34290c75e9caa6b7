/*
 * Builds the picture of a dish as a guest's menu shows it and checks where its foods lie and which
 * drawings they use. Wish finds the dish by its foods, creates its menu and returns the foods by
 * number, so no guest and no cooking are needed. It reads the open kitchen, so Open has to come
 * first.
 */
using Tobrellan.Engine;
using Tobrellan.Game;

namespace Tobrellan.Tests.Game.Restaurants;

/// <summary>Foods of one dish that make room for each other, or change their looks. Heirs do as their models.</summary>
public class SpecialDishTests : RestaurantTest
{
    [TestCase(8, "6 7 8", "7 8")]
    [TestCase(707, "6 7 8", "7 8")]
    [TestCase(13, "3 4", "3 4")]
    [TestCase(752, "3 5 4 6", "3 5 4")]
    [TestCase(752, "14 8 9 10 12", "9 12 8")]
    public void FoodsMakeRoomForEachOther(int restaurant, string foods, string fromLeft)
    {
        Open(restaurant);
        var places = Wish(foods);
        // The foods have to lie strictly from left to right in the given order. Two at the same
        // spot fail too.
        Assert.That(Numbers(fromLeft).Select(food => places[food].Object.Position.X), Is.Ordered.Ascending.And.Unique);
    }

    [TestCase(706, "9 1", 1, "coffee")]
    [TestCase(706, "10 7 1", 1, "coffee-in-glass")]
    [TestCase(741, "9 6 1", 1, "coffee-in-glass")]
    [TestCase(741, "9 6 1 4 5", 4, "cold-milk-below")]
    [TestCase(740, "3 6", 6, "vanilla-cream-heart")]
    [TestCase(745, "2 7", 7, "crown-green")]
    [TestCase(52, "7 10 8", 8, "mango-on-strawberry")]
    public void FoodFollowsWhatItLiesOn(int restaurant, string foods, int food, string drawing)
    {
        Open(restaurant);
        Assert.That(Wish(foods)[food].Get<SceneSprite>()!.Sprite?.Name, Is.EqualTo(drawing));
    }

    static Dictionary<int, DmProduct> Wish(string foods)
    {
        // The tables know foods by long numbers: food 6 of region 707 becomes 3070706.
        var dish = Kitchen.ProductManager.GetProductIDByIngredients(Numbers(foods).ConvertAll(food => 3000000 + (Kitchen.File.region * 100) + food));
        Assert.That(dish, Is.Positive, "such a dish");
        List<DmProduct> products = [];
        Kitchen.ProductManager.CreateMenu(dish, new SceneObject("Bubble")).AllBelow(products);
        // Each food may occur only once in a dish, as a second one with the same number would
        // throw here.
        return products.ToDictionary(product => product.IngredientGameID);
    }

    static List<int> Numbers(string text) => [.. text.Split(' ').Select(int.Parse)];
}
