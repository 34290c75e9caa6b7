/*
 * Turns the server's messages into typed chat rows, or into null where nothing can be shown.
 * HandleChatConvertAttribute leads: the message's type and markers in its content give a kind, the
 * kind picks the class that the JSON is read into, and the sender, time and other outer fields are
 * then copied on. Last, IsRejected drops seasons and maps that this game cannot show. A new kind
 * of notice needs an entry in notices as well as an arm in Read, or its messages vanish without a
 * row.
 */
using System.Text.Json;
using Tobrellan.Game.TobrellanApi;
using static Tobrellan.Game.GuildSystem.GuildChatAttributeContentType;

namespace Tobrellan.Game.GuildSystem;

// What becomes of the server's messages: a row of the chat, or nothing
public partial class GuildHandle
{
    /// <summary>
    /// Marker is searched for inside the content. Own is the kind if the player sent the message,
    /// Other if not; both are the same where the row does not differ.
    /// </summary>
    readonly record struct Notice(string Marker, GuildChatAttributeContentType Own, GuildChatAttributeContentType Other);

    // The first that the content holds decides.
    static readonly Notice[] notices =
    [
        new(Chat_System_Message_Join_Key, System_Message_Join, System_Message_Join),
        new(Chat_System_Message_Leave_Key, System_Message_Leave, System_Message_Leave),
        new(Chat_System_Message_Tournament_Key, System_Message_Tournament, System_Message_Tournament),
        new(Chat_System_Message_Map_Complete_Key, System_Message_MapComplete, System_Message_MapComplete),
        new(Chat_System_Message_Duvede_Deviv_Complete_Key, System_Message_DuvedeDevivComplete, System_Message_DuvedeDevivComplete),
        new(Chat_System_Message_Puzzle_AllClear_Key, System_Message_Puzzle_AllClear, System_Message_Puzzle_AllClear),
        new(Chat_System_Message_Map_Purchase_Key, System_Message_MapPurchase_Player, System_Message_MapPurchase_Other),
        new(Chat_System_Message_Season_Key, System_Message_Season_Player, System_Message_Season_Other),
        new(Chat_System_Message_Jackpot_Key, System_Message_Jackpot_Player, System_Message_Jackpot_Other),
        new(Chat_System_Message_GuildGift_Key, System_Message_GuildGift_Player, System_Message_GuildGift_Other),
    ];

    /// <summary>
    /// Compared as whole names; these maps carry no festival number to check.
    /// </summary>
    static readonly string[] oldMaps = [Chat_System_Message_Map_Valentine_Key, Chat_System_Message_Map_Wildwest_Key, Chat_System_Message_Map_Easter_Key, Chat_System_Message_Map_CandyLand_Key];

    public List<GuildChatAttributeBase>? HandleChatConvert(List<Message>? messages) => Convert(messages, HandleChatConvertAttribute);

    /// <summary>
    /// Null means that no row is made: for a missing message, an unknown kind, empty or unreadable
    /// content, or a rejected row.
    /// </summary>
    public GuildChatAttributeBase? HandleChatConvertAttribute(Message? message)
    {
        var kind = HandleChatConvertType(message, out var type);
        // The kind is tested first, so a message that is null or of no known kind never reaches
        // the parser.
        if (kind == None || message?.content is not ({ Length: > 0 } and not "null") || Read(kind, message.content) is not { } row)
            return null;
        // The outer message has the last word: these values replace whatever the content's JSON
        // may have set in the same fields.
        row.MID = message.msgId;
        row.FromUID = message.fromUserId;
        row.FromName = Decent(message.fromUserName);
        row.Content = message.content;
        row.SendTimestamp = message.sendTime;
        row.Type = message.msgType;
        // Any number but 0 counts as interacted; for notices with a gift this is what hides the
        // claim.
        row.Interacted = message.hasInteracted != 0;
        row.MessageType = type;
        row.ContentType = kind;
        if (row is GuildChatAttributeUserMessageText written)
            written.text = Decent(written.text);
        // Has to come last, because the rules go by the ContentType set above.
        return IsRejected(row) ? null : row;
    }

    /// <summary>
    /// Looks for the enum's names inside msgType, so longer names that contain one fit too. A null
    /// message counts as an empty name and ends as None, which is why the branches below may take
    /// message as not null.
    /// </summary>
    public GuildChatAttributeContentType HandleChatConvertType(Message? message, out GuildChatAttributeMessageType type)
    {
        var name = message?.msgType ?? "";
        type = name.Contains(nameof(GuildChatAttributeMessageType.SYS_MSG)) ? GuildChatAttributeMessageType.SYS_MSG
            : name.Contains(nameof(GuildChatAttributeMessageType.USER_MSG)) ? GuildChatAttributeMessageType.USER_MSG
            : name.Contains(nameof(GuildChatAttributeMessageType.USER_HELP_REQUEST)) ? GuildChatAttributeMessageType.USER_HELP_REQUEST
            : GuildChatAttributeMessageType.None;
        return type switch
        {
            GuildChatAttributeMessageType.SYS_MSG => HandleChatConvertType_SystemMessageType(message!),
            GuildChatAttributeMessageType.USER_MSG => HandleChatConvertType_UserMessageType(message!),
            GuildChatAttributeMessageType.USER_HELP_REQUEST => HandleChatConvertType_UserHelpRequestType(message!),
            _ => None,
        };
    }

    public GuildChatAttributeContentType HandleChatConvertType_SystemMessageType(Message message)
    {
        // Without a match, or with null content, Find returns an empty Notice, whose two kinds are
        // both the enum's zero value.
        var notice = Array.Find(notices, one => message.content?.Contains(one.Marker) == true);
        return IsOwn(message) ? notice.Own : notice.Other;
    }

