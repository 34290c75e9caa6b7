using System.Text.Json;

namespace Tobrellan.Baker.Tables;

/// <summary>The gold with which a player comes to each restaurant. Every city has its own, so its first restaurant begins with none.</summary>
sealed class Purses(string content)
{
    readonly Dictionary<int, int> left = [];   // by the restaurant that a player leaves

    public int At(RestaurantFile source) => source.Levels.First == 1 ? 0 : LeftBy(source.Restaurant - 1);

    public void Leave(RestaurantFile source, int gold) => left[source.Restaurant] = gold;

    int LeftBy(int restaurant)
    {
        if (!left.ContainsKey(restaurant) && RestaurantFolders.FileOf(content, restaurant, RestaurantFolders.Numbers) is { } path)
            try
            {
                new RestaurantReader(new(path), content, this).Read();
            }
            catch (JsonException)
            {
                // It is told where that restaurant itself is made.
            }
        return left.GetValueOrDefault(restaurant);
    }
}
