namespace Tobrellan.Game.ConfigureTable;

/// <summary>A dish on the menu of a restaurant.</summary>
public sealed class DishInfo
{
    public int id { get; set; }
    public int cityID { get; set; }
    public int region { get; set; }
    public int num { get; set; }   // within the restaurant
    public int flag { get; set; }   // not 0: also ordered in challenge and stock levels
    public string name { get; set; } = "";
    public string storeimg { get; set; } = "";
    public string useimg { get; set; } = "";
    public double cmplx { get; set; }
    public int minLevel { get; set; }   // a level's lvl
    public List<int>? tipRange { get; set; }
    public int dishGroup { get; set; }   // 31: drinks
    public List<int>? dishes { get; set; }   // of a set that is served as one, in serving order
    public List<int> foods { get; set; } = [];   // ingredients in the order they are put on
    public List<int> weights { get; set; } = [];   // one for each number of different unlock levels on the menu
    public int challengeminLevel { get; set; }   // the same in challenge and stock levels
}
