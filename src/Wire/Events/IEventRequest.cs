namespace Tobrellan.Game.TobrellanApi;

/// <summary>A request about one of the ranked events.</summary>
public interface IEventRequest
{
    string? eventName { get; set; }
}
