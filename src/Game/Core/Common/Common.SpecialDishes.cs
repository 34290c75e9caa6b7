using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game.CommonDefine;

/// <summary>Dishes whose parts must be moved, styled or hidden for each other, on plates and in menus.</summary>
public static partial class Common
{
    /// <summary>A dish of the present restaurant. Its foods are named by their number in there.</summary>
    readonly record struct SpecialDish(Dictionary<int, DmProduct> Foods, List<int> Ids, bool OnPlate)
    {
        static int First => contIngreBase + PlayerRuntimeData.LevelRegion * 100;

        public DmProduct? this[int number] => Foods.GetValueOrDefault(First + number);

        /// <summary>The numbers without some of them, from low to high.</summary>
        public List<int> Sorted(params int[] without)
        {
            var first = First;
            return [.. Ids.Select(id => id - first).Where(number => !without.Contains(number)).Order()];
        }

        public void Put(int number, float x, float y)
        {
            if (this[number] is { } food)
                food.Object.LocalPosition = new Vector3(x, y, 0);
        }
    }

    /// <summary>Puts the parts of a dish right; without a plate it is a picture in a menu.</summary>
    public static void CheckSpecialProduct(Dictionary<int, DmProduct> IngredientGroupDic, List<int> IngredientGroupList, IngredientGroup? ingredientGroup)
    {
        if (IngredientGroupDic.Count == 1 || IngredientGroupList.Count == 0)
            return;
        var dish = new SpecialDish(IngredientGroupDic, IngredientGroupList, ingredientGroup != null);
        switch (PlayerRuntimeData.LevelRegion, CDManager.Data<IngredientInfoTable>().GetDishGroup(IngredientGroupList[0]))
        {
            case (8 or 707 or 721, _) when IngredientGroupDic.Count == 3:
                dish.Put(7, -0.2f, 0.5f);
                break;
            case (13, 1):
                SpreadThree(dish);
                break;
            case (13, 2):
                HeapUp(dish);
                break;
            case (13, 4):
                dish.Put(1, 0, 0.2f);
                break;
            case (14, 1) when IngredientGroupDic.Count >= 5 && dish.Sorted(16) is [.., var top]:
                dish.Put(top, 0, 0.735f);
                break;
            case (705, 1):
                SpinCandy(dish);
                break;
            case (706, 1):
                Layer(dish, 7);
                break;
            case (717, 1):
                Layer(dish, 6);
                break;
            case (714, 1):
                StyleCream(dish);
                break;
        }
    }

    static void SpreadThree(SpecialDish dish)
    {
        switch (dish.Sorted(6, 7))
        {
            case [var left, var right, var middle]:
                dish.Put(left, -0.6f, 0.116f);
                dish.Put(right, 0.6f, 0.116f);
                dish.Put(middle, 0, 0);
                break;
            case [var left, var right]:
                dish.Put(left, -0.5f, 0);
                dish.Put(right, 0.5f, 0);
                break;
        }
    }

    static void HeapUp(SpecialDish dish)
    {
        var all = dish.Sorted();
        switch (dish.Sorted(11, 12, 14))
        {
            case [var right, var left, var top]:
                dish.Put(right, 0.37f, -0.19f);
                if (all.Count == 5)
                    dish.Put(all[3], 0.2f, 0);
                dish.Put(left, -0.31f, 0.07f);
                dish.Put(top, 0.22f, 0.42f);
                break;
            case [_, var second]:
                dish.Put(second, 0.15f, 0.4f);
                break;
        }
    }

    // One picture stands for candy and topping together.
    static void SpinCandy(SpecialDish dish)
    {
        var numbers = dish.Ids.ConvertAll(id => id % 100);
        var (candy, topping) = (numbers.FindLast(number => number is >= 1 and <= 3), numbers.FindLast(number => number is >= 4 and <= 6));
        if (candy == 0 || topping == 0 || dish.Foods.Values.Select(food => food.Get<CandyLandCottonCandySpriteCtrl>()).FirstOrDefault(look => look is not null) is not { } both)
            return;
        if (dish[topping]?.Get<SceneSprite>() is { } covered)
            covered.Enabled = false;
        both.SetCottonCandySprite(topping, candy);
    }

    // From "first" on: what lights the flame, the high and the low layer, the flame.
    static void Layer(SpecialDish dish, int first)
    {
        var (isHigh, isLow) = (dish[first + 1] is not null, dish[first + 2] is not null);
        Dress(dish[1], isLow ? 2 : 3);
        Dress(dish[2], isHigh ? 1 : 2);
        Dress(dish[4], dish[5] is null ? 1 : 2);
        Dress(dish[5], dish[4] is null ? 1 : 2);

        if (dish.OnPlate)
        {
            if (dish[first] is not null)
                Light(dish[first + 3]?.Object.GetBelow<DmProductDBAnimHandle>(hidden: true), dish.Ids[^1] % 100 == first);
            return;
        }
        var shift = isHigh ? 0.5f : isLow ? 0.15f : 0;
        foreach (var id in dish.Ids)
        {
            if (shift != 0 && dish.Foods.GetValueOrDefault(id) is { } food)
                food.Object.LocalPosition += new Vector3(0, shift, 0);
        }
    }

    static void Light(DmProductDBAnimHandle? flame, bool on)
    {
        if (flame is null)
            return;
        flame.Object.Shown = on;
        if (on)
            flame.PlayDrangonAnimation("work", 1);
    }

    static void StyleCream(SpecialDish dish)
    {
        var numbers = dish.Ids.ConvertAll(id => id % 100);
        var at = numbers.FindIndex(number => number is >= 5 and <= 7);
        if (at < 0 || dish[numbers[at]] is not { } cream)
        {
            Log.Info($"No such cream: {(at < 0 ? 0 : dish.Ids[at])}");
            return;
        }
        if (numbers.Take(at).LastOrDefault(number => number <= 4) is >= 2 and var ground)
            Dress(cream, ground - 1);
    }

    /// <summary>Gives a food one of its styles, 1 to 3, from now on.</summary>
    static void Dress(DmProduct? food, int style)
    {
        if (food?.Get<SlotSpriteChange>() is not { } looks)
            return;
        var picture = style switch { 1 => looks.FirstStyleSprite, 2 => looks.SecondStyleSprite, _ => looks.ThirdStyleSprite };
        if (food.NormalSprites.Length > 0)
            food.NormalSprites[0] = picture;
        if (food.Get<SceneSprite>() is { } shown)
            shown.Sprite = picture;
    }
}
