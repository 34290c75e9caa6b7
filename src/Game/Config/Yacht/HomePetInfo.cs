namespace Tobrellan.Game.ConfigureTable;

/// <summary>A place for pets on the yacht and the groups of items that may stand there.</summary>
public sealed class HomePetInfo
{
    public int id { get; set; }   // a place on the yacht
    public List<List<int>> pets { get; set; } = [];
}
