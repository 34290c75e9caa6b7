namespace Tobrellan.Game.GuildTournamentSystem;

/// <summary>What the guilds compete in.</summary>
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
