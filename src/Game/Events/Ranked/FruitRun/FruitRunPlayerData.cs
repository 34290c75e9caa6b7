namespace Tobrellan.Game;

/// <summary>A runner of the race.</summary>
public class FruitRunPlayerData
{
    public string? id;
    public int rank;
    public int score;         // metres
    public int playerIndex;   // which fruit
    public string name = "";
    public int trackIndex;
    public string? url;
    public int framrId;
}
