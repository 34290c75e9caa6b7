namespace Tobrellan.Game.ConfigureTable;

/// <summary>Whatever a player can own: boosters, currencies, energy, scores.</summary>
public sealed class BoosterInfo
{
    public int id { get; set; }
    public int sameAs { get; set; }   // only a short id for another prop
    public int type { get; set; }
    public int DisplayType { get; set; }
    public int textId { get; set; }
    public int desTextId { get; set; }
    public int defaultCount { get; set; }   // given when it unlocks
    public int minLevel { get; set; }   // a level's id; 0 and 1: from the start
    public int durationTime { get; set; }   // seconds
    public Effect? effect { get; set; }
    public string storeImg { get; set; } = "";
    public string useImg { get; set; } = "";
    public int UnlockTextId { get; set; }   // shown with the free ones
    public string dynamicIcon { get; set; } = "";
}
