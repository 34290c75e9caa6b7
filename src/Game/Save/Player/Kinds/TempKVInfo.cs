namespace Tobrellan.Game;

/// <summary>A purchase under way: the kind of offer and its price.</summary>
public struct TempKVInfo
{
    public string? key { get; set; }
    public float value { get; set; }
}
