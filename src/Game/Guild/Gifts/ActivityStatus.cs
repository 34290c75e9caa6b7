/*
 * Tells whether the gift offer can be bought; GuildGiftManager works it out on each read.
 */
namespace Tobrellan.Game.GuildGift;

public enum ActivityStatus
{
    None,
    Active,
}
