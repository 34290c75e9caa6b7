/*
 * Builds food objects from templates, for the kitchen and for order bubbles. CreateProduct and
 * CookFreshFood lay a plate with LayDish and put each ingredient on it through AddFinished, while
 * CreateMenu gathers the same ingredients under a plain object and CentreInBubble fits them to the
 * bubble. Both ways meet in CreateProductObj, where IsMenu chooses between a pooled object and a
 * fresh copy. Food the kitchen does not know is logged and left out, and the rest of the dish is
 * still made.
 */
namespace Tobrellan.Game;

// Food for places, whole dishes, and their pictures in order bubbles.
public partial class DmProductManager
{
    const float wishWidth = 2.6f, wishHeight = 1.95f, largestWish = 1.8f;   // in an order bubble, before its own scale

    static readonly Vector3 front = new(0, 0, -1);
    static readonly List<SceneSprite> pictures = [];

    /// <summary>
    /// Fills one list shared by all calls. Finish with the result before calling again, also inside
    /// a loop over it.
    /// </summary>
    static List<SceneSprite> PicturesOf(SceneObject thing)
    {
        pictures.Clear();
        thing.AllBelow(pictures, hidden: true);
        return pictures;
    }

    /// <summary>One piece of food under a plate. Null when the kitchen has no such food.</summary>
    public SceneObject? MakeProduct(int id, SceneObject parent, bool useMultiIngredients, bool IsMenu) =>
        CreateProductObj(id, parent, useMultiIngredients && multiSlotDict.ContainsKey(id), IsMenu);

    /// <summary>
    /// The two tables are read differently: multiSlotDict by ingredient id, Ingredients by
    /// position. MakeProduct makes sure that the id is in multiSlotDict; whoever calls
    /// CreateProductObj directly with true must do so too.
    /// </summary>
    public SceneObject GetObjByIndex(int index, bool useMulity, int mulityKey) => useMulity ? multiSlotDict[mulityKey] : Ingredients[index];

    public SceneObject? CreateProductObj(int id, SceneObject parent, bool useMultiIngredients, bool IsMenu)
    {
        var number = Foods.GetIngredientSunID(id);
        if (!ProductNormalInfoDir.TryGetValue(number, out var info))
        {
            Log.Error("CreateProductObj() can't find the productID. " + number);
            Log.Error("CreateProductObj() can't find the ingredient. " + id);
            return null;
        }

        var template = GetObjByIndex(info.index, useMultiIngredients, id);
        SceneObject product;
        if (IsMenu)
        {
            product = PoolTools.GetObj(template);
            if (product.Get<SceneSprite>() is not null)
                product.Get<DmProduct>()!.SetOrder(info.order);
            product.SetParent(parent);
            product.LocalScale = Vector3.One;
            // A pooled object can come back with the order of its last use. Keeping the last digit
            // undoes tens that were added: 23 becomes 3.
            foreach (var picture in PicturesOf(product))
                picture.Order %= 10;
        }
        else
        {
            product = template.Copy(parent);
            product.Angles = Vector3.Zero;
            // Lifts the food by the order of its plate: a picture of order 3 on a plate of 20 gets
            // 23, and the pictures keep their order among themselves. Without a plate nothing is
            // added.
            var below = parent.Get<IngredientGroup>()?.SortingOrder ?? 0;
            foreach (var picture in PicturesOf(product))
                picture.Order += below;
        }
        product.LocalPosition = front;
        return product;
    }

    /// <summary>Lays a finished dish on a place.</summary>
    public void CreateProduct(int dish, SceneObject parent, bool isInstantialPlate)
    {
        // The dish lies on the child "meatcenter" if the place has one, otherwise a step to the
        // front. CookFreshFood falls back to the middle instead.
        var plate = LayDish(dish, parent, parent.Child("meatcenter")?.LocalPosition ?? front);
        foreach (var id in plate.IngredientIDs)
        {
            if (AddFinished(plate, id, dish) is not { } food)
                continue;
            if (isInstantialPlate && food is { IsNeedPlate: true, PlateObj: { } ware })
            {
                var laid = ware.Copy(plate.Object);
                laid.Position = plate.Object.Position;
                // The ware is copied after the food was made, so it has to be sent behind it.
                laid.ToBack();
            }
            if (food is { IsNeedZhi: true, Zhi: { } paper })
                plate.LayPaper(paper);
            // Food with a picture on its own object has just that one moved to the layer; food
            // made of parts has all its pictures moved.
            if (food.Get<SceneSprite>() is { } own)
                own.Layer = "DmProductLayer";
            else
                PicturesOf(food.Object).ForEach(picture => picture.Layer = "DmProductLayer");
        }
    }

    static IngredientGroup LayDish(int dish, SceneObject parent, Vector3 at)
    {
        // The parent has to be a place with a DmProductContainer.
        var plate = IngredientGroup.LayOn(parent.Get<DmProductContainer>()!, at);
        plate.SetProductGroupID(dish);
        // Both callers walk plate.IngredientIDs next, so the ids must be on the plate before it is
        // returned.
        plate.SetIngredientIDs(Dishes.GetIngredients(dish));
        return plate;
    }

    DmProduct? AddFinished(IngredientGroup plate, int id, int dish)
    {
        if (MakeProduct(id, plate.Object, false, false)?.Get<DmProduct>() is not { } food)
            return null;
        food.Init();
        food.SetProductSprite(dish, false);
        return food;
    }

