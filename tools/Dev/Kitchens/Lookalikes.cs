using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Dev;

/// <summary>Orders that a player in a hurry takes for each other, and foods whose raw, done and burnt looks are too close.</summary>
static class Lookalikes
{
    // Shares that must look different at least
    const float ofOrder = 0.09f, ofFood = 0.25f;

    const int farthest = 4;   // pixels that two pictures of a dish may lie apart
    const int nearest = 100;   // pairs worth a close look

    // A dish gets smaller in its bubble when something is added.
    static readonly float[] scales = [1, 0.97f, 0.94f, 0.9f, 0.86f];

    /// <summary>An order, by its place among the kitchen's dishes, in all scales.</summary>
    internal readonly record struct Order(int Number, string Foods, Miniature[] Pictures);

    static Kitchen Kitchen => (Kitchen)GameLogicManager.InScene!;

    public static IEnumerable<string> InKitchen() => Orders().Concat(Foods());

    static IEnumerable<string> Orders() =>
        from pair in OrderPairs()
        where pair.Share < ofOrder
        orderby pair.Share
        select $"orders {pair.One.Number} and {pair.Other.Number} look alike, only {pair.Share:P0} differs: {pair.One.Foods} / {pair.Other.Foods}";

    internal static IEnumerable<(float Share, Order One, Order Other)> OrderPairs()
    {
        List<Order> orders = [.. DishPictures.Menu().Select((dish, index) => new Order(index + 1, FoodsOf(dish), PicturesOf(dish)))];
        var pairs = from one in orders
                    from other in orders
                    where one.Number < other.Number
                    orderby one.Pictures[0].Far(other.Pictures[0], 0, 0)
                    select (one, other);
        return pairs.Take(nearest).Select(pair => (Share(pair.one, pair.other), pair.one, pair.other));
    }

    static Miniature[] PicturesOf(int dish) => Array.ConvertAll(scales, scale => new Miniature(DishPictures.Bubble, canvas => DishPictures.DrawOrder(canvas, dish), scale));

    static string FoodsOf(int dish) => string.Join(", ", CDManager.Data<DishInfoTable>().GetComponentIngredient(dish).Select(food => Kitchen.File.LookOf(food % 100)));

    /// <summary>How much of a dish looks different where one of them is moved and made smaller until both cover each other as well as they can.</summary>
    static float Share(Order one, Order other)
    {
        var fits = scales.Index().SelectMany(scale => (Fit[])[Fitted(one.Pictures[scale.Index], other.Pictures[0]), Fitted(other.Pictures[scale.Index], one.Pictures[0])]);
        var best = fits.MinBy(fit => fit.Far);
        return best.Small.Differs(best.Large, full: 40, best.Right, best.Down) / Math.Max(1, Math.Min(one.Pictures[0].Drawn, other.Pictures[0].Drawn));
    }

    readonly record struct Fit(int Far, int Right, int Down, Miniature Small, Miniature Large);

    static Fit Fitted(Miniature small, Miniature large)
    {
        var roughly = Best(0, 0, farthest, step: 2);
        return Best(roughly.Right, roughly.Down, reach: 1, step: 1);

        Fit Best(int aroundX, int aroundY, int reach, int step)
        {
            var best = new Fit(int.MaxValue, 0, 0, small, large);
            for (var right = Math.Max(-farthest, aroundX - reach); right <= Math.Min(farthest, aroundX + reach); right += step)
            {
                for (var down = Math.Max(-farthest, aroundY - reach); down <= Math.Min(farthest, aroundY + reach); down += step)
                {
                    if (small.Far(large, right, down) is var far && far < best.Far)
                        best = new(far, right, down, small, large);
                }
            }
            return best;
        }
    }

    static IEnumerable<string> Foods() =>
        from food in Kitchen.File.Foods
        let look = Kitchen.File.LookOf(food.Number)
        where Kitchen.File.FireOf(food.Number) is { Kind: PlaceKind.pan } && !Kitchen.File.Looks.IsDrink(look)
        let stages = Stages(look).ToList()
        from pair in stages.Zip(stages.Skip(1))
        let share = Share(pair.First.Picture, pair.Second.Picture)
        where share is > 0 and < ofFood   // an egg in its shell does not change
        select $"on the fire, {look} looks nearly the same {pair.First.Name} and {pair.Second.Name}: only {share:P0} differs";

    static IEnumerable<(string Name, Miniature Picture)> Stages(string look)
    {
        var looks = Kitchen.File.Looks;
        foreach (var (name, sprite) in new[] { ("raw", looks.Picture(look + "-raw")), ("done", looks.Picture(look + "-grill") ?? looks.Picture(look)), ("burnt", looks.Picture(look + "-burnt")) })
        {
            if (sprite is not null)
                yield return (name, new Miniature(DishPictures.Paper, canvas => DishPictures.DrawCentred(canvas, sprite)));
        }
    }

    /// <summary>How far their colours lie apart, on the average; all of it where they differ in form.</summary>
    static float Share(Miniature one, Miniature other) => one.HasFormOf(other) ? one.Differs(other, full: 100) / Math.Max(1, Math.Min(one.Drawn, other.Drawn)) : 1;
}
