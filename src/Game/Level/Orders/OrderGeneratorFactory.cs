/*
 * Picks the generator for a level: the complex one where the dish table reports towers for its
 * region, otherwise the simple one.
 */
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.DynamicBalancing;

namespace Tobrellan.Game.OrderGeneration;

public static class OrderGeneratorFactory
{
    public static OrderGeneratorBase Create(LevelController levelController) =>
        CDManager.Data<DishInfoTable>().HasTowers(levelController.LevelInfo.region)
            ? new ComplexDishOrderGenerator(levelController)
            : new SimpleDishOrderGenerator(levelController);
}
