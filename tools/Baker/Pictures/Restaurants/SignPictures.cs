using System.Numerics;

namespace Tobrellan.Baker;

/// <summary>The dish on a restaurant's sign: its own drawing "sign", else the fullest dish of its first line of food.</summary>
sealed class SignPictures(Restaurant restaurant, Easel easel)
{
    public const string Folder = "art/map/signs";

    const int MostFoods = 4;
    const int Level = 1;
    const float Side = 112;

    public IEnumerable<Recipe> Recipes()
    {
        if (restaurant.City == 0 || (easel.Paint("sign", Level) ?? Dish()) is not { Length: > 0 } layers)
            yield break;
        yield return new Recipe
        {
            File = Path.Combine(restaurant.Folders[0], "kitchen.xml"),
            Line = 1,
            Folder = Folder,
            Name = $"{restaurant.Region}",
            Layers = [.. easel.Fitted(layers, default, new Vector2(Side))],
            Size = new Vector2(Side),
            Scale = 1.5f,
        };
    }

    /// <summary>A poster is a house with a stock picture on its sign. Where the kitchen is built, its own dish takes that place.</summary>
    public static void Hang(SortedDictionary<string, Dictionary<string, Recipe>> folders)
    {
        foreach (var (region, sign) in folders.GetValueOrDefault(Folder) ?? [])
        {
            var name = $"poster-{region}";
            if (folders.Values.FirstOrDefault(folder => folder.GetValueOrDefault(name)?.Folder.StartsWith("art/map/", StringComparison.Ordinal) == true) is { } city
                && city[name].Layers is [var house, var stock])
                city[name] = city[name] with { Layers = [house, .. Easel.Moved(sign.Layers, stock.At, stock.Fit.X / Side)] };
        }
    }

    Layer[] Dish()
    {
        var (file, looks) = (restaurant.File, restaurant.Looks);
        var dishes = file.Dishes.Where(dish => dish.Row.row && dish.Foods.Count is > 0 and <= MostFoods).Select(dish => dish.Foods);
        var best = dishes.OrderBy(foods => looks.IsDrink(file.LookOf(foods[0]))).ThenBy(foods => foods.Min()).ThenByDescending(foods => foods.Count).FirstOrDefault() ?? [];
        var onPlate = best.Select(file.LookOf).OrderBy(looks.Order).ToList();
        var fronts = onPlate.Where(look => easel.Suits(look + "-front", look)).Select(look => look + "-front");
        return [.. onPlate.Concat(fronts).SelectMany(look => easel.Paint(look, Level) ?? [])];
    }
}
