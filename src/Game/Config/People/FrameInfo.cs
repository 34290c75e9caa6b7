namespace Tobrellan.Game.ConfigureTable;

/// <summary>A frame around an avatar.</summary>
public sealed class FrameInfo
{
    public int Id { get; set; }
    public int FrameId { get; set; }   // a prop, -1: everybody has it
    public int Flag { get; set; }
    public int SellEndTime { get; set; }   // year and month, 202305
    public List<int> OutputType { get; set; } = [];
    public List<string> OutputTypeParam { get; set; } = [];
    public List<int> Access { get; set; } = [];
    public bool SpecialMask { get; set; }   // cuts the photo by a picture of its own
}
