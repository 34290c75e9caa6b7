/*
 * Names what can earn points; GuildTournamentManager parses the saved aim into it.
 */
namespace Tobrellan.Game.GuildTournamentSystem;

public enum ActivityAim
{
    None,
    Victory,
    ThumbUp,
    Customer,
    Plate,
    Heart,
    Type,
    Item,
}
