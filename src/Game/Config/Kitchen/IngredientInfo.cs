namespace Tobrellan.Game.ConfigureTable;

/// <summary>An ingredient of a restaurant. Lists by level begin with level 1.</summary>
public sealed class IngredientInfo
{
    public int id { get; set; }
    public int cityId { get; set; }
    public int region { get; set; }
    public int num { get; set; }   // within the restaurant
    public int flag { get; set; }
    public int dishGroup { get; set; }
    public int textId { get; set; }
    public string useImg { get; set; } = "";
    public string storeImg { get; set; } = "";
    public int storeImgScale { get; set; }   // hundredths, 0: 1
    public string name { get; set; } = "";
    public int minLevel { get; set; }
    public List<int> foods { get; set; } = [];
    public List<int> nextFoods { get; set; } = [];
    public List<int> gold { get; set; } = [];   // what it adds to a dish's price, by ingredient level
    public List<int> upgradeGold { get; set; } = [];   // as long as there are levels
    public List<int> upgradeDiamond { get; set; } = [];
    public List<int> upgradeTime { get; set; } = [];   // minutes
    public List<int> recomLevels { get; set; } = [];   // from which lvl on level 2, 3, ... is recommended
    public List<int> challengeUnlockLeve { get; set; } = [];   // from which lvl on level 1, 2, ... holds
}
