using System.Text.Json;

namespace Tobrellan.Services;

/// <summary>The names of the backend's scripts, of their arguments, and of the groups that they fill.</summary>
public static class BackendScripts
{
    public const string UpdatePlayerLevels = "UpdatePlayerLevels";
    public const string UpdatePlayerStars = "UpdatePlayerStars";
    public const string SendHeart = "SendHeart";
    public const string SendRequest = "SendRequest";
    public const string AcceptHeart = "AcceptHeart";
    public const string AcceptRequest = "AcceptRequest";

    public const string Recipients = "recipientIds";
    public const string Senders = "senderIds";

    // Behind the id of their owner
    public const string HeartsGroup = "_Incoming_Hearts";
    public const string RequestsGroup = "_Incoming_Requests";

    public const string NoSuchGroup = "InvalidSharedGroupId";
}

public sealed record BackendScriptRequest(string FunctionName, JsonElement FunctionParameter);

/// <summary>The error is null when the script has done its work.</summary>
public sealed record BackendScriptResult(string? Error);

public sealed record BackendGroup(Dictionary<string, string> Data);
