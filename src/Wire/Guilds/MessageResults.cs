/*
 * Holds the chat's answers: lists of messages, or the id of one just sent.
 */
namespace Tobrellan.Game.TobrellanApi;

// What the chat answers

public class GetMessagesResult
{
    public List<Message>? messages { get; set; }
}

public class GetHelpRequestResult : GetMessagesResult
{
    /// <summary>
    /// Hides the inherited list and has its own storage, so read it through this type and not
    /// through GetMessagesResult.
    /// </summary>
    public new List<Message>? messages { get; set; }
}

public class SendMessageResult
{
    public int msgId { get; set; }
}

public class SendHelpRequestResult : SendMessageResult;

public class SendSystemMessageResult
{
    public int msgId { get; set; }
}
