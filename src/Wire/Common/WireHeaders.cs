namespace Tobrellan.Services;

/// <summary>The headers that carry the ticket.</summary>
public static class WireHeaders
{
    /// <summary>To the game's server.</summary>
    public const string AuthToken = "authToken";

    /// <summary>To the accounts' backend.</summary>
    public const string SessionTicket = "sessionTicket";
}
