using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

/// <summary>The first restaurants: a tap tells what kind of thing was tapped, and which.</summary>
public abstract class OldKitchen : Kitchen
{
    // A drink machine answers whatever number it is told.
    protected override Spot Find(in DmTouchData tap) =>
        base.Find(tap) is { IsNone: false } spot ? spot : base.Find(tap with { Param = 1 }) is { Row.Kind: PlaceKind.cup } cup ? cup : Spot.None;

    /// <summary>Does what the file says for a tap on a thing of this kind.</summary>
    protected bool Do(ETouchObjectType type, int number, bool twice = false) =>
        Do(new DmTouchData { TOType = type, Param = number, TType = twice ? ETouchCType.ETCDouble : ETouchCType.ETCSingle });

    /// <summary>Adds raw food to a recipe that is cooked as a whole.</summary>
    protected void LayFresh(int food, Spot to)
    {
        MakeRestaurantFreshProduct(At(to), food);
        Jump(Food(to)!.IngredientGroup!);
        Arrange(Food(to)!);
    }

    /// <summary>Whether the raw food on a place makes a dish. The tables also have rows for what is half made.</summary>
    protected bool IsWholeRecipe(DmProductContainer place) => File.Dishes.Exists(dish => dish.Row.row && KitchenFile.Same(dish.Foods, place.FreshIngredientList));

    /// <summary>A dish that was laid whole lies before the plates behind it, as one that is built by taps.</summary>
    protected static void Arrange(DmProductContainer place)
    {
        var foods = new List<DmProduct>();
        place.GetIngredientGroup()?.AllBelow(foods, hidden: true);
        foreach (var food in foods)
            food.Get<SceneSprite>()?.Order = (place.Get<SceneSprite>()!.Order * 10) + (food.order % 10);
    }
}
