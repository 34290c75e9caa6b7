using Tobrellan.Engine;

namespace Tobrellan.Game.TobrellanApi;

/// <summary>What every call to the game's server tells.</summary>
public class Request
{
    public string? clientVersion { get; set; } = Platform.AppVersion;
}
