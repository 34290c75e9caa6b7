namespace Tobrellan.Services;

/// <summary>Asks for the remote settings. The token names the installation, for pushes.</summary>
public sealed record ConfigRequest(string? PushToken, int Keys, Dictionary<string, string>? UserProperties)
{
    public const string Path = "/fetch";
}
