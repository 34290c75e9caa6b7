namespace Tobrellan.Game;

/// <summary>An event as the older event server tells it.</summary>
public class ServerEvent
{
    public int ID;
    public int ActType;
    public int Flag;
    public int Status;
    public string StartDate = "";
    public string EndDate = "";
}