    /// <summary>Lays the dish that raw food was cooked to.</summary>
    public void CookFreshFood(int dish, SceneObject parent)
    {
        var plate = LayDish(dish, parent, parent.Child("meatcenter")?.LocalPosition ?? Vector3.Zero);
        foreach (var id in plate.IngredientIDs)
        {
            if (AddFinished(plate, id, dish)?.Get<SceneSprite>() is { } picture)
                picture.Layer = "DmProductLayer";
        }
    }

    /// <summary>A dish as guests wish for it in their bubbles.</summary>
    public SceneObject CreateMenu(int dish, SceneObject parent)
    {
        var ids = Dishes.GetIngredients(dish);
        var foods = new Dictionary<int, DmProduct>();
        var wish = new SceneObject("IngredientGroup", parent);
        wish.Add<Box>().Size = Vector2.One;
        wish.LocalScale = Vector3.One;
        wish.LocalPosition = front;
        // This value outlasts the call. Without the reset, a dish that sets no scale would get
        // that of the dish before.
        IngredientTransChangeScale = Vector3.One;

        var useMulti = checkUseingMulityList(ids, null);
        var hasPlate = false;
        foreach (var id in ids)
        {
            if (MakeProduct(id, wish, useMulti, true)?.Get<DmProduct>() is not { } food)
            {
                Log.Error(id.ToString());
                continue;
            }
            food.Object.LocalAngles = Vector3.Zero;
            food.Init();
            food.SetProductSprite(dish, true);
            // Only the first food that could be made may set the scale, so this has to be asked
            // before the food is added to foods.
            if (foods.Count == 0 && food.CustomerSprChange != Vector3.Zero)
                IngredientTransChangeScale = food.CustomerSprChange;
            foods[id] = food;
            // One plate is enough for the whole dish, however many foods ask for one.
            if (!hasPlate && food is { IsNeedPlate: true, PlateObj: { } ware })
            {
                hasPlate = true;
                Serve(ware, wish).ToBack();
            }
            if (food is { IsNeedZhi: true, Zhi: { } paper })
                Serve(paper, wish);
        }
        PicturesOf(wish).ForEach(picture => picture.Layer = "DmUILayer");
        CommonDefine.Common.CheckSpecialProduct(foods, ids, null);
        CommonRestaurantSpecialLogicProcessing.CheckSpecialProduct(foods, ids, null);
        (GameLogicManager.InScene as Kitchen)?.Pile(wish, ids);
        // Comes after the special cases and the piling, so that it measures the dish as it will be
        // seen. The scale in the next line is put on top of the one found here.
        CentreInBubble(wish);
        wish.LocalScale = IngredientTransChangeScale;
        return wish;
    }

    // Food stands on its foot; in a bubble the middle of the whole dish counts, and tall glasses are as large as flat plates.
    static void CentreInBubble(SceneObject wish)
    {
        // Starts the wrong way round, so that the first picture sets both corners. If low is still
        // above high after the loop, no picture was seen and there is nothing to centre.
        var (low, high) = (new Vector2(float.MaxValue), new Vector2(float.MinValue));
        foreach (var picture in PicturesOf(wish))
        {
            if (!picture.Enabled || !IsShownIn(wish, picture.Object) || picture.Sprite is not { } sprite)
                continue;
            var size = sprite.Size / 100;
            // The corner as seen from the pivot: a size of 2 by 4 with the pivot at (0.5, 0) gives
            // (-1, 0). The loop then adds the positions of all parts up to the wish. Scales on the
            // way are not counted.
            var corner = -size * sprite.Pivot;
            for (var part = picture.Object; part != wish; part = part.Parent!)
                corner += new Vector2(part.LocalPosition.X, part.LocalPosition.Y);
            (low, high) = (Vector2.Min(low, corner), Vector2.Max(high, corner + size));
        }
        if (low.X > high.X)
            return;
        var (width, height) = (high.X - low.X, high.Y - low.Y);
        // The tighter side decides. A dish of 1.3 by 3.9 could grow 2 times in width but only 0.5
        // in height, so it gets 0.5. One of 1 by 1 would get 1.95 and is held at 1.8.
        var scale = Math.Min(largestWish, Math.Min(wishWidth / width, wishHeight / height));
        var middle = (low + high) / 2;
        for (var i = 0; i < wish.Count; i++)
        {
            // Only direct children are moved, as deeper parts follow them. With the middle at
            // height 1 and a scale of 0.5, a child at height 2 lands at 0.5. Z stays, so what lies
            // in front remains there.
            wish[i].LocalPosition = new((wish[i].LocalPosition.X - middle.X) * scale, (wish[i].LocalPosition.Y - middle.Y) * scale, wish[i].LocalPosition.Z);
            wish[i].LocalScale *= scale;
        }
    }

    /// <summary>
    /// Hidden if anything between the part and the wish is hidden; whether the wish itself is shown
    /// does not matter. The part must lie below the wish, or the climb runs out of parents.
    /// </summary>
    internal static bool IsShownIn(SceneObject wish, SceneObject part) => part == wish || (part.Shown && IsShownIn(wish, part.Parent!));

    static SceneObject Serve(SceneObject template, SceneObject wish)
    {
        var made = template.Copy(wish);
        made.Position = wish.Position;
        // Ware that is a device itself is marked as part of a menu.
        if (made.Get<DmDevice>() is { } device)
            device.ISMenu = true;
        return made;
    }
}
