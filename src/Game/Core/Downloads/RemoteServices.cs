namespace Tobrellan.Game;

/// <summary>Where a file of the content server lies, and where else.</summary>
public class RemoteServices(string defaultHostServer, string fallbackHostServer)
{
    readonly string _defaultHostServer = defaultHostServer;
    readonly string _fallbackHostServer = fallbackHostServer;

    public string GetRemoteMainURL(string fileName) => $"{_defaultHostServer}/{fileName}";

    public string GetRemoteFallbackURL(string fileName) => $"{_fallbackHostServer}/{fileName}";
}
