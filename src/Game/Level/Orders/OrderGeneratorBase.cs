namespace Tobrellan.Game.OrderGeneration;

/// <summary>Makes the orders of a level: for each customer the dishes it will ask for.</summary>
public abstract class OrderGeneratorBase
{
    public abstract List<List<int>> CreateFixedOrders();
    public abstract List<List<int>> CreateOrdersWithOrder(int targetOrderNum, int targetDishNum);
    public abstract List<List<int>> CreateOrdersWithDish(int targetOrderNum, int targetDishNum);
    public abstract List<List<int>> CreateOrdersWithMoneyAndDensity(int targetMoney, int maxMoney, float targetDensity);
    public abstract List<List<int>> CreateOrdersWithComboMoneyCpdAndDensity(int targetComboMoney, float targetCpd, float targetDensity);
    public abstract List<List<int>> CreateOrdersWithCpdAndDensity(float targetCpd, int maxMoney, float targetDensity);
}
