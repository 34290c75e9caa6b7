/*
 * Wraps the engine's service lookup so that requests to matching addresses are listed before the
 * service answers them.
 */
using Tobrellan.Engine;

namespace Tobrellan.Tests.Services;

/// <summary>Notes what the game sends to some address while it lives.</summary>
sealed class Traffic : IDisposable
{
    readonly Func<string, Func<WebRequest, WebAnswer?>?> find = Web.FindService!;

    public Traffic(string addressPart) => Web.FindService = address =>
    {
        if (find(address) is not { } service || !address.Contains(addressPart))
            return find(address);
        return request =>
        {
            Sent.Add(request);
            return service(request);
        };
    };

    public List<WebRequest> Sent { get; } = [];

    /// <summary>
    /// Puts back the lookup found at construction, so overlapping instances must be disposed newest
    /// first.
    /// </summary>
    public void Dispose() => Web.FindService = find;
}
