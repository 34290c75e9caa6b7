namespace Tobrellan.Game;

/// <summary>How the player stands in an event of the older event server.</summary>
public class MyEvent
{
    public int EventID;
    public int Rank;
    public int ActType;
    public int CompletedCount;
    public int CookingLevel;
}
