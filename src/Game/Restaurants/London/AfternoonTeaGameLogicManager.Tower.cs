/*
 * Builds the cake tower and serves it. PutProductToTower checks a plate, AddTier sorts it in with
 * the tiers already there, and ShowTower records the dishes, shows the object of the right height
 * and looks up the dish they make. Since stacked, the shown object and towerDish must agree,
 * changes go through ShowTower. A tap or AutoServer leads to ServeTower, which sends off a
 * picture, empties the tower and books the sale.
 */
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

// The cake tower grows by a tier with each item, takes one of each kind, and is served as one dish.
public partial class AfternoonTeaGameLogicManager
{
    public AfternoonTeaTower Tower = null!;
    public SceneObject[] TowerObjs = [];   // with one, two and three places
    public SceneObject DefTower = null!;

    readonly List<int> stacked = [];   // dishes, the highest group first
    /// <summary>
    /// 0 when the tower is empty or its dishes make no known dish.
    /// </summary>
    int towerDish;

    public int TowerCount => stacked.Count;

    public override IReadOnlyList<int> Stacked => stacked;
    public override SceneObject Stand => Tower.Object;

    static DishInfoTable Dishes => CDManager.Data<DishInfoTable>();

    /// <summary>
    /// Nothing is stored: each pass reads TowerCount anew, so the same property gives other
    /// containers after ShowTower. Two dishes give places 0 and 1 of TowerObjs[1]; an empty tower
    /// gives none.
    /// </summary>
    IEnumerable<DmProductContainer> Tiers => Enumerable.Range(0, TowerCount).Select(tier => TowerObjs[TowerCount - 1][tier].Get<DmProductContainer>()!);

    void SetUpTower()
    {
        TowerObjs = [.. Enumerable.Range(1, 3).Select(tiers => Stand.Child($"Tower{tiers}")!)];
        DefTower = Stand.Child(nameof(DefTower))!;
    }

    public void PutProductToTower(DmTouchData tap) => PutProductToTower(tap.TOType, tap.Param);

    public void PutProductToTower(ETouchObjectType TObjType, int ID)
    {
        var from = Find(new() { TOType = TObjType, Param = ID });
        if (!Has(from) || from.Row.Kind != PlaceKind.plate || Food(from) is not { } plate || plate.IsEmpty())
            return;
        // Groups are compared, not dishes, so two different dishes of one group cannot share a
        // tower. There are only three tower objects, so the plates must not offer more than three
        // groups.
        var dish = plate.GetIngredientGroupID();
        // A plate with nothing but the plain sandwich on it is not finished, so it gets a hint.
        // With something added it no longer fits this pattern.
        if (Lying(from) is [sandwich])
            Hint(701, At(from));
        else if (stacked.Exists(other => Dishes.GetDishgroup(other) == Dishes.GetDishgroup(dish)))
            Refuse(plate);
        else
            AddTier(plate);
    }

    void Refuse(DmProductContainer plate)
    {
        PlayElasticAnimation(plate.GetIngredientGroup());
        Hint(702, Stand);
    }

    void AddTier(DmProductContainer plate)
    {
        var start = plate.Object.Position;
        // The list is built at once, so it holds the old tower's containers even after ShowTower
        // changes Tiers. If one dish is stacked and the plate's group is higher, the list is
        // plate, old tier, and they move to places 0 and 1 of the two-tier tower.
        List<DmProductContainer> items = [.. Tiers.Append(plate).OrderByDescending(item => Dishes.GetDishgroup(item.GetIngredientGroupID()))];
        ShowTower([.. items.Select(item => item.GetIngredientGroupID())]);
        foreach (var (item, tier) in items.Zip(Tiers))
        {
            // The sources are emptied as their food moves, or the smaller tower would still hold
            // its old food when it is next shown.
            AddNewProductToTower(item, tier.Object, isCleanSource: true);
            if (item == plate)
                AfternoonTeaTower.Hop(tier.GetIngredientGroup()!, start);
        }
        // This comes after the move, because the next cake needs the plate to be empty.
        if (plate.Object == MousseCakePan)
            NextCake();
        Sound("china");
        PlayElasticAnimation(TowerObjs[TowerCount - 1]);
    }

    public void AddNewProductToTower(DmProductContainer OriginContainer, SceneObject? Parent, bool isCleanSource)
    {
        if (Parent is null)
            return;
        // The foods are read before the source is emptied, since its dish number is what they are
        // found by.
        var foods = KitchenFile.FoodsOf(OriginContainer.GetIngredientGroupID());
        if (isCleanSource)
            OriginContainer.DestroyCurrentProduct(false);
        foreach (var food in foods)
            MakeAfternoonTeaProduct(Parent, food, IsUseCookDown: false);
    }

    void ShowTower(List<int> dishes)
    {
        stacked.Clear();
        stacked.AddRange(dishes);
        // At 0 dishes no index equals -1, so all heights are hidden and DefTower takes their
        // place.
        for (var index = 0; index < TowerObjs.Length; index++)
            TowerObjs[index].Shown = index == TowerCount - 1;
        DefTower.Shown = TowerCount == 0;
        // The dishes are looked up as an ordered list, which is why AddTier sorts them by group
        // first.
        towerDish = TowerCount == 0 ? 0 : Dishes.FindTrustDishFromDishList(stacked, LevelRegion, isOrder: true);
        if (TowerCount > 0 && towerDish == 0)
            Log.Error($"dont find dish in shop {LevelRegion}: {string.Join(' ', stacked)}");
    }

    void ClearTower() => EmptyTower(thrownAway: true);

    void EmptyTower(bool thrownAway)
    {
        foreach (var tier in Tiers)
        {
            if (thrownAway)
                Toss(tier.GetIngredientGroup()!);
            tier.DestroyCurrentProduct(thrownAway);
        }
        // This must follow the loop: once the count is 0, Tiers is empty and the food would stay
        // behind.
        ShowTower([]);
    }

    // Serving

    Customer? Orderer => CusManager.GetDemandCustomerBySatisfaction(towerDish, DemandType.Special_Tower);

    public void PassTower2Customer()
    {
        if (Orderer is { IsShowMenu: true } guest)
            ServeTower(guest);
        else
            PlayElasticAnimation(Stand);
    }

    /// <summary>
    /// Waits for IsShowMenuOver, where a tap needs only IsShowMenu. Without a fitting guest nothing
    /// happens, not even a shake.
    /// </summary>
    public override void AutoServer()
    {
        if (Orderer is { IsShowMenuOver: true } guest)
            ServeTower(guest);
    }

    void ServeTower(Customer guest)
    {
        // Kept aside because EmptyTower sets towerDish to 0 before the sale is booked.
        var dish = towerDish;
        // The first open demand for this dish is used. Its index is also used on Menu, so both
        // lists must run in the same order.
        var icon = guest.Menu[guest.DemandList.FindIndex(demand => demand.DemandProductID == dish && !demand.IsOK)];
        // What flies to the guest is a picture, so the real tower is free at once. It must be
        // taken before EmptyTower hides the object.
        var flying = PictureOf(TowerObjs[TowerCount - 1], "Served tower").Add<AfternoonTeaTower>();
        flying.PresentProductToCusAnim(icon);
        EmptyTower(thrownAway: false);
        offerDishNum++;
        offerDishCount++;
        BookSale(guest, dish, icon);
    }
}
