/*
 * Holds one link to the guild's chat and passes what it pushes to the guild manager. SocketInit
 * opens the link for a player, Receive reads each text, and ChatMessageHandle picks out joins and
 * leaves before the rest goes to the chat. A link that fails is opened again after a wait, unless
 * it has been closed or replaced by then. The fields _webSocket and UID decide this: SocketClose
 * clears both, while a failure leaves them in place.
 */
using System.Text.Json;
using Tobrellan.Game.TobrellanApi;
using static Tobrellan.Game.GuildSystem.GuildChatAttributeContentType;

namespace Tobrellan.Game.GuildSystem;

/// <summary>What the chat service pushes: the cause, and the message.</summary>
public struct WebSokectMessage
{
    public string? trigger { get; set; }
    public Message? payload { get; set; }
}

/// <summary>The open link to the guild's chat. It only listens; everything that the player says goes by calls.</summary>
public partial class GuildWebSocketHandle : Component
{
    const double ReconnectSeconds = 3;

    public static GuildWebSocketHandle? Instance;

    /// <summary>
    /// A broken link stays here during the wait, so that Later can tell whether it is still the
    /// current one.
    /// </summary>
    WebLink? _webSocket;

    public static string UrlPre => $"{Settings.Text("chatServer")}/prod?userId=";

    /// <summary>Whose link it is; null when it was closed on purpose.</summary>
    public string? UID { get; private set; }

    public override void OnCreate() => Instance = this;

    public override void OnDestroy()
    {
        SocketClose();
        // A newer instance may have registered itself already, and it must not be cleared.
        if (Instance == this)
            Instance = null;
    }

    public bool SocketStatus() => _webSocket?.State == LinkState.Open;
    public bool SocketIsConnecting() => _webSocket?.State == LinkState.Connecting;

    public void SocketInit(string? uid)
    {
        // Turns away an empty id, a player without a guild, a link that is still connecting, and
        // one already open for the same id. A link open for another id passes and is closed below.
        if (string.IsNullOrEmpty(uid) || GuildManager.Instance.DataGuild.DataGuild is null || SocketIsConnecting() || SocketStatus() && uid == UID)
            return;
        _webSocket?.Close();
        UID = uid;
        var link = Web.Open(UrlPre + Uri.EscapeDataString(uid));
        _webSocket = link;
        link.Opened.Add(() => Tell("is open"));
        link.Closed.Add(() => Tell("was closed"));
        // The handler holds its own link, so a late failure of an old one is not taken for a
        // failure of the new.
        link.Failed.Add(reason => Reconnect(link, reason));
        link.Message.Add(Receive);
    }

    public void SocketClose()
    {
        // Both fields are cleared before Close, so a reconnect that is still waiting finds another
        // value than its link and gives up.
        var link = _webSocket;
        (_webSocket, UID) = (null, null);
        link?.Close();
    }

    /// <summary>For developers: as if the other side had gone.</summary>
    public void Break()
    {
        if (_webSocket is not { } link)
            return;
        // Closes the link but leaves _webSocket and UID, unlike SocketClose, so that the reconnect
        // goes through.
        link.Close();
        Reconnect(link, "a developer wished it");
    }

    public void ChatMessageHandle(GuildChatAttributeBase? value)
    {
        var isOwn = value?.FromUID == Global.FBPFmanager.GetLocalPlayFabID();
        if (value?.ContentType == System_Message_Leave)
        {
            // Another member's leave ends here and does not reach the chat. The player's own, as
            // after a removal, clears up and closes the link.
            if (!isOwn)
                return;
            GuildManager.Instance.PlayerLeaveExecute();
            SocketClose();
            return;
        }
        // Another player's join also goes on to the chat below; the player's own goes there alone.
        if (value?.ContentType == System_Message_Join && !isOwn)
            GuildManager.Instance.PlayerJoinExecute();
        GuildManager.Instance.HandleChatReceiveMessage(value);
    }

    void Reconnect(WebLink broken, string reason)
    {
        Tell($"broke: {reason}");
        if (IsActive)
            Run(Later());

        IEnumerator<Wait> Later()
        {
            yield return Wait.Seconds(ReconnectSeconds);
            // A newer link may have taken its place.
            if (_webSocket != broken)
                yield break;
            // Cleared so that SocketInit sees no old link. UID is still set, and if the new link
            // fails too, its handler starts the next wait of 3 seconds.
            _webSocket = null;
            SocketInit(UID);
        }
    }

    void Receive(string text)
    {
        Tell($"sent {text}");
        try
        {
            ChatMessageHandle(GuildManager.Instance.HandleChatConvertAttribute(JsonSerializer.Deserialize<WebSokectMessage>(text, WireJson.Options).payload));
        }
        catch (JsonException error)
        {
            Log.Info($"The guild's chat link sent what nobody can read; it is passed over: {error.Message}");
        }
    }

    static void Tell(string news)
    {
        if (GuildManager.Instance.DataMain.LogSwitch)
            Log.Info($"The guild's chat link {news}");
    }
}
