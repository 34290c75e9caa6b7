using Tobrellan.Engine;

namespace Tobrellan.Services;

/// <summary>
/// Stand-ins for the services on the net, inside the game's process. They answer only under addresses that no real
/// server can have; another address in content/settings.json leads outside.
/// </summary>
public static class LocalServices
{
    const string NowhereEnding = ".example";

    // By the setting that holds the address
    static readonly Dictionary<string, Func<WebRequest, WebAnswer?>> services = new()
    {
        ["contentHost"] = ContentServer.Answer,
        ["contentFallbackHost"] = ContentServer.Answer,
        ["countryService"] = CountryService.Answer,
        ["backend"] = ServicesFolder.Locked(AccountServer.Answer),
        ["configServer"] = ServicesFolder.Locked(ConfigServer.Answer),
        ["socialServer"] = ServicesFolder.Locked(SocialServer.Answer),
        ["photoHost"] = PhotoServer.Answer,
        ["storeServer"] = StoreServer.Answer,
        ["gameServer"] = ServicesFolder.Locked(GameServer.Answer),
    };

    /// <summary>A host calls this once; it holds for all games that the process runs.</summary>
    public static void Start() => (Web.FindService, Web.FindLinkService) = (Find, FindLink);

    /// <summary>The service that a setting names, with the faults in front of it.</summary>
    public static Func<WebRequest, WebAnswer?> Behind(string setting) => request => Faults.Pass(request, services[setting]);

    static Func<WebRequest, WebAnswer?>? Find(string address)
    {
        var host = HostOf(address);
        if (!host.EndsWith(NowhereEnding, StringComparison.Ordinal))
            return null;
        // Not even the question for such a name may leave the machine.
        return services.Keys.FirstOrDefault(setting => HostOf(Settings.Text(setting)) == host) is { } known
            ? Behind(known)
            : static _ => WebAnswer.Failed("no such server");
    }

    static Func<string, LinkFeed?>? FindLink(string address) => HostOf(address).EndsWith(NowhereEnding, StringComparison.Ordinal) ? PushLink.Open : null;

    static string HostOf(string address) => address.Contains("://") && Uri.TryCreate(address, UriKind.Absolute, out var uri) ? uri.Host : address;
}
