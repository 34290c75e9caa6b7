using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.OrderGeneration;

namespace Tobrellan.Game.DynamicBalancing;

/// <summary>Turns the ranges of a level's record into the numbers of this try, and keeps the orders of its customers.</summary>
public partial class LevelController
{
    public static readonly int[] MaxPlusGoal = [2, 1, 0];   // dishes or likes on top of a goal, by sub-level
    public const float WalkTime = 4;   // seconds from the door to a seat

    const float shortestSpawn = 0.5f;

    float _controlPoint;
    List<List<int>> _originOrders = [];
    List<List<int>> _orders = [];

    public bool SimpleMode { get; set; }
    public LevelInfo LevelInfo { get; set; }

    // Targets of this try
    public float TargetWaitTime { get; set; }
    public float TargetSpawn { get; set; }
    public int TargetOrderNum { get; set; }
    public int TargetDishNum { get; set; }
    public float TargetDensity { get; set; }   // dishes for each order
    public float TargetComplexity { get; set; }
    public int TargetCombo { get; set; }
    public float TargetTipsRate { get; set; }
    public float TargetComboPerDish { get; set; }

    public float WaitTime => TargetWaitTime;
    public float Spawn => TargetSpawn;
    public float Density => TargetDensity;
    public int Combo => TargetCombo;
    public float TipsRate => TargetTipsRate;
    public float ComboPerDish => TargetComboPerDish;
    public int OrderNum => _originOrders.Count;
    public int DishNum => _originOrders.Sum(order => order.Count);
    public float Complexity => OrderGeneratorUtility.CalculateComplexityForOrders(_originOrders);

    public float ControlPoint
    {
        get => SimpleMode ? 0 : _controlPoint;
        set => _controlPoint = value;
    }

    /// <summary>What is still to be handed out. Setting it starts anew.</summary>
    public List<List<int>> Orders
    {
        get => _orders;
        set
        {
            _originOrders = value;
            _orders = [.. value];
        }
    }

    public LevelController(LevelInfo levelInfo, float controlPoint, bool isSimple)
    {
        LevelInfo = levelInfo;
        _controlPoint = controlPoint;
        SimpleMode = isSimple;

        var orders = levelInfo.orders;
        TargetWaitTime = MathF.Max(CalculateWaitTimeSimpleMode(Lerp(orders.minWait, orders.maxWait, isSimple ? 1 : 1 - controlPoint)), 8);
        TargetComplexity = Clamp(CalculateComplexitySimpleMode(Lerp(orders.minCmplx, orders.maxCmplx, controlPoint)), 0, 20);
        TargetComboPerDish = Clamp(CalculateComboPerDishSimpleMode(Clamp(Lerp(orders.minCpd, orders.maxCpd, controlPoint), 2.5f, 20)), 2.5f, 20);
        TargetCombo = CalculateCombo(controlPoint);
    }

    /// <summary>The next customer's order. When all are out, one of them again; null when there are none.</summary>
    public List<int>? Generate()
    {
        if (_orders is [var next, ..])
        {
            _orders.RemoveAt(0);
            return next;
        }
        return _originOrders.Count > 0 ? _originOrders[Rand.Int(0, _originOrders.Count)] : null;
    }

    // Asking for orders

    protected OrderGeneratorBase NewGenerator() => OrderGeneratorFactory.Create(this);

    /// <summary>Takes the orders. A level must never be without: then as many are made as its record names customers.</summary>
    protected void Take(List<List<int>> orders)
    {
        if (orders.Exists(order => order.Count == 0))
            orders = orders.FindAll(order => order.Count > 0);
        if (orders.Count == 0)
        {
            var customers = Math.Max(Math.Max(LevelInfo.orders.num, LevelInfo.limits.visitors), 2);
            Log.Info($"Level {LevelInfo.id} asks for no orders; {customers} customers come");
            orders = NewGenerator().CreateOrdersWithOrder(customers, Round(MathF.Max(TargetDensity, 1) * customers)).FindAll(order => order.Count > 0);
        }
        if (orders.Count == 0)
            Log.Warn($"Level {LevelInfo.id}: restaurant {LevelInfo.region} has no dishes to order");
        Orders = orders;
    }

    protected void OrderByDishes() => Take(NewGenerator().CreateOrdersWithDish(TargetOrderNum, TargetDishNum));

    protected void OrderByCustomers() => Take(NewGenerator().CreateOrdersWithOrder(TargetOrderNum, TargetDishNum));

    protected void OrderByMoney() =>
        Take(NewGenerator().CreateOrdersWithMoneyAndDensity(LevelInfo.goals.gold - TargetCombo, LevelInfo.goals.gold, TargetDensity));

    protected void OrderByComboMoney() =>
        Take(NewGenerator().CreateOrdersWithComboMoneyCpdAndDensity(LevelInfo.goals.combo, TargetComboPerDish, TargetDensity));

    protected void CountOrders() => (TargetOrderNum, TargetDishNum) = (OrderNum, DishNum);
}
