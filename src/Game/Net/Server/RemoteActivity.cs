namespace Tobrellan.Game;

/// <summary>An event of the server that a feature wants to hear of.</summary>
public class EventNameAndQueryId(string eventName, int queryId)
{
    public string EventName = eventName;
    public int QueryId = queryId;

    public EventNameAndQueryId() : this("", 0) { }
}

/// <summary>A feature whose dates come from the server's list of in-game events.</summary>
public interface RemoteActivity
{
    List<EventNameAndQueryId> GetRequestInformations();
}
