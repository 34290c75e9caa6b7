using Tobrellan.Engine;

namespace Tobrellan.Services;

/// <summary>
/// Stand-ins for the services on the net, inside the game's process. They answer only under addresses that no real
/// server can have; another address in content/settings.json leads outside.
/// </summary>
public static class LocalServices
{
    const string NowhereEnding = ".example";

    public static void Start(string contentServer, string secondContentServer, string gameServer, string countryService, string backend)
    {
        Register(contentServer, ContentServer.Answer);
        Register(secondContentServer, ContentServer.Answer);
        Register(gameServer, GameServer.Answer);
        Register(countryService, CountryService.Answer);
        Register(backend, AccountServer.Answer);
    }

    static void Register(string address, Func<WebRequest, WebAnswer?> answer)
    {
        if (new Uri(address).Host.EndsWith(NowhereEnding, StringComparison.Ordinal))
            Web.Register(address, answer);
    }
}
