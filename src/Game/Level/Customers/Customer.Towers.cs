using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

// Dishes that are ordered in tiers, as at afternoon tea.
public partial class Customer
{
    const float longestOrder = 470, usualOrder = 306, towerGap = 10;   // canvas units

    static readonly float[] roomByTiers = [136, 180, 280, 370];   // a drink has none

    /// <summary>A tower is taller than a dish, so each icon gets the room that its tiers need.</summary>
    void MakeRoomForTowers(CustomerLayoutGroup layout)
    {
        var dishes = CDManager.Data<DishInfoTable>();
        var heights = DemandList.ConvertAll(demand => roomByTiers[dishes.GetDishSub(demand.DemandProductID)?.Count ?? 0]);
        var fits = Math.Min(1, longestOrder / heights.Sum());
        for (var place = 0; place < Math.Min(heights.Count, Menu.Count); place++)
        {
            FitIntoBubble(Menu[place], iconRoom with { Y = (heights[place] * fits) - towerGap });
            layout.Heights[Menu[place]] = heights[place] * fits / Screen.PerUnit;
        }
        Lengthen(Math.Max(forOneDish, (heights.Sum() * fits) - usualOrder));
    }

    void StackTower(SceneObject icon, int dish, int place)
    {
        if (CDManager.Data<DishInfoTable>().GetDishSub(dish) is not { Count: > 0 } layers
            || AssetsManager.LoadInstance($"Assets/Restaurants/7_AfternoonTea/Ingredients/Tower_{layers.Count}.prefab", Menu) is not { } tower)
            return;
        tower.Name = "Tower" + place;
        icon.Name = TowerProductGroupName;
        if (layers.Count == 1)
            FillTop(tower, icon);
        else
            FillTiers(tower, icon);
        tower.SetParent(icon);
        tower.LocalPosition = Vector3.Zero;

        // A lone dish is as large as its bubble allows; on a tower all foods have their own size.
        var pictures = new List<SceneSprite>();
        icon.AllBelow(pictures, true);
        foreach (var picture in pictures)
            picture.Object.LocalScale = Vector3.One;
    }

    static void FillTop(SceneObject tower, SceneObject icon)
    {
        if (tower.Child("Top") is not { } top)
            return;
        for (var child = icon.Count - 1; child >= 0; child--)
            PutOn(top, icon[child]);
    }

    static void PutOn(SceneObject tier, SceneObject food)
    {
        food.SetParent(tier);
        food.LocalPosition = tier.Child("meatcenter")?.LocalPosition ?? Vector3.Zero;
    }

    // The highest dish group lies on the first tier that the tower has.
    static void FillTiers(SceneObject tower, SceneObject icon)
    {
        var ingredients = CDManager.Data<IngredientInfoTable>();
        var products = new List<DmProduct>();
        for (var child = 0; child < icon.Count; child++)
            if (icon[child].Get<DmProduct>() is { } product)
                products.Add(product);
            else
                icon[child].Shown = false;

        var tierIndex = 0;
        var kinds = products.GroupBy(product => ingredients.GetDishGroup(ingredients.MakeIngredientTableID(PlayerRuntimeData.LevelRegion, product.IngredientGameID)));
        foreach (var foods in kinds.OrderByDescending(kind => kind.Key).Take(tower.Count))
        {
            var tier = tower[tierIndex++];
            foreach (var food in foods)
            {
                PutOn(tier, food.Object);
                if (food.Get<SceneSprite>() is { } picture)
                    picture.Order += tier.Get<SceneSprite>()?.Order ?? 0;
            }
        }
    }
}
