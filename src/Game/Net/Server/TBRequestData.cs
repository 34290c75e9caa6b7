namespace Tobrellan.Game.TobrellanApi;

public static class TBRequestData
{
    /// <summary>Lets the server know who asks.</summary>
    public static string sessionTicket = "";
}
