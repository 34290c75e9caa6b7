/*
 * Holds the bodies for reading the guild's chat, writing to it and reacting to its messages. Each
 * derives from Request, so clientVersion goes out with it.
 */
namespace Tobrellan.Game.TobrellanApi;

// What is asked of the chat

public class GetMessagesRequest : Request
{
    public string? userId { get; set; }
    public int teamId { get; set; }
    public int msgId { get; set; }
    public int limit { get; set; } = 30;
    public bool past { get; set; }
}

public class GetHelpRequestsRequest : Request
{
    public int teamId { get; set; }
    public string? userId { get; set; }
}

/// <summary>One of text and emoji; the other is null.</summary>
public class SendMessageRequest : Request
{
    public int teamId { get; set; }
    public string? userId { get; set; }
    public string? text { get; set; }
    public string? emoji { get; set; }
}

/// <summary>
/// The path is SendHelpRequest, and the last word of this name only marks the body.
/// </summary>
public class SendHelpRequestRequest : Request
{
    public int teamId { get; set; }
    public string? userId { get; set; }
}

public class InteractMessageRequest : Request
{
    public int msgId { get; set; }
    public string? userId { get; set; }
    /// <summary>
    /// With 1 already set, only a caller that takes several hearts has to change it.
    /// </summary>
    public int action { get; set; } = 1;   // hearts to take, or 1
}

public class SendSystemMessageRequest : Request
{
    public int teamId { get; set; }
    public string? userId { get; set; }
    /// <summary>
    /// The serializer writes a value declared as object by its runtime type, so numbers and texts
    /// can be mixed.
    /// </summary>
    public Dictionary<string, object>? content { get; set; }
}
