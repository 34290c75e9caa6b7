using Tobrellan.Game.DynamicBalancing;

namespace Tobrellan.Game.OrderGeneration;

public static class OrderGeneratorFactory
{
    /// <summary>Only the afternoon tea serves towers.</summary>
    public static OrderGeneratorBase Create(LevelController levelController) =>
        levelController.LevelInfo.region == (int)EShopType.EST_AfternoonTea
            ? new ComplexDishOrderGenerator(levelController)
            : new SimpleDishOrderGenerator(levelController);
}
