namespace Tobrellan.Game.ConfigureTable;

/// <summary>A highlight with a pointing hand. Lists are x y; a size may be one number.</summary>
public sealed class CircleClick
{
    public int handtype { get; set; }   // a HandType
    public int circletype { get; set; }   // a GraphicType
    public string? assetPath { get; set; }
    public string? otherAssetPath { get; set; }
    public List<int>? pos { get; set; }
    public List<int>? scale1 { get; set; }   // tenths
    public List<int>? scale2 { get; set; }   // tenths
    public List<int>? offset1 { get; set; }   // tenths
    public List<int>? offset2 { get; set; }   // tenths
}
