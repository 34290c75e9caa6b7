namespace Tobrellan.Game.ConfigureTable;

/// <summary>A piece of the yacht that can be decorated.</summary>
public sealed class YachtDecoInfo
{
    public int id { get; set; }
    public int roomId { get; set; }
    public string name { get; set; } = "";   // of its first skin; the others add "_1", "_2", ...
    public bool initial { get; set; }   // there from the start
    public int count { get; set; }
    public List<int> diamond { get; set; } = [];   // price of each further skin, -1: there is none
    public int animType { get; set; }   // 2: moves when it is chosen
    public int showEffects { get; set; }
}
