namespace Tobrellan.Game.ConfigureTable;

/// <summary>An avatar.</summary>
public sealed class HeadImageInfo
{
    public int id { get; set; }
    public int unlock { get; set; }
    public int itemID { get; set; }   // -1: everybody has it
    public string route { get; set; } = "";   // the picture's name among the players' photos
    public string dAvatar { get; set; } = "";   // name of the moving one
    public int SellEndTime { get; set; }   // year and month, 202305
    public List<int> OutputType { get; set; } = [];   // events that give it, each an OutputType
    public List<string> OutputTypeParam { get; set; } = [];   // of the same place in the list above
    public List<int> Access { get; set; } = [];   // texts that tell how to get it
}
