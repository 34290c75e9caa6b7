namespace Tobrellan.Game.TobrellanApi;

/// <summary>A line of the guild's chat.</summary>
public class Message
{
    public int msgId { get; set; }
    public string? msgType { get; set; }   // holds "SYS_MSG", "USER_MSG" or "USER_HELP_REQUEST"
    public string? fromUserId { get; set; }
    public string? fromUserName { get; set; }
    public string? content { get; set; }   // JSON, its members depend on the kind
    public long sendTime { get; set; }   // seconds since 1970
    public int hasInteracted { get; set; }
    public int interact { get; set; }
}
