/*
 * Holds the arguments and failure counts of requests, and the shapes of the answers. The arguments
 * share the base ProtocalParam, so that MsgRecode can keep any of them and Reconnect can tell them
 * apart by type.
 */
namespace Tobrellan.Game;

// What the older event server was asked

public record ProtocalParam;
public sealed record ProtocalUpdateMyEvent(int EventID, int Count, int City, int Level) : ProtocalParam;
public sealed record ProtocalQueryMyEventRank(int EventID) : ProtocalParam;
/// <summary>
/// Has the same shape as ProtocalQueryMyEventRank but must stay a type of its own, because
/// Reconnect matches the code together with the type.
/// </summary>
public sealed record ProtocalQueryReward(int EventID) : ProtocalParam;
public sealed record ProtocalSaveData(string Data) : ProtocalParam;
public sealed record ProtocalLinkFacebookID(string FacebookID) : ProtocalParam;
public sealed record ProtocalModifyName(string Name) : ProtocalParam;

/// <summary>A request, and how often it has failed.</summary>
public sealed class MsgRecode
{
    /// <summary>
    /// CheckProtocal keeps it between 0 and 4.
    /// </summary>
    public int ErrorCount;
    /// <summary>
    /// Null for a request without arguments, and after ResetProtocalRecord.
    /// </summary>
    public ProtocalParam? Param;
}

// What it answered

public sealed record MsgHead(int OpCode);
public sealed record ErrorMsg(int Protocal, int ErrorCode);
public sealed record RegisterMsg(string GameID);
public sealed record LoginMsg(int GameID, string LastLoginDate, string LastLogoutDate, string FacebookID, string CookingLevel);
public sealed record UpdateEvent(int Count);
public sealed record UserSaveData(string Data);
public sealed record QueryPhoto(string GameID, string FacebookID, string Photo);
public sealed record FbGiftData(string FriendFacebookID, string TimeID);
