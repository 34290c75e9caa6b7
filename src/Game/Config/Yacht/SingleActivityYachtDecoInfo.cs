namespace Tobrellan.Game.ConfigureTable;

/// <summary>A piece of the yacht with its skin of one festival.</summary>
public sealed class SingleActivityYachtDecoInfo
{
    public int id { get; set; }
    public Typeactivity typeActivity { get; set; } = new();
}
