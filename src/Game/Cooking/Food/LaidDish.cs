using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>Foods that lie together, on a plate or in an order. They go by their numbers in the kitchen.</summary>
public readonly record struct LaidDish(Dictionary<int, DmProduct> Foods, List<int> Ids)
{
    public DmProduct? this[int number] => Foods.GetValueOrDefault(CDManager.Data<IngredientInfoTable>().MakeIngredientTableID(PlayerRuntimeData.LevelRegion, number));

    /// <summary>Those of the numbers that lie here.</summary>
    public List<int> Of(params ReadOnlySpan<int> numbers)
    {
        var here = new List<int>();
        foreach (var number in numbers)
            if (this[number] is not null)
                here.Add(number);
        return here;
    }

    public void Put(int number, float x, float y)
    {
        if (this[number] is { } food)
            food.Object.LocalPosition = new(x, y, 0);
    }
}
