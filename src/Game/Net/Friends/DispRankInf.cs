namespace Tobrellan.Game;

/// <summary>A line of a ranking.</summary>
public class DispRankInf
{
    public int GameID;
    public string Name = "";
    public int Count;
    public int CookingLevel;
    public string FacebookID = "";
}
