namespace Tobrellan.Game.ConfigureTable;

/// <summary>A machine of a restaurant. Lists by level begin with level 1.</summary>
public sealed class MachineInfo
{
    public int id { get; set; }
    public int cityId { get; set; }
    public int region { get; set; }
    public int flag { get; set; }   // not 0: listed by region
    public bool dropAnim { get; set; }
    public bool dropUseImg { get; set; }   // the drop shows the upgrade picture
    public string useImg { get; set; } = "";
    public string storeImg { get; set; } = "";
    public int storeImgScale { get; set; }   // hundredths, 0: 1
    public int textId { get; set; }
    public string text { get; set; } = "";
    public int minLevel { get; set; }
    public List<int> overcook { get; set; } = [];   // seconds until it burns, by machine level
    public List<int> portions { get; set; } = [];   // places, by machine level; as long as there are levels
    public List<int> cookTime { get; set; } = [];   // seconds, by machine level
    public List<int> upgradeGold { get; set; } = [];
    public List<int> upgradeDiamond { get; set; } = [];
    public List<int> upgradeTime { get; set; } = [];   // minutes
    public List<int> recomLevels { get; set; } = [];   // from which lvl on level 2, 3, ... is recommended
    public string tool { get; set; } = "";   // "Hammer": an upgrade spares blows, and tip says so
    public int tip { get; set; }
    public List<int> challengeUnlockLeve { get; set; } = [];   // from which lvl on level 1, 2, ... holds
}
