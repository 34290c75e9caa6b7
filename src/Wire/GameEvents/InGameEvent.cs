using System.Text.Json;

namespace Tobrellan.Game.TobrellanApi;

/// <summary>An event that the server has scheduled.</summary>
public class InGameEvent
{
    public string? EventName { get; set; }
    public int EventId { get; set; }
    public string? StartTime { get; set; }
    public string? EndTime { get; set; }
    public int Status { get; set; }
    public JsonElement? Config { get; set; }

    /// <summary>The event's own settings. Throws a <see cref="JsonException"/> when there are none, or others.</summary>
    public T ConvertConfig<T>() where T : class =>
        Config?.Deserialize<T>(WireJson.Options) ?? throw new JsonException($"The event \"{EventName}\" has no settings");
}
