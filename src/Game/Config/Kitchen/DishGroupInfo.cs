namespace Tobrellan.Game.ConfigureTable;

/// <summary>Dishes of a restaurant that need the same machines.</summary>
public sealed class DishGroupInfo
{
    public int id { get; set; }
    public int region { get; set; }
    public int cityId { get; set; }
    public int weight { get; set; }   // 0: worked out from the machines
    public List<int> machines { get; set; } = [];
    public List<int> dishes { get; set; } = [];
}
