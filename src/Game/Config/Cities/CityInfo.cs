namespace Tobrellan.Game.ConfigureTable;

/// <summary>A city of the world tour.</summary>
public sealed class CityInfo
{
    public int id { get; set; }
    public int keyScore { get; set; }   // all keys of the city
    public int textId { get; set; }
    public int initialGold { get; set; }
    public List<int> cityTutorialIDs { get; set; } = [];
    public List<Region> regions { get; set; } = [];
}
