/*
 * Gives each kind of chat row the members that its content carries beside the common ones of
 * GuildChatAttributeBase. Those are marked JsonIgnore there, so the content cannot overwrite them.
 * System.Text.Json matches names by exact case unless told otherwise, so renaming a member here
 * would leave it unfilled. Kinds with nothing to add are empty classes, and a row's type still
 * tells them apart.
 */
using System.Text.Json.Serialization;
using Tobrellan.Game.TobrellanApi;

namespace Tobrellan.Game.GuildSystem;

// The kinds of chat rows. Their members are named as in the message's content.

public class GuildChatAttributeUserMessageText : GuildChatAttributeBase
{
    public string? text { get; set; }
}

public class GuildChatAttributeUserMessageEmoji : GuildChatAttributeBase
{
    public string? emoji { get; set; }
}

/// <summary>Somebody asks for hearts.</summary>
public class GuildChatAttributeUserHelpRequest : GuildChatAttributeBase
{
    public int helpMax { get; set; }
    /// <summary>
    /// Hearts wait while this differs from the number of helpers: with 3 helpers and 2 claimed, one
    /// is left to take.
    /// </summary>
    public int helpClaimed { get; set; }
    /// <summary>
    /// May be null if the content does not name it; GuildHeartServer then hides the request, even
    /// the newest.
    /// </summary>
    public List<GuildChatAttributeUserHelpRequestHelpers>? helpers { get; set; }
}

/// <summary>
/// Being a struct, an element read from the list is a copy: changing it leaves the list as it was.
/// </summary>
public struct GuildChatAttributeUserHelpRequestHelpers
{
    public string? userId { get; set; }
}

public class GuildChatAttributeSystemMessageJoin : GuildChatAttributeBase;

public class GuildChatAttributeSystemMessageLeave : GuildChatAttributeBase;

public class GuildChatAttributeSystemMessageDuvedeDeviv : GuildChatAttributeBase;

public class GuildChatAttributeSystemMessageSeason : GuildChatAttributeBase
{
    public int seasonId { get; set; }
    public string? seasonName { get; set; }
    public Dictionary<string, int>? gifts { get; set; }
    public SeasonTicketType ticketType { get; set; }
}

public class GuildChatAttributeSystemMessagePuzzleActivity : GuildChatAttributeBase
{
    /// <summary>
    /// System.Text.Json passes over fields by default, so this one needs JsonInclude.
    /// </summary>
    [JsonInclude] public string? eventType;
}

public class GuildChatAttributeSystemMessageJackpot : GuildChatAttributeBase
{
    public int jackpot { get; set; }
    public Dictionary<string, int>? gifts { get; set; }
}

public class GuildChatAttributeSystemMessageTournament : GuildChatAttributeBase
{
    public int curLeague { get; set; }
    public int preLeague { get; set; }
}

public class GuildChatAttributeSystemMessageMapComplete : GuildChatAttributeBase
{
    public string? map { get; set; }
}

public class GuildChatAttributeSystemMessageMapPurchase : GuildChatAttributeBase
{
    public string? map { get; set; }
    public Dictionary<string, int>? gifts { get; set; }
}

public class GuildChatAttributeSystemMessageGuildGift : GuildChatAttributeBase
{
    public string? map { get; set; }
    public Dictionary<string, int>? gifts { get; set; }
}
