using System.Text.Json.Nodes;

namespace Tobrellan.Services;

/// <summary>One of the things that a row sends while it runs.</summary>
public sealed class Sending
{
    public Channel Channel { get; init; }
    public string Name { get; init; } = "";

    /// <summary>For keys: the moment at which the game acts on it, and at every how manyth of them.</summary>
    public string Trigger { get; init; } = "ReturnMainScene";
    public int Count { get; init; }

    /// <summary>For announcements and pushes: only the first run that the player meets.</summary>
    public bool Once { get; init; }

    /// <summary>Its texts may hold the blanks that <see cref="Payloads"/> fills in.</summary>
    public JsonObject Payload { get; init; } = [];
}