    /// <summary>
    /// Text is tested before emoji, so content holding both markers becomes a text row.
    /// </summary>
    public GuildChatAttributeContentType HandleChatConvertType_UserMessageType(Message message) =>
        message.content?.Contains(Chat_User_Message_Text_Key) == true ? IsOwn(message) ? User_Message_Text_Player : User_Message_Text_Other
        : message.content?.Contains(Chat_User_Message_Emoji_Key) == true ? IsOwn(message) ? User_Message_Emoji_Player : User_Message_Emoji_Other
        : None;

    /// <summary>
    /// The content is not looked at; the message type alone settles it.
    /// </summary>
    public GuildChatAttributeContentType HandleChatConvertType_UserHelpRequestType(Message message) => IsOwn(message) ? User_Help_Request_Self : User_Help_Request_Other;

    // What the player's game cannot show yet, or no longer

    public bool HandleChatRejectAttributeSystemMessageSeason(GuildChatAttributeBase? row, bool rejectOther) => row switch
    {
        null => true,
        GuildChatAttributeSystemMessageSeason season => season.seasonId != BattlePassActivity.Instance.localEventId,
        _ => rejectOther,
    };

    /// <summary>
    /// True drops the row. The argument rejectOther is the answer for rows of any other class;
    /// IsRejected passes true, so a row whose class does not fit its kind is dropped as well.
    /// </summary>
    public bool HandleChatRejectAttributeSystemMessageMap(GuildChatAttributeBase? row, bool rejectOther) => row switch
    {
        null => true,
        GuildChatAttributeSystemMessageMapComplete done => IsUnknownMap(done.map),
        GuildChatAttributeSystemMessageMapPurchase bought => IsUnknownMap(bought.map),
        _ => rejectOther,
    };

    public bool HandleChatRejectAttributeSystemMessageDuvedeDeviv(GuildChatAttributeBase? row, bool rejectOther) => row is null;

    /// <summary>
    /// Kinds without an arm here are kept.
    /// </summary>
    bool IsRejected(GuildChatAttributeBase row) => row.ContentType switch
    {
        System_Message_Season_Player or System_Message_Season_Other => HandleChatRejectAttributeSystemMessageSeason(row, true),
        System_Message_MapComplete or System_Message_MapPurchase_Player or System_Message_MapPurchase_Other => HandleChatRejectAttributeSystemMessageMap(row, true),
        _ => false,
    };

    /// <summary>
    /// True for maps this game cannot show: names without an activity marker, and festivals later
    /// than the current one.
    /// </summary>
    static bool IsUnknownMap(string? map)
    {
        if (oldMaps.Contains(map))
            return false;
        if (map is null || !map.Contains(Chat_System_Message_Map_Activity_Complete_Key) && !map.Contains(Chat_System_Message_Map_ActivityVip_Purchase_Key))
            return true;
        // The festival's number is the last piece but one between underscores. A name ending in
        // "_12_3" gives 12: it is unknown while the current festival is 11 and known from 12 on. A
        // name with no underscore, or with no number there, is unknown.
        return map.Split('_') is not [.., var festival, _] || !int.TryParse(festival, out var id) || FestivalActivityData.Instance.GetFestivalID() < id;
    }

    static bool IsOwn(Message message) => message.fromUserId == OwnId;

    // Others may have written it.
    static string? Decent(string? text) => string.IsNullOrEmpty(text) ? text : BadWordFilter.Replace(text);

    /// <summary>
    /// Own and Other kinds share a class; the difference lives on only in ContentType.
    /// </summary>
    static GuildChatAttributeBase? Read(GuildChatAttributeContentType kind, string content) => kind switch
    {
        User_Message_Text_Player or User_Message_Text_Other => Read<GuildChatAttributeUserMessageText>(content),
        User_Message_Emoji_Player or User_Message_Emoji_Other => Read<GuildChatAttributeUserMessageEmoji>(content),
        User_Help_Request_Self or User_Help_Request_Other => Read<GuildChatAttributeUserHelpRequest>(content),
        System_Message_Join => Read<GuildChatAttributeSystemMessageJoin>(content),
        System_Message_Leave => Read<GuildChatAttributeSystemMessageLeave>(content),
        System_Message_Jackpot_Player or System_Message_Jackpot_Other => Read<GuildChatAttributeSystemMessageJackpot>(content),
        System_Message_Season_Player or System_Message_Season_Other => Read<GuildChatAttributeSystemMessageSeason>(content),
        System_Message_Tournament => Read<GuildChatAttributeSystemMessageTournament>(content),
        System_Message_MapComplete => Read<GuildChatAttributeSystemMessageMapComplete>(content),
        System_Message_DuvedeDevivComplete => Read<GuildChatAttributeSystemMessageDuvedeDeviv>(content),
        System_Message_MapPurchase_Player or System_Message_MapPurchase_Other => Read<GuildChatAttributeSystemMessageMapPurchase>(content),
        System_Message_GuildGift_Player or System_Message_GuildGift_Other => Read<GuildChatAttributeSystemMessageGuildGift>(content),
        System_Message_Puzzle_AllClear => Read<GuildChatAttributeSystemMessagePuzzleActivity>(content),
        _ => null,
    };

    /// <summary>
    /// Broken JSON is logged and becomes null, so one bad message costs its own row and the others
    /// still load.
    /// </summary>
    static T? Read<T>(string content) where T : GuildChatAttributeBase
    {
        try
        {
            return JsonSerializer.Deserialize<T>(content, WireJson.Options);
        }
        catch (JsonException error)
        {
            Log.Info($"A message of the guild's chat is unreadable and left out: {error.Message}");
            return null;
        }
    }
}
