using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Dev;

/// <summary>Orders and boxes that a player in a hurry takes for each other, and foods whose raw, done and burnt looks are too close.</summary>
static class Lookalikes
{
    // Shares that must look different at least
    const float ofOrder = 0.09f, ofBox = 0.15f, ofFood = 0.25f;

    const int farthest = 4;   // pixels that two pictures may lie apart
    const int nearest = 100;   // pairs worth a close look

    // A dish gets smaller in its bubble when something is added.
    static readonly float[] scales = [1, 0.97f, 0.94f, 0.9f, 0.86f];

    /// <summary>What the player has to tell from others of its kind, in all its scales.</summary>
    readonly record struct Choice(string Name, Miniature[] Pictures);

    static Kitchen Kitchen => (Kitchen)GameLogicManager.InScene!;

    public static IEnumerable<string> InKitchen() => Alike("orders", Orders(), ofOrder).Concat(Alike("boxes", Boxes(), ofBox)).Concat(Foods());

    static IEnumerable<string> Alike(string kind, IEnumerable<Choice> choices, float least) =>
        from pair in Pairs([.. choices])
        let share = Share(pair.One, pair.Other)
        where share < least
        orderby share
        select $"{kind} {pair.One.Name} and {pair.Other.Name} look alike, only {share:P0} differs";

    static IEnumerable<(Choice One, Choice Other)> Pairs(List<Choice> choices)
    {
        var pairs = from one in choices.Index()
                    from other in choices.Skip(one.Index + 1)
                    orderby one.Item.Pictures[0].Far(other.Pictures[0], 0, 0)
                    select (one.Item, other);
        return pairs.Take(nearest);
    }

    /// <summary>By their places among the kitchen's dishes.</summary>
    static IEnumerable<Choice> Orders() => DishPictures.Menu().Select((dish, index) => new Choice($"{index + 1} ({FoodsOf(dish)})",
        Array.ConvertAll(scales, scale => new Miniature(DishPictures.Bubble, canvas => DishPictures.DrawOrder(canvas, dish), scale))));

    /// <summary>What stands on the counter for the player to take from.</summary>
    static IEnumerable<Choice> Boxes() =>
        from row in Kitchen.File.Rows
        where row.Kind == PlaceKind.slot
        from spot in Kitchen.Spots(row)
        let box = Kitchen.HandleOf(spot)
        select new Choice(Kitchen.File.LookOf(row, spot.Index), [new Miniature(DishPictures.Paper, canvas => DishPictures.DrawPlace(canvas, box))]);

    static string FoodsOf(int dish) => string.Join(", ", CDManager.Data<DishInfoTable>().GetComponentIngredient(dish).Select(food => Kitchen.File.LookOf(food % 100)));

    /// <summary>How much looks different where one of them is moved and made smaller until both cover each other as well as they can.</summary>
    static float Share(Choice one, Choice other)
    {
        var fits = one.Pictures.Select(small => Fitted(small, other.Pictures[0])).Concat(other.Pictures.Select(small => Fitted(small, one.Pictures[0])));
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
