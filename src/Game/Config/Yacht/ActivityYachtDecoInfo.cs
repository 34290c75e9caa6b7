namespace Tobrellan.Game.ConfigureTable;

/// <summary>A skin that a festival sells.</summary>
public sealed class Typeactivity
{
    public int itemId { get; set; }
    public int quantity { get; set; }
    public string iconPath { get; set; } = "";
    public string decorationAddress { get; set; } = "";
    public int decorativeType { get; set; }
}

/// <summary>A piece of the yacht with the skins of all festivals.</summary>
public sealed class ActivityYachtDecoInfo
{
    public int id { get; set; }
    public List<Typeactivity> typeActivity { get; set; } = [];   // a skin for each festival
}
