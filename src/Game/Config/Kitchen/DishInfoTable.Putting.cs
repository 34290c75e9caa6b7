namespace Tobrellan.Game.ConfigureTable;

// What may be put on what.
public sealed partial class DishInfoTable
{
    IEnumerable<DishInfo> DishesWith(int ingredient) => DishesOf(CDManager.Data<IngredientInfoTable>().GetIngredientRegion(ingredient));

    /// <summary>Whether a dish begins with it.</summary>
    public bool IsPivotalIngredient(int IngredientID)
    {
        foreach (var dish in DishesWith(IngredientID))
            if (dish.foods is [var first, ..] && first == IngredientID)
                return true;
        return false;
    }

    /// <summary>Whether it may be put right on top of the other.</summary>
    public bool IsCanOverring(int PreIngredientID, int IngredientID)
    {
        foreach (var dish in DishesWith(IngredientID))
            for (var i = 1; i < dish.foods.Count; i++)
                if (dish.foods[i] == IngredientID && dish.foods[i - 1] == PreIngredientID)
                    return true;
        return false;
    }

    /// <summary>Adds every way to put dishes together up to this ingredient.</summary>
    public void GetTransfers(int IngredientID, ref List<List<int>> FoodPaths)
    {
        foreach (var dish in DishesWith(IngredientID))
            for (var i = 0; i < dish.foods.Count; i++)
                if (dish.foods[i] == IngredientID)
                    FoodPaths.Add(dish.foods[..(i + 1)]);
    }

    public int GetDishGroupIDFromIngredientID(int IngredientID)
    {
        foreach (var dish in DishesWith(IngredientID))
            if (dish.foods.Contains(IngredientID))
                return dish.dishGroup;
        return -1;
    }

    /// <summary>The set that is made of these dishes, in this order or in any; 0: none. A single dish is itself.</summary>
    public int FindTrustDishFromDishList(List<int>? sub, int shop, bool isOrder)
    {
        if (sub is null)
            return 0;
        if (sub.Count == 1)
            return sub[0];
        foreach (var dish in DishesOf(shop))
            if (dish.dishes is { } parts && parts.Count == sub.Count && (isOrder ? parts.SequenceEqual(sub) : parts.Order().SequenceEqual(sub.Order())))
                return dish.id;
        return 0;
    }
}
