namespace Tobrellan.Game.ConfigureTable;

/// <summary>How a line is spoken.</summary>
public sealed class Dialogue
{
    public int bubblePos { get; set; }   // style of the bubble, from 1
    public int npcPos { get; set; }   // which figure speaks, 0: the usual one
    public string? assetPath { get; set; }   // ending in "UI": asks for the player's name
    public List<int>? pos { get; set; }
}
