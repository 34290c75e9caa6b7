/*
 * Checks where foods are placed when certain ones share a plate. Each case sets the restaurant,
 * enters its foods in the ingredient table, puts a product for each on a plate and reads the
 * position of one after CheckSpecialProduct.
 */
using System.Numerics;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Tests.Game.Core;

public class SpecialDishTests : GameTest
{
    [SetUp]
    public void Begin() => LoadTables();

    /// <summary>
    /// An expected 9, 9 means the food was not moved, since it starts there: food 7 moves beside 1
    /// and 2, but not when 3 is added.
    /// </summary>
    [TestCase(8, "1 2 7", 7, -0.2f, 0.5f)]
    [TestCase(8, "1 2 3 7", 7, 9, 9)]
    [TestCase(8, "7", 7, 9, 9)]
    [TestCase(13, "7 2 6 1", 1, -0.5f, 0)]
    [TestCase(13, "7 2 6 1", 2, 0.5f, 0)]
    [TestCase(13, "3 1 2", 3, 0, 0)]
    public void FoodsMakeRoomForEachOther(int restaurant, string foods, int food, float x, float y)
    {
        PlayerRuntimeData.LevelInfo = new LevelInfo { region = restaurant };
        // Food 7 of restaurant 8 becomes 3000000 + 800 + 7 = 3000807.
        var ids = foods.Split(' ').Select(number => 3000000 + restaurant * 100 + int.Parse(number)).ToList();
        foreach (var id in ids)
            CDManager.Data<IngredientInfoTable>().IngredientInfos[id] = new IngredientInfo { id = id, dishGroup = 1 };
        var plate = new SceneObject("plate") { Shown = false };
        var products = ids.ToDictionary(id => id, _ => new SceneObject("food", plate) { LocalPosition = new Vector3(9, 9, 0) }.Add<DmProduct>());

        Tobrellan.Game.CommonDefine.Common.CheckSpecialProduct(products, ids, null);
        var place = products[3000000 + restaurant * 100 + food].Object.LocalPosition;
        Assert.That((place.X, place.Y), Is.EqualTo((x, y)));
    }
}
