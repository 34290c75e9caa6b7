using System.Text.Json.Nodes;
using Tobrellan.Engine;

namespace Tobrellan.Services;

/// <summary>The game's own server, as far as the game needs one to run: it has announcements and knows nobody.</summary>
public static class GameServer
{
    /// <summary>What it announces, as the real server sends it.</summary>
    public static List<JsonNode> Announcements = [];

    internal static WebAnswer Answer(WebRequest request) => new Uri(request.Address).AbsolutePath switch
    {
        "/gameevent/GetAnnouncements" => Success(new JsonObject { ["announcements"] = new JsonArray([.. Announcements.Select(one => one.DeepClone())]) }),
        _ => Success(new JsonObject()),
    };

    static WebAnswer Success(JsonNode data) => WebAnswer.Of(new JsonObject { ["code"] = 200, ["status"] = "ok", ["data"] = data }.ToJsonString());
}
