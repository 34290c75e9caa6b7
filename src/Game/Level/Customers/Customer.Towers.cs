using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

// The afternoon tea is ordered in tiers.
public partial class Customer
{
    const int teaShop = 7;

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
        for (var group = 3; group >= 1; group--)
        {
            var foods = products.FindAll(product => ingredients.GetDishGroup(ingredients.MakeIngredientTableID(teaShop, product.IngredientGameID)) == group);
            if (foods.Count == 0 || tierIndex >= tower.Count)
                continue;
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
