/*
 * Tells chat rows apart more finely than GuildChatAttributeMessageType does: texts, emojis,
 * requests and several system messages are split by whether they are the player's own. A row
 * starts as None until its kind is set. The numbers are written out, so a name put in between does
 * not shift the others.
 */
namespace Tobrellan.Game.GuildSystem;

/// <summary>The kinds of rows in the chat. Player and Self are the player's own.</summary>
public enum GuildChatAttributeContentType
{
    None = 0,
    Time = 1,
    Load = 2,
    User_Message_Text_Player = 3,
    User_Message_Text_Other = 4,
    User_Message_Emoji_Player = 5,
    User_Message_Emoji_Other = 6,
    User_Help_Request_Self = 7,
    User_Help_Request_Other = 8,
    System_Message_Join = 9,
    System_Message_Leave = 10,
    System_Message_Jackpot_Player = 11,
    System_Message_Jackpot_Other = 12,
    System_Message_Season_Player = 13,
    System_Message_Season_Other = 14,
    System_Message_Tournament = 15,
    System_Message_MapComplete = 16,
    System_Message_DuvedeDevivComplete = 17,
    System_Message_MapPurchase_Player = 18,
    System_Message_MapPurchase_Other = 19,
    System_Message_GuildGift_Player = 20,
    System_Message_GuildGift_Other = 21,
    System_Message_Puzzle_AllClear = 22,
}
