/*
 * Carries a plate to a guest in one of two ways. PresentProductToCusAnim starts a tween along a
 * bent path, and Arrive cleans up when it ends. PresentProduct2CustomerSimpleAnimation moves one
 * step per call, so it must be called until IsArriveTarget is set. Both destroy the plate on
 * arrival, while PresentProductAnim only flies and leaves the plate in place.
 */
namespace Tobrellan.Game;

// The way to the guest: a throw in an arc.
public partial class IngredientGroup
{
    const string air = "DmUILayer";
    const float flightSeconds = 0.3f, shrinkSeconds = 0.5f, shrunk = 0.6f;
    const float near = 0.5f;   // units

    /// <summary>Flies to a wish in the guest's bubble and takes its place there.</summary>
    public void PresentProductToCusAnim(SceneObject? target)
    {
        if (target.Live() is not { } wish)
        {
            Log.Error($"Dish group {ProductGroupID}: the wish that it flies to is gone");
            return;
        }
        RiseAboveScene();
        // Arrive runs only when the tween ends; everything below happens as the flight starts.
        Fly(wish).OnDone(() => Arrive(wish));
        if (wish.GetAbove<Customer>() is { } guest)
        {
            guest.ClearChildren(wish.Index, wish);
            guest.IsPassingProduct = true;
        }
        if (PropManager.IsUseCutDownCookTime)
            HideFlashes();
        // The first child speaks for the whole plate; if it is not food itself, the search goes on
        // below it, hidden objects too.
        if (((Object.Count > 0 ? Object[0].Get<DmProduct>() : null) ?? Object.GetBelow<DmProduct>(hidden: true)) is { } first)
            TakePlateAlong(first);
        // Shrinking outlasts the flight, 0.5 against 0.3 seconds, so the plate is destroyed before
        // it is down to 0.6.
        Object.ScaleTo(shrunk, shrinkSeconds);
    }

    void RiseAboveScene()
    {
        foreach (var picture in Pictures())
        {
            picture.Layer = air;
            picture.Order += 100;
        }
    }

    void HideFlashes()
    {
        foreach (var food in laid)
        {
            if (food.Live()?.Child("FlashPot") is { } flash)
                flash.Shown = false;
        }
    }

    /// <summary>
    /// Must come after RiseAboveScene: the copied plate gets its own lift of 100 here, and would be
    /// lifted twice if it were already a child by then.
    /// </summary>
    void TakePlateAlong(DmProduct first)
    {
        if (first is { IsNeedPlate: true, PlateObj: { } template })
        {
            var plate = template.Copy(Object);
            plate.Position = Object.Position;
            plate.ToBack();
            var parts = new List<SceneSprite>();
            plate.AllBelow(parts, hidden: true);
            foreach (var part in parts)
            {
                part.Layer = air;
                part.Order += 100;
            }
        }
        if (first is { IsNeedZhi: true, Zhi: { } paper })
            LayPaper(paper, air);
    }

    void Arrive(SceneObject wish)
    {
        IsArriveTarget = true;
        // With no wish to serve, only the plate goes: no glitter, and no food returns to the pool.
        if (wish == null)
        {
            Object.Destroy();
            return;
        }
        Glitter(wish);
        var ordered = new List<DmProduct>();
        wish.AllBelow(ordered, hidden: true);
        // These are the foods shown in the wish, not those on the plate, which go with the plate
        // at the end.
        foreach (var food in ordered)
        {
            // Pooled food is used again, so its picture gets its own order back first; a negative
            // GetOrder leaves it as it is.
            if (food.Get<SceneSprite>() is { } picture && food.GetOrder() >= 0)
                picture.Order = food.GetOrder();
            food.ResetAddGoOrder();
            PoolTools.RecycleObj(food.Object);
        }
        Object.Destroy();
    }

    /// <summary>Over a served wish, while gold counts double.</summary>
    internal static void Glitter(SceneObject wish)
    {
        if (!PropManager.IsUseDoubleGolds || AssetsManager.LoadInstance("Assets/Common/Prefab/Customers/FoodPs.prefab", wish) is not { } glitter)
            return;
        glitter.Position = wish.Position;
        var sparks = new List<Particles>();
        glitter.AllBelow(sparks, hidden: true);
        sparks.ForEach(spark => spark.Play());
    }

    public void PresentProductAnim(SceneObject target)
    {
        RiseAboveScene();
        Fly(target);
    }

    Tween Fly(SceneObject target)
    {
        var (from, to) = (Flat(Object.Position), Flat(target.Position));
        return Object.FollowPath([Bend(from, to, Rand.Int(0, 2) == 0), to], flightSeconds, resolution: 10);
    }

    /// <summary>
    /// Without depth, the bend depends only on what is seen on the screen.
    /// </summary>
    static Vector3 Flat(Vector3 place) => place with { Z = 0 };

    /// <summary>The point beside the straight way that the plate swings through.</summary>
    internal static Vector3 Bend(Vector3 from, Vector3 to, bool firstSide)
    {
        var middle = (from + to) / 2;
        var distance = middle.Length();
        if (distance < 0.01f)
            return middle;   // near the centre of the scene the bend has no direction
        // The bend is a fifth of the way long. From (0, 0) to (6, 8) the middle is (3, 4) and
        // swing 0.4, so x is 1.2 and y 1.6; the first side gives (4.6, 2.8), the other (1.4, 5.2).
        var swing = 0.2f * Vector3.Distance(from, to) / distance;
        var (x, y) = (Math.Abs(middle.X) * swing, Math.Abs(middle.Y) * swing);
        var side = firstSide ? 1 : -1;
        return middle + new Vector3(side * y, from.X < to.X ? -side * x : side * x, 0);
    }

    /// <summary>One step of a straight flight; asked every frame.</summary>
    public void PresentProduct2CustomerSimpleAnimation(SceneObject? target)
    {
        // The plate then stays where it is and IsArriveTarget stays false, so every further call
        // logs this again.
        if (target.Live() is not { } wish)
        {
            Log.Error($"Dish group {ProductGroupID}: the wish that it flies to is gone");
            return;
        }
        if (!IsPresent2ChangeLayer)
        {
            IsPresent2ChangeLayer = true;
            foreach (var picture in Pictures())
                picture.Layer = air;
        }

        var way = wish.Position - Object.Position;
        TmpDistance = new Vector2(way.X, way.Y).Length();
        if (TmpDistance > near)
        {
            // The cap of 1 keeps a long frame from overshooting: at speed 30, 0.02 seconds move
            // 0.6 units, while half a second would move 15 and stops at the wish. Arrival is
            // noticed on the next call.
            Object.Position += way * Math.Min(1, Speed * Clock.Delta / way.Length());
            return;
        }
        IsArriveTarget = true;
        if (wish.GetAbove<Customer>() is { } guest)
        {
            guest.FinishedDish(wish);
            guest.ClearChildren(wish.Index, null);
        }
        Object.Destroy();
    }

    /// <summary>A hand that points at the dish.</summary>
    public void InsHandleHand(int SortingOrder, float offset_Y)
    {
        if (AssetsManager.LoadInstance("Assets/Common/Prefab/Customers/HandToCustom.prefab", Object) is not { } hand)
            return;
        hand.LocalScale = Vector3.One;
        hand.LocalPosition = new(0, offset_Y * -0.9f, 0);
        // SortingOrder is the parameter here and hides the plate's property of that name.
        if (hand.GetBelow<SceneSprite>() is { } picture)
            (picture.Layer, picture.Order) = (air, SortingOrder);
    }
}
