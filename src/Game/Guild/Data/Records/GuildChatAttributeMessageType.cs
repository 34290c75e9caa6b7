/*
 * Sorts chat rows coarsely; a row starts as None until its type is set.
 */
namespace Tobrellan.Game.GuildSystem;

public enum GuildChatAttributeMessageType
{
    None = 0,
    SYS_MSG = 1,
    USER_MSG = 2,
    USER_HELP_REQUEST = 3,
}
